/*
 * Supplies mostly fixed answers about how much of the freight may be paid as oil, gas or
 * electricity, and what reward that brings. It takes no story, so these answers stay the same
 * whatever the user has picked or spent. The expected vehicle is the exception in form: it is a
 * function, so newVehicles runs on each request, and selectOil is written after the spread to win
 * over a field of that name.
 */
import type {Replies} from '../../reply';
import {newVehicles} from '../../story/vehicles';

/**
 * Oil and gas share this one array, so an edit changes both choices. Each text is wrapped as an
 * object, giving {value: '10'} for the first.
 */
const percents = ['10', '15', '20', '30'].map(value => ({value}));

/** The part of the freight that can be paid as oil or gas. */
export const energyReplies = (): Replies => ({
  'oms-app/carrier/common/queryOrderConfig': {
    sdOilCardFlag: '1',
    oilStatus: '2',
    oilcardCopywritin: '最高省5.2%',
    oilFixedQuotaSwitch: '2',
    gasFixedQuotaSwitch: '1',
    oilPercents: percents,
    gasPercents: percents,
    defaultOilCardMoneyStr: '500',
    minDiscountPercent: '2.5',
    maxDiscountPercent: '5.2',
  },
  'oms-app/carrier/common/queryExpectVehicle': () => ({...newVehicles()[0], selectOil: '1'}),
  'oms-app/carrier/common/queryStrongOilFlag': {sdOilCardFlag: '0'},
  'oms-app/carrier/common/queryCarrierAdvanceOilCouponInfo': {
    policyId: '66120',
    awardIntegralFlag: '1',
    integralNum: '200',
  },
  'oms-app/carrier/oilCard/queryCarrierOilCardRewardInfo': {
    rebateList: [
      {oilCardPercent: '0', oilRebateMoney: '128'},
      {oilCardPercent: '10', oilRebateMoney: '128.6'},
      {oilCardPercent: '20', oilRebateMoney: '129.3'},
      {oilCardPercent: '30', oilRebateMoney: '130.1'},
    ],
  },
  'oms-app/carrier/common/queryAwardOilCardMoneyFun': {
    awardOilCardState: '1',
    rewarGasdRatio: '3',
    rewarGasdRatioMoney: '',
  },
  'oms-app/carrier/common/queryCarrierOrderOilCardCount': {driverNum: '28417'},
  'oms-app/carrier/common/queryCheckDelistOrderOilCard': {carrierOrderOilCardType: '0'},
  'oms-app/carrier/common/queryFuelTypeOilGasControl': {fuelTypeOilGasState: '0'},
  'oms-app/carrier/common/queryOrderCardConfig': {
    electricityType: '2',
    electricityCalculateType: '1',
    electricityRatio: '20',
  },
  'oms-app/carrier/common/queryCheckOrderOilCardToSave': {isOrderOilCardToSave: '0'},
  'oms-app/carrier/common/queryCarrierOilConsumeInfo': {defaultOilCardRatio: '15'},
  'oms-app/carrier/common/addDelistOilCard': {},
});
