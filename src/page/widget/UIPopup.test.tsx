/*
 * Checks which callbacks of the sheet run for which way of leaving it. Each test fills the shared
 * `popup` and then opens a mocked route whose page spreads it into the sheet, so the assignment
 * must come before `openScreen`.
 */
import {goBack, openScreen, press, screen} from '../../../host/testing/openScreen';
import {UIPopup, type UIPopupProps} from './UIPopup';

let popup: UIPopupProps;
const mockPage = () => <UIPopup {...popup} />;

// Jest hoists this call above the imports and lets the factory use only outer names that begin
// with `mock`. The function in `component` puts off reading `mockPage` until it is set.
jest.mock('../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'SheetPage', component: () => mockPage}],
}));

const backdrop = () => press(screen.getByTestId('modalBackdrop', {includeHiddenElements: true}));

test.each<[string, UIPopupProps, () => Promise<void>]>([
  ['the back key', {}, goBack],
  ['a tap beside it', {}, backdrop],
  ['the cross', {}, () => press('关闭')],
  ['the other cross', {showLeftClose: false, showRightClose: true}, () => press('关闭')],
  ['the cancel text', {showCancelButton: true, cancelButtonText: ''}, () => press('取消')],
])('%s closes the sheet', async (_way, props, close) => {
  const onClose = jest.fn();
  popup = {title: '选择车辆', onClose, ...props};
  await openScreen('SheetPage');
  await close();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the action and an own cancel leave closing to the caller', async () => {
  const [onClose, onCancelPress, onSubCallBack] = [jest.fn(), jest.fn(), jest.fn()];
  popup = {
    showCancelButton: true,
    cancelButtonText: '重置',
    showSubTitle: true,
    subTitle: '确定',
    onClose,
    onCancelPress,
    onSubCallBack,
  };
  await openScreen('SheetPage');
  await press('重置');
  await press('确定');
  // With `onCancelPress` given, the cancel text no longer falls back to `onClose`, hence the 0.
  expect([onCancelPress, onSubCallBack, onClose].map(({mock}) => mock.calls.length)).toEqual([1, 1, 0]);
});
