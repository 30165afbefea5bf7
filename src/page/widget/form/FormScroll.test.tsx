/*
 * Mounts a small form page through the route table and drives it as a user would, by typing,
 * pressing and keyboard events. The page's buttons refuse a row through the shared handle `form`,
 * and both fields report to the one mock `sent`, which is cleared before each test.
 */
import {act} from '@testing-library/react-native';
import {createRef} from 'react';
import {DeviceEventEmitter, KeyboardAvoidingView, StyleSheet, Text, View} from 'react-native';
import {host, openScreen, press, screen, type} from '../../../../host/testing/openScreen';
import {FormInput, FormRow, FormTextBox} from './FormRow';
import {type FormHandle, FormScroll} from './FormScroll';

const form = createRef<FormHandle>();
const sent = jest.fn();
beforeEach(() => jest.clearAllMocks());

/**
 * The labels double as the names that `refuse` looks up, so they must match those of the rows: in
 * development `FormScroll` throws for a name it has no row for.
 */
const WeightPage = () => (
  <FormScroll ref={form}>
    <FormRow label="实际卸货总量">
      <FormInput number={{decimals: 2}} onChangeText={sent} />
    </FormRow>
    <FormTextBox label="备注" maxLength={5} onChangeText={sent} />
    {['实际卸货总量', '备注'].map(label => (
      <Text key={label} onPress={() => form.current!.refuse(label, `请输入${label}`)}>{`提交${label}`}</Text>
    ))}
  </FormScroll>
);

/**
 * Jest hoists the mock below above the constants. Calling through a function puts off reading
 * `WeightPage` until the component is asked for.
 */
const mockPage = () => WeightPage;
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'WeightPage', component: () => mockPage()}],
}));

test('a refused keystroke reaches neither the owner nor the eye', async () => {
  await openScreen('WeightPage');
  await type('实际卸货总量', '31.25');
  await type('实际卸货总量', '31.254');
  expect(screen.getByLabelText('实际卸货总量').props.value).toBe('31.25');
  expect(sent.mock.calls).toEqual([['31.25']]);
});

test.each([
  ['实际卸货总量', '3'],
  ['备注', '堵车'],
])('%s is told and marked as wrong until the user corrects it', async (label, text) => {
  await openScreen('WeightPage');
  const unmarked = JSON.stringify(screen.toJSON());
  await press(`提交${label}`);
  expect(host.toasts).toEqual([`请输入${label}`]);
  expect(JSON.stringify(screen.toJSON())).not.toBe(unmarked);
  // Typing lifts the mark. Emptying the field again leaves the mark as the only thing in which the
  // two trees could differ.
  await type(label, text);
  await type(label, '');
  expect(JSON.stringify(screen.toJSON())).toBe(unmarked);
});

test('the rows stay above the keyboard', async () => {
  await openScreen('WeightPage');
  const frame = () => screen.UNSAFE_getByType(KeyboardAvoidingView).findByType(View);
  // The frame ends at 50 + 750 = 800. A keyboard whose top is at 500 covers 300 of it, one at 800
  // covers nothing.
  const layout = {x: 0, y: 50, width: 360, height: 750};
  await act(async () => frame().props.onLayout({persist() {}, nativeEvent: {layout}}));
  const roomAt = async (event: string, screenY: number) => {
    await act(async () => DeviceEventEmitter.emit(event, {endCoordinates: {screenY}}));
    return StyleSheet.flatten(frame().props.style).paddingBottom;
  };
  expect(await roomAt('keyboardDidShow', 500)).toBe(300);
  expect(await roomAt('keyboardDidHide', 800)).toBe(0);
});
