/*
 * Tests how a press that changes something runs to its end, by pressing buttons on small pages and
 * reading what the simulated host saw: requests, toasts, dialogs, open pages and error reports.
 * The buttons that send share the key `withdraw`, so they compete for one lock even across
 * screens. Some go through `submit`, others through `Run.start` with the steps defined at the top.
 * Time matters throughout: `host.faults.late` delays the replies, and `wait` moves past them. A
 * test that changes the faults in its middle calls `host.reset` and then sets its reply anew.
 */
import {fireEvent} from '@testing-library/react-native';
import {View} from 'react-native';
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pages,
  press,
  screen,
  tap,
  wait,
} from '../../../../host/testing/openScreen';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {UIButton} from '../UIButton';
import {UIPopup} from '../UIPopup';
import {BaseCommPage} from './BaseCommPage';
import {leave} from './exchange';
import {Run, submit, type Step} from './Run';

const PATH = 'test/withdraw';
const LIMIT = 'test/limit';

class ReqWithdraw extends service(PATH, {money: text, password: text}, ResultData) {}
class ReqLimit extends service(LIMIT, {money: text}, ResultData) {}

class Withdrawal {
  money = '500.00';
  password = '';
}

/**
 * A refused or lost check gives false and ends the run before anything is sent.
 */
const withinLimit: Step<Withdrawal> = async run =>
  Boolean(await run.query(new ReqLimit({money: run.form.money})));

const confirmed: Step<Withdrawal> = run => run.ask({msg: '确定提现吗？', cancel: '再想想'});

/**
 * Writes the password into the run's form, from which `withdraw` later builds its request. Closing
 * the sheet gives no answer, which counts as a no.
 */
const passwordGiven: Step<Withdrawal> = async run => {
  const password = await run.askView<string>(give => (
    <UIPopup title="支付密码" onClose={give}>
      <UIButton text="输入完成" onPress={() => give('123456')} />
    </UIPopup>
  ));
  run.form.password = password ?? '';
  return Boolean(password);
};

/**
 * `accept` comes only after a success: from then on a further press does `showOutcome` alone and
 * does not send again.
 */
const withdraw: Step<Withdrawal> = async run => {
  const done = await run.submit(new ReqWithdraw(run.form), {lost: '提现异常'});
  return Boolean(done) && run.accept('提现成功', [showOutcome]);
};

/**
 * `refuse` gives false, so this rest never counts as done, and a second press can run it again.
 */
const showOutcome: Step<Withdrawal> = async run =>
  Boolean(await run.load(new ReqLimit({money: '0'}))) && run.refuse('已到账');

const breakDown = (): never => {
  throw new Error('A fault in a step');
};

/** What the step does between the reply and its acceptance. */
let onSent: () => boolean;

/**
 * Calls `onSent` between the reply and `accept`. If it throws there, the run still counts the
 * exchange as unclear; if it gives true, the fault comes only from the rest, after the acceptance.
 */
const withdrawThenBreakDown: Step = async run => {
  await run.submit(new ReqWithdraw(new Withdrawal()));
  return onSent() && run.accept('提现成功', [breakDown]);
};

class WithdrawalPage extends BaseCommPage {
  withdraw = async () => {
    const done = await submit(this, 'withdraw', new ReqWithdraw({money: '500.00', password: ''}), {
      done: '提现成功',
    });
    // Undefined means that the user has already been told why. The page must then stay open, so
    // that he can try again.
    if (!done) return;
    this._showToast(done.resultMsg);
    leave(this);
  };

  withdrawInSteps = () =>
    Run.start(this, 'withdraw', [withinLimit, confirmed, passwordGiven, withdraw], new Withdrawal());
  /**
   * No question between the check and the request: the sending follows the reply to the check at
   * once, which the tests of the last moment need.
   */
  withdrawOnceAllowed = () => Run.start(this, 'withdraw', [withinLimit, withdraw], new Withdrawal());

  breakDown = () => Run.start(this, 'withdraw', [breakDown]);
  breakDownLater = () => Run.start(this, 'withdraw', [withdrawThenBreakDown]);

