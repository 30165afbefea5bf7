/*
 * Opens the claim and safety lists against a simulated back end and checks what the user sees,
 * what is sent and which host surfaces open. The helpers set the reply for one row before the
 * screen is opened, as the lists load from it. Later replies can be swapped while a screen is
 * open, which is how a claim changes behind the user's back.
 */
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {host, openScreen, pages, pictures, press, screen} from '../../../../host/testing/openScreen';

const CLAIMS = 'ams-app/policyAccident/queryApplyList';
const ORDERS = 'ams-app/policyAccident/queryApplyAvailableList';
const CANCEL = 'ams-app/policyAccident/cancelApply';

/**
 * A request with the flag "2" gets an empty list and any other gets the row, so a claim appears
 * under one claim tab only.
 */
const onlyRow = (path: string, row: object) =>
  host.backEnd.reply(path, ({tabFlag}) => ({
    nowPage: 1,
    totalPage: 1,
    rootArray: tabFlag === '2' ? [] : [row],
  }));

/**
 * The fields of the given claim come last and so override the defaults. The id is a number on
 * purpose: a later test checks that it is sent back as one.
 */
const openClaim = async (claim: object) => {
  onlyRow(CLAIMS, {id: 730041, policyProductType: '1', orderId: '1', ...claim});
  await openScreen('ApplyProtectionMainPage');
  await press('已申请');
};

/**
 * The result keeps the order of the given words, not their order on the screen.
 */
const shown = (words: string[]) => words.filter(each => screen.queryByText(each));

describe('an order with running protection', () => {
  // The set "5" has two goods names at hand, and the cargo one is shown. The empty set shows
  // neither.
  test.each([
    ['1', '螺纹钢', ['货物保障服务']],
    ['2', undefined, ['人身安全保障服务']],
    ['4', '瓷砖', ['运费保障服务']],
    ['5', '螺纹钢', ['货物保障服务', '运费保障服务']],
    ['', undefined, []],
  ])('of the set "%s" names its goods and services', async (productType, goods, services) => {
    host.backEnd.reply(CLAIMS, {rootArray: []});
    onlyRow(ORDERS, {
      productType,
      cargoInsurance: {cargoName: '螺纹钢'},
      freightInsurance: {cargoName: '瓷砖'},
    });
    await openScreen('ApplyProtectionMainPage');
    expect(shown(['螺纹钢', '瓷砖'])).toEqual(goods ? [goods] : []);
    expect(shown(['货物保障服务', '人身安全保障服务', '运费保障服务'])).toEqual(services);
    // None of these orders carries an availableFlag, so no row may offer a claim.
    expect(shown(['申请理赔'])).toEqual([]);
  });

  test('takes claims from 8 to 17 o’clock; at other times the hotline is named', async () => {
    host.backEnd.reply(CLAIMS, {rootArray: []});
    onlyRow(ORDERS, {orderId: '7', productType: '4', freightInsurance: {availableFlag: 1}});
    await openScreen('ApplyProtectionMainPage');
    // The clock moves only after the screen is open, which proves that the hours are checked at
    // the press. 17:00 is the first minute outside them.
    jest.setSystemTime(new Date(2025, 5, 12, 17, 0));
    await press('申请理赔');
    screen.getByText('非常抱歉，非工作时间请联系');
    await press('我知道了');
    expect(pages()).toEqual(['ApplyProtectionMainPage']);
  });
});

