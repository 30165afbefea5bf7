/*
 * Runs the picker row on a page of its own, through real taps on the row and the wheel. Each test
 * fills `mockPicker` before it opens the screen, since `MockPage` reads it when it renders.
 */
import {fireEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {openScreen, press, screen} from '../../../../host/testing/openScreen';
import {WheelPicker} from '../../../core/wheel/WheelPicker';
import {UIPicker, type UIPickerProps} from './UIPicker';

let mockPicker: UIPickerProps;

const MockPage = () => {
  const [isShown, setShown] = useState(true);
  return (
    <>
      {isShown && <UIPicker {...mockPicker} />}
      <Text onPress={() => setShown(false)}>下一步</Text>
    </>
  );
};

// Jest lifts this call above the imports and lets its factory use outer variables only if their
// names begin with "mock". `MockPage` is read inside a function because it has no value yet when
// the factory runs.
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'FormPage', component: () => MockPage}],
}));

test('a confirmed text stands in the row and is where the wheel starts next time', async () => {
  const onSelect = jest.fn();
  mockPicker = {
    title: '申请类型',
    popTitle: '请选择申请类型',
    data: ['交通事故', '自然灾害', '盗抢/其他'],
    unit: '类',
    onSelect,
  };
  await openScreen('FormPage');
  await press('申请类型');
  screen.getByText('请选择申请类型');
  await press('自然灾害');
  await press('取消');
  screen.getByText('请选择类');

  await press('申请类型');
  await press('自然灾害');
  await press('确定');
  // The wheel is not turned this time, so the second report shows that it started at the earlier
  // choice. Reports leave out the unit.
  await press('自然灾害类');
  await press('确定');
  expect(onSelect.mock.calls).toEqual([['自然灾害'], ['自然灾害']]);
});

test('without anything to choose from it only tells of the tap', async () => {
  const onEvent = jest.fn();
  mockPicker = {title: '申请类型', data: [], onEvent};
  await openScreen('FormPage');
  await press('申请类型');
  expect(onEvent).toHaveBeenCalledTimes(1);
  expect(WheelPicker.isShowing()).toBe(false);
});

test('no wheel opens for a row that has gone since the tap', async () => {
  mockPicker = {title: '申请类型', data: ['交通事故']};
  await openScreen('FormPage');
  // Not awaited, so the next tap follows before this one has taken effect.
  fireEvent.press(screen.getByText('申请类型'));
  await press('下一步');
  expect(WheelPicker.isShowing()).toBe(false);
});
