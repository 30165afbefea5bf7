import {icons} from '../pictures/icons';
import {colors} from '../pictures/svg';

interface ElsewhereProps {
  icon: keyof typeof icons;
  text: string;
}

/** Stands in the place of a page of the host app. The panel beside the phone tells what it was opened with. */
export const Elsewhere = ({icon, text}: ElsewhereProps) => (
  <div className="host-elsewhere">
    <img alt="" src={icons[icon](colors.blue)} />
    {text}
  </div>
);
