/*
 * Runs the fee form against a simulated host and back end, covering corrections, missing entries,
 * refusals and drivers who move on while a claim is under way. The tests set a reply or a delay
 * first, then act as the driver, and last compare the claims sent, the toasts and the open pages.
 * Much of it guards one rule: a fee is claimed at most once, and for the waybill that the driver
 * last confirmed.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {takePhoto, uploadSlowly} from '../../../../host/testing/photos';

const SAVE = 'oms-app/order/loadpay/carrierAddLoadPay';
const CHECK = 'oms-app/order/loadpay/queryCargoList';

const correction = {type: '3', detailId: '20250612083104501'};
const sent = () => host.sent(SAVE);

test('a correction keeps its waybill, and what was typed when it is refused', async () => {
  await openScreen('StevedoreAddEditPage', correction);
  // In a correction the waybill's row has no press handler, so the press itself must fail.
  await expect(press('102506100914027')).rejects.toThrow('is not a button');

  host.backEnd.reply(SAVE, refuse('1111', '金额超过上限'));
  await type('380', '360');
  await press('删除图片2');
  await press('确认提交');
  screen.getByText('金额超过上限');
  await press('确定');

  host.backEnd.reply(SAVE, {});
  await press('确认提交');
  // The refused and the repeated claim are equal, so the new amount and the removed picture
  // outlived the refusal.
  expect(sent()[1]).toEqual(sent()[0]);
  expect(sent()[1]).toEqual({
    orderId: '102506100914027',
    detailId: '20250612083104501',
    pictureUrlJsonArray: [expect.stringContaining('fee-receipt')],
    remark: '叉车两车次，装货等了一个小时',
    money: '360',
  });
  expect(pages()).toEqual(['StevedoreSuccessPage']);
});

test('what is missing is asked for in turn', async () => {
  // `type` is a number here and a text in other tests; the form has to take both.
  await openScreen('StevedoreAddEditPage', {type: 1, orderId: '102506120831045'});
  await press('确认提交');
  screen.getByText('请输入装卸费金额');
  // A lone space counts as no amount, hence the same toast twice before the photos are asked for.
  await type('请输入', ' ');
  await press('确认提交');
  await type(' ', '260');
  await press('确认提交');
  expect(host.toasts).toEqual(['请输入装卸费金额', '请输入装卸费金额', '请选择上传收据照片!']);
  expect(sent()).toEqual([]);
});

test('without the consent of the back end there is no form', async () => {
  host.backEnd.reply(CHECK, refuse('1111', '该运单不支持录入装卸费'));
  await openScreen('StevedoreAddEditPage', {type: '1', orderId: '102506120831045'});
  await press('确定');
  // The waybill was put in the draft before the check, but the form's fields must not appear.
  expect(screen.queryByText('装卸费金额')).toBeNull();
  await press('确认提交');
  expect(sent()).toEqual([]);
});

test.each([
  ['a success', {}, '成功录入装卸费！'],
  ['a refusal', refuse('1111', '金额超过上限'), '金额超过上限'],
])('%s is told to a driver who has left, and no claim is sent twice', async (_name, reply, told) => {
  await openScreen('StevedoreAddEditPage', correction, () => {});
  host.backEnd.reply(SAVE, reply);
  // Delays the reply, so that the driver can close the overlay, try again and leave before it
  // comes.
  host.faults.late = 1000;
  await press('确认提交');
  await goBack(); // closes the wait overlay
  await press('确认提交');
  // The second press fell into the wait for the first reply and must not have sent anything.
  expect(sent()).toHaveLength(1);

  await goBack();
  await goBack();
  await wait(1000);
  expect(host.toasts.at(-1)).toBe(told);
});

/**
 * Fills in just what a claim needs: the waybill comes from the parameters, and the remark stays
 * empty.
 */
const fillIn = async () => {
  await openScreen('StevedoreAddEditPage', {type: 1, orderId: '102506120831045'});
  await type('请输入', '260');
  await press('添加图片');
  await host.surface('album').choose(1);
};

test('one fee is not claimed for two waybills', async () => {
  await fillIn();
  // This promise never settles, so the first claim is still pending when the second is tried.
  host.backEnd.reply(SAVE, () => new Promise(() => {}));
  await press('确认提交');
  await goBack(); // closes the wait overlay
  await press('运单号');
  await press('102506120412772');
  await press('确认提交');
  expect(sent()).toMatchObject([{orderId: '102506120831045'}]);
  expect(host.toasts).toEqual(['上一次操作还在处理中，本次操作未提交，请稍候。']);
});

test('an accepted claim is not sent again by a user who was choosing another waybill meanwhile', async () => {
  await fillIn();
  host.faults.late = 1000;
  await press('确认提交');
  await goBack(); // closes the wait overlay
  await press('运单号');
  // The reply comes while the list of waybills covers the form. The toast shows at once, and going
  // back then leads to the success page instead of the form.
  await wait(1000);
  expect(host.toasts).toEqual(['成功录入装卸费！']);
  await goBack();
  expect(pages()).toEqual(['StevedoreSuccessPage']);
});

// The last column is the number of claims expected. It also gives the number of notices, 1 -
// claims: another waybill means 0 claims and 1 notice, the same one 1 claim and none.
test.each([
  ['takes another one, and is told', () => press('102506120412772'), 0],
  ['keeps the first, and it goes out', () => goBack(), 1],
])(
  'nothing is claimed while the driver looks for another waybill; then he %s',
  async (_name, decide, claims) => {
    await openScreen('StevedoreAddEditPage', {type: 1, orderId: '102506120831045'}, () => {});
    await type('请输入', '260');
    // Set before the photo is taken, so that the submit has an upload to wait for.
    uploadSlowly();
    await takePhoto();
    await press('确认提交');
    await goBack(); // closes the wait overlay
    await press('运单号');
    await wait(5000);
    // Even after this long wait the claim is held back, because the form is not the page on top.
    expect(sent()).toEqual([]);
    await decide();
    expect(sent()).toHaveLength(claims);
    expect(screen.queryAllByText('您刚修改了内容，请确认后重新提交')).toHaveLength(1 - claims);
  },
);
