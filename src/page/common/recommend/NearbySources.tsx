/*
 * Looks once, when it is mounted, for cargo around the user: permission, then position, then the
 * caller's sourcesAt. When one of these yields nothing, the list stays empty and the success
 * picture remains. Otherwise it shows the first few orders and, if there are more, a button for
 * the caller's onMore. A tapped card hands its order to the one SourceOpener, which reports back
 * through openItem.
 */
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {isLocatingAllowed} from '../../../core/device/locationGate';
import {findPositionOnce} from '../../../core/host/location';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {PageList} from '../../../core/http/PageList';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {look} from '../../widget/look';
import {type Exchange, query, quiet} from '../../widget/page/exchange';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {orderOrigin} from '../orderOrigin';
import type {ELocation} from './ELocation';
import {GoodSourceRecommendItemPriorView} from './GoodSourceRecommendItemPriorView';
import {GoodSourceRecommendItemView} from './GoodSourceRecommendItemView';
import {isOn, type RspRecommendSourceItem} from './RspRecommendSourceItem';
import {SourceOpener, type SourceOpenerHandle} from './SourceOpener';

type Sources = Exchange<BaseResponse<PageList<RspRecommendSourceItem>>>;

interface NearbySourcesProps {
  title: string;
  /** Asks for the sources around a place. */
  sourcesAt: (place: ELocation) => Sources;
  onMore: () => void;
  /** The screen: 1 after a pick, 3 after a receipt. */
  type: 1 | 3;
}

/** The names of both screens in the host's records. */
const records = {
  1: {shown: 'showViewPick', opened: 'onItemViewPick', startPage: 'qdjg'},
  3: {shown: 'showViewBill', opened: 'onItemViewBill', startPage: 'xhcgy'},
};
const pageId = 'GoodSourceRecommendView';

const REASON =
  '栖木衡远需申请您的地址位置权限,以便为您进行区域货源推荐服务。拒绝或取消授权不影响使用其他服务';
/**
 * Limits the cards and decides on the 更多 button: three orders show no button, four show three
 * cards and the button.
 */
const SHOWN = 3;

/**
 * Each step needs the one before it, and a step without a result ends in an empty list, so the
 * caller has just one case to check.
 */
const loadNearby = async (sourcesAt: NearbySourcesProps['sourcesAt']) => {
  if (!(await isLocatingAllowed(REASON, Method.showToast))) return [];
  const position = await query(findPositionOnce, quiet);
  if (!position) return [];
  const {longitude, latitude} = position;
  const reply = await query(sourcesAt({longitude: String(longitude), latitude: String(latitude)}), quiet);
  // A missing reply, an unsuccessful one and one without a list all become an empty list.
  return (reply?.isSuccess() && reply.data.rootArray) || [];
};

/** Cargo from around the place where the user is. Until there is any, the picture of a success. */
export const NearbySources = ({title, sourcesAt, onMore, type}: NearbySourcesProps) => {
  const [sources, setSources] = useState<RspRecommendSourceItem[]>([]);
  // Null until the first orders are drawn, since SourceOpener is mounted only along with them.
  const opener = useRef<SourceOpenerHandle>(null);
  const {shown, opened, startPage} = records[type];

  useEffect(() => {
    // An answer that arrives after the screen is left is dropped: it neither sets state nor counts
    // as shown.
    let isShown = true;
    void loadNearby(sourcesAt).then(found => {
      if (!isShown || !found.length) return;
      setSources(found);
      onEvent({pageId, tableId: shown});
    });
    return () => {
      isShown = false;
    };
    // oxlint-disable-next-line react/exhaustive-deps -- once: the screen is left soon
  }, []);

  // Runs when SourceOpener calls it, not at the tap itself. The origin set here outlives this
  // component: 'qdjg' after a pick, 'xhcgy' after a receipt.
  const openItem = ({orderId: orderid, setId: setid}: RspRecommendSourceItem) => {
    onEvent({pageId, tableId: opened, requestParam: {orderid, setid}});
    orderOrigin.set(startPage);
  };

  if (!sources.length) return <UIImage source="order_success_icon" style={styles.picture} />;
  return (
    <View>
      <View style={styles.head}>
        <Text style={[look.name, styles.title]}>{title}</Text>
        {sources.length > SHOWN && (
          <UITouchableOpacity style={styles.more} onPress={onMore}>
            <Text style={look.link}>更多</Text>
            <UIImage source="base_right_arrow_gray" style={styles.arrow} />
          </UITouchableOpacity>
        )}
      </View>
      {sources.slice(0, SHOWN).map((source, index) => {
        const open = () => opener.current?.open(source);
        // The flag counts only after a receipt; after a pick a flagged order still gets the short
        // card.
        return type === 3 && isOn(source.priorSelectFlag) ? (
          <GoodSourceRecommendItemPriorView key={index} itemData={source} type={3} onPress={open} />
        ) : (
          <GoodSourceRecommendItemView key={index} itemData={source} type={type} onPress={open} />
        );
      })}
      <SourceOpener ref={opener} onOpen={openItem} />
    </View>
  );
};

/**
 * The button is taken out of the row's layout, so the title stays centred across the full width
 * with or without it.
 */
const styles = StyleSheet.create({
  picture: {alignSelf: 'center', width: 200, height: 150},
  head: {minHeight: 44, justifyContent: 'center'},
  title: {textAlign: 'center'},
  more: {
    position: 'absolute',
    right: 0,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 14,
  },
  arrow: {width: 8, height: 14},
});
