/*
 * Lets a driver confirm the loaded tonnage of one order and sends it with optional photos of the
 * paper waybill. Opening the page queries the order, and `show` turns the reply into the weight in
 * the field. A press on the button copies that weight into a form, which passes through a chain of
 * steps that ends with the request. `this.weight` is what the driver sees now,
 * `run.form.deliverWeight` what he saw when he pressed; the chain compares the two before anything
 * is sent.
 */
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {load, quiet} from '../../widget/page/exchange';
import {finished} from '../../widget/page/finish';
import {Run, type Step} from '../../widget/page/Run';
import {UITitleView} from '../../widget/page/UITitleView';
import {pictures} from '../../widget/picture/serverPictures';
import {FormCard, OrderNumber} from '../form/FormCard';
import {FormPage} from '../form/FormPage';
import {LOST} from '../form/outcome';
import type {EWater} from '../form/ShipmentsEGoodInfoRsp';
import {located} from '../form/steps';
import {WeighbillRow} from '../goods/GoodsInfoView';
import {ShipmentsImageSelectView} from '../photos/photoBlocks';
import {
  type OffLineShipmentsEGoodInfo,
  ReqConfirmOrderDeliverOffLine,
  ReqOffLineBeforeDeliverCargoQuery,
} from './paperRequests';

const SHIPPED = '发货成功';

/** The tab of the offline zone that shows what is to be unloaded. */
const TO_UNLOAD = 2;

interface OfflineShipment {
  orderId: string | undefined;
  detailId: string | undefined;
  deliverWeight: string;
  /** Only if there are any. */
  picUrlsJsonArr?: EWater[];
}

/**
 * Refuses only the empty string. It runs after `seen`, because that step may still put a weight
 * into the field.
 */
const weighed: Step<OfflineShipment> = ({form: {deliverWeight}}) => {
  if (!deliverWeight) Method.showToast('请输入发货吨位');
  return Boolean(deliverWeight);
};

const shipped: Step<OfflineShipment> = async run => {
  // `refused` stands after the spread, so it wins over a value of the same name in `LOST`.
  const done = await run.submit(new ReqConfirmOrderDeliverOffLine(run.form), {...LOST, refused: 'toast'});
  if (!done) return false;
  // From here on the platform has accepted the shipment. Starting the native service or switching
  // the tab any earlier would announce a shipment that may yet be refused.
  Method.startBillShipmentsServer('1', String(run.form.detailId), true, true);
  EventBus.getInstance().fireEvent(Constant.event_offlinezone_page, {key: 'setIndex', value: TO_UNLOAD});
  return run.accept(SHIPPED, [finished(SHIPPED)]);
};

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OffLineShipmentsPage: {orderId?: string; detailId?: string};
  }
}

/** Confirms that an order of the offline zone was loaded. */
export class OffLineShipmentsPage extends FormPage<{order?: OffLineShipmentsEGoodInfo}> {
  params = this.getParams<ScreenData['OffLineShipmentsPage']>();
  state: {order?: OffLineShipmentsEGoodInfo} = {};

  /**
   * Kept outside the state, so typing causes no render by itself. Code that changes it must call
   * `setState` afterwards, as `show` does, or the field keeps its old text.
   */
  private weight = '';

  /**
   * Reads `this.params`, so it must stay below that field. `open` and `seen` send this same
   * request.
   */
  private readonly query = new ReqOffLineBeforeDeliverCargoQuery({orderId: this.params.orderId});

  protected async open() {
    this.show(await load(this, this.query, {...quiet, indicator: 'overlay'}));
  }

  /** The driver can go on without it. */
  private show(order?: OffLineShipmentsEGoodInfo) {
    if (!order) return;
    // A fixed weight beats what was typed, and what was typed beats the platform's proposal. With
    // "12.5" from the platform and "31.5" typed, the result is "12.5" if the weight is fixed and
    // "31.5" if not; an empty field takes "12.5" either way.
    this.weight = order.getFixedWeight() || this.weight || order.LTTotalMoney;
    this.setState({order});
  }

  /**
   * The platform may have fixed the weight, and the phone had no network to learn that when the form was opened. The driver,
   * too, may change it while the phone asks once more.
   */
  private seen: Step<OfflineShipment> = async run => {
    // Skipped once an order is there. If the second attempt fails too, `show` changes nothing and
    // the typed weight may go out.
    if (!this.state.order) this.show(await run.load(this.query, quiet));
    return this.weight === run.form.deliverWeight || run.refuse('请确认发货吨位后重新提交');
  };

  submit = () => {
    const {orderId, detailId} = this.params;
    // `seen` comes first, so that the later steps work on a weight the driver has seen.
    // `deliverWeight` is a copy: typing during the run changes only `this.weight`.
    void Run.start(this, `ship ${orderId}`, [this.seen, weighed, this.checked(), located, shipped], {
      orderId,
      detailId,
      deliverWeight: this.weight,
    });
  };

  askToLeave = async () => {
    if (await this.ask({msg: '确认发货未完成，您确认要离开？', cancel: '取消'})) this._finish();
  };

  render() {
    const {order} = this.state;
    return this.frame({
      title: '确认发货',
      // The arrow leads back at once; only the phone's key asks.
      head: <UITitleView title="确认发货" />,
      button: '确认发货',
      submit: this.submit,
      onBack: this.askToLeave,
      children: (
        <>
          <OrderNumber label="运单编号：" number={this.params.orderId} />
          <WeighbillRow
            isEditable={!order?.getFixedWeight()}
            label="实际发货吨数"
            unit="吨"
            value={this.weight}
            onChangeText={text => (this.weight = text)}
          />
          <FormCard>
            <ShipmentsImageSelectView
              takePhoto
              exampleIcon={http.imagUrl(pictures.shipmentPaper)}
              exampleToastIcon={http.imagUrl(pictures.shipmentPaperMissing)}
              keep={(form: OfflineShipment, photos) => {
                // Without photos the key stays away from the form altogether, in place of an empty
                // list.
                if (photos.length) form.picUrlsJsonArr = photos;
              }}
              max={3}
              title="纸质运单照片（选填）"
              toast="最多上传3张"
            />
          </FormCard>
        </>
      ),
    });
  }
}
