/*
 * Plays the opening of an account through the screens, from the wallet home to the page of
 * success, against a host whose replies and delays are set by path. The helpers begin and
 * toVerification bring a test to the stage it is about. Replies have to be set before the press
 * that asks for them. Many checks count the requests sent, since the main rule is that binding,
 * verifying and applying do not happen twice, even if the user closes overlays and presses again.
 */
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  type,
  typeCode,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';

const OPENING = 'pps-app/passport/merchantRegister/queryMerchantRegisterInfo';
const CARDS = 'pps-app/account/bankCard/queryBankPassportList';
/**
 * The request classes declare this path, as well as those of BIND, VERIFY and APPLY, with a
 * leading slash; here they are named without it.
 */
const PRE_CHECK = 'pps-app/passport/merchantRegister/preCheck';
const VERIFY_TYPE = 'pps-app/passport/merchantRegister/queryAbcVerifyType';
const BIND = 'pps-app/passport/merchantRegister/bindBankCard';
const VERIFY = 'pps-app/passport/merchantRegister/verifyAccount';
const APPLY = 'pps-app/passport/merchantRegister/apply';

const shown = () => pages().at(-1);

/** The wallet home of a user without an account, who has pressed "立即申请". */
const begin = async (registerType = '1') => {
  host.backEnd.reply(OPENING, {merchantRegisterInfo: {status: '0', registerType}});
  await openScreen('WalletScreenPage');
  await press('立即申请');
};

/**
 * Ends with the card bound and the verification dialog open. Without an argument the default '1'
 * of begin applies, which leads to the code; '2' leads to the small transfer.
 */
const toVerification = async (registerType?: string) => {
  await begin(registerType);
  await press('我已阅读并同意');
  await press('提交申请');
  await press('请选择');
  await press('中国农业银行 借记卡 （0018）');
  await type('银行预留手机号', '13951806637');
  await press('确定');
};

test('an account is opened by agreement, card and code, once, and no number goes into the log', async () => {
  await begin();
  await press('提交申请');
  expect(host.toasts).toEqual(['请阅读并勾选协议']);
  await press('我已阅读并同意');
  await press('提交申请');
  // Neither card nor number is given yet. The card is asked for first, the number at the next try,
  // and neither attempt may send a binding.
  await press('确定');
  expect(host.surface('dialog').content.text).toBe('请选择银行卡');
  await press('我知道了');
  await press('请选择');
  await press('中国农业银行 借记卡 （0018）');
  await press('确定');
  expect(host.surface('dialog').content.text).toBe('请填写手机号码');
  await press('我知道了');
  await type('银行预留手机号', '13951806637');
  await press('确定');
  expect(host.sent(BIND)).toEqual([{cardId: '30017824', mobile: '13951806637'}]);

  screen.getByText(/尾号 \[6637\]/);
  await typeCode('604817');
  // The delay keeps the first submission under way while the second press comes; the wait
  // afterwards is long enough for both answers.
  host.faults.late = 1000;
  await press('提交验证');
  await goBack(); // closes the wait overlay
  await press('提交验证');
  await wait(5000);
  // Two presses, yet one verification and one application.
  expect(host.sent(VERIFY)).toEqual([{verificationCode: '604817'}]);
  expect(host.sent(APPLY)).toEqual([{channelType: '2'}]);
  expect(shown()).toBe('ABCApplySuccessPage');
  // The phone number, the code and the full card number must all be absent from the reports.
  expect(host.reports.join()).not.toMatch(/13951806637|604817|6228480402564890018/);
  await press('查看结算舟');
  expect(pages()).toEqual(['WalletScreenPage']);
  expect(screen.queryByText('输入短信验证码')).toBeNull();
});

test('a card may be verified by a small amount; after a refused application only that goes out again', async () => {
  // The first press fails at the verification, so no application goes out with it.
  host.backEnd.reply(VERIFY, refuse('1111', '金额不符'));
  host.backEnd.reply(APPLY, refuse('1111', '银行系统维护中'));
  await toVerification('2');
  await type('打款金额', '0.3');
  await press('提交验证');
  screen.getByText('金额不符');
  await press('失败原因');
  await press('我知道了');

  host.backEnd.reply(VERIFY, {resultMsg: '验证通过'});
  await type('打款金额', '0.28');
  await press('提交验证');
  // The second press passes the verification and fails at the application. The earlier "金额不符" is
  // missing here because it was shown inside the dialog, not as a toast.
  expect(host.toasts).toEqual(['验证通过', '银行系统维护中']);
  host.backEnd.reply(APPLY, {});
  await press('提交验证');
  // Three presses give two verifications, 0.3 and 0.28, and two applications: the third press
  // skips the verification that has already passed.
  expect(host.sent(VERIFY)).toEqual([{randomAmount: '0.3'}, {randomAmount: '0.28'}]);
  expect(host.sent(APPLY)).toHaveLength(2);
  expect(shown()).toBe('ABCApplySuccessPage');
});

test('a user who closes the dialog while the bank verifies him has given up: nothing is applied for', async () => {
  await toVerification();
  await typeCode('604817');
  // Set after the binding, so that the delay hits the verification.
  host.faults.late = 3000;
  await press('提交验证');
  await goBack(); // closes the wait overlay
  await press('关闭');
  // A new start during the verification must not lead to a second flow or revive the one given up.
  await press('立即申请');
  await wait(9000);
  expect(host.sent(VERIFY)).toHaveLength(1);
  expect(host.sent(APPLY)).toEqual([]);
  expect(pages()).toEqual(['WalletScreenPage']);
  expect(host.toasts.at(-1)).toMatch('开户申请尚未提交');

  host.faults.late = 0;
  // Once the old request has ended, the same button works again and shows the agreement.
  await press('立即申请');
  screen.getByText('提交申请');
});

