/*
 * Tests what a carrier can add to a pick: protections, coupons, earnest money and the energy
 * share. Most tests open the form with a vehicle chosen, tick something, submit and sign, and then
 * read the recorded pick request to see which fields went out. Scripted replies change what is
 * offered, so they are set before the step that asks for them.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {sampleSource, type SourceKind} from '../../../../host/backEnd/story/sources';
import {signContract} from '../../../../host/testing/bids';
import {
  goBack,
  host,
  openScreen,
  pages,
  pictures,
  press,
  screen,
  wait,
} from '../../../../host/testing/openScreen';

const PICK = 'oms-app/order/carrier/carrierOrderDelist';
const CONFIG = 'oms-app/carrier/common/queryOrderConfig';

/**
 * Ticks no agreement: a plain pick goes through without it. Tests that add a protection or an
 * energy share press '我已阅读' themselves.
 */
const open = async (kind: SourceKind) => {
  await openScreen('OrderCyrPickingPage', {data: JSON.stringify(sampleSource(kind)), scene: 1}, () => {});
  await press('选择我的车辆');
  await press('豫N58206');
};

const pickAndSign = async () => {
  await press('确认抢单');
  await signContract();
};

const tick = (service: string) => press(screen.getByRole('checkbox', {name: service}));

test('protections are bought with the coupons that the form shows', async () => {
  await open('perTon');
  await tick('货物安全保障');
  await tick('运费保障');
  await tick('人身安全保障');
  // The form has already put a coupon in. Choosing another one lowers the reduction from 8 to 5.7,
  // which shows that the amount follows the choice.
  screen.getByText('-¥8');
  await press('货物安全保障优惠券');
  await press('8.5折');
  await press('确定');
  screen.getByText('-¥5.7');

  await press('我已阅读');
  await pickAndSign();
  // Comparing the whole array also proves that the pick was sent exactly once.
  expect(host.sent(PICK)).toEqual([
    expect.objectContaining({
      carrierPolicyFlag: '1',
      policyCouponId: 'C2025061200423',
      serviceFeePolicyFlag: '1',
      personalAccidentPolicyFlag: '1',
      platformSecurityServiceFee: '3',
      userCouponIds: 'H2025061200102',
    }),
  ]);
});

test('protections stand under one banner, and without any there is none', async () => {
  // An entry of the list can lack a source, hence the optional call.
  const banners = () => pictures().filter(picture => picture?.includes('protection_banner'));
  await open('perTon');
  expect(banners()).toHaveLength(1);

  // These replies withdraw the protections of cargo, freight and person. The form is opened again
  // afterwards, since the one already open was built on the earlier replies.
  host.backEnd.reply('oms-app/carrier/common/queryCarrierPolicyState', {isCarrierPolicy: '0'});
  host.backEnd.reply('oms-app/carrier/common/queryPolicyServiceFeeInfo', {existEffectiveProduct: '0'});
  host.backEnd.reply('oms-app/carrier/common/queryCarrierPersonalAccidentPolicyMoney', {});
  await open('perTon');
  expect(banners()).toEqual([]);
});

test('a payment goes on with the pick that was left for its earnest money, and with no other', async () => {
  const EARNEST = 'oms-app/carrier/common/queryCarrierBondMoney';
  const paid = () => host.sendEvent({eventName: 'event_pay_success_dialog', data: '', page: ''});
  await open('perTon');
  // No pick is waiting yet, so the event must start nothing. The limit of the consignor is one of
  // the carrier's checks, so the absence of a request for it shows that the steps did not run.
  await paid();
  expect(host.sent('oms-app/carrier/common/queryCarrierDelistConsignorLimit')).toEqual([]);

  host.backEnd.reply(EARNEST, {bondMoney: '200', showDialog: '1', newModelFlag: '1'});
  await press('确认抢单');
  await press('去支付诚意金');
  await goBack();
  // From now on the service no longer asks for the earnest money, as after a payment. Without this
  // the resumed pick would stop at the same dialog again.
  host.backEnd.reply(EARNEST, {bondMoney: '200', showDialog: '0', newModelFlag: '1'});
  // The submit button is not pressed a second time: the event alone takes the pick up again, as
  // far as the contract.
  await paid();
  await signContract();
  expect(host.sent(PICK)).toHaveLength(1);
});

