import {type Ref, useImperativeHandle} from 'react';
import {type ImageResizeMode, type ImageStyle, type StyleProp, StyleSheet, View} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import type {Step} from '../page/Run';
import {colour} from '../look';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {type PictureSource, severalPictures} from './cameraAndAlbum';
import {useUploads} from './PictureUploads';
import {pictures} from './serverPictures';
import {UIImage} from './UIImage';
import {UploadCover} from './UploadCover';

export interface SlotHandle {
  /** As a tap on the empty slot. What is taken replaces the picture. */
  triggerUpload: () => void;
  /** Gives up a picture that is on its way. */
  clear: () => void;
  /** A step of a press: waits for a picture that is on its way. False: it has failed, and the user has been told. */
  arrived: Step;
}

export interface UIImageSingleFileViewProps {
  /** The stored picture. What the user uploads shows once its owner hands it in here, so that he can refuse it. */
  url?: string;
  /** Shown while the slot is empty: a picture of the host, or a file on the image host. */
  defaultValue?: string;
  imgStyle?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  /** False: the picture can only be looked at. */
  edit?: boolean;
  /** Nothing can be uploaded. A text tells why at a tap. */
  locked?: boolean | string;
  canDelete?: boolean;
  source?: PictureSource;
  showLoading?: (show: boolean) => void;
  onPostSuccess?: (url: string) => void;
  onDelPic?: () => void;
  ref?: Ref<SlotHandle>;
}

/** The slot for one picture, such as a licence. */
export const UIImageSingleFileView = ({
  url,
  defaultValue = 'certification_driver_license_template',
  imgStyle,
  resizeMode = 'stretch',
  edit = true,
  locked,
  canDelete = true,
  source = severalPictures(),
  showLoading,
  onPostSuccess,
  onDelPic,
  ref,
}: UIImageSingleFileViewProps) => {
  const {uploads, waiting} = useUploads({
    source: {...source, most: 1},
    room: () => 1,
    showLoading,
    onStored: stored => onPostSuccess?.(stored.url),
  });
  const upload = waiting.at(0);

  const add = () => {
    if (typeof locked === 'string') Method.showToast(locked);
    if (locked || !edit) return;
    uploads.clear();
    uploads.choose();
  };
  useImperativeHandle(ref, () => {
    const {clear, arrived} = uploads;
    return {triggerUpload: add, clear, arrived};
  });

  const preview = (address: string) =>
    openPage('ImagePreViewPage', {urlList: [address], canDelete: edit && canDelete}, {callBack: onDelPic});

  const press = () => {
    if (upload) uploads.retry(upload);
    else if (url) preview(http.imagUrl(url));
    else add();
  };

  return (
    <View>
      <UITouchableOpacity accessibilityLabel={labelOf(url, upload)} onPress={press}>
        <UIImage
          resizeMode={resizeMode}
          source={upload?.file ?? (url ? http.imagUrl(url) : templateAddress(defaultValue))}
          style={[styles.picture, Boolean(upload || url) && styles.taken, imgStyle]}
        />
        {upload && <UploadCover hasFailed={upload.hasFailed} />}
      </UITouchableOpacity>
      {Boolean(upload || (url && canDelete)) && (
        <UITouchableOpacity
          accessibilityLabel="删除图片"
          hitSlop={THUMB}
          style={styles.delete}
          onPress={() => (upload ? uploads.drop(upload) : onDelPic?.())}
        >
          <UIImage
            placeholder="base_close_circle"
            source={http.imagUrl(pictures.deletePhoto)}
            style={styles.deleteIcon}
          />
        </UITouchableOpacity>
      )}
    </View>
  );
};

const labelOf = (url?: string, upload?: {hasFailed: boolean}) => {
  if (upload) return upload.hasFailed ? '图片上传失败，重试' : '图片正在上传';
  return url ? '查看图片' : '添加图片';
};

const templateAddress = (name: string) => (name.endsWith('.png') ? http.imagUrl(name) : name);

const THUMB = {top: 12, right: 12};

const styles = StyleSheet.create({
  picture: {width: gScreen_width, height: 150},
  // The ground shows to which picture the cross belongs.
  taken: {backgroundColor: colour.box},
  delete: {position: 'absolute', top: 0, right: 0},
  deleteIcon: {width: 22, height: 22},
});
