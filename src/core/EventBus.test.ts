/*
 * Checks the shared event bus: the order of delivery, the two ways to end a registration, and
 * changes made while an event is being delivered. The tests use one bus whose table outlives each
 * of them, so a listener left behind would still be there for the next test.
 */
import {EventBus} from './EventBus';

const bus = EventBus.getInstance();

it('hands the payload to the listeners of the name, in the order they came', () => {
  const calls: unknown[][] = [];
  const first = (...args: unknown[]) => calls.push(['first', ...args]);
  const second = (...args: unknown[]) => calls.push(['second', ...args]);
  bus.addListener('car', first);
  bus.addListener('car', second);
  bus.addListener('driver', second);

  const payload = {plateNumber: '京A12345'};
  // The constructor returns the existing instance, so this event reaches the listeners added
  // through bus.
  new EventBus().fireEvent('car', payload);

  expect(calls).toEqual([
    ['first', payload],
    ['second', payload],
  ]);
  expect(calls[0][1]).toBe(payload);
  bus.removeListener(first);
  bus.removeListener(second);
});

it('forgets a listener under all its names at once, however often it was added', () => {
  const listener = jest.fn();
  bus.addListener('car', listener);
  bus.addListener('car', listener);
  bus.addListener('driver', listener);
  bus.fireEvent('car');
  expect(listener).toHaveBeenCalledTimes(2);

  bus.removeListener(listener);
  bus.fireEvent('car');
  bus.fireEvent('driver');
  expect(listener).toHaveBeenCalledTimes(2);
});

it('ends one registration alone, and only once', () => {
  const listener = jest.fn();
  const end = bus.addListener('car', listener);
  bus.addListener('car', listener);
  bus.addListener('driver', listener);
  end();
  // The second call must do nothing. Otherwise it would take away the other 'car' registration,
  // and the count would be 1 instead of 2: one for 'car', one for 'driver'.
  end();
  bus.fireEvent('car');
  bus.fireEvent('driver');
  expect(listener).toHaveBeenCalledTimes(2);
  bus.removeListener(listener);
});

it('calls exactly those who are registered when their turn comes', () => {
  const calls: string[] = [];
  const late = () => calls.push('late');
  const removed = () => calls.push('removed');
  const neighbour = () => calls.push('neighbour');
  // In the first round it removes itself and a listener whose turn is still to come, and adds one.
  // The removed one is skipped, the neighbour is not, and the late one has to wait for the second
  // round.
  const once = () => {
    calls.push('once');
    bus.removeListener(once);
    bus.removeListener(removed);
    bus.addListener('next', late);
  };
  [once, neighbour, removed].forEach(listener => bus.addListener('next', listener));

  bus.fireEvent('next');
  expect(calls).toEqual(['once', 'neighbour']);
  bus.fireEvent('next');
  expect(calls).toEqual(['once', 'neighbour', 'neighbour', 'late']);
});
