/*
 * Checks what the search bar reports to its owner while text is typed, searched for, replaced from
 * outside and cleared. Each test compares the full list of calls, so a report too many fails as
 * well as a missing one. Fake timers let the test pass time by hand.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {UISearchView, type UISearchViewHandle} from './UISearchView';

const input = () => screen.getByPlaceholderText('请输入运单号搜索');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('searches with the key and the button, and remembers only the key', () => {
  const [onChangeText, onSubmitEditing] = [jest.fn(), jest.fn()];
  const ref = createRef<UISearchViewHandle>();
  const bar = (value?: string) => (
    <UISearchView
      ref={ref}
      placeholder="请输入运单号搜索"
      value={value}
      searchButton
      onChangeText={onChangeText}
      onSubmitEditing={onSubmitEditing}
    />
  );
  const {rerender} = render(bar());
  fireEvent.changeText(input(), '1025');
  fireEvent(input(), 'submitEditing');
  rerender(bar('2026'));
  fireEvent.press(screen.getByText('搜索'));
  act(() => jest.advanceTimersByTime(300));

  // The first call comes from the effect at mount, when there is no `value`; the last comes from
  // the same effect after the rerender with '2026'.
  expect(onChangeText.mock.calls).toEqual([[undefined], ['1025'], ['2026']]);
  expect(onSubmitEditing.mock.calls).toEqual([['1025'], ['2026']]);
  // The button searched for '2026' without storing it, so the handle still answers the text sent
  // with the key.
  expect(ref.current!.getInputText()).toBe('1025');
});

test('clearing searches for the empty text, unless the owner handles it', () => {
  const [onChangeText, onSubmitEditing, clearTouch] = [jest.fn(), jest.fn(), jest.fn()];
  const bar = (handler?: () => void) => (
    <UISearchView
      clear
      placeholder="请输入运单号搜索"
      clearTouch={handler}
      onChangeText={onChangeText}
      onSubmitEditing={onSubmitEditing}
    />
  );
  const {rerender} = render(bar());
  // Runs twice on the same bar, so it also shows that the first clearing left no text and no clear
  // button behind.
  const typeAndClear = () => {
    expect(screen.queryByLabelText('清空')).toBeNull();
    fireEvent.changeText(input(), '1025');
    fireEvent.press(screen.getByLabelText('清空'));
    expect(input().props.value).toBe('');
  };
  typeAndClear();
  expect(onSubmitEditing.mock.calls).toEqual([['']]);
  rerender(bar(clearTouch));
  typeAndClear();
  expect(clearTouch).toHaveBeenCalledTimes(1);
  expect(onSubmitEditing).toHaveBeenCalledTimes(1);
  // Clearing empties the field without a call of `onChangeText`, so no '' stands here. The
  // rerender adds nothing either, because `value` stays undefined.
  expect(onChangeText.mock.calls).toEqual([[undefined], ['1025'], ['1025']]);
});
