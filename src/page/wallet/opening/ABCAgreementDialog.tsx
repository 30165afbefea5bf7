/*
 * Shows the agreement that has to be accepted before an application goes on, and holds nothing but
 * the state of the tick. Refusing and closing both end in onCancel; submitting reaches
 * onSubmitForm once the box is ticked.
 */
import {useState} from 'react';
import {Text} from 'react-native';
import {documentPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {AgreementRow} from '../../common/agreement/AgreementRow';
import {look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';

interface ABCAgreementDialogProps {
  onCancel: () => void;
  onSubmitForm: () => void;
}

const agreement = {
  title: '《中国农业银行股份有限公司网络商户交易资金结算服务三方协议》',
  open: () => Method.openWebView(documentPage('agriculturalBankAgreement.html'), '服务三方协议'),
};

/** The user agrees to what the bank, the platform and he sign. */
export const ABCAgreementDialog = ({onCancel, onSubmitForm}: ABCAgreementDialogProps) => {
  const [isAgreed, setAgreed] = useState(false);
  return (
    <DialogPanel
      actions={[
        {text: '放弃申请', outlined: true, onPress: onCancel},
        {
          text: '提交申请',
          // Without the tick neither callback runs, so the dialog stays open and a toast asks for
          // it. The tick starts unset whenever the dialog is mounted anew.
          onPress: () => (isAgreed ? onSubmitForm() : Method.showToast('请阅读并勾选协议')),
        },
      ]}
      canBack={false}
      title="提示"
      onClose={onCancel}
    >
      <Text style={look.text}>
        根据途鹊平台业务规则及与合作银行的要求，您需要签署以下《监管账户协议》，以确保您的资金安全
      </Text>
      <AgreementRow
        bubble={false}
        checked={isAgreed}
        links={[agreement]}
        words="我已阅读并同意"
        onCheck={setAgreed}
      />
    </DialogPanel>
  );
};
