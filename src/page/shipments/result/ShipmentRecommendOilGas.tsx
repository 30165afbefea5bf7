/*
 * Recommends fuel stations after a shipment, in pages that are swiped sideways, and shows a plain
 * success picture while there are none. The answer of the service supplies both the balance and
 * the stations, which are cut into groups of PER_PAGE. A finished swipe updates the current page,
 * and that moves the dots and reports an exposure. A press on any station marks all of them as
 * favourites, opens the host's list and leaves the page.
 */
import {useEffect, useState} from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {ResultData} from '../../../core/http/ResultData';
import {list, service} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {ArrayUtils} from '../../../core/utils/ArrayUtils';
import {colour, look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave} from '../../widget/page/exchange';
import {submit} from '../../widget/page/Run';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/** A fuel station near the carrier. */
class OilInfoList {
  oilStationId = '';
  stationName = '';
  stationAddress = '';
  /** In kilometres. */
  stationDistance = '';
  /**
   * Drawn as a text label, despite its name.
   */
  awardTipPic = '';
  /** A ready text in place of the prices. */
  gasStationPriceShow = '';
  oilStationPrice = '';
  /**
   * Printed after a slash as the unit of the price.
   */
  stationPriceType = '';
  /** "1": a coupon lowers the price. */
  showCouponType = '';
  oilStationDiscountPrice = '';
  /**
   * The amount from which the coupon applies. It appears in two texts, once with the litres of
   * discountShowNum and once with the saving of discountMoney.
   */
  useThreshold = '';
  discountShowNum = '';
  discountMoney = '';
}

class RsqQueryOilActListFrame extends ResultData {
  /** In yuan. */
  oilUserAmount = '';
  /**
   * The static field below names the class of the entries, because the element type of an array
   * does not exist at run time.
   */
  oilInfoList: OilInfoList[] = [];

  static nested = {oilInfoList: OilInfoList};
}

class ReqQueryOilActListFrame extends service(
  'ims-app/activityOils/queryOilActListFrame',
  {},
  RsqQueryOilActListFrame,
) {}

class ReqMarkStationFavoritesBatch extends service(
  '/oilcard-app/oilcard/markStationFavoritesBatch',
  {stationIdList: list<string>()},
  ResultData,
) {}

interface ShipmentRecommendOilGasProps {
  page: BaseCommPage;
  /** "0": without a prepayment. */
  type?: string;
}

/**
 * Both the grouping and the number of dots depend on it. Seven stations give groups of 3, 3 and 1,
 * and 7 / 3 rounded up gives three dots. Up to three stations fit on one page, which has no dots.
 */
const PER_PAGE = 3;
/**
 * Shared by both reports: the exposure adds an event name, while a press is sent without one.
 */
const TRACKED = {pageId: 'zhcgy', tableId: 'zhcgy_zdtjlb'};

/** Where the carrier can spend the energy on his account. Without stations it shows that all went well. */
export const ShipmentRecommendOilGas = ({page, type = '0'}: ShipmentRecommendOilGasProps) => {
  const [current, setCurrent] = useState(0);
  // Before an answer arrives the list is empty, so the success picture is also what the user sees
  // while waiting.
  const {oilUserAmount, oilInfoList: stations = []} = useAnswer(new ReqQueryOilActListFrame()) ?? {};
  const isOffered = stations.length > 0;
  // Each page of stations counts.
  useEffect(() => {
    // Runs when the stations appear and after each change of page, including a return to an
    // earlier one. A swipe that springs back sets the same number, which changes no dependency and
    // so is not counted.
    if (isOffered) onEvent({...TRACKED, event: 'exposure'});
  }, [isOffered, current]);

  // Stands after the hooks, which have to run on every render whether there are stations or not.
  if (!isOffered) {
    return (
      <UIImage source={type === '0' ? 'order_success_icon' : 'base_tip_success'} style={styles.success} />
    );
  }

  /** The host shows the stations that are marked. */
  const open = async () => {
    onEvent(TRACKED);
    // Takes every recommended station, not just the one that was pressed. That is why all items
    // can share this handler and it takes no argument.
    const stationIdList = stations.map(({oilStationId}) => oilStationId);
    const done = await submit(page, 'favourite stations', new ReqMarkStationFavoritesBatch({stationIdList}));
    // If marking fails the user stays on this page, because the host's list would lack the
    // stations.
    if (!done) return;
    // Opens the list only after the marks are stored, and leaves this page last.
    Method.openOilCollectionList();
    leave(page);
  };
  // Each page is exactly as wide as the screen, so the offset divided by that width is the page
  // index. On a screen 360 wide, an offset of 720 gives 2; rounding absorbs small fractions such
  // as 719.6.
  const turn = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
    setCurrent(Math.round(nativeEvent.contentOffset.x / gScreen_width));
  return (
    <View style={styles.card}>
      <Text style={styles.balance}>
        可用油气余额<Text style={look.amount}> {oilUserAmount}</Text>元，为您推荐油气站点
      </Text>
      <FlatList
        horizontal
        pagingEnabled
        data={ArrayUtils.splitArrayIntoGroups(stations, PER_PAGE)}
        keyExtractor={(_group, index) => String(index)}
        renderItem={({item: group}) => (
          <View style={styles.page}>
            {group.map((station, index) => (
              <RecommendOilGasItem key={index} data={station} onClick={open} />
            ))}
          </View>
        )}
        showsHorizontalScrollIndicator={false}
        onMomentumScrollEnd={turn}
      />
      {stations.length > PER_PAGE && (
        <UICursor currentPage={current} totalPage={Math.ceil(stations.length / PER_PAGE)} />
      )}
    </View>
  );
};

