import {useEffect, useLayoutEffect, useRef} from 'react';

const AT_REST_MS = 100;

/**
 * Where nobody knows whether there is more, only a user who has scrolled to the end asks for it, not a list that is
 * merely short. Gives what the list has to call.
 */
export const useScrolledToEnd = (onMore: () => void) => {
  const endShows = useRef(false);
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const newest = useRef(onMore);
  useLayoutEffect(() => {
    newest.current = onMore;
  });
  useEffect(() => () => clearTimeout(scrolling.current), []);

  const comeToRest = () => {
    if (!endShows.current) return;
    endShows.current = false;
    newest.current();
  };

  return {
    onEndReached: () => {
      endShows.current = true;
    },
    onScroll: () => {
      clearTimeout(scrolling.current);
      scrolling.current = setTimeout(comeToRest, AT_REST_MS);
    },
  };
};
