/*
 * Shows the rules for the oil and gas part of the freight and hands the carrier's answer to its
 * opener through onClose, false from the first button and true from the second. It keeps no state,
 * and what follows from the answer is up to the opener.
 */
import {StyleSheet, Text} from 'react-native';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {DialogPanel} from '../../widget/page/DialogPanel';

interface BillOilToastDialogProps {
  /** True: the carrier agrees. */
  onClose: (isAgreed: boolean) => void;
}

/**
 * In each group the first text is the heading and the rest are paragraphs. The texts also serve as
 * React keys, so two paragraphs of one group must not be equal. The asterisks stand in pairs
 * around the costs; keep them paired when a text changes.
 */
const RULES = [
  [
    '一、消费规则',
    '您收到油/气品金额后， *请尽快点击“优惠加油”消费，需在次年3月1日前完成消费；逾期未消费，平台将扣除未消费油/气品对应的经营成本（油：最高油品金额的35.5%/气：最高气品金额的33.6%），余额转入您的衡远账本中。*',
  ],
  [
    '二、退油规则',
    '1、运单结算后3天内申请退油，平台将扣除对应的*经营成本（油：最高油品金额的5.5%/气：最高气品金额的3.6%），*余额转入您的衡远账本中。',
    '2、若运单结算完成时间超过3天提出退油申请，平台将扣除对应运单的*经营成本（油：最高油品金额的35.5%/气：最高气品金额的33.6%），*剩余部分转入您的衡远账本中。',
  ],
];

/** What becomes of the part of the freight that is paid as oil or gas. Only its buttons close it. */
export const BillOilToastDialog = ({onClose}: BillOilToastDialogProps) => (
  <DialogPanel
    actions={[
      {text: '不同意', outlined: true, onPress: () => onClose(false)},
      {text: '我已知悉并同意，继续确认收货', onPress: () => onClose(true)},
    ]}
    title="油气品规则"
  >
    {RULES.map(([heading, ...paragraphs]) => [
      <Text key={heading} style={styles.heading}>
        {heading}
      </Text>,
      ...paragraphs.map(text => (
        <MarkedText key={text} markStyle={styles.cost} style={styles.text} text={text} />
      )),
    ])}
  </DialogPanel>
);

const styles = StyleSheet.create({
  heading: {...look.name, color: colour.action},
  text: {...look.text, lineHeight: 20},
  cost: {color: colour.waiting},
});
