import {useRef} from 'react';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import {type ExchangeOptions, tellLoss, tellRefusal} from './exchange';

/**
 * For what may speak against a press, but as a rule doesn't, and is asked for at the press because the form has not learned
 * it: a refusal stands for `nothing`. When no answer comes, the press ends, and the user knows why. A service that is
 * silent at his next press, too, is out of order, and doesn't keep him from his purpose.
 *
 *   const orNothing = useFallback(new Notice());
 *   const notice = await orNothing(told => askForNotice(run, told));
 */
export const useFallback = <Data>(nothing: Data) => {
  const wasSilent = useRef(false);
  return async (
    ask: (told: ExchangeOptions<BaseResponse<unknown>>) => Promise<Data | undefined>,
  ): Promise<Data | undefined> => {
    let isRefused = false;
    let isSilent = false;
    const unless = (tell: () => void) => {
      isSilent = true;
      if (!wasSilent.current) tell();
    };
    const found = await ask({
      refused: reply => {
        if (isHandled(reply)) isRefused = true;
        else unless(() => tellRefusal(undefined, reply, 'toast'));
      },
      lost: () => unless(tellLoss),
    });
    const isNothing = isRefused || (isSilent && wasSilent.current);
    wasSilent.current = isSilent;
    return found ?? (isNothing ? nothing : undefined);
  };
};
