/*
 * Draws the two ends of an order's route below each other, joined by a line. The names come
 * ready-made from the order's own format methods. With withPlaces the loading place stands beside
 * the line, which grows to fit, and the unloading place gets a row of its own, left out when it is
 * empty.
 */
import {StyleSheet, Text, View} from 'react-native';
import {TextUtils} from '../../../core/utils/TextUtils';
import {UIImage} from '../../widget/picture/UIImage';
import type {RspRecommendSourceItem} from './RspRecommendSourceItem';
import {colour, look} from '../../widget/look';

interface SourceRouteProps {
  itemData: RspRecommendSourceItem;
  /** Also the places in detail. */
  withPlaces?: boolean;
}

/** From where to where. */
export const SourceRoute = ({itemData, withPlaces = false}: SourceRouteProps) => (
  <View>
    <Stop marker="home_main_source_item_start_new" name={itemData.formatStartAddress()} />
    <View style={styles.row}>
      <View style={styles.marker}>
        <UIImage
          resizeMode="stretch"
          source="home_main_source_item_line_new"
          style={[styles.line, withPlaces && styles.longLine]}
        />
      </View>
      {withPlaces && <Place text={itemData.despatchPlace} />}
    </View>
    <Stop marker="home_main_source_item_end_new" name={itemData.formatEndAddress()} />
    {withPlaces && TextUtils.isNoEmpty(itemData.deliverPlace) && (
      <View style={styles.row}>
        <View style={styles.marker} />
        <Place text={itemData.deliverPlace} />
      </View>
    )}
  </View>
);

const Stop = ({marker, name}: {marker: string; name: string}) => (
  <View style={styles.row}>
    <UIImage source={marker} style={styles.marker} />
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </View>
);

/**
 * Without a text this is an empty line; the loading place relies on that, as its row is drawn for
 * the line anyway.
 */
const Place = ({text}: {text?: string}) => (
  <Text numberOfLines={1} style={styles.place}>
    {text}
  </Text>
);

/**
 * Pictures, line and the blank before the unloading place share this width, so the texts start at
 * the same left edge and the line runs through the middle of the markers.
 */
const MARKER = 16;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  marker: {width: MARKER, height: MARKER, alignItems: 'center', justifyContent: 'center'},
  line: {width: 1, height: 10},
  longLine: {height: MARKER},
  name: {flexShrink: 1, fontSize: 15, fontWeight: 'bold', color: colour.text},
  place: {...look.hint, flexShrink: 1},
});
