import {EventBus} from '../../core/EventBus';
import type {BaseCommPage} from '../widget/page/BaseCommPage';

/** The lists of papers load anew at this event. */
export const ANSWERED_LATE = 'event_paper_answered_late';

/** If the user went back before his answer was accepted, his list has loaded too early: this loads it again. */
export const tellListsIfLeft = (page: BaseCommPage) => {
  if (!page.isUIWorking()) EventBus.getInstance().fireEvent(ANSWERED_LATE);
};
