import {Notice} from '../../widget/Notice';

/** For goods that need a permit on the road. */
export const BULKY = '您正在确认发货大件货物运单，请在卸货前上传《超限运输车辆通行证》，否则将影响运单结算';

/** A protection that was bought when the order was picked. */
export const BoughtProtection = ({fee}: {fee: string}) => (
  <Notice text={`温馨提示：此单已购买保障服务，预计扣除${fee}元货物保障服务费`} />
);
