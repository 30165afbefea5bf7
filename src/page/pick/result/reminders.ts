const PREFERRED =
  '请您在摘单成功之后及时联系货主确定装、卸货事宜，若出现无法装、卸货的情况，需第一时间致电平台客服反馈真实情况，由平台客服介入协调；因您未在12小时内及时反馈而造成的损失，由您自行承担。';
const ON_THE_WAY = '运输过程中保持北斗开启，栖木衡远APP常亮，收货地操作收货确认。';

interface Reminder {
  /** The platform prefers the order, and expects more. */
  isPreferred: boolean;
  isCarrier: boolean;
  /** Within how many kilometres of the loading place the shipment has to be confirmed; below 0 anywhere. */
  distance?: string;
}

/** What the user has to do next, to be read. */
export const reminderOf = ({isPreferred, isCarrier, distance = '0'}: Reminder) => {
  if (isPreferred) return PREFERRED;
  const isFenced = Number.parseFloat(distance) >= 0;
  const done = isCarrier ? '您已摘单成功，请' : '您已指派成功，请';
  if (isFenced) {
    return `${done}注意${isCarrier ? '：' : '提醒司机：'}此单货主要求必须在发货地${distance}公里内操作发货。${ON_THE_WAY}`;
  }
  return `${done}${isCarrier ? '' : '提醒司机'}在发货地操作发货确认，${ON_THE_WAY}`;
};

/** The reminder as it is read out. The voice reads 地 wrongly, so another character stands in its place. */
export const spokenOf = (reminder: Omit<Reminder, 'distance'>) =>
  reminderOf({...reminder, distance: '-1'})
    .replace('发货地', '发货弟')
    .replace('收货地', '收货弟');
