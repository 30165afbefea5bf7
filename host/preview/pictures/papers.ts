/*
 * Draws sample papers, each as a sheet on a brown table, from a heading and a few lines of words.
 * `paper` takes the words while the module loads and returns a function, so a picture is put
 * together anew on each call. The words go into the markup as they are, so a `<` or `&` among them
 * must be written as an entity.
 */
import {svg} from './svg';

/** A paper that lies on a table: what it is, its lines, and whether it is stamped high or low. */
const paper = (heading: string, lines: string[]) => () => {
  // Rows are 26 apart, with the words 6 above their rule: the first stand at 88 over a rule at 94,
  // the fifth at 192 over 198. The sheet ends at 282, so eight rows fit, the last rule being at
  // 276. Long words are not wrapped.
  const rows = lines
    .map(
      (words, index) =>
        `<path d="M92 ${94 + index * 26}h216" stroke="#b9b6aa"/><text x="96" y="${88 + index * 26}" font-size="13" font-family="sans-serif" fill="#444">${words}</text>`,
    )
    .join('');
  // The seal moves down 20 for each line, less than the 26 of a row, so it closes in on the text
  // as lines are added. Four lines put its centre at 206, clear of the last rule at 172; five put
  // it at 226, where its top edge at 196 just touches the rule at 198.
  const sealed = 126 + lines.length * 20;
  return svg(
    400,
    300,
    `<rect width="400" height="300" fill="#8b6f52"/><path d="M0 60h400M0 150h400M0 240h400" stroke="#7c6248" stroke-width="3"/>
    <g transform="rotate(-3 200 150)"><rect x="72" y="18" width="256" height="264" fill="#fbfaf4"/>
    <text x="200" y="52" font-size="20" font-weight="bold" text-anchor="middle" font-family="serif" fill="#333">${heading}</text>${rows}
    <circle cx="264" cy="${sealed}" r="30" stroke="#d6322c" stroke-width="3" fill="none" opacity=".8"/>
    <text x="264" y="${sealed + 8}" font-size="24" text-anchor="middle" fill="#d6322c" opacity=".8">★</text></g>`,
  );
};

/** Anybody's: as on a sample, the driver and his truck are not named. */
export const papers: Record<string, () => string> = {
  'weigh-ticket': paper('过 磅 单', [
    '车号　苏E*****',
    '货名　螺纹钢',
    '毛重　47.82 吨',
    '皮重　16.32 吨',
    '净重　31.50 吨',
  ]),
  receipt: paper('送 货 回 单', [
    '收货单位　合肥建工物资',
    '品名　螺纹钢　HRB400E',
    '实收　31.50 吨',
    '收货人　陈国强',
  ]),
  'fee-receipt': paper('收 款 收 据', [
    '交款单位　***',
    '收款事由　装卸费',
    '金额　叁佰捌拾元整　￥380.00',
    '收款人　刘师傅',
  ]),
  'over-limit-pass': paper('超限运输车辆通行证', [
    '号牌号码　苏E*****',
    '货物名称　螺纹钢',
    '车货总重　49 吨',
    '通行路线　苏州 至 合肥',
    '有效期　30 天',
  ]),
  'driving-licence': paper('机动车行驶证', [
    '号牌号码　苏E*****',
    '车辆类型　重型厢式货车',
    '所有人　***',
    '使用性质　货运',
    '注册日期　2021-04-16',
  ]),
  'driver-licence': paper('机动车驾驶证', [
    '姓名　***',
    '证号　******************',
    '准驾车型　A2',
    '初次领证　2009-07-21',
  ]),
  'qualification-certificate': paper('从业资格证', [
    '姓名　***',
    '证号　******************',
    '类别　道路货物运输驾驶员',
    '初次领证　2014-09-03',
  ]),
  'transport-certificate': paper('道路运输证', [
    '车辆号牌　苏E*****',
    '业户名称　***',
    '经营范围　道路普通货物运输',
    '吨位　32 吨',
    '证号　320582004173',
  ]),
  'transport-permit': paper('道路运输经营许可证', [
    '业户名称　江苏顺恒物流有限公司',
    '经营范围　道路普通货物运输',
    '证号　320582301176',
    '核发机关　苏州市交通运输局',
  ]),
  'business-licence': paper('营业执照', [
    '名称　江苏顺恒物流有限公司',
    '类型　有限责任公司',
    '法定代表人　赵敏',
    '成立日期　2016-05-18',
  ]),
  'affiliation-contract': paper('车辆挂靠协议', [
    '甲方　江苏顺恒物流有限公司',
    '乙方　***',
    '车辆　苏E***** 重型厢式货车',
    '期限　三年',
  ]),
  'purchase-invoice': paper('机动车销售发票', [
    '购买方　***',
    '车辆类型　重型厢式货车',
    '价税合计　￥286,000.00',
    '销货单位　苏州江南商用车',
  ]),
  'bank-slip': paper('银行转账回单', [
    '付款人　***',
    '收款人　江苏顺恒物流有限公司',
    '金额　￥6,800.00',
    '用途　车辆费用',
  ]),
  'lease-contract': paper('车辆租赁合同', [
    '出租方　江苏顺恒物流有限公司',
    '承租方　***',
    '车辆　苏E***** 重型厢式货车',
    '租金　每月 6,800 元',
  ]),
};
