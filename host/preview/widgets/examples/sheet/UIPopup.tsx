/*
 * Offers one button for each entry of a table of popups and shows the chosen one over the example.
 * The entry's name serves as button text, as state and as key into the table, so a new entry needs
 * no other change.
 */
import {useState} from 'react';
import {Text, TextInput, View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {UIButton} from '../../../../../src/page/widget/UIButton';
import {UIPopup, type UIPopupProps} from '../../../../../src/page/widget/UIPopup';
import type {WidgetExample} from '../../WidgetExample';

const row = {padding: 15, borderBottomWidth: 1, borderBottomColor: '#eee'};

/**
 * Built once when the module loads, so the texts from `getTxt` are those of that moment.
 */
const popups: Record<string, UIPopupProps> = {
  short: {
    title: LanguageType.getTxt('请选择'),
    children: <TextInput placeholder={LanguageType.getTxt('备注')} style={row} />,
  },
  long: {
    title: LanguageType.getTxt('选择运费收款账户'),
    showCancelButton: true,
    cancelButtonText: LanguageType.getTxt('取消'),
    showSubTitle: true,
    subTitle: LanguageType.getTxt('确定'),
    style: {borderTopLeftRadius: 15, borderTopRightRadius: 15},
    children: Array.from({length: 30}, (_, index) => (
      <Text key={index} style={row}>
        {`${LanguageType.getTxt('预计到厂需要时长')} ${index + 1}`}
      </Text>
    )),
  },
};

const Example = () => {
  // Undefined while no popup is open. The two handlers stand after the spread of the entry, so
  // they win over handlers that an entry might bring along.
  const [shown, setShown] = useState<string>();
  const close = () => setShown(undefined);
  return (
    <View style={{flexDirection: 'row', gap: 10, paddingHorizontal: 15}}>
      {Object.keys(popups).map(name => (
        <UIButton key={name} text={`UIPopup ${name}`} width="48%" onPress={() => setShown(name)} />
      ))}
      {shown && <UIPopup {...popups[shown]} onClose={close} onSubCallBack={close} />}
    </View>
  );
};

export const example: WidgetExample = {title: 'UIPopup', render: Example};
