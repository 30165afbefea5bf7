import {StyleSheet, Text, View} from 'react-native';
import type {BaseResponse} from '../../core/http/BaseResponse';
import {RouterUrl} from '../../core/navigation/RouterUrl';
import {RouterUtils} from '../../core/navigation/RouterUtils';
import {ModalFrame} from '../../core/overlay/ModalFrame';
import {gScreen_width} from '../../core/device/screen';
import {ButtonRow} from '../widget/Card';
import {colour, look} from '../widget/look';
import type {BaseCommPage} from '../widget/page/BaseCommPage';
import {UIImage} from '../widget/picture/UIImage';

interface PayPromptProps {
  /** Why there is something to pay. */
  data?: string;
  gotoPay: () => void;
  onClose: () => void;
}

export const OrderNospecifyDialogView = ({data, gotoPay, onClose}: PayPromptProps) => (
  <ModalFrame animation="slideUp" onBackdropPress={onClose} onRequestClose={onClose}>
    <View style={styles.card}>
      <Text style={look.heading}>提示</Text>
      <Text style={styles.message}>{data}</Text>
      <UIImage resizeMode="contain" source="order_boss_nocpecify" style={styles.picture} />
      <ButtonRow
        actions={[
          {text: '暂不处理', outlined: true, onPress: onClose},
          {text: '立即支付', onPress: gotoPay},
        ]}
      />
    </View>
  </ModalFrame>
);

/** A bill is to be settled; else the account lacks money. */
const UNSETTLED = 'WO:0002';

/** Refusals that something paid first would lift. */
export const payCodes = ['WO:0001', UNSETTLED];

export const openTransferIn = () =>
  void RouterUtils.skipRouter(RouterUrl.QuarroRechargeRouter, {multiAccountFlag: false});

/** Tells such a refusal and leads to the wallet. Nothing is sent again by itself after that. */
export const payFirst = async (page: BaseCommPage, reply: BaseResponse<object>, before?: () => void) => {
  // Who has left the screen is at least told.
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
  card: {
    width: gScreen_width * 0.85,
    alignItems: 'center',
    gap: 12,
    paddingTop: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colour.card,
  },
  message: {...look.text, marginHorizontal: 14, lineHeight: 20},
  picture: {width: '100%', maxWidth: 300, height: 132},
});
