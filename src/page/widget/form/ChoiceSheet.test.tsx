/*
 * Checks the sheet in two settings: on a page that keeps it mounted and holds the choice, and as a
 * question whose answer a page awaits. Each test sets what it needs, opens the page through the
 * mocked route table and taps options by their labels.
 */
import {fireEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {openScreen, press, screen, type, wait} from '../../../../host/testing/openScreen';
import {BaseCommPage} from '../page/BaseCommPage';
import {ChoiceSheet, type ChoiceSheetProps} from './ChoiceSheet';

const options = [
  {value: 1, label: '暂不取消运单'},
  {value: 3, label: '其他原因', textBox: {maxLength: 50, placeholder: '请填写原因'}},
];
const onChoose = jest.fn();
const onClose = jest.fn();
beforeEach(() => jest.clearAllMocks());

class AskingPage extends BaseCommPage {
  componentDidMount() {
    super.componentDidMount();
    // A tap on an option calls `give` twice, first through `onClose` without a value and then with
    // the choice. The answer must still be the choice.
    void this.askView<number>(give => <ChoiceSheet options={options} onChoose={give} onClose={give} />).then(
      onChoose,
    );
  }

  render() {
    return this.initCommView();
  }
}

/**
 * Set by a test before it opens `SheetPage`, where it is spread last and so overrides the other
 * props.
 */
let props: Partial<ChoiceSheetProps<number>>;

const SheetPage = () => {
  const [chosen, setChosen] = useState<number>();
  const choose = (value: number) => {
    setChosen(value);
    onChoose(value);
  };
  return <ChoiceSheet chosen={chosen} options={options} onChoose={choose} onClose={onClose} {...props} />;
};

const mockPages = {AskingPage, SheetPage};
// The getter puts off reading `mockPages` until the table is used, as the factory may run before
// that constant is set.
jest.mock('../../../app/RouteTable', () => ({
  get RouteTable() {
    return Object.entries(mockPages).map(([name, Page]) => ({title: name, name, component: () => Page}));
  },
}));

// The sheet stays mounted after `onClose`, so the second tap does reach it and has to be ignored.
test('two options tapped in a hurry are one choice', async () => {
  props = {};
  await openScreen('SheetPage');
  fireEvent.press(screen.getByText('暂不取消运单'));
  fireEvent.press(screen.getByText('其他原因'));
  await wait(300);
  expect([onChoose.mock.calls, onClose.mock.calls]).toEqual([[[1]], [[]]]);
});

test('a sheet that stays open keeps the text of an option while another one is chosen', async () => {
  props = {staysOpen: true};
  await openScreen('SheetPage');
  expect(screen.queryByPlaceholderText('请填写原因')).toBeNull();
  await press('其他原因');
  await type('请填写原因', '车辆故障');
  await press('暂不取消运单');
  // The box is hidden but still mounted, which is how it keeps its text; the query passes over
  // hidden elements.
  expect(screen.queryByDisplayValue('车辆故障')).toBeNull();
  await press('其他原因');
  screen.getByDisplayValue('车辆故障');
  expect(onClose).not.toHaveBeenCalled();
});

test.each([
  ['the choice', () => press('其他原因'), 3],
  ['nothing when the user closes it', () => press('关闭'), undefined],
])('a sheet that is awaited gives %s', async (_what, act, answer) => {
  await openScreen('AskingPage');
  await act();
  expect(onChoose.mock.calls).toEqual([[answer]]);
  expect(screen.queryByText('其他原因')).toBeNull();
});
