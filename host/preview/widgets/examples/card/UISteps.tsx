/*
 * Shows an order's progress twice from one list of steps, plain and with `isScroll`, with a label
 * above and a dotted line between.
 */
import {View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {UIDotLine} from '../../../../../src/page/widget/UIDotLine';
import {UILabel} from '../../../../../src/page/widget/UILabel';
import {UISteps} from '../../../../../src/page/widget/UISteps';
import type {WidgetExample} from '../../WidgetExample';

const titles = ['抢单成功', '确认发货', '确认卸货', '货主回单确认', '结算回款'];

const Example = () => {
  // Five titles give positions 0 to 4: 0 and 1 are complete, 0 is first and alone has a tip and a
  // bubble, and 4 is last. The last one follows the length, so a title can be added without a
  // change here.
  const steps = titles.map((title, index) => ({
    title: LanguageType.getTxt(title),
    complete: index < 2,
    first: index === 0,
    last: index === titles.length - 1,
    showTip: index === 0,
    bubble: index === 0 ? LanguageType.getTxt('等待发货') : undefined,
  }));
  return (
    <View style={{gap: 12}}>
      <UILabel style={{paddingHorizontal: 15}} title={LanguageType.getTxt('发货信息')} />
      <View style={{paddingHorizontal: 15}}>
        <UISteps dataList={steps} />
      </View>
      <UIDotLine />
      <UISteps isScroll dataList={steps} />
    </View>
  );
};

export const example: WidgetExample = {title: 'UISteps, UILabel, UIDotLine', render: Example};
