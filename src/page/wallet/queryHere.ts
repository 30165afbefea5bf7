import {type Exchange, isShown} from '../widget/page/exchange';
import type {Run} from '../widget/page/Run';

/**
 * Asks what decides on the next dialog. Undefined, too, when the user has tapped the wait overlay away and gone to another
 * screen: the dialog must not follow him there.
 */
export const queryHere = async <Form, Answer>(run: Run<Form>, exchange: Exchange<Answer>) => {
  const reply = await run.query(exchange);
  return isShown(run.page) ? reply : undefined;
};
