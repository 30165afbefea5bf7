/*
 * Checks what upload forms send when the user is faster than the network. A table gives the
 * screen, its opening data, the steps that fill it and the request expected from its button. The
 * helper open brings a form to the point where only the photo is missing, and pressEarly adds a
 * slow upload and a press that comes too soon. The three tests then let time pass with wait and
 * read what the host recorded or the user was shown.
 */
import {users} from '../../host/backEnd/story/people';
import {goBack, host, openScreen, press, screen, type, wait} from '../../host/testing/openScreen';
import {late} from '../../host/testing/late';
import {takePhoto, uploadSlowly} from '../../host/testing/photos';

const order = {orderId: '102506120831045'};
const VEHICLE = '560017820341';

interface Form {
  screen: string;
  data: object | string;
  /**
   * Falls back to the carrier when left out; see open.
   */
  user?: keyof typeof users;
  /** The photo comes last. */
  fill?: () => Promise<unknown>;
  button: string;
  path: string;
  /** What the user changes while the photo is still uploaded. */
  change?: () => Promise<unknown>;
}

/**
 * Both pickers are confirmed as they stand, so the claim takes the type and the time that they
 * propose.
 */
const fillClaim = async () => {
  await press('申请类型');
  await press('确定');
  await press('出险时间');
  await press('确定');
};

const forms: Form[] = [
  {
    screen: 'EvaluatePage',
    data: order,
    fill: () => press('一键好评'),
    button: '确认保存',
    path: 'oms-app/order/evaluation/evaluationAdd',
    change: () => press('货源真实性2星'),
  },
  {
    screen: 'ApplyGoodInsurancePage',
    data: {item: order},
    fill: fillClaim,
    button: '保存',
    path: 'ams-app/policyAccident/submitMultiInsuranceAccident',
    change: () => type('出险地点', '全椒服务区'),
  },
  {
    screen: 'ApplySupplementDataPage',
    data: {item: {id: '880041', policyProductType: '1'}},
    button: '确定',
    path: 'ams-app/policyAccident/supplyInfo',
  },
  {
    screen: 'StevedoreAddEditPage',
    data: {...order, type: 1},
    fill: () => type('装卸费金额', '380'),
    button: '确认提交',
    path: 'oms-app/order/loadpay/carrierAddLoadPay',
    // Types over the 380 from fill, so the form no longer holds what it held when the button was
    // pressed.
    change: () => type('装卸费金额', '830'),
  },
  {
    screen: 'UserTicklingAddPage',
    data: {},
    fill: async () => {
      await press('请选择投诉或建议');
      await press('建议');
      await type('问题描述', '希望多一些回程货');
    },
    button: '确认保存',
    path: 'wo-app/problemFeedback/addProblemFeedback',
    // Emptying a field has to count as a change too.
    change: () => type('问题描述', ''),
  },
  {
    screen: 'FillRepairOrderPage',
    data: {channelDealersId: '2207'},
    fill: async () => {
      await press('车牌号');
      await press('豫N58206');
      await press('到店维修');
      await press('选择预约时间');
      await press('确定');
      await press('8:00-10:00');
    },
    button: '提交预约',
    path: 'mms-app/vehicle/crm/addAppointment',
    change: () => type('报修人手机号', '15037062418'),
  },
  {
    screen: 'ShipmentsAppealPage',
    data: order,
    fill: async () => {
      await press('实际装货时间');
      await press('确定');
      await type('申述原因', '装货时手机没电');
    },
    button: '确认提交',
    path: 'oms-app/order/deliver/carrierSupplementaryAppeal',
    change: () => type('申述原因', '装货时手机没有信号'),
  },
  {
    screen: 'OffLineShipmentsPage',
    data: order,
    fill: () => type('实际发货吨数', '31.5'),
    button: '确认发货',
    path: 'oms-app/order/tenderDeliver/doConfirmDeliver',
    change: () => type('实际发货吨数', '13.5'),
  },
  {
    screen: 'LocationAppealSubmitPage',
    data: order,
    fill: async () => {
      await press('是');
      await press('车辆定位设备类型');
      await press('北斗定位');
      await press('最近一次车辆启动时间');
      await press('确定');
    },
    button: '提交申诉',
    path: 'oms-app/delistLocationAppeal/submitAppeal',
    change: () => press('否'),
  },
  {
    screen: 'DriverNopassActivity',
    data: {relationId: 'R1', carrierId: 'C1'},
    user: 'boss',
    button: '确定申请',
    path: 'mms-core-app/driver/updateCteRelation',
    change: () => type('姓名', '李志民'),
  },
  {
    screen: 'OrderExcessPassFile',
    data: '102506100914027',
    // The labels here carry a number, and open looks for the exact label 删除图片, so a stored picture
    // has to be removed in this step.
    fill: () => press('删除图片1'),
    button: '确认上传',
    path: 'oms-app/order/deliver/saveOverWeightPicture',
  },
  {
    screen: 'KindredMaterialsPage',
    data: {vehicleId: VEHICLE},
    button: '提交上传',
    path: 'mms-app/member/licenseInputAccuracyCheck',
  },
  {
    screen: 'CysExpiredCertificateUpdateActivity',
    data: {rspQueryUserExpireLicenseB: {licenseType: '200006', vehicleId: VEHICLE}},
    user: 'enterprise',
    button: '提交上传',
    path: 'mms-app/member/uploadExpireDateLicense',
  },
  {
    screen: 'ColdTruckAddCarPage',
    data: {vehicleId: VEHICLE, coldMachineBrand: '冷王'},
    user: 'enterprise',
    button: '确定提交',
    path: 'mms-app/member/licenseInputAccuracyCheck',
  },
];

