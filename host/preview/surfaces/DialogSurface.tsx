/*
 * Draws a dialog from the surface's content, without a heading or paragraph when these are
 * missing.
 */
import type {SurfaceProps} from './SurfaceProps';

export const DialogSurface = ({surface}: SurfaceProps) => {
  // A label is both the key and what `press` receives, so labels must differ within one dialog.
  const {title, text, answers = []} = surface.content;
  return (
    <div className="host-shade">
      <div className="host-dialog" role="dialog">
        {title && <h2>{title}</h2>}
        {text && <p>{text}</p>}
        <footer>
          {answers.map(({label}) => (
            <button key={label} onClick={() => surface.press(label)}>
              {label}
            </button>
          ))}
        </footer>
      </div>
    </div>
  );
};
