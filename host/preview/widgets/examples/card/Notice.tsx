/*
 * Shows one notice that can be closed and one in its refused form.
 */
import {View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {Notice} from '../../../../../src/page/widget/Notice';
import type {WidgetExample} from '../../WidgetExample';

/**
 * The second text goes through `getTxt`, while the first is passed as it stands.
 */
const Example = () => (
  <View style={{gap: 8}}>
    <Notice closable text="请录入真实的装卸费，平台审核通过且结算后这笔钱会从货主账户中扣除给您" />
    <Notice refused text={LanguageType.getTxt('驾驶证姓名需与身份认证为同一人')} />
  </View>
);

export const example: WidgetExample = {title: 'Notice: closable, refused', render: Example};
