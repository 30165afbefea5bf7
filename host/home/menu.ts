import type {ScreenName} from '../../src/core/navigation/ScreenName';
import type {Next, roleOf} from './orders';

type Role = ReturnType<typeof roleOf>;
type Entry = [label: string, page: ScreenName, data?: object];

const ways: Entry[] = [
  ['听单找货', 'SearchGoodSettings'],
  ['专属货源', 'SourceExclusivePage'],
  ['返程货源', 'ReturnTripPage'],
  ['线下专区', 'OfflineZoneListPage'],
  ['装货预约', 'SourceReservationInfoListPage'],
  ['自动抢单', 'PickSettingMainPage'],
];

const money: Entry[] = [
  ['账单管理', 'ReconciliationManagerPage'],
  ['银行卡', 'WalletBankListPage'],
  ['我的订金', 'MyDeposit'],
  ['支付记录', 'PayRecordPage'],
  ['结算记录', 'SettlementRecordPage'],
];

const transport: Entry[] = [
  ['违约管理', 'OrderViolateMainPage'],
  ['保障理赔', 'ApplyProtectionMainPage'],
  ['装卸费', 'StevedoreListPage'],
  ['回单寄送', 'OrderExpressMainPage'],
  ['排队叫号', 'OrderCallList'],
  ['定位申诉', 'LocationAppealPage'],
  ['评价管理', 'EvaluateManagerPageNew'],
];

const people: Record<Role, Entry[]> = {
  Cyr: [
    ['证件管理', 'CertificateManagerPage'],
    ['添加车辆', 'CyrCarAddPage'],
    ['签约运力', 'ContractCapacityPage'],
    ['扫码认领', 'OrderCyrScanPickingPage', {qrCodeId: 'QR20250612000417'}],
  ],
  Boss: [
    ['司机管理', 'DriverManagementActivity'],
    ['添加司机', 'DriverAddActivity', {fromTag: '1'}],
    ['证件管理', 'CertificateManagerPage'],
    ['添加车辆', 'BossCarAddPage'],
  ],
  Cys: [
    ['司机管理', 'CysDriverManagementPage'],
    ['添加司机', 'EnterPriseAddDriverActivity'],
    ['证件管理', 'CertificateManagerPage'],
    ['添加车辆', 'CysCarAddPage'],
  ],
};

const services: Entry[] = [
  ['维修保养', 'CardholderServicePage'],
  ['我的预约', 'MaintenanceManagementListPage'],
  ['我的好友', 'UserFriendListPage'],
  ['每日打卡', 'HomeClockPage'],
  ['活动中心', 'UserActivitiesPage'],
  ['意见反馈', 'UserTicklingPage'],
];

const headings: Record<Role, string> = {Cyr: '车辆与证件', Boss: '司机与车辆', Cys: '司机与车辆'};

/** What a certified user can do besides carrying the orders of the lists. */
export const menuOf = (role: Role) =>
  [
    {title: '找货', entries: ways},
    {title: '钱款', entries: money},
    {title: '运输', entries: transport},
    {title: headings[role], entries: people[role]},
    {title: '服务', entries: services},
  ].map(({title, entries}) => ({
    title,
    answers: entries.map(([label, page, data]) => ({label, value: {page, data} satisfies Next})),
  }));
