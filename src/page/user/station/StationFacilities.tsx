/*
 * Goes through the `facilities` table in its order and draws a block for each entry that the
 * station offers. The table supplies title, icon and wording, while the station's detail supplies
 * the values and pictures. Pressing a picture passes on the whole block's pictures with the
 * position of the pressed one.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {UIImage} from '../../widget/picture/UIImage';
import {facilities} from './facilities';
import {PicturePages} from './PicturePages';
import type {StationDetail} from './stationRequests';
import {look} from '../../widget/look';

/** What a station offers, one below the other. */
export const StationFacilities = ({station}: {station: StationDetail}) => (
  <ScrollView>
    {facilities.map(({code, name, member, icon, title = name, describe}) => {
      // `member` names the field of the detail that belongs to this entry. A missing field draws
      // nothing, and neither does a flag other than 1.
      const detail = station[member];
      return detail && TextUtils.equals(detail.provideFlag, 1) ? (
        <FacilityBlock
          key={code}
          fileUrls={detail.fileUrls}
          icon={icon}
          text={describe?.(detail)}
          title={title}
        />
      ) : null;
    })}
  </ScrollView>
);

interface FacilityBlockProps {
  title: string;
  icon: string;
  /**
   * Undefined for an entry without `describe`; it can also be "", as for a parking lot without a
   * count. Neither draws a line.
   */
  text?: string;
  fileUrls: string[];
}

const FacilityBlock = ({title, icon, text, fileUrls}: FacilityBlockProps) => (
  <View style={styles.facility}>
    <UIImage source={icon} style={styles.icon} />
    <View style={styles.body}>
      <Text style={styles.title}>{title}</Text>
      {text ? <Text style={styles.text}>{text}</Text> : null}
      <PicturePages
        fileUrls={fileUrls}
        height={PICTURE_HEIGHT}
        width={PICTURE_WIDTH}
        onPress={position => Method.onLookImageClick(fileUrls.map(http.imagUrl), position)}
      />
    </View>
  </View>
);

const EDGE = 14;
const ICON = 20;
const GAP = 8;
/**
 * What is left beside the icon: on a screen 390 wide, 390 - 28 - 20 - 8 = 334, and so 167 high.
 * The styles share these constants, which keeps the pictures within the row.
 */
const PICTURE_WIDTH = gScreen_width - 2 * EDGE - ICON - GAP;
const PICTURE_HEIGHT = Math.round(PICTURE_WIDTH / 2);

const styles = StyleSheet.create({
  facility: {flexDirection: 'row', gap: GAP, paddingHorizontal: EDGE, paddingVertical: 12},
  icon: {width: ICON, height: ICON},
  body: {flex: 1, gap: 8},
  title: {...look.name, lineHeight: ICON},
  text: {...look.label, lineHeight: 20},
});
