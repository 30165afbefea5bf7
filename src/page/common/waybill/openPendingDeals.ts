import {Method} from '../../../core/Method';

/** The host's list of the orders that are about to become the user's. */
export const openPendingDeals = () => {
  Method.openHomeTab(1);
  // The list has to be there before it can be told to show itself.
  Method.onNativeToEvent('openShipmentDealpendingFragmentTab', '', 500);
};
