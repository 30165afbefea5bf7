import type {ReactNode} from 'react';

let count = 0;

/** Describes a dialog whose content draws its own frame and buttons. */
export class DialogViewBuilder {
  readonly id = ++count;
  views?: ReactNode;
  /** False: only the content closes the dialog. */
  canBack?: boolean;
  /** Set by the screen that shows the dialog. */
  onDismissEvent?: () => void;

  /** For the content's own buttons. */
  onDismiss() {
    this.onDismissEvent?.();
  }
}
