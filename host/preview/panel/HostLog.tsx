import {useSyncExternalStore} from 'react';
import {CARD_NUMBER} from '../../../src/core/host/withoutPersonalData';
import {parseJson} from '../../../src/core/utils/largeIntegerJson';
import type {HostApp} from '../../HostApp';
import {everySoOften} from './everySoOften';

/** Reads that a screen makes at every turn would drown the rest. */
const READS = /^(get|is)[A-Z]|code$/;

/**
 * A password, or the number of an account or a card, in JSON, be that the text itself or a text within it. The digest of
 * six digits is as good as the digits.
 */
const SECRET = /((?:pwd|password|token|bookno|bankno|cardno|cardnumber|accountno)\\*"\s*:\s*\\*")[^"\\]*/gi;

/** What a JSON text holds; all else as it is. */
const read = (value: unknown): unknown => {
  try {
    return typeof value === 'string' && /^[[{]/.test(value) ? parseJson(value) : value;
  } catch {
    return value;
  }
};

/** Sets a value out in lines, and so a JSON text within it. */
export const show = (value: unknown) => {
  const held = read(value);
  const withTexts = (_: string, field: unknown) => {
    const inner = read(field);
    return inner === field ? field : {'as JSON text': inner};
  };
  const text = typeof held === 'string' ? held : (JSON.stringify(held, withTexts, 1) ?? '');
  // A card's number may also stand where a phone's is expected.
  return text.replace(SECRET, '$1***').replace(CARD_NUMBER, '$1***');
};

const showAll = (values: unknown[] = []) => values.map(show).join('\n');

/** The calls, with the requests among them told by path and body. */
const entriesOf = ({calls, requests}: HostApp) => {
  let sent = 0;
  return calls
    .map(({name, args, answer: answers}) => {
      const detail = showAll(args);
      const answer = showAll(answers);
      if (name === 'postException') {
        const kind = detail.includes('"stack"') ? 'error' : 'log';
        return {name: kind, detail, answer, kind};
      }
      if (name !== 'httpReuest') return {name, detail, answer, kind: READS.test(name) ? 'read' : 'call'};
      const request = requests[sent++];
      return {name: request?.path, detail: show(request?.body), answer, kind: 'request'};
    })
    .filter(({kind}) => kind !== 'read');
};

/** The newest first; an entry opens to show what was handed over, and what the host answered. */
export const HostLog = ({host}: {host: HostApp}) => {
  // Grows with each call and with each answer.
  useSyncExternalStore(everySoOften, () => host.calls.reduce((sum, {answer}) => sum + (answer ? 2 : 1), 0));
  return (
    <ol>
      {entriesOf(host)
        .map(({name, detail, answer, kind}, index) => (
          <li key={index}>
            <details>
              <summary className={kind}>
                {name}
                <small>{detail}</small>
              </summary>
              <pre>{detail}</pre>
              {answer && 'Answer:'}
              {answer && <pre>{answer}</pre>}
            </details>
          </li>
        ))
        .reverse()}
    </ol>
  );
};
