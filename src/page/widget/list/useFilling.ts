import {useEffect, useEffectEvent, useRef} from 'react';
import type {LayoutChangeEvent} from 'react-native';

/**
 * Asks for the next page as long as all rows fit on the screen: such a list cannot be scrolled, and React Native doesn't
 * tell that its end shows. Returns the callbacks for the list. After a failed page it waits until `rows` are others, such as
 * those of a refresh.
 */
export const useFilling = (rows: unknown[], onMore: () => void) => {
  /** What was measured last, and with how many rows. */
  const measured = useRef({list: 0, content: 0, rowCount: 0});

  const fill = () => {
    const {list, content, rowCount} = measured.current;
    // Only a measurement of the present rows tells whether they fit.
    if (rows.length > 0 && rowCount === rows.length && content <= list) onMore();
  };
  const pageCame = useEffectEvent(fill);
  useEffect(() => pageCame(), [rows]);

  return {
    onLayout: ({nativeEvent}: LayoutChangeEvent) => {
      measured.current.list = nativeEvent.layout.height;
    },
    onContentSizeChange: (_width: number, content: number) => {
      // A late report from before the first rows.
      if (content === 0) return;
      const isNew = measured.current.rowCount !== rows.length;
      Object.assign(measured.current, {content, rowCount: rows.length});
      if (isNew) fill();
    },
  };
};
