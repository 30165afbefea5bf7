/*
 * Counts the renders of two hooks on one store, to show that a put draws a hook again only when
 * the value or part it reads differs.
 */
import {act, renderHook} from '@testing-library/react-native';
import {ChoiceStore, useStored} from './ChoiceStore';

test('only a change of what a section reads draws it again', async () => {
  const store = new ChoiceStore({price: '118', services: {oil: false, cargo: false}});
  const drawings = {price: 0, oil: 0};
  renderHook(() => {
    drawings.price++;
    return useStored(store, 'price');
  });
  const {result} = renderHook(() => {
    drawings.oil++;
    return useStored(store, 'services', ({oil}) => oil);
  });
  // `services` is a new object, so its reader is told, but `oil` stays false and nothing is drawn.
  await act(async () => store.put({price: '118', services: {oil: false, cargo: true}}));
  expect(drawings).toEqual({price: 1, oil: 1});
  await act(async () => store.put({services: {oil: true, cargo: true}}));
  expect(drawings).toEqual({price: 1, oil: 2});
  expect(result.current).toBe(true);
});
