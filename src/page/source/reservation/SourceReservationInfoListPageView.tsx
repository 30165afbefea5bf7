/*
 * Lists the reservations of one tab as cards, from which the user can cancel a reservation or go
 * on to pick the load. The list component asks `load` for its pages and draws each row through
 * `renderItemView`. A cancellation passes from the card through a dialog to `cancelPlanSub`, which
 * submits it and gives the list a way to refresh. `type` decides both what is asked for and which
 * buttons a card has.
 */
import {useCallback, useRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {Card, CardActions} from '../../widget/Card';
import {CopyLink} from '../../widget/CopyLink';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {colour, look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {submit} from '../../widget/page/Run';
import {UIImage} from '../../widget/picture/UIImage';
import {
  ReqCancelPlanSub,
  ReqQueryCarrierReserveOrderList,
  type RspQueryCarrierReserveOrder,
} from './reservationRequests';

interface ReservationListProps {
  /** 1: can be picked now, 2: can't be picked yet, 3: over. */
  type: 1 | 2 | 3;
  /**
   * The page on whose behalf a cancellation is submitted.
   */
  page: BaseCommPage;
  /** Hears with each page how many can be picked now. */
  getCount?: (count: number) => void;
}

export const SourceReservationInfoListPageView = ({type, page, getCount}: ReservationListProps) => {
  const list = useRef<ListHandle<RspQueryCarrierReserveOrder>>(null);

  // Fetches one page and reports the count on the way. The reply is returned whole, so the list
  // can judge for itself whether it went well.
  const load = async (nowPage: number) => {
    const reply = await new ReqQueryCarrierReserveOrderList({queryTabType: String(type), nowPage}).request();
    // A reply without data says nothing about the count, so the old one stays. Data without a
    // corner mark counts as 0.
    if (reply.data) getCount?.(reply.data.cornerMark?.canDelistCount ?? 0);
    return reply;
  };

  // Kept stable between renders, since `renderItemView` depends on it and would otherwise change
  // each time too.
  const cancelPlanSub = useCallback(
    async (reservation: RspQueryCarrierReserveOrder) => {
      // What the reservation calls orderId goes to the cancellation as hugeOrderId.
      const {reserveId, orderId: hugeOrderId} = reservation;
      const cancellation = new ReqCancelPlanSub({reserveId, hugeOrderId});
      // The name carries the reserveId, so cancellations of different reservations are told apart.
      // The list is reached through the ref only when the reload happens, and `?.` covers a list
      // that is gone by then.
      const done = await submit(page, `reservation ${reserveId}`, cancellation, {
        refused: 'host',
        row: reservation,
        reload: () => list.current?.refresh(),
      });
      // Success is announced only if the submission reports that it went through.
      if (done) Method.showToast('取消成功');
    },
    [page],
  );

  const renderItemView = useCallback(
    (reservation: RspQueryCarrierReserveOrder) => (
      <ReservationCard cancelPlanSub={cancelPlanSub} reservation={reservation} type={type} />
    ),
    [cancelPlanSub, type],
  );

  return (
    <View style={styles.list}>
      <Notice text="预约功能仅为您提前向货主发起申请，不会自动抢单，待开抢之后需要您手动抢单。抢单成功和自行取消单据不在列表展示。" />
      <UIFlatListView load={load} ref={list} renderItemView={renderItemView} />
    </View>
  );
};

/**
 * Object keys are text, so the codes '0' and '1' find their entries. Any other code gives '' and
 * the line under the price stays empty.
 */
const getFreightType = (code: string) => ({0: '包车价', 1: '单价'})[code] ?? '';

/**
 * Passes on the order's id and not the reserveId, as the detail screen shows the load itself.
 */
const pick = ({orderId}: RspQueryCarrierReserveOrder) =>
  void RouterUtils.skipRouter(RouterUrl.OrderSourceBatchDetailActivity, {
    extra_order_id_string: orderId,
    orderQueryType: '',
  });

interface ReservationCardProps extends Pick<ReservationListProps, 'type'> {
  reservation: RspQueryCarrierReserveOrder;
  cancelPlanSub: (reservation: RspQueryCarrierReserveOrder) => void;
}

const ReservationCard = ({reservation, type, cancelPlanSub}: ReservationCardProps) => {
  const {reserveId, orderState, price, freightType} = reservation;
  // Nothing is sent until the user confirms. The other button has no action here, so the
  // reservation stays.
  const cancel = () =>
    Method.showDialog({
      message: '确认要取消预约吗？',
      cancelText: '我再想想',
      okText: '确定取消',
      okAction: () => cancelPlanSub(reservation),
    });
  // The buttons follow from the type: 1 has cancel and pick, 2 has only cancel, 3 has none. A
  // condition that fails leaves `false` in the list of actions.
  return (
    <Card>
      <View style={styles.head}>
        <Text style={look.text}>{reserveId}</Text>
        <CopyLink text={reserveId} />
        <Text style={[look.state, styles.state]}>{orderState}</Text>
      </View>
      <View style={styles.body}>
        <View style={styles.route}>
          <Stop
            marker="icon_start_new"
            name={reservation.despatchCity + reservation.despatchDis}
            place={reservation.despatchPlace}
          />
          <Stop
            marker="icon_end_new"
            name={reservation.deliverCity + reservation.deliverDis}
            place={reservation.deliverPlace}
          />
        </View>
        <View style={styles.price}>
          <Text style={[look.name, styles.amount]}>{price}元</Text>
          <Text style={look.label}>{getFreightType(freightType)}</Text>
        </View>
      </View>
      <CommonItem
        data={[
          {label: '货物名称：', value1: reservation.allCargoName},
          {label: '预约装货：', value1: reservation.planDay},
          {label: '开抢时间：', value1: reservation.delistStartTime},
          {label: '货主：', value1: reservation.consignorCompany},
        ]}
      />
      <CardActions
        actions={[
          type !== 3 && {text: '取消预约', outlined: true, onPress: cancel},
          type === 1 && {text: '去抢单', onPress: () => pick(reservation)},
        ]}
      />
    </Card>
  );
};

/**
 * One end of the route. Without a place the second line is left out. The condition yields null and
 * not the empty text itself, because React Native wants text only inside a Text.
 */
const Stop = ({marker, name, place}: {marker: string; name: string; place: string}) => (
  <View style={styles.stop}>
    <UIImage source={marker} style={styles.marker} />
    <View style={styles.names}>
      <Text style={look.name}>{name}</Text>
      {place ? <Text style={look.label}>{place}</Text> : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  list: {flex: 1},
  head: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    backgroundColor: colour.chosen,
  },
  state: {flex: 1, color: colour.waiting, textAlign: 'right'},
  body: {flexDirection: 'row', gap: 10, padding: 14, paddingBottom: 4},
  route: {flex: 1, gap: 8},
  stop: {flexDirection: 'row', gap: 8},
  marker: {width: 18, height: 18, marginTop: 2},
  names: {flex: 1, gap: 2},
  price: {alignItems: 'flex-end', gap: 2},
  amount: {color: colour.waiting},
});
