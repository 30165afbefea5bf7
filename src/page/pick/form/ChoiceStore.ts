import {Listeners} from '../../../core/Listeners';

/** Values that several sections read, each of which renders only for those that it shows. */
export class ChoiceStore<Values extends object> extends Listeners {
  constructor(public now: Values) {
    super();
  }

  put(change: Partial<Values>) {
    this.now = {...this.now, ...change};
    this.tell();
  }
}
