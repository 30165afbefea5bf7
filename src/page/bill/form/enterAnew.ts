import {EventBus} from '../../../core/EventBus';
import {useHearOnTop} from '../../widget/page/hearOnTop';

const CLEAR_ACCOUNT = 'clearAccount';

/** The carrier wants to enter the weights of the receipt in front anew. */
export const enterAnew = () => EventBus.getInstance().fireEvent(CLEAR_ACCOUNT, {});

export const useEnteredAnew = (clear: () => void) => useHearOnTop(CLEAR_ACCOUNT, clear);
