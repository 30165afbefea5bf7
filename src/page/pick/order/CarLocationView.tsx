import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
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
    let isShown = true;
    let id = -1;
    const hear = (message?: {taskId?: unknown; data?: unknown}) => {
      if (!isShown || !message || (message.taskId && message.taskId !== id)) return;
      const tasks = entriesOf<Task>(SafeJson.parse(message.data));
      const banner = tasks.find(
        ({taskType, taskShow, taskValue}) => String(taskType) === BANNER_TASK && taskShow && taskValue,
      );
      if (!tasks.length) setItems([]);
      else if (banner) setItems(entriesOf(SafeJson.parse(banner.taskValue)));
    };
    const stop = () => {
      if (id > 0) void Method.rmoveWebSocketListener('popup', id, hear);
    };
    void Method.addWebSocketListener('popup', 1, hear).then(given => {
      id = given;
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

/** Turns its pictures by itself. */
const UIBanner = ({items}: {items: BannerItem[]}) => {
  const [place, setPlace] = useState(0);
  const [width, setWidth] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const pager = useRef<ScrollView>(null);
  useEffect(() => {
    if (items.length < 2 || isHeld) return undefined;
    const timer = setTimeout(() => {
      const next = (place + 1) % items.length;
      // From the last one it doesn't run back over all of them.
      pager.current?.scrollTo({x: next * width, animated: next > 0});
      setPlace(next);
    }, TURN_MS);
    return () => clearTimeout(timer);
  }, [isHeld, items.length, place, width]);
  if (!items.length) return null;
  return (
    <View>
      <ScrollView
        horizontal
        pagingEnabled
        ref={pager}
        showsHorizontalScrollIndicator={false}
        style={styles.banner}
        onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
        onScrollBeginDrag={() => setHeld(true)}
        onScrollEndDrag={() => setHeld(false)}
        onMomentumScrollEnd={({nativeEvent}) => setPlace(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {items.map(({bannerImgNm = '', bannerLink}, index) => (
          <UITouchableOpacity
            key={index}
            disabled={!bannerLink}
            style={{width}}
            onPress={() => bannerLink && Method.openWebView(bannerLink)}
          >
            <UIImage source={http.imagUrl(bannerImgNm)} style={styles.picture} />
          </UITouchableOpacity>
        ))}
      </ScrollView>
      {items.length > 1 && (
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
