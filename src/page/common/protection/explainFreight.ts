import {Method} from '../../../core/Method';

/** What the protection of the freight covers, and for how long. */
export const explainFreight = () =>
  Method.showDialog({
    title: '购买运费保障',
    message:
      '保障内容：保障在公路运输期间因遭受运输工具发生碰撞、倾覆、火灾、爆炸造成了所承运货物直接损失，因货物损失而被扣减运费，平台按照本保障产品的约定赔偿运费损失。\n保障期限：自司机在平台确认发货至货物运输到目的地交货为止。运输结束指司机使用平台APP点击确认收货或司机已实际到达卸货地点并已卸货完成。',
    okText: '我知道了',
    hideCancel: true,
  });
