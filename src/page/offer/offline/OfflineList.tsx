/*
 * Shows the tenders of one state and carries out what the user presses on them. The role decides
 * which request fills the list and which bid screen opens. While loading, the list notes for each
 * order the owner set in the login at that moment; before anything but a first bid, act switches
 * back to that role. Cancelling goes through submit, and the other actions open a screen.
 */
import {useCallback, useRef} from 'react';
import {mayLocate} from '../../../core/device/locationGate';
import {Constant} from '../../../core/Constant';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {UserType} from '../../common/login/UserType';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {ARRIVAL_REASON} from '../../common/waybill/arrivalReason';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown} from '../../widget/page/exchange';
import {submit} from '../../widget/page/Run';
import {OfflineListItemView, type TenderAction} from './OfflineListItemView';
import {refreshZone} from './refreshZone';
import {
  CancelOrderTenderReq,
  CancelQuoteReq,
  type OfflineZoneListRes,
  ReqBigCarrierTenders,
  ReqBossCarrierTenders,
  ReqSeniorCarrierTenders,
} from './zoneRequests';

/**
 * The carrier's screen is the fallback for a user who is neither of the two roles asked about.
 */
const bidScreen = () => {
  if (UserType.isCys()) return 'OrderOfflineCysOfferPage';
  return UserType.isBoss() ? 'OrderOfflineBossOfferPage' : 'OrderCyrOfflineOfferPage';
};

/**
 * Serves both kinds of cancellation, which differ only in the request. The key is built from the
 * order's number in either case, even where the request carries an expectId.
 */
const cancel = async (
  page: BaseCommPage,
  order: OfflineZoneListRes,
  request: CancelOrderTenderReq | CancelQuoteReq,
  becomeBidder: () => Promise<boolean>,
) => {
  const done = await submit(page, `tender ${order.orderId}`, request, {
    asked: async run => Boolean(await run.query(becomeBidder)),
    done: '取消成功',
    refused: 'toast',
    row: order,
    // The order stands in other lists, too.
    reload: refreshZone,
  });
  // Nothing is said here when submit gives no result; the success toast uses the text of the
  // reply.
  if (done) Method.showToast(done.resultMsg);
};

const openThere = async (
  screen: 'OffLineBillNormalPage' | 'OffLineShipmentsPage',
  {orderId, detailId}: OfflineZoneListRes,
) => {
  // Both screens open only once the location may be used; a refusal is reported through showToast
  // and the user stays in the list.
  const isLocated = await mayLocate({reason: ARRIVAL_REASON, refused: Method.showToast});
  if (isLocated) openPage(screen, {orderId, detailId});
};

interface RoleListProps {
  page: BaseCommPage;
  /** '' for all. */
  orderState: string;
}

interface TenderListProps extends RoleListProps {
  Tenders: typeof ReqSeniorCarrierTenders;
}

const TenderList = ({page, orderState, Tenders}: TenderListProps) => {
  // The request class also tells whose list this is, so no second flag has to be kept in step with
  // it.
  const isCarriers = Tenders === ReqSeniorCarrierTenders;
  /** The owner for whom the carrier drove when an order was loaded: his bid on it was made in that role. */
  const owners = useRef(new WeakMap<OfflineZoneListRes, string>());

  const load = async (nowPage: number) => {
    // Read before the request goes out: a change of role while the answer is on its way must not
    // alter what is noted for these orders.
    const {carrierBossId = ''} = Method.getLogin();
    const reply = await new Tenders({orderState, nowPage}).request();
    // The key is the order object, not its number, so a reloaded order gets its own entry and
    // entries of dropped orders can be freed.
    for (const order of reply.data?.rootArray ?? []) owners.current.set(order, carrierBossId);
    return reply;
  };

  const act = useCallback(
    async (order: OfflineZoneListRes, action: TenderAction) => {
      const {orderId, expectId} = order;
      /** In another role a changed bid would be a second one. */
      const becomeBidder = async () => {
        // In a carrier's list this is the noted owner, or '' if the login named none; in the other
        // lists it stays undefined.
        const bossUserId = isCarriers ? owners.current.get(order) : undefined;
        return Boolean(await OrderPickReactExtension.ensurePickRole({bossUserId}));
      };
      if (action === 'cancelTender') {
        return cancel(page, order, new CancelOrderTenderReq({orderId}), becomeBidder);
      }
      if (action === 'cancelQuote') return cancel(page, order, new CancelQuoteReq({expectId}), becomeBidder);
      // For a first bid, the user chooses the payee on the form.
      const isFirst = action === PickSourceTools.ACTION_OFFER;
      // Changing the role takes time, so the page must still be shown afterwards; otherwise a
      // screen would open over whatever the user has gone to. A first bid skips both tests.
      if (!isFirst && !((await becomeBidder()) && isShown(page))) return undefined;
      if (action === 'unload') return openThere('OffLineBillNormalPage', order);
      if (action === 'ship') return openThere('OffLineShipmentsPage', order);
      // The order travels whole as JSON, and the action tells the form whether this is a first,
      // changed or renewed bid.
      openPage(bidScreen(), {data: JSON.stringify(order), scene: PickSourceTools.SCENE_WAYBILL, action});
      return undefined;
    },
    [isCarriers, page],
  );

  const renderOfflineListItemView = useCallback(
    (order: OfflineZoneListRes) => <OfflineListItemView act={act} isCarriers={isCarriers} order={order} />,
    [act, isCarriers],
  );

  return (
    <UIFlatListView
      load={load}
      reloadOn={Constant.event_offlinezone_page}
      renderItemView={renderOfflineListItemView}
    />
  );
};

/**
 * Three component types rather than one with a varying property: if the role changes, React mounts
 * a new list instead of keeping the rows and noted owners of the old one.
 */
const OfflineCyrPage = (list: RoleListProps) => <TenderList Tenders={ReqSeniorCarrierTenders} {...list} />;
const OfflineBossPage = (list: RoleListProps) => <TenderList Tenders={ReqBossCarrierTenders} {...list} />;
const OfflineCysPage = (list: RoleListProps) => <TenderList Tenders={ReqBigCarrierTenders} {...list} />;

/** The user's tenders of one state. */
export const OfflineList = (list: RoleListProps) => {
  if (UserType.isBoss()) return <OfflineBossPage {...list} />;
  return UserType.isCys() ? <OfflineCysPage {...list} /> : <OfflineCyrPage {...list} />;
};
