/** The people and companies. */

const login = (userId: string, userType: string, memberName: string, mobile: string) => ({
  userId,
  userType,
  memberName,
  mobile,
  userName: mobile,
  carrierBossId: '',
  customerId: `C${userId}`,
  ssoTokenId: `a7f3c09e4b1d${userId}`,
  mac: '3C:7D:0A:5E:92:1B',
  udid: '8f2b6c1e90d74a35',
  deviceId: '8f2b6c1e90d74a35',
  riskAudit: '',
  /** "2": a natural person. */
  consignorTypeFlag: ['3', '11'].includes(userType) ? '1' : '2',
  examineType: '1',
  bossCarrierId: '',
});

/** One user of each role, to sign in with. */
export const users = {
  carrier: login('102938475601', '2', '王建军', '13862471905'),
  newCarrier: login('102938475688', '7', '刘洋', '15175038264'),
  boss: login('102938470012', '10', '陈国强', '13951806637'),
  newBoss: login('102938470077', '12', '周海燕', '18020145593'),
  enterprise: login('102938460003', '3', '赵敏', '13305172846'),
  newEnterprise: login('102938460091', '11', '孙立新', '17766013528'),
  sales: login('102938450008', '-1', '吴倩', '15850692174'),
};

/** What becomes of a new user by certification. */
export const certified: Record<string, string | undefined> = {
  [users.newCarrier.userType]: users.carrier.userType,
  [users.newBoss.userType]: users.boss.userType,
  [users.newEnterprise.userType]: users.enterprise.userType,
};

/** By name. */
export const idCards: Record<string, string> = {
  王建军: '32058219880614391X',
  陈国强: '320114198207111918',
  李志明: '411423198509232710',
  张海涛: '130429197903052510',
  刘洋: '340121199001204416',
  周海燕: '320583198811206629',
};

/** The drivers of the vehicle owner and of the enterprise. */
export const drivers = [
  {userId: '102938475601', name: '王建军', mobile: '13862471905', idCardNo: idCards.王建军},
  {userId: '102938475612', name: '李志明', mobile: '15037062418', idCardNo: idCards.李志明},
  {userId: '102938475634', name: '张海涛', mobile: '13633208457', idCardNo: idCards.张海涛},
];

/** Logistics enterprises for whom a driver may pick. The first one is Zhao Min's. */
export const enterprises = [
  {userId: users.enterprise.userId, company: '江苏顺恒物流有限公司', mobile: users.enterprise.mobile},
  {userId: '102938460028', company: '商丘豫东运输有限公司', mobile: '15937042186'},
];

/** In the order of `cargoes`. */
export const shippers = [
  {userId: '102938400115', company: '苏州恒润钢材贸易有限公司', contact: '徐经理', mobile: '13912640583'},
  {userId: '102938400128', company: '安徽丰禾粮油有限公司', contact: '丁主任', mobile: '13856019472'},
  {userId: '102938400136', company: '河南中源新型建材有限公司', contact: '马师傅', mobile: '15838204716'},
  {userId: '102938400149', company: '无锡清源饮品有限公司', contact: '沈经理', mobile: '13771508264'},
];