/**
 * Login and back end are set before the screen opens, because the screen may use both while it
 * loads.
 */
const open = async ({screen: name, data, user = 'carrier', fill}: Form) => {
  host.login = {...users[user]};
  host.backEnd.story.protect(order.orderId, 'cargo');
  await openScreen(name, data, () => {});
  await fill?.();
  // Removes the first photo already there to make room for the new one. The query gives an empty
  // array when there is none, so old is undefined and the step is skipped.
  const [old] = screen.queryAllByLabelText('删除图片');
  if (old) await press(old);
};

const pressEarly = async (form: Form) => {
  const {button, path} = form;
  await open(form);
  // Has to come before the photo is taken, or its upload would run at the usual speed.
  uploadSlowly();
  await takePhoto();
  await press(button);
  expect(host.sent(path)).toEqual([]);
};

test.each(forms)('one press sends $screen, also while its photo is still uploaded', async form => {
  await pressEarly(form);
  await wait(10_000);
  // Searching the whole request as text finds the photo whatever field it is sent in.
  expect(JSON.stringify(host.sent(form.path))).toContain('IMG_20250612');
  expect(host.sent(form.path)).toHaveLength(1);
});

// Forms without a change step drop out here: nine of the fourteen remain, which is why change can
// be asserted as present below.
test.each(forms.filter(({change}) => change))(
  '$screen: a user who changes something while his photo is uploaded is told so, and nothing goes out',
  async form => {
    await pressEarly(form);
    await goBack(); // closes the wait overlay
    await form.change!();
    await wait(10_000);
    expect(host.sent(form.path)).toEqual([]);
    screen.getByText(/^您刚修改了.*，请确认后重新提交$/);
  },
);

test.each(forms)('what is changed while $screen is being sent is told', async form => {
  await open(form);
  await takePhoto();
  host.backEnd.reply(form.path, late({}));
  // Comes after the first photo, so that one is uploaded normally. Only a photo added during
  // sending is slow.
  uploadSlowly();
  await press(form.button);
  await goBack(); // closes the wait overlay
  // Forms without a change step alter their photos instead: one is added while the add button
  // shows, otherwise the present one is deleted.
  const hasRoom = screen.queryByLabelText('添加图片') !== null;
  await (form.change ?? (hasRoom ? takePhoto : () => press('删除图片')))();
  await wait(3000);
  // A paper can be saved once more, and stays open for that.
  if (form.path.includes('/member/')) screen.getByText('您刚修改了内容，请确认后重新提交');
  else expect(host.toasts.at(-1)).toBe('提交成功，之后修改的内容未提交');
});
