/*
 * Draws videos as tiles and asks the host for a preview picture of each. The grid computes one
 * size for all tiles and passes the owner's callbacks on to them. Each tile keeps its own preview,
 * which it hands back when the video is opened or deleted. The list itself stays with the owner:
 * nothing here adds or removes a video.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {keysOf} from '../../../core/utils/keysOf';
import {fileOf} from '../picture/pickedPictures';
import {UIImage} from '../picture/UIImage';
import {UITouchableOpacity} from '../UITouchableOpacity';

const NO_PREVIEW = 'base_selector_view_photo_2';

interface VideoThum<Video> {
  data: Video;
  /** The picture that stands for the video. */
  thum: string;
}

interface VideoActions<Video> {
  /** Shows what adds a video and deletes one. */
  edit?: boolean;
  /** The full address. */
  transformUrl: (video: Video) => string;
  lookImagePage?: (video: Video, preview: VideoThum<Video>) => void;
  /**
   * The preview is absent if the user deletes the video before the host has answered.
   */
  delPic?: (position: number, video: Video, preview?: VideoThum<Video>) => void;
}

interface UIVideoThumPostItemProps<Video> extends VideoActions<Video> {
  items: Video[];
  /**
   * Only decides whether the tile for adding is shown; items beyond it are still drawn.
   */
  max: number;
  rowSize?: number;
  choosePic?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Videos as square tiles in rows. `VideoGroup` also records, uploads and plays them. */
export const UIVideoThumPostItem = <Video,>({
  items,
  max,
  rowSize = 4,
  choosePic,
  transformUrl,
  style,
  ...actions
}: UIVideoThumPostItemProps<Video>) => {
  const keys = keysOf(items, transformUrl);
  // Reckons 13 for each gap and edge where the grid uses 7, which leaves some width spare. At a
  // width of 375 with 4 in a row, a tile is (375 - 65) / 4 = 77.5, and the row takes 345 of the
  // 375.
  const size = (gScreen_width - 13 * (rowSize + 1)) / rowSize;
  return (
    <View style={[styles.grid, style]}>
      {items.map((item, index) => (
        <UIVideoThumItem
          key={keys[index]}
          index={index}
          item={item}
          size={size}
          transformUrl={transformUrl}
          {...actions}
        />
      ))}
      {actions.edit && items.length < max && (
        <UITouchableOpacity accessibilityLabel="添加视频" onPress={choosePic}>
          <UIImage source={NO_PREVIEW} style={{width: size, height: size}} />
        </UITouchableOpacity>
      )}
    </View>
  );
};

interface UIVideoThumItemProps<Video> extends VideoActions<Video> {
  item: Video;
  index: number;
  size: number;
}

const UIVideoThumItem = <Video,>({
  item,
  index,
  size,
  edit,
  transformUrl,
  lookImagePage,
  delPic,
}: UIVideoThumItemProps<Video>) => {
  // Unset until the host has answered. After a failure it holds the substitute picture, so the
  // video can still be opened.
  const [preview, setPreview] = useState<VideoThum<Video>>();
  const url = transformUrl(item);
  // As an effect event it sees the latest `item`, while the effect depends on the address alone: a
  // new object with the same address does not ask the host again.
  const show = useEffectEvent((answer: {code?: string; data?: string; msg?: string} | null) => {
    const isThere = TextUtils.equals(answer?.code, 200) && Boolean(answer?.data);
    // A call that failed outright arrives as null and has no message, so the user just sees the
    // substitute picture.
    if (!isThere && answer?.msg) Method.showToast(answer.msg);
    setPreview({data: item, thum: isThere ? fileOf(answer!.data!) : NO_PREVIEW});
  });

  useEffect(() => {
    // Cleared when the tile goes or its address changes, so that a late answer can't set the
    // preview of an earlier address.
    let isShown = true;
    Method.transferNativeMethod<{code: string}>('CommonReactNativeExtension', 'getWebVideoThumbnail', {url})
      .catch(() => null)
      .then(answer => isShown && show(answer));
    return () => {
      isShown = false;
    };
  }, [url]);

  const look = () => {
    if (preview) lookImagePage?.(item, preview);
    else Method.showToast('解析视频预览信息失效');
  };
  return (
    <View>
      <UITouchableOpacity accessibilityLabel={`视频${index + 1}`} onPress={look}>
        <UIImage resizeMode="cover" source={preview?.thum} style={{width: size, height: size}} />
        <View style={styles.play}>
          <UIImage source="jz_play_normal" style={styles.icon} />
        </View>
      </UITouchableOpacity>
      {edit && (
        <UITouchableOpacity
          accessibilityLabel={`删除视频${index + 1}`}
          style={styles.delete}
          onPress={() => delPic?.(index, item, preview)}
        >
          <UIImage source="review_alterdialog_skip" style={styles.icon} />
        </UITouchableOpacity>
      )}
    </View>
  );
};

/**
 * Serves both between the tiles and around the grid. Above 13 the tiles of a full row would no
 * longer fit the screen's width.
 */
const GAP = 7;

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: GAP, margin: GAP},
  play: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  icon: {width: 27, height: 27},
  delete: {position: 'absolute', top: 0, right: 0},
});
