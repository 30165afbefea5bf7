import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Method} from '../../../core/Method';
import {colour} from '../look';
import {UIImage} from './UIImage';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {UIImagePostItem, type UIImagePostItemProps} from './UIImagePostItem';
import type {usePictures} from './usePictures';

export interface ExampleIcons {
  /** Shown in place of an empty grid when both are given; the second one once pictures were found missing. */
  exampleIcon?: string;
  exampleToastIcon?: string;
}

interface EditablePicturesProps<Entry>
  extends ExampleIcons, Omit<UIImagePostItemProps<Entry>, 'item' | 'uploads'> {
  pictures: ReturnType<typeof usePictures<Entry>>;
  missing?: boolean;
}

/** The grid with what the host does for it: its camera, its store and its viewer. */
export const EditablePictures = <Entry,>({
  pictures: {list, entries, uploads, waiting},
  exampleIcon,
  exampleToastIcon,
  missing = false,
  edit,
  choosePic = uploads.choose,
  lookImagePage = (_entry, address) => Method.onLookImageClick2(address),
  ...grid
}: EditablePicturesProps<Entry>) => {
  const example = exampleIcon && exampleToastIcon && (missing ? exampleToastIcon : exampleIcon);
  return edit && !entries.length && !waiting.length && example ? (
    <Example key={example} picture={example} onPress={choosePic} />
  ) : (
    <UIImagePostItem
      choosePic={choosePic}
      delUpload={uploads.drop}
      delPic={(_position, entry) => list.deleteSame(entry)}
      item={entries}
      lookImagePage={lookImagePage}
      retryUpload={uploads.retry}
      uploads={waiting}
      {...grid}
      edit={edit ?? true}
    />
  );
};

const Example = ({picture, onPress}: {picture: string; onPress?: () => void}) => {
  const [hasLoaded, setHasLoaded] = useState(false);
  return (
    <UITouchableOpacity accessibilityLabel="添加图片" style={styles.example} onPress={onPress}>
      {/* The host's own picture shows where to tap until the example has come over the network. */}
      {!hasLoaded && <UIImage source="base_selector_view_photo_2" style={StyleSheet.absoluteFill} />}
      <UIImage source={picture} style={styles.exampleIcon} onLoad={() => setHasLoaded(true)} />
    </UITouchableOpacity>
  );
};

const styles = StyleSheet.create({
  example: {alignSelf: 'center', maxWidth: '100%', marginVertical: 7, backgroundColor: colour.box},
  exampleIcon: {width: 330, maxWidth: '100%', height: 155},
});
