import {host, openScreen, press, type, wait} from '../../host/testing/openScreen';
import {takePhoto, uploadSlowly} from '../../host/testing/photos';

const order = {orderId: '102506120831045'};

/** Fills in the form, the photo last. */
type Fill = () => Promise<unknown>;

test.each<[screen: string, data: object, fill: Fill, button: string, path: string]>([
  ['EvaluatePage', order, () => press('一键好评'), '确认保存', 'oms-app/order/evaluation/evaluationAdd'],
  [
    'ApplyGoodInsurancePage',
    {item: order},
    async () => {
      await press('申请类型');
      await press('确定');
      await press('出险时间');
      await press('确定');
    },
    '保存',
    'ams-app/policyAccident/submitMultiInsuranceAccident',
  ],
  [
    'ApplySupplementDataPage',
    {item: {id: '880041', policyProductType: '1'}},
    async () => {},
    '确定',
    'ams-app/policyAccident/supplyInfo',
  ],
  [
    'StevedoreAddEditPage',
    {...order, type: 1},
    () => type('装卸费金额', '120'),
    '确认提交',
    'oms-app/order/loadpay/carrierAddLoadPay',
  ],
  [
    'UserTicklingAddPage',
    {},
    async () => {
      await press('请选择投诉或建议');
      await press('建议');
      await type('问题描述', '希望多一些回程货');
    },
    '确认保存',
    'wo-app/problemFeedback/addProblemFeedback',
  ],
  [
    'FillRepairOrderPage',
    {channelDealersId: '2207'},
    async () => {
      await press('车牌号');
      await press('豫N58206');
      await press('到店维修');
      await press('选择预约时间');
      await press('确定');
      await press('8:00-10:00');
    },
    '提交预约',
    'mms-app/vehicle/crm/addAppointment',
  ],
])('one press sends %s, also while its photo is still uploaded', async (screen, data, fill, button, path) => {
  host.backEnd.story.protect(order.orderId, 'cargo');
  await openScreen(screen, data, () => {});
  await fill();
  uploadSlowly();
  await takePhoto();
  await press(button);
  expect(host.sent(path)).toEqual([]);
  await wait(10_000);
  expect(JSON.stringify(host.sent(path))).toContain('IMG_20250612');
  expect(host.sent(path)).toHaveLength(1);
});
