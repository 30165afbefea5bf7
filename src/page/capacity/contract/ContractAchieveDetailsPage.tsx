/*
 * Lists the cycles of one contract, with a period and a state on each line and the freight figures
 * folded away beneath. The page supplies the contract number and a request per list page. A line
 * keeps its own open or closed state, and the cycle's status picks which figures it shows.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {
  type AchievedContractLoopDtos,
  type ContractData,
  QueryAchievedContractLoop,
} from './signedContractRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ContractAchieveDetailsPage: ContractData;
  }
}

/**
 * Status is compared strictly with these strings. A cycle with some other status gets no tag, and
 * unfolds to the guaranteed freight alone.
 */
const RUNNING = '0';
const OVER = '1';

/** What came of each cycle of a contract. */
export class ContractAchieveDetailsPage extends BaseCommPage {
  contractNo = this.getParams<ContractData>().contractNo;

  /**
   * An arrow field, because the list calls it on its own and it still needs this.contractNo. As it
   * is made once per page, the list gets the same function on every render.
   */
  loadCycles = (nowPage: number) => new QueryAchievedContractLoop({contractNo: this.contractNo, nowPage});

  render() {
    return (
      <PageFrame page={this} style={styles.page} title="签约合同周期">
        <View style={[styles.line, look.line]}>
          <Text style={look.label}>周期时间段</Text>
          <Text style={look.label}>达成情况</Text>
        </View>
        <UIFlatListView endless load={this.loadCycles} renderItemView={renderCycle} />
      </PageFrame>
    );
  }
}

/**
 * Renders a component instead of calling it as a function, since Cycle uses a hook and needs a
 * place of its own in the tree to keep its state.
 */
const renderCycle = (cycle: AchievedContractLoopDtos) => <Cycle cycle={cycle} />;

const Cycle = ({cycle: {cycleTime, status, detail}}: {cycle: AchievedContractLoopDtos}) => {
  const [isOpen, setOpen] = useState(false);
  const isRunning = status === RUNNING;
  const isOver = status === OVER;
  // Rows that don't fit the status become false and are filtered out before display. A running
  // cycle ('0') keeps guaranteed, settled and pending freight. One that is over ('1') keeps
  // guaranteed and completed freight, compensation and coupon state.
  const rows = [
    {label: '保底运费', value1: detail.minimumGuaranteeFreight},
    isRunning && {label: '已结算运费', value1: detail.settleGuaranteeFreight},
    isOver && {label: '已完成运费', value1: detail.completedFreight},
    isRunning && {label: '进行中运费(预计)', value1: detail.pendingGuaranteeFreight},
    isOver && {label: '补偿金额', value1: detail.actualReissueCouponMoney},
    isOver && {label: '券发放状态', value1: detail.couponIssueState === '0' ? '未发放' : '已发放'},
  ];
  return (
    <View style={look.line}>
      <View style={styles.line}>
        <Text style={[look.name, styles.period]}>{cycleTime}</Text>
        <UITouchableOpacity style={styles.fold} onPress={() => setOpen(!isOpen)}>
          {isRunning && <Text style={look.tag}>进行中</Text>}
          {isOver && <Text style={[look.tag, styles.over]}>已结束</Text>}
          <Text style={look.text}>{isOpen ? '收起' : '展开'}</Text>
          <UIImage source={isOpen ? 'icon_open' : 'icon_fold'} style={styles.icon} />
        </UITouchableOpacity>
      </View>
      {isOpen && <CommonItem data={rows.filter(row => !!row)} />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: {backgroundColor: colour.card},
  line: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 14,
  },
  period: {flex: 1},
  fold: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6},
  over: {color: colour.label, backgroundColor: colour.box},
  icon: {width: 14, height: 8},
});
