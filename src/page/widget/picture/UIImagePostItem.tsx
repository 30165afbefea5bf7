import {memo, type RefObject, useLayoutEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {http} from '../../../core/http/http';
import {keysOf} from '../../../core/utils/keysOf';
import type {PictureUpload} from './PictureUploads';
import {pictures} from './serverPictures';
import {UIImage} from './UIImage';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {UploadCover} from './UploadCover';

export interface UIImagePostItemProps<Entry> {
  item: Entry[];
  /** The address to show. */
  transformUrl: (entry: Entry) => string;
  /** The colour of the frame around a picture that may be changed, if it has one. */
  frameOf?: (entry: Entry) => string | undefined;
  rowSize?: number;
  /** Shows the badges that delete, and while there are fewer than `max` pictures the tile that adds. */
  edit?: boolean;
  max?: number;
  choosePicIcon?: string;
  choosePic?: () => void;
  delPic?: (position: number, entry: Entry, address: string) => void;
  lookImagePage?: (entry: Entry, address: string) => void;
  /** Pictures on their way stand behind the others. */
  uploads?: PictureUpload[];
  delUpload?: (upload: PictureUpload) => void;
  retryUpload?: (upload: PictureUpload) => void;
}

/** Pictures as square tiles in rows. */
export const UIImagePostItem = <Entry,>({
  item,
  transformUrl,
  frameOf,
  rowSize = 4,
  edit = false,
  max = 0,
  choosePicIcon = http.imagUrl(pictures.addPhoto),
  choosePic,
  delPic,
  lookImagePage,
  uploads = [],
  delUpload = () => {},
  retryUpload = () => {},
}: UIImagePostItemProps<Entry>) => {
  const side = (gScreen_width - 13 * (rowSize + 1)) / rowSize;
  const addresses = item.map(transformUrl);
  const keys = keysOf(addresses);

  const pictureActions = useLatest({
    look: (entry: Entry) => lookImagePage?.(entry, transformUrl(entry)),
    remove: (entry: Entry) => delPic?.(item.indexOf(entry), entry, transformUrl(entry)),
  });
  const uploadActions = useLatest({look: retryUpload, remove: delUpload});

  return (
    <View style={styles.grid}>
      {item.map((entry, position) => {
        const address = addresses[position];
        return (
          <Tile
            // A deleted picture must not make those behind it load anew.
            key={keys[position]}
            actions={pictureActions}
            address={address}
            edit={edit}
            frame={edit ? frameOf?.(entry) : undefined}
            name={`图片${position + 1}`}
            shown={entry}
            side={side}
          />
        );
      })}
      {uploads.map((upload, index) => (
        <Tile
          key={upload.id}
          actions={uploadActions}
          address={upload.file}
          edit={edit}
          name={`图片${item.length + index + 1}`}
          shown={upload}
          side={side}
          state={upload.hasFailed ? '上传失败，重试' : '正在上传'}
        />
      ))}
      {edit && item.length + uploads.length < max && (
        <UITouchableOpacity accessibilityLabel="添加图片" onPress={choosePic}>
          <UIImage
            placeholder="base_selector_view_photo_2"
            source={choosePicIcon}
            style={{width: side, height: side}}
          />
        </UITouchableOpacity>
      )}
    </View>
  );
};

interface TileActions {
  look(shown: unknown): void;
  remove(shown: unknown): void;
}

/** A tile that is not rendered again still calls the latest of these. */
const useLatest = <Actions,>(actions: Actions) => {
  const latest = useRef(actions);
  useLayoutEffect(() => {
    latest.current = actions;
  });
  return latest;
};

interface TileProps {
  /** The picture that the actions get. Its position would not do: it may change before a tap takes effect. */
  shown: unknown;
  address: string;
  name: string;
  side: number;
  edit: boolean;
  frame?: string;
  /** For a picture that is not uploaded yet. */
  state?: '正在上传' | '上传失败，重试';
  actions: RefObject<TileActions>;
}

/** Of a hundred photos only the one that has changed is rendered again. */
const Tile = memo(({shown, address, name, side, edit, frame, state, actions}: TileProps) => (
  <View>
    <UITouchableOpacity
      accessibilityLabel={state ? `${name}${state}` : name}
      onPress={() => actions.current.look(shown)}
    >
      <UIImage
        resizeMode="cover"
        source={address}
        style={[{width: side, height: side}, frame !== undefined && {borderWidth: 1, borderColor: frame}]}
      />
      {state && <UploadCover hasFailed={state !== '正在上传'} />}
    </UITouchableOpacity>
    {edit && (
      <UITouchableOpacity
        accessibilityLabel={`删除${name}`}
        style={styles.delete}
        onPress={() => actions.current.remove(shown)}
      >
        <UIImage
          placeholder="base_close_circle"
          source={http.imagUrl(pictures.deletePhoto)}
          style={styles.deleteIcon}
        />
      </UITouchableOpacity>
    )}
  </View>
));

const GAP = 7;

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: GAP, margin: GAP},
  delete: {position: 'absolute', top: 0, right: 0},
  deleteIcon: {width: 27, height: 27},
});
