import {Method} from '../../../core/Method';

const openTab = (event: string, after = 500) => {
  Method.openHomeTab(1);
  // The list has to be there before it can be told to show itself.
  Method.onNativeToEvent(event, '', after);
};

/** The host's list of the orders that are about to become the user's. */
export const openPendingDeals = () => openTab('openShipmentDealpendingFragmentTab');

/** The orders that are to be loaded. */
export const openShipments = () => openTab('openShipmentFragmentTab');

/** The user's offers above the shipper's price. */
export const openPremiumBids = () => openTab('openPremiumFragmentTab', 800);
