/*
 * Checks that a change which reaches the form around the tap is shown before the order goes out.
 * The form is first filled in with 20 tons and left to settle; then the quantity becomes 31 and
 * the pick is pressed while the answers for 31 are delayed. The simulated back end computes fees
 * and oil shares from the quantity, so each test knows what was shown and what came later.
 */
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {host, openScreen, press, screen, tap, type, wait} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';

/** An order goes out as the form showed it at the tap, though the answers for the last change may come after that. */

const PICK = {
  carrier: 'oms-app/order/carrier/carrierHugeOrderDelist',
  enterprise: 'oms-app/order/bigCarrier/bigCarrierHugeOrderDelist',
};
/** The answers come after the user has lifted his finger, and before his press runs. */
const UNTIL_PRESS = 200;

beforeEach(() => {
  host.backEnd.reply('oms-app/order/carrier/queryPresetPlanByHugeOrderId', {plans: []});
});

/**
 * The wait lets the answers for 20 tons show, so there is a settled state for the later correction
 * to differ from.
 */
const open = async (page: string, row: string, choice: string) => {
  await openScreen(page, {data: JSON.stringify(sampleSource('batch')), scene: 1}, () => {});
  await press(row);
  await press(choice);
  await type('预计承载吨位(吨)', '20');
  await wait(1000);
  for (const place of screen.getAllByText('我已阅读').keys()) await press('我已阅读', place);
};

/**
 * The delay is set before 31 is typed, so its answers come after the tap. With two taps, the wait
 * of late + 50, which is 250 ms for 200, puts them between the first tap and the press.
 */
const correctAndPress = async (late: number, isTappedTwice = false) => {
  host.faults.late = late;
  await type('预计承载吨位(吨)', '31');
  if (isTappedTwice) {
    await tap('确认抢单');
    await wait(late + 50);
  }
  await press('确认抢单');
  await wait(20 * late);
};

test.each([
  ['when he tapped', false],
  ['at the first of two quick taps', true],
])('nobody pays more than the form showed %s', async (_when, isTappedTwice) => {
  host.login = users.enterprise;
  host.backEnd.reply(
    'oms-app/order/platformSelected/queryPlatformDispatchFeeTrialCalculation',
    ({heavy}) => ({platformSelectedFlag: '2', platformDispatchMoney: heavy}),
  );
  // Something else gets cheaper still later.
  host.backEnd.reply('oms-app/carrier/common/queryCarrierPersonalAccidentPolicyMoney', async ({heavy}) => {
    // This fee falls from 80 to 69 while the dispatch fee rises from 20 to 31. The two add up to
    // 100 both times, so comparing only the sum would miss the rise.
    await new Promise(answer => setTimeout(answer, 150));
    return {isPersonalAccidentPolicy: '1', actualPolicyFee: String(100 - Number(heavy))};
  });
  await open('OrderCysPickingPage', '选择司机', '李志明');
  await correctAndPress(UNTIL_PRESS, isTappedTwice);
  screen.getByText('费用信息已更新，请确认后重新提交');
  // The first press ends in the notice. After the user confirms it, a new press sends the fee of
  // 31 that he has now seen.
  expect(host.sent(PICK.enterprise)).toEqual([]);
  await press('确定');
  await press('确认抢单');
  await wait(5000);
  expect(host.sent(PICK.enterprise)).toEqual([expect.objectContaining({platformDispatchMoney: '31'})]);
});

test.each([UNTIL_PRESS, 1000])(
  'a share in oil that the form did not show at the tap is named before it goes out, %s ms late',
  async late => {
    // The share depends on the quantity: 20 tons give 10%, 31 give 30%.
    host.backEnd.reply('oms-app/carrier/common/queryOrderConfig', ({heavy}) => ({
      sdOilCardFlag: '2',
      oilCalculateType: '1',
      sdOilCardRatio: Number(heavy) > 20 ? '30' : '10',
    }));
    await open('OrderCyrPickingPage', '选择我的车辆', '豫N58206');
    screen.getByText('10%');
    await correctAndPress(late);
    screen.getByText(/（30%）/);
    // The delay ends here, so that the rest fits into the 600 ms after the signature.
    host.faults.late = 0;
    await press('我知道了');
    await webPage.say('signContract');
    await wait(600);
    expect(host.sent(PICK.carrier)).toEqual([expect.objectContaining({sdOilCardRatio: '30'})]);
  },
);

test('a share in oil that the user has taken does not go without a word', async () => {
  // Up to 20 tons the user can choose a share of 15%; at 31 the flag turns to '0'. The share he
  // took is then gone, so the press must end in a notice and send nothing.
  host.backEnd.reply('oms-app/carrier/common/queryOrderConfig', ({heavy}) => ({
    sdOilCardFlag: Number(heavy) > 20 ? '0' : '1',
    oilStatus: '2',
    oilPercents: [{value: '15'}],
  }));
  await open('OrderCyrPickingPage', '选择我的车辆', '豫N58206');
  await press('兑换油品比例');
  await press('15%');
  await correctAndPress(1000);
  screen.getByText('优惠加油/气信息已更新，请确认后重新提交');
  expect(host.sent(PICK.carrier)).toEqual([]);
});
