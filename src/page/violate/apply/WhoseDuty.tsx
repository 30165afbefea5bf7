/*
 * Draws the two sides as a pair of cards, with the user's own side ticked as liable and the other
 * greyed. Both states are fixed in LiableSide, which takes no props and reports nothing.
 */
import {StyleSheet, Text, View} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {CheckMark} from '../../widget/CheckMark';
import {colour, look} from '../../widget/look';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';

interface WhoseDutyProps {
  label: string;
  isLiable: boolean;
  /**
   * Names the picture of the liable state. The other state adds '_un', so a new picture needs both
   * variants.
   */
  backgroundImage: string;
}

/** One of the two sides. Here it is settled who is liable: the card takes no tap. */
const WhoseDuty = ({label, isLiable, backgroundImage}: WhoseDutyProps) => (
  <UIImageBackGround
    resizeMode="stretch"
    source={isLiable ? backgroundImage : `${backgroundImage}_un`}
    style={styles.card}
  >
    <Text style={[look.name, !isLiable && styles.other]}>{label}</Text>
    <CheckMark checked={isLiable} />
  </UIImageBackGround>
);

export const LiableSide = () => (
  <View style={styles.row}>
    <WhoseDuty isLiable backgroundImage="order_violate_me" label="自己" />
    <WhoseDuty backgroundImage="order_violate_ta" isLiable={false} label="对方" />
  </View>
);

/**
 * On a screen 400 wide a card measures 180 by 66.6, and the row puts the space left over between
 * the two.
 */
const WIDTH = gScreen_width * 0.45;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between'},
  card: {
    width: WIDTH,
    height: WIDTH * 0.37,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    paddingRight: 14,
  },
  other: {color: colour.hint},
});
