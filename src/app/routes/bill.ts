/*
 * Lists the bill screens, each with a title, a name and a function that returns its component. The
 * list only describes them: nothing is drawn or created here. The opening test for bills runs over
 * this same array, so a screen added here is opened there too, without a test of its own having to
 * be written.
 */
import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {BillZeroAssumePage} from '../../page/bill/carpool/BillZeroAssumePage';
import {BillMultiEditPage} from '../../page/bill/multiStop/BillMultiEditPage';
import {BillMultiPage} from '../../page/bill/multiStop/BillMultiPage';
import {BillClockInPage} from '../../page/bill/papers/BillClockInPage';
import {BillReceiptReservationPage} from '../../page/bill/papers/BillReceiptReservationPage';
import {OffLineBillNormalPage} from '../../page/bill/papers/OffLineBillNormalPage';
import {BillCouponPage} from '../../page/bill/quickPay/BillCouponPage';
import {AbnormalSearchPage} from '../../page/bill/records/AbnormalSearchPage';
import {AbnormalSearchResultPage} from '../../page/bill/records/AbnormalSearchResultPage';
import {OrderCallList} from '../../page/bill/records/OrderCallList';
import {OrderExpressMainPage} from '../../page/bill/records/OrderExpressMainPage';
import {ReturnOrderLossDetailPage} from '../../page/bill/records/ReturnOrderLossDetailPage';
import {BillSuccessPage} from '../../page/bill/result/BillSuccessPage';
import {BillNormalTrnPage} from '../../page/bill/tms/BillNormalTrnPage';
import {BillSuccessTrnPage} from '../../page/bill/tms/BillSuccessTrnPage';
import {BillNormalEditPage} from '../../page/bill/upload/BillNormalEditPage';
import {BillNormalPage} from '../../page/bill/upload/BillNormalPage';
import {BillSystemPage} from '../../page/bill/upload/BillSystemPage';

/**
 * The name is the key to a screen: the host sends it as page, and openPage asks isKnown about it
 * before it opens anything. A name that is not known ends in the toast NO_SUCH_PAGE, so changing
 * one here cuts off hosts that still send the old one. For example, an event with page
 * 'BillNormalPage' goes on to skipRouter with that same string. The component behind a name can be
 * exchanged freely.
 */
export const bill: RouteEntry[] = [
  {title: 'Trn回单上传', name: 'BillNormalTrnPage', component: () => BillNormalTrnPage},
  {title: 'Trn回单上传成功页', name: 'BillSuccessTrnPage', component: () => BillSuccessTrnPage},
  {title: '回单押金主页', name: 'OrderExpressMainPage', component: () => OrderExpressMainPage},
  {title: '回单上传【线下专区】', name: 'OffLineBillNormalPage', component: () => OffLineBillNormalPage},
  {title: '亏涨吨规则', name: 'ReturnOrderLossDetailPage', component: () => ReturnOrderLossDetailPage},
  {title: '收货付选择优惠券', name: 'BillCouponPage', component: () => BillCouponPage},
  {title: '系统对接', name: 'BillSystemPage', component: () => BillSystemPage},
  {title: '回单成功', name: 'BillSuccessPage', component: () => BillSuccessPage},
  {title: '卸货打卡', name: 'BillClockInPage', component: () => BillClockInPage},
  {title: '回单预存', name: 'BillReceiptReservationPage', component: () => BillReceiptReservationPage},
  {title: '回单上传（普通）', name: 'BillNormalPage', component: () => BillNormalPage},
  {title: '配货卸货（批量）', name: 'BillZeroAssumePage', component: () => BillZeroAssumePage},
  {title: '运单回单修改【正常】', name: 'BillNormalEditPage', component: () => BillNormalEditPage},
  {title: '通话记录', name: 'OrderCallList', component: () => OrderCallList},
  {title: '运单异常搜索页面', name: 'AbnormalSearchPage', component: () => AbnormalSearchPage},
  {
    title: '运单异常搜索结果页面',
    name: 'AbnormalSearchResultPage',
    // Hands over the component itself, not an element. Because of the arrow the import is read
    // when the screen is asked for and not while this list is built.
    component: () => AbnormalSearchResultPage,
  },
  {title: '多装多卸', name: 'BillMultiPage', component: () => BillMultiPage},
  {title: '多装多卸修改', name: 'BillMultiEditPage', component: () => BillMultiEditPage},
];
