import {newHost} from './operations/install';
import {samples} from './preview/screens';
import type {HostEvent} from '../src/core/host/OpenNativeModule';

/** What the host opens a screen with. */
export const startData = (page: string) => samples[page]?.data ?? {};

/** The stand-in as the benchmark wants it: its wallet has records enough for any list. */
export const startHost = (deliver: (event: HostEvent) => void) => {
  const texts = new Map<string, string>();
  const host = newHost({
    store: {
      getItem: key => texts.get(key) ?? null,
      setItem: (key, text) => texts.set(key, text),
      removeItem: key => texts.delete(key),
      clear: () => texts.clear(),
    },
    deliver,
    album: [],
    late: 0,
    web: 'https://web.carrier.example/',
  });
  const [record] = host.backEnd.story.account.records;
  // The second page brings what many would, so that a user who has come far down the list is there at once.
  const pages = [10, 300, 10];
  host.backEnd.reply('pps-app/passport/account/ordList', ({nowPage}) => ({
    rootArray: Array.from({length: pages[nowPage - 1] ?? 0}, (_, index) => ({
      ...record,
      abstractRemark: `${nowPage}-${index + 1}`,
    })),
  }));
  return host;
};
