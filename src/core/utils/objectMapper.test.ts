/*
 * Checks how plain data becomes instances of record classes, through `mapTo` directly and through
 * `recordFrom` for values that may still be JSON text. Two small classes serve as samples, one
 * nested in the other as a single record and as a list, with and without a start value. Several
 * cases compare with a fresh instance: input counts as ignored when the start values are still
 * there.
 */
import {mapTo, recordFrom} from './objectMapper';

class Stop {
  code = '';
  isDone() {
    return this.code === '1';
  }
}

class Order {
  /**
   * `stops` needs no brackets because its start value `[]` already says that it is a list.
   * `refused` has no start value, so only `[Stop]` tells it from a single record such as `last`.
   */
  static nested = {stops: Stop, first: Stop, last: Stop, refused: [Stop]};
  static nullable = ['ratio'];
  orderId = '';
  weight = 0;
  ratio: string | null = '15';
  stops: Stop[] = [];
  first = new Stop();
  last?: Stop;
  refused?: Stop[];
  isBatch() {
    return this.stops.length > 1;
  }
}

test('texts are texts, also deep in lists', () => {
  const order = mapTo(Order, {
    orderId: 7,
    stops: [{code: 1}, {code: true}, null],
    first: {code: 1},
    urgent: 1,
  });
  expect(order).toMatchObject({orderId: '7', stops: [{code: '1'}, {code: 'true'}], urgent: 1});
  // The null entry was left out, so two stops and `first` make three results. The 1 became '1',
  // without which `isDone` would be false.
  expect([...order.stops, order.first].map(stop => stop.isDone())).toEqual([true, false, true]);
});

test('a record of texts alone makes texts also of what has no start value, and leaves it absent without one', () => {
  class Rule {
    static readonly hasTextsOnly = true;
    static nested = {stops: [Stop]};
    flag?: string;
    title?: string;
    count?: string;
    stops?: Stop[];
  }
  const rule = mapTo(Rule, {flag: 1, title: null, count: [], stops: [{code: 1}]});
  expect(rule).toStrictEqual(Object.assign(new Rule(), {flag: '1', stops: [mapTo(Stop, {code: '1'})]}));
});

test('null keeps the start value, unless it says something', () => {
  const nothing = {orderId: null, weight: null, ratio: null, stops: null, first: null, refused: null};
  expect(mapTo(Order, nothing)).toEqual(Object.assign(new Order(), {ratio: null}));
});

test.each([
  ['a list in place of a record or a text', {orderId: [], weight: [], first: [], last: []}],
  ['a record in place of a list or a text', {orderId: {}, stops: {}, refused: {code: '1'}}],
  ['a text in place of a list or a record', {stops: '', first: '1', last: '', refused: '1'}],
  ['entries of a list that are none of its records', {stops: ['1', null, []]}],
  ['a field named like a function of the record', {isBatch: '1', constructor: '1'}],
])('as good as absent: %s', (_, plain) => {
  expect(mapTo(Order, plain)).toEqual(new Order());
  expect(mapTo(Order, plain).isBatch()).toBe(false);
});

test.each([
  ['its JSON text', '{"orderId":123456789012345678901}', '123456789012345678901'],
  ['itself', {orderId: '7'}, '7'],
  ['a list', '[{"orderId":"7"}]', ''],
  ['another text', '"7"', ''],
  ['a broken text', '{"orderId"', ''],
  ['nothing', undefined, ''],
])('a record from %s is a real one', (_, value, orderId) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const order = recordFrom(Order, value);
  expect(order).toBeInstanceOf(Order);
  // The first number has 21 digits, more than a JavaScript number holds exactly: read as one, it
  // would end in 680000 instead of 678901.
  expect(order.orderId).toBe(orderId);
});
