import {useContext, useState} from 'react';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import {FormSectionsContext} from '../form/FormSections';
import {type ExchangeOptions, tellLoss, tellRefusal} from './exchange';

/** The forms that have ended a press because a service was silent. */
const warned = new WeakSet<object>();

/**
 * For what may speak against a press, but as a rule doesn't, and is asked for at the press because the form has not learned
 * it: a refusal stands for `nothing`. When no answer comes, the press ends, and the user knows why. After that, silence
 * stands for `nothing`, too, whichever service of the form it is: an outage costs him one press, and not his purpose.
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
