/*
 * Covers both uses of the check box: one that turns itself over on a tap, and a disabled one
 * inside a pressable card.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text, TouchableOpacity} from 'react-native';
import {UICheckBox} from './UICheckBox';

const box = () => screen.getByRole('checkbox');

test('a tap turns it over whatever the owner does, and a change of the given state sets it again', () => {
  const onChange = jest.fn();
  const {rerender} = render(<UICheckBox label="我已阅读" setBubble onChange={onChange} />);
  expect(screen.getByText('请勾选')).toBeVisible();

  // The owner never passes the new state back, so the tick that follows is the box's own.
  fireEvent.press(screen.getByText('我已阅读'));
  expect(onChange).toHaveBeenLastCalledWith(true);
  expect(box()).toBeChecked();
  expect(screen.queryByText('请勾选')).toBeNull();

  // `checked` was false from the start, so it has to become true first for false to count as a
  // change.
  rerender(<UICheckBox checked label="我已阅读" setBubble onChange={onChange} />);
  rerender(<UICheckBox checked={false} label="我已阅读" setBubble onChange={onChange} />);
  expect(box()).not.toBeChecked();
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('one that only shows its state leaves the tap to the card around it', () => {
  const onChange = jest.fn();
  const onCard = jest.fn();
  render(
    <TouchableOpacity onPress={onCard}>
      <Text>京A12345</Text>
      <UICheckBox enable={false} onChange={onChange} />
    </TouchableOpacity>,
  );
  // The disabled box does not take the press, which goes up to the card.
  fireEvent.press(box());
  expect(onCard).toHaveBeenCalledTimes(1);
  expect(onChange).not.toHaveBeenCalled();
  expect(box()).not.toBeChecked();
});
