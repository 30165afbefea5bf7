import {settled} from '../../../core/pause';
import {useStanding} from './useStanding';

/**
 * For a sheet that sends by itself: a step that goes on only while the sheet is open. By closing it the user gives up, so
 * place this step before whatever must not be sent after that.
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
