/** Stands for a vehicle without any; the back end knows it by another field. */
const EMISSION_STANDARD_UI_NEW_ENERGY = 'NE';

/** The latest first. */
export const emissionStandards = [
  {value: EMISSION_STANDARD_UI_NEW_ENERGY, label: '新能源车辆'},
  {value: '6', label: '国Ⅵ(国六)'},
  {value: '5', label: '国Ⅴ(国五)'},
  {value: '4', label: '国Ⅳ(国四)'},
  {value: '3', label: '国Ⅲ(国三)'},
  {value: '2', label: '国Ⅱ(国二)'},
  {value: '1', label: '国Ⅰ(国一)'},
];

interface Standard {
  emissionStandard?: string;
  newEnergyType?: string;
}

/**
 * An unlisted or missing value gives '', so the caller can show the result as it is.
 */
export const getEmissionStandardDisplayText = (standard?: string) =>
  emissionStandards.find(({value}) => value === standard)?.label ?? '';

/**
 * The stored standard wins: newEnergyType '1' with emissionStandard '6' stays '6', and only with
 * no standard does it become 'NE'.
 */
export const mapEmissionStandardFromDetails = ({emissionStandard, newEnergyType}: Standard) =>
  newEnergyType === '1' && !emissionStandard ? EMISSION_STANDARD_UI_NEW_ENERGY : emissionStandard;

export const applyEmissionStandardForSubmit = ({emissionStandard, newEnergyType}: Standard): Standard => {
  // 'NE' is a value of the form alone and must not be sent; the result has no emissionStandard
  // key.
  if (emissionStandard === EMISSION_STANDARD_UI_NEW_ENERGY) return {newEnergyType: '1'};
  const isKnown = emissionStandards.some(({value}) => value === emissionStandard);
  // A listed standard such as '5' forces newEnergyType to '0'; without one the vehicle's own type
  // is kept, or '0' if that is empty.
  return {
    emissionStandard: emissionStandard || undefined,
    newEnergyType: isKnown ? '0' : newEnergyType || '0',
  };
};
