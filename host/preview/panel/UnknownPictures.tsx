import {useSyncExternalStore} from 'react';
import {unknownPictures} from '../pictures/hostPictureUrl';
import {everySoOften} from './everySoOften';

/** What the opened screens have asked for in vain: on a phone these places stay empty. */
export const UnknownPictures = () =>
  useSyncExternalStore(everySoOften, () => unknownPictures.size) > 0 && (
    <p className="error">
      Pictures that hostPictures.ts does not name, so that a phone shows nothing:{' '}
      <code>{[...unknownPictures].join(' ')}</code>
    </p>
  );
