/*
 * Shows the search box empty with a placeholder, then prefilled with clear and searchButton turned
 * on; neither gets a handler.
 */
import {View} from 'react-native';
import {UISearchView} from '../../../../../src/page/widget/list/UISearchView';
import type {WidgetExample} from '../../WidgetExample';

const Example = () => (
  <View style={{gap: 10}}>
    <UISearchView placeholder="请输入运单号搜索" />
    <UISearchView clear searchButton placeholder="请输入运单号搜索" value="102506120831045" />
  </View>
);

export const example: WidgetExample = {title: 'UISearchView', render: Example};
