/*
 * Keeps a table, by screen name, of the steps that fill in a form and the button that the
 * impatient user is after. The `prepare` calls fill the table while the module loads, and `fillIn`
 * later plays the steps of one entry against the open screen. Steps go by the words on the screen,
 * so their order matters: a choice can be pressed only after the row that offers it. `fillIn` does
 * not press the aim, which is left to the user.
 */
import type {ScreenName} from '../../../src/core/navigation/ScreenName';
import {users} from '../../backEnd/story/people';
import {topLayer} from '../layers';
import {host, press, screen, type} from '../openScreen';
import {scanIdCard} from '../idCard';
import {takePhoto} from '../photos';
import {uploadPaper} from '../vehiclePapers';

/** A press, a text for a field, or something else. */
type Step = string | [field: string, text: string] | (() => Promise<void>);

interface Preparation {
  steps: Step[];
  /** What he came for: he presses it again and again. */
  aim: string;
}

/**
 * How a form is filled in before the impatient user gets it. By chance he would hardly ever come to the end of one, where
 * an order is taken or money moves.
 */
export const preparations: Partial<Record<ScreenName, Preparation>> = {};

/**
 * Within this function `screen` is the name of a page and hides the imported test screen. A second
 * call for the same page would replace its entry.
 */
const prepare = (aim: string, screen: ScreenName, ...steps: Step[]) => {
  preparations[screen] = {steps, aim};
};

/** Fills in the form as a calm user does. */
export const fillIn = async ({steps}: Preparation) => {
  // Strictly one after another, as a press may bring up what the next step needs. A plain string
  // is pressed, a function is run, and a pair is typed: ['承载吨位', '31.5'] puts 31.5 into the field
  // 承载吨位.
  for (const step of steps) {
    if (typeof step === 'string') await press(step);
    else if (typeof step === 'function') await step();
    else await type(...step);
  }
};

/** Buys each protection. */
const protect = async () => {
  // Finds the boxes by names that end in 保障. `getAllByRole` throws when there are none, so this
  // step belongs only to forms that offer protections.
  for (const service of screen.getAllByRole('checkbox', {name: /保障$/})) await press(service);
};
/** Agrees to all that the form names. */
const agree = async () => {
  // The same words may stand in several places, so each is pressed by its position: with two of
  // them, 0 and then 1. Where there are none, nothing is pressed.
  for (const place of topLayer().withWords('我已阅读').keys()) await press('我已阅读', place);
};
/** Of the weighing, and two of the driver with his vehicle. */
const takePhotos = async () => {
  // The album has to be open before pictures can be chosen from it, so the press on the place with
  // index 1 comes first.
  await takePhoto();
  await press('添加图片', 1);
  await host.surface('album').choose(2);
};
/** The weights of a carpool, of which each order has its own. */
const weigh = (label: RegExp) => async () => {
  // Gives back a step instead of running it, so the fields are looked up when the form is open.
  // They are looked up anew for each place, as typing may draw the form again. Each field gets
  // 4.2, so three orders come to 12.6.
  for (const place of screen.getAllByLabelText(label).keys())
    await type(screen.getAllByLabelText(label)[place], '4.2');
};
/**
 * Two presses, not a field with its text: spread into the steps, the first opens the row and the
 * second takes the choice.
 */
const oil = ['兑换油品比例', '15%'];
const vehicle = ['选择我的车辆', '豫N58206'];
const driver = ['选择司机', '李志明'];
/**
 * The type is needed here: without it the inner pair would be inferred as `string[]`, which is no
 * `Step`.
 */
const loadingDay: Step[] = ['预计承载吨位(吨)', '94.5吨', ['承载吨位', '31.5'], '确认承载吨位'];
const bidder = ['报价人', users.carrier.memberName, '确定', '承运车辆', '豫N58206'];
const validity = ['报价有效期', '确定'];
const arrival = ['预计到厂需要时长', '确定'];
/**
 * One single step, so it is passed whole. Spread like the lists above, it would turn into two
 * presses.
 */