interface UICursorProps {
  totalPage: number;
  /**
   * Counted from 0, like the index of the dots, so the last page is totalPage - 1.
   */
  currentPage: number;
}

/** Which of several pages is shown. */
const UICursor = ({totalPage, currentPage}: UICursorProps) => (
  <View style={styles.dots}>
    {Array.from({length: totalPage}, (_, index) => (
      <View key={index} style={[styles.dot, index === currentPage && styles.current]} />
    ))}
  </View>
);

interface RecommendOilGasItemProps {
  data: OilInfoList;
  /**
   * Gets no station, since a press has the same effect on each of them.
   */
  onClick: () => void;
}

const RecommendOilGasItem = ({data: station, onClick}: RecommendOilGasItemProps) => {
  // Say the threshold is 200, the litres 50, the saving 20, the prices 7.50 and 7.10 and the unit
  // 升. With a coupon the item shows '满200前50升', '¥7.10/升', '油站价 ¥7.50/升' and '满200减20'. Without
  // one only '¥7.50/升' remains. A gasStationPriceShow text replaces the whole price block, but the
  // coupon tag among the facts still follows this flag.
  const hasCoupon = station.showCouponType === '1';
  const unit = `/${station.stationPriceType}`;
  return (
    <UITouchableOpacity style={styles.station} onPress={onClick}>
      <View style={styles.prices}>
        {station.awardTipPic ? (
          <Text numberOfLines={1} style={look.tag}>
            {station.awardTipPic}
          </Text>
        ) : null}
        {station.gasStationPriceShow ? (
          <Text style={look.amount}>{station.gasStationPriceShow}</Text>
        ) : (
          <>
            {hasCoupon && (
              <Text
                style={styles.threshold}
              >{`满${station.useThreshold}前${station.discountShowNum}升`}</Text>
            )}
            <Text style={look.amount}>
              ¥{hasCoupon ? station.oilStationDiscountPrice : station.oilStationPrice}
              <Text style={look.hint}>{unit}</Text>
            </Text>
            {hasCoupon && <Text style={look.hint}>{`油站价 ¥${station.oilStationPrice}${unit}`}</Text>}
          </>
        )}
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={look.name}>
          {station.stationName}
        </Text>
        <Text numberOfLines={2} style={look.label}>
          {station.stationAddress}
        </Text>
        <View style={styles.tags}>
          {hasCoupon && (
            <Text style={styles.coupon}>{`满${station.useThreshold}减${station.discountMoney}`}</Text>
          )}
          <Text style={[look.tag, styles.distance]}>{station.stationDistance}km</Text>
        </View>
      </View>
    </UITouchableOpacity>
  );
};

/**
 * The page width has to equal gScreen_width, because the paging and the calculation in turn both
 * rely on it. The automatic left margin pushes the distance to the right end of its row, with or
 * without a coupon before it.
 */
const styles = StyleSheet.create({
  success: {alignSelf: 'center', width: 163, height: 129},
  card: {backgroundColor: colour.card},
  balance: {...look.text, padding: 14},
  page: {width: gScreen_width, gap: 8, paddingHorizontal: 14},
  station: {minHeight: 100, flexDirection: 'row', gap: 10, ...look.box},
  prices: {width: 100, gap: 4, alignItems: 'flex-start'},
  threshold: {fontSize: 12, color: colour.refused},
  facts: {flex: 1, gap: 4},
  tags: {flexDirection: 'row', alignItems: 'center', gap: 6},
  coupon: {...look.tag, color: colour.refused, backgroundColor: colour.warned},
  distance: {marginLeft: 'auto'},
  dots: {height: 10, flexDirection: 'row', justifyContent: 'center', gap: 5, marginVertical: 10},
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: colour.line},
  current: {backgroundColor: colour.label},
});
