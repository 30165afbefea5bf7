/*
 * Shows the kit's buttons by where they stand: alone, in a row of two, among a card's actions and
 * centred at a fixed width. None is given a handler.
 */
import {View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {BottomButton} from '../../../../../src/page/widget/BottomButton';
import {ButtonRow, CardActions, CardButton} from '../../../../../src/page/widget/Card';
import {CountdownButton} from '../../../../../src/page/widget/form/CountdownButton';
import {UIButton} from '../../../../../src/page/widget/UIButton';
import type {WidgetExample} from '../../WidgetExample';

/**
 * Called while the example draws, so each draw asks for the texts again.
 */
const txt = (text: string) => LanguageType.getTxt(text);

/**
 * `ButtonRow` takes its buttons as data, while `CardActions` takes them here as children. The last
 * two differ just in the `seconds` of the countdown, which makes them easy to compare.
 */
const Example = () => (
  <View style={{gap: 12}}>
    <BottomButton text={txt('确认提交')} />
    <ButtonRow actions={[{text: txt('取消'), outlined: true}, {text: txt('确认装货')}]} />
    <View style={{backgroundColor: '#fff'}}>
      <CardActions>
        <CardButton outlined text={txt('回单修改')} />
        <CardButton text={txt('上传回单')} />
      </CardActions>
    </View>
    <View style={{alignItems: 'center', gap: 12}}>
      <UIButton text={txt('我知道了')} width={260} />
      <CountdownButton seconds={30} text={txt('我知道了')} width={260} />
    </View>
  </View>
);

export const example: WidgetExample = {
  title: 'BottomButton, ButtonRow, CardButton, UIButton, CountdownButton',
  render: Example,
};
