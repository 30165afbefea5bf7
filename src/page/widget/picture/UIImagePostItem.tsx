import {StyleSheet, View} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {http} from '../../../core/http/http';
import {pictures} from './serverPictures';
import {UIImage} from './UIImage';
import {UITouchableOpacity} from '../UITouchableOpacity';

export interface UIImagePostItemProps<Entry> {
  item: Entry[];
  /** The address to show. */
  transformUrl: (entry: Entry) => string;
  rowSize?: number;
  /** Shows the badges that delete, and while there are fewer than `max` pictures the tile that adds. */
  edit?: boolean;
  max?: number;
  choosePicIcon?: string;
  choosePic?: () => void;
  delPic?: (position: number, entry: Entry, address: string) => void;
  lookImagePage?: (entry: Entry, address: string) => void;
}

/** Pictures as square tiles in rows. */
export const UIImagePostItem = <Entry,>({
  item,
  transformUrl,
  rowSize = 4,
  edit = false,
  max = 0,
  choosePicIcon = http.imagUrl(pictures.addPhoto),
  choosePic,
  delPic,
  lookImagePage,
}: UIImagePostItemProps<Entry>) => {
  const side = (gScreen_width - 13 * (rowSize + 1)) / rowSize;
  const tile = {width: side, height: side};
  const addresses = item.map(transformUrl);
  return (
    <View style={styles.grid}>
      {item.map((entry, position) => {
        const address = addresses[position];
        // A deleted picture must not make those behind it load anew.
        const isFirst = addresses.indexOf(address) === position;
        return (
          <View key={isFirst ? address : `${address} ${position}`}>
            <UITouchableOpacity
              accessibilityLabel={`图片${position + 1}`}
              onPress={() => lookImagePage?.(entry, address)}
            >
              <UIImage resizeMode="cover" source={address} style={tile} />
            </UITouchableOpacity>
            {edit && (
              <UITouchableOpacity
                accessibilityLabel={`删除图片${position + 1}`}
                style={styles.delete}
                onPress={() => delPic?.(position, entry, address)}
              >
                <UIImage source={http.imagUrl(pictures.deletePhoto)} style={styles.deleteIcon} />
              </UITouchableOpacity>
            )}
          </View>
        );
      })}
      {edit && item.length < max && (
        <UITouchableOpacity accessibilityLabel="添加图片" onPress={choosePic}>
          <UIImage source={choosePicIcon} style={tile} />
        </UITouchableOpacity>
      )}
    </View>
  );
};

const GAP = 7;

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: GAP, margin: GAP},
  delete: {position: 'absolute', top: 0, right: 0},
  deleteIcon: {width: 27, height: 27},
});
