import {StyleSheet} from 'react-native';
import {http} from '../../../core/http/http';
import {colour} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';

/** For goods that need a permit on the road. */
export const BULKY = '您正在确认发货大件货物运单，请在卸货前上传《超限运输车辆通行证》，否则将影响运单结算';

/** A protection that was bought when the order was picked. */
export const BoughtProtection = ({fee}: {fee: string}) => (
  <Notice text={`温馨提示：此单已购买保障服务，预计扣除${fee}元货物保障服务费`} />
);

/** Stands above the protections that are on offer. */
export const ProtectionBanner = () => (
  <UIImage resizeMode="cover" source={http.imagUrl(pictures.protectionBanner)} style={styles.banner} />
);

const styles = StyleSheet.create({banner: {width: '100%', height: 50, backgroundColor: colour.chosen}});
