/*
 * Plays the driver screens through the test host as a user would: open a page by name, type and
 * press by the visible words, then compare toasts, sent requests and open pages. An answer given
 * to `host.backEnd.reply` stands for its path until another replaces it, so it has to be set
 * before the press that asks for it. Where a test sets none, the host's own story data answers,
 * which is where names such as 王建军 come from. Many cases put `late` answers or rejected promises
 * between two presses, to check what the user may change while a request is under way.
 */
import {act, fireEvent} from '@testing-library/react-native';
import {refuse} from '../../../host/backEnd/reply';
import {users} from '../../../host/backEnd/story/people';
import {goBack, host, openScreen, pages, press, screen, type, wait} from '../../../host/testing/openScreen';
import {late} from '../../../host/testing/late';

const LIST = 'mms-core-app/driver/queryDriverList';
const CONTRACT = 'mms-app/member/queryEmploymentContractInfo';

/**
 * Fills the form, ticks both consents and confirms. The last press already sends requests, so a
 * test has to set its answers before it calls this. Both boxes are ticked afterwards: one more
 * press on either takes that consent back.
 */
const addDriver = async (mobile: string) => {
  await openScreen('DriverAddActivity', {}, () => {});
  await type('姓名', '李志明');
  await type('身份证号', '411423198509232710');
  await type('手机号码', mobile);
  await press('同意生成电子合同');
  await press('已阅读');
  await press('确认添加');
};

