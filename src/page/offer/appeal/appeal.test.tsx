/*
 * Drives the appeal screens against a scripted server: submitting an appeal, recovering from a
 * failed photo, and browsing earlier appeals. The tests act through visible text only and then
 * look at toasts, the page stack and the requests that left. Replies and network faults are set
 * just before the step that should meet them, so moving such a line changes which step it affects.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {takePhoto} from '../../../../host/testing/photos';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  type,
} from '../../../../host/testing/openScreen';

const APPEAL = 'oms-app/delistLocationAppeal/submitAppeal';
const order = {orderId: '102506120831012', orderType: '1', plateNumber: '豫N58206'};

test('a pick without a position leads to the appeal, which says what is missing and goes out once', async () => {
  host.backEnd.reply('oms-app/carrier/common/queryCarrierDelistLimitRadius', {
    delistLimitRadiusState: '2',
    plateColor: '黄色',
  });
  await openScreen('OrderCyrPickingPage', {data: JSON.stringify(sampleSource('perTon')), scene: 1}, () => {});
  await press('选择我的车辆');
  await press('豫N58206');
  await press('确认抢单');
  await press('提交申诉');
  expect(pages().at(-1)).toBe('LocationAppealSubmitPage');

  await press('提交申诉');
  await press('是');
  await press('提交申诉');
  await press('车辆定位设备类型');
  await press('其他定位');
  await press('提交申诉');
  await type('其他定位说明', '手机定位App');
  await press('提交申诉');
  // Each press of 提交申诉 above, with one more field filled in each time, adds one toast. The four
  // therefore also fix the order in which the fields are checked.
  expect(host.toasts.slice(-4)).toEqual([
    '请选择本人是否与车在一起',
    '请选择车辆定位设备类型',
    '请填写其他定位说明',
    '请选择最近一次车辆启动时间',
  ]);
  await press('最近一次车辆启动时间');
  await press('确定');
  screen.getByText('2025-06-12 08:00');
  await takePhoto();
  host.backEnd.reply(APPEAL, refuse('1111', '该车辆已有申诉'));
  await press('提交申诉');
  expect(host.toasts.at(-1)).toBe('该车辆已有申诉');
  host.backEnd.reply(APPEAL, {resultMsg: '申诉已提交'});
  await press('提交申诉');
  // Index 0 is the refused attempt; index 1 is the retry. The time shown as 2025-06-12 08:00 goes
  // out with seconds added.
  expect(host.sent(APPEAL)[1]).toEqual({
    ...order,
    isWithVehicle: '1',
    locationDeviceType: '2',
    locationDeviceName: '手机定位App',
    lastStartTime: '2025-06-12 08:00:00',
    fileList: [{fileUrl: expect.stringContaining('IMG_20250612'), sortNo: 1}],
  });
  expect(host.toasts.at(-1)).toBe('申诉已提交');
  expect(pages().at(-1)).toBe('OrderCyrPickingPage');
});

test('a photo that did not go up is told, holds the appeal back, and can be tried again', async () => {
  await openScreen('LocationAppealSubmitPage', order);
  await press('是');
  await press('车辆定位设备类型');
  await press('北斗定位');
  await press('最近一次车辆启动时间');
  await press('确定');
  // The network is down for the photo alone, so the following refusal comes from the failed upload
  // and not from the submission.
  host.faults.network = 'down';
  await takePhoto();
  host.faults.network = 'up';
  await press('提交申诉');
  expect(host.toasts.at(-1)).toBe('有图片上传失败，请重试或删除后再提交');
  await press('失败\n重试');
  await press('提交申诉');
  // The array must match in length too, which proves that the press held back sent nothing.
  expect(host.sent(APPEAL)).toMatchObject([{locationDeviceName: '', fileList: [{sortNo: 1}]}]);
});

test('the appeals are listed by state, with their photos', async () => {
  await openScreen('LocationAppealPage');
  expect(screen.getAllByText('已驳回')).toHaveLength(2);
  await press('查看附件');
  await press('附件2');
  // The page data counts from 0, so 附件2 has index 1.
  expect(pageData()).toMatchObject({index: 1, urlList: [expect.anything(), expect.anything()]});
  await goBack();
  await goBack();
  await press('已驳回', 0);
  expect(host.sent('oms-app/carrier/appealRecord/queryCarrierAppealRecordList')).toEqual([
    {nowPage: 1, pageSize: 10},
    {nowPage: 1, pageSize: 10, appealState: 2},
  ]);
  screen.getByText('手机定位App');
});
