/*
 * Shows the state of the preview next to the phone: the open page with its source path, its start
 * data, and the log of calls. Without a host of the preview's own there is nothing to log, and a
 * note takes its place.
 */
import {Fragment} from 'react';
import type {HostApp} from '../../HostApp';
import type {PreviewAddress} from '../address';
import {HostLog, show} from './HostLog';
import {sourceOf} from './sourceOf';
import {UnknownPictures} from './UnknownPictures';

interface Props {
  address: PreviewAddress;
  host?: HostApp;
}

/** Where one is, and what the app asked of the host. */
export const HostPanel = ({address: {page, data, widgets}, host}: Props) => {
  const source = page && sourceOf(page);
  // The log is keyed by page so that it mounts afresh for another one. Its entries are keyed by
  // index alone, so an entry unfolded for the last screen could otherwise stay unfolded for a
  // different call.
  return (
    <div className="panel">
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
      {data && (
        <details>
          <summary>Opened with</summary>
          <pre>{show(data)}</pre>
        </details>
      )}
      {host ? (
        <>
          <UnknownPictures />
          <h2>
            {page
              ? 'What it asked of the host, the newest first:'
              : 'What the screens ask of the host is listed here, the newest first.'}
          </h2>
          <HostLog key={page} host={host} />
        </>
      ) : (
        <p>The page has brought its own host.</p>
      )}
    </div>
  );
};
