import {createContext, type RefObject} from 'react';
import type {BaseCommPage} from '../page/BaseCommPage';
import type {Run, Step} from '../page/Run';
import type {FormHandle} from './FormScroll';

/** Writes into the form, and answers true. Otherwise it has told what is wrong: false, or at which place. It may ask. */
export type SectionCheck<Form> = (
  form: Form,
  run: Run<Form, BaseCommPage>,
) => boolean | string | Promise<boolean | string>;

interface Section {
  place?: string;
  check: SectionCheck<never>;
  isChanged: () => boolean;
  takes: () => unknown;
}

/** The sections of a form, which take part in the press of its button by `useCheck`. */
export class FormSections {
  private readonly all = new Set<Section>();

  constructor(private readonly scroll: RefObject<FormHandle | null>) {}

  /** Returns what ends it. */
  add = (section: Section) => {
    this.all.add(section);
    return () => {
      this.all.delete(section);
    };
  };

  at = (name: string) => [...this.all].filter(({place}) => place === name);

  /** The user would lose something by leaving. */
  isChanged = () => [...this.all].some(section => section.isChanged());

  /**
   * Has the sections write into the form: those at `places` in this order, or all as they stand. The first that refuses is
   * shown to the user.
   */
  checked =
    <Form, Page extends BaseCommPage>(...places: string[]): Step<Form, Page> =>
    async run => {
      // Of all, also those that appear while another waits for an answer.
      for (const section of places.length ? places.flatMap(this.at) : this.all) {
        const {place, check, takes} = section;
        const taken = JSON.stringify(takes());
        run.agreed.set(section, () => JSON.stringify(takes()) === taken);
        const outcome = await check(run.form as never, run as unknown as Run<never, BaseCommPage>);
        if (outcome === true) continue;
        for (const name of [place, outcome]) if (name) this.scroll.current?.scrollTo(name);
        return false;
      }
      return true;
    };
}

/** The form in which a section stands, if any. */
export const FormSectionsContext = createContext<FormSections | undefined>(undefined);
