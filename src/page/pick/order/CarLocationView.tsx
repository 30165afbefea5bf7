/*
 * Listens for 'popup' messages as long as the form is mounted and shows the pictures of the banner
 * task among them. `CarLocationView` owns the subscription and the list of pictures; `UIBanner`
 * only displays that list. With two or more pictures the pager scrolls on a timer, and each scroll
 * event feeds the current place back, which in turn sets the next target of the timer.
 */
import {useEffect, useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View} from 'react-native';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {entriesOf} from '../../../core/utils/objectMapper';
import {SafeJson} from '../../../core/utils/SafeJson';
import {colour} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface BannerItem {
  bannerImgNm?: string;
  bannerLink?: string;
}

interface Task {
  taskType?: string | number;
  taskShow?: boolean;
  taskValue?: string;
}

const BANNER_TASK = '538';

/** Pictures that the platform sends while the form is open. */
export const CarLocationView = () => {
  const [items, setItems] = useState<BannerItem[]>([]);
  useEffect(() => {
    // Registering is asynchronous, so the view may be gone before its listener has an id. This
    // flag silences late messages and lets the late id be cleaned up.
    let isShown = true;
    let id = -1;
    const hear = (message?: {taskId?: unknown; data?: unknown}) => {
      // A message that names a taskId counts only if it is this listener's own. Until the id is
      // known, such messages are dropped, while those without a taskId get through.
      if (!isShown || !message || (message.taskId && message.taskId !== id)) return;
      const tasks = entriesOf<Task>(SafeJson.parse(message.data));
      const banner = tasks.find(
        ({taskType, taskShow, taskValue}) => String(taskType) === BANNER_TASK && taskShow && taskValue,
      );
      // An empty list takes the pictures back. A list that holds only other tasks changes nothing.
      if (!tasks.length) setItems([]);
      else if (banner) setItems(entriesOf(SafeJson.parse(banner.taskValue)));
    };
    const stop = () => {
      if (id > 0) void Method.rmoveWebSocketListener('popup', id, hear);
    };
    void Method.addWebSocketListener('popup', 1, hear).then(given => {
      id = given;
      // The cleanup ran while id was still -1 and could remove nothing, so the listener is removed
      // now.
      if (!isShown) stop();
    });
    return () => {
      isShown = false;
      stop();
    };
  }, []);
  return <UIBanner items={items} />;
};

const TURN_MS = 3000;

/**
 * Its pictures turn by themselves, in an endless round: a copy of the last one stands before the first, and a copy of the
 * first behind the last.
 */
const UIBanner = ({items}: {items: BannerItem[]}) => {
  // Index into `items`, not into the pages: because of the copy in front, item 0 sits on page 1.
  const [place, setPlace] = useState(0);
  const [width, setWidth] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const pager = useRef<ScrollView>(null);
  const count = items.length;
  const turns = count > 1;
  useEffect(() => {
    // Page 0 is the copy of the last picture, so the round starts one width in. New pictures or a
    // new width start it again.
    if (turns) pager.current?.scrollTo({x: width, animated: false});
  }, [items, turns, width]);
  useEffect(() => {
    // The timer rests while a finger drags, or it would pull the page away.
    if (!turns || isHeld) return undefined;
    // The current picture is on page place + 1, so the next is on place + 2. Of three pictures 300
    // wide, place 2 leads to x = 1200, the copy of the first, from where `follow` jumps to 300.
    const timer = setInterval(() => pager.current?.scrollTo({x: (place + 2) * width}), TURN_MS);
    return () => clearInterval(timer);
  }, [isHeld, place, turns, width]);
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!count) return null;

  const follow = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Before the first layout the width is 0 and can't be divided by.
    if (!turns || !width) return;
    const {x} = nativeEvent.contentOffset;
    // Takes off the leading copy and wraps around. With three pictures, page 0 gives (0 - 1 + 3) %
    // 3 = 2 and page 4 gives 0; without adding count, page 0 would give -1.
    setPlace((Math.round(x / width) - 1 + count) % count);
    // Once a copy fills the banner, its original takes its place unseen.
    if (x < 1) pager.current?.scrollTo({x: count * width, animated: false});
    else if (x > (count + 1) * width - 1) pager.current?.scrollTo({x: width, animated: false});
  };
  return (
    <View>
      <ScrollView
        horizontal
        pagingEnabled
        ref={pager}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={styles.banner}
        onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
        onScroll={follow}
        onScrollBeginDrag={() => setHeld(true)}
        onScrollEndDrag={() => setHeld(false)}
      >
        {(turns ? [items[count - 1], ...items, items[0]] : items).map(
          ({bannerImgNm = '', bannerLink}, index) => (
            <UITouchableOpacity
              key={index}
              disabled={!bannerLink}
              style={{width}}
              onPress={() => bannerLink && Method.openWebView(bannerLink)}
            >
              <UIImage source={http.imagUrl(bannerImgNm)} style={styles.picture} />
            </UITouchableOpacity>
          ),
        )}
      </ScrollView>
      {turns && (
        <View pointerEvents="none" style={styles.dots}>
          {items.map((_item, index) => (
            <View key={index} style={[styles.dot, index === place && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {height: 80},
  picture: {flex: 1},
  dots: {
    position: 'absolute',
    bottom: 8,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 4,
    padding: 3,
    borderRadius: 6,
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  dot: {width: 5, height: 5, borderRadius: 3, backgroundColor: 'rgba(255,255,255,0.6)'},
  current: {width: 14, backgroundColor: colour.card},
});
