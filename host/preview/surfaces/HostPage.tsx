import type {ReactNode} from 'react';
import type {Surface} from '../../Surface';

/** A native screen: its bar, something of its own, what the app handed over, and its buttons. */
export const HostPage = ({surface, children}: {surface: Surface; children?: ReactNode}) => {
  const {title, text, details = {}} = surface.content;
  // An order's buttons stand on its card.
  const answers = surface.answers.filter(({order}) => !order);
  return (
    <div className="host-page">
      <header>
        <button onClick={() => surface.close()}>‹ 返回</button>
        <h1>{title}</h1>
      </header>
      {children}
      {text && <p>{text}</p>}
      {Object.keys(details).length > 0 && <pre>{JSON.stringify(details, null, 2)}</pre>}
      <footer>
        {answers.map(({label}) => (
          <button key={label} onClick={() => surface.press(label)}>
            {label}
          </button>
        ))}
      </footer>
    </div>
  );
};