const price: Step = ['单价(不含税)', '118'];
const tender: Step[] = [['单价', '148'], ...validity, '预计到厂时间', '确定', ['车辆可装载吨位', '31.5']];

const PICK = '确认抢单';
// `protect` and `agree` are handed over uncalled. Called here, they would run while the module
// loads, before a form is open.
prepare(PICK, 'OrderCyrPickingPage', ...vehicle, ...oil, protect, agree);
prepare(PICK, 'OrderCyrMultiPickingPage', ...vehicle, agree);
prepare(PICK, 'OrderCyrPickingInvoicePage', ...vehicle, agree);
prepare(PICK, 'OrderCyrPickingTMSPage', ...vehicle, agree);
prepare(PICK, 'OrderCyrContainerPickingPage', ...vehicle, '增加', agree);
prepare(PICK, 'OrderCyrZeroAssumePickingPage', '摘牌人', '自己承运', '确定', ...oil, protect, agree);
prepare(PICK, 'OrderBossPickingPage', ...driver, ...loadingDay, ...oil, protect, agree);
prepare(PICK, 'OrderBossMultiPickingPage', ...driver, agree);
prepare(PICK, 'OrderBossPickingInvoicePage', ...driver, agree);
prepare(PICK, 'OrderBossPickingTMSPage', ...driver, agree);
prepare(PICK, 'OrderBossContainerPickingPage', ...driver, '增加', agree);
prepare(PICK, 'OrderBossZeroAssumePickingPage', ...driver, ...oil, protect, agree);
prepare(PICK, 'OrderCysPickingPage', ...driver, protect, agree);
prepare(PICK, 'OrderCysMultiPickingPage', ...driver, agree);
prepare(PICK, 'OrderCysContainerPickingPage', ...driver, '增加', agree);
prepare(PICK, 'OrderCysZeroAssumePickingPage', ...driver, agree);
prepare(PICK, 'GrabOrdersPage', ...vehicle, agree);
prepare('立即支付', 'OrderPickingTMSPayPage', agree);

const BID = '提交期望运价';
prepare(BID, 'OrderCyrOfferPage', ...bidder, price, ...validity, ...arrival, ...oil, protect, agree);
prepare(BID, 'OrderCyrOfferInvoicePage', ...bidder, price, ...validity, ...arrival, agree);
prepare(BID, 'OrderCyrReferralOfferPage', ...bidder, price, ...oil, protect, agree);
prepare(BID, 'OrderCyrMindOfferPage', '承运车辆', '豫N58206', ['单价', '118'], '请选择时间范围', '确定');
prepare(BID, 'OrderCyrOfflineOfferPage', ...bidder, ...tender);
prepare(BID, 'OrderBossOfferInvoicePage', price, ...validity, agree);
prepare(BID, 'OrderOfflineBossOfferPage', ...driver, ...tender);
prepare(BID, 'OrderCysOfferPage', price, ...validity, protect, agree);
prepare(BID, 'OrderOfflineCysOfferPage', ...driver, ...tender);

const LOAD = '确认发货';
const loaded: Step = ['实际发货吨位', '31.2'];
prepare(LOAD, 'ShipmentsPage', loaded, takePhotos, agree);
prepare(LOAD, 'ShipmentsMultiPage', loaded, takePhotos, agree);
// `weigh` is called here because it returns the step, while `takePhotos` is itself the step and is
// not called.
prepare(LOAD, 'ShipmentsZeroPage', weigh(/^实际发货吨位/), takePhotos, agree);
prepare(LOAD, 'ShipmentsTrnPage', loaded, takePhoto, agree);
prepare(LOAD, 'OffLineShipmentsPage', takePhoto);
prepare('预付申请', 'PrepaidApplyPage', '油品预付', takePhotos, agree);
// No steps: the user gets the form just as it opens.
prepare('确认修改', 'ShipmentsEditPage');

