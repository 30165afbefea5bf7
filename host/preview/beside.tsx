import type {ReactNode} from 'react';
import {createRoot} from 'react-dom/client';

/** Makes room beside the phone; the returned function shows something there. */
export const beside = (side: 'left' | 'right', css: string) => {
  const place = document.documentElement.appendChild(document.createElement('aside'));
  place.className = side;
  // Closed, so that a test that looks for a text on the page finds the phone's alone.
  const root = createRoot(place.attachShadow({mode: 'closed'}));
  return (content: ReactNode) =>
    root.render(
      <>
        <style>{css}</style>
        {content}
      </>,
    );
};
