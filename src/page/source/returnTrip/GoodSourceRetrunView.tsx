/*
 * Draws one return load as a card, in two forms chosen by itemData.isOffer(): an offer has a state
 * tag and no price, any other load has its price and a hotline button. The time left is read in
 * two small components through useTimeLeft, which keeps the ticking out of the card. Opening the
 * load is left to the caller through onPress, while the hotline button dials by itself.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {getTimeDifference} from '../../../core/utils/DateUtils';
import {TextUtils} from '../../../core/utils/TextUtils';
import {hotline} from '../../common/hotline';
import {PickedProgress} from '../../common/recommend/PickedProgress';
import {isOn, type RspRecommendSourceItem} from '../../common/recommend/RspRecommendSourceItem';
import {SourceRoute} from '../../common/recommend/SourceRoute';
import {SourceTags} from '../../common/recommend/SourceTags';
import {useTimeLeft} from '../../common/recommend/SourceCountdown';
import {Card} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface GoodSourceRetrunViewProps {
  itemData: RspRecommendSourceItem;
  /**
   * Runs for a press on the card, except on parts with a press of their own such as the hotline.
   * The words at the lower right are plain text and rely on it too.
   */
  onPress: () => void;
}

/**
 * Told when the user presses the tag for bulk cargo.
 */
const BULK_CARGO_MEANING =
  '大件是指大件货物，是装载轮廓尺寸超过公路、公路桥梁、公路隧道的限界标准的不可解体货物';

/** A load for the way back. */
export const GoodSourceRetrunView = ({itemData, onPress}: GoodSourceRetrunViewProps) => {
  const {orderId, goodsDescription, orderMark, price, distance, totalDistance} = itemData;
  // A row without an order has nothing to open, so it draws nothing at all.
  if (!orderId) return null;
  const isOffer = itemData.isOffer();
  // Without the amount, an offer shows only the kind of price, which then gets the stronger
  // look.name. Just "0" gives 包车价; a missing freightType is labelled 单价.
  return (
    <Card style={styles.card} onPress={onPress}>
      <View style={styles.row}>
        {isOn(itemData.priorSelectFlag) && <UIImage source="icon_equlity" style={styles.badge} />}
        <View style={styles.gap} />
        {TextUtils.equals(itemData.goodsSource, '2') && (
          <UIImage source="icon_lindan_new" style={styles.badge} />
        )}
        {isOffer && <OfferState itemData={itemData} />}
      </View>
      <View style={styles.row}>
        <View style={styles.left}>
          <SourceRoute withPlaces itemData={itemData} />
          {goodsDescription ? <Text style={look.label}>{goodsDescription}</Text> : null}
          {orderMark ? <Text style={look.label}>运单标识 {orderMark}</Text> : null}
          <SourceTags withRatio bulkCargoMeaning={BULK_CARGO_MEANING} itemData={itemData} />
          {itemData.isBatch() && <PickedProgress itemData={itemData} />}
        </View>
        <View style={styles.right}>
          {!isOffer && <Text style={look.amount}>{price}元</Text>}
          <Text style={isOffer ? look.name : look.label}>
            {TextUtils.equals(itemData.freightType, '0') ? '包车价' : '单价'}
          </Text>
          <TimeLeft itemData={itemData} />
        </View>
      </View>
      <View style={[styles.row, styles.bottom]}>
        <UIImage source="home_main_source_item_jl_new" style={styles.pin} />
        <Text style={[look.label, styles.distance]}>
          约{distance}km装货 全程约{totalDistance}km
        </Text>
        {!isOffer && (
          <UITouchableOpacity
            style={styles.consult}
            onPress={() => Method.callPhone(hotline.customerService)}
          >
            <Text style={look.link}>货源咨询</Text>
          </UITouchableOpacity>
        )}
        <Text style={styles.take}>{isOffer ? '去议价' : '去抢单'}</Text>
      </View>
    </Card>
  );
};

type SourceProps = Pick<GoodSourceRetrunViewProps, 'itemData'>;

// These two alone are rendered again each second, not the card.

const OfferState = ({itemData}: SourceProps) =>
  useTimeLeft(itemData) > 0 && <Text style={styles.offered}>报价中...</Text>;

/** Whole days, and the hours only on the last one. */
const TimeLeft = ({itemData}: SourceProps) => {
  const left = useTimeLeft(itemData);
  // Takes away the label together with the boxes when the time is up, so no row of zeros remains.
  if (!left) return null;
  // left counts seconds, while the function takes milliseconds, and with 0 as the other end the
  // difference is the time left itself. 51 hours are 183,600 seconds, passed as 183,600,000, and
  // give "02" for the day.
  const {day, hour, min, second} = getTimeDifference(left * 1000, 0);
  // day is text with a leading zero, so it has to be turned into a number: "00" by itself would
  // count as true. 51 hours give the one box "02", five hours give three boxes. A single box
  // therefore means days, and the unit after the boxes depends on that.
  const boxes = Number(day) > 0 ? [day] : [hour, min, second];
  // The boxes use their place as key, since digits can repeat, as in 01 01 01, and a box stays the
  // same one while its digits change.
  return (
    <View style={styles.time}>
      <Text style={look.hint}>{itemData.isOffer() ? '距报价结束还剩' : '距抢单结束还剩'}</Text>
      <View style={styles.boxes}>
        {boxes.map((digits, place) => (
          <Text key={place} style={styles.box}>
            {digits}
          </Text>
        ))}
        {boxes.length === 1 && <Text style={look.label}>天</Text>}
      </View>
    </View>
  );
};

/**
 * gap takes the free width of the top row, so the badges after it stand at the right edge even
 * when the one before it is missing. distance asks for at least 120, and with flexWrap a narrow
 * row breaks instead of squeezing that text further.
 */
const styles = StyleSheet.create({
  card: {gap: 8, padding: 14},
  row: {flexDirection: 'row', gap: 8},
  gap: {flex: 1},
  badge: {width: 40, height: 18},
  offered: {...look.tag, backgroundColor: colour.box, color: colour.label},
  left: {flex: 1, gap: 6},
  right: {alignItems: 'flex-end', gap: 4},
  time: {alignItems: 'flex-end', gap: 4},
  boxes: {flexDirection: 'row', alignItems: 'center', gap: 3},
  box: {
    ...look.text,
    paddingHorizontal: 3,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: colour.warned,
    color: colour.refused,
    // The digits keep their places while they change.
    fontVariant: ['tabular-nums'],
  },
  bottom: {
    flexWrap: 'wrap',
    // The row is as high with the hotline as without.
    minHeight: 42,
    alignItems: 'center',
    paddingTop: 8,
    borderTopWidth: 0.5,
    borderTopColor: colour.line,
  },
  pin: {width: 14, height: 14},
  distance: {flex: 1, minWidth: 120},
  consult: {minHeight: 34, justifyContent: 'center', paddingHorizontal: 6},
  take: {...look.link, fontWeight: 'bold'},
});