const UNLOAD = '确认卸货';
prepare(UNLOAD, 'BillNormalPage', ['实际卸货总量', '17.5'], takePhoto);
prepare(UNLOAD, 'BillMultiPage', takePhoto, '结算方式', '自动结算到银行卡', '中国建设银行 储蓄卡(7013)');
prepare(UNLOAD, 'BillZeroAssumePage', weigh(/^实际卸货吨数/), takePhoto);
prepare(UNLOAD, 'BillNormalTrnPage', ['实际卸货总量', '31.2'], takePhoto);
prepare(UNLOAD, 'OffLineBillNormalPage', ['实际收货吨数', '22.4'], takePhoto);

prepare('确认提交', 'WalletScreenPage', '提现', ['请输入提现金额', '1200']);
prepare('确认提交', 'WithdrawalPage', ['请输入提现金额', '1200']);
prepare('去验证', 'WalletBankListPage');
prepare('确认', 'ReconciliationManagerPage');

prepare('确认提交', 'BreachStart', '申请原因', '车辆故障', '不退保');
prepare('同意', 'OrderViolateDetailApplyingPage');
prepare('保存', 'ApplyGoodInsurancePage', '申请类型', '确定', '出险时间', '确定', takePhoto);
prepare(
  '确定',
  'ApplyPersonInsurancePage',
  '事故时间',
  '确定',
  ['报案人与伤者关系', '本人'],
  ['事故地点', '合肥市肥东县合马路'],
);

// The arrow functions put off each upload until `fillIn` gets to it, and each is awaited before
// the next begins.
prepare(
  '提交上传',
  'CyrCarAddPage',
  '是',
  () => uploadPaper('DrivingHeadLicensePage', 0),
  () => uploadPaper('ExpiredTransportUpdatePage', 0),
  () => uploadPaper('ProCardPage', 0, 0),
  () => uploadPaper('QualificationCertificatePage', 0),
  () => uploadPaper('PersonPhotoGroupPage', 0, 0),
  () => uploadPaper('AddVehicleCertificationData', 0, 1, 2),
);
prepare(
  '提交上传',
  'BossCarAddPage',
  () => uploadPaper('DrivingLicensePage', 0),
  () => uploadPaper('ProofMaterialsPage', 0, 1, 2),
);
prepare('提交上传', 'CysCarAddPage', () => uploadPaper('DrivingLicensePage', 0));
// Two parts, each begun with 去完成 and ended with 提交上传. `scanIdCard` takes one side per call, so it
// stands here twice.
prepare(
  '确认提交',
  'CyrAuthAllPage',
  () => press('去完成', 0),
  scanIdCard,
  scanIdCard,
  '提交上传',
  '去完成',
  takePhoto,
  '提交上传',
  '否',
);
// The waybill number is pressed as a choice after its row, not typed; only 260 is typed.
prepare(
  '确认提交',
  'StevedoreAddEditPage',
  '请输入货运单号',
  '102506120412772',
  ['请输入', '260'],
  takePhoto,
);
prepare('确认预约', 'SourceReservationInfoPage', '预约装货时间：2025-06-17');
prepare('签到入园', 'OrderSignInPickPage');
prepare(
  '确认添加',
  'DriverAddActivity',
  ['姓名', '李志明'],
  ['身份证号', '411423198509232710'],
  ['手机号码', '15037062418'],
  '同意生成电子合同',
  '已阅读',
  '豫N58206',
);
prepare('同意关联', 'DriverEmploymentConfrimActivity', '同意生成电子合同', '已阅读');
prepare('取消申请', 'DriverManagementActivity', '待司机确认');
prepare('确认添加', 'RegisterAddCarOwnerActivity', '同意生成电子合同', '已阅读');
prepare('确认添加', 'EnterPriseAddDriverActivity', ['司机姓名', '李志明'], ['联系电话', '15037062418']);
// The number is needed twice: typed to search for it, then pressed where the search shows it.
prepare('添加为好友', 'UserFriendAddPage', ['请输入11位手机号', '15175038264'], '搜索', '15175038264');
