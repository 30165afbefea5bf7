import {EventBus} from '../EventBus';
import {gOpenNativeModule} from './gOpenNativeModule';
import type {HostEvent} from './OpenNativeModule';

type Listener = (record: HostEvent) => void;

const NOT_REGISTERED = -1;

/** Listens only once the host has given an id, so that a refused registration leaves nothing behind. */
const listen = async (
  event: string,
  registration: Promise<number | undefined> | undefined,
  listener: Listener,
) => {
  const id = Number((await registration) ?? 0);
  if (!(id > 0)) {
    return NOT_REGISTERED;
  }
  EventBus.getInstance().addListener(event, listener);
  return id;
};

/** Records that the back end pushes through the host. The caller keeps the id and the listener to end it. */
export const channels = {
  /** Records that answer another registration carry a `taskId` other than this id. */
  addWebSocketListener: async (topic: string, value = 0, listener: Listener) =>
    listen(`event_ws_${topic}`, gOpenNativeModule.addWebSocketListener?.(topic, value), listener),
  rmoveWebSocketListener: async (topic: string, id: number, listener: Listener) => {
    EventBus.getInstance().removeListener(listener);
    return gOpenNativeModule.rmoveWebSocketListener
      ? gOpenNativeModule.rmoveWebSocketListener(topic, id)
      : NOT_REGISTERED;
  },
  addSSEListener: async (listener: Listener) =>
    listen('event_sse_data', gOpenNativeModule.addSSEListener?.(), listener),
  removeSSEListener: async (id: number, listener?: Listener) => {
    if (listener) {
      EventBus.getInstance().removeListener(listener);
    }
    return gOpenNativeModule.removeSSEListener ? gOpenNativeModule.removeSSEListener(id) : NOT_REGISTERED;
  },
  getSseDict: async () => (await gOpenNativeModule.getSseDict?.()) ?? '',
  getSseCache: async (key: string) => (await gOpenNativeModule.getSseCache?.(key)) ?? '',
};