  render() {
    return (
      <View>
        <UIButton text="提现" onPress={this.withdraw} />
        <UIButton text="逐步提现" onPress={this.withdrawInSteps} />
        <UIButton text="核对后提现" onPress={this.withdrawOnceAllowed} />
        <UIButton text="返回" onPress={() => this._goBack()} />
        <UIButton text="出错" onPress={this.breakDown} />
        <UIButton text="出错后提现" onPress={this.breakDownLater} />
        <UIButton text="提现记录" onPress={() => this._openPageWithParams('WithdrawalRecordPage')} />
        {this.initCommView()}
      </View>
    );
  }
}

const WithdrawalRecordPage = () => null;

class WalletPage extends BaseCommPage {
  render() {
    return <UIButton text="去提现" onPress={() => this._openPageWithParams('WithdrawalPage')} />;
  }
}

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outside variables only if
 * their names begin with `mock`.
 */
const mockPages: Record<string, unknown> = {WalletPage, WithdrawalPage, WithdrawalRecordPage};

jest.mock('../../../app/RouteTable', () => ({
  RouteTable: ['WalletPage', 'WithdrawalPage', 'WithdrawalRecordPage'].map(name => ({
    title: '',
    name,
    // Looked up only when a screen is opened. While the factory runs, the page classes do not
    // exist yet.
    component: () => mockPages[name],
  })),
}));

const STILL_RUNNING = '上一次操作还在处理中，本次操作未提交，请稍候。';
const LOOK_FIRST = '请先查看相关记录，确认没有成功后再重新操作。';

/**
 * Counts the withdrawals alone; the limit checks go to another path.
 */
const sent = () => host.sent(PATH).length;
const reports = () => host.reports.filter(report => report.includes('"stack"'));

beforeEach(() => {
  host.backEnd.reply(PATH, {});
  host.backEnd.reply(LIMIT, {});
  host.faults.late = 5000;
});

/**
 * The wallet lies beneath the form, so that leaving the form has a screen to return to.
 */
const openForm = async () => {
  await openScreen('WalletPage');
  await press('去提现');
};

