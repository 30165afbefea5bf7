import {ScrollView, StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {ChargeRow} from './ChargeRow';
import {type Charge, MATERIAL_FEES, SERVICE_FEES} from './stationRequests';

const kinds = [
  {kind: SERVICE_FEES, title: '服务费'},
  {kind: MATERIAL_FEES, title: '材料费'},
];

interface StationChargesProps {
  kind: string;
  charges?: Charge[];
  onChoose: (kind: string) => void;
  onMore: () => void;
}

/** The first of what a station charges, by kind. */
export const StationCharges = ({kind, charges = [], onChoose, onMore}: StationChargesProps) => (
  <>
    <View style={styles.kinds}>
      {kinds.map(({kind: each, title}) => (
        <TouchableOpacity
          key={each}
          accessibilityRole="tab"
          accessibilityState={{selected: each === kind}}
          style={[styles.kind, each === kind && styles.chosen]}
          onPress={() => onChoose(each)}
        >
          <Text style={[styles.title, each === kind && styles.chosenTitle]}>{title}</Text>
        </TouchableOpacity>
      ))}
    </View>
    <ScrollView>
      {charges.map((charge, position) => (
        <ChargeRow key={position} charge={charge} isMaterial={kind === MATERIAL_FEES} />
      ))}
      <UITouchableOpacity style={styles.more} onPress={onMore}>
        <Text style={styles.moreText}>查看更多维修收费标准</Text>
        <Text style={styles.moreText}> &gt;</Text>
      </UITouchableOpacity>
    </ScrollView>
  </>
);

const styles = StyleSheet.create({
  kinds: {
    flexDirection: 'row',
    margin: 14,
    marginBottom: 4,
    padding: 3,
    borderRadius: 6,
    backgroundColor: Constant.color_f3f3f3,
  },
  kind: {flex: 1, minHeight: 38, alignItems: 'center', justifyContent: 'center', borderRadius: 5},
  chosen: {backgroundColor: Constant.color_5086fc},
  title: {fontSize: 14, color: Constant.color_66666},
  chosenTitle: {color: Constant.color_white},
  more: {minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  moreText: {fontSize: 13, color: Constant.color_5086fc},
});
