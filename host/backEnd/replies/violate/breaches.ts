/*
 * Holds the breach applications of one story and takes them through their states. The move helper
 * builds the handlers that change a state: each checks the present state, works out the next one
 * and adds a step to the history. Accepting an application can also cancel the order and book
 * money on the account. New applications are put at the front, and names of the parties are filled
 * in from the story when one is read. A separate part prepares the form for filing.
 */
import {type Inputs, paged, refuse, type Replies} from '../../reply';
import {day, now, past} from '../../story/dates';
import {photo} from '../../story/photos';
import {personalCover} from '../../story/protection';
import {trade} from '../../story/account';
import type {Story} from '../../story/Story';

/**
 * States that count as unfinished. The list filter uses them, and so does the acceptance that
 * closes an order's other applications, so a new state has to be placed in or out of this list.
 */
const OPEN = ['1', '2', '3', '8', '9'];

const entry = (recordName: string, recordTime: string, recordContent: string) => ({
  recordName,
  recordTime,
  recordContent,
});

/** By the shipper unless it says otherwise, and waiting for the carrier. */
const application = (number: number, orderId: string, fields: Inputs) => ({
  breachApplyId: `5600${number}`,
  breachApplyNumber: `WY20250612${String(number).padStart(4, '0')}`,
  orderId,
  state: '3',
  breachType: '2',
  isStop: '1',
  deliverFlag: '0',
  modeType: '0',
  breachMoney: 0,
  haveAllowedRetract: '0',
  breachApplyType: '0',
  ...fields,
  orginBreachMoney: fields.breachMoney ?? 0,
});

/**
 * Number 41 becomes id 560041 and, padded to four digits, WY202506120041. The defaults give it
 * state "3", ready for the carrier's decision; entries with byCarrier set their own state. The
 * original amount is taken from the fields, so 33, which has none, gets 0.
 */
const storedApplications = () => [
  application(41, '102506120831045', {
    applyTime: past(0, '08:02:17'),
    leafBreachTypeName: '承运方未按时到达装货地',
    reasonDescription: '约定今早七点装货，司机电话联系不上',
    breachMoney: 200,
    files: [{picUrl: photo('loading-dock')}, {fileUrl: photo('cargo')}],
    remark: '仓库已另找车辆',
  }),
  application(33, '102506120248316', {
    applyTime: past(0, '07:52:30'),
    orderSource: '2',
    modeType: '1',
    depositAmount: 200,
    depositType: '1',
    depositFlowDirectionContent: '订金退给承运人',
    breachType: '1',
    leafBreachTypeName: '货主取消发货计划',
  }),
  application(38, '102506111994499', {
    applyTime: day(-1, '18:40:55'),
    byCarrier: true,
    state: '1',
    isStop: '0',
    deliverFlag: '1',
    breachType: '1',
    leafBreachTypeName: '压车费',
    reasonDescription: '装货等了九个小时',
    breachMoney: 350,
    haveAllowedRetract: '1',
    files: [{picUrl: photo('loading-dock')}],
  }),
  application(27, '102506111576226', {
    applyTime: day(-1, '11:12:08'),
    state: '2',
    deliverFlag: '1',
    isStop: '0',
    leafBreachTypeName: '货物淋湿',
    breachMoney: 500,
    tipContent: '平台将在24小时内给出处理结果',
  }),
  application(12, '102506070903134', {
    applyTime: day(-5, '09:48:21'),
    byCarrier: true,
    state: '4',
    isStop: '0',
    deliverFlag: '1',
    breachType: '1',
    leafBreachTypeName: '压车费',
    breachMoney: 300,
  }),
  application(9, '102506050466588', {
    applyTime: day(-7, '13:05:44'),
    byCarrier: true,
    state: '6',
    isStop: '0',
    deliverFlag: '1',
    breachType: '1',
    leafBreachTypeName: '装卸费',
    breachMoney: 150,
  }),
];

type Application = ReturnType<typeof storedApplications>[number] & Inputs;

const reason = (id: string, value: string, memo = '') => ({id, value, memo});

/**
 * The form configuration sends all six lists, whatever the order or its state.
 */
