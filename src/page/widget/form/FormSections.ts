import {createContext, type RefObject} from 'react';
import {settled} from '../../../core/pause';
import type {BaseCommPage} from '../page/BaseCommPage';
import type {Run, Step} from '../page/Run';
import type {FormHandle} from './FormScroll';

/** True, or something is wrong, and the user has been told: false, or the name of the place. */
type Outcome = boolean | string;

/**
 * Writes the section's values into the form, and may ask the user. What takes long it returns as a function, which runs once
 * all the other sections have written their values.
 */
export type SectionCheck<Form> = (
  form: Form,
  run: Run<Form, BaseCommPage>,
) => Outcome | (() => Promise<Outcome>) | Promise<Outcome>;

interface Section {
  place?: string;
  check: SectionCheck<never>;
  holds: () => unknown;
}

/** What the user chooses, agrees to or pays for there. Undefined: nothing. */
const heldIn = ({holds}: Section) => JSON.stringify(holds() || undefined);

/** A user who has closed the wait overlay may change what he has just sent off. */
export const CHANGED_MEANWHILE = '您刚修改了订单信息，请确认后重新提交';

/** The sections of a form, which take part in the press of its button by `useCheck`. */
export class FormSections {
  private readonly all = new Set<Section>();
  /** For each press, what the user had chosen, agreed to and was going to pay for. */
  private readonly held = new WeakMap<object, Map<Section, string | undefined>>();

  constructor(
    private readonly scroll: RefObject<FormHandle | null>,
    private readonly changed = CHANGED_MEANWHILE,
  ) {}

  /** Returns what ends it. */
  add = (section: Section) => {
    this.all.add(section);
    return () => {
      this.all.delete(section);
    };
  };

  /**
   * Holds the run to what the form shows now: a last look compares it before anything is sent. What is changed after that
   * is told as the form closes.
   */
  begin<Form, Page extends BaseCommPage>(run: Run<Form, Page>, lastLook: Step<Form, Page> = this.stillHolds) {
    const held = new Map([...this.all].map(each => [each, heldIn(each)]));
    this.held.set(run, held);
    run.beforeSending(lastLook);
    run.shown.push(() => [...held.keys()].map(heldIn));
  }

  /** A last look: every section still shows what it showed at the press, none has gone, and none with a choice has come. */
  stillHolds = async <Form, Page extends BaseCommPage>(run: Run<Form, Page>) => {
    await settled();
    const held = this.held.get(run);
    const isSame = !held || [...held.keys(), ...this.all].every(each => heldIn(each) === held.get(each));
    return isSame || run.refuseChanged(this.changed);
  };

  /** For a check that has changed something at `place` and has asked the user: the press holds to the new state. */
  holdAnew(run: object, place: string) {
    for (const each of this.at(place)) this.hold(run, each);
  }

  /** From now on the press holds to what the section shows at this moment. */
  private hold(run: object, section: Section) {
    this.held.get(run)?.set(section, heldIn(section));
  }

  at = (name: string) => [...this.all].filter(({place}) => place === name);

  /** True until the form has appeared. */
  isEmpty = () => this.all.size === 0;

  /**
   * Has the sections write into the form: those at `places` in this order, or all as they stand. The first that refuses is
   * shown to the user.
   */
  checked =
    <Form, Page extends BaseCommPage>(...places: string[]): Step<Form, Page> =>
    async run => {
      if (!this.held.has(run)) this.begin(run);
      const lengthy: [section: Section, end: () => Promise<Outcome>][] = [];
      // The loop over `all` also reaches sections that appear while another one waits for an answer.
      for (const section of places.length ? places.flatMap(this.at) : this.all) {
        this.hold(run, section);
        const outcome = await section.check(run.form as never, run as unknown as Run<never, BaseCommPage>);
        if (typeof outcome === 'function') lengthy.push([section, outcome]);
        else if (!this.isRight(section, outcome)) return false;
      }
      for (const [section, end] of lengthy) {
        if (!this.isRight(section, await end())) return false;
        // The user may have added a photo meanwhile, which is sent, too.
        this.hold(run, section);
      }
      return true;
    };

  private isRight({place}: Section, outcome: Outcome) {
    if (outcome === true) return true;
    for (const name of [place, outcome]) if (name) this.scroll.current?.scrollTo(name);
    return false;
  }
}

/** The form in which a section stands, if any. */
export const FormSectionsContext = createContext<FormSections | undefined>(undefined);
