import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {http} from '../../../core/http/http';
import {openPage} from '../../../core/navigation/openPage';
import {ArrayUtils} from '../../../core/utils/ArrayUtils';
import {TextUtils} from '../../../core/utils/TextUtils';
import {Card} from '../../widget/Card';
import {UIButton} from '../../widget/UIButton';
import {UIImage} from '../../widget/picture/UIImage';
import {facilities} from './facilities';
import {NavigationButton} from './NavigationButton';
import {type Station, takesAppointments} from './stationRequests';

const SHOWN_FACILITIES = 3;

/** A service station in the list. */
export const StationCard = ({station}: {station: Station}) => {
  const {channelDealersId, channelDealersName, serviceStationAddress, fileUrls} = station;
  const codes = ArrayUtils.isNoEmpty(station.facilities) ? station.facilities : [];
  const offered = codes
    .slice(0, SHOWN_FACILITIES)
    .flatMap(code => facilities.filter(facility => TextUtils.equals(facility.code, code)));
  return (
    <Card style={styles.card} onPress={() => openPage('CardholderDetailPage', {channelDealersId})}>
      <View style={styles.picture}>
        {fileUrls?.[0] && (
          <UIImage resizeMode="cover" source={http.imagUrl(fileUrls[0])} style={styles.picture} />
        )}
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.name}>
          {channelDealersName}
        </Text>
        <Text numberOfLines={2} style={styles.address}>
          {serviceStationAddress}
        </Text>
        <View style={styles.row}>
          {offered.map(({code, name}) => (
            <Text key={code} style={styles.tag}>
              {name}
            </Text>
          ))}
        </View>
        <View style={[styles.row, styles.buttons]}>
          {takesAppointments(station.vehicleMaintenance) && (
            <UIButton
              outlined
              borderRadius={17}
              fontSize={13}
              height={34}
              text="预约维修"
              width={84}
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
  picture: {width: 100, height: 100, borderRadius: 6, backgroundColor: Constant.color_f3f3f3},
  facts: {flex: 1, gap: 6},
  name: {fontSize: 16, fontWeight: 'bold', color: Constant.color_333333},
  address: {fontSize: 12, lineHeight: 17, color: Constant.color_999999},
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 6},
  tag: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: '#EEF3FF',
    fontSize: 11,
    color: Constant.color_5086fc,
  },
  buttons: {justifyContent: 'flex-end'},
});