describe('a filed claim', () => {
  const BUTTONS = ['理赔金额确认', '修改', '取消', '补充资料', '查看详情'];

  // The second row sends numbers, which must match the text constants all the same. The last two
  // show that a handled or cancelled claim can only be looked at, even with the supply flag set.
  test.each([
    [{state: '1'}, 'to_handle', ['修改', '取消', '查看详情']],
    [{state: 1, carrierSupplyState: 1}, 'to_handle', ['修改', '取消', '补充资料', '查看详情']],
    [{state: '2', showConfirmBtnFlag: '1'}, 'handling', ['理赔金额确认', '查看详情']],
    [{state: '2', policyProductType: '2'}, 'reported', ['查看详情']],
    [{state: '3', carrierSupplyState: '1'}, 'handled', ['查看详情']],
    [{state: '4'}, 'cancel', ['查看详情']],
  ])('%j shows how far it is and what can be done', async (claim, badge, buttons) => {
    await openClaim(claim);
    expect(pictures()).toContain(`apply_protection_${badge}`);
    expect(shown(BUTTONS)).toEqual(buttons);
  });

  test('is cancelled once, after a question, and moves to the finished ones', async () => {
    await openScreen('ApplyProtectionMainPage');
    await press('已申请');
    await press('取消', 0);
    await press('放弃操作');
    // Backing out of the question must send nothing.
    expect(host.sent(CANCEL)).toEqual([]);
    await press('取消', 0);
    await press('确定');
    expect(host.sent(CANCEL)).toEqual([{id: '730041', productType: '1'}]);
    // Nobody reloads by hand here: the event after the cancellation makes the lists load anew, and
    // the claim leaves this tab for the finished ones.
    expect(screen.queryByText('102506111994499')).toBeNull();
    await press('已完成');
    screen.getByText('102506111994499');
  });

  test('that was taken meanwhile is shown as it stands now', async () => {
    await openClaim({state: '1'});
    // The card on the screen still says "1" while the service already refuses and has "2" in
    // store. Only a reload after the refusal can bring the new state to the card.
    host.backEnd.reply(CANCEL, refuse('1111', '该申请已被处理'));
    onlyRow(CLAIMS, {id: 730041, policyProductType: '1', state: '2'});
    await press('取消');
    await press('确定');
    expect(host.surface('dialog').content.text).toBe('该申请已被处理');
    await press('确定');
    // State "2" without flags leaves just the details, so the buttons to change and cancel are
    // gone.
    expect(shown(BUTTONS)).toEqual(['查看详情']);
    // As the service has sent it.
    expect(host.sent(CANCEL)).toEqual([{id: 730041, productType: '1'}]);
  });
});

describe('the amount of a claim', () => {
  const open = () => openClaim({state: '2', showConfirmBtnFlag: '1', documentId: 'D7'});
  const STATE = 'mms-app/member/queryMemberSilentSignState';

  test('is signed for by a driver who may sign', async () => {
    await open();
    await press('理赔金额确认');
    // The right to sign is asked for the logged-in user, not for anyone named in the claim.
    expect(host.sent(STATE)).toEqual([{userId: users.carrier.userId}]);
    expect(host.surface('web').content.address).toMatch(
      /[^/]\/form_h5\/contract\/index\.html\?_t=\d{13}#\/contract\/contractedCapacity\?documentId=D7&appContract=1$/,
    );
  });

  test('is not for a driver without that right', async () => {
    host.backEnd.reply(STATE, {silentSignState: '1'});
    await open();
    await press('理赔金额确认');
    screen.getByText('当前用户无合同签署权限，可在【个人中心】申请电签授权');
    // The refusal comes before any web page is opened.
    expect(host.called('Common.openX5WebViewNoTitle')).toEqual([]);
  });

  test('is signed for by a company with its token, and without one it is told why not', async () => {
    host.login = {...users.enterprise};
    await open();
    await press('理赔金额确认');
    // A company skips the question about the silent sign state.
    expect(host.sent(STATE)).toEqual([]);
    expect(host.surface('web').content.address).toMatch(
      /confirmSign\?type=1&documentId=D7&originFrom=app_android&token=\w+&userType=3$/,
    );
    // Forgets the page opened above. The token request then goes wrong in two ways: a failure
    // shows as a toast, and a reply without a token shows its own message.
    host.surfaces.length = 0;
    host.backEnd.reply('mms-app/mms/login/getTempToken', new Failure('500', '登录已过期'));
    await press('理赔金额确认');
    expect(host.toasts).toEqual(['登录已过期']);
    host.backEnd.reply('mms-app/mms/login/getTempToken', {resultMsg: '企业尚未认证'});
    await press('理赔金额确认');
    screen.getByText('企业尚未认证');
  });
});

// The last column counts the dashes. The bought service lacks its number and two of the sums,
// which makes 3. The others hide all 7 values that depend on the purchase, including the number
// and the fee that were sent.
test.each([
  [{status: '2', policyStatus: '1', realGuaranteeFee: 3, accidentalDeathInsuranceAmount: 10.5}, 'ok', 3],
  [{status: '4', policyNo: 'RS1', realGuaranteeFee: 3}, 'tb', 7],
  [{status: '1', policyNo: 'RS1'}, undefined, 7],
])('the bought service %j shows what it covers', async (service, badge, missing) => {
  onlyRow('ams-app/security/personalSafetyQueryList', {orderId: '7', plateNumber: '苏E7K931', ...service});
  await openScreen('PersonalSafetyPage');
  expect(pictures()).toContain(badge ? `icon_personal_safety_${badge}` : 'base_back_black');
  expect(screen.queryAllByText('-')).toHaveLength(missing);
  expect(shown(['3元', '10.5万元', '保障中'])).toHaveLength(service.status === '2' ? 3 : 0);
});
