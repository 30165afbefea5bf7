/**
 * A record class of many texts, each '' until the back end gives it. Services that send a number for one of them give its
 * text.
 */
export const textRecord = <Name extends string>(...names: Name[]) =>
  class {
    constructor() {
      Object.assign(this, Object.fromEntries(names.map(name => [name, ''])));
    }
  } as new () => Record<Name, string>;
