import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';

const DELETE = '删除';

const provinces = [...'京皖闽甘粤桂贵琼冀豫黑鄂湘吉苏辽蒙宁青鲁晋陕沪川津新云浙渝赣藏港澳台'];
// I and O would be taken for 1 and 0.
const characters = [...'1234567890ABCDEFGHJKLMNPQRSTUVWXYZ'];

/** How high the keyboard is at least. */
export const KEYBOARD_HEIGHT = 325;

interface SelctPlatesViewProps {
  /** For the first place of a plate. */
  hasProvinces: boolean;
  /** The plate of a trailer ends in "挂". */
  isTrailer: boolean;
  onItemClick: (key: string) => void;
  onDelete: () => void;
  onClose: () => void;
}

/** The keyboard for a plate number. */
export const SelctPlatesView = ({
  hasProvinces,
  isTrailer,
  onItemClick,
  onDelete,
  onClose,
}: SelctPlatesViewProps) => {
  const columns = hasProvinces ? 7 : 9;
  const keys = hasProvinces ? [...provinces, DELETE] : [...characters, ...(isTrailer ? ['挂'] : []), DELETE];
  return (
    <ModalFrame animation="slideUp" position="bottom">
      <View style={styles.sheet}>
        <View style={styles.head}>
          <Text accessibilityRole="button" style={[look.label, styles.end]} onPress={onClose}>
            取消
          </Text>
          <Text accessibilityRole="button" style={[look.link, styles.end]} onPress={onClose}>
            完成
          </Text>
        </View>
        <View style={styles.keys}>
          {keys.map(key => (
            <View key={key} style={{width: `${100 / columns}%`}}>
              {/* Not debounced: a plate is typed fast. */}
              <TouchableOpacity
                accessibilityLabel={key}
                accessibilityRole="button"
                style={[styles.key, key === DELETE && styles.delete]}
                onPress={() => (key === DELETE ? onDelete() : onItemClick(key))}
              >
                {key === DELETE ? (
                  <UIImage source="driver_peccancy_dialog_delete" style={styles.deleteIcon} />
                ) : (
                  <Text style={look.name}>{key}</Text>
                )}
              </TouchableOpacity>
            </View>
          ))}
        </View>
      </View>
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  sheet: {...look.sheet, minHeight: KEYBOARD_HEIGHT, paddingBottom: 20, backgroundColor: colour.page},
  head: {flexDirection: 'row', justifyContent: 'space-between', backgroundColor: colour.card},
  end: {paddingHorizontal: 20, paddingVertical: 14, fontSize: 16},
  keys: {flexDirection: 'row', flexWrap: 'wrap', padding: 4},
  key: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    margin: 3,
    borderRadius: 6,
    backgroundColor: colour.card,
  },
  delete: {backgroundColor: colour.line},
  deleteIcon: {width: 22, height: 18},
});
