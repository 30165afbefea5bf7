/*
 * Answers queries about orders that add to or take from a carrier's pay, and lets him confirm or
 * reject them. The orders live in memory for each call of examinationReplies; an answer rewrites
 * the stored order, so lists, the open count and the history follow it. Status is stored as text
 * and compared as a number.
 */
import {paged, refuse, type Replies} from '../../reply';
import {day, now} from '../../story/dates';
import {users} from '../../story/people';
import {vehicles} from '../../story/vehicles';
import {VIP_CONTRACT} from './contracts';

/**
 * The position of a label is its status number. The empty first label makes numbering start at 1.
 */
const states = ['', '待确认', '变更待确认', '已同意', '已拒绝', '已作废'];
/**
 * keys() yields 0 to 5 and the first is skipped, so NEW is 1 and VOIDED is 5. Reordering the
 * labels means reordering these names too.
 */
const [, NEW, CHANGED, AGREED, REFUSED, VOIDED] = states.keys();

const TAKEN = '1';
const ADDED = '2';

const {memberName, mobile, customerId, userId} = users.carrier;

const examination = (
  examinationOrderNumber: string,
  orderStatus: number,
  examineType: string,
  examineAmount: string,
  examineReason: string,
  daysAgo: number,
) => ({
  examinationOrderNumber,
  contractNo: VIP_CONTRACT,
  orderStatus: String(orderStatus),
  orderStatusDesc: states[orderStatus],
  examineType,
  examineAmount,
  examineReason,
  examineDate: day(-daysAgo),
  plateNumber: vehicles[0].plateNumber,
  carrierType: '2',
  carrierName: memberName,
  contact: mobile,
  dispatcher: '钱程',
  dispatcherContact: '13705124086',
  modifyReason: orderStatus === CHANGED ? '核对到达时间后，扣款由200元改为100元' : '',
  createdTime: day(-daysAgo, '10:15:20'),
  lastUptTime: day(1 - daysAgo, '09:02:11'),
  carrierCustomerId: customerId,
  carrierUserId: userId,
});

type Examination = ReturnType<typeof examination>;

export const examinationReplies = (): Replies => {
  const orders = [
    examination('KH202506110008', NEW, ADDED, '150.00', '夜间加急卸货补贴', 1),
    examination('KH202506090021', CHANGED, TAKEN, '100.00', '晚到卸货地2小时，未提前报备', 3),
    examination('KH202505260013', AGREED, ADDED, '200.00', '协助装车补贴', 17),
    examination('KH202505190005', REFUSED, TAKEN, '300.00', '货物外包装破损', 24),
    examination('KH202505080017', VOIDED, TAKEN, '50.00', '未上传装货照片', 35),
  ];
  const find = (number: string) => orders.find(each => each.examinationOrderNumber === number);
  // NEW and CHANGED both wait for an answer, so confirmingNum starts at 2 and drops by one with
  // each order answered.
  const isOpen = ({orderStatus}: Examination) => [NEW, CHANGED].includes(Number(orderStatus));

  const answer = (state: number) => (body: Record<string, unknown>) => {
    const order = find(String(body.examinationOrderNumber));
    // An unknown number and an order already answered get the same refusal, so a second answer
    // can't overturn the first.
    if (!order || !isOpen(order)) return refuse('1111', '考核单已处理，请刷新后查看');
    // Number, text and time change together, as the label is stored and not derived on reading.
    Object.assign(order, {
      orderStatus: String(state),
      orderStatusDesc: states[state],
      lastUptTime: now(),
    });
    return {resultMsg: state === AGREED ? '考核单已确认' : '考核单已拒绝'};
  };

  return {
    'ams-app/examinationOrder/queryExaminationList': body =>
      paged(
        body,
        orders.filter(
          ({orderStatus, contractNo}) =>
            body.orderStatusList.includes(Number(orderStatus)) && ['', contractNo].includes(body.contractNo),
        ),
      ),
    'ams-app/examinationOrder/confirmingQueryNum': () => ({confirmingNum: orders.filter(isOpen).length}),
    'ams-app/examinationOrder/queryExaminationDetail': ({examinationOrderNumber}) => {
      const examinationDto = find(examinationOrderNumber);
      return examinationDto ? {examinationDto} : refuse('1001', '考核单不存在');
    },
    'ams-app/examinationOrder/confirmExaminationOrder': answer(AGREED),
    'ams-app/examinationOrder/rejectExaminationOrder': answer(REFUSED),
    'ams-app/examinationOrder/queryExaminationHistoryList': body => {
      const order = find(body.examinationOrderNumber);
      if (!order) return paged(body, []);
      // Rebuilds the order as it was issued, for the older row of the history.
      const first = {...order, orderStatus: String(NEW), modifyReason: '', lastUptTime: order.createdTime};
      // A changed order shows its former amount, 200.00 against the present 100.00, matching the
      // text of modifyReason. Answering leaves modifyReason in place, so that row survives a
      // confirmation.
      return paged(body, order.modifyReason ? [order, {...first, examineAmount: '200.00'}] : [order, first]);
    },
  };
};
