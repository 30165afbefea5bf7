/*
 * Keeps a list of accident claims and lets the user file, list, edit, supplement and cancel them.
 * The list lives in the closure of claimReplies, so all handlers see each other's changes for as
 * long as those replies are used. A claim's state steers everything: '1' can be edited or
 * cancelled, '1' and '2' can be supplemented and block a second claim for the same order and
 * product, and '3' and '4' are closed. Orders and waybills come from the story, which also tells
 * whether a claim's document was signed.
 */
import {type Inputs, paged, refuse, type Replies} from '../../reply';
import {day} from '../../story/dates';
import {photo} from '../../story/photos';
import {protection} from '../../story/protection';
import type {Story} from '../../story/Story';
import type {Waybill} from '../../story/waybills';

/**
 * These are texts and are compared strictly, so product types from a request pass through String
 * first. They are separate from the numeric bits in protection, which say what was bought.
 */
const [CARGO, SAFETY, FREIGHT] = ['1', '2', '3'];
const applyTypes: Record<string, string> = {1: '交通事故', 2: '自然灾害', 3: '盗抢/其他'};

const attachments = (...urls: string[]) => urls.map(url => ({fileName: url, fileUrl: url, filePath: url}));

/**
 * The last argument is spread at the end, so its fields win over the defaults and over the
 * arguments before it. That is how claim 730022 gets applyType '2' in place of '1'.
 */
const filed = (id: string, policyProductType: string, orderId: string, state: string, fields: Inputs) => ({
  id,
  policyProductType,
  orderId,
  state,
  applyName: '王建军',
  applyMobile: '13862471905',
  applyMobileBackup: '15037062418',
  applyType: '1',
  imageList: attachments(photo('cargo'), photo('truck')),
  videoList: [],
  ...fields,
});

const handler = {handlerName: '孙晓雯', handlerPhone: '025-86620417'};

/**
 * A function, so each set of replies gets fresh objects; handlers change claims in place. The
 * entries run from newest to oldest, which fits the way new claims are put in front.
 */
const storedClaims = () => [
  filed('730041', CARGO, '102506111994499', '1', {
    occurrenceTime: day(-1, '16:20:00'),
    occurrencePlace: '河南省安阳市京港澳高速安阳服务区',
    carrierSupplyState: '1',
  }),
  filed('730038', SAFETY, '102506111576226', '1', {
    occurrenceTime: day(-1, '11:05:00'),
    occurrencePlace: '江苏省苏州市沪宁高速阳澄湖服务区',
    reporterRelation: '本人',
  }),
  filed('730022', FREIGHT, '102506100914027', '2', {
    ...handler,
    applyType: '2',
    occurrenceTime: day(-2, '21:40:00'),
    occurrencePlace: '河南省周口市宁洛高速沈丘服务区',
    claimStateDesc: '定损中',
    showConfirmBtnFlag: '1',
    documentId: 'D90417720088',
  }),
  filed('730015', SAFETY, '102506050466588', '3', {
    ...handler,
    occurrenceTime: day(-7, '14:30:00'),
    occurrencePlace: '河南省郑州市中牟县郑庵镇物流大道88号卸货区',
    reporterRelation: '同事',
  }),
  filed('730009', CARGO, '102506020758316', '3', {
    ...handler,
    occurrenceTime: day(-10, '04:12:00'),
    occurrencePlace: '河南省鹤壁市京港澳高速鹤壁服务区',
    claimStateDesc: '已赔付',
    supplyRemark: '请补充货物受损部位的近照',
    supplyImageList: attachments(photo('cargo')),
  }),
  filed('730004', CARGO, '102505260893496', '4', {
    occurrenceTime: day(-16, '08:45:00'),
    occurrencePlace: '江苏省南京市沪宁高速汤山服务区',
  }),
];

