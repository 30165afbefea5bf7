/*
 * Opens the contract screens against a faked back end and host, presses their rows, and checks
 * both what is shown and what is passed on. The first test follows the links from the contract to
 * its margin and its breaches, then repeats the opening with a refusal. The later ones open a
 * single screen directly, with the reply set beforehand, because each screen asks for its data as
 * soon as it mounts.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {goBack, host, openScreen, pageData, pages, press, screen} from '../../../../host/testing/openScreen';

const contract = {documentId: 'D7', contractNo: 'PT202411210088', contractVersion: '2'};

test('a contract leads to its parts, and to its text once the back end has confirmed it', async () => {
  await openScreen('ContractDetailsPage', contract);
  await press('查看电子合同');
  // The part after the hash is built by contractPage from its route and the document id, here D7.
  expect(host.surface('web').content).toMatchObject({
    title: '查看电子合同',
    address: expect.stringMatching(/\?_t=12#\/contract\/contractedCapacityDetail\?documentId=D7$/),
  });
  await host.surface('web').close();

  await press('保证金明细');
  // The margin screen alone gets contractVersion, since its request sends it; the breaches below
  // are opened without it.
  expect(pageData()).toEqual(contract);
  await goBack();
  await press('违约金明细');
  expect(pageData()).toEqual({documentId: 'D7', contractNo: 'PT202411210088'});
  await press('第2次违约');
  expect(pageData()).toEqual({
    userId: '102938475601',
    documentId: 'D7',
    defaultId: '5288',
    contractNo: 'PT202411210088',
  });
  screen.getByText('货物未按要求加盖篷布');

  // A refused check leaves hasDocument false, so the row for the text must be missing while the
  // screen itself stays open.
  host.backEnd.reply('oms-app/carrier/esign/querySignedCarrierContractDetail', refuse('1111', '合同不存在'));
  await openScreen('ContractDetailsPage', contract);
  screen.getByText('合同不存在');
  await press('确定');
  expect(screen.queryByText('查看电子合同')).toBeNull();
  expect(pages()).toEqual(['ContractDetailsPage']);
});

test('sums that come with a refusal are shown as they are, and the refusal is told', async () => {
  host.backEnd.reply('ams-app/deposit/queryPlatformDeposit', {
    ...refuse('1111', '保证金未交齐'),
    depositUpperLimitMoney: 2000,
    payedDepositMoney: '1500.5',
  });
  await openScreen('ContractMarginDetailsPage', contract);
  screen.getByText('保证金未交齐');
  await press('确定');
  screen.getByText('2000');
  screen.getByText('1500.5');
  // The screen passes on just the number and version; GetMargin adds both ids from the login.
  expect(host.sent('ams-app/deposit/queryPlatformDeposit')).toEqual([
    {
      customerId: 'C102938475601',
      userId: '102938475601',
      contractNo: 'PT202411210088',
      contractVersion: '2',
    },
  ]);
});

const FIGURES = ['保底运费', '已结算运费', '已完成运费', '进行中运费(预计)', '补偿金额', '券发放状态'];

// The state comes as text or as a number, and both forms have to work.
test.each([
  ['0', ['保底运费', '已结算运费', '进行中运费(预计)'], []],
  [1, ['保底运费', '已完成运费', '补偿金额', '券发放状态'], ['已发放']],
  ['2', ['保底运费'], []],
])('a cycle in state %s unfolds to its figures', async (status, figures, issued) => {
  const cycle = {cycleTime: '2025年5月', status, detail: {minimumGuaranteeFreight: 20000}};
  // Further pages are empty, so the list holds this one cycle.
  host.backEnd.reply('oms-app/signCapacity/cycleList', ({nowPage}) => ({
    rootArray: nowPage === 1 ? [cycle] : [],
  }));
  await openScreen('ContractAchieveDetailsPage', contract);
  await press('展开');
  // Filtering keeps the order of FIGURES, so the expected names must be listed in that order too.
  expect(FIGURES.filter(each => screen.queryByText(each))).toEqual(figures);
  expect(screen.queryAllByText('已发放')).toHaveLength(issued.length);
  screen.getByText('20000');
});

test('a breach can be heard and seen', async () => {
  await openScreen('ContractDetailsOfDefaultPage', {contractNo: 'PT202411210088', defaultId: '5107'});
  await press('调度通话录音1');
  expect(host.surface('viewer').content.address).toMatch(/call-20250314\.mp3$/);
  await host.surface('viewer').close();
  await press('图片1');
  expect(host.surface('viewer').content.pictures).toEqual([expect.stringContaining('loading-dock')]);
});
