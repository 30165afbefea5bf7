import {createContext, useContext, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {useCheck} from '../../widget/form/useCheck';
import {type Asked, type AskedOptions, useAsked} from '../../widget/page/useAsked';
import type {PickRun} from '../check/Pick';
import {useStored} from './ChoiceStore';
import {isMeant, type PickEvents} from './PickEvents';
import {type Choices, payeeIdOf, type PickForm, type PickCheck, type SectionName, SECTIONS} from './PickForm';

export const FormContext = createContext<PickForm | undefined>(undefined);

/** The form in which the section stands. */
export const useForm = (): PickForm => {
  const form = useContext(FormContext);
  if (!form) throw new Error('A section of a pick or bid form stands outside of one');
  return form;
};

/**
 * What was chosen last, by whichever section. The section renders again only when that one choice changes, or the part of
 * it that the section reads:
 *
 *   const fee = useChoice('charges', ({dispatch}) => dispatch);
 */
export const useChoice = <Name extends keyof Choices, Part = Choices[Name]>(
  name: Name,
  partOf?: (choice: Choices[Name]) => Part,
) => useStored(useForm().choices, name, partOf);

/** What the user has chosen in a section. When he changes it before it has gone out, he has to press again. */
export const useHeld = (choice: unknown, place?: SectionName) =>
  useCheck(() => true, {place, holds: () => choice});

/**
 * What the user has decided in a section. It falls back to `start` whenever the payee changes, or `basis`, such as the price
 * to which a coupon belongs.
 */
export const useDecision = <Value>(start: Value, basis?: unknown) => {
  const key = JSON.stringify([useChoice('payee', payeeIdOf), basis]);
  const [decision, setDecision] = useState({key, value: start});
  if (decision.key !== key) setDecision({key, value: start});
  // A late call may be for an earlier payee or price: then it changes nothing.
  const decide = (value: Value) => setDecision(now => (now.key === key ? {key, value} : now));
  const value = decision.key === key ? decision.value : start;
  useHeld(value);
  return [value, decide] as const;
};

/** The section's part in the press: it writes into the record, or says what is wrong and answers false. It may ask. */
export const usePickCheck = (name: SectionName, check: PickCheck) =>
  useCheck<PickRun['form']>(
    async ({record}, run) => (await check(record, run as PickRun)) || (SECTIONS[name] ?? false),
    {place: name},
  );

/**
 * What a section asks for the payee of the form:
 *
 * - `latest` is the answer to what stands on the form now, or undefined while it is on its way.
 * - `shown` is that or the one before, so that nothing flickers while the user types. Undefined: the latest got lost.
 * - `earlier` is the same, but outlives a lost answer: what the user has ticked must not vanish with it.
 * - `ask` gets the latest at the press: the user may have just typed. Undefined: he has been told why there is none.
 */
export const useCurrentAnswer = <Data extends object>(
  request: Asked<Data> | false | undefined | '',
  options?: AskedOptions<Data>,
) => {
  const underWay: Set<unknown> = useForm().underWay;
  const of = useChoice('payee', payeeIdOf);
  const {latest, earlier, isMissing, ask} = useAsked(request, {
    ...options,
    also: [of, options?.also],
    of,
    underWay,
  });
  return {latest, earlier, shown: isMissing ? undefined : earlier, ask};
};

/**
 * Begins a choice about which something has to be asked. The function that it gives tells afterwards whether the choice
 * still counts: the user may have chosen again, or another payee.
 */
export const useTurn = () => {
  const form = useForm();
  const turns = useRef({latest: 0});
  return () => form.beginTurn(turns.current);
};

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
