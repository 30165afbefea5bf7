/*
 * Fetches the loading and unloading places of an order and draws them as one vertical route, with
 * a badge for each stop and a dashed line between neighbours. The two lists of the answer are
 * joined into one, and each entry carries its own word and colours, so the drawing needs no
 * further distinction between them.
 */
import {StyleSheet, Text, View} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {colour, look} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';
import {useForm} from '../form/FormContext';
import {OrderCard} from './OrderCard';

class Stop {
  addrPro = '';
  addrCity = '';
  addrDis = '';
  addrPlace = '';
}

class OrderMulitAddressInfo {
  /**
   * Types are gone at run time, so the classes of the list entries are named here as values.
   */
  static nested = {despatchAddressList: Stop, deliverAddressList: Stop};
  despatchAddressList: Stop[] = [];
  deliverAddressList: Stop[] = [];
}

class RspQueryMultiSourceAddress extends ResultData {
  static nested = {orderMultiAllAddressDetailDto: OrderMulitAddressInfo};
  goodsDescription = '';
  orderMultiAllAddressDetailDto = new OrderMulitAddressInfo();
}

class ReqQueryMultiSourceAddress extends service(
  'oms-app/order/source/querySourceInfoToDelistPage',
  {orderId: text},
  RspQueryMultiSourceAddress,
) {}

const LOADING = {word: '装', color: colour.action, light: '#E8F0FF'};
const UNLOADING = {word: '卸', color: '#2BA471', light: '#E8F7EF'};

/**
 * A stop's own place text wins; otherwise province, city and district are strung together without
 * a separator.
 */
const placeOf = ({addrPlace, addrPro, addrCity, addrDis}: Stop) => addrPlace || addrPro + addrCity + addrDis;

/** The stops of an order that loads or unloads in several places. */
export const OrderGoodMultiInfoView = () => {
  const {orderId} = useForm().order;
  const info = useAnswer(Boolean(orderId) && new ReqQueryMultiSourceAddress({orderId}));
  // Before the answer both lists are empty, and the card shows just its hint.
  const {despatchAddressList = [], deliverAddressList = []} = info?.orderMultiAllAddressDetailDto ?? {};
  // All loading stops come before all unloading stops, each group in the order in which the server
  // lists it.
  const stops = [
    ...despatchAddressList.map(stop => ({stop, ...LOADING})),
    ...deliverAddressList.map(stop => ({stop, ...UNLOADING})),
  ];
  return (
    <OrderCard>
      {stops.map(({stop, word, color, light}, position) => {
        // The two ends of the route get a filled badge, those between a light one. With two
        // loading stops and one unloading stop, positions 0 and 2 are filled and 1 is light.
        const isEnd = position === 0 || position === stops.length - 1;
        return (
          <View key={position} style={styles.stop}>
            {position < stops.length - 1 && <View style={styles.line} />}
            <Text
              style={[
                styles.badge,
                {
                  borderColor: color,
                  backgroundColor: isEnd ? color : light,
                  color: isEnd ? colour.card : color,
                },
              ]}
            >
              {word}
            </Text>
            <Text numberOfLines={2} style={[look.text, styles.place]}>
              {placeOf(stop)}
            </Text>
          </View>
        );
      })}
      <Text style={look.hint}>
        <Text style={styles.notice}>页面发货顺序仅作参考，不作为实际发货依据，</Text>
        请合理规划，避免翻货、倒运产生额外费用
      </Text>
      {info?.goodsDescription ? (
        <Text numberOfLines={2} style={[look.box, look.label]}>
          {info.goodsDescription}
        </Text>
      ) : null}
    </OrderCard>
  );
};

/**
 * Shared by the badge and the line, which must change together: the line starts at the badge's
 * lower edge, 22, and runs down its middle, 11. The text height of 20 leaves room for two borders
 * of 1.
 */
const BADGE = 22;

/**
 * The line's bottom of -8 carries it across the gap of 8 that `OrderCard` puts between its rows;
 * if that gap changes, this has to follow.
 */
const styles = StyleSheet.create({
  stop: {flexDirection: 'row', gap: 10},
  line: {
    position: 'absolute',
    top: BADGE,
    bottom: -8,
    left: BADGE / 2,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: colour.line,
  },
  badge: {
    width: BADGE,
    height: BADGE,
    borderWidth: 1,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 13,
    lineHeight: BADGE - 2,
    textAlign: 'center',
  },
  place: {flex: 1, lineHeight: BADGE},
  notice: {color: colour.waiting},
});