describe('a vehicle owner', () => {
  beforeEach(() => {
    // A copy, so that a change to the login in a test doesn't reach the shared person.
    host.login = {...users.boss};
  });

  test('employs a driver once, also when the contract behind it is refused at first', async () => {
    const ADD = 'mms-core-app/driver/addCteRelation';
    host.backEnd.reply(CONTRACT, refuse('1111', '合同服务繁忙'));
    // Seven digits are too short for a mobile number, so the form stops at its own check.
    await addDriver('1503706');
    expect(host.toasts.at(-1)).toBe('请输入正确的手机号码!');

    await type('手机号码', '15037062418');
    await press('确认添加');
    // By now the driver has been added and only the contract query was refused. The later presses
    // must go on from there instead of adding him again.
    expect(host.toasts.at(-1)).toBe('合同服务繁忙');
    host.backEnd.reply(CONTRACT, {employmentContractState: '0'});
    // The helper had ticked this box, so this press clears it and the next confirmation is
    // stopped. The press after that ticks it again.
    await press('同意生成电子合同');
    await press('确认添加');
    expect(host.toasts.at(-1)).toMatch(/^不同意生成电子合同/);
    await press('同意生成电子合同');
    // Changed after the driver was added, so the new name can no longer be sent. The toast has to
    // say so, and the request below still holds the first name.
    await type('姓名', '李志民');
    await press('确认添加');
    expect(host.toasts.at(-1)).toBe('提交成功，之后修改的内容未提交');
    // `toEqual` on the whole array proves that there was exactly one request, while
    // `objectContaining` leaves its other fields open.
    expect(host.sent(ADD)).toEqual([
      expect.objectContaining({
        carrierName: '李志明',
        carrierMobile: '15037062418',
        idCardNo: '411423198509232710',
      }),
    ]);
    expect(pages()).not.toContain('DriverAddActivity');
  });

  test('hears that a correction which he made while the driver was being added was not submitted', async () => {
    host.backEnd.reply(CONTRACT, {employmentContractState: '0'});
    host.backEnd.reply('mms-core-app/driver/addCteRelation', late({relationId: 'R1'}));
    await addDriver('15037062418');
    // The form stays open and can be edited, although the request is still on its way.
    await goBack(); // closes the wait overlay
    await type('姓名', '李志民');
    // Long enough for the late answer to arrive.
    await wait(3000);
    expect(host.toasts).toEqual(['提交成功，之后修改的内容未提交']);
  });

  test('employs a second driver from the same form, while the first one’s contract is being signed', async () => {
    // With this state a screen for the contract opens over the form, and with "0" in the tests
    // above none is needed.
    host.backEnd.reply(CONTRACT, {employmentContractState: '1'});
    await addDriver('15037062418');
    await host.surface('screen').close();

    await type('姓名', '赵海涛');
    await type('身份证号', '411423198805112735');
    await type('手机号码', '15037062419');
    await press('确认添加');
    // `toMatchObject` also compares the length of an array, so each driver was sent once, in this
    // order.
    expect(host.sent('mms-core-app/driver/addCteRelation')).toMatchObject([
      {carrierName: '李志明'},
      {carrierName: '赵海涛'},
    ]);
  });

  test('employs nobody whom he has not seen, and nobody once he takes his consent back', async () => {
    const AGREE = 'mms-core-app/driver/agreeCarrierRelation';
    const DETAIL = 'mms-core-app/driver/queryCarrierBossDriverDetail';
    // The page opens without the driver's details, so the user can't know yet whom he would agree
    // to.
    host.backEnd.reply(DETAIL, () => Promise.reject(new Error('no network')));
    await openScreen('DriverEmploymentConfrimActivity', {relationId: 'R1', fromActivity: '1'}, () => {});
    await press('同意生成电子合同');
    await press('已阅读');
    await press('同意关联');
    host.backEnd.reply(DETAIL, {carrierName: '李志明'});
    // This press only fetches the details again and shows them. Agreeing takes a further press,
    // now that the name can be read.
    await press('同意关联');
    screen.getByText('李志明');
    expect(host.sent(AGREE)).toEqual([]);

    host.backEnd.reply(CONTRACT, late({employmentContractState: '0'}));
    await press('同意关联');
    await goBack();
    // Clears the consent while the contract query is still unanswered. The late answer must not
    // lead to an agreement.
    await press('同意生成电子合同');
    await press('同意关联');
    expect(host.toasts.at(-1)).toBe('请勾选同意生成电子合同！');
    await wait(3000);
    await press('同意生成电子合同');
    await press('同意关联');
    await goBack();
    // No press on the button follows this one, so the toast below can only come from a check that
    // is made again when the late answer arrives.
    await press('已阅读');
    await wait(3000);
    expect(host.toasts.at(-1)).toBe('请勾选《合同须知》！');
    expect(host.sent(AGREE)).toEqual([]);
  });

  // The first column only fills the title. `fromActivity` decides whether the button sends a
  // refusal: "1" gives one request, "0" gives none, and in both cases one page is left.
  test.each([
    ['refuses a driver who waits for his yes', '1', 1],
    ['refuses no driver whom he only looks at', '0', 0],
  ])('%s', async (_name, fromActivity, refused) => {
    await openScreen('DriverEmploymentConfrimActivity', {relationId: '7700815', fromActivity}, () => {});
    await press('拒绝关联');
    expect(host.sent('mms-core-app/driver/rejectRelation')).toHaveLength(refused);
    expect(pages()).toHaveLength(1);
  });

  test('gets his vehicles to choose from once the network is back', async () => {
    const VEHICLES = 'mms-app/vehicle/querySpecialCteVehicleList';
    host.backEnd.reply(VEHICLES, () => Promise.reject(new Error('no network')));
    await openScreen('DriverAddActivity');
    host.backEnd.reply(VEHICLES, {rootArray: [{vehicleId: 'V1', plateNumber: '苏A00001'}]});
    // Nothing is pressed here: the form has to ask again by itself within these two seconds.
    await wait(2000);
    screen.getByText('苏A00001');
  });

  // Both buttons first ask for the state of the silent signature. If that answer comes after the
  // user has opened a driver, it must not lead him to another page.
  test.each(['同意', '添加'])(
    'stays with the driver whom he has opened since he pressed "%s"',
    async button => {
      await openScreen('DriverManagementActivity');
      await press('待确认雇佣');
      host.backEnd.reply('mms-app/member/queryMemberSilentSignState', late({silentSignState: '0'}));
      await press(button);
      // `queryByText` gives null where `getByText` would throw, so the same steps serve a button
      // with this notice and one without it.
      if (screen.queryByText('我知道了')) await press('我知道了');
      await goBack(); // closes the wait overlay
      await press('已通过');
      await press('王建军');
      await wait(3000);
      expect(pages()).toEqual(['DriverManagementActivity', 'DriverDetailsActivity']);
    },
  );

  // Guards the order of the buttons: the first word of each pair has to stand on the left, where a
  // tap does no harm.
  test.each([
    ['待确认雇佣', ['同意', '拒绝']],
    ['司机拒绝', ['重新申请', '删除']],
  ])('loses no driver by the left button under %s', async (tab, buttons) => {
    const driver = {relationId: 'R1', carrierId: '66', carrierName: '李志明'};
    host.backEnd.reply('mms-core-app/driver/queryCarrierBossDriverList', {rootArray: [driver]});
    await openScreen('DriverManagementActivity');
    await press(tab);
    // Anchored at both ends, so that longer texts holding one of the words don't count. For the
    // first row the pattern is ^(同意|拒绝)$, and the matches come in the order in which they are
    // drawn.
    const words = screen.getAllByText(new RegExp(`^(${buttons.join('|')})$`));
    expect(words.map(({props}) => props.children)).toEqual(buttons);
  });

  test('sees how many drivers wait for him, also after he has refused one', async () => {
    await openScreen('DriverManagementActivity');
    // The "1" is the number of waiting drivers. It is gone once nobody waits, instead of turning
    // into a zero.
    screen.getByText('1');
    await press('待确认雇佣');
    await press('拒绝');
    expect(screen.queryByText('1')).toBeNull();
  });

  test('does not refuse the next driver by tapping on until the first one is gone', async () => {
    const REJECT = 'mms-core-app/driver/rejectRelation';
    const drivers = ['R1', 'R2'].map(relationId => ({relationId, carrierName: relationId}));
    // A driver stays in the list until a refusal with his id has been sent, so the list shrinks as
    // a real one would.
    const isThere = ({relationId}: {relationId: string}) =>
      !JSON.stringify(host.sent(REJECT)).includes(relationId);
    // A function is run for each request, whereas a fixed object would go on showing the refused
    // driver.
    host.backEnd.reply('mms-core-app/driver/queryCarrierBossDriverList', () => ({
      rootArray: drivers.filter(isThere),
    }));
    await openScreen('DriverManagementActivity');
    await press('待确认雇佣');
    await press('拒绝', 0);
    expect(screen.queryByText('R1')).toBeNull();
    // R2 has just moved up to where R1 was, so a quick second tap would hit his button. It must
    // have no effect.
    await press('拒绝');
    screen.getByText('R2');
    // After half a second the button counts again, and the next press refuses R2.
    await wait(500);
    await press('拒绝');
    expect(host.sent(REJECT)).toMatchObject(drivers.map(({relationId}) => ({relationId})));
  });

  test('releases a driver only after a yes, and the list follows', async () => {
    await openScreen('DriverManagementActivity');
    screen.getByText('王建军');
    await press('解除司机', 0);
    // Leaves the question without a yes, so nothing may be sent.
    await goBack();
    expect(host.sent('mms-core-app/driver/releaseCteRelation')).toEqual([]);
    await press('解除司机', 0);
    await press('确认');
    expect(host.sent('mms-core-app/driver/releaseCteRelation')).toHaveLength(1);
    expect(screen.queryByText('王建军')).toBeNull();
  });

  test('is not asked again about a driver whose release is on its way', async () => {
    // This promise never settles, which keeps the release under way to the end of the test.
    host.backEnd.reply('mms-core-app/driver/releaseCteRelation', () => new Promise(() => {}));
    await openScreen('DriverManagementActivity');
    await press('解除司机', 0);
    await press('确认');
    await goBack(); // closes the wait overlay
    await press('解除司机', 0);
    // The second press must not ask again; it only gets the toast that the first one is still
    // being handled.
    expect(screen.queryByText('确定和该承运人解除绑定吗?')).toBeNull();
    expect(host.toasts).toEqual([expect.stringContaining('还在处理中')]);
  });
});

