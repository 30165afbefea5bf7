/*
 * Answers queries about trips that a dispatcher offers to a carrier, and takes the carrier's
 * decision on them. The orders are built once for each call of dispatchReplies and kept in memory.
 * Lookups return the stored objects themselves, so a decision, which writes state, version and
 * time into one of them, shows in later lists and details. Some replies copy an order to give its
 * fields other names or types.
 */
import {paged, refuse, type Replies} from '../../reply';
import {day, now, past} from '../../story/dates';
import {users} from '../../story/people';
import {places, route} from '../../story/places';
import type {Story} from '../../story/Story';
import {vehicles} from '../../story/vehicles';
import {VIP_CONTRACT} from './contracts';

const NEW = 0;
const AGREED = 1;
const REFUSED = 2;
const CHANGED = 3;
const VOIDED = 4;

const EMPTY = '0';
const LOADED = '1';

const [truck] = vehicles;
const {memberName, mobile} = users.carrier;

/**
 * Builds an order without cargo from the two ends of a route. The id is 30 and the last six
 * characters of the number: PC202506120031 gives 30120031.
 */
const dispatch = (number: string, orderState: number, daysAgo: number, ends: ReturnType<typeof route>) => {
  // The route gives the distance as text. With 100 the toll is 110.00 and the fuel 100 * 0.28 *
  // 7.26 = 203.28; the 0.28 and 7.26 repeat fuelconsumption '28', per hundred kilometres, and
  // oilGasUnitPrice, so they change together.
  const distance = Number(ends.totalDistance);
  return {
    ...ends,
    id: `30${number.slice(-6)}`,
    dispatchOrderNumber: number,
    contractNo: VIP_CONTRACT,
    orderState,
    version: 1,
    lastUptTime: past(daysAgo, '07:42:10'),
    dispatchOrderTime: past(daysAgo, '07:42:10'),
    taskType: EMPTY,
    contractType: '1',
    startPlace: ends.despatchCity + ends.despatchDis,
    endPlace: ends.deliverCity + ends.deliverDis,
    departurePlace: ends.despatchPlace,
    destinationPlace: ends.deliverPlace,
    routePreference: '1',
    startTime: day(1 - daysAgo, '08:00:00'),
    endTime: day(1 - daysAgo, '16:30:00'),
    emptyDriveReason: '前往下一装货地',
    emptyDriveRequirement: '请走高速，到达后在服务区等候通知',
    distance: ends.totalDistance,
    fuelconsumption: '28',
    oilGasUnitPrice: '7.26',
    tollFee: (distance * 1.1).toFixed(2),
    oilGasFee: (distance * 0.28 * 7.26).toFixed(2),
    plateNumber: truck.plateNumber,
    carrierName: memberName,
    carrierMobile: mobile,
    dispatcherName: '钱程',
    dispatcherMobile: '13705124086',
    changeReason: orderState === CHANGED ? '收货方改在下午卸货，到达时间顺延' : '',
  };
};

const {nanjing, hefei, zhengzhou} = places;

