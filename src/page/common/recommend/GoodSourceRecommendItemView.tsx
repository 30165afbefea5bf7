/*
 * Draws one recommended order as a compact card, with price, countdown and, for a batch, the
 * remaining amount in a column laid over its right side. The item's flags choose between a white
 * card and one on a background picture, and its examineType together with hideInfo chooses the
 * notice on top. Presses go to the caller's onPress; the card itself opens nothing. The optional
 * survey stands below the card, outside the pressable area.
 */
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Constant} from '../../../core/Constant';
import {gScreen_width} from '../../../core/device/screen';
import {TextUtils} from '../../../core/utils/TextUtils';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {NPSResearchView} from '../nps/NPSResearchView';
import {isOn, type RspRecommendSourceItem} from './RspRecommendSourceItem';
import {SourceCountdown} from './SourceCountdown';
import {SourcePrice} from './SourcePrice';
import {SourceRoute} from './SourceRoute';
import {SourceTags} from './SourceTags';
import {useExposure} from './useExposure';
import {colour, look} from '../../widget/look';
import {cargoUnit} from '../waybill/cargoUnit';

interface GoodSourceRecommendItemViewProps {
  itemData: RspRecommendSourceItem;
  /** The screen: 1 after a pick, 3 after a receipt. */
  type?: 1 | 3;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Asks under the card how the user likes the recommendations. */
  showNps?: boolean;
  /** Keeps the amount from a user whose vehicle is still being reviewed, and tells him so. */
  hideInfo?: boolean;
}

/**
 * The notice depends on examineType first and on hideInfo second. An empty type gives none,
 * whatever hideInfo says. A type of '2' asks for certification even with hideInfo false, while '1'
 * gives the review text only with hideInfo true.
 */
const noticeFor = ({examineType}: RspRecommendSourceItem, hideInfo: boolean) => {
  if (TextUtils.isEmpty(examineType)) return '';
  if (!isOn(examineType)) return '完成认证且绑车后可查看完整信息';
  return hideInfo ? '车辆审核通过后可查看完整信息' : '';
};

/**
 * The order of the cases matters: goods counted in boxes stay in 箱 even if their freightType is
 * '0', which would otherwise make it 车. The cargo category counts only when neither applies.
 */
const unitOf = ({goodsSource, freightType, cargoCategory}: RspRecommendSourceItem) => {
  if (isOn(goodsSource)) return '箱';
  if (TextUtils.equals(freightType, '0')) return '车';
  return cargoUnit(cargoCategory);
};

/** A recommended order in short. */
export const GoodSourceRecommendItemView = ({
  itemData,
  type,
  onPress,
  style,
  showNps = false,
  hideInfo = false,
}: GoodSourceRecommendItemViewProps) => {
  const {orderId, recommendFlag, returnSourceFlag, distance} = itemData;
  // Must run before the return for a missing orderId, or the number of hooks would differ between
  // renders.
  useExposure(orderId, type);
  if (!orderId) return null;

  // One flag is enough for the picture. The card then goes without its white background, which
  // would cover the picture.
  const onPicture = isOn(recommendFlag) || isOn(returnSourceFlag);
  const notice = noticeFor(itemData, hideInfo);
  // Built once and placed below either on the picture or by itself, so both looks share the same
  // content. For a batch counted in 车, a remainWeight of '12' reads 还剩12车, an empty one 还剩0车, and
  // with hideInfo either reads 还剩*车.
  const card = (
    <UITouchableOpacity style={[!onPicture && styles.white, style]} onPress={onPress}>
      {notice ? <Text style={styles.notice}>{notice}</Text> : null}
      <View style={styles.card}>
        <View style={styles.left}>
          <SourceRoute itemData={itemData} />
          <Text numberOfLines={1} style={look.hint}>
            {itemData.goodsDescription}
          </Text>
          <View style={styles.row}>
            <UIImage
              accessibilityLabel="装货时间"
              source="home_main_source_item_ic_loading_time_new"
              style={styles.loadingTime}
            />
            <Text style={look.hint}>{itemData.despatchStartTime}</Text>
          </View>
        </View>
        <SourceTags itemData={itemData} />
        <View style={styles.rule} />
        <View style={styles.row}>
          <UIImage source="home_main_source_item_jl_new" style={styles.pin} />
          <Text style={[look.hint, styles.distance]}>
            {TextUtils.isNoEmpty(distance) && `约${distance}km装货`}
          </Text>
          {itemData.isBatch() && (
            <UIImage
              accessibilityLabel="批量货"
              source="home_main_source_item_label_13_new"
              style={styles.batch}
            />
          )}
        </View>
        {isOn(returnSourceFlag) && <UIImage source="icon_return_recommend" style={styles.returnTrip} />}
        <View style={styles.right}>
          <View style={styles.price}>
            <SourcePrice itemData={itemData} />
          </View>
          <SourceCountdown itemData={itemData} />
          {itemData.isBatch() && (
            <Text style={styles.remaining}>
              还剩{hideInfo ? '*' : itemData.remainWeight || '0'}
              {unitOf(itemData)}
            </Text>
          )}
        </View>
      </View>
    </UITouchableOpacity>
  );

  // The bottom margin belongs to this outer view, so it separates neighbours in a list whether or
  // not the survey is shown.
  return (
    <View style={styles.place}>
      {onPicture ? (
        <UIImageBackGround
          resizeMode="stretch"
          source="home_recommend_source_ganamorphism_new"
          style={styles.picture}
        >
          {card}
        </UIImageBackGround>
      ) : (
        card
      )}
      {showNps && <NPSResearchView classification="1" researchLocation="2" />}
    </View>
  );
};

/**
 * The picture's least height follows the screen width: at 360 it is 340 * 602 / 1089 - 11, about
 * 177. Longer content can still stretch it. The least height of the price keeps the countdown from
 * moving up when the price is short.
 */
const styles = StyleSheet.create({
  place: {marginBottom: 8},
  picture: {width: gScreen_width, minHeight: ((gScreen_width - 20) * 602) / 1089 - 11},
  white: {borderRadius: 7, overflow: 'hidden', backgroundColor: colour.card},
  notice: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    backgroundColor: '#FFF9E8',
    color: Constant.color_ff602e,
    fontSize: 12,
  },
  card: {gap: 9, padding: 12},
  // Keeps clear of the right column, which lies over the card so that the tags can pass beneath it.
  left: {gap: 9, marginRight: 90},
  right: {position: 'absolute', top: 25, right: 8, alignItems: 'flex-end'},
  price: {minHeight: 55},
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  loadingTime: {width: 65, height: 17},
  rule: {height: 0.5, backgroundColor: Constant.color_e2e2e2},
  pin: {width: 14, height: 14},
  distance: {flex: 1},
  batch: {width: 45, height: 17},
  returnTrip: {position: 'absolute', top: 0, right: 0, width: 69, height: 17},
  remaining: {marginTop: 26, fontSize: 12, color: colour.label},
});