test('an application that was on its way as he closed the dialog is told, and no second one begins', async () => {
  await toVerification();
  await typeCode('604817');
  // Unlike the test before, the verification is answered at once and the application alone is
  // late, so it can no longer be held back when the dialog closes.
  host.backEnd.reply(APPLY, late({}));
  await press('提交验证');
  await goBack(); // closes the wait overlay
  await press('关闭');
  await press('立即申请');
  await wait(5000);
  // The success page opens although the dialog is gone, because the application did go through.
  expect(shown()).toBe('ABCApplySuccessPage');
  expect(screen.queryByText('提交申请')).toBeNull();
  expect(host.sent(APPLY)).toHaveLength(1);
});

test('one card is bound to the account, whatever is chosen while that goes on', async () => {
  host.backEnd.reply(CARDS, {
    rootArray: [
      {cid: '1', bankName: '甲行', bankCardNo: '4821'},
      {cid: '2', bankName: '乙行', bankCardNo: '0018'},
    ],
  });
  await begin('2');
  await press('我已阅读并同意');
  await press('提交申请');
  await press('请选择');
  await press('甲行 储蓄卡 （4821）');
  await type('银行预留手机号', '13951806637');
  host.backEnd.reply(BIND, late({}));
  await press('确定');
  await goBack(); // closes the wait overlay
  // The row now bears the name of the chosen card, so this press opens the choice again while the
  // binding is still waiting.
  await press('甲行 储蓄卡 （4821）');
  await press('乙行 储蓄卡 （0018）');
  await press('确定');
  await wait(5000);
  expect(host.sent(BIND)).toEqual([{cardId: '1', mobile: '13951806637'}]);
  // The verification names card 4821, which was bound, and not 0018, which was chosen later.
  screen.getByText(/尾号\[4821\]/);
});

test('when no answer comes, the home tells how far the account is', async () => {
  host.backEnd.reply(APPLY, new Failure('504', ''));
  await toVerification();
  await typeCode('604817');
  // Replaced before the press, so that the home finds the new status when it asks again after the
  // lost answer.
  host.backEnd.reply(OPENING, {merchantRegisterInfo: {status: '1', applyRegisterFlag: '1'}});
  await press('提交验证');
  expect(host.surface('dialog').content.text).toContain('暂时无法确认开户申请是否已提交');
  await press('确定');
  screen.getByText('资料正在审核中,请耐心等待');
});

// Each row holds the result code, the title of the notice, its button, and the title of what that
// button opens.
test.each([
  ['601', '请先完成资料准备', '查看资料', users.carrier.memberName],
  ['602', '请先添加农行银行卡', '添加银行卡', '添加个人银行卡'],
  ['604', '请选择绑定银行卡', '添加银行卡', '添加个人银行卡'],
])('at stage %s something is missing: %s', async (code, title, button, leadsTo) => {
  host.backEnd.reply(PRE_CHECK, refuse(code, ''));
  await begin();
  screen.getByText(title);
  // Going back must not close the notice, or the button pressed next would be gone.
  await goBack();
  await press(button);
  expect(host.surfaces.at(-1)?.content.title).toBe(leadsTo);
  expect(host.sent(BIND)).toEqual([]);
});

// The patterns differ by the space before the bracket, which tells the dialog for the amount from
// the one for the code.
test.each([
  ['2', /尾号\[0018\]/],
  ['1', /尾号 \[0018\]/],
])('at stage 605 the bank goes on to verify him in way %s', async (verifyType, text) => {
  // At this stage agreement and card choice are skipped; the last four digits shown come from
  // bindCardNoOrMobile.
  host.backEnd.reply(PRE_CHECK, {resultCode: '605', bindCardNoOrMobile: '6228480402564890018'});
  host.backEnd.reply(VERIFY_TYPE, {verifyType});
  await begin();
  screen.getByText(text);
});

test('without a card of the bank nothing else is asked; another refusal is told', async () => {
  // A reply without rootArray counts as having no card, and the pre-check is not even sent.
  host.backEnd.reply(CARDS, {});
  await begin();
  screen.getByText('请先添加农行银行卡');
  expect(host.sent(PRE_CHECK)).toEqual([]);
  await press('放弃申请');

  // One card is enough to reach the pre-check. Its code 600 has no notice of its own, so the
  // message appears as a toast.
  host.backEnd.reply(CARDS, {rootArray: [{cid: '1'}]});
  host.backEnd.reply(PRE_CHECK, refuse('600', '暂不支持开户'));
  await press('立即申请');
  expect(host.toasts).toEqual(['暂不支持开户']);
});

test('an enterprise adds the card of a company', async () => {
  // A copy, so that changes to the login do not reach the shared user.
  host.login = {...users.enterprise};
  host.backEnd.reply(PRE_CHECK, {});
  await begin();
  await press('我已阅读并同意');
  await press('提交申请');
  await press('请选择');
  await press('没找到银行卡？去添加新卡');
  expect(host.surface('screen').content.title).toBe('添加对公账户');
});