export const dispatchReplies = (story: Story): Replies => {
  /** A trip with the load of a waybill. */
  const loaded = (number: string, orderState: number, daysAgo: number, orderId: string) => {
    // The waybill also serves as the route, since it carries the same fields for both ends. Its
    // cargoArray needs at least one entry, because pack is read from the first.
    const waybill = story.order(orderId);
    // taskType has to come after the spread, which would otherwise set it back to EMPTY. The
    // values are copied here, so a field later set on the waybill isn't followed.
    return {
      ...dispatch(number, orderState, daysAgo, waybill),
      taskType: LOADED,
      orderId,
      despatchName: waybill.consignorName,
      despatchMobile: waybill.consignorMobile,
      deliverName: '孟师傅',
      deliverMobile: '13965108842',
      cargoName: waybill.cargoName,
      pack: waybill.cargoArray[0].cargoVersion,
      cargoWeight: waybill.weight,
      prompt: '装货需戴安全帽，卸货需提前一小时联系',
      loadingMoney: '150.00',
    };
  };

  const orders = [
    loaded('PC202506120031', NEW, 0, '102506120831045'),
    dispatch('PC202506120018', CHANGED, 0, route(hefei, nanjing)),
    loaded('PC202506060207', AGREED, 9, '102506050466588'),
    dispatch('PC202506050114', REFUSED, 10, route(zhengzhou, hefei)),
    loaded('PC202506010066', VOIDED, 14, '102505300230042'),
  ];
  const find = (number: string) => orders.find(each => each.dispatchOrderNumber === number);
  const missing = () => refuse('1001', '派车单不存在');

  // Makes the handler for one answer; agreeing and refusing differ only in the state they set.
  const decide = (orderState: number) => (body: Record<string, unknown>) => {
    const order = find(String(body.dispatchOrderNumber));
    if (!order) return missing();
    const isOpen = [NEW, CHANGED].includes(order.orderState);
    // An answer must name the version the carrier saw, as a number, since the comparison is
    // strict. Agreeing to version 1 leaves state 1 and version 2, so sending the same request
    // again is refused by both conditions.
    if (!isOpen || body.version !== order.version) return refuse('0014', '派车单已发生变更，请刷新后查看');
    Object.assign(order, {orderState, version: order.version + 1, lastUptTime: now()});
    return {};
  };

  return {
    'oms-app/carrier/vipContract/queryVipContractCapacityDispatchList': body => {
      // An absent or null orderState, and an absent or empty contractNo, match every order. NEW is
      // 0, so a plain truthiness test would mistake a request for new orders for one without a
      // filter.
      const isWanted = ({orderState, contractNo}: (typeof orders)[number]) =>
        [undefined, null, orderState].includes(body.orderState) &&
        [undefined, '', contractNo].includes(body.contractNo);
      const found = orders.filter(isWanted);
      // Set after the spread so that total counts all matching orders, not just those on the page.
      return {...paged(body, found), total: found.length};
    },
    'oms-app/carrier/vipContract/queryVipCapacityOrderNdDealDetail': ({dispatchOrderNumber}) => {
      const data = find(dispatchOrderNumber);
      return data ? {data} : missing();
    },
    'oms-app/carrier/vipContract/queryVipCapacityOrderDealtDetail': ({dispatchOrderNumber}) => {
      const order = find(dispatchOrderNumber);
      return order ? {...order, emptyDriveRequire: order.emptyDriveRequirement} : missing();
    },
    'oms-app/display/vipContractCapacityOrderService': ({dispatchOrderNumber}) => {
      const order = find(dispatchOrderNumber);
      if (!order) return missing();
      // This reply uses other names for two fields. The old names remain in it through the spread.
      const {emptyDriveRequirement: emptyDriveRequire, routePreference: routePreferenceType} = order;
      return {data: {...order, emptyDriveRequire, routePreferenceType}};
    },
    'oms-app/carrier/vipContract/agreeVipCapacityOrder': decide(AGREED),
    'oms-app/carrier/vipContract/refuseVipCapacityOrder': decide(REFUSED),
    'oms-app/carrier/vipContract/queryHandledVipContractCapacityDispatchList': body => {
      const order = find(body.dispatchOrderNumber);
      if (!order) return paged(body, []);
      // Orders hold taskType as text, but the records carry it as a number, so '1' becomes 1.
      const taskType = Number(order.taskType);
      const createdTime = order.dispatchOrderTime;
      // Base for both records: the second keeps recordType 0 and the order's own creation time,
      // while the first overrides both.
      const issued = {...order, taskType, recordType: 0, carrierOperState: 1, createdTime};
      return paged(body, [
        {...issued, recordType: 1, createdTime: day(-9, '11:05:33'), carrierHandleTime: day(-9, '11:21:09')},
        {...issued, carrierHandleTime: day(-9, '08:02:47')},
      ]);
    },
  };
};
