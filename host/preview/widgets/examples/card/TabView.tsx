/*
 * Shows two kinds of tabs: `TabView` gets its pages along with its titles and no index, while
 * `TabBar` is told its index from the state kept here.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {TabBar} from '../../../../../src/page/widget/tabs/TabBar';
import {TabView} from '../../../../../src/page/widget/tabs/TabView';
import type {WidgetExample} from '../../WidgetExample';

/**
 * The counts cover a small number, zero and three digits. From the fourth title on, the lookup
 * gives undefined, so those tabs have no count. Titles are fetched once, when the module loads.
 */
const states = ['等待发货', '等待卸货', '货主回单确认', '结算回款', '抢单成功', '卸货成功'].map(
  (title, index) => ({
    title: LanguageType.getTxt(title),
    count: [3, 0, 128][index],
  }),
);

/**
 * Inside the map `page` is first a position, so the tab at 0 counts 12 and the one at 1 counts 0.
 */
const Example = () => {
  const [index, setIndex] = useState(0);
  return (
    <View style={{gap: 12}}>
      <View style={{height: 120}}>
        <TabView
          tabs={['申请中', '历史记录'].map((title, page) => ({
            title: LanguageType.getTxt(title),
            count: page ? 0 : 12,
            page: <Text style={{padding: 20}}>{LanguageType.getTxt(title)}</Text>,
          }))}
        />
      </View>
      <TabBar scrollable index={index} tabs={states} onPress={setIndex} />
    </View>
  );
};

export const example: WidgetExample = {title: 'TabView, TabBar', render: Example};
