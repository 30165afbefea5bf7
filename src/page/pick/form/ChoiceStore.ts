/** Values that several sections read, each drawing only for those that it shows. */
export class ChoiceStore<Values extends object> {
  private readonly listeners = new Set<() => void>();

  constructor(public now: Values) {}

  follow = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  put(change: Partial<Values>) {
    this.now = {...this.now, ...change};
    for (const listener of this.listeners) listener();
  }
}
