/*
 * Opens either of two choice sheets from two buttons: one that takes a single value, and one that
 * stays open while several are ticked. A single string of state says which sheet is mounted, so
 * the two are never up together, and the empty string means none. What was chosen is kept here and
 * not in the sheets, so it survives closing a sheet and opening it again.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {ChoiceSheet} from '../../../../../src/page/widget/form/ChoiceSheet';
import {UIButton} from '../../../../../src/page/widget/UIButton';
import type {WidgetExample} from '../../WidgetExample';

/**
 * Only the label goes through `getTxt`. The value stays the Chinese text, so `kind` is the same in
 * whatever language the label is shown.
 */
const kinds = ['手动结算', '自动结算'].map(name => ({value: name, label: LanguageType.getTxt(name)}));

const reasons = [
  {value: 1, label: '正常承运无需取消运单'},
  {value: 2, label: '暂不取消运单'},
  {
    value: 3,
    label: '其他原因',
    textBox: {maxLength: 50, placeholder: '请填写原因', required: true, lines: 3},
  },
];

const Example = () => {
  const [shown, setShown] = useState('');
  const [kind, setKind] = useState<string>();
  // Starts with 3 ticked, the option that has a text box. Each choice toggles: from [3], choosing
  // 1 gives [3, 1], and choosing 3 then leaves [1].
  const [chosen, setChosen] = useState<number[]>([3]);
  const close = () => setShown('');
  return (
    <View style={{flexDirection: 'row', gap: 10, paddingHorizontal: 15}}>
      <UIButton text="ChoiceSheet" width="48%" onPress={() => setShown('kinds')} />
      <UIButton text="ChoiceSheet staysOpen" width="48%" onPress={() => setShown('reasons')} />
      {shown === 'kinds' && (
        <ChoiceSheet
          chosen={kind}
          options={kinds}
          title={LanguageType.getTxt('选择结算方式')}
          onChoose={setKind}
          onClose={close}
        />
      )}
      {shown === 'reasons' && (
        <ChoiceSheet
          staysOpen
          chosen={chosen}
          options={reasons}
          title="请选择取消原因"
          onChoose={value =>
            setChosen(chosen.includes(value) ? chosen.filter(each => each !== value) : [...chosen, value])
          }
          onClose={close}
        >
          <UIButton
            style={{margin: 15, marginBottom: 0}}
            text={LanguageType.getTxt('确定')}
            onPress={close}
          />
        </ChoiceSheet>
      )}
    </View>
  );
};

export const example: WidgetExample = {title: 'ChoiceSheet', render: Example};
