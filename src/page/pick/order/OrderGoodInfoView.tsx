import {StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIImage} from '../../widget/picture/UIImage';
import {RouteLine} from '../../widget/RouteLine';
import {ReqQueryOrderInfoToDelistPage} from '../amount/amountRequests';
import {useForm} from '../form/FormContext';

const cut = (place: string) => (place.length > 6 ? `${place.slice(0, 7)}...` : place);

/** From where to where, and what. */
export const OrderGoodInfoView = ({isLingDanShow = false}: {isLingDanShow?: boolean}) => {
  const {order} = useForm();
  const {orderId, start, end} = order;
  const info = useAnswer(Boolean(orderId) && new ReqQueryOrderInfoToDelistPage({orderId}));
  return (
    <View style={styles.card}>
      <RouteLine end={cut(end)} start={cut(start)} />
      {info?.goodsDescription ? <Text style={look.label}>{info.goodsDescription}</Text> : null}
      {isLingDanShow && <UIImage source="icon_lindan" style={styles.carpool} />}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginHorizontal: 10,
    marginVertical: 8,
    padding: 14,
    borderRadius: 8,
    backgroundColor: colour.card,
  },
  carpool: {position: 'absolute', top: 0, right: 0, width: 34, height: 18},
});
