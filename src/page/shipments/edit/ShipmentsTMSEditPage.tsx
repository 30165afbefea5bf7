/*
 * Corrects an order that is known by a sourceId besides its own two ids, through a pair of
 * services apart from those of the platform's orders. The loaded order fills the goods, photos and
 * remark; a press asks about the changes and then sends them. Unlike the platform's own edit page,
 * it has no step that confirms the weights.
 */
import type {Step} from '../../widget/page/Run';
import {FormCard, OrderNumber} from '../form/FormCard';
import type {FormPage} from '../form/FormPage';
import type {ShipmentUI} from '../form/ShipmentUI';
import {ShipmentsEditGoodsView} from '../goods/ShipmentsGoodsView';
import {RemarkCard} from '../photos/ShipmentVideoRemarkView';
import {changesConfirmed, changesOf, EditPage, type EditParams, wantsPeople} from './EditPage';
import {
  ReqQueryOrderDataBeforeUpdateDeliverInfoTMS,
  ReqUpdateDeliverInfoBeforeReceiveTMS,
} from './editRequests';
import {CORRECTED, toldAndFinished} from './sendChanges';

/**
 * toldAndFinished also takes a missing reply and ends with false then. Its third argument is left
 * out, so a success closes the screens without refreshing the waybill.
 */
const changed: Step<ShipmentUI, FormPage> = async run =>
  toldAndFinished(run, await run.send(new ReqUpdateDeliverInfoBeforeReceiveTMS(changesOf(run)), CORRECTED));

/** Corrects the shipment of an order of another system. */
export class ShipmentsTMSEditPage extends EditPage {
  params = this.getParams<EditParams>();
  protected readonly isOfPlatform = false;
  protected readonly steps = [changesConfirmed, changed];

  /**
   * The sourceId must go along with both requests, the query here and the correction in changed.
   */
  protected orderRequest = ({orderId, detailId, sourceId}: EditParams) =>
    new ReqQueryOrderDataBeforeUpdateDeliverInfoTMS({orderId, detailId, sourceId});

  render() {
    // The number shown below is the sourceId from the params, not the orderId, so it does not
    // depend on what the query returns.
    const {order} = this.state;
    return this.frame({
      title: '修改发货信息',
      plain: true,
      button: '确认修改',
      submit: this.checkAndPost,
      children: order && (
        <>
          <OrderNumber label="运单编号：" number={this.params.sourceId} />
          <FormCard place="goods">
            <ShipmentsEditGoodsView shipmentsEGoodInfo={order} />
          </FormCard>
          {this.photoCard(
            order,
            // Here they can be changed only where the platform does not ask for them.
            wantsPeople(order)
              ? {edit: false}
              : {min: 0, isAlwaysShown: order.deliverImageJsonObjArr.length > 0},
          )}
          <RemarkCard order={order} />
        </>
      ),
    });
  }
}
