/** Why the phone is located where goods are loaded or unloaded. */
export const ARRIVAL_REASON =
  '栖木衡远需申请您的地址位置权限,以便为您确认实际到达收发货地点服务。拒绝或取消授权不影响使用其他服务';
