import {reportError} from '../core/errorReport';
import {EventBus} from '../core/EventBus';
import type {HostEvent} from '../core/host/OpenNativeModule';
import {Method} from '../core/Method';
import {parseJson} from '../core/utils/largeIntegerJson';
import {hostParams} from '../core/navigation/hostParams';
import {RouterUrl} from '../core/navigation/RouterUrl';
import {RouterUtils} from '../core/navigation/RouterUtils';
import {TextUtils} from '../core/utils/TextUtils';
import {isKnown} from './OpenedScreens';
import {NO_SUCH_PAGE} from './UnknownPage';

/** Most screens take a record, some the bare number of an order or account. */
const paramsOf = (data: HostEvent['data']) => {
  const given = typeof data === 'string' ? parseJson(data) : data;
  return typeof given === 'object' ? hostParams(given) : String(given);
};

const openPage = ({page, data}: HostEvent) => {
  const params = data ? paramsOf(data) : undefined;
  // The certification of an individual driver opens as a start page only.
  if (page === 'CyrAuthAllPage') return;
  // A newer host may know more screens than this version has.
  if (isKnown(page)) void RouterUtils.skipRouter(RouterUrl.ReactPage, {page, data: params});
  else Method.showToast(NO_SUCH_PAGE);
};

/** Opens the screen that the host asks for. Every other event goes to those who listen under its name. */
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
