import {settled} from '../../../core/pause';
import {useStanding} from './useStanding';

/**
 * For a sheet that sends by itself: whether the user still has it before him. Closing it is giving up, so it is a step
 * before whatever must not go out after that.
 *
 *   const stillOpen = useStillOpen();
 *   const verify = () => Run.start(page, key, [nameKnown, stillOpen, compared]);
 */
export const useStillOpen = () => {
  const standing = useStanding(true);
  return async () => {
    // The user may have tapped the cross a moment ago.
    await settled();
    return Boolean(standing());
  };
};
