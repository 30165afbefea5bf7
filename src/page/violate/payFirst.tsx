import {StyleSheet, Text} from 'react-native';
import type {BaseResponse} from '../../core/http/BaseResponse';
import {RouterUrl} from '../../core/navigation/RouterUrl';
import {RouterUtils} from '../../core/navigation/RouterUtils';
import {look} from '../widget/look';
import type {BaseCommPage} from '../widget/page/BaseCommPage';
import {DialogPanel} from '../widget/page/DialogPanel';
import {UIImage} from '../widget/picture/UIImage';

interface PayPromptProps {
  /** Why there is something to pay. */
  data?: string;
  gotoPay: () => void;
  onClose: () => void;
}

const OrderNospecifyDialogView = ({data, gotoPay, onClose}: PayPromptProps) => (
  <DialogPanel
    actions={[
      {text: '暂不处理', outlined: true, onPress: onClose},
      {text: '立即支付', onPress: gotoPay},
    ]}
    title="提示"
    onClose={onClose}
  >
    <Text style={styles.message}>{data}</Text>
    <UIImage resizeMode="contain" source="order_boss_nocpecify" style={styles.picture} />
  </DialogPanel>
);

/** A bill is to be settled; else the account lacks money. */
const UNSETTLED = 'WO:0002';

/** The codes of refusals that a payment would lift. */
export const payCodes = ['WO:0001', UNSETTLED];

export const openTransferIn = () =>
  void RouterUtils.skipRouter(RouterUrl.QuarroRechargeRouter, {multiAccountFlag: false});

/** Tells such a refusal and leads to the wallet. Nothing is sent again by itself after that. */
export const payFirst = async (page: BaseCommPage, reply: BaseResponse<object>, before?: () => void) => {
  // A user who has left the screen is at least told.
  if (!page.isUIWorking()) return page._showMsgDialog(reply.getMsg());
  const pays = await page.askView<true>(give => (
    <OrderNospecifyDialogView data={reply.getMsg()} gotoPay={() => give(true)} onClose={() => give()} />
  ));
  if (!pays) return;
  before?.();
  if (reply.getCode() === UNSETTLED) void RouterUtils.skipRouter(RouterUrl.QuarroReconciliationRouter);
  else openTransferIn();
};

const styles = StyleSheet.create({
  message: {...look.text, lineHeight: 20},
  picture: {width: '100%', height: 132},
});
