import {type Ref, useImperativeHandle} from 'react';
import {type ImageStyle, type StyleProp, StyleSheet, View} from 'react-native';
import {gScreen_width} from '../../core/device/screen';
import {http} from '../../core/http/http';
import {openPage} from '../../core/navigation/openPage';
import {type PictureSource, severalPictures} from '../widget/picture/pictureSources';
import {usePictures} from '../widget/picture/usePictures';
import {pictures} from '../widget/picture/serverPictures';
import {UIImage, type UIImageProps} from '../widget/picture/UIImage';
import {UITouchableOpacity} from '../widget/UITouchableOpacity';

export interface SlotHandle {
  /** As a tap on the empty slot. */
  triggerUpload: () => void;
}

export interface UIImageSingleFileViewProps {
  /** The stored picture. The slot keeps what the user uploads until another one is handed in here. */
  url?: string;
  /** Shown while the slot is empty: a picture of the host, or a file on the image host. */
  defaultValue?: string;
  imgStyle?: StyleProp<ImageStyle>;
  resizeMode?: UIImageProps['resizeMode'];
  /** False: what is there is only looked at. */
  edit?: boolean;
  canDelete?: boolean;
  source?: PictureSource;
  showLoading?: (show: boolean) => void;
  onPostSuccess?: (url: string) => void;
  onDelPic?: () => void;
  ref?: Ref<SlotHandle>;
}

/** The slot for one picture of a licence. */
export const UIImageSingleFileView = ({
  url,
  defaultValue = 'certification_driver_license_template',
  imgStyle,
  resizeMode = 'stretch',
  edit = true,
  canDelete = true,
  source = severalPictures(),
  showLoading,
  onPostSuccess,
  onDelPic,
  ref,
}: UIImageSingleFileViewProps) => {
  const {list, entries} = usePictures<string>({
    imgs: url ? [url] : [],
    followImgs: true,
    // The slot shows the last one: of two uploads under way, the one that ends later stays.
    max: Infinity,
    source: {...source, most: 1},
    transformUrl: http.imagUrl,
    transformData: uploaded => uploaded.url,
    showLoading,
    onChange: uploaded => onPostSuccess?.(uploaded.at(-1)!),
  });
  const shown = entries.at(-1);
  useImperativeHandle(ref, () => ({triggerUpload: list.add}), [list]);

  const empty = () => {
    list.clear();
    onDelPic?.();
  };

  const preview = (picture: string) =>
    openPage(
      'ImagePreViewPage',
      {urlList: [http.imagUrl(picture)], canDelete: edit && canDelete},
      {callBack: empty},
    );
  const press = () => {
    if (shown) preview(shown);
    else if (edit) list.add();
  };

  return (
    <View>
      <UITouchableOpacity accessibilityLabel={shown ? '查看图片' : '添加图片'} onPress={press}>
        <UIImage
          resizeMode={resizeMode}
          source={shown ? http.imagUrl(shown) : templateAddress(defaultValue)}
          style={[styles.picture, imgStyle]}
        />
      </UITouchableOpacity>
      {shown && canDelete && (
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

const templateAddress = (name: string) => (name.endsWith('.png') ? http.imagUrl(name) : name);

const THUMB = {top: 12, right: 12};

const styles = StyleSheet.create({
  picture: {width: gScreen_width, height: 150},
  delete: {position: 'absolute', top: 0, right: 0},
  deleteIcon: {width: 22, height: 22},
});