describe('a driver links the owner for whom he drives', () => {
  const LINK = 'mms-app/mms/login/addCarrierBossRelation';
  const FACE = 'mms-app/relation/faceRecognitionForRelation';
  // With flag "2" the link goes to `LINK` and a face check follows. The test after this group uses
  // flag "1", where an ID number is typed and another path is called.
  const owner = {name: '陈国强', mobile: users.boss.mobile, flag: '2'};

  test('with his consent and his face; a further press goes on where he stopped', async () => {
    await openScreen('RegisterAddCarOwnerActivity', owner);
    await press('确认添加');
    // Declining the statement ends the attempt before anything is sent.
    await press('不同意');
    expect(host.sent(LINK)).toEqual([]);

    await press('同意生成电子合同');
    await press('已阅读');
    await press('确认添加');
    await press('我已充分理解并同意');
    host.backEnd.reply(FACE, refuse('1111', '人脸识别未通过'));
    await host.surface('screen').press('识别失败');
    // A function, because it is read twice: it looks up the latest call that opened a native page
    // each time.
    const opened = () => JSON.stringify(host.called('Common.SkipRouter').at(-1));
    expect(opened()).toContain('AddBossFaceFailActivity');
    host.backEnd.reply(FACE, {});
    // The consent counts again on a repeated attempt: without it, even a driver who is already
    // linked gets no further.
    await press('同意生成电子合同');
    await press('确认添加');
    expect(host.toasts.at(-1)).toMatch(/^请点击《同意生成电子合同》/);
    await press('同意生成电子合同');
    await press('确认添加');
    await host.surface('screen').press('识别通过');
    // One link in spite of several confirmations, but two face requests: the refused one and the
    // one that passed.
    expect(host.sent(LINK)).toHaveLength(1);
    expect(host.sent(FACE)).toHaveLength(2);
    expect(opened()).toContain('RegisterAddCarSuccessActivity');

    // Back from there, he is not asked for his face again.
    await host.surface('screen').close();
    await press('确认添加');
    expect(host.surface('screen').content.title).toBe('注册成功');
    expect(host.sent(FACE)).toHaveLength(2);
  });
});

