import {useEffect, useEffectEvent, useRef} from 'react';
import type {LayoutChangeEvent} from 'react-native';

/**
 * Asks for the next page as long as all rows fit on the screen: such a list cannot be scrolled, and React Native doesn't
 * tell that its end shows. Gives what the list has to call. A page that failed is not asked for again before another one
 * has come, such as that of a refresh: then `rows` are others.
 */
export const useFilling = (rows: unknown[], onMore: () => void) => {
  /** What was measured last, and with how many rows. */
  const measured = useRef({list: 0, content: 0, rowCount: 0});

  const fill = () => {
    const {list, content, rowCount} = measured.current;
    // Until the new rows have been measured, nobody knows.
    if (rows.length > 0 && rowCount === rows.length && content <= list) onMore();
  };
  const pageCame = useEffectEvent(fill);
  useEffect(() => pageCame(), [rows]);

  return {
    onLayout: ({nativeEvent}: LayoutChangeEvent) => {
      measured.current.list = nativeEvent.layout.height;
    },
    onContentSizeChange: (_width: number, content: number) => {
      // Told late, from before the first rows came.
      if (content === 0) return;
      const isNew = measured.current.rowCount !== rows.length;
      Object.assign(measured.current, {content, rowCount: rows.length});
      if (isNew) fill();
    },
  };
};
