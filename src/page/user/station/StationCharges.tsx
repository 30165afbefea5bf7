/*
 * Draws a tab for each kind of fee and below them the charges it is given, with a link to more
 * after the last row. It holds no state: the owner passes `kind` and `charges`, and a press on a
 * tab only reports back through `onChoose`. Nothing is filtered here, so the owner has to change
 * `charges` together with `kind`, or service fees would be drawn as materials.
 */
import {ScrollView, StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {ChargeRow} from './ChargeRow';
import {type Charge, MATERIAL_FEES, SERVICE_FEES} from './stationRequests';
import {colour, look} from '../../widget/look';

/**
 * Sets the order of the tabs. Each `kind` is also the React key, so it must stay unique.
 */
const kinds = [
  {kind: SERVICE_FEES, title: '服务费'},
  {kind: MATERIAL_FEES, title: '材料费'},
];

interface StationChargesProps {
  /**
   * Compared strictly, so it has to be the text "1" or "2" for a tab to be marked.
   */
  kind: string;
  /**
   * When absent it counts as empty: the tabs and the link still show.
   */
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
          <Text style={[look.label, each === kind && styles.chosenTitle]}>{title}</Text>
        </TouchableOpacity>
      ))}
    </View>
    <ScrollView>
      {charges.map((charge, position) => (
        <ChargeRow key={position} charge={charge} isMaterial={kind === MATERIAL_FEES} />
      ))}
      <UITouchableOpacity style={styles.more} onPress={onMore}>
        <Text style={look.link}>查看更多维修收费标准</Text>
        <Text style={look.link}> &gt;</Text>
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
    backgroundColor: colour.box,
  },
  kind: {flex: 1, minHeight: 38, alignItems: 'center', justifyContent: 'center', borderRadius: 5},
  chosen: {backgroundColor: colour.action},
  chosenTitle: {color: Constant.color_white},
  more: {minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
});
