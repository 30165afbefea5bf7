import {useEffect, useRef} from 'react';
import {settled} from '../../../core/pause';

/**
 * For a sheet that sends by itself: whether the user still has it before him. Closing it is giving up, so it is a step
 * before whatever must not go out after that.
 *
 *   const stillOpen = useStillOpen();
 *   const verify = () => Run.start(page, key, [nameKnown, stillOpen, compared]);
 */
export const useStillOpen = () => {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return async () => {
    // He may have tapped the cross a moment ago.
    await settled();
    return isOpen.current;
  };
};
