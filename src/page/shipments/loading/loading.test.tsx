/*
 * Plays the driver on the pages for the layers of a load, and on the shipment form that asks for
 * them. The tests press and type on the screen, set the server's answers with
 * `host.backEnd.reply`, and read the bodies that went out from `host.sent`. A reply has to be set
 * before the step that asks for it, and a later one for the same path takes the place of the
 * former.
 */
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {host, openScreen, pages, press, screen, type, wait} from '../../../../host/testing/openScreen';

const ORDER = {orderId: '102506120831045'};
const SAVE = 'oms-app/order/deliver/saveBatchNo';

/**
 * Finds the card by its accessibility label, which carries the layer's number, so the layer must
 * have been added before. The second press happens on the page for choosing and leads back.
 */
const choose = async (layer: number, batchNo: string) => {
  await press(`选择第${layer}层批次号`);
  await press(batchNo);
};

test('layers are filled from the bottom, and no batch lies on two of them', async () => {
  const saved = jest.fn();
  await openScreen('ShipmentsLoadingDetailsEditPage', ORDER, saved);
  await press('+ 新增');
  screen.getByText('请先选择第1层的批次号，再点新增');
  await press('确定');

  await choose(1, 'HR2506110001');
  await press('+ 新增');
  await choose(2, 'HR2506110001');
  await press('确定');
  screen.getByText('每一层不能有相同的批次号');
  // The page has a 确定 of its own beneath the dialog, so the last one found is pressed.
  await press(screen.getAllByText('确定').at(-1)!);

  await press('+ 新增');
  await choose(3, 'HR2506110004');
  // The first layer has no 删除, so index 0 belongs to the second. Deleting it moves the third down,
  // which is why HR2506110004 is sent as layer "2".
  await press(screen.getAllByText('删除')[0]);
  await press('确定');
  const [{batchItems}] = host.sent(SAVE) as {batchItems: object[]}[];
  expect(batchItems).toEqual([
    expect.objectContaining({stackLayerNo: '1', batchNo: 'HR2506110001'}),
    expect.objectContaining({stackLayerNo: '2', batchNo: 'HR2506110004'}),
  ]);
  expect(saved).toHaveBeenCalledWith(batchItems);
  expect(pages()).not.toContain('ShipmentsLoadingDetailsEditPage');
});

const STORED = 'oms-app/order/deliver/queryOrderBatchNo';

test('what could not be loaded is not saved over, but loaded by the next press', async () => {
  host.backEnd.reply(STORED, new Failure('-1', '连接失败'));
  await openScreen('ShipmentsLoadingDetailsEditPage', ORDER);
  await press('确定');
  // These layers come without numbers, and the page counts them by place. The next press only
  // loads, as there are no layers yet, and so nothing is sent to be saved.
  host.backEnd.reply(STORED, {rootArray: [{batchNo: 'HR1'}, {batchNo: 'HR2'}]});
  await press('确定');
  expect(host.sent(SAVE)).toEqual([]);
  screen.getByText('HR1');
  await press('删除');
  expect(screen.queryByText('HR2')).toBeNull();
});

test('a refusal says that nothing is stored: the driver begins with an empty layer', async () => {
  // Unlike a `Failure`, a refusal is taken as an answer without layers, so the page can be filled
  // and saved.
  host.backEnd.reply(STORED, refuse('1111', '未查询到批次信息'));
  await openScreen('ShipmentsLoadingDetailsEditPage', ORDER);
  await choose(1, 'HR2506110001');
  await press('确定');
  expect(host.sent(SAVE)).toHaveLength(1);
});

test('layers that may be stored are not asked for anew, however often they fail to load', async () => {
  const goods = {cargoId: 'C1', cargoName: '钢卷', unit: '1', weight: 30, beforeDeliverCargoWeight: 30};
  host.backEnd.reply('oms-app/order/deliver/beforeDeliverCargoQuery', {
    rootArray: [goods],
    showBatchNo: '1',
    chooseBatchNo: '1',
  });
  host.backEnd.reply('oms-app/order/deliver/queryAdvanceInfo', {isAdvance: '0'});
  host.backEnd.reply(STORED, new Failure('-1', '连接失败'));
  await openScreen('ShipmentsPage', ORDER);
  await press('我已阅读');
  // Pressed twice, since a failed load must not be remembered as an empty list. Only the refusal
  // further down counts as one, and then the driver is told to choose.
  for (const _press of [1, 2]) {
    await press('确认发货');
    screen.getByText('连接失败');
    await press('确定');
  }
  host.backEnd.reply(STORED, refuse('1111', '未查询到批次信息'));
  await press('确认发货');
  expect(host.surface('dialog').content.text).toBe('请选择装运明细和装车顺序');
});

test('the search waits for a pause in typing', async () => {
  await openScreen('ShipmentsLoadingSelectBatchNoPage', ORDER);
  await type('搜索批次号（板坯或者钢卷号）', '00');
  // 300 ms is short of the pause of 500 ms, so "00" is never searched for; 600 ms is beyond it.
  // The '' expected below comes from the list's first load.
  await wait(300);
  await type('搜索批次号（板坯或者钢卷号）', ' 0025 ');
  await wait(600);
  const searches = host.sent('oms-app/order/deliver/queryBatchNoPage').map(body => body?.batchNo);
  expect(searches).toEqual(['', '0025']);
});
