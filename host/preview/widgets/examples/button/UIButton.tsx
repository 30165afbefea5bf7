/*
 * Shows `UIButton` plain, disabled, outlined and with a second line of text, and
 * `UITouchableOpacity` below. They share one handler, and the first button's label carries the
 * count, so any press that gets through can be seen there.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {UIButton} from '../../../../../src/page/widget/UIButton';
import {UITouchableOpacity} from '../../../../../src/page/widget/UITouchableOpacity';
import type {WidgetExample} from '../../WidgetExample';

const Example = () => {
  // Zero is left out of the label, so a number first appears with the first press.
  const [presses, setPresses] = useState(0);
  // Adding to the latest count keeps quick presses from being lost between two draws.
  const press = () => setPresses(count => count + 1);
  return (
    <View style={{gap: 10, paddingHorizontal: 15}}>
      <UIButton text={`确认发货 ${presses || ''}`} onPress={press} />
      <UIButton enabled={false} text="确认发货" onPress={press} />
      <View style={{flexDirection: 'row', gap: 10}}>
        <UIButton outlined style={{flex: 1}} text="取消" onPress={press} />
        <UIButton
          fontWeight
          style={{flex: 2}}
          subFontSize={11}
          subText="预计到手 3200 元"
          text="抢单"
          onPress={press}
        />
      </View>
      <UITouchableOpacity activeOpacity={0.8} style={{padding: 12, backgroundColor: '#fff'}} onPress={press}>
        <Text>UITouchableOpacity</Text>
      </UITouchableOpacity>
    </View>
  );
};

export const example: WidgetExample = {title: 'UIButton, UITouchableOpacity', render: Example};
