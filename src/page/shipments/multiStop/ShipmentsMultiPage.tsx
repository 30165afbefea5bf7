/*
 * Confirms that one line of an order was loaded. The page loads the line on opening and shows the
 * form once it is there. A press starts a run of three steps in this order: `located`, the checks
 * of the form, and `send`. The last is a field, so a subclass can put in its own step and keep the
 * rest. The step used here has the server check the line, confirms it, and then leaves the page
 * or, after the last line, shows the success page.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {load} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {showInstead} from '../../widget/page/showInstead';
import {toldAndLeft} from '../form/ending';
import {fieldsOf} from '../form/fieldsOf';
import {FormCard} from '../form/FormCard';
import {FormPage} from '../form/FormPage';
import {ShipmentsMultiOrderInfoView} from '../form/OrderHeader';
import {LOST, SHIPPED} from '../form/outcome';
import {Requirements} from '../form/rows';
import {ShowMultiIntegrityView} from '../form/ShipmentAgreements';
import {ShipmentUI} from '../form/ShipmentUI';
import {located, positionOf} from '../form/steps';
import {GoodsList} from '../goods/ShipmentsGoodsView';
import type {Weighing} from '../goods/weights';
import {ShipmentPhotos} from '../photos/ShipmentPhotos';
import {
  ReqCheckBeforeMultiDeliver,
  ReqConfirmMultiDeliver,
  ReqQueryMultiDeliverCargo,
  type ShipmentsMultiEGoodInfoRsp,
} from './multiRequests';

/**
 * Naming the page's type lets a step read `params` and `state.line` from `run.page`.
 */
export type LineStep = Step<ShipmentUI, ShipmentsMultiPage>;

const shipped: LineStep = async run => {
  const {lineId} = run.page.params;
  // One body serves both the check and the confirmation, so what is confirmed is what was checked.
  // The position is added apart from `fieldsOf`, which the correction uses as well, without a
  // position.
  const line = {...fieldsOf(run), lineId, ...(await positionOf(run))};
  // A refused check ends the step before anything is confirmed, and the driver can press again.
  if (!(await run.load(new ReqCheckBeforeMultiDeliver(line)))) return false;
  const done = await run.submit(new ReqConfirmMultiDeliver(line), LOST);
  if (!done) return false;
  // While other lines are still to be loaded, the driver is told so and the page is left. Only the
  // last line gets past here, so the success event is sent once the whole order is loaded.
  if (!done.lastDeliverLineFlag) return toldAndLeft(run, done.resultMsg);

  Method.onEventShipmentsBillSuccess(0);
  const {orderId} = run.form;
  // The type of the state allows for no line, hence the empty object; the money then falls back to
  // ''.
  const {promptObj, cargoMoney = ''} = run.page.state.line ?? {};
  return run.accept(SHIPPED, [showInstead('ShipmentsMutliSuccessPage', {orderId, promptObj, cargoMoney})]);
};

/**
 * Stands outside the component, so that `GoodsList` gets the same object on each render.
 */
const weighing: Weighing = {
  grossAndTare: false,
  showQuantityShippedNumsFlag: false,
  calcTypeTxt: '',
  isMulti: true,
};

interface LineParams {
  orderId?: string;
  lineId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsMultiPage: LineParams;
    ShipmentsEditMultiPage: LineParams;
  }
}

/** Confirms that an order with several stops was loaded at one of them. */
export class ShipmentsMultiPage extends FormPage<{line?: ShipmentsMultiEGoodInfoRsp}> {
  params = this.getParams<LineParams>();
  state: {line?: ShipmentsMultiEGoodInfoRsp} = {};

  protected readonly texts = {title: LanguageType.getTxt('确认发货'), button: '确认发货'};
  /**
   * Read at the press and not during construction, so the step of a subclass is already in place
   * when `postShipments` uses it.
   */
  protected readonly send: LineStep = shipped;

  protected async open() {
    const {orderId, lineId} = this.params;
    const line = await load(this, new ReqQueryMultiDeliverCargo({orderId, lineId}));
    // If the load fails, the state stays without a line and the form does not appear.
    if (line) this.setState({line});
  }

  /**
   * Each press begins with a new `ShipmentUI` that holds only the order id. The steps before
   * `send` have to add to it, so `send` must stay last. The run is named after order and line,
   * which keeps two stops of one order apart.
   */
  postShipments = () => {
    const {orderId, lineId} = this.params;
    void Run.start(
      this,
      `ship ${orderId} ${lineId}`,
      [located, this.checked(), this.send],
      new ShipmentUI({orderId}),
    );
  };

  render() {
    const {line} = this.state;
    const {orderId} = this.params;
    return this.frame({
      ...this.texts,
      submit: this.postShipments,
      children: line && (
        <>
          <ShipmentsMultiOrderInfoView orderId={orderId} startAddress={line.deliverAddrList[0]?.address} />
          <FormCard place="goods" title="发货信息">
            <ShipmentsMultiGoodsView shipmentsEGoodInfo={line} />
            <Requirements folds {...line.promptObj} />
          </FormCard>
          <FormCard place="photos">
            <ShipmentPhotos
              orderId={orderId}
              wanted={[
                {kind: 'documents', rule: line.orderImgObj, photos: line.pageImageJsonObjArr},
                {kind: 'people', rule: line.peopleVehicleImgObj, photos: line.deliverImageJsonObjArr},
                {kind: 'trailer', rule: line.trailerImageObj, photos: line.trailerImageJsonObjArr},
              ]}
            />
          </FormCard>
          <ShowMultiIntegrityView />
        </>
      ),
    });
  }
}

/** What was loaded at the stop: any weight will do. */
const ShipmentsMultiGoodsView = ({shipmentsEGoodInfo}: {shipmentsEGoodInfo: ShipmentsMultiEGoodInfoRsp}) => (
  <GoodsList hasTotal goods={shipmentsEGoodInfo.cargoInfoObj.cargoArray} weighing={weighing} />
);
