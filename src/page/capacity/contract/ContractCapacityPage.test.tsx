/*
 * Drives the contract screens against a simulated back end and host. It checks which lines and
 * buttons a contract shows, the signing flow for drivers and companies, and the application form
 * through to the refreshed list. Replies are set per path before the step that will ask for them,
 * and the tests then look at what was sent, which pages are open and what was toasted.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';

const LIST = 'mms-app/platformContractCapacity/getSignIntentionForUser';
const STATE = 'mms-app/platformContractCapacity/getContractState';
const APPLY = 'mms-app/platformContractCapacity/applyContract';

/**
 * The reply has to be in place before the screen opens, because the list is asked for at once. The
 * fields given are laid over a single contract numbered HT1.
 */
const openContract = async (contract: object) => {
  host.backEnd.reply(LIST, {nowPage: 1, totalPage: 1, rootArray: [{contractNo: 'HT1', ...contract}]});
  await openScreen('ContractCapacityPage');
};

const BUTTONS = ['派车单', '考核单', '收入账单', '签署终止合同', '查看详情', '合同签署'];
const LINES = ['合同编号', '签约意向', '提交时间', '合同状态', '车牌号', '合同开始时间', '合同结束时间'];
/**
 * Keeps the order of the list passed in, not that on screen, so the expected arrays below must
 * follow the order of LINES and BUTTONS.
 */
const shown = (words: string[]) => words.filter(each => screen.queryByText(each));

// Some cases give numbers, such as signType 1, where the page compares with strings like '1'. They
// pass only if the values are turned into strings before the page sees them.
test.each([
  ['an application', {signType: '1'}, ['签约意向', '提交时间'], ['查看详情']],
  [
    'a contract to sign',
    {signType: 1, contractSignStatus: 0},
    ['合同编号', '签约意向', '提交时间'],
    ['合同签署'],
  ],
  ['a signed one', {signType: '1', contractSignStatus: '1'}, ['合同编号', '合同状态'], ['查看详情']],
  ['a VIP application', {signType: '2'}, ['签约意向', '提交时间', '车牌号'], []],
  [
    'a signed VIP contract that is to end',
    {signType: '2', contractSignStatus: 1, terminationContractSignStatus: 0},
    ['合同状态', '车牌号', '合同开始时间', '合同结束时间'],
    ['派车单', '考核单', '收入账单', '签署终止合同'],
  ],
])('%s shows its lines and what can be done', async (_name, contract, lines, buttons) => {
  await openContract(contract);
  expect(shown(LINES)).toEqual(lines);
  expect(shown(BUTTONS)).toEqual(buttons);
  // The badge belongs to VIP contracts alone. String() is needed because the cases mix 1 and '1'.
  expect(shown(['VIP签约运力'])).toHaveLength(String(contract.signType) === '2' ? 1 : 0);
});

describe('signing', () => {
  test('a driver shows his face, and signs today’s page once', async () => {
    await openScreen('ContractCapacityPage');
    await press('合同签署');
    await host.surface('screen').press('识别通过');
    // The contract's time must have been checked with exactly one request for this document,
    // though the flow went on through the face check.
    expect(host.sent('oms-app/carrier/esign/checkContractTime')).toEqual([{documentId: 'D81460052973'}]);
    expect(host.sent('mms-app/getBackAccount/faceRecognitionV2')).toEqual([
      expect.objectContaining({idCardName: '王建军', idCardNo: '32058219880614391X', faceReason: ''}),
    ]);
    const {address} = host.surface('web').content;
    expect(address).toMatch(
      /\/form_h5\/contract\/index\.html\?_t=12#\/contract\/contractedCapacity\?documentId=D81460052973$/,
    );
  });

  test('a company signs with its token, without a face', async () => {
    host.login = {...users.enterprise};
    await openContract({signType: '1', contractSignStatus: '0', contractDocumentId: 'D7'});
    await press('合同签署');
    // No time check is sent for a company, which goes straight to the web page with its token in
    // the address.
    expect(host.sent('oms-app/carrier/esign/checkContractTime')).toEqual([]);
    expect(host.surface('web').content.address).toMatch(
      /\/AMS\/mobile\/customer\/#\/contractSign\/confirmSign\?type=1&documentId=D7&originFrom=app_android&token=\w+$/,
    );
  });

  test('a contract whose time is over, a wrong face and an old host are told of, and nothing is signed', async () => {
    await openScreen('ContractCapacityPage');
    host.backEnd.reply('oms-app/carrier/esign/checkContractTime', refuse('1111', '合同已过签署期限'));
    await press('合同签署');
    screen.getByText('合同已过签署期限');
    await press('确定');

    // Replaces the refusal set above. Otherwise the second attempt would stop at the time check
    // and not reach the face.
    host.backEnd.reply('oms-app/carrier/esign/checkContractTime', {});
    await press('合同签署');
    await host.surface('screen').press('识别失败');
    expect(host.toasts.at(-1)).toBe('人脸识别未通过');

    host.lack('getWebUrl');
    await press('合同签署');
    await host.surface('screen').press('识别通过');
    expect(host.toasts.at(-1)).toBe('当前版本过低，请更新app');
    // Covers the three attempts together, so it must stay at the end.
    expect(host.called('Common.openTencentQianWebView')).toEqual([]);
  });
});

