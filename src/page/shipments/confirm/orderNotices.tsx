import {Notice} from '../../widget/Notice';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';

/** For goods that need a permit on the road. */
export const BULKY = '您正在确认发货大件货物运单，请在卸货前上传《超限运输车辆通行证》，否则将影响运单结算';

/** The protection that was bought when the order was picked, if any. */
export const BoughtProtection = ({order}: {order: ShipmentsEGoodInfoRsp}) =>
  order.orderPolicyFlag === '1' && (
    <Notice text={`温馨提示：此单已购买保障服务，预计扣除${order.orderPolicyMoney}元货物保障服务费`} />
  );
