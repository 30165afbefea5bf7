import {useContext} from 'react';
import {FlatList, StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {gScreen_width} from '../../../core/device/screen';
import {keysOf} from '../../../core/utils/keysOf';
import {UIImage} from '../picture/UIImage';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {colour, look} from '../look';
import {FormPlacesContext} from './FormPlace';

interface GridOption {
  label?: string;
  /** Greyed: shown, but not to be chosen. */
  disabled?: boolean;
  /** A picture that says more of it, such as a vehicle's state. */
  tag?: string;
  /** Says under the label what is wrong with it. */
  note?: string;
}

interface ChoiceGridProps {
  options: GridOption[];
  /** The label of the chosen one, or a list of several. */
  chosen?: string | string[];
  onChoose: (position: number) => void;
  /** For many options in a sheet or on a page of their own: it scrolls by itself and draws what shows. */
  scrolls?: boolean;
}

/** Short choices in three columns, such as plate numbers. */
export const ChoiceGrid = ({options, chosen = '', onChoose, scrolls = false}: ChoiceGridProps) => {
  const {forgive} = useContext(FormPlacesContext);
  const isChosen = (label = '') =>
    label !== '' && (Array.isArray(chosen) ? chosen.includes(label) : chosen === label);
  const keys = keysOf(options, ({label}) => label);
  const drawCell = (option: GridOption, position: number) => (
    <Cell
      key={keys[position]}
      {...option}
      isChosen={isChosen(option.label)}
      role={Array.isArray(chosen) ? 'checkbox' : 'radio'}
      onPress={() => {
        forgive();
        onChoose(position);
      }}
    />
  );
  return scrolls ? (
    <FlatList
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.grid}
      data={options}
      extraData={chosen}
      keyExtractor={(_option, position) => keys[position]}
      numColumns={COLUMNS}
      renderItem={({item, index}) => drawCell(item, index)}
      style={styles.list}
    />
  ) : (
    <View style={[styles.grid, styles.row]}>{options.map(drawCell)}</View>
  );
};

interface CellProps extends GridOption {
  isChosen: boolean;
  role: 'checkbox' | 'radio';
  onPress: () => void;
}

const Cell = ({label, disabled = false, tag, note, isChosen, role, onPress}: CellProps) => (
  <UITouchableOpacity
    accessibilityRole={role}
    accessibilityState={{checked: isChosen, disabled}}
    disabled={disabled}
    style={[
      styles.cell,
      Boolean(tag && note) && styles.tagged,
      isChosen && styles.chosen,
      disabled && styles.disabled,
    ]}
    onPress={onPress}
  >
    <Text style={[look.text, disabled && styles.disabledLabel]}>{label}</Text>
    {note ? <Text style={styles.note}>{note}</Text> : null}
    {tag ? <UIImage source={tag} style={[styles.tag, disabled ? styles.right : styles.left]} /> : null}
    {!disabled && (
      <UIImage
        source={isChosen ? 'base_choose_car_item_select' : 'base_choose_car_item_unselect'}
        style={styles.mark}
      />
    )}
  </UITouchableOpacity>
);

const COLUMNS = 3;
const GAP = 10;
const EDGE = 14;

const styles = StyleSheet.create({
  list: {flexGrow: 0, flexShrink: 1},
  grid: {gap: GAP, paddingVertical: GAP},
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: EDGE},
  cell: {
    width: Math.floor((gScreen_width - 2 * EDGE - (COLUMNS - 1) * GAP) / COLUMNS),
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Constant.color_cccccc,
    backgroundColor: colour.card,
  },
  // Over the label and the note, not on them.
  tagged: {paddingTop: 14},
  chosen: {borderColor: colour.action},
  disabled: {backgroundColor: Constant.color_cccccc},
  disabledLabel: {color: colour.label},
  note: {...look.hint, color: colour.waiting},
  tag: {position: 'absolute', top: 0, width: 30, height: 14},
  // A disabled option has no mark: then the tag takes its place at the right.
  right: {right: 0},
  left: {left: 0},
  // Small enough for a long plate number on a narrow phone.
  mark: {position: 'absolute', top: 1, right: 1, width: 12, height: 12},
});
