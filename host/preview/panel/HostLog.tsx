import {useSyncExternalStore} from 'react';
import {CARD_NUMBER} from '../../../src/core/host/withoutPersonalData';
import type {HostApp} from '../../HostApp';
import {everySoOften} from './everySoOften';

/** Reads that a screen makes at every turn would drown the rest. */
const READS = /^(get|is)[A-Z]|code$/;

/**
 * A password, or the number of an account or a card, in JSON, be that the text itself or a text within it. The digest of
 * six digits is as good as the digits.
 */
const SECRET = /((?:pwd|password|token|bookno|bankno|cardno|cardnumber|accountno)\\*"\s*:\s*\\*")[^"\\]*/gi;

const show = (value: unknown) => {
  const text = typeof value === 'string' ? value : (JSON.stringify(value, null, 1) ?? '');
  // A card's number may also stand where a phone's is expected.
  return text.replace(SECRET, '$1***').replace(CARD_NUMBER, '$1***');
};

/** The calls, with the requests among them told by path and body. */
const entriesOf = ({calls, requests}: HostApp) => {
  let sent = 0;
  return calls
    .map(({name, args}) => {
      const detail = args.map(show).join('\n');
      if (name === 'postException') {
        const kind = detail.includes('"stack"') ? 'error' : 'log';
        return {name: kind, detail, kind};
      }
      if (name !== 'httpReuest') return {name, detail, kind: READS.test(name) ? 'read' : 'call'};
      const request = requests[sent++];
      return {name: request?.path, detail: show(request?.body), kind: 'request'};
    })
    .filter(({kind}) => kind !== 'read');
};

/** The newest first; an entry opens to show what was handed over. */
export const HostLog = ({host}: {host: HostApp}) => {
  useSyncExternalStore(everySoOften, () => host.calls);
  return (
    <ol>
      {entriesOf(host)
        .map(({name, detail, kind}, index) => (
          <li key={index}>
            <details>
              <summary className={kind}>
                {name}
                <small>{detail}</small>
              </summary>
              <pre>{detail}</pre>
            </details>
          </li>
        ))
        .reverse()}
    </ol>
  );
};
