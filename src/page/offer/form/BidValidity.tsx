import {useEffect} from 'react';
import {useForm} from '../../pick/form/FormContext';
import {useAnswer} from '../../widget/page/useAnswer';
import {ReqValidityTimeList, type ValidityTimeList} from './bidRequests';

declare module '../../pick/form/PickForm' {
  interface Choices {
    /** `BidValidity` asks for it. */
    validity?: ValidityTimeList;
  }
}

/**
 * Asks how long bids are taken and can hold, for all sections that go by it. With `findsChoice`, who bids again finds the
 * driver and vehicle of his earlier bid.
 */
export const BidValidity = ({findsChoice = false}) => {
  const {choices, record} = useForm();
  const {orderId, setId} = record;
  const validity = useAnswer(orderId && new ReqValidityTimeList({orderId, setId}));
  useEffect(() => {
    if (!validity) return;
    choices.put({validity});
    if (!findsChoice || !record.actionAgain()) return;
    const {driver, vehicle} = choices.now;
    choices.put({
      driver: driver ?? (validity.chosenCarrierId ? validity.earlierDriver() : undefined),
      vehicle: vehicle ?? (validity.vehicleId ? validity.earlierVehicle() : undefined),
    });
  }, [choices, findsChoice, record, validity]);
  return null;
};
