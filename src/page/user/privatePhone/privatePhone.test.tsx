/*
 * Drives the list and the form of private numbers against a simulated host and back end. The
 * helpers scan the card and answer the face check on the host's own screen; the tests then look at
 * requests, toasts and open pages. Several tests hold a reply back in a promise, or never give
 * one, to fix the order in which answers and the user's actions meet.
 */
import {fireEvent} from '@testing-library/react-native';
import {idCards} from '../../../../host/backEnd/story/people';
import {Failure, refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {
  host,
  isWaiting,
  openScreen,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {uploadSlowly} from '../../../../host/testing/photos';

const SAVE = 'mms-app/privacyPhone/addPrivacyPhone';
const OCR = 'mms-app/member/idCardLicenseOcr';
const FACE = 'mms-app/mms/upgrade/faceRecognitionVerifyV2';
const idCardNo = idCards.王建军;

const scan = async () => {
  await press('添加图片', 0);
  await press('拍摄身份证');
  await host.surface('screen').press('识别成功');
};
/**
 * The same call fills both sides: once the front has its picture, index 0 is the button of the
 * side still empty.
 */
const scanBoth = async () => {
  await scan();
  await scan();
};
/**
 * `answer` is the button to press on the host's screen, not the reply of the back end.
 */
const showFace = async (answer = '识别通过') => {
  await press('人脸识别');
  await host.surface('screen').press(answer);
};

test('a number is registered with the ID card and the face of its holder', async () => {
  await openScreen('PrivatePhoneCertifyMsgList');
  screen.getByText('138 **** 1905');
  await press('新增隐私号');
  // Leaves the digits 015037062418 once hyphen and blank are dropped, which gives the first toast;
  // the leading 0 gives the second, and 15037062418 remains.
  await type('手机号', '0150-3706 2418');
  expect(host.toasts).toEqual(['仅支持输入数字', '手机号不能以0开头']);
  // Nothing is scanned yet: the greyed button still answers, with the first fault, the missing
  // front picture.
  await press('提交上传');
  await scanBoth();
  screen.getByDisplayValue('32058******391X');
  fireEvent(screen.getByDisplayValue('32058******391X'), 'focus');
  screen.getByDisplayValue(idCardNo);
  await press('提交上传');
  await showFace();
  expect(host.sent(FACE)).toEqual([
    {orderNo: 'F20250612083015000417', idCardNo, idCardName: '王建军', privacyMobile: '1'},
  ]);
  await press('提交上传');
  expect(host.sent(SAVE)).toEqual([{privacyPhone: '15037062418', name: '王建军', idCardNo}]);
  expect(host.toasts.slice(2)).toEqual(['请上传身份证人像面照片！', '请先完成人脸识别', '提交成功']);
  // The form was replaced by a new list over the old one, hence the same page twice.
  expect(pages()).toEqual(['PrivatePhoneCertifyMsgList', 'PrivatePhoneCertifyMsgList']);
  screen.getByText('150 **** 2418');
});

test('a recognised face holds for no other name, nor without the consent of host and back end', async () => {
  await openScreen('PrivatePhoneCertifyUploaded', {mobile: '15037062418'}, () => {});
  await press('人脸识别');
  expect(host.toasts).toEqual(['请先上传身份证信息']);
  await scanBoth();
  await showFace();
  screen.getByText('已识别');
  // The recognition was for the earlier name, so the row goes back to unrecognised without any
  // request.
  await type('姓名', '王建国');
  screen.getByText('去识别 >');
  // Here the back end accepts and the host reports a failure; the next attempt has it the other
  // way round. Neither may count.
  await showFace('识别失败');
  screen.getByText('去识别 >');
  host.backEnd.reply(FACE, refuse('1111', '不是本人'));
  await showFace();
  screen.getByText('去识别 >');
  await press('提交上传');
  expect(host.toasts.slice(1)).toEqual(['人脸识别失败', '不是本人', '请先完成人脸识别']);
  expect(host.sent(SAVE)).toEqual([]);
});

test('a picture whose name and number do not go together is taken away', async () => {
  host.backEnd.reply('mms-app/member/idCardVerification', refuse('1111', '不一致'));
  await openScreen('PrivatePhoneCertifyUploaded');
  await scan();
  expect(host.toasts).toEqual(['请上传正确的身份证照片']);
  expect(screen.queryByText('姓名')).toBeNull();
});

// Unlike the refusal above, these codes say nothing about the card, so the picture and what was
// read from it must stay.
test.each(['502', '-1'])('a picture stays when its check got no answer but the code %s', async code => {
  host.backEnd.reply('mms-app/member/idCardVerification', new Failure(code, '网络异常'));
  await openScreen('PrivatePhoneCertifyUploaded');
  await scan();
  expect(host.toasts).toEqual([]);
  screen.getByDisplayValue('王建军');
});

test('one press registers a number, also while a side of the card is still uploaded', async () => {
  await openScreen('PrivatePhoneCertifyUploaded', {mobile: '15037062418'}, () => {});
  await scanBoth();
  await showFace();
  // Takes away the back only, so name, number and recognition stay valid and the slow upload is
  // all that the submission waits for.
  await press('删除图片', 1);
  uploadSlowly();
  await scan();
  await press('提交上传');
  expect(host.sent(SAVE)).toEqual([]);
  await wait(5000);
  expect(host.sent(SAVE)).toHaveLength(1);
});

test('a user who takes another card and presses at once does not register the earlier holder', async () => {
  await openScreen('PrivatePhoneCertifyUploaded', {mobile: '15037062418'}, () => {});
  await scanBoth();
  await showFace();
  // The name, number and face of the first card still stand in the form while the new one is being
  // read.
  await press('删除图片', 0);
  let answer!: (reply: ReplyData) => void;
  host.backEnd.reply(OCR, () => new Promise(resolve => (answer = resolve)));
  await press('添加图片', 0);
  await press('从相册选择');
  await host.surface('album').choose(1);
  await press('提交上传');
  // The reading ends only after the press. It brings another name and number, so the earlier
  // recognition no longer fits and the submission stops there.
  await host.perform(() => answer({userName: '李志明', idCardNo: idCards.李志明}));
  expect(host.sent(SAVE)).toEqual([]);
  expect(host.toasts).toEqual(['请先完成人脸识别']);
});

test('a card that is never read keeps nobody from registering what he has typed', async () => {
  // A reading without end must hold up the submission only until its time limit; the long wait
  // below goes past that.
  host.backEnd.reply(OCR, () => new Promise(() => {}));
  await openScreen('PrivatePhoneCertifyUploaded', {mobile: '15037062418'}, () => {});
  for (const _side of [0, 1]) {
    await press('添加图片', 0);
    await press('从相册选择');
    await host.surface('album').choose(1);
  }
  await type('姓名', '王建军');
  await type('身份证号码', idCardNo);
  await showFace();
  await press('提交上传');
  await wait(15_000);
  expect(host.sent(SAVE)).toHaveLength(1);
});

test('what the user has corrected meanwhile is not taken away by the check of what was read', async () => {
  let answer!: (reply: ReplyData) => void;
  host.backEnd.reply('mms-app/member/idCardVerification', () => new Promise(resolve => (answer = resolve)));
  await openScreen('PrivatePhoneCertifyUploaded');
  await scan();
  // Typed while the check is still open, so its refusal concerns a name that the form no longer
  // holds.
  await type('姓名', '王建君');
  answer(refuse('1111', '不一致'));
  await wait(0);
  screen.getByDisplayValue('王建君');
  expect(host.toasts).toEqual([]);
});

test('the user sees that his face check is being prepared', async () => {
  await openScreen('PrivatePhoneCertifyUploaded');
  await scanBoth();
  // Never answered, so the page is still waiting when the assertion looks.
  host.backEnd.reply('mms-app/mms/upgrade/initFaceRecognition', () => new Promise(() => {}));
  await press('人脸识别');
  expect(isWaiting()).toBe(true);
});

test('a registered number leaves no form behind, whatever lies over it at that moment', async () => {
  let answer!: (reply: ReplyData) => void;
  host.backEnd.reply(SAVE, () => new Promise(resolve => (answer = resolve)));
  await openScreen('PrivatePhoneCertifyUploaded', {mobile: '15037062418'}, () => {});
  await scanBoth();
  await showFace();
  await press('提交上传');
  // Puts another page over the form while the request is still open, so that on the reply the form
  // is not the page shown.
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'HomeClockPage'});
  answer({});
  await wait(500);
  expect(host.toasts).toEqual(['提交成功']);
  expect(pages().at(-1)).toBe('HomeClockPage');
  expect(pages()).not.toContain('PrivatePhoneCertifyUploaded');
});

// Each row lets one source alone reach the limit: a count of five with no rows, then five rows
// with the count refused.
test.each([
  ['the back end counts five', {count: '5'}, 0],
  ['the list holds five', refuse('1111', ''), 5],
])('no further number once %s', async (_name, count, listed) => {
  host.backEnd.reply('mms-app/privacyPhone/checkReportPrivacyPhoneLimit', count);
  host.backEnd.reply('mms-app/privacyPhone/queryPrivacyPhoneList', {
    rootArray: Array(listed).fill({name: '王建军', privacyPhone: '1380013800'}),
  });
  await openScreen('PrivatePhoneCertifyMsgList');
  screen.getByText('最多只能添加5个隐私号');
  expect(screen.getByRole('button', {name: '新增隐私号'})).toBeDisabled();
});
