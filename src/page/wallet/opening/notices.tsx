/*
 * Tells the user what he still lacks before he can open an account. The exported dialogs differ in
 * their words alone; Missing draws them all and passes the presses on to the caller, who decides
 * where the button leads.
 */
import {StyleSheet, Text} from 'react-native';
import {colour, look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface NoticeProps {
  onCancel: () => void;
  onSubmitForm: () => void;
  /** Opens the guide; the notice stays. */
  onOpenCheck: () => void;
}

/**
 * The words that tell one notice from another; the callbacks come from whoever shows it.
 */
interface MissingProps extends NoticeProps {
  title: string;
  missing: string;
  button: string;
}

/** What the user must see to before he can open the account. */
const Missing = ({title, missing, button, onCancel, onSubmitForm, onOpenCheck}: MissingProps) => (
  <DialogPanel
    actions={[
      {text: '放弃申请', outlined: true, onPress: onCancel},
      {text: button, onPress: onSubmitForm},
    ]}
    canBack={false}
    title={title}
    onClose={onCancel}
  >
    <Text style={look.text}>
      <Text style={styles.missing}>{missing}</Text>
      建议您根据操作指引完成所有开户准备后，再发起开户申请。
    </Text>
    <UITouchableOpacity onPress={onOpenCheck}>
      <Text style={look.link}>查看开户操作指引</Text>
    </UITouchableOpacity>
  </DialogPanel>
);

/**
 * Shown when the pre-check answers 601.
 */
export const ABCPrepareDialog = (props: NoticeProps) => (
  <Missing
    button="查看资料"
    missing="您的开户资料尚未准备完成，或已提交的资料正在审核中。"
    title="请先完成资料准备"
    {...props}
  />
);

/**
 * Belongs to the answer 604 of the pre-check.
 */
export const ABCAddBankDialog = (props: NoticeProps) => (
  <Missing
    button="添加银行卡"
    missing="您当前尚未添加过银行卡，请先完成银行添加操作。"
    title="请选择绑定银行卡"
    {...props}
  />
);

/**
 * Belongs to the answer 602, and also appears before any pre-check when the card list comes back
 * empty.
 */
export const ABCAddABCBankDialog = (props: NoticeProps) => (
  <Missing
    button="添加银行卡"
    missing="迅捷货廊类业务需要您添加绑定农业银行借记卡，请先完成银行卡添加。"
    title="请先添加农行银行卡"
    {...props}
  />
);

const styles = StyleSheet.create({missing: {color: colour.waiting}});
