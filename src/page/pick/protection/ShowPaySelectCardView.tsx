/*
 * Lets the user add a discount card to the pick, choosing at most one from a row of tiles. The
 * cards come from the form's choices, where useCargoOffer puts them once its query is answered,
 * and the chosen card goes back into the same choices. From there useCargoOffer reads it and
 * lowers the price of the protection, so the two components share state without calling each
 * other.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {http} from '../../../core/http/http';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {useChoice, useForm, useHeld} from '../form/FormContext';
import {isMonthly} from './cargoRequests';

/**
 * The two looks must keep the same keys, because the tile takes badge, grounds and ink from
 * whichever one fits its card.
 */
const MONTHLY = {
  badge: 'equity_yk_icon',
  ground: 'equity_yk_select_no',
  chosenGround: 'equity_yk_select_yes',
  ink: {color: '#7A4A12'},
};
const YEARLY = {
  badge: 'equity_nk_icon',
  ground: 'equity_nk_select_no',
  chosenGround: 'equity_nk_select_tes',
  ink: {color: colour.text},
};

/** Offers a discount card for a month or a year, to be bought with the pick. */
export const ShowPaySelectCardView = () => {
  const {choices} = useForm();
  const cards = useChoice('cards');
  const chosen = useChoice('card');
  // Until the cards have arrived, cards is undefined and this is false. A user who already has a
  // card in use sees no offer either, though his card may still be in the choices.
  const isForSale = cards?.discountCardFlag === '1' && cards.discountCardUseFlag !== '1';
  // The number is passed on only during a sale, so a card that the user already owns does not
  // count here. The hook stands before the early return because it has to run on each render.
  useHeld(isForSale && chosen?.cardNum);
  if (!isForSale) return null;
  // The rules page belongs to one activity. Without an id the parameter is sent empty instead of
  // as the word undefined.
  const openRules = () =>
    Method.openWebNoTitle(
      webPage('h5_inner', `hyActivityRule?activityId=${cards.activityId ?? ''}`, http.url()),
    );
  return (
    <UIImageBackGround resizeMode="stretch" source="equity_select_crad_bg" style={styles.offer}>
      <View style={styles.head}>
        <Text style={[look.name, styles.title]}>衡远折扣卡</Text>
        <UITouchableOpacity accessibilityLabel="活动规则" hitSlop={10} onPress={openRules}>
          <UIImage source="equity_hdgz_icon" style={styles.rules} />
        </UITouchableOpacity>
      </View>
      <Text style={styles.note}>有效期内货物保障和预付服务费立享折扣，无次数限制</Text>
      <View style={styles.cards}>
        {cards.discountCardArray?.map(card => {
          // Compared by number and not by object, so the mark survives when a new answer brings
          // the same cards as new objects.
          const isChosen = card.cardNum === chosen?.cardNum;
          const {badge, ground, chosenGround, ink} = isMonthly(card) ? MONTHLY : YEARLY;
          // A press on the chosen tile puts undefined and so removes the card, while a press on
          // another tile replaces it. Either way the card on the form changes, and a coupon chosen
          // alongside the former card stops counting in useCargoOffer.
          return (
            <UITouchableOpacity
              key={card.cardNum}
              accessibilityRole="radio"
              accessibilityState={{checked: isChosen}}
              style={styles.card}
              onPress={() => choices.put({card: isChosen ? undefined : card})}
            >
              <UIImageBackGround
                resizeMode="stretch"
                source={isChosen ? chosenGround : ground}
                style={styles.ground}
              >
                <UIImage accessibilityLabel={card.cardType} source={badge} style={styles.badge} />
                <View style={styles.line}>
                  <Text style={[styles.strong, ink]}>{card.discountTitle}</Text>
                  <Text style={[styles.strong, ink]}>￥{card.salePrice}</Text>
                </View>
                <View style={styles.line}>
                  <Text style={[look.hint, styles.tips]}>{card.subTips}</Text>
                  <Text style={styles.old}>￥{card.orgPrice}</Text>
                </View>
              </UIImageBackGround>
            </UITouchableOpacity>
          );
        })}
      </View>
    </UIImageBackGround>
  );
};

const styles = StyleSheet.create({
  offer: {gap: 8, padding: 14, backgroundColor: colour.text},
  head: {flexDirection: 'row', alignItems: 'center'},
  title: {flex: 1, color: Constant.color_white},
  rules: {width: 56, height: 18},
  note: {...look.hint, color: Constant.color_white},
  cards: {flexDirection: 'row', gap: 8},
  card: {flex: 1},
  ground: {flexGrow: 1, gap: 4, padding: 8, borderRadius: 8, backgroundColor: colour.card},
  badge: {width: 34, height: 15},
  line: {flexDirection: 'row', justifyContent: 'space-between', gap: 4},
  strong: {fontSize: 14, fontWeight: 'bold'},
  tips: {flexShrink: 1},
  old: {...look.hint, textDecorationLine: 'line-through'},
});
