/*
 * Opens the region picker for a single choice or for up to three. Both variants read the same city
 * list and write to the same chosen array, whose names are joined with commas below the buttons.
 * Which picker is mounted depends on one state value, and closing resets it.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {mapList} from '../../../../../src/core/utils/objectMapper';
import {UIButton} from '../../../../../src/page/widget/UIButton';
import type {CityInfo} from '../../../../../src/page/widget/region/CityInfo';
import {ECity} from '../../../../../src/page/widget/region/ECity';
import {choiceName} from '../../../../../src/page/widget/region/regionNames';
import {UISelectCityView} from '../../../../../src/page/widget/region/UISelectCityView';
import {regions} from '../../../../backEnd/regions';
import type {WidgetExample} from '../../WidgetExample';

/**
 * The whole region list is mapped once at module load rather than at each render.
 */
const cityList = mapList(ECity, regions);

const Example = () => {
  const [shown, setShown] = useState<'one' | 'several'>();
  // An array in both modes. Only the picker for several gets it back as selectedCityList, so that
  // one opens with whatever was chosen last, even through the other button.
  const [chosen, setChosen] = useState<CityInfo[]>([]);
  // As setChosen is passed directly, a selection replaces the former one instead of adding to it.
  const common = {cityList, onSelect: setChosen, onClose: () => setShown(undefined)};
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 15}}>
      <UIButton text="one" width="48%" onPress={() => setShown('one')} />
      <UIButton text="several" width="48%" onPress={() => setShown('several')} />
      <Text>{chosen.map(choiceName).join(',')}</Text>
      {shown === 'one' && <UISelectCityView {...common} selectMode={0} style={{marginTop: 45}} />}
      {shown === 'several' && (
        <UISelectCityView
          {...common}
          selectMode={1}
          maxSelectNum={3}
          showDestinationView
          showOkButton
          selectedCityList={chosen}
        />
      )}
    </View>
  );
};

export const example: WidgetExample = {title: 'UISelectCityView', render: Example};
