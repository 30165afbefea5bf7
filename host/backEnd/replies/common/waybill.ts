import {paged, type Replies} from '../../reply';
import {cargoes, day, places, shippers} from '../../samples';

const {suzhou, hefei} = places;

const [shipper] = shippers;
const [steel] = cargoes;

export const waybillReplies = (): Replies => ({
  'oms-app/display/queryOrderInfoForAppSkip': ({orderId, sourceId}) => ({
    orderId: orderId ?? '102506120831045',
    sourceId: sourceId ?? '202506120800317',
    setId: '302506120000921',
    consignorUserId: shipper.userId,
    cargoCategory: '1',
    freightType: '1',
    displayMoney: steel.price,
    weight: steel.weight,
    vehicleWeight: steel.weight,
    goodsSource: '1',
    haveInvoice: '1',
    blockMoney: '140',
    modeType: '2',
    despatchCity: suzhou.city,
    despatchDis: suzhou.district,
    deliverCity: hefei.city,
    deliverDis: hefei.district,
    deliverPlace: '撮镇镇合马路与龙脊山路交叉口',
  }),
  'oms-app/display/carrierCallVirtualTelephone': {virtualNumber: '17092541836'},
  'wo-app/privateNumber/queryList': ({pageNum, pageSize}) => paged({nowPage: pageNum, pageSize}, calls()),
});

/** Two calls a day, the latest first. */
const calls = () => {
  const stops = Object.values(places);
  return Array.from({length: 14}, (_, index) => {
    const from = stops[index % stops.length];
    const to = stops[(index + 2) % stops.length];
    const cargo = cargoes[index % cargoes.length];
    return {
      orderId: `1025061208${31045 - 173 * index}`,
      despatchPro: from.province,
      despatchCity: from.city,
      deliverPro: to.province,
      deliverCity: to.city,
      allCargoName: cargo.name,
      pbConsignorUnitMoney: `${cargo.price}元/吨`,
      despatchName: shippers[index % shippers.length].contact,
      callTime: day(-Math.ceil(index / 2), index % 2 ? '16:42:08' : '08:05:31'),
      callStatus: [1, 1, 2, 0][index % 4],
    };
  });
};
