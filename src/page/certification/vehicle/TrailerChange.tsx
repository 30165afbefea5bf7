import {StyleSheet, Text} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {load} from '../../widget/page/exchange';
import {look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {CertificateReactExtension} from '../licence/CertificateReactExtension';

export class RsqCheckExpireChangeVehicleTrailer extends ResultData {
  vehicleId = '';
  trailerVehicleId = '';
  plateNumber = '';
}

export class ReqCheckExpireChangeVehicleTrailer extends service(
  'mms-app/vehicle/checkExpireChangeVehicleTrailer',
  {vehicleId: text},
  RsqCheckExpireChangeVehicleTrailer,
) {}

interface TrailerChangeProps {
  vehicleId: string;
  /** Once the host's screen has opened. */
  onOpened?: () => void;
}

/** For a driver who has another trailer now, and need not renew the licence of the old one. */
export const TrailerChange = ({vehicleId, onOpened}: TrailerChangeProps) => {
  const open = async () => {
    const change = await load(undefined, new ReqCheckExpireChangeVehicleTrailer({vehicleId}), {
      refused: 'host',
    });
    if (!change) return;
    CertificateReactExtension.gotoTrailerVehicleActivity(
      change.vehicleId,
      change.trailerVehicleId,
      change.plateNumber,
    );
    onOpened?.();
  };
  return (
    <UITouchableOpacity accessibilityRole="link" style={styles.link} onPress={open}>
      <Text style={look.link}>{'已更换挂车，点这里去更新挂车证件 >'}</Text>
    </UITouchableOpacity>
  );
};

const styles = StyleSheet.create({link: {alignItems: 'center', padding: 14}});
