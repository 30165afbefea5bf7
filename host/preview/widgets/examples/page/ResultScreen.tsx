/*
 * Shows the result of an action in a box 480 high, with an outlined button before a filled one.
 * The example is a class because ResultScreen takes the page instance as a prop. The buttons are
 * given only their looks and texts, without handlers.
 */
import {View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import type {ScreenProps} from '../../../../../src/core/navigation/RouteEntry';
import {BaseCommPage} from '../../../../../src/page/widget/page/BaseCommPage';
import {ResultScreen} from '../../../../../src/page/widget/page/ResultScreen';
import type {WidgetExample} from '../../WidgetExample';

class Example extends BaseCommPage {
  render() {
    return (
      <View style={{height: 480}}>
        <ResultScreen
          buttons={[
            {text: LanguageType.getTxt('返回'), outlined: true},
            {text: LanguageType.getTxt('确认发货')},
          ]}
          headline={LanguageType.getTxt('抢单成功')}
          help={LanguageType.getTxt('等待货主确认')}
          page={this}
          title={LanguageType.getTxt('抢单结果')}
        />
      </View>
    );
  }
}

export const example: WidgetExample = {
  title: 'ResultScreen',
  // The props are empty at run time despite the cast, so no navigation data reaches the page.
  render: () => <Example {...({} as ScreenProps)} />,
};
