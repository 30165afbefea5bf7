/*
 * Checks that a form which still loads stored data cannot be submitted half empty. Replies are
 * held back while the user closes the wait overlay and presses the button again and again. Nothing
 * may reach the back end until the data has arrived, after which a single press must send exactly
 * one request.
 */
import type {ReplyData} from '../../host/backEnd/reply';
import {users} from '../../host/backEnd/story/people';
import {goBack, host, isWaiting, openScreen, press, wait} from '../../host/testing/openScreen';

interface Form {
  screen: string;
  data: object | string;
  user?: keyof typeof users;
  /** What the back end has, where the samples have nothing that could be sent back as it is. */
  stored?: [path: string, reply: ReplyData];
  button: string;
  path: string;
}

/**
 * Both claims share an id and differ in the product type: '1' goes with the cargo request, '2'
 * with the safety request.
 */
const claim = (policyProductType: string) => ({item: {id: '730041', policyProductType}});

const forms: Form[] = [
  {
    screen: 'StevedoreAddEditPage',
    data: {type: '3', detailId: '20250612083104501'},
    button: '确认提交',
    path: 'oms-app/order/loadpay/carrierAddLoadPay',
  },
  {
    screen: 'ApplyEditGoodInsurancePage',
    data: claim('1'),
    button: '保存',
    path: 'ams-app/policyAccident/editCargoAccident',
  },
  {
    screen: 'ApplyEditPersonInsurancePage',
    data: claim('2'),
    button: '保存',
    path: 'ams-app/policyAccident/editSafetyAccident',
  },
  {
    screen: 'DriverNopassActivity',
    data: {relationId: 'R1', carrierId: 'C1'},
    user: 'boss',
    button: '确定申请',
    path: 'mms-core-app/driver/updateCteRelation',
  },
  {
    screen: 'OrderExcessPassFile',
    data: '102506100914027',
    button: '确认上传',
    path: 'oms-app/order/deliver/saveOverWeightPicture',
  },
  {
    screen: 'ShipmentsLoadingDetailsEditPage',
    data: {orderId: '102506120831045'},
    stored: [
      'oms-app/order/deliver/queryOrderBatchNo',
      {rootArray: [{stackLayerNo: '1', batchNo: 'B1', goodsName: '钢卷'}]},
    ],
    button: '确定',
    path: 'oms-app/order/deliver/saveBatchNo',
  },
  {
    screen: 'CyrCarAddPage',
    data: {},
    stored: [
      'mms-app/vehicle/detail',
      {vehicleFlag: '1', backup2: '0', ownFlag: '0', triverPermitUrl: 'a.jpg', personCarUrl1: 'b.jpg'},
    ],
    button: '提交上传',
    path: 'mms-app/vehicle/carrier/add',
  },
  {
    screen: 'PersonPhotoGroupPage',
    data: {mode: 3, vehicleId: 'V1'},
    stored: ['mms-app/vehicle/queryPersonCarDetail', {personCarUrl1: 'a.jpg', personCarUrl2: 'b.jpg'}],
    button: '提交上传',
    path: 'mms-app/vehicle/addPersonCar',
  },
  {
    screen: 'CarProofMaterial',
    data: {item: {licenseCode: '213', licenseType: '200015', licenseStatus: 3, targetId: 'V1'}},
    button: '提交上传',
    path: 'mms-app/member/uploadLicenseInfo',
  },
  {
    screen: 'KinShipCertPage',
    data: {vehicleId: 'V1'},
    button: '提交审核',
    path: 'mms-app/member/uploadExpireDateLicense',
  },
];

test.each(forms)(
  'a user who keeps pressing while $screen loads sends back nothing that he has not seen',
  async ({screen: name, data, user = 'carrier', stored, button, path}) => {
    host.login = {...users[user]};
    if (stored) host.backEnd.reply(...stored);
    // Set before the screen opens, so that its first requests are already delayed.
    host.faults.late = 3000;
    await openScreen(name, data, () => {});
    // Six rounds of 300 ms make 1800 ms of waiting, well within the delay of 3000, so the presses
    // fall into the loading time.
    for (let taps = 0; taps < 6; taps += 1) {
      // The overlay would otherwise cover the button.
      if (isWaiting()) await goBack();
      await press(button);
      await wait(300);
    }
    // Lifts the delay for later requests; the wait below gives the held replies time to arrive.
    host.faults.late = 0;
    await wait(3000);
    expect(host.sent(path)).toEqual([]);
    // Proves that the button works at all. Without this press, a form that never sends anything
    // would pass.
    await press(button);
    expect(host.sent(path)).toHaveLength(1);
  },
);
