import {useEffect, useRef} from 'react';
import {ScrollView, StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {Badge} from '../Badge';
import {colour, look} from '../look';
import {UIImage} from '../picture/UIImage';

export interface Tab {
  title: string;
  /** Stands as a badge at the title while it is above 0. */
  count?: number;
}

interface TabBarProps {
  tabs: Tab[];
  index: number;
  /** Also for a tap on the marked tab. */
  onPress: (index: number) => void;
  /** For more tabs than fit side by side. Each is then as wide as its title. */
  scrollable?: boolean;
  /** For each chosen tab the host's picture behind all titles. It is dark, save at the chosen one. */
  grounds?: string[];
}

/**
 * A row of titles with the chosen one marked. On its own it stands over one list that begins anew with each tab:
 *
 *   <TabBar index={tab} tabs={states} onPress={tab => this.setState({tab})} />
 *   <UIFlatListView key={tab} load={nowPage => new ReqBills({state: states[tab].code, nowPage})} renderItemView={renderBill} />
 */
export const TabBar = ({tabs, index, onPress, scrollable = false, grounds}: TabBarProps) => {
  const scroller = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);

  useEffect(() => {
    scroller.current?.scrollTo({x: (places.current[index] ?? 0) - PEEK});
  }, [index]);

  const titles = tabs.map(({title, count}, position) => (
    <TouchableOpacity
      key={position}
      accessibilityRole="tab"
      accessibilityState={{selected: position === index}}
      activeOpacity={0.7}
      style={[styles.tab, !scrollable && styles.equal]}
      onLayout={({nativeEvent}) => {
        places.current[position] = nativeEvent.layout.x;
      }}
      onPress={() => onPress(position)}
    >
      <View>
        <Text style={[styles.title, grounds && styles.onDark, position === index && styles.marked]}>
          {title}
        </Text>
        <View style={styles.count}>
          <Badge n={count} />
        </View>
      </View>
      <View style={[styles.line, position === index && styles.markedLine]} />
    </TouchableOpacity>
  ));

  return scrollable ? (
    <ScrollView horizontal ref={scroller} showsHorizontalScrollIndicator={false} style={styles.scroller}>
      {titles}
    </ScrollView>
  ) : (
    <View style={[styles.bar, grounds && styles.dark]}>
      {grounds && <UIImage resizeMode="stretch" source={grounds[index]} style={styles.ground} />}
      {titles}
    </View>
  );
};

/** What shows of the title before the marked one. */
const PEEK = 60;

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', backgroundColor: colour.card},
  dark: {backgroundColor: colour.action},
  ground: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
  scroller: {flexGrow: 0, flexShrink: 0, backgroundColor: colour.card},
  tab: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  equal: {flex: 1, paddingHorizontal: 4},
  title: {...look.name, color: colour.label, textAlign: 'center'},
  onDark: {color: colour.card},
  marked: {color: colour.text},
  // The count begins 4 before the end of the title. `left: '100%'` won't do: a phone takes that of the whole tab.
  count: {position: 'absolute', top: -7, right: -36, width: 40, alignItems: 'flex-start'},
  line: {position: 'absolute', bottom: 0, width: 36, height: 3, borderRadius: 1.5},
  markedLine: {backgroundColor: colour.action},
});
