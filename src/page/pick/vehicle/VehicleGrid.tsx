/*
 * Shows plates in a grid, below a tip that leads to the vehicle management. Each vehicle becomes
 * an option with a label, a tag and a note, and ChoiceGrid reports the position of the one tapped.
 * That position is looked up in the same array, so options must keep the order and length of
 * vehicles.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {EVehicle} from '../../common/pick/EVehicle';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {ChoiceGrid} from '../../widget/form/ChoiceGrid';
import {colour, look} from '../../widget/look';
import {UIButton} from '../../widget/UIButton';

/** A picture in the corner tells why a vehicle can't be chosen. */
const tagOf = (vehicle: EVehicle) => {
  // Reason '2', for example, gives select_vehicle_state_2. These three come first, so the icon for
  // a vehicle in review appears only without them.
  const reason = vehicle.getTextScrapOrFrozen();
  if (['1', '2', '3'].includes(reason)) return `select_vehicle_state_${reason}`;
  return vehicle.showExamineTypeIconV1() ? 'order_pick_select_car_inreviewicon' : undefined;
};

/**
 * Keyed by vehicleState. Other states get no note, and a note alone does not grey the plate: that
 * is up to isScrapOrFrozen.
 */
const notes: Record<string, string> = {'4': '证件缺失', '5': '证件过期'};

interface VehicleGridProps {
  vehicles: EVehicle[];
  /**
   * Marked by its plate number, so it need not be the same object as the one in vehicles.
   */
  chosen?: EVehicle;
  onChoose: (vehicle: EVehicle) => void;
  onManage?: () => void;
  /** The word after "车辆管理" in the tip. */
  purpose?: string;
}

/** Plates to choose from. Those of vehicles that can't be used are greyed. */
export const VehicleGrid = ({
  vehicles,
  chosen,
  onChoose,
  onManage = OrderPickReactExtension.gotoVehicleManagement,
  purpose = '操作',
}: VehicleGridProps) => (
  <>
    <View style={styles.tip}>
      <Text style={[look.hint, styles.words]}>
        报废、冻结、临牌过期、租赁车辆不可勾选，添加车辆可至<Text style={styles.place}>车辆管理</Text>
        {purpose}
      </Text>
      <UIButton
        backgroundColor={colour.waiting}
        fontSize={12}
        height={28}
        text="去查看"
        width={56}
        onPress={onManage}
      />
    </View>
    <ChoiceGrid
      scrolls
      chosen={chosen?.plateNumber}
      options={vehicles.map(vehicle => ({
        label: vehicle.plateNumber,
        disabled: vehicle.isScrapOrFrozen(),
        tag: tagOf(vehicle),
        note: notes[vehicle.vehicleState],
      }))}
      onChoose={place => onChoose(vehicles[place])}
    />
  </>
);

const styles = StyleSheet.create({
  tip: {flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14},
  words: {flex: 1, lineHeight: 18},
  place: {color: colour.waiting},
});
