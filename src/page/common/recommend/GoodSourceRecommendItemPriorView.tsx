/*
 * Draws one recommended order as a large card: loading time, route, tags and goods on the left,
 * price and countdown on the right, distance and two picture buttons below. Whether the item is a
 * batch decides how the loading time reads and whether the progress bar appears. The card and its
 * 去看看 button both run the caller's onPress, while the 货源咨询 button phones the hotline and records
 * that here. An item without an orderId draws nothing.
 */
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {TextUtils} from '../../../core/utils/TextUtils';
import {gradient} from '../../widget/gradient';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {hotline} from '../hotline';
import {NPSResearchView} from '../nps/NPSResearchView';
import {PickedProgress} from './PickedProgress';
import type {RspRecommendSourceItem} from './RspRecommendSourceItem';
import {SourceCountdown} from './SourceCountdown';
import {SourcePrice} from './SourcePrice';
import {SourceRoute} from './SourceRoute';
import {SourceTags} from './SourceTags';
import {useExposure} from './useExposure';
import {look} from '../../widget/look';

interface GoodSourceRecommendItemPriorViewProps {
  /**
   * Must be a real instance of the class, not a plain object of the same shape, because isBatch()
   * is called on it.
   */
  itemData: RspRecommendSourceItem;
  /** The screen: 3 after a receipt, 4 the exclusive recommendations. */
  type?: 3 | 4;
  onPress?: () => void;
  /**
   * Goes to the pressable card inside the golden frame, after its own style, so a padding given
   * here replaces the 10 and leaves the frame as it is.
   */
  style?: StyleProp<ViewStyle>;
  /** Asks under the card how the user likes the recommendations. */
  showNps?: boolean;
}

/**
 * A text of the form yyyy-MM-dd HH:mm keeps its yyyy-MM-dd; a missing time gives an empty text,
 * not the word undefined.
 */
const dateOf = (time?: string) => String(time ?? '').slice(0, 10);

const loadingTime = (itemData: RspRecommendSourceItem) => {
  // An empty text falls through to the shorter name just as a missing one does.
  const start = itemData.despatchStartTime || itemData.despatchStart;
  const end = itemData.despatchEndTime || itemData.despatchEnd;
  if (!start) return '';
  // A batch shows its period in days, any other order its start uncut.
  return itemData.isBatch() ? `${dateOf(start)}至${dateOf(end)} 装货` : `${start} 装货`;
};

/** A recommended order in full, in a golden frame. */
export const GoodSourceRecommendItemPriorView = ({
  itemData,
  type,
  onPress,
  style,
  showNps = false,
}: GoodSourceRecommendItemPriorViewProps) => {
  const {orderId, goodsDescription, distance} = itemData;
  // Stays above the return below: React needs the same hooks on each render, so this one also runs
  // without an orderId.
  useExposure(orderId, type);
  if (!orderId) return null;

  const consult = () => {
    Method.callPhone(hotline.customerService);
    // Sent right after the call is asked for, so it does not tell whether the user went through
    // with it.
    onEvent({
      pageId: 'wyzhy',
      tableId: 'wyzhy_hyzx',
      requestParam: {orderid: orderId, startpage: 'wyzhy', viewsource: '1'},
    });
  };

  // An empty text drops the whole line, so that the column leaves no gap for it.
  const time = loadingTime(itemData);
  return (
    <View style={styles.frame}>
      <UITouchableOpacity style={[styles.card, style]} onPress={onPress}>
        <View style={styles.columns}>
          <View style={styles.left}>
            {time ? <Text style={look.text}>{time}</Text> : null}
            <SourceRoute withPlaces itemData={itemData} />
            <SourceTags withPriority itemData={itemData} />
            <Text style={look.hint}>{goodsDescription}</Text>
            {itemData.isBatch() && <PickedProgress itemData={itemData} />}
          </View>
          <View style={styles.right}>
            <SourcePrice itemData={itemData} />
            <SourceCountdown asClock itemData={itemData} />
          </View>
        </View>
        <View style={styles.bottom}>
          <Text style={[look.hint, styles.distance]}>
            {TextUtils.isNoEmpty(distance) && `约${distance}km装货`}
          </Text>
          <UITouchableOpacity accessibilityLabel="货源咨询" onPress={consult}>
            <UIImage source={http.imagUrl(pictures.consultSource)} style={styles.button} />
          </UITouchableOpacity>
          <UITouchableOpacity accessibilityLabel="去看看" onPress={onPress}>
            <UIImage source={http.imagUrl(pictures.openSource)} style={styles.button} />
          </UITouchableOpacity>
        </View>
      </UITouchableOpacity>
      {showNps && <NPSResearchView classification="1" researchLocation="2" />}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    width: gScreen_width,
    alignSelf: 'center',
    borderWidth: 0.5,
    borderColor: '#E6C798',
    borderRadius: 6,
    overflow: 'hidden',
    ...gradient(['#FEF7ED', '#FFFFFF']),
  },
  card: {gap: 8, padding: 10},
  columns: {flexDirection: 'row', gap: 10},
  left: {flex: 1, gap: 6},
  right: {alignItems: 'flex-end', gap: 8},
  bottom: {flexDirection: 'row', alignItems: 'center', gap: 8},
  distance: {flex: 1},
  button: {width: 70, height: 29},
});
