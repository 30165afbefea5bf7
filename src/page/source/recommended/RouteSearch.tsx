/*
 * Lets the carrier choose where a route starts and ends, and swap the two. The chosen regions
 * belong to the parent: they come in as props, and each choice goes out through `onChange`, after
 * which the parent has to pass them back in. Only the open picker and its distance from the top
 * are kept here. The swap is reported when its animation is over, not on the tap.
 */
import {useEffect, useRef, useState} from 'react';
import {Animated, Platform, StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import type {CityInfo} from '../../widget/region/CityInfo';
import type {ECity} from '../../widget/region/ECity';
import {regionName} from '../../widget/region/regionNames';
import {UISelectCityView} from '../../widget/region/UISelectCityView';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface Route {
  start: CityInfo[];
  end: CityInfo[];
}

interface RouteSearchProps extends Route {
  cityList: ECity[];
  /**
   * Gets only the ends that changed: a picker sends one key, a swap sends both. The receiver must
   * merge them and leave a missing key alone.
   */
  onChange: (route: Partial<Route>) => void;
}

const MOST_ENDS = 3;
const TURN_MS = 1000;

/** From where to where the carrier wants to drive. */
export const RouteSearch = ({cityList, start, end, onChange}: RouteSearchProps) => {
  // One key for both pickers, so they can't be open together. Undefined means that both are
  // closed.
  const [open, setOpen] = useState<keyof Route>();
  // Where the pickers begin: the bar's own y plus 5, measured on layout. A bar at y 40 gives 45.
  const [top, setTop] = useState(0);
  const picker = {
    cityList,
    style: {marginTop: top},
    onClose: () => setOpen(undefined),
  };
  // The start takes a single region while the end may hold several, so a swap moves only the first
  // end over. From start [A] and end [B, C] it makes start [B] and end [A], and C is dropped. An
  // empty end gives an empty start.
  return (
    <View style={styles.bar} onLayout={({nativeEvent}) => setTop(nativeEvent.layout.y + 5)}>
      <Text style={look.label}>按线路搜索：</Text>
      <PlaceBox placeholder="启运地" regions={start} onPress={() => setOpen('start')} />
      <SwapButton onSwap={() => onChange({start: end.slice(0, 1), end: start})} />
      <PlaceBox placeholder="目的地" regions={end} onPress={() => setOpen('end')} />
      {open === 'start' && (
        <UISelectCityView {...picker} selectMode={0} onSelect={regions => onChange({start: regions})} />
      )}
      {open === 'end' && (
        <UISelectCityView
          {...picker}
          showDestinationView
          showOkButton
          maxSelectNum={MOST_ENDS}
          selectMode={1}
          selectedCityList={end}
          onSelect={regions => onChange({end: regions})}
        />
      )}
    </View>
  );
};

interface PlaceBoxProps {
  placeholder: string;
  regions: CityInfo[];
  onPress: () => void;
}

const PlaceBox = ({placeholder, regions, onPress}: PlaceBoxProps) => {
  // Several regions share one line, separated by commas and cut off if too long. With no region
  // this is '', which brings up the placeholder and leaves out the highlight.
  const names = regions.map(regionName).join(',');
  return (
    <UITouchableOpacity style={styles.box} onPress={onPress}>
      <Text numberOfLines={1} style={[look.text, styles.names, names !== '' && styles.chosen]}>
        {names || placeholder}
      </Text>
      <UIImage source="order_main_list_down_ic_new" style={styles.down} />
    </UITouchableOpacity>
  );
};

/** Swaps both ends once it has turned. A tap meanwhile does nothing. */
const SwapButton = ({onSwap}: {onSwap: () => void}) => {
  // The initialiser function makes the animated value once, so a new render doesn't restart the
  // turn.
  const [turn] = useState(() => new Animated.Value(0));
  // A ref and not state, because a second tap has to see the change at once, even before the next
  // render.
  const isTurning = useRef(false);
  // The turn ends a second after the tap, and the route may have changed by then. Calling the
  // `onSwap` of the tap would swap the old route, so the newest one is kept here.
  const latest = useRef(onSwap);
  // Has no dependency list, so it runs after each render.
  useEffect(() => {
    latest.current = onSwap;
  });

  const swap = () => {
    if (isTurning.current) return;
    isTurning.current = true;
    // The last turn left the value at 1. Without this reset the next one would go from 1 to 1 and
    // not move.
    turn.setValue(0);
    Animated.timing(turn, {
      toValue: 1,
      duration: TURN_MS,
      useNativeDriver: Platform.OS !== 'web',
    }).start(() => {
      // Unlocks before it reports, so an error in the parent's handler can't leave the button
      // dead.
      isTurning.current = false;
      latest.current();
    });
  };
  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '180deg']});
  return (
    <UITouchableOpacity accessibilityLabel="交换启运地和目的地" hitSlop={10} onPress={swap}>
      <Animated.View style={{transform: [{rotate}]}}>
        <UIImage source="icon_change_location_new" style={styles.swap} />
      </Animated.View>
    </UITouchableOpacity>
  );
};

const styles = StyleSheet.create({
  bar: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 8,
    paddingHorizontal: 14,
    backgroundColor: colour.card,
  },
  box: {flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4},
  names: {flexShrink: 1},
  chosen: {color: colour.action},
  down: {width: 10, height: 6},
  swap: {width: 20, height: 20},
});
