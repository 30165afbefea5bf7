/*
 * Shows the dispatch orders of a contract, with tabs by state and a card for each order.
 * PaicheList feeds ReceiptList, which loads the rows and calls askCount at each load to renew the
 * badge. The state of an order decides the label of its card, the buttons on it and the page that
 * a press opens.
 */
import {openPage} from '../../../core/navigation/openPage';
import {TextUtils} from '../../../core/utils/TextUtils';
import {CardActions, type CardState} from '../../widget/Card';
import {awaitsCarrier} from '../dispatch/dispatchOrder';
import {openDispatchOrder} from '../dispatch/openDispatchOrder';
import {NumberedCard} from '../NumberedCard';
import {paperColours} from '../paperColours';
import {ReceiptList} from './ReceiptList';
import {QueryVipCapacityOrderConor} from './receiptRequests';
import {DISPATCH} from './signedReceiptTabs';
import {useCount} from './useCount';

/**
 * ReceiptList puts the badge on place 1, so the order of the tabs matters. The filters go into the
 * request as they are: the first tab sends orderState as null and does not leave it out.
 */
const tabs = [
  {label: '全部', filter: {orderState: null}},
  {label: '待确认', filter: {orderState: 3}},
  {label: '已同意', filter: {orderState: 1}},
  {label: '已拒绝', filter: {orderState: 2}},
  {label: '已作废', filter: {orderState: 4}},
];

/**
 * States are looked up as strings, so the number 3 finds "3". A state that is missing or not
 * listed here gives the card no label.
 */
const states: Record<string, CardState | undefined> = {
  0: {text: '待确认', color: paperColours.open},
  1: {text: '已同意', color: paperColours.agreed},
  2: {text: '已拒绝', color: paperColours.open},
  3: {text: '变更待确认', color: paperColours.open},
  4: {text: '已作废', color: paperColours.over},
  5: {text: '违约取消', color: paperColours.over},
};

/** A dispatch order as the list has it. */
interface PaicheRow {
  dispatchOrderNumber?: string;
  id?: string;
  orderState?: number;
  startPlace?: string;
  endPlace?: string;
  dispatchOrderTime?: string;
  plateNumber?: string;
  /** 1: with the load of the waybill `orderId`. */
  taskType?: number;
  orderId?: string;
}

/** The dispatch orders of a contract. */
export const PaicheList = ({contractNo, onTab}: {contractNo: string; onTab: () => void}) => {
  // The count is asked without a contract number, so neither the contract nor a search narrows
  // this request.
  const [count, askCount] = useCount(new QueryVipCapacityOrderConor());
  return (
    <ReceiptList
      kind={DISPATCH}
      params={{contractNo}}
      path="oms-app/carrier/vipContract/queryVipContractCapacityDispatchList"
      renderItemView={renderOrder}
      tabs={tabs}
      waiting={count?.total}
      onLoad={askCount}
      onTab={onTab}
    />
  );
};

const renderOrder = (order: PaicheRow) => {
  const {dispatchOrderNumber = '', id = '', orderState, orderId, startPlace = '', endPlace = ''} = order;
  const open = () => openDispatchOrder({dispatchOrderNumber, id}, orderState);
  // An empty array spread into the rows adds nothing, so an order without a waybill number has no
  // blank row.
  const waybill = TextUtils.isEmpty(orderId) ? [] : [{label: '运单号', value1: orderId}];
  return (
    <NumberedCard
      number={dispatchOrderNumber}
      rows={[
        {label: '派车时间', value1: order.dispatchOrderTime},
        {label: '车牌号', value1: order.plateNumber},
        {label: '任务类型', value1: TextUtils.equals(order.taskType, 1) ? '运单执行' : '空驶'},
        ...waybill,
      ]}
      state={states[String(orderState)]}
      trip={{startPlace, endPlace}}
      onPress={open}
    >
      <CardActions
        actions={[
          TextUtils.equals(orderState, 1) && {
            text: '查看修改记录',
            outlined: true,
            onPress: () => openPage('HistoryListPage', {dispatchOrderNumber}),
          },
          awaitsCarrier(orderState) && {text: '去确认', onPress: open},
        ]}
      />
    </NumberedCard>
  );
};
