import {useSyncExternalStore} from 'react';
import type {HostApp} from '../../HostApp';

/** Reads that a screen makes at every turn would drown the rest. */
const READS = /^(get|is)[A-Z]|code$/;

const show = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value, null, 1));

/** The calls, with the requests among them told by path and body. */
const entriesOf = ({calls, requests}: HostApp) => {
  let sent = 0;
  return calls
    .map(({name, args}) => {
      if (name !== 'httpReuest') return {name, detail: args.map(show).join('\n'), request: false};
      const request = requests[sent++];
      return {name: request?.path, detail: show(request?.body), request: true};
    })
    .filter(({name, request}) => request || !READS.test(name));
};

/** The host doesn't tell of each call: many are made while React draws. */
const everySoOften = (look: () => void) => {
  const timer = setInterval(look, 500);
  return () => clearInterval(timer);
};

/** The newest first; an entry opens to show what was handed over. */
export const HostLog = ({host}: {host: HostApp}) => {
  useSyncExternalStore(everySoOften, () => host.calls);
  return (
    <ol>
      {entriesOf(host)
        .map(({name, detail, request}, index) => (
          <li key={index}>
            <details>
              <summary className={request ? 'request' : undefined}>{name}</summary>
              <pre>{detail}</pre>
            </details>
          </li>
        ))
        .reverse()}
    </ol>
  );
};
