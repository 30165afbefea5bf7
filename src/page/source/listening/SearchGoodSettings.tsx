/*
 * Lets a carrier choose loading and unloading regions, two recommendation switches and vehicle
 * types, and starts or stops the platform's listening for such cargo. On mounting it asks for the
 * vehicle types and then for the stored settings; until the latter have come it shows an empty
 * frame, with a reload button once they have failed. After that the state is the one draft: the
 * selection views change it through `onSelect`, and saving and starting both send it whole. The
 * button at the bottom follows `listening`, which comes from the stored settings and changes later
 * only when the service has accepted a start or a stop.
 */
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import type {ResultData} from '../../../core/http/ResultData';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {onEvent} from '../../../core/tracking/Tracking';
import {TextUtils} from '../../../core/utils/TextUtils';
import {BottomButton} from '../../widget/BottomButton';
import {UICheckBox} from '../../widget/form/UICheckBox';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {dataOf, isShown, query, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {submit} from '../../widget/page/Run';
import type {CityInfo} from '../../widget/region/CityInfo';
import {UILabel} from '../../widget/UILabel';
import {GoodsSourceSelectView} from './GoodsSourceSelectView';
import {
  OrderListenConfigInfo,
  ReqQueryOrderListenConfigInfo,
  ReqQueryVehicleTypeDict,
  ReqSaveOrderListen,
  ReqStopOrderListen,
  SAVE,
  START,
  switchCode,
  type VehicleTypeDict,
} from './listeningRequests';
import {regionChoice, regionInfo} from './regions';
import {ANY_TYPE, VehicleTypeSelectView} from './VehicleTypeSelectView';

/**
 * Regions are held here as the region widget's `CityInfo`. They become the service's flat fields
 * only when they are sent, and are turned back when they are loaded.
 */
interface SettingsState {
  /**
   * What is offered, with `ANY_TYPE` in front. It stays empty if the dictionary did not load,
   * which does not keep the rest of the form from opening.
   */
  vehicleTypeList: VehicleTypeDict[];
  /** False until the stored settings have come, or failed to: late ones would replace what the user has chosen. */
  isReady: boolean;
  /** No answer came: saving now would overwrite the stored settings. */
  isLost: boolean;
  /**
   * Undefined until the settings have loaded. 1 gives the stop button, 0 the start button.
   */
  listening?: OrderListenConfigInfo['listenOrderConfig'];
  desPatchInfos: CityInfo[];
  deliverInfos: CityInfo[];
  /**
   * Names and not ids, since that is how types are stored and sent.
   */
  selectVehicleTypes: string[];
  returnGoodSource: boolean;
  peripheryGoodSource: boolean;
}

const track = (tableId: string) => onEvent({pageId: 'SearchGoodSettings', tableId});

/**
 * The codes are typed as number or string, so they are compared by `TextUtils.equals` and not by
 * `===`.
 */
const isOne = (value: unknown) => TextUtils.equals(value, 1);

/** The names alone, as the host's list takes them. */
const routeText = (regions: CityInfo[]) =>
  JSON.stringify(
    regions.map(({pro, city, area}) => ({pro: pro?.areaName, city: city?.areaName, area: area?.areaName})),
  );

/** What cargo the platform is to watch out for, and whether it does. */
export class SearchGoodSettings extends BaseCommPage<SettingsState> {
  state: SettingsState = {
    isReady: false,
    isLost: false,
    vehicleTypeList: [],
    desPatchInfos: [],
    deliverInfos: [],
    selectVehicleTypes: [],
    returnGoodSource: false,
    peripheryGoodSource: false,
  };

  componentDidMount() {
    super.componentDidMount();
    void this.open();
  }

  /**
   * Also the handler of the reload button. The settings come second because they open the form,
   * and by then the type list has had its answer. A dictionary reply without success only leaves
   * the list as it was; the settings are still asked for.
   */
  private open = async () => {
    await this.queryVehicleTypeDict();
    await this.queryOrderListenConfigInfo();
  };

  private async queryVehicleTypeDict() {
    const reply = await query(new ReqQueryVehicleTypeDict(), {...quiet, indicator: 'overlay'});
    if (!reply?.isSuccess()) return;
    // The entry for no restriction is put in front here, with an empty id; the tiles go by `value`
    // alone. An answer without `rootArray` leaves it as the only choice.
    this.setState({vehicleTypeList: [{id: '', value: ANY_TYPE}, ...(reply.data.rootArray ?? [])]});
  }

  private async queryOrderListenConfigInfo() {
    const reply = await query(new ReqQueryOrderListenConfigInfo());
    // The user has asked for them twice, and may have changed something since the first answer.
    if (this.state.isReady) return;
    const stored = reply && dataOf(this, reply, {});
    // Two outcomes must stay apart. No reply, or one that is not handled, keeps the form closed; a
    // handled reply without data goes on below with the defaults.
    if (!reply || !isHandled(reply)) {
      this.setState({isLost: true});
      return;
    }
    // A user who has none, or may not see them, can make new ones.
    const config = stored ?? new OrderListenConfigInfo();
    // With the defaults both switches are on (1) and listening is off (0), so a new user sees the
    // start button. `isLost` may still be true from an earlier try; that is harmless, as `render`
    // looks at it only while `isReady` is false.
    this.setState({
      isReady: true,
      listening: config.listenOrderConfig,
      desPatchInfos: config.despatchInfos.map(info => regionChoice('despatch', info)),
      deliverInfos: config.deliverInfos.map(info => regionChoice('deliver', info)),
      selectVehicleTypes: config.vehicleTypeConfig,
      returnGoodSource: isOne(config.returnSourceConfig),
      peripheryGoodSource: isOne(config.nearbySourceConfig),
    });
  }

  /**
   * Saving and starting send the same full settings and differ in `operType` and in what follows:
   * a start also marks the state as listening and goes on to the host's list.
   */
  private async onSaveOrderListen(operType: typeof SAVE | typeof START) {
    const {desPatchInfos, deliverInfos, selectVehicleTypes, returnGoodSource, peripheryGoodSource} =
      this.state;
    // The start button is already disabled while a side is empty, but the save action in the title
    // bar is not, so this check is what stops an incomplete save. Only the first missing side is
    // named.
    if (!desPatchInfos.length) return this._showMsgDialog('请选择装货地');
    if (!deliverInfos.length) return this._showMsgDialog('请选择卸货地');

    // A switch changes its code on the way: a stored 1 was read as true, and that true now goes
    // out as '0'.
    const settings = new ReqSaveOrderListen({
      despatchInfos: desPatchInfos.map(region => regionInfo('despatch', region)),
      deliverInfos: deliverInfos.map(region => regionInfo('deliver', region)),
      returnSourceConfig: switchCode(returnGoodSource),
      nearbySourceConfig: switchCode(peripheryGoodSource),
      operType,
      vehicleTypeConfig: selectVehicleTypes,
    });
    const done = await submit(this, 'cargo listening', settings, {refused: this.refused('保存找货设置失败')});
    if (!done) return undefined;
    if (operType === START) this.setState({listening: 1});
    // The user may have left during the wait. A start then opens nothing and ends with the same
    // toast as a save. The regions handed on are the ones that were sent, taken from the state
    // before the wait, not any chosen since.
    if (operType === START && isShown(this)) this.skipSourceExclusivePage(desPatchInfos, deliverInfos);
    else this._showToast('保存找货设置成功');
    return undefined;
  }

  /**
   * Makes the handler for a refused request. The service's own message comes first; `||` lets
   * `otherwise` step in for an empty message as well as for a missing one.
   */
  private refused = (otherwise: string) => (reply: BaseResponse<ResultData>) =>
    this._showMsgDialog(reply.data?.resultMsg || otherwise);

  /** The host shows what it finds. */
  private skipSourceExclusivePage(start: CityInfo[], end: CityInfo[]) {
    this._finish();
    void RouterUtils.skipRouter(RouterUrl.SourceExclusivePage, {
      multiDeliverAddressStr: routeText(end),
      multiDespatchAddressStr: routeText(start),
    });
  }

  private save = () => {
    track('UIButton/save');
    void this.onSaveOrderListen(SAVE);
  };

  private start = () => {
    void this.onSaveOrderListen(START);
    track('UIButton/start');
  };

  /**
   * Sends no settings, so the draft on the page stays as it is, saved or not. `listening` becomes
   * 0 only after the service has agreed, which brings back the start button.
   */
  private stop = async () => {
    track('UIButton/stop');
    const refused = this.refused('停止找货失败');
    const done = await submit(this, 'cargo listening', new ReqStopOrderListen(), {refused});
    if (!done) return;
    this._showToast('已停止找货');
    this.setState({listening: 0});
  };

  render() {
    const {isReady, isLost, vehicleTypeList, desPatchInfos, deliverInfos, selectVehicleTypes} = this.state;
    const {returnGoodSource, peripheryGoodSource} = this.state;
    // Before the settings are there the frame also lacks the save action, so no empty draft can be
    // sent. A reload does not reset `isLost`: the button stays during the new try and can be
    // pressed again, which is why `queryOrderListenConfigInfo` has to expect a second answer.
    if (!isReady) {
      const bottom = isLost && <BottomButton action="load" text="重新加载" onPress={this.open} />;
      return <PageFrame bottom={bottom} page={this} title="找货设置" />;
    }
    return (
      <PageFrame
        bottom={this.renderButton()}
        clickRight={this.save}
        page={this}
        rightText="保存设置"
        title="找货设置"
      >
        <ScrollView>
          <SettingsSection title="自定义货源">
            <GoodsSourceSelectView
              required
              selectItems={desPatchInfos}
              subTitle="（最多添加3个）"
              title="添加装货地"
              onSelect={regions => this.setState({desPatchInfos: regions})}
            />
            <GoodsSourceSelectView
              required
              selectItems={deliverInfos}
              subTitle="（最多添加3个）"
              title="添加卸货地"
              onSelect={regions => this.setState({deliverInfos: regions})}
            />
          </SettingsSection>
          <SettingsSection title="推荐货源">
            <View style={styles.switches}>
              <Recommended
                checked={returnGoodSource}
                label="返程货源"
                onChange={on => {
                  this.setState({returnGoodSource: on});
                  // Only switching on is tracked, not switching off.
                  if (on) track('UICheck/returnGoodSource');
                }}
              />
              <Recommended
                checked={peripheryGoodSource}
                label="周边货源"
                onChange={on => {
                  this.setState({peripheryGoodSource: on});
                  if (on) track('UICheck/peripheryGoodSource');
                }}
              />
            </View>
          </SettingsSection>
          <SettingsSection note="(最多选择5个)" title="车型选择">
            <VehicleTypeSelectView
              selectVehicleTypes={selectVehicleTypes}
              vehicleTypeList={vehicleTypeList}
              onSelect={types => this.setState({selectVehicleTypes: types})}
            />
          </SettingsSection>
        </ScrollView>
      </PageFrame>
    );
  }

  /**
   * The stop button does not depend on the regions, so listening can be ended even when a side has
   * been emptied. A null or unknown `listening` gives no button, but the settings can still be
   * saved from the title bar.
   */
  private renderButton() {
    const {listening, desPatchInfos, deliverInfos} = this.state;
    if (isOne(listening)) return <BottomButton action="stop" text="停止找货" onPress={this.stop} />;
    if (!TextUtils.equals(listening, 0)) return null;
    const isComplete = desPatchInfos.length > 0 && deliverInfos.length > 0;
    return <BottomButton action="start" enabled={isComplete} text="开始找货" onPress={this.start} />;
  }
}

interface SettingsSectionProps {
  title: string;
  note?: string;
  children: ReactNode;
}

const SettingsSection = ({title, note, children}: SettingsSectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <UILabel title={title} />
      {note ? <Text style={look.hint}>{note}</Text> : null}
    </View>
    {children}
  </View>
);

interface RecommendedProps {
  label: string;
  checked: boolean;
  onChange: (on: boolean) => void;
}

const Recommended = (box: RecommendedProps) => (
  <UICheckBox size={18} style={styles.switch} textStyle={look.text} {...box} />
);

const styles = StyleSheet.create({
  section: {marginBottom: 8, backgroundColor: colour.card},
  head: {flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 14},
  switches: {flexDirection: 'row', paddingHorizontal: 14, paddingBottom: 8},
  switch: {flex: 1, minHeight: 44, justifyContent: 'flex-start'},
});