// Replies take 5000 ms here, by the outer `beforeEach`.
describe('a single request', () => {
  test('there is one at a time, also after the overlay and the screen were closed', async () => {
    await openForm();
    await press('提现');
    await goBack();
    expect(isWaiting()).toBe(false);
    await press('提现');
    expect(isWaiting()).toBe(true);

    // The first step back closes the overlay, the second the form. The lock belongs to the key and
    // not to the page, so a newly opened form is held back as well.
    await goBack();
    await goBack();
    await press('去提现');
    await press('提现');
    await goBack();
    await press('逐步提现');
    expect(sent()).toBe(1);

    await wait(5000);
    // Three presses met the lock: one on the first form and two on the second, the last by another
    // button. The success toast comes from the handler of the first press, although its page is
    // closed.
    expect(host.toasts).toEqual([STILL_RUNNING, STILL_RUNNING, STILL_RUNNING, '提现成功']);
    expect(isWaiting()).toBe(false);
    await press('提现');
    expect(sent()).toBe(2);
    await wait(5000);
  });

  test('a tap made before the answer came starts nothing after it', async () => {
    await openForm();
    await press('提现');
    await goBack();
    // The tap falls about 200 ms before the reply is due. It may neither send nor add a toast,
    // though the reply is there soon after.
    await wait(4800);
    fireEvent.press(screen.getByText('提现'));
    await wait(1000);
    expect(host.toasts).toEqual(['提现成功']);
    expect(sent()).toBe(1);
  });

  test('a host that never answers does not keep the user from going on', async () => {
    host.module.httpReuest = () => new Promise(() => {});
    await openForm();
    await press('提现');
    await goBack();
    await wait(110_000);
    await press('提现');
    expect(host.toasts).toEqual([STILL_RUNNING]);
    await goBack();
    // 110 s and 10 s make 120 s since the first press. Until then a press is told to wait; after
    // that the user is sent to his records and may send again.
    await wait(10_000);
    await press('提现');
    expect(host.surface('dialog').content.text).toContain(LOOK_FIRST);
    await press('确定');

    host.reset();
    host.backEnd.reply(PATH, {});
    await press('提现');
    expect(host.toasts).toEqual(['提现成功']);
  });

  // The last row has a code of success but no data, and even that must not pass for a success.
  test.each([
    ['the connection breaks', () => (host.faults.network = 'rejects')],
    ['the answer cannot be read', () => (host.faults.network = 'garbage')],
    ['the answer has no code', () => (host.module.httpReuest = async () => '{}')],
    ['the answer has no data', () => (host.module.httpReuest = async () => '{"code":"200"}')],
  ])('when %s, the outcome counts as unknown, and another try is possible', async (_fault, fail) => {
    fail();
    await openForm();
    await press('提现');
    await wait(5000);
    expect(host.surface('dialog').content.text).toContain(LOOK_FIRST);
    expect(host.toasts).toEqual([]);
    expect(isWaiting()).toBe(false);
    expect(pages()).toEqual(['WalletPage', 'WithdrawalPage']);
    // The loss is told to the user and also reported once, with its stack.
    expect(reports()).toHaveLength(1);

    await press('确定');
    host.reset();
    host.backEnd.reply(PATH, {});
    await press('提现');
    expect(host.toasts).toEqual(['提现成功']);
  });

  // These calls give no `lost` text, so the reply's own message stands in front of the advice to
  // look first.
  test.each([
    ['of the network', new Failure('-1', '连接失败，请重试'), `连接失败，请重试\n${LOOK_FIRST}`],
    ['of a gateway', new Failure('504', ''), `网络异常，暂时无法确认操作是否成功。\n${LOOK_FIRST}`],
  ])('a failure %s may hide a success, so the user is sent to his records', async (_where, reply, told) => {
    host.backEnd.reply(PATH, reply);
    await openForm();
    await press('提现');
    await wait(5000);
    expect(host.surface('dialog').content.text).toContain(told);
  });

  // A refusal is a clear answer: nothing was changed, so its reason is told without the advice to
  // look first. The form stays open.
  test.each([
    ['refuses', refuse('1111', '余额不足'), '余额不足'],
    ['refuses by the envelope', new Failure('OD023058', '账户已冻结'), '账户已冻结'],
  ])('the service %s, and the user is told why', async (_how, reply, told) => {
    host.backEnd.reply(PATH, reply);
    await openForm();
    await press('提现');
    await wait(5000);
    screen.getByText(told);
    await press('确定');
    expect(pages()).toEqual(['WalletPage', 'WithdrawalPage']);
  });

  // The handler calls `leave` on its own page once the reply comes. That must remove the form from
  // beneath the records, and must not close the wallet if the form is already gone.
  test.each([
    [
      'leaves the next screen where it is, and closes the form beneath it',
      async () => press('提现记录'),
      ['WalletPage', 'WithdrawalRecordPage'],
    ],
    ['stays on the screen before', async () => goBack(), ['WalletPage']],
  ])('a late success %s', async (_name, moveOn, shown) => {
    await openForm();
    await press('提现');
    await goBack();
    await moveOn();
    await wait(5000);
    expect(host.toasts).toEqual(['提现成功']);
    expect(pages()).toEqual(shown);
  });
});

