import type {Step} from '../../widget/page/Run';
import {FormCard} from '../form/FormCard';
import type {FormPage} from '../form/FormPage';
import {OrderRoute} from '../form/OrderHeader';
import type {ShipmentUI} from '../form/ShipmentUI';
import {ShipmentsEditGoodsView} from '../goods/ShipmentsGoodsView';
import {RemarkCard} from '../photos/ShipmentVideoRemarkView';
import {EditPage, type EditParams, TerraceWay, unlessEmpty, wantsPeople} from './EditPage';
import {ReqQueryOrderDataBeforeUpdateDeliverInfo} from './editRequests';
import {isShared, sendChanges, toldAndFinished} from './sendChanges';

const ways: Record<string, string> = {1: '现金预付', 2: '油品预付', 3: '油品+现金预付'};

const changed: Step<ShipmentUI, FormPage> = async run => {
  const {shipmentsEGoodInfo: order} = run.form;
  // Photos that the form does not show go back as they came.
  const stored = order?.deliverImageJsonObjArr;
  const people = order && !wantsPeople(order) ? {carPeoplePicArray: unlessEmpty(stored)} : {};
  const weights = {grossWeightDetails: undefined, tareWeightDetails: undefined};
  return toldAndFinished(run, await sendChanges(run, {...weights, ...people}), !isShared(run.form));
};

/** Corrects the photos of a shipment that may have been prepaid. The weights of a prepaid one can't be changed. */
export class ShipmentsEditImgPage extends EditPage {
  params = this.getParams<{data?: EditParams}>().data ?? {};
  protected readonly steps = [changed];

  protected orderRequest = ({orderId = '', detailId = ''}: EditParams) =>
    new ReqQueryOrderDataBeforeUpdateDeliverInfo({orderId, detailId});

  render() {
    const {order} = this.state;
    return this.frame({
      title: '修改发货信息',
      button: '确认修改',
      submit: this.checkAndPost,
      children: order && (
        <>
          <OrderRoute order={order} />
          <TerraceWay way={ways[order.advanceType] ?? ''} />
          {order.advanceFlag !== '1' && (
            <FormCard place="goods" title="发货信息">
              <ShipmentsEditGoodsView shipmentsEGoodInfo={order} />
            </FormCard>
          )}
          {this.photoCard(order)}
          <RemarkCard order={order} />
        </>
      ),
    });
  }
}
