import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {colour, look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {useChoice, useForm} from '../form/FormContext';

/** Offers a discount card for a month or a year, to be bought with the pick. */
export const ShowPaySelectCardView = () => {
  const {choices} = useForm();
  const cards = useChoice('cards');
  const chosen = useChoice('card');
  if (cards?.discountCardFlag !== '1' || cards.discountCardUseFlag === '1') return null;
  const openRules = () =>
    Method.openWebNoTitle(
      webPage('h5_inner', `hyActivityRule?activityId=${cards.activityId ?? ''}`, http.url()),
    );
  return (
    <View style={styles.offer}>
      <View style={styles.head}>
        <Text style={[look.name, styles.title]}>衡远折扣卡</Text>
        <UITouchableOpacity accessibilityLabel="活动规则" hitSlop={10} onPress={openRules}>
          <Text style={look.link}>活动规则</Text>
        </UITouchableOpacity>
      </View>
      <Text style={look.hint}>有效期内货物保障和预付服务费立享折扣，无次数限制</Text>
      {cards.discountCardArray?.map(card => {
        const isChosen = card.cardNum === chosen?.cardNum;
        return (
          <UITouchableOpacity
            key={card.cardNum}
            accessibilityRole="radio"
            accessibilityState={{checked: isChosen}}
            style={[styles.card, isChosen && styles.chosen]}
            onPress={() => choices.put({card: isChosen ? undefined : card})}
          >
            <View style={styles.texts}>
              <Text style={look.name}>
                {card.cardType} {card.discountTitle}
              </Text>
              <Text style={look.hint}>{card.subTips}</Text>
            </View>
            <View>
              <Text style={look.amount}>￥{card.salePrice}</Text>
              <Text style={styles.old}>￥{card.orgPrice}</Text>
            </View>
          </UITouchableOpacity>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  offer: {gap: 8, padding: 14, backgroundColor: colour.card},
  head: {flexDirection: 'row', alignItems: 'center'},
  title: {flex: 1},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colour.line,
  },
  chosen: {borderColor: colour.action, backgroundColor: colour.chosen},
  texts: {flex: 1, gap: 4},
  old: {...look.hint, textDecorationLine: 'line-through'},
});
