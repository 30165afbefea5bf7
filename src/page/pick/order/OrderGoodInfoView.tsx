/*
 * Shows the route and the goods of the order in the form. The route comes from the form's own
 * order, so it is there at once, while `OrderGoodInfoView` fetches the description and passes it
 * to `GoodsCard`. Callers that have a description of their own can use `GoodsCard` directly and
 * add rows as children.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import {look} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIImage} from '../../widget/picture/UIImage';
import {RouteLine} from '../../widget/RouteLine';
import {ReqQueryOrderInfoToDelistPage} from '../amount/amountRequests';
import {useForm} from '../form/FormContext';
import {OrderCard} from './OrderCard';

interface GoodsCardProps {
  description?: string;
  /** How many characters of a place are shown before it is cut. */
  most?: number;
  children?: ReactNode;
}

/** From where to where, and what. */
export const GoodsCard = ({description, most = 6, children}: GoodsCardProps) => {
  const {start, end} = useForm().order;
  const cut = (place: string) => (place.length > most ? `${place.slice(0, most + 1)}...` : place);
  return (
    <OrderCard>
      <RouteLine end={cut(end)} start={cut(start)} />
      {description ? <Text style={look.label}>{description}</Text> : null}
      {children}
    </OrderCard>
  );
};

export const OrderGoodInfoView = ({isLingDanShow = false}: {isLingDanShow?: boolean}) => {
  const {orderId} = useForm().order;
  // Without an order id, false is passed instead of a request. Until an answer is there, the card
  // simply has no description line.
  const info = useAnswer(Boolean(orderId) && new ReqQueryOrderInfoToDelistPage({orderId}));
  return (
    <GoodsCard description={info?.goodsDescription}>
      {isLingDanShow && <UIImage source="icon_lindan" style={styles.carpool} />}
    </GoodsCard>
  );
};

const styles = StyleSheet.create({
  carpool: {position: 'absolute', top: 0, right: 0, width: 34, height: 18},
});
