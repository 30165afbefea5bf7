/*
 * Works out what a raised price brings the carrier. Amounts come in and go out as text, where ''
 * means that there is nothing to show or to subtract. The fee is asked from the server by
 * `queryPremiumDispatchFee`, and `calcPremiumFreight` takes it off the freight. Whether a price is
 * for the whole vehicle or per unit hangs on `freightType`, which also picks the units and the
 * quick options.
 */
import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {dateFormat} from '../../../core/utils/DateUtils';
import {TextUtils} from '../../../core/utils/TextUtils';
import {cargoUnit} from '../../common/waybill/cargoUnit';
import {query, quiet} from '../../widget/page/exchange';

/** What the platform keeps for its dispatching, for orders that it has chosen. */
export class PlatformDispatchFeeTrialCalculationDto extends ResultData {
  platformDispatchMoney = '';
  platformSelectedFlag = '';

  /**
   * With any flag but '1' or '2' an amount that came along is ignored. The '' given instead counts
   * as 0 in `calcPremiumFreight`.
   */
  getDispatchMoney() {
    return ['1', '2'].includes(this.platformSelectedFlag) ? this.platformDispatchMoney : '';
  }
}

export class QueryPlatformDispatchFeeTrialCalculation extends service(
  'oms-app/order/platformSelected/queryPlatformDispatchFeeTrialCalculation',
  {
    // A function, so the user id is read when it is called and not once as the module loads.
    carrierUserId: () => Method.getLogin().userId,
    orderId: text,
    ...texts('premiumCarrierMoney', 'carrierBiddingMoney', 'heavy'),
  },
  PlatformDispatchFeeTrialCalculationDto,
) {}

const PREMIUM_QUICK_OPTIONS_UNIT = ['1', '3', '5'];
const PREMIUM_QUICK_OPTIONS_CHARTER = ['50', '100', '150'];
export const PREMIUM_VALIDITY_OPTIONS = ['0.5', '1', '2', '4', '8', '24'].map(value => ({
  label: `${value}小时`,
  value,
}));
export const PREMIUM_ACTIVE_MSG = '您有一笔加价正在生效中，为保证公平竞争，同一时间内不允许再次报价。';

/**
 * Only '0' is a price for the whole vehicle; a missing type is labelled as per unit.
 */
const isCharter = (freightType?: string) => TextUtils.equals(freightType, '0');

export const getPremiumQuickOptions = (freightType?: string) =>
  isCharter(freightType) ? PREMIUM_QUICK_OPTIONS_CHARTER : PREMIUM_QUICK_OPTIONS_UNIT;

export const getPremiumPriceUnit = (freightType?: string, cargoCategory?: string) =>
  isCharter(freightType) ? '元' : `元/${cargoUnit(cargoCategory)}`;

export const getPremiumTotalUnit = () => '元/车';

export const isPremiumRepeatBid = (repeatFlag?: string) => TextUtils.equals(repeatFlag, '1');

/**
 * Missing or empty text is 0, and '12.5abc' is 12.5, but text without a leading number is NaN,
 * which callers have to catch.
 */
const numberOf = (text?: string) => Number.parseFloat(text || '0');

/** What the user gets for the vehicle: '' when the price is none. */
export const calcPremiumFreight = (
  basePrice: string | undefined,
  premium: string,
  freightType: string | undefined,
  quantity: number,
  dispatchFee: string,
) => {
  const price = numberOf(basePrice) + numberOf(premium);
  if (Number.isNaN(price)) return '';
  // Only '1' multiplies by the quantity. With '0' or '' the price already stands for the whole
  // load: 100 + 5 - 12.5 = 92.50.
  const total = (freightType === '1' ? price * quantity : price) - numberOf(dispatchFee);
  // NaN is not above 0 either, so an unreadable fee gives '0', just as a fee of 150 on a freight
  // of 100 does.
  return total > 0 ? total.toFixed(2) : '0';
};

const HOUR_MS = 3_600_000;

/** When a premium of that many hours ends. */
export const formatPremiumExpireTime = (hours?: string) => {
  const validity = numberOf(hours);
  // Counts from the device's clock: '0.5' adds 1,800,000 ms. Zero, negative and unreadable hours
  // give ''.
  return validity > 0 ? dateFormat(Date.now() + validity * HOUR_MS, 'YYYY-MM-DD HH:mm:ss') : '';
};

/** The fee for a premium, '' when there is none. */
export const queryPremiumDispatchFee = async (
  orderId?: string,
  premiumCarrierMoney?: string,
  heavy?: string,
) => {
  const trial = new QueryPlatformDispatchFeeTrialCalculation({orderId, premiumCarrierMoney, heavy});
  const reply = await query(trial, quiet);
  // A reply that is missing or has no data also gives '', so callers can't tell it from an order
  // without a fee.
  return reply?.data?.getDispatchMoney?.() ?? '';
};
