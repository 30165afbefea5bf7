/*
 * Builds the reward sentence for a share. The share becomes request fields through shareFields,
 * useAnswer fetches the reward after the typing pause, and the answer is worded as a cash sum or
 * as a ratio.
 */
import type {UIPickData} from '../../common/pick/UIPickData';
import {useAnswer} from '../../widget/page/useAnswer';
import {ReqAwardOilCard} from './energyRequests';
import type {EOilInfo} from './EOilInfo';
import {shareFields} from './shareFields';
import type {Share} from './shareOffer';

/** A user who types an amount is told what it earns once he pauses. */
const PAUSE_MS = 500;

interface Earning {
  record: Pick<UIPickData, 'orderId' | 'setId' | 'platformDispatchMoney'>;
  fuelType?: string;
  heavy?: string;
  carrierBidingMoney?: string;
}

/** What the share earns the user, in words; undefined if nothing. */
export const useReward = (
  info: EOilInfo | undefined,
  share: Share | undefined,
  {record, fuelType, heavy, carrierBidingMoney}: Earning,
) => {
  // Hooks have to run on every render, so a missing info or share passes undefined to useAnswer
  // instead of returning early.
  const fields = info && share && shareFields(info, share);
  const isGas = fields?.booleanGas;
  const {orderId, setId, platformDispatchMoney} = record;
  const reward = useAnswer(
    fields &&
      new ReqAwardOilCard({
        ...fields,
        orderId,
        setId,
        heavy,
        carrierBidingMoney,
        fuelType,
        oilCardOrGas: isGas ? '2' : '1',
        dispatchMoney: platformDispatchMoney,
      }),
    {after: PAUSE_MS},
  );
  if (reward?.awardOilCardState !== '1') return undefined;
  const {rewarGasdRatio: ratio, rewarGasdRatioMoney: money} = reward;
  // An empty or non-numeric sum parses to NaN, which fails this test as 0 does, and the ratio text
  // follows.
  if (Number.parseFloat(money) > 0) {
    return `最高可奖励现金${money}元，最终依据结算运费结算您的能源现金奖励金额，并和运费一起支付到您的衡远宝账户，请注意查收`;
  }
  return `预计可获得${ratio}${isGas ? '(天然气)' : '%(柴油)'}奖励(以实际到账奖励为准)`;
};
