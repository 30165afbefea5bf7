/*
 * Lays out a dispatch order as titled sections of labelled rows, for empty and loaded trips alike.
 * The task type decides what appears: the reason and requirement of an empty drive, or the
 * waybill, contacts, cargo and loading fee of a loaded one. The view keeps no state and loads
 * nothing; it draws the order it is handed and leaves the opening of the route to the caller's
 * callback.
 */
import {Text} from 'react-native';
import {colour, look} from '../../widget/look';
import {Section} from '../../widget/Section';
import {
  type DispatchOrder,
  getContractType,
  getRoutePreference,
  getTaskType,
  isEmptyTrip,
  isLoadedTrip,
} from './dispatchOrder';

interface DispatchOrderViewProps {
  order: DispatchOrder;
  onOpenRoute: () => void;
}

const showNameMobile = (name: string, mobile: string) => `${name}  ${mobile}`;

/** All there is to know of a dispatch order. */
export const DispatchOrderView = ({order, onOpenRoute}: DispatchOrderViewProps) => {
  const isEmpty = isEmptyTrip(order);
  const isLoaded = isLoadedTrip(order);
  // A task type other than "0" or "1" draws nothing. A new DispatchOrder has '' there, so an order
  // that was not filled yet leaves the view blank.
  if (!isEmpty && !isLoaded) return null;
  // Under contract type "2" the carrier is an enterprise, so the driver needs rows of his own;
  // under "1" he is the contract party himself.
  const hasDriver = isLoaded && order.contractType === '2';
  // The parts are joined without a separator. Each starts as '' in DispatchOrder, so one that was
  // never filled adds nothing.
  const start = order.despatchPro + order.despatchCity + order.despatchDis;
  const end = order.deliverPro + order.deliverCity + order.deliverDis;
  const routeLink = (
    <Text accessibilityRole="link" style={look.link} onPress={onOpenRoute}>
      {'查看详情 >'}
    </Text>
  );
  // A row guarded by && becomes false when it does not apply, so Section has to accept false among
  // its rows.
  return (
    <>
      <Section
        rows={[
          {label: '起始地', value1: start, bold: true},
          {value1: order.despatchPlace, color: colour.label},
          {label: '目的地', value1: end, bold: true},
          {value1: order.deliverPlace, color: colour.label},
          {label: '出发时间', value1: order.startTime},
          {label: '到达时间', value1: order.endTime},
          {
            label: '路径偏好',
            value1: getRoutePreference(order.routePreference),
            uniqueComponent: routeLink,
          },
          {label: '任务类型', value1: getTaskType(order.taskType)},
          isEmpty && {label: '空驶原因', value1: order.emptyDriveReason},
          isEmpty && {label: '空驶要求', value1: order.emptyDriveRequirement},
          isLoaded && {label: '运单号', value1: order.orderId},
        ]}
        title="派单信息"
      />
      {isLoaded && (
        <Section
          rows={[
            {label: '发货联系人', value1: showNameMobile(order.despatchName, order.despatchMobile)},
            {label: '卸货联系人', value1: showNameMobile(order.deliverName, order.deliverMobile)},
            {label: '货物品名', value1: order.cargoName},
            {label: '包装方式', value1: order.pack},
            {label: '货物净重', value1: order.cargoWeight},
            {label: '装卸货要求', value1: order.prompt},
          ]}
          title="装卸货信息"
        />
      )}
      <Section
        rows={[
          {label: '确认行程里程', value1: order.distance},
          {label: '百公里油耗(L)', value1: order.fuelconsumption},
          {label: '油气价格(元/升)', value1: order.oilGasUnitPrice},
          {label: '通行费(元)', value1: order.tollFee},
          {label: '油气费(元)', value1: order.oilGasFee},
          isLoaded && {label: '装卸费(元)', value1: order.loadingMoney},
        ]}
        title="费用信息"
      />
      <Section
        rows={[
          {label: '车牌号', value1: order.plateNumber},
          {label: '签约类型', value1: getContractType(order.contractType)},
          {label: '承运方名称', value1: order.carrierName},
          {label: '承运方联系方式', value1: order.carrierMobile},
          hasDriver && {label: '司机名称', value1: order.driverName},
          hasDriver && {label: '司机联系方式', value1: order.driverMobile},
          {label: '调度姓名', value1: order.dispatcherName},
          {label: '调度联系方式', value1: order.dispatcherMobile},
        ]}
        title="签约信息"
      />
      {order.changeReason !== '' && (
        <Section rows={[{label: '修改原因', value1: order.changeReason}]} title="修改原因" />
      )}
    </>
  );
};
