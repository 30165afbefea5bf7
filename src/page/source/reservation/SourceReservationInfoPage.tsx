/*
 * Lists the loading days of one batch order as radio rows and reserves the marked one. The list is
 * loaded on mount, on pull and after a lost answer. A load replaces dataList but leaves the mark
 * in select, so the mark is looked up again by planId before anything is sent. An accepted or
 * refused reservation puts a result page in place of this one, whereas a lost answer keeps the
 * user here with the days asked for anew.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {ButtonRow} from '../../widget/Card';
import {UIListView} from '../../widget/list/UIListView';
import {colour, look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load, tellUnclear} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {submit} from '../../widget/page/Run';
import {tellAndShowInstead} from '../../widget/page/showInstead';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {type ECanSubPlan, ReqAddPlanSub, ReqQueryCanSubGoodsList} from './reservationRequests';

interface PlanState {
  /** Undefined until they have been loaded. */
  dataList?: ECanSubPlan[];
  /**
   * True only when a load failed and there is no older list to show.
   */
  hasFailed: boolean;
  /**
   * The row as it was when pressed. Only its planId is compared later, because a new load brings
   * other objects for the same days.
   */
  select?: ECanSubPlan;
}

const isTaken = ({recevedFlag}: ECanSubPlan) => recevedFlag === '1';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    SourceReservationInfoPage: {orderId?: string};
  }
}

/** Reserves a loading day of a batch order that can't be picked yet. */
export class SourceReservationInfoPage extends BaseCommPage<PlanState> {
  private readonly hugeOrderId = this.getParams<ScreenData['SourceReservationInfoPage']>().orderId;
  state: PlanState = {hasFailed: false};

  componentDidMount() {
    super.componentDidMount();
    void this.queryList();
  }

  private queryList = async () => {
    const {hugeOrderId} = this;
    const plans = await load(this, new ReqQueryCanSubGoodsList({hugeOrderId}), {refused: 'toast'});
    // A failed refresh must not hide days that are already on screen: hasFailed turns true while
    // dataList is undefined, but stays false beside an older list, even an empty one.
    if (plans) this.setState({dataList: plans.data, hasFailed: false});
    else this.setState(({dataList}) => ({hasFailed: !dataList}));
  };

  private onClickReservation = async () => {
    const {dataList = [], select} = this.state;
    // The list may have loaded anew since the user marked the day: it is full, or he has it after a lost answer.
    const plan = dataList.find(({planId}) => planId === select?.planId);
    if (!plan || isTaken(plan)) {
      // Three cases share the toast. No mark while some day is taken, or a mark on a day now
      // taken, says that the day is reserved. A mark whose day has left the list asks for a
      // choice, even if another day is taken.
      const isGone = select && !plan;
      this._showToast(!isGone && dataList.some(isTaken) ? '当天已预约，可预约其他时间。' : '请选择预约时间');
      return;
    }
    const {hugeOrderId} = this;
    const reservation = new ReqAddPlanSub({hugeOrderId, planId: plan.planId});
    const done = await submit(this, `reservation ${hugeOrderId}`, reservation, {
      // The message is the time for which the user has reserved.
      done: '',
      lost: () => {
        tellUnclear();
        // The reservation may have succeeded: the list then shows the day as taken.
        void this.queryList();
      },
      // The message goes on as it came, even if empty, because the fail page has a fallback text
      // of its own.
      refused: reply => {
        const msg = reply.getMsg();
        tellAndShowInstead(this, msg || '预约失败', 'SourceReservationInfoFailPage', {msg});
      },
    });
    // Lost and refused answers have been dealt with in the callbacks, so there is nothing left to
    // announce.
    if (!done) return;
    const dateTime = done.resultMsg ?? '';
    tellAndShowInstead(this, '预约成功', 'SourceReservationInfoSuccessPage', {dateTime});
  };

  /**
   * Reads the mark from the state and not from the item. That is why render hands select to the
   * list as extraData: dataList stays the same object when only the mark changes.
   */
  private showRenderItem = ({item: plan}: {item: ECanSubPlan}) => {
    const taken = isTaken(plan);
    // Taken days look marked whatever the user chooses. With the 16th taken and the 17th pressed,
    // both rows are highlighted, but only the 17th can be sent.
    const isMarked = taken || plan.planId === this.state.select?.planId;
    return (
      <UITouchableOpacity
        accessibilityRole="radio"
        accessibilityState={{checked: isMarked, disabled: taken}}
        disabled={taken}
        style={[styles.plan, isMarked && styles.marked]}
        onPress={() => this.setState({select: plan})}
      >
        <Text style={look.text}>预约装货时间：{plan.planDay}</Text>
        <Text style={look.name}>{plan.planWeight}</Text>
        {isMarked && (
          <UIImage
            source={taken ? 'base_check_select_noeable' : 'icon_check_radio_select'}
            style={styles.mark}
          />
        )}
      </UITouchableOpacity>
    );
  };

  render() {
    const {dataList, hasFailed, select} = this.state;
    return (
      <PageFrame
        bottom={
          <ButtonRow
            actions={[
              {text: '返回抢单', outlined: true, onPress: () => this._goBack()},
              {text: '确认预约', onPress: this.onClickReservation},
            ]}
          />
        }
        page={this}
        title="预约货源"
      >
        <Notice text="本次仅为预约装货时间，不会自动成交，您在抢单时再填写具体承运吨位。" />
        <View style={styles.list}>
          <UIListView
            dataList={dataList}
            extraData={select}
            failed={hasFailed}
            renderItem={this.showRenderItem}
            onRefresh={this.queryList}
          />
        </View>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  list: {flex: 1},
  plan: {
    gap: 8,
    marginHorizontal: 10,
    marginTop: 8,
    padding: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colour.line,
    backgroundColor: colour.card,
  },
  marked: {borderColor: colour.action, backgroundColor: colour.chosen},
  mark: {position: 'absolute', top: 10, right: 10, width: 18, height: 18},
});
