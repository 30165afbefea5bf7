/*
 * Shows vehicles, searches them by plate and hands the chosen one to whoever listens for
 * `event_order_car_select`. The abstract page holds the list, the choice and the confirm button;
 * its subclasses supply the request through `find` and may refuse a vehicle through `mayChoose`.
 * The list starts with the vehicles passed in the page's parameters, and no request is sent until
 * the user submits a search. Both pages fire the same event, so a listener need not know which one
 * was open.
 */
import {StyleSheet, View} from 'react-native';
import type {PageList} from '../../../core/http/PageList';
import {pagedService, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {mapList} from '../../../core/utils/objectMapper';
import {UserType} from '../../common/login/UserType';
import type {EDriverUser} from '../../common/pick/EDriverUser';
import {EVehicle} from '../../common/pick/EVehicle';
import {BottomButton} from '../../widget/BottomButton';
import {UISearchView} from '../../widget/list/UISearchView';
import {Notice} from '../../widget/Notice';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave, load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {fire} from '../form/PickEvents';
import {isLetIn} from './franchisee';
import {NO_VEHICLES} from './loadVehicles';
import {VehicleGrid} from './VehicleGrid';
import {type EResList, ReqQueryBigCarrierVehicleV1, ReqQueryVehicle, vehiclesOf} from './vehicleRequests';

/** For an owner who has traded more than he may this month. */
export const TRADED_TOO_MUCH =
  '您本月交易车辆已超出平台当前角色管控要求，请选择可选车辆，如有疑问可咨询平台客服。';

/**
 * Both pages share these parameters. `sourceId` and `consignorUserId` are read by the page for TMS
 * orders, the order, driver and zero-assume fields by the other one.
 */
interface Params {
  vehicleList?: object[];
  driverUser?: Partial<EDriverUser>;
  hasZeroAssume?: boolean;
  orderId?: string;
  /** "1": the owner has traded more than he may this month. */
  bossCarrierDelistState?: string;
  specialOrderDelistType?: string;
  sourceId?: string;
  consignorUserId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderCarListPage: Params;
    OrderTMSrCarListPage: Params;
  }
}

interface State {
  vehicles: EVehicle[];
  chosen?: EVehicle;
}

/** Many vehicles, of which one is chosen for an order. */
abstract class VehicleListPage extends BaseCommPage<State> {
  /**
   * Must stay above `state`, whose initialiser reads it: class fields are set in the order in
   * which they are written.
   */
  protected readonly params = this.getParams<Params>();
  state: State = {vehicles: mapList(EVehicle, this.params.vehicleList)};

  /** Undefined: the user has been told why there are none. */
  protected abstract find(plateNumber: string): Promise<PageList<EVehicle> | EResList | undefined>;
  /**
   * Lets each vehicle through unless a subclass overrides it. It returns a promise so that an
   * override can ask a service first.
   */
  protected mayChoose(_vehicle: EVehicle) {
    return Promise.resolve(true);
  }

  /**
   * Replaces the list only when something was found. After an empty result the old vehicles stay
   * and a toast gives the service's reason, or the standard text if there is none.
   */
  private search = async (plate = '') => {
    const found = await this.find(plate);
    if (!found) return;
    const vehicles = vehiclesOf(found);
    if (vehicles.length) this.setState({vehicles});
    else Method.showToast(found.resultMsg || NO_VEHICLES);
  };

  /**
   * Pressing the chosen vehicle again clears the choice without asking `mayChoose`. For another
   * vehicle the earlier choice stands until the answer is in, and remains if that answer is no.
   */
  private choose = async (vehicle: EVehicle) => {
    if (vehicle.vehicleId === this.state.chosen?.vehicleId) this.setState({chosen: undefined});
    else if (await this.mayChoose(vehicle)) this.setState({chosen: vehicle});
  };

  /**
   * The button is enabled only for a choice with a vehicle id, so the event doesn't go out without
   * one.
   */
  private confirm = () => {
    fire('event_order_car_select', this.state.chosen);
    leave(this);
  };

  render() {
    const {vehicles, chosen} = this.state;
    return (
      <PageFrame
        bottom={<BottomButton enabled={Boolean(chosen?.vehicleId)} text="确定" onPress={this.confirm} />}
        page={this}
        title="选择车辆"
      >
        <View style={styles.content}>
          <UISearchView placeholder="请输入车牌" onSubmitEditing={words => void this.search(words)} />
          {this.params.bossCarrierDelistState === '1' && <Notice text={TRADED_TOO_MUCH} />}
          <VehicleGrid chosen={chosen} vehicles={vehicles} onChoose={vehicle => void this.choose(vehicle)} />
        </View>
      </PageFrame>
    );
  }
}

export class OrderCarListPage extends VehicleListPage {
  protected find(plateNumber: string) {
    const {orderId, driverUser, hasZeroAssume, specialOrderDelistType = ''} = this.params;
    // The carrier id wins over the driver id: {driverId: '9'} gives "9", and no driver at all
    // gives an empty string. An empty carrier id also counts as given, because `??` passes over
    // null and undefined alone.
    const driverUserId = driverUser?.carrierId ?? driverUser?.driverId ?? '';
    const hasZero = hasZeroAssume ? '1' : '';
    // An enterprise user searches the enterprise's vehicles. That request takes no order id, and
    // asks for the first page of up to 100; there is no loading of further pages here.
    if (UserType.isCys()) {
      const request = {nowPage: 1, pageSize: 100, plateNumber, driverUserId, hasZero};
      return load(this, new ReqQueryBigCarrierVehicleV1(request), {refused: 'toast'});
    }
    return load(
      this,
      new ReqQueryVehicle({
        orderId,
        plateNumber: plateNumber || undefined,
        specialOrderDelistType,
        driverUserId,
        hasZero,
      }),
      {refused: 'toast'},
    );
  }

  /**
   * Asks about the plate together with the order, on each new choice, so an earlier answer isn't
   * reused.
   */
  protected override mayChoose({plateNumber}: EVehicle) {
    return isLetIn(this, {orderId: this.params.orderId, plateNumber});
  }
}

/** The vehicles for an order of a shipper's own system. */
export class ReqQueryTMSVehicle extends pagedService(
  'oms-app/carrier/common/queryTmsVehicle',
  {sourceId: text, plateNumber: text, consignorUserId: ''},
  EVehicle,
) {}

export class OrderTMSrCarListPage extends VehicleListPage {
  protected find(plate: string) {
    const {sourceId, consignorUserId} = this.params;
    // A blank search leaves the plate out of the request parameters instead of passing an empty
    // one.
    const plateNumber = plate || undefined;
    const request = new ReqQueryTMSVehicle({sourceId, plateNumber, consignorUserId});
    return load(this, request, {refused: 'toast'});
  }
}

const styles = StyleSheet.create({content: {flex: 1, paddingTop: 10}});
