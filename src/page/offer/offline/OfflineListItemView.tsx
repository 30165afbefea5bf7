/*
 * Draws one order as a card and offers the actions its flags allow. Tables tie each flag to a
 * button text and an action; the card looks the flags up in the order's tenderButtonDto and passes
 * the order and the chosen action to act. It changes nothing itself, apart from opening the detail
 * page or the waybill code. What belongs to the carrier's list alone, the code icon and the hidden
 * price, depends on isCarriers.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {LanguageType} from '../../../core/language/LanguageType';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {cityName} from '../../common/waybill/placeName';
import {Card, CardActions, CardButton} from '../../widget/Card';
import {CopyLink} from '../../widget/CopyLink';
import {look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {RouteLine} from '../../widget/RouteLine';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {OfflineZoneListRes, TenderButton} from './zoneRequests';

const {ACTION_OFFER, ACTION_OFFER_AGAIN, ACTION_OFFER_CANCLE_AGAIN} = PickSourceTools;

/**
 * The three price actions are constants because the list hands them on to the bid screen; the
 * other four are words between this card and the list.
 */
export type TenderAction =
  | 'cancelTender'
  | 'unload'
  | 'ship'
  | 'cancelQuote'
  | typeof ACTION_OFFER
  | typeof ACTION_OFFER_AGAIN
  | typeof ACTION_OFFER_CANCLE_AGAIN;

/**
 * The flag is typed as a key of TenderButton, so a misspelt one fails to compile.
 */
type Button = [flag: keyof TenderButton, text: string, action: TenderAction];

/**
 * These are independent of each other: every one whose flag is set appears, in this order.
 */
const buttons: Button[] = [
  ['cancelRelease', '取消运单', 'cancelTender'],
  ['receiveGoods', '确认卸货', 'unload'],
  ['deliverGoods', '确认发货', 'ship'],
];
/**
 * Kept apart from the prices below, since it may stand beside one of them, and then comes first.
 */
const change: Button = ['modifyPrice', '修改报价', ACTION_OFFER_AGAIN];
/** Only the first of these that is allowed is shown. */
const prices: Button[] = [
  ['reHangPrice', '重新报价', ACTION_OFFER_CANCLE_AGAIN],
  ['quotePrice', '我要报价', ACTION_OFFER],
  ['cancelPrice', '取消报价', 'cancelQuote'],
];
const PRICE_COLOUR = '#EC8A5C';

/**
 * Sends only the order's number along; void marks that nobody waits for the navigation.
 */
const open = (url: string, orderId: string) => void RouterUtils.skipRouter(url, {orderId});

interface OfflineListItemViewProps {
  order: OfflineZoneListRes;
  /** In the carrier's own list. */
  isCarriers: boolean;
  /**
   * The card does not wait for the promise, so act has to deal with its own failures.
   */
  act: (order: OfflineZoneListRes, action: TenderAction) => Promise<void>;
}

/** An order of the offline zone, with what the user can do about it. */
export const OfflineListItemView = ({order, isCarriers, act}: OfflineListItemViewProps) => {
  const {orderId, orderStateStr, delistUserType, tenderButtonDto: may} = order;
  // Goes by the displayed text, which must begin with '待发货' or '待收货'; with any other beginning the
  // icon stays away.
  const hasCode = isCarriers && /^待(发|收)货/.test(orderStateStr);
  // Only a carrier's list hides the amount, and only for a delistUserType other than '' and '1':
  // '2' hides it there, but an owner's list still shows it. The label below the amount remains in
  // either case.
  const isPriceHidden = isCarriers && !['', '1'].includes(delistUserType);
  // find stops at the first flag that is set, so the order of the table is the priority: with
  // reHangPrice and cancelPrice both set, only '重新报价' appears. With none set the result is
  // undefined and no button is drawn.
  const price = prices.find(([flag]) => may[flag]);
  // An empty displayMoney reads as '0.00'. The button texts serve as React keys, which works
  // because the change button and the price button never share a text.
  return (
    <Card onPress={() => open(RouterUrl.OfflineZoneWebDetailRouter, orderId)}>
      <View style={[look.line, styles.row]}>
        <Text style={[look.label, styles.number]}>{orderId}</Text>
        <CopyLink text={orderId} />
        {hasCode && (
          <UITouchableOpacity
            accessibilityLabel="运单码"
            hitSlop={12}
            onPress={() => open(RouterUrl.OrderWaybillCodeRouter, orderId)}
          >
            <UIImage source="order_waybill_code_icon" style={styles.icon} />
          </UITouchableOpacity>
        )}
        <Text style={[look.state, styles.state]}>{orderStateStr}</Text>
      </View>
      <View style={[styles.row, styles.route]}>
        <RouteLine
          end={cityName(order.deliverPro, order.deliverCity) + order.deliverDis}
          start={cityName(order.despatchPro, order.despatchCity) + order.despatchDis}
        />
        <View style={styles.marks}>
          {order.tenderFlag === '1' && <UIImage source="ic_offline" style={styles.mark} />}
          <UIImage
            source={order.orderModel === '1' ? 'order_waybill_jj' : 'order_waybill_qd'}
            style={styles.mark}
          />
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.goods}>
          <Text style={look.text}>{order.goodsDescription}</Text>
          <Text style={look.label}>{order.consignorCompany}</Text>
        </View>
        <View style={styles.price}>
          {!isPriceHidden && (
            <Text style={look.amount}>
              {order.displayMoney || '0.00'}
              <Text style={look.label}>元</Text>
            </Text>
          )}
          <Text style={look.label}>{order.freightType === '1' ? '单价' : '包车价'}</Text>
        </View>
      </View>
      <View style={styles.row}>
        <UIImage source="base_order_shipmen_time" style={styles.icon} />
        <Text style={look.text}>{`${order.despatchStart}~${order.despatchEnd}`}</Text>
      </View>
      <CardActions
        actions={buttons.map(
          ([flag, text, action]) =>
            may[flag] && {text: LanguageType.getTxt(text), onPress: () => void act(order, action)},
        )}
      >
        {[may.modifyPrice && change, price].map(
          button =>
            button && (
              <CardButton
                key={button[1]}
                backgroundColor={PRICE_COLOUR}
                borderColor={PRICE_COLOUR}
                text={LanguageType.getTxt(button[1])}
                onPress={() => void act(order, button[2])}
              />
            ),
        )}
      </CardActions>
    </Card>
  );
};

/**
 * In the row with the goods, the description takes the width that the price leaves, so a long text
 * wraps instead of pushing the amount out. In the first row a long number may shrink, while the
 * state fills the rest and is set to the right.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 14, paddingVertical: 6},
  number: {flexShrink: 1},
  state: {flex: 1, color: Constant.color_ff602e, textAlign: 'right'},
  icon: {width: 18, height: 18},
  // On a narrow screen the marks go to the next line, and the places stay whole.
  route: {flexWrap: 'wrap'},
  marks: {flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 4},
  mark: {width: 34, height: 18},
  goods: {flex: 1, gap: 2},
  price: {alignItems: 'flex-end', gap: 2},
});
