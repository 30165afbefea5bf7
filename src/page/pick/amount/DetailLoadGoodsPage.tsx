/*
 * Lets the user settle on which day part of a batch order is loaded and how much of it. The page
 * loads the shipper's plans first and opens on the planned dates if one of them has something
 * left, otherwise on the tab for other dates. Only the chosen day and the typed weight are kept in
 * the state; the plan is worked out from them at each use, so it cannot lag behind the day.
 * Confirming checks the entry, hands plan and weight to the callBack and then leaves the page.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {dateFormat} from '../../../core/utils/DateUtils';
import {amount} from '../../../core/utils/NumUtil';
import {
  countsVehicles,
  Plan,
  ReqQueryPresetPlanByHugeOrderId,
  type RsqQueryPresetPlanInfo,
} from '../../common/pick/presetPlans';
import {cargoUnit} from '../../common/waybill/cargoUnit';
import {BottomButton} from '../../widget/BottomButton';
import {FormInput, FormRow} from '../../widget/form/FormRow';
import {FormScroll} from '../../widget/form/FormScroll';
import {UIDotCalendar} from '../../widget/form/UIDotCalendar';
import {colour, look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave, load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {PageHead} from '../../widget/page/PageHead';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {limitNote} from './WeightRow';

/**
 * All of these may be missing. Without a callBack, confirming a valid entry just leaves the page.
 */
interface Params {
  hugeOrderId?: string;
  inputWeight?: string;
  carrierMaxWeightOrVolume?: string;
  callBack?: (plan: Plan, weight: string) => void;
}

/**
 * Merges this page into the shared list of screens, so that its parameters are typed for those who
 * open it.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    DetailLoadGoodsPage: Params;
  }
}

interface State {
  info?: RsqQueryPresetPlanInfo;
  /** 0 a date of the shipper's, 1 any other. */
  tab: number;
  day: string;
  weight: string;
}

const PLANNED = 0;
const OTHER = 1;

/** When a part of a batch order is loaded, and how much of it. */
export class DetailLoadGoodsPage extends BaseCommPage<State> {
  private readonly params = this.getParams<Params>();
  /**
   * In this format the order of the text is the order of the dates, which drawPlanned relies on
   * when it sorts days and compares them with today.
   */
  private readonly today = dateFormat(new Date(), 'YYYY-MM-DD');
  state: State = {tab: PLANNED, day: '', weight: ''};

  componentDidMount() {
    super.componentDidMount();
    void this.loadPlans();
  }

  private loadPlans = async () => {
    const {hugeOrderId} = this.params;
    const info = await load(this, new ReqQueryPresetPlanByHugeOrderId({hugeOrderId}));
    // If loading fails, info stays undefined and the tab stays as it is; the confirm button then
    // loads again. If each plan has '0' left, the page turns to the other dates.
    if (info) this.setState({info, tab: this.openPlans(info).length ? PLANNED : OTHER});
  };

  private openPlans = ({plans}: RsqQueryPresetPlanInfo) =>
    plans.filter(({remainWeight}) => amount(remainWeight) > 0);

  /** The plan of the chosen day, whatever was tapped before. Of several the last one counts, as in the calendar. */
  private get planOfDay() {
    const {info, day} = this.state;
    return info?.plans.filter(({planDayStr}) => planDayStr === day).at(-1);
  }

  /** The plan of the chosen day, as long as there is something left of it. */
  private get plan() {
    const {planOfDay} = this;
    return amount(planOfDay?.remainWeight) > 0 ? planOfDay : undefined;
  }

  private get unit() {
    return cargoUnit(this.state.info?.cargoCategory);
  }

  /**
   * Day and weight are cleared, so that an entry made under one tab cannot be confirmed under the
   * other.
   */
  private turn = (tab: number) => this.setState({tab, day: '', weight: ''});

  private confirm = () => {
    const {tab, day, weight, info} = this.state;
    const {hugeOrderId, callBack} = this.params;
    const {plan} = this;
    // Nothing can be checked without the plans, so the button serves to repeat the loading.
    if (!info) {
      void this.loadPlans();
      return;
    }
    // A plan counted in vehicles needs no typed weight: the load of one vehicle is handed over
    // instead. The assertions below rest on countsVehicles being false for a missing plan.
    if (tab === PLANNED && countsVehicles(plan)) {
      callBack?.(plan!, plan!.unitWeight);
      leave(this);
      return;
    }
    // The plan is missing both when the day has none and when nothing is left of it. planOfDay
    // tells the two apart, so that a day whose vehicles are all taken gets its own message.
    if (tab === PLANNED && !plan) {
      this._showMsgDialog(
        countsVehicles(this.planOfDay)
          ? '此装货日期已无车辆需求，请刷新后重新选择其他日期'
          : '请选择一个有发货计划的日期,然后继续填写',
      );
      return;
    }
    // A planned day is limited by its own remainder, any other date by that of the whole order.
    // With 10 left, 10 passes and 10.5 is refused.
    const left = tab === PLANNED ? plan?.remainWeight : info.totalRemainWeight;
    // Written as a negation so that a weight that is not a number is caught too; a comparison with
    // <= 0 would let it through.
    if (!(amount(weight) > 0)) {
      this._showMsgDialog('发布计划吨位不能为空');
    } else if (amount(weight) > amount(left)) {
      this._showMsgDialog('您填的吨位已超出剩余吨位，请刷新后重新填写');
    } else {
      // No plan of the shipper's exists for another date, so one is made up from the entry. The
      // day is empty if the user came by the tab, but is kept if he came by the button shown under
      // a day without a plan.
      const own = {planType: 3, hugeOrderId, planWeight: weight, planDay: day, planDayStr: day};
      callBack?.(tab === PLANNED ? plan! : Object.assign(new Plan(), own), weight);
      leave(this);
    }
  };

