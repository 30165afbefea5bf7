import {useSyncExternalStore} from 'react';
import {followWheelPicker, getShownWheel} from './WheelPicker';
import {WheelSheet} from './WheelSheet';

/** Shows what `WheelPicker` is asked for. The sheet's own code is not loaded before. */
export const WheelHost = () => {
  const wheel = useSyncExternalStore(followWheelPicker, getShownWheel);
  return wheel && <WheelSheet key={wheel.key} wheel={wheel} />;
};
