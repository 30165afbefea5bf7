/*
 * Shows `Section` twice: first with a badge, a state, a press handler and actions, then with rows
 * and a title alone. Side by side they tell what the optional parts add.
 */
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {CardActions} from '../../../../../src/page/widget/Card';
import {colour} from '../../../../../src/page/widget/look';
import {UIImage} from '../../../../../src/page/widget/picture/UIImage';
import {Section} from '../../../../../src/page/widget/Section';
import type {WidgetExample} from '../../WidgetExample';

const txt = (text: string) => LanguageType.getTxt(text);
/**
 * One empty function serves for each `onPress`, so the parts get a handler but a press changes
 * nothing on the page.
 */
const stay = () => {};

/**
 * A row may bring its own colour, and here one shares the waiting colour with the section's state.
 * The second section holds a bold row and a value long enough to show how a row treats one.
 */
const Example = () => (
  <>
    <Section
      badge={<UIImage source="icon_lindan" style={{width: 34, height: 18}} />}
      rows={[
        {label: txt('车牌号'), value1: '苏E7K931'},
        {label: txt('提交时间：'), value1: '2025-06-13 08:26'},
        {label: txt('运费差价(运营成本)'), value1: '待货主确认', color: colour.waiting},
        {label: '服务电话', value1: '400 088 5566', onPress: stay},
      ]}
      state={{text: txt('等待货主确认'), color: colour.waiting}}
      title="102506120831045001"
      onPress={stay}
    >
      <CardActions
        actions={[
          {text: txt('取消'), outlined: true, onPress: stay},
          {text: txt('去修改'), outlined: true, onPress: stay},
          {text: txt('查看更多发货信息'), onPress: stay},
        ]}
      />
    </Section>
    <Section
      rows={[
        {label: '合计', value1: '4032.00元', bold: true},
        {label: '发货单位', value1: '江苏沙钢集团淮钢特钢股份有限公司物流运输分公司'},
      ]}
      title="苏州市 → 合肥市"
    />
  </>
);

export const example: WidgetExample = {title: 'Section, CardActions', render: Example};
