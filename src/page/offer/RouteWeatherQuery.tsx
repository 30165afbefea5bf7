/*
 * A form page that gathers the conditions of a trip and passes them to the host's weather screen.
 * The route, plate and weight come from the page parameters and cannot be changed here; strategy,
 * start time, energy and truck live in the state. The choosers write to that state, and
 * showWeather reads state and parameters together once the button is pressed. The strategy is the
 * one value without a default, so it is the one that showWeather checks.
 */
import {createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Method} from '../../core/Method';
import {RouterUrl} from '../../core/navigation/RouterUrl';
import {RouterUtils} from '../../core/navigation/RouterUtils';
import {dateFormat, dateOf} from '../../core/utils/DateUtils';
import {BottomButton} from '../widget/BottomButton';
import {ChoiceGrid} from '../widget/form/ChoiceGrid';
import {ChoiceSheet} from '../widget/form/ChoiceSheet';
import {FormRow, FormValue} from '../widget/form/FormRow';
import {type FormHandle, FormScroll} from '../widget/form/FormScroll';
import {TimeRow} from '../widget/form/TimeRow';
import {colour} from '../widget/look';
import {BaseCommPage} from '../widget/page/BaseCommPage';
import {PageFrame} from '../widget/page/PageFrame';
import {RouteLine} from '../widget/RouteLine';
import {UILabel} from '../widget/UILabel';

interface WeatherParams {
  startAddress?: string;
  endAddress?: string;
  origin?: string;
  destination?: string;
  plate?: string;
  weight?: string;
}

/**
 * Merges this screen's parameters into the shared ScreenData interface, so the key has to stay the
 * same as the screen name.
 */
declare module '../../core/navigation/ScreenName' {
  interface ScreenData {
    RouteWeatherQuery: WeatherParams;
  }
}

interface Option {
  label: string;
  value: string;
}

const STRATEGIES: Option[] = [
  {label: '躲避拥堵', value: '33'},
  {label: '不走高速', value: '35'},
  {label: '少收费', value: '36'},
  {label: '大路优先', value: '37'},
  {label: '高德推荐', value: '32'},
];
const ENERGIES: Option[] = [
  {label: '普通燃油车', value: '0'},
  {label: '纯电动车', value: '1'},
  {label: '插电式混动汽车', value: '2'},
];
/**
 * The value is the place in the list counted from 1, so 中型货车 at index 2 gets "3". Reordering or
 * inserting a label changes what the host receives, and also which truck the default "4" means.
 */
const TRUCKS = ['微型货车', '轻型货车', '中型货车', '重型载货汽车', '重型半挂牵引车', '重型自卸货车'].map(
  (label, place) => ({label, value: String(place + 1)}),
);

const MINUTE = 60_000;

interface WeatherState {
  strategy?: Option;
  startTime: string;
  energy: string;
  truck: string;
}

/** What the host has to know to show the weather along a route. */
export class RouteWeatherQuery extends BaseCommPage<WeatherState> {
  private readonly params = this.getParams<WeatherParams>();
  private readonly form = createRef<FormHandle>();
  /**
   * Energy "0" is 普通燃油车 and truck "4" is 重型载货汽车. The strategy is left out on purpose of the check
   * in showWeather: undefined means not chosen yet.
   */
  state: WeatherState = {
    startTime: dateFormat(new Date(), 'YYYY-MM-DD HH:mm:ss'),
    energy: '0',
    truck: '4',
  };

  /**
   * Takes a time from the row into the state only if it lies between the current minute and the
   * end of the day after tomorrow; otherwise the earlier time stays and a toast says why.
   */
  private chooseTime = (startTime: string) => {
    const time = Number(dateOf(startTime));
    const now = new Date();
    // Midnight that opens the third day from today, itself excluded. On the 12th this is the 15th
    // at 00:00, so the 14th at 23:59 still passes. Date carries days beyond the end of a month
    // into the next one.
    const end = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 3);
    // Now is cut down to the full minute before comparing. At 08:30:45 a choice of 08:30:00 is
    // still accepted, though it lies 45 seconds back.
    if (time < Math.floor(Number(now) / MINUTE) * MINUTE) Method.showToast('不能选择当前之前的时间');
    else if (time >= Number(end)) Method.showToast('最多只能选择后天的日期');
    else this.setState({startTime});
  };

  /**
   * Resolves to the picked value, or to the one chosen before if the sheet gives null or
   * undefined, so callers can put the result into the state without a check.
   */
  private choose = async (title: string, options: Option[], chosen: string) =>
    (await this.askView<string>(give => (
      <ChoiceSheet chosen={chosen} options={options} title={title} onChoose={give} onClose={give} />
    ))) ?? chosen;

  private chooseEnergy = async () =>
    this.setState({energy: await this.choose('车辆类型', ENERGIES, this.state.energy)});
  private chooseTruck = async () =>
    this.setState({truck: await this.choose('车型', TRUCKS, this.state.truck)});

  private showWeather = () => {
    const {strategy, startTime, energy, truck} = this.state;
    if (!strategy) {
      // The first argument is the label of the strategy row, so the two texts have to change
      // together.
      this.form.current?.refuse('策略选择', '策略选择不得为空');
      return;
    }
    // Parameters that were not given go to the host as empty strings instead of undefined.
    const {origin = '', destination = '', plate = '', weight = ''} = this.params;
    void RouterUtils.skipRouter(RouterUrl.RouteWeatherActivity, {
      origin,
      destination,
      strategy: strategy.value,
      startTime,
      plate,
      cartype: energy,
      truckType: truck,
      cargoWeight: weight,
    });
  };

  /**
   * The state holds the values of energy and truck, so their labels are looked up for display.
   * ChoiceGrid works differently: it marks the choice by label and reports an index into
   * STRATEGIES.
   */
  render() {
    const {strategy, startTime, energy, truck} = this.state;
    const {startAddress = '', endAddress = '', weight = ''} = this.params;
    return (
      <PageFrame
        bottom={<BottomButton text="查询路线天气" onPress={this.showWeather} />}
        page={this}
        title="路线天气查询"
      >
        <FormScroll ref={this.form}>
          <UILabel style={styles.label} title="路线信息" />
          <View style={styles.block}>
            <RouteLine end={endAddress} start={startAddress} />
          </View>
          <FormRow label="策略选择" required="after" />
          <View style={styles.grid}>
            <ChoiceGrid
              chosen={strategy?.label}
              options={STRATEGIES}
              onChoose={place => this.setState({strategy: STRATEGIES[place]})}
            />
          </View>
          <TimeRow label="预计出发时间" title="请选择有效期" value={startTime} onChange={this.chooseTime} />
          <UILabel style={styles.label} title="其他参数" />
          <FormRow label="车辆类型" onPress={() => void this.chooseEnergy()}>
            <FormValue value={ENERGIES.find(({value}) => value === energy)?.label} />
          </FormRow>
          <FormRow label="车型" onPress={() => void this.chooseTruck()}>
            <FormValue value={TRUCKS.find(({value}) => value === truck)?.label} />
          </FormRow>
          <FormRow label="货物重量">
            <FormValue icon={null} value={`${weight}吨`} />
          </FormRow>
        </FormScroll>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  label: {paddingHorizontal: 14},
  block: {padding: 14, backgroundColor: colour.card},
  grid: {backgroundColor: colour.card},
});
