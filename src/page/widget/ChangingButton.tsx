import {useEffect, useRef} from 'react';
import {UIButton, type UIButtonProps} from './UIButton';

/** A button that appeared less than this ago has not been tapped yet. */
const UNTAPPED_MS = 300;
/** Half a second to notice what a button does now, and the 0.3 s after which a tap takes effect. */
export const UNREAD_MS = 800;

export interface ChangingButtonProps extends UIButtonProps {
  /** What a press does, if that changes while the button is there. A tap that was meant for the earlier action is void. */
  action?: string;
}

/** A button that may come to do something else while the user taps on, such as send in place of load. */
export const ChangingButton = ({action, onPress, ...button}: ChangingButtonProps) => {
  const state = useRef<'new' | 'changed' | 'known'>('new');
  useEffect(() => {
    if (state.current === 'known') state.current = 'changed';
    const wait = state.current === 'new' ? UNTAPPED_MS : UNREAD_MS;
    const timer = setTimeout(() => (state.current = 'known'), wait);
    return () => clearTimeout(timer);
  }, [action]);
  return <UIButton {...button} onPress={onPress && (() => state.current !== 'changed' && onPress())} />;
};
