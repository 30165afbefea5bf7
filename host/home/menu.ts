/*
 * Holds the menu entries as short tuples and turns them into titled sections for the home surface.
 * dailyOf gives the few for the first tab and menuOf the full set, both chosen by role. They draw
 * on the same tables, so an entry changed here can change in both places.
 */
import type {ScreenName} from '../../src/core/navigation/ScreenName';
import type {Section} from '../Surface';
import type {Next, roleOf} from './orders';

/**
 * Derived from roleOf, so a role added there makes the compiler ask for its entries in people and
 * headings.
 */
type Role = ReturnType<typeof roleOf>;
/**
 * section reads these by position, so their order matters; data may be left out.
 */
type Entry = [
  label: string,
  icon: NonNullable<Section['answers'][number]['icon']>,
  page: ScreenName,
  data?: object,
];

/**
 * The order counts: dailyOf shows a driver the first four, up to 专属货源, while menuOf shows all six.
 * An entry put at the front pushes another off the first tab.
 */
const ways: Entry[] = [
  ['听单找货', 'search', 'SearchGoodSettings'],
  ['返程货源', 'swap', 'ReturnTripPage'],
  ['自动抢单', 'clock', 'PickSettingMainPage'],
  ['专属货源', 'gift', 'SourceExclusivePage'],
  ['线下专区', 'pin', 'OfflineZoneListPage'],
  ['装货预约', 'paper', 'SourceReservationInfoListPage'],
];

const money: Entry[] = [
  ['账单管理', 'paper', 'ReconciliationManagerPage'],
  ['银行卡', 'card', 'WalletBankListPage'],
  ['运费结算', 'coin', 'SettlementRecordPage'],
  ['支付记录', 'clock', 'PayRecordPage'],
  ['订金记录', 'shield', 'DepositIncomeRecordPage'],
  ['运力券', 'coupon', 'MyDeposit'],
];

const transport: Entry[] = [
  ['违约管理', 'warning', 'OrderViolateMainPage'],
  ['保障理赔', 'shield', 'ApplyProtectionMainPage'],
  ['装卸费', 'coin', 'StevedoreListPage'],
  ['回单寄送', 'paper', 'OrderExpressMainPage'],
  ['通话记录', 'phone', 'OrderCallList'],
  ['定位申诉', 'pin', 'LocationAppealPage'],
  ['评价管理', 'message', 'EvaluateManagerPageNew'],
];

/**
 * For Boss and Cys this list serves twice, as the daily section and in the menu; for Cyr it
 * appears in the menu alone.
 */
const people: Record<Role, Entry[]> = {
  Cyr: [
    ['证件管理', 'card', 'CertificateManagerPage'],
    ['添加车辆', 'truck', 'CyrCarAddPage'],
    ['签约运力', 'pencil', 'ContractCapacityPage'],
    ['扫码认领', 'copy', 'OrderCyrScanPickingPage', {qrCodeId: 'QR20250612000417'}],
  ],
  Boss: [
    ['司机管理', 'person', 'DriverManagementActivity'],
    ['添加司机', 'plus', 'DriverAddActivity', {fromTag: '1'}],
    ['添加车辆', 'truck', 'BossCarAddPage'],
    ['证件管理', 'card', 'CertificateManagerPage'],
  ],
  Cys: [
    ['司机管理', 'person', 'CysDriverManagementPage'],
    ['司机代摘单', 'pencil', 'DriverManagerEnterpriseSearchActivity'],
    ['添加车辆', 'truck', 'CysCarAddPage'],
    ['证件管理', 'card', 'CertificateManagerPage'],
  ],
};

const services: Entry[] = [
  ['维修保养', 'truck', 'CardholderServicePage'],
  ['我的预约', 'clock', 'MaintenanceManagementListPage'],
  ['我的好友', 'person', 'UserFriendListPage'],
  ['每日打卡', 'pin', 'HomeClockPage'],
  ['活动中心', 'gift', 'UserActivitiesPage'],
  ['意见反馈', 'pencil', 'UserTicklingPage'],
];

const headings: Record<Role, string> = {Cyr: '车辆与证件', Boss: '司机与车辆', Cys: '司机与车辆'};

/**
 * The entry 添加司机 becomes an answer with the icon plus and the value {page: 'DriverAddActivity',
 * data: {fromTag: '1'}}. An entry of three parts gets data undefined, which Next allows.
 */
const section = (title: string, entries: Entry[]): Section => ({
  title,
  answers: entries.map(([label, icon, page, data]) => ({label, icon, value: {page, data} satisfies Next})),
});

/** What he does every day: a driver looks for cargo, the others see to their drivers and vehicles. */
export const dailyOf = (role: Role) => section('', role === 'Cyr' ? ways.slice(0, 4) : people[role]);

/** What a user can do besides carrying the orders of the lists. */
export const menuOf = (role: Role) => [
  section('找货', ways),
  section('钱款', money),
  section('运输', transport),
  section(headings[role], people[role]),
  section('服务', services),
];
