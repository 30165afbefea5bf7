import {type Ref, useImperativeHandle} from 'react';
import {EditablePictures} from './EditablePictures';
import {onePicture} from './cameraAndAlbum';
import {usePictures} from './usePictures';

interface UIImageSelectViewProps<Entry> {
  /** The pictures at first. */
  imgs?: Entry[] | null;
  max?: number;
  rowSize?: number;
  edit?: boolean;
  /** The camera only, without the album. */
  takePhoto?: boolean;
  transformUrl: (entry: Entry) => string;
  /** Makes the entry for an uploaded picture. Without it nothing can be added. */
  transformData?: (url: string) => Entry;
  onChange?: (list: Entry[]) => void;
  showLoading?: (show: boolean) => void;
  ref?: Ref<{
    getImages: () => Entry[];
    /** Whether the form may be sent. Not while pictures are on their way or have failed: then the user has been told. */
    check: () => boolean;
  }>;
}

/** Pictures that are added one at a time. */
export const UIImageSelectView = <Entry,>({
  rowSize,
  edit = false,
  takePhoto,
  transformData,
  max = 0,
  ref,
  ...options
}: UIImageSelectViewProps<Entry>) => {
  const pictures = usePictures({
    ...options,
    max,
    source: onePicture({takePhoto}),
    transformData: transformData && (({url}) => transformData(url)),
    unreadable: '数据解析失败，请重试',
  });
  const {list, uploads} = pictures;
  useImperativeHandle(ref, () => ({getImages: () => list.entries, check: uploads.check}), [list, uploads]);

  return (
    <EditablePictures
      delPic={(_position, deleted) => list.deleteOne(deleted)}
      edit={edit}
      max={max}
      pictures={pictures}
      rowSize={rowSize}
      transformUrl={options.transformUrl}
    />
  );
};
