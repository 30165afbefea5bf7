/*
 * Shows the chosen regions as chips that can be removed, with a tile that opens the host's city
 * picker. The component keeps no selection of its own: `selectItems` comes from the parent, and
 * both adding and removing hand a complete new list to `onSelect`. The change is visible once the
 * parent passes that list back in.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {reportError} from '../../../core/errorReport';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {mapList} from '../../../core/utils/objectMapper';
import {SafeJson} from '../../../core/utils/SafeJson';
import {keysOf} from '../../../core/utils/keysOf';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {CityInfo} from '../../widget/region/CityInfo';
import {innermostName} from '../../widget/region/regionNames';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface GoodsSourceSelectViewProps {
  title: string;
  subTitle?: string;
  required?: boolean;
  /**
   * At the default of 3 the add tile shows with 0, 1 or 2 regions and goes at 3; removing one
   * brings it back.
   */
  maxSelectNum?: number;
  selectItems: CityInfo[];
  /**
   * Receives the whole new list, not the region that was added or removed, so the parent can
   * replace its value with it.
   */
  onSelect: (regions: CityInfo[]) => void;
}

/** A few regions, which the user chooses in the host's picker. */
export const GoodsSourceSelectView = ({
  title,
  subTitle,
  required = false,
  maxSelectNum = 3,
  selectItems,
  onSelect,
}: GoodsSourceSelectViewProps) => {
  const add = async () => {
    // The current choice travels as JSON text and the answer comes back the same way, which is why
    // it is parsed and mapped to `CityInfo` again. The answer replaces the list and is not
    // appended to it.
    const answer = await RouterUtils.skipRouter<{selectCities?: string} | null>(RouterUrl.SelectCityPage, {
      title,
      selectCities: JSON.stringify(selectItems),
    });
    // Without a list the user has chosen nothing else.
    if (answer?.selectCities) onSelect(mapList(CityInfo, SafeJson.parseArray(answer.selectCities)));
  };

  // Regions are compared by their JSON text, so equal content matches even between different
  // objects. Entries with identical content would all go together, and the order of the properties
  // counts.
  const remove = (region: CityInfo) =>
    onSelect(selectItems.filter(each => JSON.stringify(each) !== JSON.stringify(region)));

  // The keys are looked up by position in the loop below, so they have to be made from the same
  // list in the same order.
  const keys = keysOf(selectItems);
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        {required && <Text style={look.star}>*</Text>}
        <Text style={look.text}>{title}</Text>
        {subTitle ? <Text style={look.hint}>{subTitle}</Text> : null}
      </View>
      <View style={[styles.row, styles.regions]}>
        {selectItems.map((region, place) => (
          <View key={keys[place]} style={styles.chip}>
            <Text style={styles.name}>{innermostName(region)}</Text>
            <UITouchableOpacity
              accessibilityLabel={`删除${innermostName(region)}`}
              hitSlop={8}
              style={styles.remove}
              onPress={() => remove(region)}
            >
              <UIImage source="icon_close" style={styles.removeIcon} />
            </UITouchableOpacity>
          </View>
        ))}
        {selectItems.length < maxSelectNum && (
          <UITouchableOpacity
            accessibilityLabel={title}
            style={[styles.chip, styles.add]}
            onPress={() => void add().catch(reportError)}
          >
            <UIImage source="icon_add" style={styles.addIcon} />
          </UITouchableOpacity>
        )}
      </View>
    </View>
  );
};

/**
 * `regions` comes after `row` in the style array, so its gap of 14 overrides the 4. The remove
 * button sticks out 8 beyond its chip, which leaves 6 to the neighbour.
 */
const styles = StyleSheet.create({
  section: {gap: 12, paddingHorizontal: 14, paddingVertical: 10},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4},
  regions: {gap: 14},
  chip: {
    minWidth: 84,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: colour.action,
  },
  name: {...look.text, color: Constant.color_white},
  remove: {
    position: 'absolute',
    top: -8,
    right: -8,
    padding: 4,
    borderRadius: 10,
    backgroundColor: colour.card,
  },
  removeIcon: {width: 12, height: 12},
  add: {backgroundColor: colour.box},
  addIcon: {width: 16, height: 16},
});
