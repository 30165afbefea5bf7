import {StyleSheet, Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import type {EVehicle} from '../../common/pick/EVehicle';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';

/** Above this the tag of the overload is red. */
const HEAVY_OVERLOAD = 30;

interface VehicleRowProps {
  label: string;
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
  note = '遵守法律，请勿超载',
  vehicle,
  overload,
  isVip = false,
  isMissing,
  onPress,
}: VehicleRowProps) => (
  <FormRow error={isMissing} label={LanguageType.getTxt(label)} note={note} onPress={onPress}>
    {overload !== undefined && (
      <Text style={[styles.overload, {color: overload > HEAVY_OVERLOAD ? colour.refused : colour.waiting}]}>
        超载{overload.toFixed(2)}%
      </Text>
    )}
    {isVip && <UIImage source="icon_vip_capacity" style={styles.vip} />}
    {vehicle?.backup5 === '2' && <UIImage source="icon_vehicle_badge" style={styles.badge} />}
    <FormValue icon={onPress ? undefined : null} value={vehicle?.plateNumber} />
  </FormRow>
);

const styles = StyleSheet.create({
  overload: {...look.hint, marginRight: 6},
  vip: {width: 68, height: 17, marginRight: 6},
  badge: {width: 30, height: 14, marginRight: 6},
});
