import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import type {Charge} from './stationRequests';

/** What a station charges for one service, or for one material with its number and brand. */
export const ChargeRow = ({charge, isMaterial}: {charge: Charge; isMaterial: boolean}) => {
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
          <Text style={styles.fact}>图号：{patternCode}</Text>
          <Text style={styles.fact}>品牌名称：{brandName}</Text>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    gap: 4,
    marginHorizontal: 14,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: Constant.color_e3e3e3,
  },
  line: {flexDirection: 'row', gap: 10},
  name: {flex: 1, fontSize: 14, color: Constant.color_333333},
  price: {fontSize: 14, color: Constant.color_ff451c},
  fact: {fontSize: 12, color: Constant.color_999999},
});
