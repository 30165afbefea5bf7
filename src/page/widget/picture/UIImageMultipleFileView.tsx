import {type Ref, useImperativeHandle, useState} from 'react';
import {http} from '../../../core/http/http';
import {EditablePictures, type ExampleIcons} from './EditablePictures';
import {severalPictures} from './cameraAndAlbum';
import {usePictures} from './usePictures';

interface UIImageMultipleFileViewProps extends ExampleIcons {
  /** Addresses of stored pictures. Another list replaces the one shown. */
  imgs?: string[] | null;
  max: number;
  rowSize?: number;
  edit?: boolean;
  /** The camera only, without the album. */
  takePhoto?: boolean;
  transformUrl?: (address: string) => string;
  onChange?: (list: string[]) => void;
  showLoading?: (show: boolean) => void;
  ref?: Ref<{
    getImages: () => string[];
    /** Whether the form may be sent. Not while pictures are on their way or have failed: then the user has been told. */
    check: () => boolean;
    /** Changes the example to `exampleToastIcon`, or back. */
    setShowReadImg: (show: boolean) => void;
  }>;
}

/** @deprecated Take `PictureGroup`. Here, too, pictures are added several at a time. */
export const UIImageMultipleFileView = ({
  rowSize,
  edit,
  takePhoto,
  exampleIcon,
  exampleToastIcon,
  transformUrl = http.imagUrl,
  ref,
  ...options
}: UIImageMultipleFileViewProps) => {
  const [missing, setMissing] = useState(false);
  const pictures = usePictures({
    ...options,
    followImgs: true,
    source: severalPictures({takePhoto}),
    transformUrl,
    transformData: ({url}) => url,
  });
  const {list, uploads} = pictures;
  useImperativeHandle(
    ref,
    () => ({getImages: () => list.entries, check: uploads.check, setShowReadImg: setMissing}),
    [list, uploads],
  );

  return (
    <EditablePictures
      edit={edit}
      exampleIcon={exampleIcon}
      exampleToastIcon={exampleToastIcon}
      max={options.max}
      missing={missing}
      pictures={pictures}
      rowSize={rowSize}
      transformUrl={transformUrl}
    />
  );
};
