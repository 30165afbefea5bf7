import {useSyncExternalStore} from 'react';
import {askedPictures} from '../pictures/hostPictureUrl';
import {everySoOften} from './everySoOften';

/** The names of the pictures that the host app has to carry for the screens opened so far. */
export const HostPictures = () => {
  const count = useSyncExternalStore(everySoOften, () => askedPictures.size);
  return (
    <details>
      <summary>Pictures of the host: {count}</summary>
      <code>{[...askedPictures].sort().join(' ')}</code>
    </details>
  );
};
