import {createRef} from 'react';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {FormPlace} from '../../widget/form/FormPlace';
import type {FormSection} from '../form/FormPage';
import type {ShipmentUI} from '../form/ShipmentUI';
import {RemarkCard} from '../photos/ShipmentVideoRemarkView';
import {CarpoolPage} from './CarpoolPage';
import type {ShipmentsEZeroGoodInfoRsp} from './carpoolRequests';
import {ShipmentsZeroDto} from './ShipmentsZeroDto';
import {ShipmentsZeroGoodsView, ShipmentsZeroHZGoodsView} from './sharedGoods';

/** Ships several orders that share a vehicle at once. */
export class ShipmentsZeroBatchPage extends CarpoolPage<ShipmentsEZeroGoodInfoRsp> {
  private readonly goods = createRef<FormSection<ShipmentUI>>();
  private readonly otherGoods = createRef<FormSection<ShipmentUI>>();

  protected open = () => ShipmentsZeroDto.openSceneMerge(this, this.params);

  submit = () =>
    void this.ship(
      [
        ['goods', this.goods],
        ['otherGoods', this.otherGoods],
      ],
      [],
      ShipmentsZeroDto.confrimMergeOrderDeliver,
    );

  render() {
    const {order} = this.state;
    return this.frame({
      title: '批量确认发货',
      plain: true,
      button: '确认发货',
      submit: this.submit,
      photos: this.photos,
      children: order && (
        <>
          <FormPlace name="goods">
            <ShipmentsZeroGoodsView ref={this.goods} shipmentsEGoodInfo={order} />
          </FormPlace>
          <FormPlace name="otherGoods">
            <ShipmentsZeroHZGoodsView ref={this.otherGoods} shipmentsEGoodInfo={order} />
          </FormPlace>
          {this.photoCard(order)}
          <RemarkCard order={order} ref={this.remark} />
          {this.notices(order, [EAgreementType.SHIP, EAgreementType.LOCAL])}
        </>
      ),
    });
  }
}
