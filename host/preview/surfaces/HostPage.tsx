import type {ReactNode} from 'react';
import type {Surface} from '../../Surface';
import {icons} from '../pictures/icons';
import {colors} from '../pictures/svg';

/** A native screen: its bar, something of its own, and its buttons. */
export const HostPage = ({surface, children}: {surface: Surface; children?: ReactNode}) => {
  // An order's buttons stand on its card.
  const answers = surface.answers.filter(({order}) => !order);
  return (
    <div className="host-page">
      <header>
        <button onClick={() => surface.close()}>
          <img alt="" src={icons.left(colors.black)} />
          返回
        </button>
        {/* The app names all but some web pages. */}
        <h1>{surface.content.title || '网页'}</h1>
      </header>
      {children}
      {answers.length > 0 && (
        <footer>
          {answers.map(({label}) => (
            <button key={label} onClick={() => surface.press(label)}>
              {label}
            </button>
          ))}
        </footer>
      )}
    </div>
  );
};
