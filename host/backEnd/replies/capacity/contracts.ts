/*
 * Answers queries about signing a contract, its guarantee cycles and its breaches. The list of
 * contracts and the places of residence belong to one call of contractReplies, so an application
 * made in one story doesn't show in another. Applying adds to that list, and the state, list and
 * detail queries read it afterwards. Signing isn't stored here: it is worked out on each read from
 * the pages that the story has recorded as signed. Cycles and breaches are fixed.
 */
import {paged, refuse, type Replies} from '../../reply';
import {day, month, past} from '../../story/dates';
import {users} from '../../story/people';
import {photo, PICTURES} from '../../story/photos';
import type {Story} from '../../story/Story';
import {vehicles} from '../../story/vehicles';

/**
 * Taken by position: the first two vehicles must stay a truck and a tractor in that order, because
 * the contracts below show their plates.
 */
const [truck, tractor] = vehicles;

/**
 * Shared with the dispatch and examination replies, which put it on their orders and filter by it.
 * A separate literal there would make those filters miss.
 */
export const VIP_CONTRACT = 'VIP202504010017';
/**
 * Ties two steps together: queryDocumentId hands this out, and a signed page counts as the
 * contract's when its address contains it.
 */
const UNSIGNED_DOCUMENT = 'D81460052973';

const PLATFORM = '1';
const VIP = '2';

/** Wang has driven under contract for months; the others can still apply. */
const contractsOf = (userId?: string) =>
  userId !== users.carrier.userId
    ? []
    : [
        {
          relationId: '71082',
          signType: PLATFORM,
          auditStatus: 3,
          submitIntentionTimeFormat: day(-3, '10:26:41'),
          contractNo: 'PT202506090246',
          contractSignStatus: 0,
          contractVersion: '1',
        },
        {
          relationId: '70311',
          signType: VIP,
          auditStatus: 3,
          submitIntentionTimeFormat: day(-80, '09:12:05'),
          contractNo: VIP_CONTRACT,
          contractSignStatus: 1,
          contractStatus: 0,
          contractDocumentId: 'D80317725014',
          contractVersion: '1',
          plateNumber: truck.plateNumber,
          contractStartTimeFormat: month(-2).first,
          contractEndTimeFormat: month(9).last,
        },
        {
          relationId: '70654',
          signType: VIP,
          auditStatus: 1,
          submitIntentionTimeFormat: day(-1, '16:40:18'),
          contractNo: '',
          plateNumber: tractor.plateNumber,
        },
        {
          relationId: '68127',
          signType: PLATFORM,
          auditStatus: 3,
          submitIntentionTimeFormat: day(-203, '14:03:27'),
          contractNo: 'PT202411210088',
          contractSignStatus: 1,
          contractStatus: 0,
          contractDocumentId: 'D77120934406',
          contractVersion: '2',
        },
      ];

/**
 * Takes a month offset, 0 for the current one, and joins that month's first and last day into one
 * label. The fields of detail differ between a running cycle and a finished one.
 */
const cycle = (offset: number, status: number, detail: object) => {
  const {first, last} = month(offset);
  return {cycleTime: `${first}至${last}`, status, detail};
};

/**
 * In the finished cycles the coupon fills the gap up to the guaranteed freight: 18350 + 1650 and
 * 19200 + 800 both make 20000. Keep that sum when changing an amount.
 */
const cycles = [
  cycle(0, 0, {
    minimumGuaranteeFreight: '20000.00',
    settleGuaranteeFreight: '7480.00',
    pendingGuaranteeFreight: '4600.00',
  }),
  cycle(-1, 1, {
    minimumGuaranteeFreight: '20000.00',
    completedFreight: '18350.00',
    actualReissueCouponMoney: '1650.00',
    couponIssueState: '0',
  }),
  cycle(-2, 1, {
    minimumGuaranteeFreight: '20000.00',
    completedFreight: '19200.00',
    actualReissueCouponMoney: '800.00',
    couponIssueState: '1',
  }),
];

/**
 * The amounts add up to 200 + 300 = 500, which defaultMoneyInfo repeats as a literal '500.00'. The
 * count there follows the array, but the total has to be changed by hand.
 */
