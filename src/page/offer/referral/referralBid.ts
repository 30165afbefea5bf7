import {Method} from '../../../core/Method';
import type {Pick, PickStep} from '../../pick/check/Pick';
import {electricFields} from '../../pick/check/sendFields';
import {bidFields} from '../check/bid';
import {
  ReqBossSetOrderBidding,
  ReqCarrieSetOrderBidding,
  ReqPreferenceBidHugeOrder,
  ReqQueryCheckExpectMoneyNew,
  type RspPreferenceBidHugeOrder,
} from './referralBidding';

/** Whether the price is one that the shipper may take. */
export const expectedPrice: PickStep = async run => {
  const {orderId, carrierBidingMoney, bacthWeight: heavy} = run.form.record;
  return Boolean(await run.load(new ReqQueryCheckExpectMoneyNew({orderId, carrierBidingMoney, heavy})));
};

const referralFields = (pick: Pick) => {
  const {userId, carrierBossId} = Method.getLogin();
  return {...bidFields(pick), carrierUserId: carrierBossId || userId};
};

type ReferralFields = ReturnType<typeof referralFields>;

/** Some services take the ratio of oil and that of gas in one field. */
const asOneRatio = ({sdOilCardRatio, sdGasCardRatio}: ReferralFields) => ({
  sdOilCardRatio: sdGasCardRatio ?? sdOilCardRatio,
  sdGasCardRatio: undefined,
});

const batchBid = (fields: ReferralFields) =>
  new ReqPreferenceBidHugeOrder({
    ...fields,
    ...asOneRatio(fields),
    sdOilCardRealTypeFlag: fields.oilCardOrGas,
  });

export const carrierReferralBid = (pick: Pick) => {
  const fields = referralFields(pick);
  if (pick.record.batchType) return batchBid(fields);
  return pick.drivesForOwner() ? new ReqBossSetOrderBidding(fields) : new ReqCarrieSetOrderBidding(fields);
};

export const ownerReferralBid = (pick: Pick) => {
  const fields = referralFields(pick);
  return pick.record.batchType
    ? batchBid({...fields, ...electricFields(pick.record, false)})
    : new ReqBossSetOrderBidding({...fields, ...asOneRatio(fields)});
};

const TAKEN = '您的报价符合货主期望运价，已成功摘取运单，请前往【运单列表-待发货】中查看运单。';

/** What the success screen says, as the order may be taken already. `waiting`: in place of the usual words if it isn't. */
export const referralOutcome =
  (waiting = '') =>
  ({delistFlag}: RspPreferenceBidHugeOrder) => ({delistFlag, msg: delistFlag === '1' ? TAKEN : waiting});
