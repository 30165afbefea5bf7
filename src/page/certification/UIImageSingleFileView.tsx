import {type ImageStyle, type StyleProp, StyleSheet, View} from 'react-native';
import {gScreen_width} from '../../core/device/screen';
import {http} from '../../core/http/http';
import {openPage} from '../../core/navigation/openPage';
import {severalPictures} from '../widget/picture/pictureSources';
import {usePictures} from '../widget/picture/usePictures';
import {pictures} from '../widget/picture/serverPictures';
import {UIImage} from '../widget/picture/UIImage';
import {UITouchableOpacity} from '../widget/UITouchableOpacity';

interface UIImageSingleFileViewProps {
  /** The stored picture. The slot keeps what the user uploads until another one is handed in here. */
  url?: string;
  /** Shown while the slot is empty. */
  defaultValue?: string;
  imgStyle?: StyleProp<ImageStyle>;
  showLoading?: (show: boolean) => void;
  onPostSuccess?: (url: string) => void;
  onDelPic?: () => void;
}

/** The slot for one picture of a licence. */
export const UIImageSingleFileView = ({
  url,
  defaultValue = 'certification_driver_license_template',
  imgStyle,
  showLoading,
  onPostSuccess,
  onDelPic,
}: UIImageSingleFileViewProps) => {
  const {list, entries} = usePictures<string>({
    imgs: url ? [url] : [],
    followImgs: true,
    // The slot shows the last one: of two uploads under way, the one that ends later stays.
    max: Infinity,
    source: {...severalPictures(), most: 1},
    transformUrl: http.imagUrl,
    transformData: uploaded => uploaded.url,
    showLoading,
    onChange: uploaded => onPostSuccess?.(uploaded.at(-1)!),
  });
  const shown = entries.at(-1);

  const empty = () => {
    list.clear();
    onDelPic?.();
  };

  const preview = (picture: string) =>
    openPage('ImagePreViewPage', {urlList: [http.imagUrl(picture)], canDelete: true}, {callBack: empty});

  return (
    <View>
      <UITouchableOpacity
        accessibilityLabel={shown ? '查看图片' : '添加图片'}
        onPress={() => (shown ? preview(shown) : list.add())}
      >
        <UIImage
          resizeMode="stretch"
          source={shown ? http.imagUrl(shown) : defaultValue}
          style={[styles.picture, imgStyle]}
        />
      </UITouchableOpacity>
      {shown && (
        <UITouchableOpacity
          accessibilityLabel="删除图片"
          hitSlop={THUMB}
          style={styles.delete}
          onPress={empty}
        >
          <UIImage source={http.imagUrl(pictures.deletePhoto)} style={styles.deleteIcon} />
        </UITouchableOpacity>
      )}
    </View>
  );
};

const THUMB = {top: 12, right: 12};

const styles = StyleSheet.create({
  picture: {width: gScreen_width, height: 150},
  delete: {position: 'absolute', top: 0, right: 0},
  deleteIcon: {width: 22, height: 22},
});