const reasons = {
  type: [reason('101', '货主取消发货计划'), reason('102', '装货地无法装货'), reason('103', '其他原因')],
  typeOwner: [reason('201', '车辆故障'), reason('202', '临时有事无法承运'), reason('203', '其他原因')],
  typeNegotiate: [reason('111', '压车费', '300'), reason('112', '装卸费', '150'), reason('113', '其他原因')],
  typeOwnerNegotiate: [reason('211', '货损赔偿'), reason('212', '其他原因')],
  typeDeposit: [reason('121', '货主同意退还订金')],
  typeOwnerDeposit: [reason('221', '无法按约定装货')],
};

/** The order that the platform gave to the carrier this morning. */
const SELECTED = '102506120412772';

export const breachReplies = (story: Story): Replies => {
  const applications: Application[] = story.hasPast ? storedApplications() : [];

  // Breach and applicant are separate questions: breachType "2" names the driver as the party in
  // breach, while byCarrier tells who applied. Number 41 thus shows the driver in breach and the
  // shipper's company as applicant. The history begins with the filing itself, followed by the
  // steps that were added later.
  const shown = (each: Application) => {
    const {memberName, userType} = story.user;
    const {consignorCompany, consignorMobile, consignorName} = story.order(each.orderId);
    return {
      ...each,
      breachTypeName: each.leafBreachTypeName,
      breachUserName: each.breachType === '2' ? memberName : consignorCompany,
      applyUserName: each.byCarrier ? memberName : consignorCompany,
      applyUserType: each.byCarrier ? userType : '1',
      consignorMobile,
      consignorUserName: consignorName,
      records: [entry('提交申请', each.applyTime, each.leafBreachTypeName), ...(each.steps ?? [])],
    };
  };

  // Takes the states it may start from, a function for the next state and the name of the step,
  // and returns the handler for a request.
  const move =
    (from: string[], state: (body: Inputs, found: Application) => string, step: string) => (body: Inputs) => {
      const found = applications.find(each => each.breachApplyId === body.breachApplyId);
      // An unknown id and a state outside the permitted ones get the same refusal. Accepting twice
      // therefore fails the second time, and the money is not booked again.
      if (!found || !from.includes(found.state)) return refuse('1111', '该申请已被处理，请刷新后查看');
      // The function runs before the assignment, so its side effects come first and its result has
      // the last word on the state.
      found.state = state(body, found);
      found.haveAllowedRetract = '0';
      // No steps exist until the first move. A new array is built each time, with the reject
      // reason preferred over the retract reason and empty text if there is neither.
      found.steps = [
        ...(found.steps ?? []),
        entry(step, now(), body.rejectReason ?? body.retractReason ?? ''),
      ];
      return {resultMsg: '操作成功'};
    };
  // Works from state "3" alone. Accepting number 41 cancels its order, books -200 and ends in "4";
  // turning it down leads to "2" and touches neither order nor account.
  const decide = move(
    ['3'],
    (body, {breachType, breachMoney, orderId, isStop}) => {
      if (body.decide !== '1') return '2';
      if (isStop === '1') {
        story.cancel(orderId);
        // Nothing is left to be agreed on.
        for (const each of applications) {
          // The application being accepted is still in "3" here, so it gets "6" as well, but move
          // then overwrites that with the returned "4". Finished applications of the order keep
          // their state.
          if (each.orderId === orderId && OPEN.includes(each.state)) each.state = '6';
        }
      }
      // Money leaves the account if the driver is the party in breach and the amount is not zero.
      if (breachType === '2' && breachMoney) trade(story.account, -breachMoney, '违约赔偿', orderId);
      return '4';
    },
    '承运方处理',
  );
  // Both retract calls share this handler. An application in "3" is refused, as it is waiting for
  // the carrier's answer.
  const retract = move(['1', '8', '9'], () => '6', '撤回申请');

  const configuration = ({orderId}: Inputs) => {
    const order = story.order(orderId);
    // Looked up by the number of the order found, not by the number in the request.
    const waybill = story.waybill(order.orderId);
    // An order without a waybill, or with one that is merely picked, counts as not shipped.
    const isShipped = waybill && waybill.state !== 'picked';
    const isSelected = order.orderId === SELECTED;
    // Spreading false or undefined adds nothing, so settleState is present for a paid waybill
    // alone, and the compensation fields for the selected order alone.
    return {
      ...reasons,
      orderSource: '1',
      modeType: '0',
      platformSelectedFlag: isSelected ? '1' : '0',
      deliverFlag: isShipped ? '1' : '0',
      ...(waybill?.state === 'paid' && {settleState: '1'}),
      isShowMoney: '1',
      ...(isSelected && {
        breachMoney: '200',
        withinThirtyMinutes: 1,
        exemptionNum: 0,
        dispatchGuaranteeFlag: 0,
      }),
      person: {
        breachUserId: order.consignorUserId,
        breachUserName: order.consignorCompany,
        breachType: '1',
        breachUserMobile: order.consignorMobile,
        breachPolicyMoney: isShipped ? '12' : '',
        personalAccidentPolicyMoney:
          !isShipped && story.isProtected(order.orderId, 'person') ? personalCover.actualPolicyFee : '',
        canRefundFlag: '1',
        settleLimit: 7,
      },
    };
  };

  const file = (body: Inputs) => {
    // Entries are never removed, so the growing length keeps ids unique. With the six stored ones
    // the next is 56, id 560056; without a past it starts at 50, above the stored numbers. An
    // amount that is empty or not a number becomes 0, and file ids "a,,b" give two files.
    applications.unshift(
      application(50 + applications.length, story.order(body.orderId).orderId, {
        applyTime: now(),
        byCarrier: true,
        state: '1',
        isStop: body.isStop,
        breachType: body.breachType,
        leafBreachTypeName: body.breachTypeName,
        reasonDescription: body.reasonDescription,
        breachMoney: Number(body.breachMoney) || 0,
        haveAllowedRetract: '1',
        remark: body.remark,
        files: String(body.fileIds ?? '')
          .split(',')
          .filter(Boolean)
          .map(picUrl => ({picUrl})),
      }),
    );
    return {resultMsg: '提交成功，请等待对方处理'};
  };

  // A finishFlag of "0" lists the open applications, any other non-empty value the finished ones,
  // and none lists both. At the start "0" gives 41, 33, 38 and 27. In toBreachAddFor the person is
  // spread again, because a new person object replaces the whole former one.
  return {
    'wo-app/order/breach/queryAllBreachApply': body =>
      paged(
        body,
        applications
          .filter(({orderId}) => !body.orderId || orderId.includes(body.orderId))
          .filter(({state}) => !body.finishFlag || OPEN.includes(state) === (body.finishFlag === '0'))
          .map(shown),
      ),
    'wo-app/order/breach/queryBreachApplyDetail': ({breachApplyId}) => {
      const found = applications.find(each => each.breachApplyId === breachApplyId);
      return found ? shown(found) : refuse('1111', '未查询到该违约申请');
    },
    'wo-app/order/breach/applyPlatformIntervention': move(['1', '3'], () => '2', '申请平台介入'),
    'wo-app/order/breach/retractBreachApply': retract,
    'wo-app/order/breach/retractBreachApplyFor': retract,
    'wo-app/order/breach/decideBreach': decide,
    'wo-app/order/breach/decideBreachFor': decide,
    'wo-app/order/breach/submitBreachApply': move(['8'], () => '1', '提交申请'),
    'wo-app/order/breach/checkAddBreachApply': {},
    'wo-app/order/toBreachAddV2': configuration,
    'wo-app/order/toBreachAddFor': body => ({
      ...configuration(body),
      orderSource: '2',
      modeType: '1',
      person: {
        ...configuration(body).person,
        depositAmount: '200',
        depositType: '1',
      },
    }),
    'wo-app/order/breach/addBreach': file,
    'wo-app/order/breach/addBreachBatch': file,
    'wo-app/order/breach/addBreachFor': file,
    'wo-app/order/breach/checkPlatformSelectedBreach': {exemptionFlag: '1', withinThirtyMinute: '1'},
    'wo-app/order/breach/checkHandleConsultation': {flag: false},
    'wo-app/order/breach/checkOrderChangeInfo': {flag: '0'},
    'wo-app/order/breach/checkOrderClaimLimit': {claimLimit: 0},
    'wo-app/order/breach/releaseOrderClaimLimit': {},
    'wo-app/privateNumber/queryReportStatus': {reportStatus: 2},
    'mms-app/privacyPhone/checkReportPrivacyPhoneLimit': {count: 1},
  };
};
