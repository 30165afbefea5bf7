import {service, text} from '../../../core/http/service';
import {OrderCoordinate} from '../../common/waybill/ReqOrderCoordinate';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load, quiet} from '../../widget/page/exchange';
import {ResultScreen} from '../../widget/page/ResultScreen';
import {guideTo} from './guideTo';
import {ValuableGoodsGuide} from './HighCargoMoneyFlagDilaog';

export class ReqQueryTmsAddressInfoBySourceId extends service(
  'oms-app/order/common/queryTmsAddressInfoBySourceId',
  {sourceId: text},
  OrderCoordinate,
) {}

interface TrnOutcome {
  orderId?: string;
  sourceId?: string;
  highCargoMoneyFlag?: string;
}

/** An order of another system is on its way. */
export class ShipmentsTrnSuccessPage extends BaseCommPage<{place?: OrderCoordinate}> {
  params = this.getParams<TrnOutcome>();
  state: {place?: OrderCoordinate} = {};

  async componentDidMount() {
    super.componentDidMount();
    const {sourceId} = this.params;
    const place = await load(this, new ReqQueryTmsAddressInfoBySourceId({sourceId}), quiet);
    if (place) this.setState({place});
  }

  navigate = () => void guideTo(this, this.state.place);

  render() {
    const {place} = this.state;
    return (
      <ResultScreen
        buttons={[{text: '导航去卸货地', enabled: Boolean(place), onPress: this.navigate}]}
        page={this}
        title="装货成功"
      >
        <ValuableGoodsGuide {...this.params} />
      </ResultScreen>
    );
  }
}
