/*
 * Draws one charge as a line with its name on the left and its price on the right, plus two hint
 * lines for a material. It keeps no state and leaves the choice between the two forms to its
 * caller through `isMaterial`.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {Charge} from './stationRequests';
import {colour, look} from '../../widget/look';

/** What a station charges for one service, or for one material with its number and brand. */
export const ChargeRow = ({charge, isMaterial}: {charge: Charge; isMaterial: boolean}) => {
  // Price and unit are joined as they come, without rounding: '680.00' and '次' give 680.00元/次.
  const {serviceName, transportPrice, unitDesc, patternCode, brandName} = charge;
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text style={styles.name}>{serviceName}</Text>
        <Text style={styles.price}>
          {transportPrice}元/{unitDesc}
        </Text>
      </View>
      {isMaterial && (
        <>
          <Text style={look.hint}>图号：{patternCode}</Text>
          <Text style={look.hint}>品牌名称：{brandName}</Text>
        </>
      )}
    </View>
  );
};

/**
 * The name takes the free width, so a long one wraps and the price keeps its place at the right.
 */
const styles = StyleSheet.create({
  row: {
    gap: 4,
    marginHorizontal: 14,
    paddingVertical: 12,
    ...look.line,
  },
  line: {flexDirection: 'row', gap: 10},
  name: {...look.text, flex: 1},
  price: {...look.text, color: colour.refused},
});
