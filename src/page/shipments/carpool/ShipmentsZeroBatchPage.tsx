/*
 * Shows all orders of a vehicle in one form and confirms them with a single request. The reply of
 * openSceneMerge becomes the state, the two goods views each take their own list from it, and the
 * rest of the page comes from the base class.
 */
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {RemarkCard} from '../photos/ShipmentVideoRemarkView';
import {CarpoolPage} from './CarpoolPage';
import type {ShipmentsEZeroGoodInfoRsp} from './carpoolRequests';
import {ShipmentsZeroDto} from './ShipmentsZeroDto';
import {ShipmentsZeroGoodsView, ShipmentsZeroHZGoodsView} from './sharedGoods';

/** Ships several orders that share a vehicle at once. */
export class ShipmentsZeroBatchPage extends CarpoolPage<ShipmentsEZeroGoodInfoRsp> {
  protected async open() {
    // Without a reply the order stays undefined, and the frame is shown without any cards.
    this.setState({order: await ShipmentsZeroDto.openSceneMerge(this, this.params)});
  }

  submit = () => void this.ship(ShipmentsZeroDto.confrimMergeOrderDeliver);

  render() {
    const {order} = this.state;
    return this.frame({
      title: '批量确认发货',
      plain: true,
      button: '确认发货',
      submit: this.submit,
      children: order && (
        <>
          <ShipmentsZeroGoodsView shipmentsEGoodInfo={order} />
          <ShipmentsZeroHZGoodsView shipmentsEGoodInfo={order} />
          {this.photoCard(order)}
          <RemarkCard order={order} />
          {this.notices(order, [EAgreementType.SHIP, EAgreementType.LOCAL])}
        </>
      ),
    });
  }
}
