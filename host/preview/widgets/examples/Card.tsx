/*
 * Shows a card with two labelled rows and, below them, an outlined and a plain button.
 */
import {Card, CardActions, CardButton} from '../../../../src/page/widget/Card';
import {CommonItem} from '../../../../src/page/widget/commonPage/CommonItem';
import type {WidgetExample} from '../WidgetExample';

/**
 * The buttons are given no handler, so a press does nothing that this example defines.
 */
const Example = () => (
  <Card>
    <CommonItem
      data={[
        {label: '车牌号', value1: '苏E7K931'},
        {label: '预约时间', value1: '2025-06-13 08:00-10:00'},
      ]}
    />
    <CardActions>
      <CardButton outlined text="取消预约" />
      <CardButton text="查看详情" />
    </CardActions>
  </Card>
);

export const example: WidgetExample = {title: 'Card', render: Example};