test('a driver who corrects the number of an owner whom he has already linked hears that it was not submitted', async () => {
  const LINK = 'mms-app/mms/login/addCarrierBossRelationNew';
  await openScreen('RegisterAddCarOwnerActivity', {name: '陈国强', mobile: users.boss.mobile, flag: '1'});
  await type('身份证号', '320582197001011234');
  await press('同意生成电子合同');
  await press('已阅读');
  await press('确认添加');
  await press('我已充分理解并同意');
  await host.surface('screen').close();
  // No toast so far, so the one expected below comes from the changed ID number alone.
  expect(host.toasts).toEqual([]);
  await type('身份证号', '320582197001011235');
  await press('确认添加');
  expect(host.toasts).toEqual(['车老板已关联，之后修改的身份证号未提交']);
  expect(host.sent(LINK)).toHaveLength(1);
});

describe('an enterprise', () => {
  beforeEach(() => {
    host.login = {...users.enterprise};
  });

  test('finds its new driver in the list, and is told how to reach one who is not registered', async () => {
    const ADD = 'mms-core-app/driver/operateDriver';
    // This code alone opens the dialog for a driver who is not registered. The next refusal has
    // another code and an empty message, so it ends in a general toast.
    host.backEnd.reply(ADD, refuse('MC400067', '该司机未注册'));
    await openScreen('EnterPriseAddDriverActivity', {}, () => {});
    await type('司机姓名', '刘洋');
    // The blanks around the number have to be gone in the request below.
    await type('联系电话', ' 15175038264 ');
    await press('确认添加');
    screen.getByText('司机添加失败');
    await press('我知道了');
    host.backEnd.reply(ADD, refuse('1111', ''));
    await press('确认添加');
    expect(host.toasts.at(-1)).toBe('操作失败，请稍后重试！');
    host.backEnd.reply(ADD, {});
    await press('确认添加');
    expect(host.sent(ADD).at(-1)).toMatchObject({
      operateType: '1',
      driverName: '刘洋',
      driverMobile: '15175038264',
      ownerUserId: users.enterprise.userId,
    });
    expect(pages()).not.toContain('EnterPriseAddDriverActivity');
  });

  // The form is closed when the answer comes, so a toast is the only way left to tell the user.
  test('that leaves the form before the answer hears that its driver was added', async () => {
    host.backEnd.reply('mms-core-app/driver/operateDriver', late({}));
    await openScreen('EnterPriseAddDriverActivity', {}, () => {});
    await type('司机姓名', '刘洋');
    await type('联系电话', '15175038264');
    await press('确认添加');
    await goBack(); // closes the wait overlay
    await goBack();
    await wait(3000);
    expect(host.toasts).toEqual(['操作成功']);
  });

  test('hears that a driver has been removed, where his list tells so', async () => {
    await openScreen('CysDriverManagementPage');
    await press('删除', 0);
    await press('确定');
    expect(host.toasts).toEqual(['取消申请成功']);
  });

  test('sees whether a driver may pick orders as the back end has it, also when no answer came', async () => {
    // The back end carries out the switch, as the new list shows, but its answer gets lost. The
    // page can't tell this from a failure and has to load the list to find out.
    host.backEnd.reply('mms-app/driver/updateAllowAgentPickOrder', ({driverUserId: userId}) => {
      host.backEnd.reply(LIST, {
        rootArray: [{id: '1', userId, driverName: '王建军', allowAgentPickOrder: 0}],
      });
      throw new Error('no network');
    });
    await openScreen('DriverManagerEnterpriseSearchActivity');
    const pick = () => screen.getByLabelText('王建军代摘单');
    expect(pick().props.on).toBe(true);
    await act(async () => fireEvent(pick(), 'valueChange', false));
    // The list has loaded anew.
    expect(pick().props.on).toBe(false);
  });

  // The same driver has userType "2" and memberType "1". The first page goes by userType and shows
  // the higher level, the second by memberType and shows the lower one.
  test.each([
    ['DriverManagerEnterpriseSearchActivity', '高级会员'],
    ['CysDriverManagementPage', '初级会员'],
  ])('%s: a driver’s level', async (page, level) => {
    host.backEnd.reply(LIST, {rootArray: [{id: '1', userId: '2', userType: '2', memberType: '1'}]});
    await openScreen(page);
    screen.getByText(level);
  });

  test('hears of a contact without a number, and what was typed stays', async () => {
    await openScreen('EnterPriseAddDriverActivity');
    await type('司机姓名', '刘洋');
    const contact = JSON.stringify([{name: {fullName: '周海燕'}, phoneNumbers: []}]);
    // Holds for one call only. The contact has a name but no number, so neither field may be
    // filled from it.
    jest.spyOn(host.module, 'transferNativeMethod').mockResolvedValueOnce(contact);
    await press('通讯录');
    expect(host.toasts).toEqual(['该联系人缺少姓名或手机号，请手动输入']);
    screen.getByDisplayValue('刘洋');
  });

  // Off is sent and takes three seconds; on is pressed meanwhile and goes back to off at once. The
  // refusal then undoes the first switch, so the driver ends as he began, switched on.
  test('switches a driver’s picks twice in a hurry: the refusal of the first one counts', async () => {
    host.backEnd.reply('mms-app/driver/updateAllowAgentPickOrder', async () => {
      await new Promise(resolve => setTimeout(resolve, 3000));
      return refuse('1111', '暂不支持设置');
    });
    await openScreen('DriverManagerEnterpriseSearchActivity');
    const pick = () => screen.getByLabelText('王建军代摘单');
    await act(async () => fireEvent(pick(), 'valueChange', false));
    await act(async () => fireEvent(pick(), 'valueChange', true));
    await wait(3000);
    expect(host.toasts.at(-1)).toBe('暂不支持设置');
    expect(pick().props.on).toBe(true);
  });

  test('removes a driver after a yes', async () => {
    await openScreen('DriverManagerEnterpriseSearchActivity');
    await press('删除', 0);
    await press('确定');
    // 880 is the id of the story's first driver, the one whose button was pressed.
    expect(host.sent('mms-core-app/driver/operateDriver')).toEqual([
      expect.objectContaining({operateType: '2', driverIds: '880'}),
    ]);
    expect(screen.queryByText('王建军')).toBeNull();
  });
});
