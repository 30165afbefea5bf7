/*
 * Shows a text box with a filter, one that starts in error, and a countdown button set to 30
 * seconds. Example has no state and passes no change handlers.
 */
import {View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {TextUtils} from '../../../../../src/core/utils/TextUtils';
import {CountdownButton} from '../../../../../src/page/widget/form/CountdownButton';
import {TextBox, without} from '../../../../../src/page/widget/form/TextBox';
import type {WidgetExample} from '../../WidgetExample';

/**
 * Built once at module level, so each render passes the same filter. The test is handed over as a
 * bare function, detached from TextUtils.
 */
const noSigns = without(TextUtils.containsIllegalCharacters, '不允许输入特殊字符或表情');

const Example = () => (
  <View style={{gap: 10, paddingHorizontal: 15}}>
    <TextBox brackets filter={noSigns} maxLength={50} placeholder={LanguageType.getTxt('请输入备注内容')} />
    <TextBox required error="请填写原因" lines={2} maxLength={20} text="货主临时改了装货时间" />
    <CountdownButton seconds={30} text={LanguageType.getTxt('我知道了')} />
  </View>
);

export const example: WidgetExample = {title: 'TextBox, CountdownButton', render: Example};
