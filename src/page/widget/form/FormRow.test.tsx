/*
 * Checks which text `FormInput` shows when its owner renders again, and how its number rule treats
 * keys typed one after another.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {FormInput} from './FormRow';

const input = () => screen.getByPlaceholderText('请输入');

// The owner's new value replaces the typed text without being reported back through
// `onChangeText`.
test('typed text survives the renders of its owner until that gives another value', () => {
  const onChangeText = jest.fn();
  const {rerender} = render(<FormInput value="王建国" onChangeText={onChangeText} />);
  fireEvent.changeText(input(), '王建军');
  rerender(<FormInput value="王建国" onChangeText={onChangeText} />);
  expect(input().props.value).toBe('王建军');
  rerender(<FormInput value="李卫东" onChangeText={onChangeText} />);
  expect(input().props.value).toBe('李卫东');
  expect(onChangeText.mock.calls).toEqual([['王建军']]);
});

test.each([
  ['', '.5', '0.5'],
  ['', '08.60', '8.60'],
  ['0', '31.2', '31.2'],
  ['', '0.05', '0.05'],
  ['', '1.2.34', '1.23'],
])('behind "%s" the keys %s make %s', (value, keys, number) => {
  render(<FormInput number={{decimals: 2}} value={value} />);
  // Each key is added to what the input shows by then. After "1.2" a second "." changes nothing,
  // "3" gives "1.23", and "4" would be a third decimal.
  for (const key of keys) fireEvent.changeText(input(), input().props.value + key);
  expect(input().props.value).toBe(number);
});
