/*
 * Shows check boxes in three set-ups. The first two get no handler from Example, while the third
 * is driven from outside by a flag.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {UICheckBox} from '../../../../../src/page/widget/form/UICheckBox';
import {UITouchableOpacity} from '../../../../../src/page/widget/UITouchableOpacity';
import type {WidgetExample} from '../../WidgetExample';

const Example = () => {
  // The third box shows the opposite of this flag: it starts unchecked, and a press makes the flag
  // false and checks it. The flag changes only in the touchable around the box, whose own enable
  // is off.
  const [needed, setNeeded] = useState(true);
  return (
    <View style={{flexDirection: 'row', gap: 20, marginTop: 30, paddingHorizontal: 15}}>
      <UICheckBox setBubble label="我已阅读" />
      <UICheckBox checked label={LanguageType.getTxt('需要')} size={18} />
      <UITouchableOpacity onPress={() => setNeeded(!needed)}>
        <UICheckBox checked={!needed} enable={false} label={LanguageType.getTxt('不需要')} size={16} />
      </UITouchableOpacity>
    </View>
  );
};

export const example: WidgetExample = {title: 'UICheckBox', render: Example};