describe('an application', () => {
  // Opens the panel, taps the regions from the largest down and confirms. A choice that ends with
  // '全省' is a whole province.
  const chooseRegion = async (...regions: string[]) => {
    await press('常驻地');
    for (const region of regions) await press(region);
    await press('确认选择');
  };

  beforeEach(() => {
    host.login = {...users.boss};
  });

  test('needs a city, keeps what was entered when it is refused, and goes out once', async () => {
    await openScreen('ContractCapacityAddPage');
    // The number from the login is masked: 13951806637 is shown as 139****6637.
    screen.getByText('139****6637');
    await type('备用手机号', '13800138000');
    await press('确定');
    expect(host.toasts).toEqual(['请选择常驻地']);
    expect(host.sent(APPLY)).toEqual([]);

    await chooseRegion('江苏', '全省');
    await press('确定');
    expect(host.toasts.at(-1)).toBe('请选择常驻地');
    expect(host.sent(APPLY)).toEqual([]);

    // Goes through the panel again after a whole province was chosen, which works because the form
    // doesn't hand such a place back as selected.
    await chooseRegion('江苏', '苏州市', '吴中区');
    host.backEnd.reply(APPLY, refuse('1111', '系统繁忙'));
    await press('确定');
    expect(host.toasts.at(-1)).toBe('系统繁忙');

    host.backEnd.reply(APPLY, {});
    // The answer now takes a second, which leaves time to close the overlay and press again while
    // the request is still out.
    host.faults.late = 1000;
    await press('确定');
    await goBack(); // closes the wait overlay
    await press('确定');
    await wait(1000);
    // Two in all: the refused one and the late one. The press made during the wait adds none.
    expect(host.sent(APPLY)).toHaveLength(2);
    // The area has no field of its own. 吴中区 appears only at the end of residentPlace, while the
    // codes stop at the city.
    expect(host.sent(APPLY)[1]).toEqual({
      provinceCode: '320000',
      provinceName: '江苏省',
      cityCode: '320500',
      cityName: '苏州市',
      mobile: '13951806637',
      backupMobile: '13800138000',
      residentPlace: '江苏省苏州市吴中区',
      operateRealName: '陈国强',
    });
    expect(pages()).toEqual([]);
  });

  // Both first answers leave the button on the page: a plain false, and a failure after which the
  // back end is left to decide.
  test.each([
    ['was asked whether one is there', {isSubmitIntention: false}],
    ['could not tell', refuse('1111', '系统繁忙')],
  ])('cannot be made twice after the back end %s', async (_name, state) => {
    host.backEnd.reply(STATE, state);
    await openScreen('ContractCapacityPage');
    await press('申请成为平台签约运力');
    await chooseRegion('北京', '朝阳区');
    // Set before sending, since the list page asks for the state again as soon as the form comes
    // back with a result.
    host.backEnd.reply(STATE, {isSubmitIntention: true});
    await press('确定');
    expect(pages()).toEqual(['ContractCapacityPage']);
    expect(screen.queryByText('申请成为平台签约运力')).toBeNull();

    await press('查看详情');
    expect(pageData()).toEqual({relationId: '71145'});
    screen.getByText('北京市朝阳区');
    screen.getByText('待审核');
  });

  test('is not for enterprises', async () => {
    host.login = {...users.enterprise};
    await openScreen('ContractCapacityPage');
    expect(screen.queryByText('申请成为平台签约运力')).toBeNull();
  });
});
