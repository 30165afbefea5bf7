/*
 * Answers what the app asks around a finished waybill: oil cards, the posting of paper receipts,
 * deposit claims, receipt photos and orders held up by an exception. Most replies are fixed, while
 * the lists are worked out from the story's waybills at each request. Two sets beside the replies
 * remember which orders were posted and which claims were answered, and so move an order from one
 * list to another. They last until the back end is reset and makes the replies afresh.
 */
import {paged, type Replies} from '../../reply';
import {day, past} from '../../story/dates';
import type {Story} from '../../story/Story';
import {photoRule, storedPhoto} from '../shipments/deliver';

/**
 * Renames the fields of a stored photo for the receipt forms. The shown picture and its original
 * are the same file here, so both share one URL and one etag.
 */
const stored = (name: string) => {
  const {picUrl: pictureUrl, etag} = storedPhoto(name);
  return {pictureUrl, pictureOrgUrl: pictureUrl, etag, orgEtag: etag};
};

/** What comes after a receipt, and around it. */
export const billPaperReplies = (story: Story): Replies => {
  // A function, not a list, because waybills change their state while the app runs. Each request
  // must see those that are received or paid by then.
  const done = () => story.waybills.filter(({state}) => state === 'received' || state === 'paid');
  const handedOver = new Set<string>();
  const answered = new Set<string>();
  // Serves both adjusting and agreeing. Either one takes the order out of the open claims and puts
  // it among the finished ones at the next query.
  const answer = ({orderId}: {orderId?: string}) => {
    answered.add(orderId ?? '');
    return {resultMsg: '操作成功'};
  };
  // The position in the given list decides part of each row: the first gets examineState "0" and
  // monitorId "M1", the second "2" and "M2". The same order can therefore carry another monitorId
  // in another search.
  const held = (orders: Story['waybills']) =>
    orders.map(({orderId, consignorCompany, driverName, driverMobile}, index) => ({
      createdTime: past(0, '07:20:15'),
      orderId,
      consignorCompany,
      driverUserName: driverName,
      driverMobile,
      exceptionType: '轨迹缺失',
      message: '运输途中超过4小时没有上传定位',
      handleOpinion: '',
      monitorId: `M${index + 1}`,
      showUrgeFlag: '1',
      examineState: index ? '2' : '0',
      needFlag: '1',
      dealType: '1',
    }));
  // Finds an order by its exact number or by a part of its plate. The check of body.plateNumber
  // comes first because every plate includes an empty text, so a blank field would otherwise list
  // all waybills. A search with neither input finds nothing.
  const search = (body: {orderId?: string; plateNumber?: string}) =>
    paged(
      body,
      held(
        story.waybills.filter(
          ({orderId, plateNumber}) =>
            orderId === body.orderId || (body.plateNumber && plateNumber.includes(body.plateNumber)),
        ),
      ),
    );
  // A fixed answer that changes nothing: an order that was urged still turns up in the searches as
  // before.
  const urged = {resultMsg: '已提醒平台尽快审核'};

  return {
    '/mms-app/mms/selfCenter/queryQualificateLicenseState': () => ({
      licenseState: story.certification.vehicle.qualificatePicUrl ? '1' : '2',
    }),
    'oms-app/display/queryTmsFrontNotice': {
      data: {displayTitle: '运费结算提醒', displayText: '请在3天内将纸质回单寄回，逾期将影响运费结算。'},
    },
    'oms-app/order/receive/chooseRoundTripAftReceive': {},
    'oms-app/order/receive/unloadingSelectionOil': ({orderId}) => ({
      selectionOilFlag: story.waybill(orderId)?.isForOwner ? '0' : '1',
      oilCardRealTypeFlag: '1',
      configOilPlan: '0',
      oilPercents: ['20', '30', '40'].map(value => ({value})),
      oilFixedQuotaSwitch: '1',
      minDiscountPercent: '3',
      maxDiscountPercent: '8',
    }),
    'oms-app/order/receive/queryCarrierOilConsumeInfo': {defaultOilCardRatio: '30'},
    'oms-app/order/receive/queryAwardOilCardMoneyFun': {awardOilCardState: '1', rewarGasdRatioMoney: '18.5'},
    'oms-app/order/receive/unloadingAddOil': {resultMsg: '兑换成功'},

    'oms-app/order/express/carrierExpressSaveForMobile': ({orderId}) => {
      // From now on the order is listed under searchType "1", whatever its number.
      handedOver.add(orderId);
      return {};
    },
    'oms-app/order/express/carrierExpressListForMobile': body => {
      const isEntered = body.searchType === '1';
      // Splits the finished orders in two, so that both lists have something to show from the
      // start: odd numbers count as entered, even ones once they are handed over. 102506111576226
      // is even and would wait until then. The parity is exact only below 2^53, which numbers of
      // 15 digits keep to.
      const rows = done()
        .filter(({orderId}) => (handedOver.has(orderId) || Number(orderId) % 2 === 1) === isEntered)
        .map(order => ({
          ...order,
          depositState: '1',
          signState: isEntered ? '0' : '3',
          sendType: isEntered ? '2' : '0',
          tipState: '1',
        }));
      // This service names its page currentPage, but `paged` reads nowPage. The new field has to
      // come after the spread to win over one in the body.
      return paged({...body, nowPage: body.currentPage}, rows);
    },
    'oms-app/order/carrier/deposit/depositManageList': body => {
      const isOver = body.takeBackFlag === '1';
      // Only orders received before today can have a claim. The cut to three comes after the
      // filter, so when one open claim is answered, the next order that fits moves up.
      const rows = done()
        // The shipper takes his time.
        .filter(({orderId, receivedTime}) => receivedTime < day(0) && answered.has(orderId) === isOver)
        .slice(0, 3)
        .map(order => ({
          ...order,
          applyState: isOver ? '5' : '3',
          receiptMoney: '200',
          consignorDeposit: '50.5',
          claimReason: '回单缺少收货人签字',
          agreeAdjustFlag: '1',
        }));
      // The totals count the rows after the cut, so they never exceed three.
      return paged(body, rows);
    },
    'oms-app/order/carrier/deposit/carrierAdjust': answer,
    'oms-app/order/carrier/deposit/carrierAgree': answer,

    'oms-app/order/receive/queryReceivePhotograph': {data: [{pictureUrl: storedPhoto('cargo').picUrl}]},
    'oms-app/order/receive/saveReceivePhotograph': {},
    'oms-app/order/receive/queryPreReceivePhotos': {
      data: [stored('receipt')],
      peopleCarImageList: [],
      receiveImageUploadRequire: {...photoRule, limitCount: '10'},
      peopleCarUploadRequire: {...photoRule, uploadFlag: '0', minLimitCount: '2', limitCount: '6'},
    },
    'oms-app/order/receive/savePreReceivePhotos': {},

    'oms-app/display/queryEffectRuleByOrderId': {
      lossRuleInfo: {
        ruleName: '普货亏涨吨规则',
        firstLevelDeduction: '0.1吨-0.3吨',
        firstLevelDeductionValue: '按货值50%扣除',
        secondLevelDeduction: '0.3吨以上',
        secondLevelDeductionValue: '按货值全额扣除',
      },
      riseRuleInfo: {
        ruleName: '普货亏涨吨规则',
        firstLevelDeduction: '0.3吨以上',
        firstLevelDeductionValue: '超出部分不计运费',
      },
    },

    '/oms-app/bossCarrier/trajectory/exception/queryBossCarrierExceptionOrderAuditList': search,
    '/oms-app/bigCarrier/trajectory/exception/queryBigCarrierExceptionOrderAuditList': search,
    '/oms-app/carrier/trajectory/exception/queryCarrierExceptionOrderAuditList': search,
    '/oms-app/order/bossCarrier/receiptException/queryBossCarrierExceptionOrderList': search,
    '/oms-app/order/bigCarrier/receiptException/queryBigCarrierExceptionOrderList': search,
    '/oms-app/order/carrier/receiptException/queryExceptionOrderAuditList': search,
    'oms-app/carrier/trajectory/exception/urgeNoDealExceptionOrderExamine': urged,
    'oms-app/order/carrier/receiptException/urgeNoDealExceptionOrderExamine': urged,
    'oms-app/order/carrier/receiptException/urgeExceptionOrderExamine': urged,
  };
};
