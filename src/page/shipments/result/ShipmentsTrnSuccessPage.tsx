/*
 * Shows that an order identified by a source id has been loaded, and offers to lead the way to the
 * unloading place. The address is asked for on mounting and kept in a field; the button hands that
 * field, together with the request itself, to `guideTo`, which asks again when no located place is
 * there yet.
 */
import {service, text} from '../../../core/http/service';
import {ReqQueryOrderInfoForAppSkip} from '../../common/waybill/EWaybill';
import {OrderCoordinate} from '../../common/waybill/ReqOrderCoordinate';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load, quiet} from '../../widget/page/exchange';
import {ResultScreen} from '../../widget/page/ResultScreen';
import {guideTo} from './guideTo';
import {ValuableGoodsGuide} from './HighCargoMoneyFlagDilaog';

class ReqQueryTmsAddressInfoBySourceId extends service(
  'oms-app/order/common/queryTmsAddressInfoBySourceId',
  {sourceId: text},
  OrderCoordinate,
) {}

interface TrnOutcome {
  orderId?: string;
  sourceId?: string;
  highCargoMoneyFlag?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsTrnSuccessPage: TrnOutcome;
  }
}

/** An order of another system is on its way. */
export class ShipmentsTrnSuccessPage extends BaseCommPage {
  params = this.getParams<TrnOutcome>();

  private readonly placeRequest = new ReqQueryTmsAddressInfoBySourceId({sourceId: this.params.sourceId});
  private place?: OrderCoordinate;

  /**
   * The first request is not awaited, so the address request starts right behind it and does not
   * depend on its outcome.
   */
  async componentDidMount() {
    super.componentDidMount();
    const {orderId, sourceId} = this.params;
    // The back end expects this, though nothing shows the answer.
    void load(this, new ReqQueryOrderInfoForAppSkip({orderId, sourceId}), quiet);
    this.place = await load(this, this.placeRequest, quiet);
  }

  /**
   * An arrow property keeps `this` bound when it is passed on as `onPress`. The place is read at
   * the press, so an address that arrived after the last render is still used.
   */
  navigate = () => void guideTo(this, this.placeRequest, this.place);

  render() {
    return (
      <ResultScreen buttons={[{text: '导航去卸货地', onPress: this.navigate}]} page={this} title="装货成功">
        <ValuableGoodsGuide {...this.params} />
      </ResultScreen>
    );
  }
}
