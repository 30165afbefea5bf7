import type {RefObject} from 'react';
import type {BaseCommPage} from '../page/BaseCommPage';
import type {FormHandle} from './FormScroll';

type TextName<Values> = {
  [Name in keyof Values]: Values[Name] extends string | undefined ? Name : never;
}[keyof Values];

/** A field that may not be empty, its row, and what asks for it there. */
export type AskedField<Values> = readonly [name: keyof Values, row: string, request: string];

/**
 * What the user has entered into a form: a field of its screen. A press sends it only as it stood then.
 *
 *   draft = new Draft(this, {time: '', money: '', reason: ''});
 *   ...
 *   <FormInput {...this.draft.typed('money')} />
 *   <FormValue value={this.draft.values.time} />
 *   ...
 *   complete: Step = () =>
 *     this.draft.isComplete(this.form, [
 *       ['time', '事故时间', '请选择事故时间'],
 *       ['money', '金额', '请输入金额'],
 *     ]);
 *
 * Where a stored record is corrected, draw the rows only once it has loaded: `{claim && <FormInput … />}`. A late answer
 * would replace what the user has typed, and after a failed one the press would store empty fields.
 */
export class Draft<Values extends object> {
  constructor(
    private readonly page: BaseCommPage,
    public values: Values,
  ) {
    page.entered ??= () => (this.values === values ? undefined : this.values);
  }

  /** Changes some values, and renders the screen. */
  put(change: Partial<Values>) {
    this.values = {...this.values, ...change};
    if (this.page.isUIWorking()) this.page.forceUpdate();
  }

  /** For an input that nothing else on the screen follows: typing renders it alone. */
  typed<Name extends TextName<Values>>(name: Name) {
    return {
      value: this.values[name] as string | undefined,
      onChangeText: (text: string) => {
        this.values = {...this.values, [name]: text};
      },
    };
  }

  /** For an input that the rest of the screen follows: each letter renders the screen. */
  shown<Name extends TextName<Values>>(name: Name) {
    return {
      value: this.values[name] as string | undefined,
      onChangeText: (text: string) => this.put({[name]: text} as unknown as Partial<Values>),
    };
  }

  /** Whether all these are given. If not, the row of the first that is missing asks for it. */
  isComplete(form: RefObject<FormHandle | null>, asked: readonly AskedField<Values>[]) {
    const missing = asked.find(([name]) => isMissing(this.values[name]));
    return !missing || (form.current?.refuse(missing[1], missing[2]) ?? false);
  }
}

const isMissing = (value: unknown) =>
  value === undefined ||
  value === null ||
  (typeof value === 'string' && !value.trim()) ||
  (Array.isArray(value) && !value.length);