test('a user who has accepted the notice against fraud hears what his bank card costs him', async () => {
  const CARD = 'oms-app/carrier/common/checkHasOtherBankcard';
  host.backEnd.reply(CARD, refuse('2222', '您绑定的银行卡将收取手续费'));
  host.backEnd.reply('oms-app/order/common/antiFraudNotice', {alertFlag: '1'});
  await openScreen('OrderCyrPickingPage', {data: JSON.stringify(sampleSource('perTon')), scene: 1});
  // Six seconds pass without a request, so it is the answer to the notice that releases it and not
  // a timer.
  await wait(6000);
  expect(host.sent(CARD)).toEqual([]);
  await press('我已知晓');
  expect(host.sent(CARD)).toEqual([{orderId: sampleSource('perTon').orderId}]);
  screen.getByText('您绑定的银行卡将收取手续费');
});

test('a protection that costs much is asked for once more', async () => {
  // The fee and the value of the cargo are set high enough for the form to ask once more before it
  // buys.
  host.backEnd.reply('oms-app/carrier/common/queryCarrierPolicyMoney', {
    guaranteeFee: '180',
    cargoMoney: '900000',
  });
  await open('perTon');
  await tick('货物安全保障');
  await press('我已阅读');
  await press('确认抢单');
  // Declining only takes the protection off. The pick does not go on by itself, so the form is
  // submitted again, and the request then carries `carrierPolicyFlag` '0'.
  await press('暂不购买');
  await pickAndSign();
  expect(host.sent(PICK)).toEqual([expect.objectContaining({carrierPolicyFlag: '0'})]);
});

describe('the energy share', () => {
  test('is taken by a ratio, after one confirmation', async () => {
    await open('perTon');
    await tick('优惠加油/气');
    await press('确认抢单');
    // The box is ticked, but neither a ratio nor an amount is chosen, so the first submission ends
    // in a toast.
    expect(host.toasts.at(-1)).toBe('请选择油/气品比例或固定金额！');
    await press('兑换油品比例');
    await press('20%');
    await press('我已阅读');
    await press('确认抢单');
    await press('我知道了');
    await signContract();
    // '20%' is sent as '20', without the sign. `selectOilType` is '1' for a share that the user
    // chose on the form, and '2' for one taken at the reminder in the next test.
    expect(host.sent(PICK)).toEqual([
      expect.objectContaining({
        haveSupportSdOilCard: '1',
        oilCalculateType: '1',
        sdOilCardRatio: '20',
        oilCardOrGas: '1',
        selectOilType: '1',
      }),
    ]);
  });

  test('can be taken at the reminder, and goes out once its agreement was read', async () => {
    // The percentage and the reward of this reply, 15 and 36, turn up in the reminder's text
    // below.
    host.backEnd.reply('oms-app/carrier/common/queryCheckOrderOilCardToSave', {
      isOrderOilCardToSave: '1',
      oilCardOrGas: '1',
      retentionOilPercent: '15',
      rewarGasdRatioMoney: '36',
    });
    await open('perTon');
    await press('确认抢单');
    screen.getByText('现在配15%油运费结算时可获得36元现金奖励哦~');
    await press('一键配置');
    await wait(300);
    await press('我知道了');
    // Taking the offer adds the energy agreement to the form. It has not been read yet, so the
    // pick stops on the form until the box is ticked.
    expect(host.toasts.at(-1)).toBe('请勾选阅读并勾选协议');
    expect(pages().at(-1)).toBe('OrderCyrPickingPage');
    screen.getByText('《能源消费服务协议》');
    await press('我已阅读');
    await pickAndSign();
    expect(host.sent(PICK)).toEqual([
      expect.objectContaining({haveSupportSdOilCard: '1', sdOilCardRatio: '15', selectOilType: '2'}),
    ]);
  });

  test('is offered after the pick to those in the trial, and the pick stands whatever they answer', async () => {
    host.backEnd.reply(CONFIG, {sdOilCardFlag: '1', oilStatus: '0', oilPercents: [{value: '10'}]});
    // Spreads each vehicle into a new object, so that the story's own records keep their values.
    const vehicles = host.backEnd.story.vehicles.map(vehicle => ({...vehicle, fuelTypeStr: '2'}));
    host.backEnd.reply('oms-app/carrier/common/queryVehicleNew', {rootArray1: vehicles, rootArray2: []});
    await open('perTon');
    // `queryByText` gives null for a missing text where `getByText` would throw, so it suits a
    // check for absence.
    expect(screen.queryByText('优惠加油/气')).toBeNull();
    await pickAndSign();
    // The request is recorded before the offer is answered, so the answer can no longer affect the
    // pick.
    expect(host.sent(PICK)).toEqual([expect.objectContaining({configOilPlan: '3'})]);
    screen.getByText('成功摘单！本单运费兑换油气品可享优惠');
    await press('我不兑换');
    expect(pages().at(-1)).toBe('OrderPickSuccessPage');
    expect(host.sent('oms-app/carrier/common/addDelistOilCard')).toEqual([]);
  });
});
