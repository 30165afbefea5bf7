/*
 * Lets a browser's scrolling element act as a wheel that stops on whole rows. The browser does the
 * scrolling, and the pointer handlers add dragging with the mouse. Each scroll reports the row it
 * passes, unless the strip was sent to a row by its parent. When a scroll or a press ends, `rest`
 * either moves the strip to the nearest row or reports that row.
 */
import {useImperativeHandle, useLayoutEffect, useRef, type ComponentProps, type PointerEvent} from 'react';
import type {WheelStrip as CommonWheelStrip} from './WheelStrip';

/** A hand on the mouse trembles a little when it clicks. */
const CLICK_RANGE = 4;

/** A browser's own scrolling knows no dragging with the mouse, and its arrow keys need the strip to have the focus. */
export function WheelStrip({
  ref,
  label,
  entry,
  rowHeight,
  startRow,
  onTurn,
  onRest,
  children,
}: ComponentProps<typeof CommonWheelStrip>) {
  const strip = useRef<HTMLDivElement>(null);
  const isSent = useRef(false);
  const drag = useRef<{y: number; top: number}>(undefined);

  // Runs before the browser paints, so the strip doesn't appear on its first row and then jump.
  useLayoutEffect(() => {
    strip.current!.scrollTop = startRow * rowHeight;
  }, [startRow, rowHeight]);

  const turnTo = (row: number) => strip.current!.scrollTo({top: row * rowHeight, behavior: 'smooth'});
  const currentRow = () => Math.round(strip.current!.scrollTop / rowHeight);

  useImperativeHandle(ref, () => ({
    turnTo: row => {
      isSent.current = true;
      turnTo(row);
    },
  }));

  const rest = () => {
    if (drag.current) {
      return;
    }
    const row = currentRow();
    // With rows of 44, a strip left at 100 is nearest to row 2 and scrolls on to 88. The end of
    // that scroll leads here again, and now the row is reported. The tolerance of 1 allows for
    // fractions of a pixel.
    if (Math.abs(strip.current!.scrollTop - row * rowHeight) > 1) {
      turnTo(row);
    } else {
      isSent.current = false;
      onRest(row);
    }
  };

  const follow = ({clientY, pointerId}: PointerEvent) => {
    if (!drag.current) {
      return;
    }
    const distance = drag.current.y - clientY;
    if (Math.abs(distance) > CLICK_RANGE) {
      // From here on the entry under the mouse gets no click.
      strip.current!.setPointerCapture(pointerId);
    }
    // Moving the mouse up by 44 scrolls one row of 44 further. It is measured from where the drag
    // began, so roundings don't add up.
    strip.current!.scrollTop = drag.current.top + distance;
  };

  const release = () => {
    // Must be cleared before `rest`, which does nothing during a drag.
    drag.current = undefined;
    rest();
  };

  return (
    <div
      ref={strip}
      role="spinbutton"
      tabIndex={0}
      aria-label={label}
      aria-valuetext={entry}
      style={{
        flex: 1,
        minWidth: 0,
        position: 'relative',
        overflowY: 'scroll',
        userSelect: 'none',
      }}
      onWheel={() => (isSent.current = false)}
      onScroll={() => !isSent.current && onTurn(currentRow())}
      onScrollEnd={rest}
      onPointerDown={({pointerType, clientY}) => {
        isSent.current = false;
        if (pointerType === 'mouse') {
          drag.current = {y: clientY, top: strip.current!.scrollTop};
        }
      }}
      onPointerMove={follow}
      onPointerUp={release}
    >
      {children}
    </div>
  );
}