/** Claims for protections that were bought with an order. */
export const claimReplies = (story: Story): Replies => {
  // Whether there is a past is asked once, when the replies are built.
  const claims: (ReturnType<typeof filed> & Inputs)[] = story.hasPast ? storedClaims() : [];
  // Ids are stored as text, so a numeric id from a request is converted before comparing.
  const find = (id: unknown) => claims.find(claim => claim.id === String(id));

  // Gives '0' while a claim for this order and product is open, otherwise '1'. Order
  // 102506111994499 gives '0' for cargo because of claim 730041, but '1' for safety. A cancelled
  // claim has state '4' and no longer blocks.
  const availableFlag = (orderId: string, product: string) =>
    claims.some(
      claim =>
        claim.orderId === orderId && claim.policyProductType === product && ['1', '2'].includes(claim.state),
    )
      ? '0'
      : '1';

  const protectedOrder = ({orderId, productType, consignorCompany: consignorName, cargoName}: Waybill) => {
    const goods = {cargoName, buyerType: '1', buyerTypeDesc: '承运方购买'};
    return {
      orderId,
      productType: String(productType),
      consignorName,
      cargoInsurance: {...goods, availableFlag: availableFlag(orderId, CARGO)},
      safetyInsurance: {availableFlag: availableFlag(orderId, SAFETY)},
      freightInsurance: {...goods, availableFlag: availableFlag(orderId, FREIGHT)},
    };
  };

  const shown = (claim: Inputs) => {
    const {consignorCompany: consignorName, cargoName} = story.order(claim.orderId);
    const {documentId} = claim;
    // A signed page whose address contains the document id counts as confirmation. The change is
    // written to the stored claim, not just to the returned copy, so later replies carry it too.
    if (documentId && story.signedPages.some(address => address.includes(documentId)))
      Object.assign(claim, {showConfirmBtnFlag: '0', claimStateDesc: '已确认金额，等待赔付'});
    return {...claim, consignorName, cargoName, buyerType: '1', buyerTypeDesc: '承运方购买'};
  };

  // Claims are never removed, so the growing length keeps ids distinct: six stored claims make the
  // next one 730047, and an empty list starts at 730041. The new claim goes first and in state
  // '1'.
  const file = (product: string, claim: Inputs) =>
    claims.unshift(filed(String(730041 + claims.length), product, claim.orderId, '1', claim));

  /** Changes a claim that is still in one of these states. */
  const change =
    (states: string[], fieldsOf: (body: Inputs) => Inputs, resultMsg: string) => (body: Inputs) => {
      const claim = find(body.id);
      // An unknown id and a state outside the permitted ones get the same refusal, before anything
      // is changed.
      if (!claim || !states.includes(claim.state)) return refuse('1111', '该申请已被处理，请刷新后查看');
      Object.assign(claim, fieldsOf(body));
      return {resultMsg};
    };
  // The id must not be copied from the body: a numeric one would replace the stored text, and find
  // would no longer match the claim. The other fields overwrite the claim as sent.
  const edit = change(['1'], ({id: _id, userId: _userId, ...fields}) => fields, '修改成功');
  // The new pictures and videos are kept under their own names, so those filed originally remain.
  const supply = change(
    ['1', '2'],
    ({imageList, videoList}) => ({
      carrierSupplyState: '0',
      supplyImageList: imageList,
      supplyVideoList: videoList,
    }),
    '补充资料已提交',
  );

  // In the list query, tabFlag '1' selects claims in state '1' or '2', and any other value selects
  // the rest, because the two conditions must agree.
  return {
    'ams-app/policyAccident/queryApplyAvailableList': body =>
      paged(body, story.waybills.filter(({productType}) => productType).map(protectedOrder)),
    'ams-app/policyAccident/queryApplyList': body =>
      paged(
        body,
        claims.filter(({state}) => ['1', '2'].includes(state) === (body.tabFlag === '1')).map(shown),
      ),
    'ams-app/policyAccident/queryApplyDetail': ({id}) => {
      const claim = find(id);
      return claim
        ? {...claim, applyTypeDesc: applyTypes[claim.applyType]}
        : refuse('1111', '未查询到该保障申请');
    },
    'ams-app/policyAccident/cancelApply': change(['1'], () => ({state: '4'}), '取消成功'),
    'ams-app/policyAccident/queryInsuranceTypeAvailable': ({orderId}) => {
      // The bought products are bits in one number, tested below with &. An order with no waybill
      // or no recorded product is treated as having cargo cover only.
      const bought = story.waybill(orderId)?.productType || protection.cargo;
      // Here the flags are numbers, and 0 means either not bought or already under an open claim.
      return {
        data: {
          cargoInsurance: bought & protection.cargo ? Number(availableFlag(orderId, CARGO)) : 0,
          freightInsurance: bought & protection.freight ? Number(availableFlag(orderId, FREIGHT)) : 0,
        },
      };
    },
    'ams-app/policyAccident/submitMultiInsuranceAccident': ({insuranceTypes, ...claim}) => {
      // Each chosen product becomes a claim of its own with its own id, so two products filed
      // after the six stored claims become 730047 and 730048.
      for (const product of insuranceTypes) {
        file(String(product), {...claim, applyType: String(claim.applyType)});
      }
      return {resultMsg: '申请已提交，工作人员将尽快与您联系'};
    },
    'ams-app/policyAccident/submitSafetyAccident': claim => {
      // Checked before filing, so a refused request leaves no claim behind.
      if (!claim.occurrencePlace) return refuse('1111', '请填写事故地点');
      file(SAFETY, claim);
      return {resultMsg: '申请已提交，工作人员将尽快与您联系'};
    },
    'ams-app/policyAccident/editCargoAccident': edit,
    'ams-app/policyAccident/editFreightAccident': edit,
    'ams-app/policyAccident/editSafetyAccident': edit,
    'ams-app/policyAccident/supplyInfo': supply,
    'ams-app/policyAccident/supplyFreightAccidentInfo': supply,
  };
};
