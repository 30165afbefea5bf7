import {useSyncExternalStore} from 'react';
import {unknownPictures} from '../pictures/hostPictureUrl';
import {everySoOften} from './everySoOften';

/** What the opened screens have asked for in vain. */
export const UnknownPictures = () =>
  useSyncExternalStore(everySoOften, () => unknownPictures.size) > 0 && (
    <p>
      Pictures that the host does not carry: <code>{[...unknownPictures].join(' ')}</code>
    </p>
  );
