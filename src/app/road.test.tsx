/*
 * Follows one driver through a single long test: certification, picking an order, loading,
 * unloading, claims, the bill and the withdrawal. What happens in one leg is kept in the host's
 * back end and is needed by the next, so the legs cannot be reordered or run alone. Between them
 * fromHome makes sure that the app is closed and starts again from the host's home, where choose
 * presses an entry and opens the screen behind it.
 */
import {users} from '../../host/backEnd/story/people';
import {showHome} from '../../host/home/home';
import {scanIdCard} from '../../host/testing/idCard';
import {host, openScreen, pages, press, screen, type, typeCode, wait} from '../../host/testing/openScreen';
import {takePhoto} from '../../host/testing/photos';
import {uploadTractorPapers} from '../../host/testing/vehiclePapers';
import {webPage} from '../../host/testing/webPage';

const ORDER = '102506120831012';
/**
 * As the wallet writes it, with a comma; the picking screen and the withdrawal request have
 * 3996.00.
 */
const FREIGHT = '3,996.00';

/** Presses what the host shows, by a part of its words, and follows it into the app. */
const choose = async (words: string) => {
  let opened: Parameters<typeof openScreen> | undefined;
  // Only notes what the host wants to open; the screen is opened below, once the press is over.
  host.open = (page, data) => (opened = [page, data]);
  // The first label that contains the words wins, whatever surface it is on, so the words must be
  // specific enough.
  const found = host.surfaces
    .flatMap(surface => surface.answers.map(({label}) => ({surface, label})))
    .find(({label}) => label.includes(words));
  // If no label matches, nothing is pressed or opened, and the test fails only at a later step.
  await found?.surface.press(found.label);
  if (opened) await openScreen(...opened);
};

/** The driver has left the app, and goes on from the host's home. */
const fromHome = (entry: string) => {
  expect(pages()).toEqual([]);
  showHome(host, () => {});
  return choose(entry);
};

test('a new driver is certified, carries an order and has its freight paid out', async () => {
  host.login = {...users.newCarrier};
  await openScreen('CyrAuthAllPage');
  await press('去完成', 0);
  await scanIdCard();
  await scanIdCard();
  await press('提交上传');
  await press('去完成');
  await takePhoto();
  await press('提交上传');
  await press('是');
  await press('去完成');
  await uploadTractorPapers();
  await press('提交上传');
  await press('确认提交');
  expect(host.surface('screen').content.title).toBe('司机认证已提交');
  await host.surface('screen').press('去找货');

  // The only vehicle that he has is chosen for him.
  await fromHome(`去抢单 ${ORDER}`);
  screen.getByText('苏E8M207');
  screen.getByText('¥3996.00');
  await press(screen.getByRole('checkbox', {name: '货物安全保障'}));
  await press('我已阅读');
  await press('确认抢单');
  await webPage.say('signContract');
  await wait(600);
  expect(host.sent('oms-app/order/carrier/carrierOrderDelist')).toMatchObject([{orderId: ORDER}]);

  await press('确认发货');
  await choose(`确认发货 ${ORDER}`);
  await type('实际发货吨位', '31.5');
  await press('需要预付');
  await takePhoto();
  await press('添加图片', 1);
  await host.surface('album').choose(2);
  await press('我已阅读');
  await press('确认发货');
  expect(host.sent('oms-app/order/deliver/doConfirmDeliver')).toMatchObject([{orderId: ORDER}]);
  await press('返回');

  await fromHome('钱包');
  // Still empty before unloading, which shows that the amount found later comes from this order.
  screen.getByText('0.00');
  await press('返回');
  await fromHome(`确认卸货 ${ORDER}`);
  // The weight typed when loading comes back here.
  screen.getByText('31.5吨');
  await type('实际卸货总量', '31.5');
  await takePhoto();
  await press('确认卸货');
  expect(host.sent('oms-app/order/receive/doConfirmReceive')).toMatchObject([
    {orderId: ORDER, receiveWeight: '31.5'},
  ]);
  await press('我不兑换');
  await press('完成');

  await fromHome('保障理赔');
  screen.getByText(ORDER);
  await press('返回');
  await fromHome('账单管理');
  screen.getByText(`ZD${ORDER}`);
  await press('确认');
  await press('确定');
  await press('返回');

  await fromHome('钱包');
  // The freight is in the wallet now that the goods are unloaded and the bill is confirmed.
  screen.getByText(FREIGHT);
  await press('提现');
  // Without a card the first press leads to adding one, so 提现 is pressed again afterwards.
  await press('去绑卡');
  await choose('添加工商银行储蓄卡');
  await press('提现');
  await press('全部提现');
  await press('确认提交');
  await press('确认，继续提现');
  await typeCode('135790');
  expect(host.sent('pps-app/passport/deposit/applyDepositConsignorTQ')).toMatchObject([
    {depositMoney: '3996.00'},
  ]);
  await press('完成');
  // The whole amount has left the wallet, and the record below must show the same sum.
  screen.getByText('0.00');
  await press('提现记录');
  screen.getByText(`${FREIGHT}元`);
  // It loads half of the app: that takes a while where much else runs.
}, 180_000);
