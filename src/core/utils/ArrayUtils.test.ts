/*
 * Checks the list helpers for three promises: the given list stays unchanged, copies are real
 * instances of the element class, and a value that is no list comes back untouched. `Car` serves
 * as the element class, with a nested array to expose shared references and a method to expose
 * plain objects.
 */
import {ArrayUtils} from './ArrayUtils';

class Car {
  plateNumber = '';
  loads: number[] = [];
  /**
   * Sits on the prototype, so JSON text loses it; a copy has it only if it was mapped back to
   * `Car`.
   */
  label() {
    return `车牌 ${this.plateNumber}`;
  }
}

const car = (plateNumber: string, loads: number[] = []) => Object.assign(new Car(), {plateNumber, loads});

it('counts an absent value neither as an empty nor as a filled list', () => {
  const values = [undefined, [], [0], 'text'];
  expect(values.map(ArrayUtils.isEmpty)).toEqual([false, true, false, false]);
  expect(values.map(ArrayUtils.isNoEmpty)).toEqual([false, false, true, false]);
});

it('removes every element that equals the item field by field', () => {
  // Both cars 'A' with load 1 go, although they are other objects than the item. The one with load
  // 2 differs in its JSON and stays.
  const list = [car('A', [1]), car('B'), car('A', [1]), car('A', [2])];
  expect(ArrayUtils.remove(list, car('A', [1]))).toEqual([car('B'), car('A', [2])]);
  expect(list).toHaveLength(4);
});

it('copies real records that share nothing with the old ones', () => {
  const list = [car('A', [1])];
  const added = car('B');
  const copy = ArrayUtils.add(list, added, Car);
  // If the copy shared its `loads` array with the original, this push would show up in `list`
  // below.
  copy[0].loads.push(2);

  expect(copy.map(each => each.label())).toEqual(['车牌 A', '车牌 B']);
  // The added item is not copied: the list ends with the very same object.
  expect(copy[1]).toBe(added);
  expect(list).toEqual([car('A', [1])]);
  expect(ArrayUtils.deepCopy(list, Car)).toEqual(list);
});

it('keeps the places of empty entries', () => {
  const list = [null, car('A')] as Car[];
  expect(ArrayUtils.deepCopy(list, Car)).toEqual(list);
  expect(ArrayUtils.add(list, car('B'), Car)).toEqual([null, car('A'), car('B')]);
});

it('returns what is no list as it is', () => {
  // Stands for a reply that is an object where a list was expected.
  const reply = {} as Car[];
  expect(ArrayUtils.remove(reply, 1)).toBe(reply);
  expect(ArrayUtils.remove(undefined, 1)).toBeUndefined();
  expect(ArrayUtils.add(undefined, car('A'), Car)).toBeUndefined();
  expect(ArrayUtils.deepCopy(null, Car)).toBeNull();
});

it('splits a list into groups', () => {
  expect(ArrayUtils.splitArrayIntoGroups([1, 2, 3, 4, 5, 6, 7], 3)).toEqual([[1, 2, 3], [4, 5, 6], [7]]);
  expect(ArrayUtils.splitArrayIntoGroups([], 3)).toEqual([]);
});
