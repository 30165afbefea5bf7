import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {mapTo} from '../../../core/utils/objectMapper';
import {MarkedText} from '../../common/antiFraud/MarkedText';
import {Card} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {EShipmentsSuccess, type ShipZeroInfo} from '../form/deliverRequests';
import {HighCargoMoneyFlagDilaog} from './HighCargoMoneyFlagDilaog';
import {FraudTips, Liability, StageBar} from './tips';

interface CarpoolOutcome {
  shipmentsSuccess?: object;
  endAddress?: string;
  highCargoMoneyFlag?: string;
  cargoMoney?: string;
}

/** Which of the orders that share a vehicle are on their way. */
export class ShipZeroSuccessPage extends BaseCommPage<{isGuiding: boolean}> {
  params = this.getParams<CarpoolOutcome>();
  state = {isGuiding: this.params.highCargoMoneyFlag === '1'};

  private readonly outcome = mapTo(EShipmentsSuccess, this.params.shipmentsSuccess ?? {});

  render() {
    const {successList, failList = [], totalWeightOfUnit1, totalWeightOfUnit2} = this.outcome;
    return (
      <PageFrame page={this} title={LanguageType.getTxt('确认发货')}>
        <ScrollView contentContainerStyle={styles.content}>
          <StageBar done="确认发货" />
          <View style={styles.card}>
            <Liability {...this.params} />
            <UIImage source="icon_success_title" style={styles.title} />
            <FraudTips endAddress={this.params.endAddress} />
            <UIImage source="order_success_icon" style={styles.picture} />
          </View>
          {successList && (
            <MarkedText
              markStyle={styles.action}
              style={styles.total}
              text={`成功发货*${successList.length}*单 *${totalWeightOfUnit1}*吨 *${totalWeightOfUnit2}*方`}
            />
          )}
          {successList?.map(order => (
            <OrderCard key={order.orderId} order={order} stamp="order_shipment_success" />
          ))}
          {failList.map(order => (
            <OrderCard key={order.orderId} order={order} stamp="order_shipment_fail">
              <Text style={styles.reason}>{`原因：${order.message}`}</Text>
            </OrderCard>
          ))}
        </ScrollView>
        {this.state.isGuiding && (
          <HighCargoMoneyFlagDilaog onClose={() => this.setState({isGuiding: false})} />
        )}
      </PageFrame>
    );
  }
}

interface OrderCardProps {
  order: ShipZeroInfo;
  stamp: string;
  children?: ReactNode;
}

const OrderCard = ({order, stamp, children}: OrderCardProps) => (
  <Card style={styles.order}>
    <Text style={look.name}>{`运单编号 ${order.orderId}`}</Text>
    {/* The service names the two ends the other way round. */}
    <End icon="icon_start_new" place={`${order.deliverCity} ${order.deliverDis}`} />
    <End icon="icon_end_new" place={`${order.despatchCity} ${order.despatchDis}`} />
    {children}
    <UIImage source={stamp} style={styles.stamp} />
  </Card>
);

const End = ({icon, place}: {icon: string; place: string}) => (
  <View style={styles.end}>
    <UIImage source={icon} style={styles.icon} />
    <Text numberOfLines={1} style={look.text}>
      {place}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  content: {paddingBottom: 20},
  card: {gap: 12, marginTop: 8, padding: 14, backgroundColor: colour.card},
  title: {alignSelf: 'center', width: 160, height: 30},
  picture: {alignSelf: 'center', width: 200, height: 150},
  total: {...look.text, marginTop: 12, textAlign: 'center'},
  action: {color: colour.action},
  order: {gap: 8, padding: 14},
  end: {flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 80},
  icon: {width: 18, height: 18},
  stamp: {position: 'absolute', top: 14, right: 14, width: 70, height: 70},
  reason: {...look.box, color: colour.refused, backgroundColor: colour.warned},
});
