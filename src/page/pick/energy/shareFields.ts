import {Method} from '../../../core/Method';
import {isWhole} from '../../../core/utils/NumUtil';
import type {UIPickData} from '../../common/pick/UIPickData';
import type {EOilInfo} from './EOilInfo';
import type {RspQueryOrderCardConfig} from './energyRequests';
import type {Share, ShareOffer} from './shareOffer';

/** The fields by which the record and the services know a share. */
export const shareFields = (info: EOilInfo, {kind, mode, ratio, amount}: Share) => {
  const isGas = kind === 'gas';
  return {
    booleanGas: isGas,
    sdOilCardFlag: info.sdOilCardFlag,
    sdOilCardOfferRatio: info.sdOilCardOfferRatio,
    businessPromotionOilType: info.businessPromotionOilType,
    oilCalculateType: {ratio: '1', amount: '2', none: ''}[mode ?? 'none'],
    sdGasCardRatio: isGas ? ratio : '',
    sdOilCardRatio: isGas ? '' : ratio,
    gasFixedCredit: isGas ? amount : info.gasFixedCredit,
    oilFixedCredit: isGas ? info.oilFixedCredit : amount,
  };
};

/** What is still missing in a share that the user takes. */
const missingIn = ({kind, mode, ratio, amount, opens}: ShareOffer) => {
  if (!mode) return '请选择油/气品比例或固定金额！';
  if (mode === 'ratio') return ratio ? '' : `请选择使用${kind === 'gas' ? '气' : '油'}品比例`;
  if (!amount) return '请输入额度';
  // An amount that the order itself sets may have decimals.
  const isRight = Number(amount) > 0 && (isWhole(amount) || !opens.amount);
  return isRight ? '' : '固定额度必须为大于0的正整数，请重新录入';
};

export const isComplete = (share: ShareOffer) => {
  const missing = missingIn(share);
  if (missing) Method.showToast(missing);
  return !missing;
};

export const ELECTRIC_VEHICLE = '3';
const NEW_ENERGY_VEHICLE = '4';

export const isElectric = (fuelType = '') => [ELECTRIC_VEHICLE, NEW_ENERGY_VEHICLE].includes(fuelType);

/** How much of the freight it is, as the user reads it. */
export const shareText = ({mode, ratio, amount}: Pick<Share, 'mode' | 'ratio' | 'amount'>) =>
  mode === 'amount' ? amount && `¥${amount}` : ratio && `${ratio}%`;

export interface EnergyCard extends Pick<Share, 'mode' | 'ratio' | 'amount'> {
  kind: 'electricity' | 'newEnergy';
  fields: Partial<UIPickData>;
}

/**
 * The part of the freight that an order pays as electricity or new energy to such a vehicle. A user who takes over an
 * order gets only what the vehicle itself takes.
 */
export const energyCardOf = (
  config: RspQueryOrderCardConfig | undefined,
  fuelType = '',
  isHandedOn = false,
): EnergyCard | undefined => {
  if (!config || !isElectric(fuelType)) return undefined;
  const {electricityType, electricityCalculateType, electricityRatio, electricityMoney} = config;
  const {newEnergyType, newEnergyCalculateType, newEnergyRatio, newEnergyMoney} = config;
  const ownType = fuelType === ELECTRIC_VEHICLE ? electricityType : newEnergyType;
  if (['', '0'].includes(ownType) || (isHandedOn && ownType !== '2')) return undefined;
  const modeOf = (calculateType: string) => (calculateType === '1' ? 'ratio' : 'amount');
  return fuelType === NEW_ENERGY_VEHICLE && newEnergyType === '2'
    ? {
        kind: 'newEnergy',
        mode: modeOf(newEnergyCalculateType),
        ratio: newEnergyRatio,
        amount: newEnergyMoney,
        fields: {newEnergyType, newEnergyCalculateType, newEnergyRatio, newEnergyMoney},
      }
    : {
        kind: 'electricity',
        mode: modeOf(electricityCalculateType),
        ratio: electricityRatio,
        amount: electricityMoney,
        fields: {electricityType, electricityCalculateType, electricityRatio, electricityMoney},
      };
};
