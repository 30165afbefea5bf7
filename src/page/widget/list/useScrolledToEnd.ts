import {useEffect, useLayoutEffect, useRef} from 'react';

const AT_REST_MS = 100;

/**
 * For a list of which nobody knows whether it goes on: it asks for more only when the user scrolls to its end, and not
 * because it is short. Returns the callbacks for the list.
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
