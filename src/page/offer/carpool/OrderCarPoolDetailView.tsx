import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, texts} from '../../../core/http/service';
import {UserType} from '../../common/login/UserType';
import {EVehicle} from '../../common/pick/EVehicle';
import {Card} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {useAsked} from '../../widget/page/useAsked';
import {RouteLine} from '../../widget/RouteLine';
import {usePickCheck, useChoice, useForm} from '../../pick/form/FormContext';

class CarpoolOrder {
  /** How it was taken. */
  delistTypeStr = '';
  despatchCity = '';
  despatchDis = '';
  deliverCity = '';
  deliverDis = '';
  goodsDescription = '';
}

class ECarrierOrderCarpooling extends ResultData {
  static nested = {carrierOrderCarpoolingList: CarpoolOrder};

  /** '': the driver carries no such order yet. */
  vehicleId = '';
  plateNumber = '';
  fuelTypeStr = '';
  carpoolingTitle = '';
  carrierOrderCarpoolingList: CarpoolOrder[] = [];

  getVehicle() {
    const {vehicleId, plateNumber, fuelTypeStr: fuelType} = this;
    if (!vehicleId) return undefined;
    return Object.assign(new EVehicle(), {
      vehicleId,
      plateNumber,
      fuelType,
      examineType: '1',
      examineNewType: '4',
    });
  }
}

/** The carpool orders of a driver, or of the user himself. */
class ReqCarrierOrderCarpooling extends service(
  'oms-app/carrier/common/queryCarrierOrderCarpooling',
  texts('driverUserId'),
  ECarrierOrderCarpooling,
) {}

/** How long a press waits for the other orders before it asks for them itself. */
const PATIENCE_MS = 3000;

/** The orders with which this one will share its vehicle. When there are any, that vehicle is the one for this order. */
export const OrderCarPoolDetailView = () => {
  const form = useForm();
  const {choices, fire} = form;
  const driver = useChoice('driver');
  const driverUserId = driver?.getCarrierId();
  const isKnown = Boolean(driverUserId) || UserType.isCarrier();
  const {latest: others, isMissing, ask} = useAsked(isKnown && new ReqCarrierOrderCarpooling({driverUserId}));
  const isAwaited = isKnown && !others && !isMissing;

  usePickCheck('vehicle', async (_pick, run) => {
    if (!isKnown) return true;
    const found = await ask(run);
    if (!found) return false;
    // The vehicle of the other orders takes the place of the one that the user has chosen.
    return Boolean(others) || !found.vehicleId || run.refuse('拼车车辆信息已更新，请确认后重新提交');
  });

  // A press waits for the vehicle, as it does for the driver with whom it comes.
  useEffect(() => {
    if (!isAwaited) return undefined;
    let end = () => {};
    form.choose('driver', new Promise(resolve => (end = () => resolve(true))));
    const giveUp = setTimeout(() => end(), PATIENCE_MS);
    return () => {
      clearTimeout(giveUp);
      end();
    };
  }, [driverUserId, form, isAwaited]);

  useEffect(() => {
    const vehicle = others?.getVehicle();
    if (!vehicle) return undefined;
    fire('event_order_lingdan_car', vehicle);
    // Another driver has another vehicle. If the same one is chosen again, the vehicle comes back.
    return () => choices.put({sharedVehicle: undefined, vehicle: undefined});
  }, [choices, driver, fire, others]);

  if (!others?.vehicleId) return null;
  const {carrierOrderCarpoolingList: orders, carpoolingTitle} = others;
  return (
    <>
      <Text style={styles.heading}>—— 您己成交的其他拼车单 ——</Text>
      <Card>
        <Text style={[look.text, look.line, styles.entry]}>
          <Text style={styles.count}>{orders.length}</Text>笔配货拼单|{carpoolingTitle}
        </Text>
        {orders.map((order, index) => (
          <View key={index} style={styles.entry}>
            <Text style={styles.kind}>
              {index + 1} {order.delistTypeStr}
            </Text>
            <RouteLine
              end={`${order.deliverCity}  ${order.deliverDis}`}
              start={`${order.despatchCity}  ${order.despatchDis}`}
            />
            <Text ellipsizeMode="middle" numberOfLines={1} style={look.label}>
              {order.goodsDescription}
            </Text>
          </View>
        ))}
      </Card>
    </>
  );
};

const styles = StyleSheet.create({
  heading: {...look.text, marginTop: 12, color: colour.waiting, textAlign: 'center'},
  entry: {gap: 6, marginHorizontal: 14, paddingVertical: 10},
  count: {...look.name, color: colour.waiting},
  kind: {...look.text, color: colour.done},
});
