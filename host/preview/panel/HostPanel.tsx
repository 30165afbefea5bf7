import {Fragment} from 'react';
import type {HostApp} from '../../HostApp';
import {writeAddress, type PreviewAddress} from '../address';
import {conditions as allConditions} from '../conditions';
import {HostLog} from './HostLog';
import {HostPictures} from './HostPictures';
import {sourceOf} from './sourceOf';

interface Props {
  address: PreviewAddress;
  host?: HostApp;
}

/** Where one is, and what the app asked of the host. */
export const HostPanel = ({address, host}: Props) => {
  const {page, widgets, language, conditions = []} = address;
  const source = page && sourceOf(page);
  const wrong = conditions.flatMap(name => allConditions[name]?.title ?? []);
  return (
    <div className="panel">
      <header>
        {host && (
          <a href={writeAddress({...address, language: language ? undefined : 'ul'})}>
            {language ? '中文' : 'ئۇيغۇرچە'}
          </a>
        )}
      </header>
      <h1>{page ?? (widgets ? 'Widgets' : 'The host’s home')}</h1>
      {source && (
        <code>
          {source.split('/').map((part, index) => (
            <Fragment key={index}>
              {/* A long path breaks between folders. */}
              {index > 0 && '/'}
              <wbr />
              {part}
            </Fragment>
          ))}
        </code>
      )}
      {host && wrong.length > 0 && <p className="error">{wrong.join(', ')}</p>}
      {host ? (
        <>
          {page && <HostPictures />}
          <h2>
            {page
              ? 'What it asked of the host, the newest first:'
              : 'What the screens ask of the host is listed here, the newest first.'}
          </h2>
          <HostLog host={host} />
        </>
      ) : (
        <p>The page has brought its own host.</p>
      )}
    </div>
  );
};
