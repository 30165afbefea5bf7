import {mapTo, recordFrom} from './objectMapper';

class Stop {
  code = '';
  isDone() {
    return this.code === '1';
  }
}

class Order {
  static nested = {stops: Stop, first: Stop, refused: Stop};
  static nullable = ['ratio'];
  orderId = '';
  weight = 0;
  ratio: string | null = '15';
  stops: Stop[] = [];
  first = new Stop();
  refused?: Stop[];
}

test('texts are texts, also deep in lists', () => {
  const order = mapTo(Order, {
    orderId: 7,
    stops: [{code: 1}, {code: true}, null],
    first: {code: 1},
    urgent: 1,
  });
  expect(order).toMatchObject({orderId: '7', stops: [{code: '1'}, {code: 'true'}], urgent: 1});
  expect([...order.stops, order.first].map(stop => stop.isDone())).toEqual([true, false, true]);
});

test('null keeps the start value, unless it says something', () => {
  const nothing = {orderId: null, weight: null, ratio: null, stops: null, first: null, refused: null};
  expect(mapTo(Order, nothing)).toEqual(Object.assign(new Order(), {ratio: null}));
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
  expect(order.orderId).toBe(orderId);
});
