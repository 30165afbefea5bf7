import type {ReactNode} from 'react';

/**
 * Describes a dialog whose content draws its own frame and buttons.
 *
 *   page._showViewDialog(new DialogViewBuilder(close => <Result onClose={close} />));
 */
export class DialogViewBuilder {
  views?: ReactNode;
  /** False: only the content closes the dialog. */
  canBack?: boolean;
  /** Set by the screen that shows the dialog. */
  onDismissEvent?: () => void;

  constructor(draw?: (close: () => void) => ReactNode) {
    this.views = draw?.(() => this.onDismiss());
  }

  /** For the content's own buttons. */
  onDismiss() {
    this.onDismissEvent?.();
  }
}
