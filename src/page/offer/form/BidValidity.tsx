import {useEffect, useRef} from 'react';
import {appointDriver} from '../../pick/driver/OrderPickOfferDriverView';
import {usePickCheck, useEvent, useForm} from '../../pick/form/FormContext';
import {useAnswer} from '../../widget/page/useAnswer';
import {ReqValidityTimeList, type ValidityTimeList} from './bidRequests';

declare module '../../pick/form/PickForm' {
  interface Choices {
    /** `BidValidity` asks for it. */
    validity?: ValidityTimeList;
  }
}

/**
 * Asks how long bids are taken and can hold, for all sections that go by it. With `findsChoice`, a user who bids again
 * finds the driver and vehicle of his earlier bid.
 */
export const BidValidity = ({findsChoice = false}) => {
  const form = useForm();
  const {choices, fire, record} = form;
  const {orderId, setId} = record;
  const isRepeated = record.actionAgain();
  const validity = useAnswer(orderId && new ReqValidityTimeList({orderId, setId}));
  // A vehicle that the user has tapped is checked before the form shows it.
  const hasChosen = useRef({driver: false, vehicle: false});
  useEvent('event_order_driver_select', () => {
    hasChosen.current.driver = true;
  });
  useEvent('event_order_car_select', vehicle => {
    hasChosen.current.vehicle = Boolean(vehicle);
  });
  useEffect(() => {
    if (!validity) return;
    choices.put({validity});
    if (!isRepeated) return;
    const earlierVehicle = validity.vehicleId ? validity.earlierVehicle() : undefined;
    if (!findsChoice) {
      choices.put({earlierVehicle});
      return;
    }
    // The earlier driver and vehicle pass the same checks as if the user had chosen them.
    const {driver, vehicle} = hasChosen.current;
    if (!driver && validity.chosenCarrierId) appointDriver(form, validity.earlierDriver());
    if (!vehicle && earlierVehicle) fire('event_order_car_select', earlierVehicle);
  }, [choices, findsChoice, fire, form, isRepeated, validity]);
  return isRepeated && !findsChoice ? <EarlierVehicle /> : null;
};

/** A carrier who bids again does so with the vehicle of his earlier bid, which the form does not show. */
const EarlierVehicle = () => {
  const {choices, record} = useForm();
  const {orderId, setId} = record;
  usePickCheck('vehicle', async (pick, run) => {
    const earlier = await run.load(new ReqValidityTimeList({orderId, setId}));
    if (!earlier) return false;
    pick.vehicle = earlier.earlierVehicle();
    choices.put({earlierVehicle: pick.vehicle});
    return true;
  });
  return null;
};
