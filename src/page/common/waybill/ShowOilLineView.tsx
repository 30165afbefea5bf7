/*
 * Shows a banner about fuel stations along the order's route, with a link to the host's map. A tap
 * loads the order's coordinates, hands them to the host as JSON and reports the click. Nothing is
 * loaded before the tap.
 */
import {StyleSheet, Text, View} from 'react-native';
import {DP} from '../../../core/device/screen';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {load} from '../../widget/page/exchange';
import {UIDotLine} from '../../widget/UIDotLine';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {ReqOrderCoordinate} from './ReqOrderCoordinate';
import {colour, look} from '../../widget/look';

/**
 * A refused request yields no route: the map stays closed, but the click is still reported, after
 * the answer. The record is passed on whole, because the host reads more fields than
 * OrderCoordinate declares.
 */
const openMap = async (orderId?: string) => {
  const route = await load(undefined, new ReqOrderCoordinate({orderId}));
  if (route) Method.openOilMapDetailActivity(JSON.stringify(route));
  onEvent({pageId: 'qdy', tableId: 'qdy_hzyz_djck', requestParam: {orderid: orderId}});
};

/** Offers the map of the order's routes past the platform's fuel stations. */
export const ShowOilLineView = ({orderId}: {orderId?: string}) => (
  <View>
    <UIDotLine style={styles.line} />
    <View style={styles.row}>
      <UIImage source="oil_orange_bg" style={styles.picture} />
      <Text style={styles.text}>
        本单平台为您规划了<Text style={styles.count}>3</Text>条线路，经过若干个合作油站。
      </Text>
      <UITouchableOpacity hitSlop={10} style={styles.link} onPress={() => openMap(orderId)}>
        <Text style={look.link}>点击查看 &gt;</Text>
      </UITouchableOpacity>
    </View>
  </View>
);

/**
 * The text takes the width that picture and link leave over. The link sits at the bottom of the
 * row, raised a little by its padding.
 */
const styles = StyleSheet.create({
  line: {width: '100%', opacity: 0.4},
  row: {height: 60, flexDirection: 'row', alignItems: 'center'},
  picture: {width: DP(84), height: DP(84)},
  text: {...look.text, flex: 1, marginLeft: 8},
  count: {color: colour.waiting},
  link: {alignSelf: 'flex-end', marginLeft: 8, paddingBottom: 6},
});
