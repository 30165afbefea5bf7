import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';

/** The offline zone, if it is open, loads its lists and counts anew. */
export const refreshZone = () =>
  EventBus.getInstance().fireEvent(Constant.event_offlinezone_page, {key: 'RxEventPickOffer'});
