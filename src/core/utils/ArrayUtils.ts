import {mapTo, type Class} from './objectMapper';

type MaybeList<T> = T[] | null | undefined;

export const ArrayUtils = {
  isNoEmpty(value: unknown): value is readonly unknown[] {
    return Array.isArray(value) && value.length > 0;
  },

  /** An absent value is no empty list: where it shall count as one, ask for `!isNoEmpty`. */
  isEmpty(value: unknown): boolean {
    return Array.isArray(value) && value.length === 0;
  },

  /** The list without the elements whose fields equal the item's. */
  remove<List extends MaybeList<unknown>>(list: List, item: unknown): List {
    const json = JSON.stringify(item);
    return (Array.isArray(list) ? list.filter(element => JSON.stringify(element) !== json) : list) as List;
  },

  /** A deep copy of the list with the item itself at its end. */
  add<T extends object, List extends MaybeList<T>>(list: List, item: T, elementClass: Class<T>): List {
    return (Array.isArray(list) ? [...copy(list, elementClass), item] : list) as List;
  },

  deepCopy<T extends object, List extends MaybeList<T>>(list: List, elementClass: Class<T>): List {
    return (Array.isArray(list) ? copy(list, elementClass) : list) as List;
  },

  /** Consecutive groups; the last one holds the rest. */
  splitArrayIntoGroups<T>(list: T[], groupSize: number): T[][] {
    return Array.from({length: Math.ceil(list.length / groupSize)}, (_, group) =>
      list.slice(group * groupSize, (group + 1) * groupSize),
    );
  },
};

/** Empty entries keep their places: the caller counts on them. */
const copy = <T extends object>(list: T[], elementClass: Class<T>): T[] =>
  (JSON.parse(JSON.stringify(list)) as unknown[]).map(entry => mapTo(elementClass, entry));
