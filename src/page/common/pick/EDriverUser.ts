import {TextUtils} from '../../../core/utils/TextUtils';
import {EVehicle} from './EVehicle';

/** A driver of a vehicle owner or an enterprise, with the vehicle that he drives at present. */
export class EDriverUser {
  static readonly hasTextsOnly = true;
  carrierId?: string;
  carrierName?: string;
  carrierMobile?: string;
  // Some lists still name the driver by these.
  driverId?: string;
  driverName?: string;
  driverMobile?: string;

  vehicleId?: string;
  plateNumber?: string;
  vehicleLoad?: string;
  vehicleLength?: string;
  isGlobalHeavyTruck?: string;
  fuelType?: string;
  examineType?: string;
  examineNewType?: string;
  emissionStandard?: string;
  /** The vehicle's `fuelTypeStr`. */
  unSJConfirm?: string;

  /** "0": the driver still has to complete his material. */
  carrierFinalPass?: string;
  isVipContractCapacity?: string;

  getCarrierName() {
    return this.carrierName ?? this.driverName;
  }

  getCarrierMobile() {
    return this.carrierMobile ?? this.driverMobile;
  }

  getCarrierId() {
    return this.carrierId ?? this.driverId;
  }

  getVehicle() {
    if (TextUtils.isEmpty(this.vehicleId)) return undefined;
    const {vehicleId, plateNumber, vehicleLoad, vehicleLength, isGlobalHeavyTruck} = this;
    const {fuelType, examineType, examineNewType, emissionStandard, unSJConfirm} = this;
    return Object.assign(new EVehicle(), {
      vehicleId,
      plateNumber,
      vehicleLoad,
      vehicleLength,
      isGlobalHeavyTruck,
      fuelType,
      examineType,
      examineNewType,
      emissionStandard,
      fuelTypeStr: unSJConfirm,
    });
  }
}
