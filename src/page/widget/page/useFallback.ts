import {useContext, useState} from 'react';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import {FormSectionsContext} from '../form/FormSections';
import {type ExchangeOptions, tellLoss, tellRefusal} from './exchange';

/** The forms on which the user has been told that no answer came. */
const warned = new WeakSet<object>();

/**
 * For a check at the press that seldom finds anything, such as a notice. If its service refuses, the press goes on with
 * `nothing`. If no answer comes, the press ends and the user is told, but only once on each form: from then on it goes on
 * with `nothing`, too. So an outage costs him one press, and not the order.
 *
 *   const orNothing = useFallback(new Notice());
 *   const notice = await orNothing(told => askForNotice(run, told));
 */
export const useFallback = <Data>(nothing: Data) => {
  const [alone] = useState({});
  const form = useContext(FormSectionsContext) ?? alone;
  return async (
    ask: (told: ExchangeOptions<BaseResponse<unknown>>) => Promise<Data | undefined>,
  ): Promise<Data | undefined> => {
    let isNothing = false;
    const tellOnce = (tell: () => void) => {
      isNothing = warned.has(form);
      if (!isNothing) tell();
      warned.add(form);
    };
    const found = await ask({
      refused: reply => {
        if (isHandled(reply)) isNothing = true;
        else tellOnce(() => tellRefusal(undefined, reply, 'toast'));
      },
      lost: () => tellOnce(tellLoss),
    });
    return found ?? (isNothing ? nothing : undefined);
  };
};
