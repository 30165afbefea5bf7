/*
 * Draws two pages from descriptions instead of hand-written layouts, then a line and a button with
 * their defaults. Each CommonBody states the title, the rows or their source, and the button;
 * CommonPage turns it into a screen. It also needs the page it belongs to, which Example supplies
 * by passing itself down through Pages.
 */
import {Text, View} from 'react-native';
import type {ScreenProps} from '../../../../../src/core/navigation/RouteEntry';
import {BaseCommPage} from '../../../../../src/page/widget/page/BaseCommPage';
import {CommonBody} from '../../../../../src/page/widget/commonPage/CommonBody';
import {CommonButton} from '../../../../../src/page/widget/commonPage/CommonButton';
import {CommonPage} from '../../../../../src/page/widget/commonPage/CommonPage';
import {HorizontalLine} from '../../../../../src/page/widget/commonPage/HorizontalLine';
import {uniqueAllLabelView} from '../../../../../src/page/widget/commonPage/uniqueAllLabelView';
import type {WidgetExample} from '../../WidgetExample';

/**
 * Shows the row shapes side by side: a label with one or two values, a label with a component in
 * place of the value, and a row given entirely as uniqueAllLabel.
 */
const margin = new CommonBody({
  title: '保证金明细',
  data: [
    {label: '应交保证金', value1: '5000元', lineLength: 1},
    {label: '已交保证金', value1: '3000元', value2: '2025-06-12', lineLength: 1},
    {label: '常驻地', uniqueComponent: <Text style={{color: '#5086FC'}}>请选择</Text>},
    {uniqueAllLabel: uniqueAllLabelView({text: '首次违约', rightText: '200元', url: 'HomeClockPage'})},
  ],
  hasButton: true,
  ButtonInfo: {
    cancelStyle: {backgroundColor: '#fff'},
    cancelTextColor: '#5086FC',
    cancelBorderColor: '#5086FC',
  },
});

/**
 * Has no data array; isFlashList and a path take its place. isOneButton leaves a single button
 * with its own text.
 */
const nothing = new CommonBody({
  title: '签约运力',
  isFlashList: true,
  uiFlashListPath: 'oms-app/carrier/common/queryFlyingOrderControl',
  hasButton: true,
  ButtonInfo: {isOneButton: true, ensureText: '申请成为平台签约运力'},
});

/**
 * A class, because a function component has no instance to pass as page.
 */
class Example extends BaseCommPage {
  render() {
    return <Pages page={this} />;
  }
}

/**
 * The fixed heights let two whole pages stand in one column.
 */
const Pages = ({page}: {page: BaseCommPage}) => (
  <View style={{gap: 12}}>
    <View style={{height: 400}}>
      <CommonPage page={page} source={margin} />
    </View>
    <View style={{height: 500}}>
      <CommonPage page={page} source={nothing} />
    </View>
    <HorizontalLine />
    <CommonButton />
  </View>
);

export const example: WidgetExample = {
  title: 'CommonPage, CommonButton, HorizontalLine',
  // The cast satisfies the type checker only: at run time each navigation prop is undefined, so
  // nothing drawn here may rely on one.
  render: () => <Example {...({} as ScreenProps)} />,
};
