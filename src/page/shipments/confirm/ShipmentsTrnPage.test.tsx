import {refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  type,
} from '../../../../host/testing/openScreen';

const ORDER = {orderId: '102506120248316', sourceId: '202506120248316'};
const SHIP = 'oms-app/order/deliverOfTms/doTrnConfirmDeliver';

const takePhoto = async () => {
  await press('添加图片');
  await host.surface('album').choose(1);
};

test('weights, photos and the tick are asked for in this order, then the order is shipped once', async () => {
  await openScreen('ShipmentsTrnPage', ORDER);
  await press('确认发货');
  expect(host.toasts.at(-1)).toMatch(/^请输入\[.+\]货物重量$/);

  await type('实际发货吨位', '50');
  await press('确认发货');
  expect(host.toasts.at(-1)).toMatch(/货物，货物计量不能大于49，请重新确认$/);

  await type('实际发货吨位', '31.2');
  await type('实际发货吨位', '31.2.5');
  await press('确认发货');
  expect(host.toasts.at(-1)).toBe('未上传发货磅单，请上传后再提交');

  await takePhoto();
  await press('确认发货');
  expect(host.toasts.at(-1)).toBe('必须勾选我已阅读，才能确认发货');

  await press('我已阅读');
  await press('确认发货');
  expect(host.sent(SHIP)).toEqual([
    {
      ...ORDER,
      weightDetails: `${ORDER.orderId}71:31.2`,
      longitude: '120.745312',
      latitude: '31.366874',
      picUrlsJsonArrayObj: [expect.objectContaining({picUrl: expect.stringContaining('IMG_20250612')})],
    },
  ]);
  expect(host.called('onEventShipmentsBillSuccess')).toEqual([[0]]);
  expect(pages()).toEqual(['ShipmentsTrnSuccessPage']);
  expect(pageData()).toMatchObject(ORDER);
});

test.each([
  ['2021', '货主余额不足', '联系客服'],
  ['21161', '账户欠款', '对账还款'],
])('the refusal %s leads on, and the form keeps what was typed', async (code, message, way) => {
  host.backEnd.reply(SHIP, refuse(code, message));
  await openScreen('ShipmentsTrnPage', ORDER);
  await type('实际发货吨位', '31.2');
  await takePhoto();
  await press('我已阅读');
  await press('确认发货');
  await press(way);
  expect(host.surfaces).toHaveLength(1);
  screen.getByDisplayValue('31.2');
});

test('without a position service nothing is asked or sent', async () => {
  host.gps = false;
  await openScreen('ShipmentsTrnPage', ORDER);
  await press('确认发货');
  expect(host.surface('screen').content.title).toBe('系统设置：位置信息');
  await goBack();
  expect(host.toasts).toEqual([]);
});
