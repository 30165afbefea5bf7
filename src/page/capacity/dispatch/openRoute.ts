/*
 * Opens a native screen with the coordinates, places and route preference of a trip; called
 * without an argument, it passes these as undefined and only showNavigation has a value.
 */
import {Method} from '../../../core/Method';
import type {DispatchOrder} from './dispatchOrder';

const ROUTE_SCREEN = 'com.kovo.home.penging.DeliverAddressPreferenceActivity';

/** The host's map with the way of a trip. */
export const openRoute = ({
  despatchCoordinateX,
  despatchCoordinateY,
  deliverCoordinateX,
  deliverCoordinateY,
  routePreference,
  departurePlace,
  destinationPlace,
}: Partial<DispatchOrder> = {}) => {
  const params = {
    despatchCoordinateX,
    despatchCoordinateY,
    deliverCoordinateX,
    deliverCoordinateY,
    routePreference,
    departurePlace,
    destinationPlace,
    showNavigation: '1',
  };
  Method.openNativeActivity(ROUTE_SCREEN, {params}, () => {});
};
