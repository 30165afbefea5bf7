import {fireEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {openScreen, press, screen, type, wait} from '../../../../host/testing/openScreen';
import {ChoiceSheet, type ChoiceSheetProps} from './ChoiceSheet';

const options = [
  {value: 1, label: '暂不取消运单'},
  {value: 3, label: '其他原因', textBox: {maxLength: 50, placeholder: '请填写原因'}},
];
const onChoose = jest.fn();
const onClose = jest.fn();
beforeEach(() => jest.clearAllMocks());

let props: Partial<ChoiceSheetProps<number>>;

const SheetPage = () => {
  const [chosen, setChosen] = useState<number>();
  const choose = (value: number) => {
    setChosen(value);
    onChoose(value);
  };
  return <ChoiceSheet chosen={chosen} options={options} onChoose={choose} onClose={onClose} {...props} />;
};

const mockPage = () => SheetPage;
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'SheetPage', component: () => mockPage()}],
}));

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
  expect(screen.queryByDisplayValue('车辆故障')).toBeNull();
  await press('其他原因');
  screen.getByDisplayValue('车辆故障');
  expect(onClose).not.toHaveBeenCalled();
});
