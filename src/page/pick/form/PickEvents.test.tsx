/*
 * Checks with two open forms of one kind that an answer arriving late for the lower one leaves the
 * upper one as the user filled it in. Each test sets the replies of the back end first, opens both
 * orders, types into the upper form and waits until the late answer is in. The first then looks at
 * what the press sends, the second at what the two forms show.
 */
import {sampleSource, type SourceKind} from '../../../../host/backEnd/story/sources';
import {goBack, host, openScreen, press, screen, type, wait} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';

/** The host opens a further order above the one that the user has before him. */

const [BELOW, ABOVE] = ['102506120831031', '102506120831033'];

const order = (kind: SourceKind, orderId: string) => ({
  data: JSON.stringify({...sampleSource(kind), orderId, hugeOrderId: kind === 'batch' ? orderId : ''}),
  scene: 1,
});

/** The answer for the form beneath comes when the other one is filled in. */
const answerLate = (path: string, answer: Record<string, string>) =>
  host.backEnd.reply(path, async ({orderId}) => {
    if (orderId !== BELOW) return {};
    // Shorter than the 10 seconds that both tests wait after typing, so the answer is in before
    // they check.
    await new Promise(resolve => setTimeout(resolve, 9000));
    return answer;
  });

const openTwo = async (page: string, kind: SourceKind) => {
  await openScreen(page, order(kind, BELOW), () => {});
  const above = JSON.stringify({...order(kind, ABOVE), action: 'offer_again'});
  await host.sendEvent({eventName: 'pageToJumpKey', page, data: above});
};

test('a quantity that becomes known for one order changes no other', async () => {
  host.backEnd.reply('oms-app/order/carrier/queryPresetPlanByHugeOrderId', {plans: []});
  // The fee echoes the weight it is asked for: 20 gives 20, so a 33 from the order below would
  // show here, too.
  host.backEnd.reply(
    'oms-app/order/platformSelected/queryPlatformDispatchFeeTrialCalculation',
    ({heavy}) => ({platformSelectedFlag: '2', platformDispatchMoney: heavy}),
  );
  answerLate('oms-app/carrier/common/queryCorvelOrderInfo', {vehicleUnitWeight: '33'});
  await openTwo('OrderCyrPickingPage', 'batch');
  await press('选择我的车辆');
  await press('豫N58206');
  await type('预计承载吨位(吨)', '20');
  await wait(10_000);
  await press('确认抢单');
  await webPage.say('signContract');
  await wait(600);
  expect(host.sent('oms-app/order/carrier/carrierHugeOrderDelist')).toEqual([
    expect.objectContaining({orderId: ABOVE, heavy: '20', platformDispatchMoney: '20'}),
  ]);
});

test('a price that the shipper has fixed for one order does not reach another', async () => {
  answerLate('oms-app/carrier/common/queryOrderModifyBiddingPriceType', {biddingPriceType: '1'});
  await openTwo('OrderCyrOfferPage', 'offer');
  await type('单价(不含税)', '120');
  await wait(10_000);
  screen.getByDisplayValue('120');
  await goBack();
  // This looks for plain text, not for the value of an input as the line for 120 does.
  screen.getByText('130');
});
