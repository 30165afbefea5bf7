import {StyleSheet, Text, View} from 'react-native';
import {amount} from '../../../core/utils/NumUtil';
import {colour, look} from '../../widget/look';
import type {EPolicyCoupon} from '../coupon/couponRequests';

interface GiftBannerProps {
  coupons: EPolicyCoupon;
  /** What has to be bought. */
  service: string;
  /** Takes the place of `service` in the offer of a single coupon. */
  briefly?: string;
  /** How often the user has bought it so far. */
  count: string;
}

/** The coupon that the user gets for buying a protection. */
export const GiftBanner = ({coupons, service, briefly = service, count}: GiftBannerProps) => {
  const isRatio = coupons.advanceDiscountType === '0';
  const value = isRatio ? `${coupons.advanceDiscountRatioStr}折` : `${coupons.advanceCouponUnitMoney}元`;
  const threshold = !isRatio && amount(coupons.advanceUseThreshold) > 0 && coupons.advanceUseThreshold;
  const gift = (
    <>
      {threshold && `满${threshold}元减`}
      <Text style={styles.value}>{value}</Text>抵用券
    </>
  );
  const top = isRatio && coupons.advanceDiscountMoneyTop;
  return (
    <View style={look.box}>
      {coupons.orderRecordFlag === '1' ? (
        <Text style={look.text}>
          {amount(count) > 0 && `您已累计使用${count}次${service}服务，`}
          再连续使用{coupons.remainRecordCount}次赠{gift}
          {top && `，最高${top}元`}
        </Text>
      ) : (
        <>
          <Text style={look.text}>
            此单购买{briefly}即赠{gift}1张(下单可用）{top && ` 最高${top}元`}
          </Text>
          <Text style={look.hint}>券有效期截至{coupons.advanceCouponEndTimeStr}</Text>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({value: {color: colour.refused}});
