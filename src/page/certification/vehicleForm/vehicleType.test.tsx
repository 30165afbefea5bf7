/*
 * Checks what happens to a vehicle's papers when the carrier changes its type. The change has to
 * be confirmed, then the back end is asked to clear the papers, and only after that does the form
 * load the vehicle anew. The tests let each of these steps fail or come at the wrong time.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {goBack, host, openScreen, press, screen} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';
import {truck} from '../../../../host/testing/truck';

const PENDING = 'mms-app/vehicle/detail';
const ADD = 'mms-app/vehicle/carrier/add';
const CLEAR = 'mms-app/vehicle/intelligentAudit2CacheClear';

test('another type takes all papers back, if the carrier agrees and the back end does', async () => {
  host.backEnd.reply(PENDING, truck);
  await openScreen('CyrCarAddPage');
  await press('半挂车');
  // Closes the question without agreeing, so nothing may be cleared.
  await goBack();
  expect(host.sent(CLEAR)).toEqual([]);

  host.backEnd.reply(CLEAR, refuse('1111', '系统繁忙'));
  await press('半挂车');
  await press('确认更换');
  screen.getByText('系统繁忙');
  await press('确定');
  // This question is asked of a plain truck only, so the refused change has left the type as it
  // was.
  screen.getByText('总质量是否大于4.5吨');

  host.backEnd.reply(CLEAR, {});
  host.backEnd.reply(PENDING, {vehicleId: 'V1'});
  await press('半挂车');
  await press('确认更换');
  screen.getByText('牵引车/车头行驶证');
});

test('papers that may have been taken back do not go out', async () => {
  host.backEnd.reply(PENDING, truck);
  await openScreen('CyrCarAddPage');
  // The papers are gone but the answer is lost, so the form cannot know whether its own copy still
  // holds and has to load again before it sends.
  host.backEnd.reply(CLEAR, () => {
    host.backEnd.reply(PENDING, {vehicleId: 'V1'});
    throw new Error('no network');
  });
  await press('半挂车');
  await press('确认更换');
  await press('确定');
  await press('提交上传');
  screen.getByText('请先完善车辆信息');
  expect(host.sent(ADD)).toEqual([]);
});

test('after another type a press asks for papers, also where the back end then knows no vehicle', async () => {
  host.backEnd.reply(PENDING, truck);
  await openScreen('CyrCarAddPage');
  // Set after opening, so that the refusal meets only the load that follows the change.
  host.backEnd.reply(PENDING, refuse('1111', '未查询到车辆信息'));
  await press('半挂车');
  await press('确认更换');
  await press('提交上传');
  screen.getByText('请先完善车辆信息');
});

test('while a vehicle is being added its papers stay', async () => {
  host.backEnd.reply(PENDING, truck);
  // The delay keeps the adding under way while the carrier tries to change the type.
  host.backEnd.reply(ADD, late(refuse('1111', '该车牌号已存在')));
  await openScreen('CyrCarAddPage');
  await press('提交上传');
  await goBack();
  await press('半挂车');
  expect(host.toasts).toEqual(['上一次操作还在处理中，本次操作未提交，请稍候。']);
  expect(host.sent(CLEAR)).toEqual([]);
});
