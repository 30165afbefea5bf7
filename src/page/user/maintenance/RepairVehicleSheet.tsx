/*
 * Offers the user's vehicles by plate number, with the frozen ones disabled. The grid answers with
 * a position, so its options must keep the order and length of `vehicles`: filtering them would
 * hand over the wrong one.
 */
import {TextUtils} from '../../../core/utils/TextUtils';
import {ChoiceGrid} from '../../widget/form/ChoiceGrid';
import {UIPopup} from '../../widget/UIPopup';
import type {Vehicle} from './maintenanceRequests';

interface RepairVehicleSheetProps {
  /**
   * An `examineType` of 2 gives the tag select_vehicle_state_2; a value other than 1, 2 or 3 gives
   * none.
   */
  vehicles: Vehicle[];
  chosen?: Vehicle;
  onChoose: (vehicle: Vehicle) => void;
  onClose: () => void;
}

export const RepairVehicleSheet = ({vehicles, chosen, onChoose, onClose}: RepairVehicleSheetProps) => (
  <UIPopup disableScrollView title="选择我的车辆" onClose={onClose}>
    <ChoiceGrid
      scrolls
      chosen={chosen?.plateNumber}
      options={vehicles.map(({plateNumber, freezeType, examineType}) => ({
        label: plateNumber,
        disabled: TextUtils.equals(freezeType, '1'),
        tag: ['1', '2', '3'].includes(String(examineType))
          ? `select_vehicle_state_${examineType}`
          : undefined,
      }))}
      onChoose={position => onChoose(vehicles[position])}
    />
  </UIPopup>
);
