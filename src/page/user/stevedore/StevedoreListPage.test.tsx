/*
 * Walks through the fee claims as a driver would, pressing and typing by the visible texts, and
 * then checks the requests sent, the open pages and what is on the screen. The simulated host
 * keeps the claims, so one that is sent in a test turns up in the list afterwards.
 */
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

/**
 * The digit in the pattern skips sections whose waybill number is empty.
 */
const cards = () =>
  screen.getAllByText(/^运单号：\d/).map(({children}) => String(children[0]).replace('运单号：', ''));

test('a driver claims a fee and finds it in his list', async () => {
  await openScreen('StevedoreListPage');
  expect(cards()).toHaveLength(3);
  await press('添加');
  await press('请输入货运单号');
  await press('102506120831045');
  await type('请输入', '260');
  await press('添加图片');
  await host.surface('album').choose(1);
  await type('请输入备注内容', '叉车两车次');
  await press('确认提交');
  expect(host.sent('oms-app/order/loadpay/carrierAddLoadPay')).toEqual([
    {
      orderId: '102506120831045',
      detailId: '',
      pictureUrlJsonArray: [expect.stringContaining('IMG_20250612_0832.jpg')],
      remark: '叉车两车次',
      money: '260',
    },
  ]);
  expect(pages()).toEqual(['StevedoreListPage', 'StevedoreSuccessPage']);

  await press('我知道了');
  expect(cards()[0]).toBe('102506120831045');
});

test('a corrected claim cannot be corrected again, not even when the answer was lost', async () => {
  await openScreen('StevedoreListPage');
  await press('修改');
  const save = host.module.httpReuest;
  // The stub restores the real function first, so a single request is hit. That request still goes
  // through before the error is thrown: the claim is corrected although the page sees a timeout.
  host.module.httpReuest = async (...exchange) => {
    host.module.httpReuest = save;
    await save(...exchange);
    throw new Error('timeout');
  };
  await press('确认提交');
  await press('确定');
  await goBack();
  expect(screen.queryByText('修改')).toBeNull();
});

test('a rejected claim shows why, and is the only one to be corrected', async () => {
  await openScreen('StevedoreListPage');
  await press('修改');
  expect(pageData()).toMatchObject({type: '3', detailId: '20250612083104501'});
  await press('返回');

  await press(screen.getAllByText('查看详情')[0]);
  await press('图片2');
  expect(host.surface('viewer').content.pictures).toEqual([expect.stringContaining('loading-dock')]);
  await host.surface('viewer').close();

  await press('查看审核记录');
  // Both audits belong to the same waybill, hence the same number twice.
  expect(cards()).toEqual(['102506100914027', '102506100914027']);
  screen.getByText('收据金额看不清，请重新拍照上传');
});

test('a claim that did not load has no audits to show', async () => {
  // The claim fails to load, so after the dialog is closed there is no orderId to open the audits
  // with.
  await openScreen('StevedoreDetailPage', {detailId: '1'});
  await press('确定');
  await press('查看审核记录');
  screen.getByText('运单号为空');
  expect(pages()).toEqual(['StevedoreDetailPage']);
});
