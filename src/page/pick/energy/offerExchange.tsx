import type {PickOutcome} from '../check/delist';
import type {PickStep} from '../check/Pick';
import {ReqQueryFuelTypeOilGasControl, ReqQueryOrderConfig} from './energyRequests';
import {ExchangeOilPopupWindow} from './ExchangeOilPopupWindow';

/** Some users choose the part of the freight that is paid as oil or gas only after the pick. */
export const offerExchange =
  ({orderId = ''}: PickOutcome): PickStep =>
  async run => {
    const {page, form} = run;
    const {record, batchWeight: heavy} = form;
    if (!form.pressed.choices.now.config?.isAskedLater() || !record.isNoNewEnergy()) return true;
    // Whatever fails here, the order is picked, and the user has to see that.
    const quiet = {lost: () => {}};
    const config = await run.query(new ReqQueryOrderConfig({orderId: record.orderId, heavy}), quiet);
    if (config?.data?.sdOilCardFlag === '0') return true;
    const fuelType = record.vehicle?.fuelTypeStr;
    const control = await run.query(new ReqQueryFuelTypeOilGasControl({fuelType}), quiet);
    if (!control?.isSuccess() || control.data.fuelTypeOilGasState !== '0') return true;
    await run.askView(give => (
      <ExchangeOilPopupWindow orderId={orderId} page={page} record={record} onClose={give} />
    ));
    return true;
  };
