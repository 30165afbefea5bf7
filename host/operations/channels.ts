/*
 * Registers listeners for sockets and server events in host.channels under one shared counter, and
 * answers two lookups with host data.
 */
import type {HostApp} from '../HostApp';

const SSE = 'sse';

export const channels = (host: HostApp) => {
  // It only counts up, so the id of a removed listener is not given out again.
  let lastId = 0;
  const add = (topic: string) => {
    host.channels.set(++lastId, topic);
    return host.answer(lastId);
  };
  const remove = (id: number) => host.answer(host.channels.delete(id));

  return {
    addWebSocketListener: add,
    rmoveWebSocketListener: (_topic: string, id: number) => remove(id),
    addSSEListener: () => add(SSE),
    removeSSEListener: remove,
    getSseDict: () =>
      host.answer(JSON.stringify({data: [{DRIVER_TYPE: 'A1,A2,A3,B1,B2,C1,C2,A1A2,A2D,B2D'}]})),
    getSseCache: (key: string) => host.answer(host.cache[key] ?? ''),
  };
};
