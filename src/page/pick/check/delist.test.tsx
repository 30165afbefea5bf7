/*
 * Drives the pick screens against a simulated host and back end, and checks how often and with
 * what an order is sent. The first group covers payments that arrive after an interrupted pick,
 * the next test a late acceptance, and the last group premium bids with their contract. Replies
 * set through host.backEnd.reply shape each case, so they are set before the press that needs
 * them. The counts from host.sent matter most, since a repeated request could take an order twice.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource, type SourceKind} from '../../../../host/backEnd/story/sources';
import {offerPremium} from '../../../../host/testing/bids';
import {goBack, host, openScreen, pages, press, screen, wait} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';
import {late} from '../../../../host/testing/late';

const PICK = 'oms-app/order/bigCarrier/bigCarrierOrderDelist';
const PICK_BOXES = 'oms-app/order/bigCarrier/bigCarrierHugeOrderDelist';
const PREMIUM_BID = 'oms-app/order/carrier/carrierPremiumBid';
const ETC = 'oms-app/carrier/etc/queryEtcSignFlag';
const FEE = 'oms-app/order/platformSelected/queryPlatformDispatchFeeTrialCalculation';

/**
 * more is spread last, so a test can replace the data or the scene as well as add to them.
 */
const open = async (page: string, kind: SourceKind, more?: object) => {
  await openScreen(page, {data: JSON.stringify(sampleSource(kind)), scene: 1, ...more}, () => {});
};

/**
 * The login changes before the screen opens, so that the form starts out for an enterprise.
 */
const openAsEnterprise = async (page: string, kind: SourceKind, more?: object) => {
  host.login = users.enterprise;
  await open(page, kind, more);
  await press('选择司机');
  await press('李志明');
};

/**
 * Plays the host's payment event. The wait gives a resumed pick time to go out, so that a test can
 * also prove that none did.
 */
const paid = async () => {
  await host.sendEvent({eventName: 'event_pay_success_dialog', data: '', page: ''});
  await wait(1000);
};

describe('a payment resumes only the pick that lacked it', () => {
  const openAndPick = async () => {
    await openAsEnterprise('OrderCysPickingPage', 'perTon', {premiumBidEntry: '1'});
    await press('我已阅读');
    await press('确认抢单');
  };

  // The back end may have taken the order although the answer was lost, so a payment must not send
  // it again.
  test('not one whose answer was lost', async () => {
    host.backEnd.reply(PICK, () => Promise.reject(new Error('The connection breaks')));
    await openAndPick();
    await press('确定');
    await paid();
    expect(host.sent(PICK)).toHaveLength(1);
  });

  test('not one that was refused, unless he leaves to pay what it lacked', async () => {
    host.backEnd.reply(PICK, refuse('1111', '衡远宝余额不足'));
    await openAndPick();
    // The payment arrives while the failure screen is open and again after going back. Neither
    // resumes the pick, because the user never chose to pay from that screen.
    await paid();
    expect(pages().at(-1)).toBe('OrderPickOfferFailPage');
    await goBack();
    await paid();
    expect(host.sent(PICK)).toHaveLength(1);

    await press('确认抢单');
    await press('立即转入');
    await goBack();
    await paid();
    // One request from the first press, one from the second, and one resumed by the payment after
    // he left to pay.
    expect(host.sent(PICK)).toHaveLength(3);
  });

  const leaveToPay = async () => {
    // This answer stops the pick before the order is sent, which is why the tests below expect an
    // empty list.
    host.backEnd.reply('oms-app/carrier/common/queryCarrierBondMoney', {
      bondMoney: '200',
      showDialog: '1',
      newModelFlag: '1',
    });
    await openAndPick();
    await press('去支付诚意金');
    await goBack();
  };

  test('not when he has changed it since', async () => {
    await leaveToPay();
    await press('选择司机');
    await press('张海涛');
    await paid();
    screen.getByText('您刚修改了订单信息，请确认后重新提交');
    expect(host.sent(PICK)).toEqual([]);
  });

  test('not when he is asking for a higher price by now', async () => {
    await leaveToPay();
    // No earnest money is asked for any more, so this check cannot be what holds the pick back.
    host.backEnd.reply('oms-app/carrier/common/queryCarrierBondMoney', {showDialog: '0'});
    await press('我要加价');
    await paid();
    screen.getByText('加价说明');
    expect(host.sent(PICK)).toEqual([]);
  });
});

test('a user who is choosing another driver when the order becomes his is told at once, and finds the outcome', async () => {
  // The answer takes 5000 ms and the test waits 6000, so it arrives while the list of drivers is
  // open.
  host.backEnd.reply(PICK_BOXES, late({orderId: '102506120831082'}, 5000));
  await openAsEnterprise('OrderCysContainerPickingPage', 'container');
  await press(screen.getByLabelText('增加'));
  await press('确认抢单');
  await goBack(); // closes the wait overlay
  await press('选择司机');
  await wait(6000);
  // The toast comes over the list of drivers, but the success screen waits until the form is shown
  // again.
  expect(host.toasts).toEqual(['抢单成功']);
  await press('张海涛');
  expect(pages().at(-1)).toBe('OrderPickSuccessPage');
});

describe('a premium bid', () => {
  const openAndOffer = async () => {
    await open('OrderCyrPickingPage', 'perTon', {premiumBidEntry: '1'});
    await press('选择我的车辆');
    await press('豫N58206');
    await offerPremium();
  };

  test('that was accepted is signed at the next press, and not made again', async () => {
    // The bid itself succeeds and the step after it fails, which leaves an accepted bid without a
    // signature.
    host.backEnd.reply(ETC, refuse('1111', '系统维护中'));
    await openAndOffer();
    screen.getByText('系统维护中');
    expect(host.toasts).toEqual(['加价申请已提交，请点击“确认抢单”继续签署']);
    host.backEnd.reply(ETC, {signFlag: '0'});
    await press('确定');
    await press('确认抢单');
    await goBack(); // he doesn't sign
    await wait(600);
    await press('选择我的车辆');
    await press('苏E7K931');
    await press('我要加价');
    // The vehicle was changed after the bid, yet the contract keeps the plate with which the bid
    // was made.
    expect(webPage.address()).toContain('plateNumber=豫N58206');
    await webPage.say('signContract');
    await wait(600);
    expect(pages().at(-1)).toBe('PremiumBidSuccessPage');
    expect(host.sent(PREMIUM_BID)).toHaveLength(1);
  });

  test('is signed with the fee that it was made with', async () => {
    // Each calculation with a premium takes the next fee, first 18 and then 16; those without one
    // get 15. The bid and its contract must both carry 16, the later answer.
    const fees = ['18', '16'];
    host.backEnd.reply(FEE, ({premiumCarrierMoney}) => ({
      platformSelectedFlag: '2',
      platformDispatchMoney: premiumCarrierMoney ? fees.shift()! : '15',
    }));
    await openAndOffer();
    expect(host.sent(PREMIUM_BID)).toEqual([expect.objectContaining({platformDispatchMoney: '16'})]);
    expect(webPage.address()).toContain('platformOrDifferenceFee=16');
  });
});
