import {Method} from '../../../core/Method';
import type {BaseCommPage} from '../page/BaseCommPage';

type TextName<Values> = {
  [Name in keyof Values]: Values[Name] extends string | undefined ? Name : never;
}[keyof Values];

/**
 * What the user has entered into a form: a field of its screen.
 *
 *   draft = new Draft(this, {time: '', money: '', reason: ''});
 *   ...
 *   <FormInput {...this.draft.typed('money')} />
 *   <FormValue value={this.draft.values.time} />
 *   ...
 *   if (!this.draft.isComplete([['time', '请选择事故时间'], ['money', '请输入金额']])) return;
 */
export class Draft<Values extends object> {
  constructor(
    private readonly page: BaseCommPage,
    public values: Values,
  ) {}

  /** Draws the screen. */
  put(change: Partial<Values>) {
    this.values = {...this.values, ...change};
    if (this.page.isUIWorking()) this.page.forceUpdate();
  }

  /** For an input whose letters draw nothing but itself. */
  typed<Name extends TextName<Values>>(name: Name) {
    return {
      value: this.values[name] as string | undefined,
      onChangeText: (text: string) => {
        this.values = {...this.values, [name]: text};
      },
    };
  }

  /** For an input on each letter of which something else depends. */
  shown<Name extends TextName<Values>>(name: Name) {
    return {
      value: this.values[name] as string | undefined,
      onChangeText: (text: string) => this.put({[name]: text} as unknown as Partial<Values>),
    };
  }

  /** Whether all these are given. If not, the first that is missing has been asked for. */
  isComplete(asked: [keyof Values, string][]) {
    const missing = asked.find(([name]) => isMissing(this.values[name]));
    if (missing) Method.showToast(missing[1]);
    return !missing;
  }
}

const isMissing = (value: unknown) =>
  value === undefined ||
  value === null ||
  (typeof value === 'string' && !value.trim()) ||
  (Array.isArray(value) && !value.length);
