import {UIButton, type UIButtonProps} from '../UIButton';
import {useCountdown} from './useCountdown';

interface CountdownButtonProps extends UIButtonProps {
  text: string;
  /** How long the button is locked. */
  seconds: number;
  /** The text meanwhile. */
  waitingText?: (left: number) => string;
}

/** A button that is locked until the user has had the time to read. Only the button is rendered again each second. */
export const CountdownButton = ({
  text,
  seconds,
  waitingText = left => `${text}(${left}s)`,
  enabled = true,
  ...button
}: CountdownButtonProps) => {
  const {left} = useCountdown(seconds);
  return <UIButton {...button} enabled={enabled && !left} text={left ? waitingText(left) : text} />;
};
