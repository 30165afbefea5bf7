/*
 * Loads an order by its two ids, shows its route, goods, photos and remark, and sends what the
 * user has corrected. A press passes through the steps in order: both confirmations come before
 * the sending, so a correction goes out only after they have let it pass. The reply then decides
 * the end: a refusal is handed to refuseBy, and a success refreshes the waybill and finishes with
 * the platform's message.
 */
import {Notice} from '../../widget/Notice';
import {finished} from '../../widget/page/finish';
import type {Step} from '../../widget/page/Run';
import {BULKY} from '../confirm/orderNotices';
import {tonnageRefused} from '../confirm/tonnageRefused';
import {FormCard} from '../form/FormCard';
import type {FormPage} from '../form/FormPage';
import {OrderRoute} from '../form/OrderHeader';
import {overloaded, refreshWaybill, refuseBy} from '../form/ending';
import type {ShipmentRefusal} from '../form/outcome';
import {weightsConfirmed} from '../form/questions';
import type {ShipmentUI} from '../form/ShipmentUI';
import {ShipmentsEditGoodsView} from '../goods/ShipmentsGoodsView';
import {RemarkCard} from '../photos/ShipmentVideoRemarkView';
import {changesConfirmed, EditPage, type EditParams, wantsPeople} from './EditPage';
import {ReqQueryOrderDataBeforeUpdateDeliverInfo} from './editRequests';
import {isShared, sendChanges} from './sendChanges';

const changed: Step<ShipmentUI, FormPage> = async run => {
  // Without a reply there is nothing to judge: the step ends with false, and the waybill is not
  // refreshed.
  const reply = await sendChanges(run);
  if (!reply) return false;
  if (!reply.isSuccess()) {
    // 21241 and 21242 are answered as an overload only where the order has its vehicle to itself.
    // For a shared one the map stays empty, and 31032 is the one code with an answer of its own.
    const refusals: Record<string, ShipmentRefusal> = isShared(run.form)
      ? {}
      : {21241: overloaded(), 21242: overloaded()};
    return refuseBy(run, reply, {31032: tonnageRefused, ...refusals});
  }
  refreshWaybill();
  const told = reply.getMsg();
  return run.accept(told, [finished(told)]);
};

/** Corrects a shipment. */
export class ShipmentsEditPage extends EditPage {
  params = this.getParams<EditParams>();
  protected readonly steps = [weightsConfirmed, changesConfirmed, changed];

  protected orderRequest = ({orderId, detailId}: EditParams) =>
    new ReqQueryOrderDataBeforeUpdateDeliverInfo({orderId, detailId});

  render() {
    // Until the order is loaded the frame gets no children, and its button loads instead of
    // sending.
    const {order} = this.state;
    return this.frame({
      title: '修改发货信息',
      button: '确认修改',
      submit: this.checkAndPost,
      children: order && (
        <>
          <OrderRoute order={order} />
          {order.bulkCargoTipFlag === '1' && <Notice text={BULKY} />}
          <FormCard place="goods" title="发货信息">
            <ShipmentsEditGoodsView shipmentsEGoodInfo={order} />
          </FormCard>
          {this.photoCard(
            order,
            // Photos that the platform no longer asks for are only shown.
            wantsPeople(order) ? {} : {edit: false, isAlwaysShown: order.deliverImageJsonObjArr.length > 0},
          )}
          <RemarkCard order={order} />
        </>
      ),
    });
  }
}
