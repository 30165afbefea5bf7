import {TextUtils} from '../../../core/utils/TextUtils';
import {UserType} from '../login/UserType';

/** A vehicle that can be chosen for an order. */
export class EVehicle {
  static readonly hasTextsOnly = true;
  vehicleId?: string;
  plateNumber?: string;
  vehicleLoad?: string;
  vehicleLength?: string;
  /** "1" gas, "3" electric, "4" new energy; anything else is oil. */
  fuelType?: string;
  /** The code under which the order's oil and gas shares are asked for. */
  fuelTypeStr?: string;
  emissionStandard?: string;
  isGlobalHeavyTruck?: string;
  /** `isGlobalHeavyTruck`, as an earlier offer has it. */
  haveHeavy?: string;
  examineType?: string;
  examineNewType?: string;
  freezeType?: string;
  vehicleScrap?: string;
  overloadPlateExpireFlag?: string;
  isAvailable?: string;
  leaseFlagStr?: string;
  carpoolingAvailable?: string;
  /** "4" certificates are missing, "5" they have expired. */
  vehicleState = '';
  /** "0" can be chosen; any other state comes with its label. */
  vehicleChooseState = '';
  vehicleChooseStateText?: string;
  /** "1": contracted to the platform, so that the user cannot use it for himself. */
  isVipContractCapacity?: string;
  /** "1": its owner lets the driver take a part of the freight as oil. */
  selectOil?: string;
  /** "2": the platform marks it with a badge. */
  backup5?: string;

  isHeavyTruck() {
    return TextUtils.equals(this.isGlobalHeavyTruck, '1');
  }

  /** Such a vehicle is shown, but cannot be chosen. */
  isScrapOrFrozen() {
    return this.getTextScrapOrFrozen() !== '';
  }

  /** Why it cannot be chosen: "1" frozen, "2" scrapped, "3" its temporary plate has expired, "4" anything else. */
  getTextScrapOrFrozen() {
    if (TextUtils.equals(this.freezeType, '1')) return '1';
    if (TextUtils.equals(this.vehicleScrap, '1')) return '2';
    if (TextUtils.equals(this.overloadPlateExpireFlag, '1')) return '3';
    const isUnavailable =
      TextUtils.equals(this.isAvailable, '0') ||
      TextUtils.equals(this.leaseFlagStr, '1') ||
      TextUtils.equals(this.carpoolingAvailable, '0');
    return isUnavailable ? '4' : '';
  }

  /** Whether to mark it as under review, which concerns only vehicle owners and those who drive for one. */
  showExamineTypeIconV1() {
    const hasPassed = TextUtils.equals(this.examineType, '1') && TextUtils.equals(this.examineNewType, '4');
    return !hasPassed && (UserType.isBoss() || UserType.relevanceBoss());
  }
}
