import {closeAll} from '../../widget/page/closeAll';
import type {Run} from '../../widget/page/Run';

/** Says that something is stored, and closes the screen set. */
export const stored = (run: Run, message: string) => run.accept(message, [closeAll(message)]);
