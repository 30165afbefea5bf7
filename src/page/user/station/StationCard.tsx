/*
 * Shows a station as a card with a picture, name, address, a few facility tags and buttons. The
 * card and its appointment button open their pages with `channelDealersId` alone, so nothing else
 * of the station travels along. The tags come from looking up the station's codes in the
 * `facilities` table, which holds the names.
 */
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {openPage} from '../../../core/navigation/openPage';
import {ArrayUtils} from '../../../core/utils/ArrayUtils';
import {TextUtils} from '../../../core/utils/TextUtils';
import {Card, CardButton} from '../../widget/Card';
import {UIImage} from '../../widget/picture/UIImage';
import {facilities} from './facilities';
import {NavigationButton} from './NavigationButton';
import {type Station, takesAppointments} from './stationRequests';
import {colour, look} from '../../widget/look';

/**
 * Caps the codes that are looked up, not the tags that are drawn, so a card may show fewer.
 */
const SHOWN_FACILITIES = 3;

/** A service station in the list. */
export const StationCard = ({station}: {station: Station}) => {
  const {channelDealersId, channelDealersName, serviceStationAddress, fileUrls} = station;
  const codes = ArrayUtils.isNoEmpty(station.facilities) ? station.facilities : [];
  // The cut comes before the lookup, and a code that the table lacks gives no tag yet uses up a
  // place. Codes 1, 99, 5 and 2 are cut to 1, 99 and 5, which leaves the tags 停车场 and 商店.
  const offered = codes
    .slice(0, SHOWN_FACILITIES)
    .flatMap(code => facilities.filter(facility => TextUtils.equals(facility.code, code)));
  // The picture's box keeps its 100 by 100 even without a picture, so the texts line up from card
  // to card.
  return (
    <Card style={styles.card} onPress={() => openPage('CardholderDetailPage', {channelDealersId})}>
      <View style={styles.picture}>
        {fileUrls?.[0] && (
          <UIImage resizeMode="cover" source={http.imagUrl(fileUrls[0])} style={styles.picture} />
        )}
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={2} style={look.name}>
          {channelDealersName}
        </Text>
        <Text numberOfLines={2} style={styles.address}>
          {serviceStationAddress}
        </Text>
        <View style={styles.row}>
          {offered.map(({code, name}) => (
            <Text key={code} style={look.tag}>
              {name}
            </Text>
          ))}
        </View>
        <View style={[styles.row, styles.buttons]}>
          {takesAppointments(station.vehicleMaintenance) && (
            <CardButton
              outlined
              style={styles.button}
              text="预约维修"
              onPress={() => openPage('FillRepairOrderPage', {channelDealersId})}
            />
          )}
          <NavigationButton place={station} />
        </View>
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  card: {flexDirection: 'row', gap: 12, padding: 12},
  picture: {width: 100, height: 100, borderRadius: 6, backgroundColor: colour.box},
  facts: {flex: 1, gap: 6},
  address: {...look.label, lineHeight: 20},
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 6},
  buttons: {justifyContent: 'flex-end'},
  // Both fit beside the picture on a narrow phone.
  button: {paddingHorizontal: 10},
});
