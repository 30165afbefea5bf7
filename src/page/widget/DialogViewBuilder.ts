import type {ReactNode} from 'react';

/** Describes a dialog whose content draws its own frame and buttons. */
export class DialogViewBuilder {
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
