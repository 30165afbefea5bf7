import {StyleSheet, Text} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Run, type Step} from '../../widget/page/Run';
import {look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {CertificateReactExtension} from '../CertificateReactExtension';

class RsqCheckExpireChangeVehicleTrailer extends ResultData {
  vehicleId = '';
  trailerVehicleId = '';
  plateNumber = '';
}

class ReqCheckExpireChangeVehicleTrailer extends service(
  'mms-app/vehicle/checkExpireChangeVehicleTrailer',
  {vehicleId: text},
  RsqCheckExpireChangeVehicleTrailer,
) {}

interface TrailerChangeProps {
  page: BaseCommPage;
  vehicleId: string;
  /** Once the host's screen has opened. */
  onOpened?: () => void;
}

/** For a driver who has another trailer now, and need not renew the licence of the old one. */
export const TrailerChange = ({page, vehicleId, onOpened}: TrailerChangeProps) => {
  const opened: Step = async run => {
    const change = await run.load(new ReqCheckExpireChangeVehicleTrailer({vehicleId}), {refused: 'host'});
    if (!change) return false;
    CertificateReactExtension.gotoTrailerVehicleActivity(
      change.vehicleId,
      change.trailerVehicleId,
      change.plateNumber,
    );
    onOpened?.();
    return true;
  };
  // A late answer must not open it over another screen, nor close that one.
  const open = () => void Run.start(page, 'trailer change', [opened]);
  return (
    <UITouchableOpacity accessibilityRole="link" style={styles.link} onPress={open}>
      <Text style={look.link}>{'已更换挂车，点这里去更新挂车证件 >'}</Text>
    </UITouchableOpacity>
  );
};

const styles = StyleSheet.create({link: {alignItems: 'center', padding: 14}});
