/*
 * Closes the pick of an order from a shipper's own system and offers the step that follows. The
 * modeType parameter splits the page in two: shipment is either confirmed here through a run of
 * steps, or the user is sent on to sign a contract. The confirming run checks the user, loads the
 * waybill, asks whether the goods are loaded and only then submits. Carriers and bosses see
 * different buttons, and other users see none.
 */
import {isLocatingAllowed} from '../../../core/device/locationGate';
import {reportError} from '../../../core/errorReport';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {webPage} from '../../../core/http/webPage';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {closeScreen} from '../../../core/navigation/closeScreen';
import {openPage} from '../../../core/navigation/openPage';
import {onEvent} from '../../../core/tracking/Tracking';
import {UserType} from '../../common/login/UserType';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {openPendingDeals} from '../../common/waybill/openWaybills';
import {ReqQueryOrderInfoForAppSkip} from '../../common/waybill/EWaybill';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {orderOrigin} from '../../common/orderOrigin';
import {ResultScreen} from '../../widget/page/ResultScreen';
import {callDriver, shareWithDriver} from './callDriver';

class ReqDoConfirmDeliverNoInvoicing extends service(
  'oms-app/order/deliverOfTms/doConfirmDeliverNoInvoicing',
  {orderId: text, sourceId: text},
  ResultData,
) {}

interface Params {
  orderId?: string;
  /** The order's number in the shipper's own system. */
  sourceId?: string;
  /** "2": the shipment is confirmed here, without an invoice. */
  modeType?: string;
  carrierMobile?: string;
  shareAddress?: string;
  vehicleId?: string;
  plateNumber?: string;
  consignorUserId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderPickSuccessTMSPage: Params;
  }
}

/**
 * Passes only if locating is allowed and the user is neither a primary carrier nor a sales user. A
 * primary carrier is sent to userAuthent, a sales user gets a toast, and both end with false.
 */
const mayShip: Step = async run => {
  const isAllowed = await run.askBy(() => isLocatingAllowed('请允许访问定位权限', Method.showToast));
  if (!isAllowed) return false;
  if (UserType.isPrimaryCarrier()) {
    OrderPickReactExtension.userAuthent();
    return false;
  }
  if (UserType.isSaleUser()) Method.showToast('业务员暂不支持此功能!');
  return !UserType.isSaleUser();
};

/** An order of a shipper's own system was taken and paid for. */
export class OrderPickSuccessTMSPage extends BaseCommPage {
  private readonly params = this.getParams<Params>();

  /**
   * The guard is listed first, ahead of the step that loads and submits. Within that step, a
   * missing waybill, a missing number or a "not loaded yet" answer returns before anything is
   * submitted.
   */
  private ship = () => {
    const {orderId = '', sourceId = ''} = this.params;
    return Run.start(this, `ship ${sourceId}`, [
      mayShip,
      async run => {
        const waybill = await run.load(new ReqQueryOrderInfoForAppSkip({sourceId}));
        if (!waybill) return false;
        // Without any number there is no waybill. An empty number is replaced by that of the pick.
        if ((waybill.orderId ?? waybill.sourceId) === undefined) return run.refuse('未查询到运单信息！');
        const isLoaded = await run.ask({
          title: '',
          msg: '是否确认货物已装车？',
          cancel: '暂未装车',
          ok: '是的，已装车',
        });
        if (!isLoaded) return false;
        // Uses || so that empty strings are replaced too: a reply with orderId '' and a page
        // orderId of '17' ships '17'. The same pair is submitted and handed to the success page,
        // so both speak of one order.
        const shipped = {orderId: waybill.orderId || orderId, sourceId: waybill.sourceId || sourceId};
        const done = await run.submit(new ReqDoConfirmDeliverNoInvoicing(shipped));
        // Handed to accept rather than called here. It looks again whether this page is shown,
        // because the user may have left by then, and returns true even if it opens nothing.
        const showSuccess = () => {
          if (isShown(this)) this._openPageExit2('ShipmentsTrnSuccessPage', shipped);
          return true;
        };
        return Boolean(done) && run.accept('确认发货成功', [showSuccess]);
      },
    ]);
  };

  /**
   * Puts the vehicle, the order and the shipper into the address of the contract page, with
   * missing values as empty strings. The callBack given along opens the pending deals.
   */
  private sign = () => {
    const {vehicleId = '', plateNumber = '', sourceId = '', consignorUserId = ''} = this.params;
    const query = `vehicleId=${vehicleId}&plateNumber=${plateNumber}&sourceId=${sourceId}&consignorUserId=${consignorUserId}&newCarrier=1`;
    openPage(
      'OrderPickSignContractPage',
      {url: webPage('contract', `tmsContract?${query}`)},
      {callBack: openPendingDeals},
    );
  };

  private goBack = () => {
    OrderPickReactExtension.orderPickEvent(0);
    closeScreen(this.props);
    onEvent({pageId: 'OrderPickSuccessActivity', tableId: 'pick_result&back'});
  };

  render() {
    const {orderId, sourceId, modeType, carrierMobile, shareAddress} = this.params;
    // With "2" a carrier may confirm the shipment, while a boss may call or share, given a mobile
    // number or an orderId respectively. Any other value, a missing one included, leaves both with
    // the contract button alone, so the two sets never mix. String() also accepts a number 2.
    const isShippedHere = String(modeType) === '2';
    const [isCarrier, isOwner] = [UserType.isCarrier(), UserType.isBoss()];
    const share = () => void shareWithDriver(orderId, shareAddress).catch(reportError);
    return (
      <ResultScreen
        buttons={[
          isCarrier && isShippedHere && {text: LanguageType.getTxt('确认发货'), onPress: this.ship},
          (isCarrier || isOwner) &&
            !isShippedHere && {text: LanguageType.getTxt('继续签署协议'), onPress: this.sign},
          isOwner &&
            isShippedHere &&
            Boolean(carrierMobile) && {
              text: '电话通知司机',
              outlined: true,
              onPress: () => callDriver(this, carrierMobile),
            },
          isOwner && isShippedHere && Boolean(orderId) && {text: '微信分享司机', onPress: share},
        ]}
        headline="抢单成功！"
        page={this}
        pageId="qdjgy"
        pageParams={{orderid: sourceId, ...orderOrigin.get()}}
        picture="base_tip_success"
        title={LanguageType.getTxt('抢单结果')}
        onBack={this.goBack}
      />
    );
  }
}
