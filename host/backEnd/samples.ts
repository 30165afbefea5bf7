/** People, vehicles and places that the sample replies of all features share. */

const DAY = 86_400_000;
const CHINA = 8 * 3_600_000;

/** A day near today, such as day(-1, '14:20:00') for yesterday afternoon. */
export const day = (offset: number, time = '') =>
  `${new Date(Date.now() + CHINA + offset * DAY).toISOString().slice(0, 10)} ${time}`.trim();

/** This moment, such as 2025-06-12 08:30:00. */
export const now = () => new Date(Date.now() + CHINA).toISOString().slice(0, 19).replace('T', ' ');

/** Where the host keeps its pictures. */
export const PICTURES = 'https://pictures.carrier.example/';

/** A stored photo. The preview draws it by its name; preview/pictures/photos.ts has the names. */
export const photo = (name: string) => `${PICTURES}${name}.jpg`;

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
  consignorTypeFlag: '',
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

export const idCards = {
  王建军: '32058219880614391X',
  陈国强: '320114198207111918',
  李志明: '411423198509232710',
  张海涛: '130429197903052510',
  刘洋: '340121199001204416',
};

/** The drivers of the vehicle owner and of the enterprise. */
export const drivers = [
  {userId: '102938475601', name: '王建军', mobile: '13862471905', idCardNo: idCards.王建军},
  {userId: '102938475612', name: '李志明', mobile: '15037062418', idCardNo: idCards.李志明},
  {userId: '102938475634', name: '张海涛', mobile: '13633208457', idCardNo: idCards.张海涛},
];

/** Load in tons, length in metres. */
export const vehicles = [
  {
    vehicleId: '560017820341',
    plateNumber: '苏E7K931',
    type: '重型厢式货车',
    length: '9.6',
    load: '18',
    axles: '4',
  },
  {
    vehicleId: '560017820355',
    plateNumber: '豫N58206',
    type: '重型半挂牵引车',
    length: '13',
    load: '32',
    axles: '6',
  },
  {
    vehicleId: '560017820368',
    plateNumber: '冀D3Q617',
    type: '重型仓栅式货车',
    length: '13.5',
    load: '33',
    axles: '6',
  },
  {
    vehicleId: '560017820372',
    plateNumber: '皖AD08815',
    type: '中型厢式货车',
    length: '6.8',
    load: '8',
    axles: '2',
  },
];

export const trailers = [
  {vehicleId: '560017830021', plateNumber: '豫N2716挂', type: '重型平板半挂车', length: '13', load: '32'},
  {vehicleId: '560017830034', plateNumber: '冀D90F2挂', type: '重型仓栅式半挂车', length: '13', load: '33'},
];

const place = (
  province: string,
  city: string,
  district: string,
  street: string,
  longitude: string,
  latitude: string,
) => ({longitude, latitude, address: province + city + district + street, province, city, district});

export const places = {
  suzhou: place('江苏省', '苏州市', '工业园区', '唯亭镇葑亭大道668号', '120.745312', '31.366874'),
  nanjing: place('江苏省', '南京市', '江宁区', '秣陵街道将军大道129号', '118.796528', '31.921467'),
  hefei: place('安徽省', '合肥市', '肥东县', '撮镇镇合马路与龙脊山路交叉口', '117.458263', '31.843915'),
  zhengzhou: place('河南省', '郑州市', '中牟县', '郑庵镇物流大道88号', '113.936241', '34.728503'),
  handan: place('河北省', '邯郸市', '永年区', '临洺关镇标准件大道16号', '114.502317', '36.776128'),
  guangzhou: place('广东省', '广州市', '白云区', '太和镇北太路1633号', '113.364809', '23.296417'),
};

export const shippers = [
  {userId: '102938400115', company: '苏州恒润钢材贸易有限公司', contact: '徐经理', mobile: '13912640583'},
  {userId: '102938400128', company: '安徽丰禾粮油有限公司', contact: '丁主任', mobile: '13856019472'},
  {userId: '102938400136', company: '河南中源新型建材有限公司', contact: '马师傅', mobile: '15838204716'},
];

/** Goods with their usual weight in tons and price in yuan per ton. */
export const cargoes = [
  {name: '螺纹钢', category: '钢材', packing: '捆扎', weight: '31.5', price: '128'},
  {name: '袋装小麦粉', category: '粮食', packing: '袋装', weight: '30', price: '146'},
  {name: '瓷砖', category: '建材', packing: '托盘', weight: '32', price: '175'},
  {name: '瓶装饮用水', category: '食品饮料', packing: '箱装', weight: '17.8', price: '112'},
];
