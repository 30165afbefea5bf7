/*
 * Lets the user pick one coupon to reduce the fee of a payment on receipt. Two tabs list the
 * usable and the unusable coupons through the same request with a different type. Confirming sends
 * the choice over the event bus and finishes the page; closing it in any way sends a second kind
 * of event on the same channel. The dialog that opened the page listens to both.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {LanguageType} from '../../../core/language/LanguageType';
import {amount} from '../../../core/utils/NumUtil';
import {PickCouponItemView} from '../../common/coupon/CouponCard';
import {CouponPicker} from '../../common/coupon/CouponPicker';
import type {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import {hotline} from '../../common/hotline';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {TabView} from '../../widget/tabs/TabView';
import type {CouponChoice} from './EasyPayDialog';
import {computeMoneyBill, ReqQueryCouponListDataService} from './quickPayRequests';

interface CouponParams {
  orderId?: string;
  /** The one in use so far. */
  userCouponIds?: string;
  /** The fee that it reduces. */
  moneyDou?: string;
}

/**
 * The texts also serve as React keys in explain(), so no two of them may be equal.
 */
const RULES = [
  '1、因运单违约退回的优惠券有效期不变，退回时可能已过期，过期的优惠券可在已过期优惠券中查看。',
  '2、订单的摘单时间在优惠券标注的有效期内，即可使用该优惠券。',
  '3、严禁以任何形式套取、出售或交易平台的全返优惠券，否则平台有权拒绝其使用并封停账号。',
  '4、本规则可能变更，变更后的规则在本页面公布后生效。',
  `5、最终解释权归平台所有，如有疑问请致电${hotline.customerService}。`,
];

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BillCouponPage: CouponParams;
  }
}

/** Chooses a coupon for the fee of a payment on receipt. */
export class BillCouponPage extends BaseCommPage {
  params = this.getParams<CouponParams>();

  /**
   * Fires on every way out, the back button included. The dialog hides itself while this page is
   * open and would stay hidden without this event. After a confirmed choice it arrives as well,
   * but "showDialog" leaves the chosen coupon untouched.
   */
  componentWillUnmount() {
    super.componentWillUnmount();
    const back: CouponChoice = {key: 'showDialog', couponIds: '', money: ''};
    EventBus.getInstance().fireEvent(Constant.event_bill_coupon_select, back);
  }

  /**
   * Called with a type, it returns the loader for one tab, which the list then calls with the page
   * number. Both tabs thus share the fee and the coupon in use.
   */
  private load = (type: string) => (current: number) => {
    const {userCouponIds: couponIds = '', moneyDou: money = ''} = this.params;
    return new ReqQueryCouponListDataService({type, money, current, couponIds});
  };

  /**
   * The heading and the confirmed payload both use this, so the amount the user sees is the amount
   * that is sent.
   */
  private worthOf = (coupon: EPickUserCoupon) => computeMoneyBill(coupon, amount(this.params.moneyDou));

  /**
   * Only the first picked coupon is looked at. With none picked it is undefined, and the text asks
   * for a choice.
   */
  private drawChoice = ([coupon]: EPickUserCoupon[]) => (
    <Text style={styles.tip}>
      {coupon ? '您已选中1张，合计' : '请选择优惠券'}
      {coupon && <Text style={{color: colour.refused}}>{` ¥ ${this.worthOf(coupon)}`}</Text>}
    </Text>
  );

  /**
   * Confirming without a pick is allowed: it sends an empty id and empty money, which the dialog
   * takes as using no coupon. With a coupon worth 5 the payload carries its id and 5.
   */
  private confirm = ([coupon]: EPickUserCoupon[]) => {
    const money = coupon ? this.worthOf(coupon) : '';
    const payload: CouponChoice = {key: 'setCoupon', couponIds: coupon?.userCouponId ?? '', money};
    finish(this, {event: Constant.event_bill_coupon_select, payload});
  };

  private explain = () =>
    this.ask({
      title: '使用说明',
      views: (
        <View style={styles.rules}>
          {RULES.map(rule => (
            <Text key={rule} style={styles.rule}>
              {rule}
            </Text>
          ))}
        </View>
      ),
      ok: '我知道了',
    });

  /**
   * Only the first tab has a picker with a heading and a confirm action; the second merely lists
   * its coupons. The one in use is handed over as a list, which holds an empty string when there
   * is none.
   */
  render() {
    return (
      <PageFrame
        clickRight={this.explain}
        page={this}
        rightText="使用说明"
        title={LanguageType.getTxt('选择优惠券')}
      >
        <TabView
          tabs={[
            {
              title: LanguageType.getTxt('可使用优惠券'),
              page: (
                <CouponPicker
                  Card={PickCouponItemView}
                  drawHead={this.drawChoice}
                  inUse={[this.params.userCouponIds ?? '']}
                  load={this.load('2')}
                  onConfirm={this.confirm}
                />
              ),
            },
            {
              title: LanguageType.getTxt('不可用优惠券'),
              page: (
                <UIFlatListView
                  load={this.load('3')}
                  renderItemView={(coupon: EPickUserCoupon) => <PickCouponItemView coupon={coupon} />}
                />
              ),
            },
          ]}
        />
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  tip: {...look.text, padding: 14},
  rules: {gap: 8},
  rule: {...look.hint, lineHeight: 18, color: colour.action},
});
