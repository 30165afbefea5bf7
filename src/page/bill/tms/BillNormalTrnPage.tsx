/*
 * Loads an order of another system by its `sourceId`, shows what was shipped and takes the weights
 * and photos of its unloading. `open` prepares the loaded detail and puts it into the state;
 * `render` hands that one object to the shipped side and the unloading card, and its order number
 * to the settlement card. `submit` starts a run of steps in which the checks and questions come
 * before the request.
 */
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {FormCard, OrderNumber} from '../../shipments/form/FormCard';
import {load} from '../../widget/page/exchange';
import {Run} from '../../widget/page/Run';
import {BillDto} from '../form/BillDto';
import {UNLOADED} from '../form/BillNewControlView';
import {BillNewGoodsView} from '../form/BillNewGoodsView';
import {allowed, BillPage, counted, countPress, paidByLedger, placed, receiptTexts} from '../form/BillPage';
import {BillUI} from '../form/BillUI';
import type {EBillDetail} from '../form/EBillDetail';
import {CONSIGNEE_FIRST, RejectReason} from '../form/notices';
import {ReceiptPhotos, type WantedReceiptPhotos} from '../form/ReceiptPhotos';
import {receivedTotal, sumText} from '../form/receivedWeights';
import {ReqDoTrnConfirmReceive, ReqQueryTrnOrderInfoBeforeReceive} from '../form/receiveRequests';
import {ShippedSide} from '../form/ShippedSide';
import {sumOf, weighingOf} from '../../shipments/goods/weights';
import {SettlementCard} from '../settlement/SettlementCard';

/** How many decimals the weights of these orders have. */
const DECIMALS = 4;

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    /**
     * `sourceId` may be absent: `submit` and `render` then go on with an empty string, while
     * `open` passes it on as it is.
     */
    BillNormalTrnPage: {sourceId?: string; tag?: string};
  }
}

/** Confirms that an order of another system was unloaded. */
export class BillNormalTrnPage extends BillPage<EBillDetail> {
  params = this.getParams<ScreenData['BillNormalTrnPage']>();

  protected async open() {
    // Not awaited, so a slow location does not hold up the order.
    void this.prepareLocation();
    const {sourceId} = this.params;
    const detail = await load(this, new ReqQueryTrnOrderInfoBeforeReceive({sourceId}));
    // Without a detail the state stays as it is, and the page shows its frame with nothing inside.
    if (!detail) return;
    // From here on the detail is changed in place. All of it has to be done before `setState`, so
    // that the first render with goods already sees the results.
    detail.keepWeights();
    detail.askFor(ReqDoTrnConfirmReceive);
    // Goods that are weighed already make the total.
    const {rootArray: shipped, receiveCargoArray: goods} = detail;
    // The shipped total is summed anew from the goods where the shipment may be corrected. For
    // container orders `deliverWeight` is not touched here.
    if (detail.mayCorrectShipment() && !detail.isContainerOrder()) {
      detail.deliverWeight = sumText(sumOf(shipped, 'beforeDeliverCargoWeight'), DECIMALS);
    }
    // Two kinds with 10 and no weight give "10.0000". If the sum comes back empty, the
    // `receiveWeight` of the order stays, as it does with a single kind of goods.
    if (goods.length > 1) detail.receiveWeight = receivedTotal(goods, DECIMALS) || detail.receiveWeight;
    this.setState({detail});
    // The detail is in the state by now, so closing this dialog leaves the user on a form he can
    // fill in.
    if (detail.deliverConfirmFlag === '1') this._showMsgDialog(CONSIGNEE_FIRST);
  }

  /**
   * The order of the steps matters. The form is checked near the start and the request comes last;
   * `counted` stands right before it, so a run that ends earlier is not counted there.
   */
  submit = () => {
    const {sourceId = ''} = this.params;
    const {detail} = this.state;
    void Run.start(
      this,
      `receive ${sourceId}`,
      [allowed, this.checked(), paidByLedger, placed, counted, BillDto.doTrnConfirmReceive],
      new BillUI({sourceId, deliverUpdateInfoFlag: detail?.deliverUpdateInfoFlag}),
    );
    // Follows the start of the run, not its end, so it is called even for a press that the checks
    // turn down.
    countPress({orderId: sourceId});
  };

  /**
   * Title and button are there from the start, the sections once a detail is loaded. A detail with
   * `isRollBackReceive` "1" gives the settlement card scene "2", any other value scene "1".
   */
  render() {
    const {detail} = this.state;
    const {sourceId = '', tag} = this.params;
    return this.frame({
      ...receiptTexts(tag),
      plain: true,
      submit: this.submit,
      onBack: this.askToLeave,
      pageId: 'schdy',
      pageParams: {orderid: sourceId},
      children: detail && (
        <>
          <RejectReason reason={detail.backRejectReason} />
          <OrderNumber label="运单编号 " number={detail.orderId} />
          <ShippedSide
            needsGoods
            startsOpen
            detail={detail}
            fold={['收起发货明细', '查看发货明细']}
            wanted={shippedPhotos(detail)}
            weighing={WEIGHING}
          />
          <BillControlTrnView detail={detail} />
          <SettlementCard
            orderId={detail.orderId}
            scene={detail.isRollBackReceive === '1' ? '2' : '1'}
            sourceId={sourceId}
          />
        </>
      ),
    });
  }
}

/**
 * Heads the shipped documents, and also those of the unloading when their rule brings no title.
 */
const DOCUMENTS = '单据照片';

/** One weight for each kind of goods. */
const WEIGHING = {...weighingOf({}), decimals: DECIMALS};

/**
 * The documents can be changed if `plateType` is not "1" and the shipment may be corrected, and
 * they are then required unless `noCheckFile()` holds. An order with `plateType` "1" gets `edit:
 * false` and `uploadFlag` "0", so its user is not asked for documents he could not add.
 */
const shippedPhotos = (detail: EBillDetail): WantedReceiptPhotos[] => {
  const mayCorrect = detail.plateType !== '1' && detail.mayCorrectShipment();
  return [
    {
      kind: 'shippedDocuments',
      title: DOCUMENTS,
      manner: '回单',
      edit: mayCorrect,
      isAlwaysShown: true,
      photos: detail.deliverImageJsonObjArr,
      rule: {
        uploadFlag: mayCorrect && !detail.noCheckFile() ? '1' : '0',
        waterMarkFlag: detail.receivePicConfig,
        warningMsg: '如有发货单，请检查单据是否完整、清晰、正确',
      },
    },
    {
      kind: 'shippedPeople',
      title: '车货合影',
      // The request of this receipt takes no such photos.
      edit: false,
      isAlwaysShown: true,
      photos: detail.deliverOrderImageJsonArr,
    },
  ];
};

/** What was unloaded. */
const BillControlTrnView = ({detail}: {detail: EBillDetail}) => (
  <FormCard place={UNLOADED} title={UNLOADED}>
    <BillNewGoodsView
      edit
      detail={detail}
      entry="total"
      first={detail.rootArray[0]}
      totalMissing="请输入收货量"
      weighing={WEIGHING}
    />
    <ReceiptPhotos
      orderId={detail.orderId}
      wanted={[
        {
          kind: 'documents',
          rule: detail.orderImgObj,
          title: detail.orderImgObj?.title || DOCUMENTS,
          photos: detail.receiveImageJsonObjArr,
        },
      ]}
    />
  </FormCard>
);
