import type {UIPickData} from '../../common/pick/UIPickData';

/** The part of the freight that is paid as oil, gas or electricity, whichever the vehicle takes. */
export const energyShare = (record: UIPickData) => {
  if (record.haveSupportSdOilCard) {
    const type = record.oilCalculateType;
    return record.booleanGas
      ? {money: record.gasFixedCredit, ratio: record.sdGasCardRatio, type}
      : {money: record.oilFixedCredit, ratio: record.sdOilCardRatio, type};
  }
  return record.vehicle?.fuelType === '3'
    ? {
        money: record.electricityMoney ?? '',
        ratio: record.electricityRatio ?? '',
        type: record.electricityCalculateType,
      }
    : {
        money: record.newEnergyMoney ?? '',
        ratio: record.newEnergyRatio ?? '',
        type: record.newEnergyCalculateType,
      };
};
