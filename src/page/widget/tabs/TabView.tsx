import type {ReactNode} from 'react';
import {TabView as Pager} from 'react-native-tab-view';
import {gScreen_width} from '../../../core/device/screen';
import {useFollowed} from '../form/useFollowed';
import {type Tab, TabBar} from './TabBar';

interface TabPage extends Tab {
  page: ReactNode;
}

export interface TabViewProps {
  tabs: TabPage[];
  /** The page at first. An owner that turns the pages itself keeps what `onChange` gets, and hands it in here. */
  index?: number;
  /** The user has turned to another page. */
  onChange?: (index: number) => void;
  /** A tap on a title, also on that of the page shown. */
  onPress?: (index: number) => void;
  /** Creates all pages at once, so that their counts are known. Otherwise each is created when it is first shown. */
  eager?: boolean;
  /** For more tabs than fit side by side. */
  scrollable?: boolean;
  /** As of `TabBar`. */
  grounds?: string[];
}

/**
 * Pages behind a row of titles, turned by a tap or a swipe. Each keeps what it has loaded; a new `key` of a page begins it
 * anew, such as after a search that holds for all of them.
 *
 *   <TabView
 *     tabs={[
 *       {title: '申请中', page: <ApplyingList key={searches} orderId={orderId} />},
 *       {title: '历史记录', page: <PastList key={searches} orderId={orderId} />},
 *     ]}
 *   />
 */
export const TabView = ({
  tabs,
  index = 0,
  onChange,
  onPress,
  eager = false,
  scrollable = false,
  grounds,
}: TabViewProps) => {
  const [shown, setShown] = useFollowed(index);
  return (
    <Pager
      initialLayout={{width: gScreen_width}}
      lazy={!eager}
      navigationState={{index: shown, routes: tabs.map((_tab, position) => ({key: String(position)}))}}
      renderScene={({route}) => tabs[Number(route.key)].page}
      renderTabBar={({jumpTo}) => (
        <TabBar
          grounds={grounds}
          index={shown}
          scrollable={scrollable}
          tabs={tabs}
          onPress={position => {
            onPress?.(position);
            jumpTo(String(position));
          }}
        />
      )}
      onIndexChange={position => {
        if (position === shown) return;
        setShown(position);
        onChange?.(position);
      }}
    />
  );
};
