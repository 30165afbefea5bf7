import {EventBus} from '../../core/EventBus';
import type {BaseCommPage} from '../widget/page/BaseCommPage';

/** The lists of papers load anew at this event. */
export const ANSWERED_LATE = 'event_paper_answered_late';

/** A user who went back before his answer was taken has a list before him that has loaded too early. */
export const tellListsIfLeft = (page: BaseCommPage) => {
  if (!page.isUIWorking()) EventBus.getInstance().fireEvent(ANSWERED_LATE);
};
