/*
 * Shows a message that closes its own surface after 2500 milliseconds.
 */
import {useEffect} from 'react';
import type {SurfaceProps} from './SurfaceProps';

const SHOWN = 2500;

export const ToastSurface = ({surface}: SurfaceProps) => {
  useEffect(() => {
    const timer = setTimeout(() => surface.close(), SHOWN);
    // Without this, a toast already gone would still close its surface later.
    return () => clearTimeout(timer);
  }, [surface]);

  return (
    <div className="host-toast" role="status">
      {surface.content.title}
    </div>
  );
};
