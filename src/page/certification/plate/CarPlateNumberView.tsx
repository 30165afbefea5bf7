import {type ReactNode, useState} from 'react';
import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {KEYBOARD_HEIGHT, SelctPlatesView} from './SelctPlatesView';

interface CarPlateNumberViewProps {
  plateNumber?: string;
  /** It has 7 places, and ends in "挂". */
  isTrailer?: boolean;
  /** Why the check refused it. */
  error?: string;
  /** Between the title and the cells. */
  note?: ReactNode;
  /** Gets the plate once the keyboard is closed. */
  onComplete: (plateNumber: string) => void;
  /** How much of the screen the keyboard covers. */
  onLayout: (height: number) => void;
}

const USUAL = 7;
const NEW_ENERGY = 8;

const cellsOf = (plate: string, count: number) =>
  Array.from({length: count}, (_cell, place) => plate[place] ?? '');

const placesOf = (plate: string, isTrailer: boolean) =>
  isTrailer || plate.length === USUAL ? USUAL : NEW_ENERGY;

/** The plate number of a vehicle: a cell for each place, and a keyboard that has only what may stand there. */
export const CarPlateNumberView = ({
  plateNumber = '',
  isTrailer = false,
  error,
  note,
  onComplete,
  onLayout,
}: CarPlateNumberViewProps) => {
  const [given, setGiven] = useState(plateNumber);
  const [cells, setCells] = useState(() => cellsOf(plateNumber, placesOf(plateNumber, isTrailer)));
  const [selected, setSelected] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const [isTyped, setTyped] = useState(false);

  // What is read from a picture meanwhile must not change the cells under the user's finger.
  if (given !== plateNumber && !isOpen) {
    setGiven(plateNumber);
    if (cells.join('') !== plateNumber) setCells(cellsOf(plateNumber, placesOf(plateNumber, isTrailer)));
  }

  const open = (place: number) => {
    onLayout(KEYBOARD_HEIGHT);
    setSelected(place);
    setTyped(false);
    setOpen(true);
  };
  const close = () => {
    setOpen(false);
    onLayout(0);
    if (!isTyped) return;
    const plate = cells.join('');
    // A gap closes up, as it does in what goes out.
    setCells(cellsOf(plate, placesOf(plate, isTrailer)));
    onComplete(plate);
  };
  const write = (key: string, next: number) => {
    setCells(cells.map((cell, place) => (place === selected ? key : cell)));
    setSelected(Math.min(Math.max(next, 0), cells.length - 1));
    setTyped(true);
  };
  const toggle = () => {
    const next = cellsOf(cells.join(''), cells.length === USUAL ? NEW_ENERGY : USUAL);
    setCells(next);
    // Most plates stay as they are, and an empty one is still to be read from the picture.
    if (next.join('') !== plateNumber) onComplete(next.join(''));
  };

  const hasNewEnergyCell = !isTrailer && cells.length === NEW_ENERGY;
  return (
    <View style={styles.field}>
      <View style={styles.head}>
        <Text style={styles.title}>
          {LanguageType.getTxt('车牌号')}
          <Text style={look.star}>*</Text>
        </Text>
        {!isTrailer && (
          <UITouchableOpacity style={styles.toggle} onPress={toggle}>
            <UIImage source="icon_change_cartype" style={styles.toggleIcon} />
            <Text style={look.link}>{hasNewEnergyCell ? '切换为非新能源车' : '切换为新能源车'}</Text>
          </UITouchableOpacity>
        )}
      </View>
      {note}
      {error ? <Text style={styles.error}>{error}</Text> : null}
      <View style={styles.cells}>
        {cells.map((cell, place) => {
          const isNewEnergy = hasNewEnergyCell && place === NEW_ENERGY - 1;
          return (
            <TouchableOpacity
              key={place}
              accessibilityLabel={`车牌号第${place + 1}位`}
              accessibilityRole="button"
              accessibilityValue={{text: cell}}
              style={[
                styles.cell,
                Boolean(cell) && styles.filled,
                isNewEnergy && styles.newEnergy,
                isOpen && place === selected && styles.selected,
              ]}
              onPress={() => open(place)}
            >
              {isNewEnergy && <Text style={styles.badge}>新能源</Text>}
              <Text style={cell ? look.name : look.hint}>{cell || (place === 0 ? '省' : '')}</Text>
            </TouchableOpacity>
          );
        })}
      </View>
      {isOpen && (
        <SelctPlatesView
          hasProvinces={selected === 0}
          isTrailer={isTrailer}
          onClose={close}
          onDelete={() => write('', selected - 1)}
          onItemClick={key => write(key, selected + 1)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  field: {gap: 10, padding: 14, backgroundColor: colour.card},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {fontSize: 16, color: colour.text},
  toggle: {flexDirection: 'row', alignItems: 'center', gap: 5},
  toggleIcon: {width: 14, height: 14},
  error: {...look.text, color: colour.refused},
  cells: {flexDirection: 'row', gap: 5, paddingTop: 4},
  cell: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colour.line,
  },
  filled: {borderColor: colour.label},
  newEnergy: {borderStyle: 'dashed', borderColor: colour.done},
  selected: {borderColor: colour.action, borderBottomWidth: 3},
  badge: {
    position: 'absolute',
    top: -8,
    // Wider than a cell on a narrow phone.
    left: -4,
    right: -4,
    textAlign: 'center',
    fontSize: 9,
    color: colour.done,
    backgroundColor: colour.card,
  },
});
