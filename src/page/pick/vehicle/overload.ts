import type {MoneyWeightEvent} from '../../common/pick/MoneyWeightEvent';
import type {UIPickData} from '../../common/pick/UIPickData';
import type {EVehicle} from '../../common/pick/EVehicle';

/** By how many per cent the order would overload the vehicle, if it does. Only orders in tons can tell. */
export const overloadOf = (
  vehicle: EVehicle | undefined,
  {cargoCategory, batchType, weight}: UIPickData,
  {heavy}: MoneyWeightEvent,
) => {
  if (cargoCategory !== '1') return undefined;
  const load = Number.parseFloat(vehicle?.vehicleLoad ?? '');
  const over = Number.parseFloat((batchType ? heavy : heavy || weight) ?? '') - load;
  return load > 0 && over > 0 ? (over / load) * 100 : undefined;
};