describe('a chain of steps', () => {
  const toPassword = async () => {
    await press('逐步提现');
    await press('确定');
  };

  // Runs after the outer `beforeEach` and overrides its 5000 ms.
  beforeEach(() => (host.faults.late = 0));

  test('asks, sends once, and after the acceptance only does what is left', async () => {
    await openForm();
    await toPassword();
    await press('输入完成');
    expect(host.sent(PATH)).toEqual([{money: '500.00', password: '123456'}]);
    await press('确定');

    // The first run was accepted but its rest ended with false. So this press skips the check, the
    // question and the sheet, and goes straight to the outcome.
    await press('逐步提现');
    screen.getByText('已到账');
    await press('确定');
    expect(sent()).toBe(1);
  });

  // The first press is still at its limit check, which does not hold the lock. The second press
  // therefore ends that run and begins anew, instead of being told to wait.
  test('two presses, one after the other, ask and send once', async () => {
    host.faults.late = 2000;
    await openForm();
    await press('逐步提现');
    await goBack(); // closes the wait overlay
    await press('逐步提现');
    await wait(4000);
    expect(screen.getAllByText('确定提现吗？')).toHaveLength(1);
    await press('确定');
    await press('输入完成');
    await wait(5000);
    expect(sent()).toBe(1);
  });

  test.each([
    ['the question', async () => {}],
    ['the sheet', async () => press('确定')],
  ])('the back key in %s is a no, and the next press begins anew', async (_where, goOn) => {
    await openForm();
    await press('逐步提现');
    await goOn();
    expect(isWaiting()).toBe(false);
    await goBack();
    expect(sent()).toBe(0);
    expect(isWaiting()).toBe(false);
    await toPassword();
    await press('输入完成');
    expect(sent()).toBe(1);
  });

  // Leaving during the check ends the run, so no question appears on the wallet. Leaving during
  // the sending cannot call the request back, so `accept` tells the success by a toast.
  test('a user who leaves before it is sent sends nothing; a user who leaves after that is told the outcome', async () => {
    host.faults.late = 1000;
    await openForm();
    await press('逐步提现');
    await goBack();
    await goBack();
    await wait(2000);
    expect(host.surfaces).toEqual([]);

    await press('去提现');
    await press('逐步提现');
    await wait(1000);
    await press('确定');
    await press('输入完成');
    await goBack();
    await goBack();
    expect(pages()).toEqual(['WalletPage']);
    await wait(2000);
    expect(sent()).toBe(1);
    expect(host.toasts).toEqual(['提现成功']);
  });

  // The check is answered after 1000 ms and the button pressed at about 900, so the old run is
  // just about to send. `send` has to notice the press first. In the first row the new run is
  // itself still waiting for its check when the test ends.
  test.each([
    ['核对后提现', openForm],
    ['返回', openForm],
    // The host takes a moment to close the last screen.
    ['返回', () => openScreen('WithdrawalPage')],
  ])('"%s" ends the run, also a moment before it sends', async (button, open) => {
    host.faults.late = 1000;
    await open();
    await press('核对后提现');
    await goBack(); // closes the wait overlay
    await wait(900);
    fireEvent.press(screen.getByText(button));
    await wait(200);
    expect(sent()).toBe(0);
  });

  // Replies come without delay here, so a run that had begun would have sent within the 2000 ms.
  test('the back key also ends a press that has not begun to run', async () => {
    await openScreen('WithdrawalPage');
    await tap('核对后提现');
    await goBack();
    await wait(2000);
    expect(sent()).toBe(0);
  });

  // A lost check has changed nothing, so a toast is enough and nobody is sent to his records.
  test('a check that the host never answers ends the press like a lost one', async () => {
    host.backEnd.reply(LIMIT, () => new Promise(() => {}));
    await openForm();
    await press('核对后提现');
    await wait(120_000);
    expect(isWaiting()).toBe(false);
    expect(host.toasts).toEqual(['网络异常，请稍后重试！']);
    expect(sent()).toBe(0);
  });

  test('what is lost is told in its own words, with the way to look first', async () => {
    await openForm();
    await toPassword();
    // Set only now, so that the limit check still succeeds and the withdrawal alone is lost.
    host.faults.network = 'rejects';
    await press('输入完成');
    expect(host.surface('dialog').content.text).toContain(`提现异常\n${LOOK_FIRST}`);
  });

  // Nothing was sent before the fault, so the page's ordinary dialog tells of it.
  test('a fault in a step is reported and told', async () => {
    await openForm();
    await press('出错');
    expect(reports()).toHaveLength(1);
    expect(isWaiting()).toBe(false);
    await press('确定');
  });
});

// Stands outside the chain's `describe`, so the reply takes 5000 ms again. `accept` draws the
// line: a fault before it may hide a success, a fault after it may not.
test.each([
  ['while it is sent', () => breakDown(), LOOK_FIRST],
  ['after the acceptance', () => true, '操作失败，请稍后重试！'],
])('a fault %s says what is known of the exchange', async (_when, onReply, told) => {
  onSent = onReply;
  await openForm();
  await press('出错后提现');
  await wait(5000);
  // An unclear outcome is told by a dialog of the host, the other fault by one drawn on the page,
  // so each is looked for in its own place.
  const isUnknown = told === LOOK_FIRST;
  if (isUnknown) expect(host.surface('dialog').content.text).toContain(told);
  else screen.getByText(told);
  await press('确定');
  expect(sent()).toBe(1);
  expect(isWaiting()).toBe(false);
});
