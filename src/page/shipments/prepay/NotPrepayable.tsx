/*
 * Shows the reason why an order cannot be prepaid, with a link for those refusal codes that the
 * carrier can act on. One link leads to another screen, the other sends a request for advice and
 * shows the answer in a dialog.
 */
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {colour, look} from '../../widget/look';
import {submit} from '../../widget/page/Run';
import type {AdvanceInfoRsp} from './AdvanceInfoRsp';
import {ReqAdvanceApplyConsult} from './feeRequests';

/** Where the back end gives no reason. */
export const NOT_PREPAYABLE = '您暂时无法使用预付';

interface NotPrepayableProps {
  offer: AdvanceInfoRsp;
  orderId: string;
}

const payDebt = () => RouterUtils.skipRouter(RouterUrl.QuarroReconciliationRouter);

/** Why there is no prepayment, and what the carrier can do about it. */
export const NotPrepayable = ({offer: {noAdvanceReason, noAdvanceCode}, orderId}: NotPrepayableProps) => {
  // Without a reason the whole card is left out, heading included; the general text does not stand
  // in for it here.
  if (!noAdvanceReason) return null;
  const queryAdvanceApplyConsult = async () => {
    const done = await submit(
      undefined,
      `prepayment advice ${orderId}`,
      new ReqAdvanceApplyConsult({orderId}),
      {
        refused: 'host',
      },
    );
    // A falsy result means there is no answer to show, so no dialog opens.
    if (done) Method.showDialogToast(done.resultMsg);
  };
  // The keys are written as numbers but become strings, so the code "21161" finds its entry.
  const ways: Record<string, {text: string; onPress: () => void}> = {
    21161: {text: '去还款＞', onPress: payDebt},
    21383: {text: '预付申请咨询 >', onPress: queryAdvanceApplyConsult},
  };
  // An unlisted code gives undefined at run time, though the type does not say so; the link below
  // is rendered only after testing for it.
  const way = ways[noAdvanceCode];
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={look.name}>{LanguageType.getTxt('预付服务')}</Text>
        <Text style={look.label}>{NOT_PREPAYABLE}</Text>
      </View>
      <Text style={[look.box, look.text]}>{noAdvanceReason}</Text>
      {way && (
        <Text accessibilityRole="link" style={look.link} onPress={way.onPress}>
          {way.text}
        </Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {gap: 10, padding: 14, backgroundColor: colour.card},
  head: {flexDirection: 'row', justifyContent: 'space-between'},
});
