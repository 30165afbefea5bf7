/*
 * Loads the deduction rules of one waybill once the page is mounted, and draws one table for
 * missing goods and one for surplus goods. The answer goes into the state first; then the name of
 * the rule goes out on the event bus for whoever listens. Until an answer is there, neither a
 * table nor the empty notice is drawn.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {colour, look} from '../../widget/look';
import {Empty} from '../../widget/list/Empty';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UILabel} from '../../widget/UILabel';

/** What is taken off the freight, in up to three levels. */
class QueryEffectRuleByOrderIdV1 {
  ruleName = '';
  firstLevelDeduction = '';
  firstLevelDeductionValue = '';
  secondLevelDeduction = '';
  secondLevelDeductionValue = '';
  thirdLevelDeduction = '';
  thirdLevelDeductionValue = '';

  /**
   * Pairs each range with its deduction, in the order of the levels. Only the range decides
   * whether a level counts: with the third range empty two pairs are left, while a range without a
   * deduction stays and shows an empty cell.
   */
  levels() {
    return [
      [this.firstLevelDeduction, this.firstLevelDeductionValue],
      [this.secondLevelDeduction, this.secondLevelDeductionValue],
      [this.thirdLevelDeduction, this.thirdLevelDeductionValue],
    ].filter(([range]) => range !== '');
  }
}

/**
 * Either rule may be missing from the answer; the page then leaves out its table.
 */
class RspQueryEffectRuleByOrderId extends ResultData {
  lossRuleInfo?: QueryEffectRuleByOrderIdV1;
  riseRuleInfo?: QueryEffectRuleByOrderIdV1;

  /**
   * Names the class of each inner record. RuleTable calls levels() on them, which a plain record
   * would not have.
   */
  static nested = {lossRuleInfo: QueryEffectRuleByOrderIdV1, riseRuleInfo: QueryEffectRuleByOrderIdV1};
}

class ReqQueryEffectRuleByOrderId extends service(
  'oms-app/display/queryEffectRuleByOrderId',
  {orderId: text},
  RspQueryEffectRuleByOrderId,
) {}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ReturnOrderLossDetailPage: {orderId?: string};
  }
}

/** What missing and surplus goods cost the carrier. */
export class ReturnOrderLossDetailPage extends BaseCommPage<{rules?: RspQueryEffectRuleByOrderId}> {
  params = this.getParams<ScreenData['ReturnOrderLossDetailPage']>();
  state: {rules?: RspQueryEffectRuleByOrderId} = {};

  /**
   * Without an answer it stops early: the refusal was shown as a toast, the state stays empty and
   * no event is fired.
   */
  async componentDidMount() {
    super.componentDidMount();
    const {orderId} = this.params;
    const rules = await load(this, new ReqQueryEffectRuleByOrderId({orderId}), {refused: 'toast'});
    if (!rules) return;
    this.setState({rules});
    // Uses || and not ??, because a ruleName that was not sent is an empty text, which must also
    // give way to the other rule. With neither name, the event carries no usable name.
    const name = rules.lossRuleInfo?.ruleName || rules.riseRuleInfo?.ruleName;
    EventBus.getInstance().fireEvent(Constant.event_bill_Rule_name, name);
  }

  render() {
    const {rules} = this.state;
    // The fallback to an empty object lets the first render run before the answer is there.
    const {lossRuleInfo, riseRuleInfo} = rules ?? {};
    return (
      <PageFrame page={this} title="亏涨吨扣款规则明细">
        <ScrollView>
          <UILabel style={styles.label} title={lossRuleInfo?.ruleName ?? ''} />
          <RuleTable color={colour.done} kind="亏吨" rule={lossRuleInfo} />
          <RuleTable color={colour.waiting} kind="涨吨" rule={riseRuleInfo} />
          {rules && !lossRuleInfo && !riseRuleInfo && <Empty />}
        </ScrollView>
      </PageFrame>
    );
  }
}

interface RuleTableProps {
  kind: string;
  color: string;
  rule?: QueryEffectRuleByOrderIdV1;
}

/**
 * Draws nothing without a rule. The heading is put in front of the levels as a row of its own, so
 * index 0 gets the head style and the levels start at 1. A rule without levels still shows its
 * heading.
 */
const RuleTable = ({kind, color, rule}: RuleTableProps) =>
  rule && (
    <View style={styles.section}>
      <Text style={look.name}>
        <Text style={{color}}>{kind}</Text>扣款规则
      </Text>
      <View style={styles.table}>
        {[[`${kind}区间`, '扣款金额设置'], ...rule.levels()].map(([range, deduction], index) => (
          <View key={index} style={[styles.row, index > 0 ? undefined : styles.head]}>
            <Text style={styles.cell}>{range}</Text>
            <Text style={styles.cell}>{deduction}</Text>
          </View>
        ))}
      </View>
    </View>
  );

const styles = StyleSheet.create({
  label: {paddingHorizontal: 14},
  section: {gap: 10, padding: 14, backgroundColor: colour.card},
  table: {borderWidth: 0.5, borderColor: colour.line},
  head: {backgroundColor: colour.box},
  row: {flexDirection: 'row'},
  cell: {...look.text, flex: 1, padding: 10, borderWidth: 0.5, borderColor: colour.line, textAlign: 'center'},
});
