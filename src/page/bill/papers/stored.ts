import {closeAll} from '../../widget/page/closeAll';
import type {Run} from '../../widget/page/Run';

/** It is stored: the screen set closes. */
export const stored = (run: Run, message: string) => run.accept(message, [closeAll(message)]);
