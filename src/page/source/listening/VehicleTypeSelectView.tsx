/*
 * Shows the offered vehicle types as tiles that act as checkboxes, and works out the new selection
 * when one is pressed. It holds no state: the chosen names come in as a prop and each change goes
 * out through `onSelect`, so a tile changes its look only when the owner passes the new selection
 * back.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {Method} from '../../../core/Method';
import {keysOf} from '../../../core/utils/keysOf';
import {colour, look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {VehicleTypeDict} from './listeningRequests';

/** No restriction: it stands for every type, so no other one can be chosen beside it. */
export const ANY_TYPE = '不限';
/**
 * Checked only when a type is added: a longer stored selection is shown as it is and can still be
 * reduced.
 */
const MOST = 5;

interface VehicleTypeSelectViewProps {
  vehicleTypeList: VehicleTypeDict[];
  /** By their names, in the order in which they were chosen. Some may no longer be offered. */
  selectVehicleTypes: string[];
  /**
   * Gets the whole new selection as a new array, not just the type that was pressed.
   */
  onSelect: (types: string[]) => void;
}

export const VehicleTypeSelectView = ({
  vehicleTypeList,
  selectVehicleTypes: chosen,
  onSelect,
}: VehicleTypeSelectViewProps) => {
  // The order of the cases matters. `ANY_TYPE` comes first: it replaces whatever was chosen, and a
  // second press leaves nothing. While it is chosen, the other tiles do nothing. Taking a type off
  // comes before the limit, so a full selection can still be changed: with five chosen, pressing
  // one of them leaves four, while pressing a sixth only shows the toast.
  const turn = (type: string) => {
    if (type === ANY_TYPE) onSelect(chosen.includes(ANY_TYPE) ? [] : [ANY_TYPE]);
    else if (chosen.includes(ANY_TYPE)) return;
    else if (chosen.includes(type)) onSelect(chosen.filter(each => each !== type));
    else if (chosen.length < MOST) onSelect([...chosen, type]);
    else Method.showToast(`最多选择${MOST}种车型`);
  };

  const keys = keysOf(vehicleTypeList, ({value}) => value);
  return (
    <View style={styles.types}>
      {vehicleTypeList.map(({value}, place) => {
        const isChosen = chosen.includes(value);
        return (
          <UITouchableOpacity
            key={keys[place]}
            accessibilityRole="checkbox"
            accessibilityState={{checked: isChosen}}
            style={[styles.type, isChosen && styles.chosen]}
            onPress={() => turn(value)}
          >
            <Text style={[look.label, styles.name, isChosen && styles.chosenName]}>{value}</Text>
          </UITouchableOpacity>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  types: {flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 14, paddingBottom: 14},
  type: {
    flexBasis: '30%',
    flexGrow: 1,
    // Also alone in the last row.
    maxWidth: '32%',
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 6,
    backgroundColor: colour.box,
  },
  chosen: {backgroundColor: colour.action},
  name: {textAlign: 'center'},
  chosenName: {color: Constant.color_white},
});
