import {reportError} from './errorReport';
import {EventBus} from './EventBus';
import type {HostEvent} from './host/OpenNativeModule';
import {parseJson} from './http/largeIntegerJson';
import {RouterUrl} from './RouterUrl';
import {RouterUtils, type RouterParams} from './RouterUtils';
import {TextUtils} from './utils/TextUtils';

const openPage = ({page, data}: HostEvent) => {
  const params = typeof data === 'string' && data ? parseJson(data) : data;
  // The certification of an individual driver opens as a start page only.
  if (page !== 'CyrAuthAllPage') {
    RouterUtils.skipRouter(RouterUrl.ReactPage, {page, data: params as RouterParams['data']});
  }
};

/** Opens the screen that the host asks for; everything else is for whoever listens under the event's name. */
export function handleHostEvent(event: HostEvent) {
  try {
    if (TextUtils.equals(event.eventName, 'pageToJumpKey')) {
      openPage(event);
    } else {
      EventBus.getInstance().fireEvent(event.eventName, event);
    }
  } catch (failure) {
    // One bad event must not end the host's channel.
    reportError(failure);
  }
}
