/*
 * Checks how applyPermission goes from what is already granted, through an explaining dialog, to
 * the system's question, and that the callback hears the outcome once. The system's side is played
 * by spies on PermissionsAndroid and the dialog by a mock of the host. Every test starts with
 * nothing granted and a user who agrees to the explanation, then changes what it needs.
 */
import {PermissionsAndroid, Platform} from 'react-native';
import {gOpenNativeModule} from '../host/gOpenNativeModule';
import {PermissionType, PermissionUtil} from './PermissionUtil';

jest.mock('../host/gOpenNativeModule', () => ({gOpenNativeModule: {showDialog: jest.fn()}}));

const {CAMERA, ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION} = PermissionsAndroid.PERMISSIONS;
const {GRANTED, DENIED, NEVER_ASK_AGAIN} = PermissionsAndroid.RESULTS;

const showDialog = gOpenNativeModule.showDialog as jest.Mock;
/**
 * The dialog takes the cancel callback before the ok callback, so the position decides which
 * answer is played.
 */
const agree = (_: string, _onCancel: () => void, onOk: () => void) => onOk();
const decline = (_: string, onCancel: () => void) => onCancel();
const check = jest.spyOn(PermissionsAndroid, 'check');
const requestMultiple = jest.spyOn(PermissionsAndroid, 'requestMultiple');
const answer = (results: object) => requestMultiple.mockResolvedValue(results as never);

const ask = async (...kinds: (keyof typeof PermissionType)[]) => {
  const callback = jest.fn();
  await PermissionUtil.applyPermission('为了拍照', callback, ...kinds);
  // Returns all calls, not just the last, so a callback that runs twice fails the comparison.
  return callback.mock.calls;
};

beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
  Object.defineProperty(Platform, 'Version', {value: 31, configurable: true});
  // Clears the recorded calls but not the implementations, so the agreeing dialog and the
  // ungranted check are set again below.
  jest.clearAllMocks();
  showDialog.mockImplementation(agree);
  check.mockResolvedValue(false);
});

const refusal = [[-1, '请在系统设置中开启相机权限']];

test('tells the reason, then asks for what is missing', async () => {
  // The exact position is refused and the approximate one granted, which is enough for LOCATION to
  // count as given.
  answer({[CAMERA]: GRANTED, [ACCESS_FINE_LOCATION]: DENIED, [ACCESS_COARSE_LOCATION]: GRANTED});
  expect(await ask('CAMERA', 'LOCATION')).toEqual([[200, '']]);
  expect(JSON.parse(showDialog.mock.calls[0][0])).toMatchObject({
    title: '提示',
    message: '为了拍照',
    cancelable: false,
  });
  expect(requestMultiple.mock.calls).toEqual([[[CAMERA, ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]]]);
});

test('asks nothing when everything is granted already, be it the approximate position', async () => {
  check.mockImplementation(async permission => permission !== ACCESS_FINE_LOCATION);
  expect(await ask('CAMERA', 'LOCATION')).toEqual([[200, '']]);
  expect(showDialog).not.toHaveBeenCalled();
  expect(requestMultiple).not.toHaveBeenCalled();
});

// A refusal, a declined explanation and a failing system must look alike to the caller: -1 and a
// message that names the settings.
test.each([
  ['the user refuses', () => answer({[CAMERA]: DENIED})],
  ['the user declines the explanation', () => showDialog.mockImplementation(decline)],
  ['the system fails', () => requestMultiple.mockRejectedValue(new Error('no activity'))],
])('calls back once with a message when %s', async (_, arrange) => {
  arrange();
  expect(await ask('CAMERA')).toEqual(refusal);
});

test('a refused position is none', async () => {
  answer({[ACCESS_FINE_LOCATION]: DENIED, [ACCESS_COARSE_LOCATION]: DENIED});
  expect(await ask('LOCATION')).toEqual([[-1, '请在系统设置中开启定位权限']]);
});

test('explains no more once the user has refused for good', async () => {
  answer({[CAMERA]: NEVER_ASK_AGAIN});
  expect(await ask('CAMERA')).toEqual(refusal);
  expect(await ask('CAMERA')).toEqual(refusal);
  // The check answers false both times, so the second refusal must rest on the first answer. The
  // dialog count stays at 1.
  expect(showDialog).toHaveBeenCalledTimes(1);
});