const breaches = [
  {
    id: '5107',
    numberOfDefaults: 1,
    defaultMoney: '200.00',
    defaultTime: day(-90, '09:30:00'),
    defaultReason: '接单后未按约定时间到达装货地，且未提前联系调度',
    defaultFileDtos: [
      {fileType: '2', fileUrl: `${PICTURES}call-20250314.mp3`, recordName: '调度通话录音1'},
      {fileType: '1', fileUrl: photo('loading-dock')},
    ],
  },
  {
    id: '5288',
    numberOfDefaults: 2,
    defaultMoney: '300.00',
    defaultTime: day(-21, '17:45:00'),
    defaultReason: '货物未按要求加盖篷布',
    defaultFileDtos: [
      {fileType: '1', fileUrl: photo('cargo')},
      {fileType: '1', fileUrl: photo('truck-rear')},
    ],
  },
];

export const contractReplies = (story: Story): Replies => {
  // Chosen once, from the user at the time of this call. contractsOf builds a new array each time,
  // so the push in applyContract can't alter another story's list.
  const contracts: Record<string, unknown>[] = contractsOf(story.user.userId);
  const residences: Record<string, string> = {};

  return {
    'mms-app/platformContractCapacity/getContractState': () => ({isSubmitIntention: contracts.length > 0}),
    'mms-app/platformContractCapacity/getSignIntentionForUser': body => {
      // Looked up on each request, so the contract turns signed as soon as the page is recorded.
      const hasSigned = story.signedPages.some(address => address.includes(UNSIGNED_DOCUMENT));
      const signed = {contractSignStatus: 1, contractStatus: 0, contractDocumentId: UNSIGNED_DOCUMENT};
      return paged(
        body,
        contracts.map(each => (hasSigned && each.contractSignStatus === 0 ? {...each, ...signed} : each)),
      );
    },
    'mms-app/platformContractCapacity/applyContract': ({residentPlace}) => {
      // One entry of any kind blocks a new application. That is also why a constant relationId is
      // enough: at most one row is ever pushed.
      if (contracts.length) return refuse('1111', '您已提交过签约意向，请勿重复提交');
      const relationId = '71145';
      residences[relationId] = residentPlace;
      contracts.push({
        relationId,
        signType: PLATFORM,
        auditStatus: 5,
        submitIntentionTimeFormat: past(0, '08:30:00'),
      });
      return {};
    },
    'mms-app/platformContractCapacity/getSigningIntentionDetail': ({relationId}) => {
      const {mobile, memberName} = story.user;
      const found = contracts.find(each => each.relationId === relationId);
      // Contracts present from the start have no recorded residence and get the default one. The
      // remark is filled only for auditStatus 3, so a fresh application, with status 5, has an
      // empty one.
      return found
        ? {
            mobile,
            memberName,
            residentPlace: residences[relationId] ?? '江苏省苏州市工业园区',
            auditStatus: found.auditStatus,
            remark: found.auditStatus === 3 ? '资料齐全，符合签约条件' : '',
          }
        : refuse('1001', '签约意向不存在');
    },

    'oms-app/carrier/esign/queryDocumentId': {documentId: UNSIGNED_DOCUMENT},
    'oms-app/carrier/esign/checkContractTime': {},
    'oms-app/carrier/esign/querySignedCarrierContractDetail': {},
    'ams-app/deposit/queryPlatformDeposit': {
      depositUpperLimitMoney: '2000.00',
      payedDepositMoney: '1500.00',
      waitPayedDepositMoney: '500.00',
    },
    'oms-app/signCapacity/cycleList': body => paged(body, cycles),
    'oms-app/signCapacity/defaultMoneyInfo': {
      defaultCountTotal: breaches.length,
      defaultMoneyTotal: '500.00',
      rootArray: breaches,
    },
    'oms-app/signCapacity/defaultMoneyDetail': ({defaultId}) => {
      const data = breaches.find(({id}) => id === defaultId);
      return data ? {data} : refuse('1001', '违约记录不存在');
    },
  };
};
