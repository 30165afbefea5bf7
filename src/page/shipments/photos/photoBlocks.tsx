/*
 * Wraps `PictureGroup` for shipment photos: it picks the camera or album source, maps uploaded
 * files to the stored photo format and sets the texts for failures. The variant for several photos
 * only adds its minimum and other texts and then renders the plain one, so both share the same
 * upload path.
 */
import type {Ref} from 'react';
import {StyleSheet} from 'react-native';
import {http} from '../../../core/http/http';
import {colour} from '../../widget/look';
import {
  PictureGroup,
  type PictureGroupHandle,
  type PictureGroupProps,
} from '../../widget/picture/PictureGroup';
import {severalPictures} from '../../widget/picture/cameraAndAlbum';
import type {EWater} from '../form/ShipmentsEGoodInfoRsp';

export interface PhotoBlockProps extends Pick<
  PictureGroupProps<EWater>,
  | 'imgs'
  | 'title'
  | 'before'
  | 'toast'
  | 'warning'
  | 'onChange'
  | 'edit'
  | 'keep'
  | 'required'
  | 'exampleIcon'
  | 'exampleToastIcon'
  | 'children'
  | 'messages'
  | 'inTurn'
  | 'reportAs'
  | 'unreadable'
> {
  /**
   * Neither limit is taken out by the plain view; both reach `PictureGroup` with the rest of the
   * props.
   */
  max: number;
  min?: number;
  /** At least one is needed. */
  showReadToastIcon?: boolean;
  /** "1": the host writes the order into the pictures. */
  waterMarkFlag?: string;
  /** No album. */
  takePhoto?: boolean;
  orderId?: string;
  ref?: Ref<PictureGroupHandle<EWater>>;
}

/** Photos of one kind. */
export const ShipmentsImageSelectView = ({
  showReadToastIcon = false,
  edit = true,
  waterMarkFlag,
  takePhoto,
  orderId,
  ...group
}: PhotoBlockProps) => {
  // The code goes to the group and into its `unreadable` text. The variant for several photos
  // brings its own text with R1001, which wins because `group` is spread last.
  const faultCode = waterMarkFlag === '1' ? 'R1001' : 'R1002';
  return (
    <PictureGroup<EWater>
      edit={edit}
      faultCode={faultCode}
      reportAs="ShipmentsImageSelectView"
      required={showReadToastIcon}
      source={severalPictures({takePhoto, waterMarkFlag, orderId})}
      style={styles.block}
      transformData={({url, eTag, original}) => ({
        picUrl: url,
        etag: eTag,
        picOrgUrl: original?.url,
        orgEtag: original?.eTag,
      })}
      transformUrl={({picUrl}) => http.imagUrl(picUrl)}
      unreadable={unreadable(faultCode)}
      {...group}
    />
  );
};

/**
 * It stands below its first use, which works because the views call it only while rendering, when
 * the module has been evaluated.
 */
const unreadable = (faultCode: string) => `请重新选择上传文件(${faultCode})`;

/** Photos of one kind, of which there have to be several. */
export const ShipmentsPersonCarGoodsImageSelectView = ({
  min,
  toast = '',
  ...block
}: PhotoBlockProps & {min: number}) => (
  <ShipmentsImageSelectView
    min={min}
    unreadable={unreadable('R1001')}
    toast={`最少上传${min}张，最多可上传${block.max}张照片${toast}`}
    {...block}
  />
);

const styles = StyleSheet.create({block: {padding: 7, backgroundColor: colour.card}});
