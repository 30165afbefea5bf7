/*
 * Shows a fixed list of terms with two buttons and leaves what follows to the caller: it neither
 * closes itself nor keeps the answer.
 */
import {StyleSheet, Text} from 'react-native';
import {look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';

/**
 * Each term also serves as its React key, so no two may be equal. The numbering is part of the
 * text.
 */
const TERMS = [
  '1.预付款服务会收取服务费，服务费金额 依据 运距而定。',
  '2.除货主违约外其他情况服务费正常收取。',
  '3.扣除服务费后，预付款打款至衡远宝。',
  '4.须绑定本人银行卡才可享受预付款服务。',
  '5.如遇特殊情况，预付服务将会暂停。',
  '6.如运单预付10天后未结算、轨迹异常、发起违约等情况会进行预付款项冻结，后期如有资金转入会优先抵扣冻结款项。',
];

interface OfferTipsDialogProps {
  onAgree: () => void;
  onReject: () => void;
}

/** The terms to which the user agrees before he bids. */
export const OfferTipsDialog = ({onAgree, onReject}: OfferTipsDialogProps) => (
  <DialogPanel
    actions={[
      {text: '拒绝', outlined: true, onPress: onReject},
      {text: '同意', onPress: onAgree},
    ]}
    title="温馨提示"
  >
    {TERMS.map(term => (
      <Text key={term} style={styles.term}>
        {term}
      </Text>
    ))}
  </DialogPanel>
);

const styles = StyleSheet.create({term: {...look.text, lineHeight: 20}});