  /**
   * The empty view at the end is as wide as the back button, which keeps the switch in the middle
   * of the row.
   */
  private drawHead() {
    return (
      <PageHead style={styles.head}>
        <UITouchableOpacity accessibilityLabel="返回" style={styles.back} onPress={() => leave(this)}>
          <UIImage source="base_back_black" style={styles.arrow} />
        </UITouchableOpacity>
        <View style={styles.switch}>
          {['精确装货日期', '其他装货日期'].map((title, tab) => {
            // The place of a title is also its tab number, so the titles must stay in the order of
            // PLANNED and OTHER.
            const isChosen = tab === this.state.tab;
            return (
              <UITouchableOpacity
                key={tab}
                accessibilityRole="tab"
                accessibilityState={{selected: isChosen}}
                style={[styles.part, isChosen && styles.chosen]}
                onPress={() => this.turn(tab)}
              >
                <Text style={[look.link, isChosen && styles.chosenText]}>{title}</Text>
              </UITouchableOpacity>
            );
          })}
        </View>
        <View style={styles.back} />
      </PageHead>
    );
  }

  private drawWeight() {
    const {carrierMaxWeightOrVolume: most} = this.params;
    const {weight} = this.state;
    // Without a limit nothing is marked. With a limit of 30, a weight of 30 is accepted and 30.5
    // turns the row to its error.
    const isTooMuch = Boolean(most) && amount(weight) > amount(most);
    return (
      <FormRow
        error={isTooMuch}
        errorText="已超出剩余承运量，请重新输入"
        label="承载吨位"
        note={limitNote('每单承运不得超过', most ?? '', this.unit)}
      >
        <FormInput
          number={{decimals: 4}}
          value={weight}
          onChangeText={text => this.setState({weight: text})}
        />
        <Text style={styles.unit}>{this.unit}</Text>
      </FormRow>
    );
  }

  private drawPlanned(info?: RsqQueryPresetPlanInfo) {
    const {day} = this.state;
    const {plan, unit} = this;
    // If a day occurs twice, building the object from these pairs keeps the later one, the same
    // that planOfDay picks.
    const marks = (info?.plans ?? []).map((each): [string, string] => [
      each.planDayStr,
      `${each.remainWeight ?? ''}${countsVehicles(each) ? '车' : unit}`,
    ]);
    // Undefined while loading, and a list afterwards, even if empty. The key of the calendar
    // changes with it, so the calendar is mounted anew once the plans are there and can open near
    // the first open day from today on, or near today if there is none.
    const next =
      info &&
      this.openPlans(info)
        .map(each => each.planDayStr)
        .sort();
    // A day with an open plan in tonnes brings the weight field, one counted in vehicles shows
    // only the load of each, and one with nothing left offers the other tab. That offer waits for
    // info, since before that no day has a plan.
    return (
      <>
        {!day && <Notice text="请选择一个有发货计划的日期,然后继续填写" />}
        <UIDotCalendar
          key={next ? 'loaded' : 'loading'}
          chosen={day}
          marks={Object.fromEntries(marks)}
          minDay={this.today}
          near={next?.find(each => each >= this.today) ?? this.today}
          onChoose={chosen => this.setState({day: chosen, weight: ''})}
        />
        {day && plan ? (
          <Text style={styles.day}>
            装货时间：{day}
            <Text style={styles.left}>
              {countsVehicles(plan) ? `（${plan.unitWeight}吨/车）` : `（剩余：${plan.remainWeight}${unit}）`}
            </Text>
          </Text>
        ) : null}
        {day && plan && !countsVehicles(plan) ? this.drawWeight() : null}
        {info && day && !plan ? (
          <View style={styles.none}>
            <UIImage source="icon_no_plan" style={styles.noPlan} />
            <Text style={look.label}>当前暂无发货计划,请选择有计划的日期填写或者补充其他装货日期</Text>
            <UIButton outlined text="其他装货日期" width={160} onPress={() => this.setState({tab: OTHER})} />
          </View>
        ) : null}
      </>
    );
  }

  render() {
    const {info, tab} = this.state;
    return (
      <PageFrame
        bottom={<BottomButton text="确认承载吨位" onPress={this.confirm} />}
        head={this.drawHead()}
        page={this}
      >
        <FormScroll>
          {tab === PLANNED && this.drawPlanned(info)}
          {tab === OTHER && info && (
            <>
              <Text style={styles.day}>
                选择其他装货时间
                <Text style={styles.left}>{`（剩余：${info.totalRemainWeight ?? 0}${this.unit}）`}</Text>
                {'\n货主未明确具体装货时间,'}
                <Text style={styles.left}>请摘单后及时联系货主确认时间</Text>
              </Text>
              {this.drawWeight()}
            </>
          )}
        </FormScroll>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  head: {...look.line, flexDirection: 'row', justifyContent: 'space-between', backgroundColor: colour.card},
  back: {width: 45, height: 45, alignItems: 'center', justifyContent: 'center'},
  arrow: {width: 10, height: 18},
  switch: {
    flexDirection: 'row',
    alignSelf: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colour.action,
    overflow: 'hidden',
  },
  part: {paddingHorizontal: 12, paddingVertical: 6},
  chosen: {backgroundColor: colour.action},
  chosenText: {color: Constant.color_white},
  day: {...look.text, padding: 14, lineHeight: 22, backgroundColor: colour.card},
  left: {color: colour.waiting},
  unit: {...look.text, marginLeft: 6},
  noPlan: {width: 120, height: 90},
  none: {alignItems: 'center', gap: 12, padding: 20, backgroundColor: colour.card},
});
