import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import PagerView from 'react-native-pager-view';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';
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
      const tasks = SafeJson.parseArray<Task>(message.data);
      const banner = tasks.find(
        ({taskType, taskShow, taskValue}) => String(taskType) === BANNER_TASK && taskShow && taskValue,
      );
      if (!tasks.length) setItems([]);
      else if (banner) setItems(SafeJson.parseArray<BannerItem>(banner.taskValue));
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
  const [pager, setPager] = useState<PagerView | null>(null);
  useEffect(() => {
    if (items.length < 2 || !pager) return undefined;
    const timer = setTimeout(() => pager.setPage((place + 1) % items.length), TURN_MS);
    return () => clearTimeout(timer);
  }, [items.length, pager, place]);
  if (!items.length) return null;
  return (
    <PagerView
      ref={setPager}
      style={styles.banner}
      onPageSelected={({nativeEvent}) => setPlace(nativeEvent.position)}
    >
      {items.map(({bannerImgNm = '', bannerLink}, index) => (
        <View key={index}>
          <UITouchableOpacity
            disabled={!bannerLink}
            style={styles.picture}
            onPress={() => bannerLink && Method.openWebView(bannerLink)}
          >
            <UIImage source={http.imagUrl(bannerImgNm)} style={styles.picture} />
          </UITouchableOpacity>
        </View>
      ))}
    </PagerView>
  );
};

const styles = StyleSheet.create({banner: {height: 80}, picture: {flex: 1}});
