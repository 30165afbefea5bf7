import type {HostApp} from '../../HostApp';
import {writeAddress, type PreviewAddress} from '../address';
import {conditions as allConditions} from '../conditions';
import {HostLog} from './HostLog';

interface Props {
  address: PreviewAddress;
  host?: HostApp;
}

/** Where one is, the ways from here, and what the app asked of the host. */
export const HostPanel = ({address, host}: Props) => {
  const {page, language, user, conditions = []} = address;
  const wrong = conditions.flatMap(name => allConditions[name]?.title ?? []);
  return (
    <div className="panel">
      <header>
        <a href={writeAddress({language, user, conditions})}>All screens</a>
        {host && (
          <a href={writeAddress({...address, language: language ? undefined : 'ul'})}>
            {language ? '中文' : 'ئۇيغۇرچە'}
          </a>
        )}
      </header>
      <h1>{page ?? 'Widgets'}</h1>
      {host && wrong.length > 0 && <p className="error">{wrong.join(', ')}</p>}
      {host ? <HostLog host={host} /> : <p>The page has brought its own host.</p>}
    </div>
  );
};
