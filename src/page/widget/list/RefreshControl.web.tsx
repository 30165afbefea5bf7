/*
 * Lets a pull refresh a list in a browser and shows a wheel while `refreshing` is set. An element
 * without height sits inside the list and finds it as its parent. Listeners there note the height
 * at which a touch or mouse press begins, and a release more than `PULL` below it calls
 * `onRefresh`.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {ActivityIndicator, type RefreshControlProps, StyleSheet} from 'react-native';
import {colour} from '../look';

/** How far down the list must be pulled. */
const PULL = 80;

const heightOf = (event: TouchEvent | MouseEvent) =>
  ('changedTouches' in event ? event.changedTouches[0] : event).clientY;

/** React Native's own one is empty in a browser: no refresh would show, and no pull would start one. */
export const RefreshControl = ({refreshing, onRefresh}: RefreshControlProps) => {
  const place = useRef<HTMLDivElement>(null);
  // The listeners are added once, yet through this they call the `onRefresh` of the latest render.
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const list = place.current!.parentElement!;
    const listening = new AbortController();
    const options = {passive: true, signal: listening.signal};

    // Infinity marks a press that cannot refresh, as one begun further down the list: any height
    // minus it stays below `PULL`. From the top, 100 to 190 gives 90 and refreshes, 100 to 180
    // gives 80 and does not.
    let start = Infinity;
    for (const name of ['touchstart', 'mousedown'] as const) {
      list.addEventListener(
        name,
        event => {
          start = list.scrollTop > 0 ? Infinity : heightOf(event);
        },
        options,
      );
    }
    for (const name of ['touchend', 'mouseup'] as const) {
      list.addEventListener(name, event => heightOf(event) - start > PULL && refresh(), options);
    }
    return () => listening.abort();
  }, []);

  return (
    <div ref={place} style={{position: 'sticky', top: 0, height: 0, zIndex: 1}}>
      {refreshing && <ActivityIndicator color={colour.action} style={styles.wheel} />}
    </div>
  );
};

const styles = StyleSheet.create({
  wheel: {
    width: 36,
    marginTop: 10,
    marginHorizontal: 'auto',
    paddingVertical: 8,
    borderRadius: 18,
    backgroundColor: colour.card,
  },
});
