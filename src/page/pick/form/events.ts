import {useContext, useEffectEvent, useLayoutEffect, useRef} from 'react';
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {FormContext} from './FormContext';
import {isMeant, type PickEvents} from './PickEvents';

/** Hears an event of the form in which the section stands. The host can open a further form above it. */
export const useEvent = <Name extends keyof PickEvents>(
  name: Name,
  handle: (payload: PickEvents[Name]) => void,
) => {
  const form = useContext(FormContext);
  const hear = useEffectEvent((payload: PickEvents[Name]) => {
    if (!form || isMeant(form)) handle(payload);
  });
  // Earlier than an ordinary effect: then all listen before the first one speaks.
  useLayoutEffect(
    () => EventBus.getInstance().addListener(Constant[name], (payload: PickEvents[Name]) => hear(payload)),
    [name],
  );
};

/** Hears that the form is for another vehicle owner, or for the user himself again. It begins as his. */
export const useOtherOwner = (handle: () => void) => {
  const owner = useRef('');
  useEvent('event_order_boss_select', ({carrierBossId}) => {
    if ((carrierBossId || '') === owner.current) return;
    owner.current = carrierBossId || '';
    handle();
  });
};
