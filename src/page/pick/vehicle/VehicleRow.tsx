import {StyleSheet, Text} from 'react-native';
import {http} from '../../../core/http/http';
import {LanguageType} from '../../../core/language/LanguageType';
import type {EVehicle} from '../../common/pick/EVehicle';
import {FormRow} from '../../widget/form/FormRow';
import {look} from '../../widget/look';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {ChosenValue} from '../form/ChosenValue';

/** Above this the tag of the overload is red. */
const HEAVY_OVERLOAD = 30;

interface VehicleRowProps {
  label: string;
  required?: 'before';
  note?: string;
  vehicle?: EVehicle;
  /** By how many per cent the order would overload it. */
  overload?: number;
  /** It is contracted to the platform. */
  isVip?: boolean;
  /** The user has tried to go on without one. */
  isMissing: boolean;
  /** Without it the vehicle cannot be exchanged. */
  onPress?: () => void;
}

/** The vehicle for an order, on all forms. */
export const VehicleRow = ({
  label,
  required,
  note = '遵守法律，请勿超载',
  vehicle,
  overload,
  isVip = false,
  isMissing,
  onPress,
}: VehicleRowProps) => (
  <FormRow
    error={isMissing}
    label={LanguageType.getTxt(label)}
    note={note}
    required={required}
    onPress={onPress}
  >
    <ChosenValue canChange={Boolean(onPress)} isVip={isVip} name={vehicle?.plateNumber}>
      {overload !== undefined && (
        <Text style={[styles.overload, overload > HEAVY_OVERLOAD && styles.heavy]}>
          超载{overload.toFixed(2)}%
        </Text>
      )}
      {vehicle?.backup5 === '2' && (
        <UIImage source={http.imagUrl(pictures.vehicleBadge)} style={styles.badge} />
      )}
    </ChosenValue>
  </FormRow>
);

const styles = StyleSheet.create({
  overload: {...look.tag, marginRight: 6, color: '#FB6B40', backgroundColor: '#FFF3F1'},
  heavy: {color: '#FB4040', backgroundColor: '#FFF4F8'},
  badge: {width: 30, height: 14, marginRight: 6},
});
