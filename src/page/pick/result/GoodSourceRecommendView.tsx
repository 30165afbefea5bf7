import {useEffect, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PermissionType, PermissionUtil} from '../../../core/device/PermissionUtil';
import {findPositionOnce} from '../../../core/host/location';
import {pagedService, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {onEvent} from '../../../core/tracking/Tracking';
import {GoodSourceRecommendItemView} from '../../common/recommend/GoodSourceRecommendItemView';
import {RspRecommendSourceItem} from '../../common/recommend/RspRecommendSourceItem';
import {SourceOpener, type SourceOpenerHandle} from '../../common/recommend/SourceOpener';
import {look} from '../../widget/look';
import {query, quiet} from '../../widget/page/exchange';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

class ReqQueryBackGoodsOrderList extends pagedService(
  'oms-app/order/source/queryBackGoodsOrderList',
  {currentLon: text, currentLat: text, querySourceType: '1'},
  RspRecommendSourceItem,
) {}

const REASON =
  '栖木衡远需申请您的地址位置权限,以便为您进行区域货源推荐服务。拒绝或取消授权不影响使用其他服务';
const SHOWN = 3;

const mayLocate = () =>
  new Promise<boolean>(resolve => {
    void PermissionUtil.applyPermission(
      REASON,
      (code, message) => {
        if (code !== 200) Method.showToast(message);
        resolve(code === 200);
      },
      PermissionType.LOCATION,
    );
  });

const loadNearby = async () => {
  if (!(await mayLocate())) return [];
  const position = await query(findPositionOnce, quiet);
  if (!position) return [];
  const {longitude: currentLon, latitude: currentLat} = position;
  const reply = await query(
    new ReqQueryBackGoodsOrderList({currentLon: String(currentLon), currentLat: String(currentLat)}),
    quiet,
  );
  return (reply?.isSuccess() && reply.data.rootArray) || [];
};

const openItem = ({orderId: orderid, setId: setid}: RspRecommendSourceItem) => {
  onEvent({pageId: 'GoodSourceRecommendView', tableId: 'onItemViewPick', requestParam: {orderid, setid}});
  Method.putStringExtra('kovo_startpage', 'qdjg');
  Method.putStringExtra('kovo_viewsource', '1');
};

/** Cargo for the way back. */
export const GoodSourceRecommendView = () => {
  const [sources, setSources] = useState<RspRecommendSourceItem[]>([]);
  const opener = useRef<SourceOpenerHandle>(null);

  useEffect(() => {
    let isShown = true;
    void loadNearby().then(found => {
      if (!isShown || !found.length) return;
      setSources(found);
      onEvent({pageId: 'GoodSourceRecommendView', tableId: 'showViewPick'});
    });
    return () => {
      isShown = false;
    };
  }, []);

  if (!sources.length) return <UIImage source="order_success_icon" style={styles.picture} />;
  return (
    <View>
      <View style={styles.head}>
        <Text style={[look.name, styles.title]}>货源详情</Text>
        {sources.length > SHOWN && (
          <UITouchableOpacity style={styles.more} onPress={() => openPage('SourceExclusivePage')}>
            <Text style={look.link}>更多</Text>
            <UIImage source="base_right_arrow_gray" style={styles.arrow} />
          </UITouchableOpacity>
        )}
      </View>
      {sources.slice(0, SHOWN).map(source => (
        <GoodSourceRecommendItemView
          key={source.orderId}
          itemData={source}
          type={1}
          onPress={() => opener.current?.open(source)}
        />
      ))}
      <SourceOpener ref={opener} onOpen={openItem} />
    </View>
  );
};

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
