/*
 * Plays the steps from the fee query over contract and coupon to payment and the final pick. The
 * vehicle is sent when the order is requested, but the pick happens later, when the app asks for
 * the result after payment. In between, paying from the balance books the money on story.account.
 * Contract, coupon and payment methods are fixed answers.
 */
import {refuse, type Replies} from '../../reply';
import {trade} from '../../story/account';
import {day} from '../../story/dates';
import type {Story} from '../../story/Story';

/** Any other one is right. */
const WRONG_PASSWORD = '0000';
/**
 * Only shown to the app: the payment books the total sent in the request, not these amounts.
 */
const COSTS = {depositAmount: '200', depositType: '1', commissionMoney: '38.5', avoidCommissionFlag: '0'};

/** Orders of a shipper's own system: they are the user's once he has paid deposit and fee. */
export const tmsReplies = (story: Story): Replies => {
  // Bridges two requests, since the one that asks for the result does not hand over a vehicle. It
  // holds the latest choice for the whole set of replies, not one per order.
  let vehicleId: string | undefined;
  return {
    'oms-app/carrier/common/queryDeistExtractCommissionMoney': COSTS,
    'oms-app/carrier/ord/queryOmsDictConfigFromCache': {
      extendDataTwo: '先付订金，再去装货',
      dictRemark: '订金由平台保管，签收后原路退还；请勿在平台外向任何人转账。',
    },
    'oms-app/carrier/common/queryCarrierVehicleSubjectSwitch': {vehicleSubjectSwitchFlag: '0'},
    'oms-app/carrier/common/queryWhTmsUserAndVehicleState': {userAndVehicleState: '0'},
    'oms-app/carrier/common/checkHaveAccountState': {},
    'oms-app/carrier/common/openAccount': {},
    'oms-app/order/carrier/carrierOrdDelistPreCheck': {},

    'oms-app/carrier/ord/contract/queryOrdSignatureContractData': {
      signStatus: '0',
      signatureFileUrl: 'https://files.example/contract/20250612000417.pdf',
      templateTypeName: '《货物运输合同》',
      signatureNumber: 'HT20250612000417',
    },
    'oms-app/carrier/ord/contract/carrierOrdSignContract': {
      signatureFileUrl: 'https://files.example/contract/20250612000418.pdf',
      templateTypeName: '《货物运输合同》',
    },
    'oms-app/carrier/common/queryMyExtractCommissionCouponApp': {
      size: '1',
      userCouponId: '880215',
      discountType: '1',
      couponMoney: '5',
      couponRecordCode: 'YHQ880215',
      rootArray: [
        {
          userCouponId: '880215',
          couponTypeId: '2',
          couponTypeName: '技术服务费抵用券',
          discountType: '1',
          couponUnitMoney: '5',
          couponRecordCode: 'YHQ880215',
          useThreshold: '20',
          validityTime: `${day(18, '23:59:59')}到期`,
        },
      ],
    },
    'pps-app/passport/payment/queryPaymentType': {
      rootArray: [
        {payType: '5', payTypeName: '农业银行', channelType: '5'},
        {payType: '1', payTypeName: '微信支付', channelType: '1'},
        {payType: '3', payTypeName: '银联支付', channelType: '3'},
        {payType: '4', payTypeName: '钱包余额', channelType: '1', isDefault: '1'},
      ],
    },
    'pps-app/account/checkSetPassword': {setPwdFlag: '1'},
    'oms-app/order/carrier/carrierOrdDelistAfterPay': body => {
      // The parentheses are needed, as a statement that starts with a brace would be read as a
      // block. It must run before the query after payment, or the pick gets no vehicle.
      ({vehicleId} = body);
      return {state: '1', applyBatchNo: `DJ${body.sourceId}`};
    },
    'ams-app/process/earnestPayment': ({payChannel, password, totalPaymentMoney, couponMoney, orderId}) => {
      // "4" is the wallet balance in the list of payment types. Other channels just get a tn made
      // from the orderId, and the account is not touched.
      if (payChannel !== '4') return {paymentJsonObject: {tn: `TN${orderId}`}};
      // Checked before booking, so a refused payment leaves the balance as it was.
      if (password === WRONG_PASSWORD) return refuse('1111', '资金密码错误，请重新输入');
      // The amount is negative because money leaves: a total of 238.5 with a coupon of 5 books
      // -233.5. A missing or unreadable coupon counts as 0.
      trade(story.account, (Number(couponMoney) || 0) - Number(totalPaymentMoney), '订金及佣金', orderId);
      return {};
    },
    'ams-app/process/queryEarnestPayResult': {state: '4', payResult: '支付成功'},
    'oms-app/order/carrier/queryOrdDelistAfterPaymentInfo': ({sourceId}) => {
      // The order is looked up by sourceId first, because the pick works with its orderId.
      story.pick(story.order(sourceId).orderId, {vehicleId});
      return {paymentState: '2', dealState: '1'};
    },
  };
};
