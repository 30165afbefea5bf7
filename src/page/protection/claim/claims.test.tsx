/*
 * Drives the claim pages against a simulated service and checks what they send, which messages
 * show and which pages stay open. The tests act through press and type, swap answers with
 * host.backEnd.reply and read the requests to a path from host.sent. Where order matters, an
 * answer is held back as a promise and released after the user has done something else. The
 * present moment is 2025-06-12 08:30:00, which is what chooseNow picks.
 */
import {Failure, refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {photo} from '../../../../host/backEnd/story/photos';
import {takePhoto, uploadSlowly} from '../../../../host/testing/photos';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pages,
  picture,
  pictures,
  press,
  screen,
  tap,
  type,
  wait,
} from '../../../../host/testing/openScreen';

const SERVICE = 'ams-app/policyAccident/';
const DETAIL = `${SERVICE}queryApplyDetail`;
const FILE = `${SERVICE}submitMultiInsuranceAccident`;
const order = {item: {orderId: '102506120831045'}};
/**
 * The parameters with which a page for an existing claim opens; the product decides which request
 * it sends.
 */
const claim = (id: string, policyProductType: string) => ({item: {id, policyProductType}});

/** Takes the wheels as they stand: at this moment, when no time was chosen before. */
const chooseNow = async (label: string) => {
  await press(label);
  await press('确定');
};

/**
 * Leaves out the place because the page takes it from the position of the phone. Confirming the
 * picker untouched chooses the first kind, code 1.
 */
const fill = async () => {
  await press('申请类型');
  await press('确定');
  await chooseNow('出险时间');
  await takePhoto();
};

describe('a claim for cargo and freight', () => {
  test('asks for what is missing, at its place, and goes out once', async () => {
    host.backEnd.story.protect(order.item.orderId, 'cargo');
    host.backEnd.story.protect(order.item.orderId, 'freight');
    await openScreen('ApplyGoodInsurancePage', order, () => {});
    // Clears the place that came from the position of the phone; otherwise the form would never
    // ask for it.
    await type('出险地点', '');
    // Each press names only the first gap. Filling one at a time shows the order: kind, time,
    // place, photo.
    await press('保存');
    screen.getByText('请选择申请类型');
    await press('申请类型');
    await press('确定');
    await press('保存');
    screen.getByText('请选择出险时间');
    await chooseNow('出险时间');
    await press('保存');
    screen.getByText('请填写出险地点');
    await type('出险地点', '全椒服务区');
    await press('保存');
    screen.getByText('请上传现场照片');
    expect(host.sent(FILE)).toEqual([]);

    // Chosen anew, a protection stands behind the other.
    await press('货物保障服务');
    // With cargo as 1 and freight as 3, the first press leaves [3] and the second appends 1, hence
    // [3, 1] below.
    await press('货物保障服务');
    await takePhoto();
    await press('保存');
    // Serves for both fileName and filePath, which carry the uploaded address, while fileUrl stays
    // empty.
    const url = expect.stringContaining('IMG_20250612');
    expect(host.sent(FILE)).toEqual([
      {
        orderId: '102506120831045',
        applyType: 1,
        insuranceTypes: [3, 1],
        applyName: '王建军',
        applyMobile: '13862471905',
        applyMobileBackup: '',
        occurrenceTime: '2025-06-12 08:30:00',
        occurrencePlace: '全椒服务区',
        imageList: [{fileName: url, fileUrl: '', filePath: url}],
        videoList: [],
      },
    ]);
    expect(host.toasts.at(-1)).toBe('申请已提交，工作人员将尽快与您联系');
    expect(pages()).not.toContain('ApplyGoodInsurancePage');
  });

  test('goes out once, also after the wait overlay was tapped away, and keeps all when it is refused', async () => {
    await openScreen('ApplyGoodInsurancePage', order);
    await fill();
    // Replaced by the resolver of the held answer as soon as the request goes out, so the test
    // decides when the service replies.
    let answer = (_reply: Record<string, unknown>) => {};
    host.backEnd.reply(FILE, () => new Promise(resolve => (answer = resolve)));
    await press('保存');
    expect(isWaiting()).toBe(true);
    // Closes the overlay only; the request is still under way, and the next press must not send a
    // second one.
    await goBack();
    await press('保存');
    expect(host.sent(FILE)).toHaveLength(1);
    await host.perform(() => answer(refuse('1111', '出险时间已超过理赔期限')));
    expect(host.toasts.at(-1)).toBe('出险时间已超过理赔期限');

    // After a timeout nobody knows whether the claim was stored. A dialog therefore asks to look
    // at the records first, where a refusal gets by with a toast.
    host.backEnd.reply(FILE, new Failure('504', 'timeout'));
    await press('保存');
    const [first, second] = host.sent(FILE);
    // Equal requests prove that the refusal has left the form as it was.
    expect(second).toEqual(first);
    expect(host.surface('dialog').content.text).toContain('请先查看相关记录');
  });

  test('keeps the place that was typed when the phone finds its position, and any time', async () => {
    // Delays the position by 5000 ms, so that it arrives after the place has been typed and could
    // overwrite it.
    host.faults.late = 5000;
    await openScreen('ApplyGoodInsurancePage', order);
    await goBack(); // closes the wait overlay
    await type('出险地点', '全椒服务区');
    await wait(5000);
    host.faults.late = 0;
    await press('申请类型');
    await press('确定');
    await press('出险时间');
    // Lies three days ahead of the present moment. The time row of this form does not set isPast,
    // so it accepts that, unlike the one for personal safety.
    await press('15日');
    await press('确定');
    await takePhoto();
    await press('保存');
    expect(host.sent(FILE)).toMatchObject([
      {occurrencePlace: '全椒服务区', occurrenceTime: '2025-06-15 08:30:00'},
    ]);
    // Saving uses the address from the first upload and does not upload the photo again.
    expect(host.called('upFileNewWithPath')).toHaveLength(1);
  });

  test('has the lists beneath load anew, but not when only its press was refused', async () => {
    host.backEnd.story.protect(order.item.orderId, 'cargo');
    await openScreen('ApplyProtectionMainPage');
    await press('申请理赔', 0);
    await fill();
    // Keeps the next photo on its way, so that the press on save has to wait for it.
    uploadSlowly();
    await takePhoto();
    const loads = () => host.sent(`${SERVICE}queryApplyAvailableList`).length;
    const before = loads();
    await press('保存');
    await goBack(); // closes the wait overlay
    // A change during the wait. The values that entered returns include the name but not the
    // photos, so this edit holds the claim back, while an arriving photo would not.
    await type('申请人姓名', '李志明');
    await wait(5000);
    await press('确定');
    // CLAIMS_CHANGED is fired only once a claim has been sent, so the list beneath has had no
    // reason to load.
    expect(loads()).toBe(before);
    await press('保存');
    expect(pages()).toEqual(['ApplyProtectionMainPage']);
    expect(loads()).toBe(before + 1);
  });

  test('of one protection keeps it chosen; a failed load can be tried again', async () => {
    const SERVICES = `${SERVICE}queryInsuranceTypeAvailable`;
    // Makes the first load of the protections fail; the retry further down gets a proper answer.
    host.backEnd.reply(SERVICES, refuse('1111', '系统繁忙'));
    await openScreen('ApplyGoodInsurancePage', order);
    await press('确定');
    await press('保存');
    screen.getByText('请选择申请保障类型');
    // A 0 means that no claim on cargo can be filed, and the text '1' counts like the number 1.
    // That leaves freight alone, sent as [3].
    host.backEnd.reply(SERVICES, {data: {cargoInsurance: 0, freightInsurance: '1'}});
    await press('点击重新加载');
    await fill();
    await press('保存');
    expect(host.sent(FILE)).toMatchObject([{insuranceTypes: [3]}]);
  });
});

describe('a load that was asked for twice leaves alone what the user has changed since:', () => {
  // Resolvers in the order of the requests: answers[0] replies to the first load and answers[1] to
  // the second.
  const answers: ((reply: ReplyData) => void)[] = [];
  const answerLate = (path: string) => {
    // The array is shared by the tests of this block, so what an earlier one left has to go first.
    answers.length = 0;
    host.backEnd.reply(path, () => new Promise(resolve => answers.push(resolve)));
  };

  test('the protections', async () => {
    answerLate(`${SERVICE}queryInsuranceTypeAvailable`);
    await openScreen('ApplyGoodInsurancePage', order);
    await goBack(); // closes the wait overlay
    await press('点击重新加载');
    const both = {data: {cargoInsurance: 1, freightInsurance: 1}};
    await host.perform(() => answers[0](both));
    await goBack();
    // Deselects cargo between the two answers. The second names both protections again, yet only
    // freight may go out.
    await press('货物保障服务');
    await host.perform(() => answers[1](both));
    await fill();
    await press('保存');
    expect(host.sent(FILE)).toMatchObject([{insuranceTypes: [3]}]);
  });

  test('the stored claim', async () => {
    answerLate(DETAIL);
    await openScreen('ApplyEditPersonInsurancePage', claim('730038', '2'));
    await goBack();
    // With nothing loaded yet, saving asks for the claim a second time instead of sending the
    // empty form.
    await press('保存');
    const stored = {state: '1', occurrencePlace: '太和镇'};
    await host.perform(() => answers[0](stored));
    await goBack();
    await type('事故地点', '全椒服务区');
    // Brings the old place once more; StoredClaim drops it because the claim counts as loaded
    // since the first answer.
    await host.perform(() => answers[1](stored));
    await wait(800); // looks at it
    await press('保存');
    expect(host.sent(`${SERVICE}editSafetyAccident`)).toMatchObject([{occurrencePlace: '全椒服务区'}]);
  });
});

test('a claim for personal safety names its applicant as the reporter', async () => {
  const path = `${SERVICE}submitSafetyAccident`;
  await openScreen('ApplyPersonInsurancePage', order);
  await chooseNow('事故时间');
  screen.getByText('2025-06-12 08:30');
  // Shows that the form sends an empty phone without asking, and that the phone of the reporter
  // follows it.
  await type('申请人电话', '');
  await type('报案人与伤者关系', '本人');
  await press('确定');
  expect(host.sent(path)).toEqual([
    {
      orderId: '102506120831045',
      applyName: '王建军',
      applyMobile: '',
      applyMobileBackup: '',
      reporterName: '王建军',
      reporterMobile: '',
      reporterRelation: '本人',
      occurrenceTime: '2025-06-12 08:30:00',
      occurrencePlace: '',
    },
  ]);
});

describe('a correction', () => {
  test.each([
    ['1', 'editCargoAccident'],
    ['3', 'editFreightAccident'],
  ])('of a claim for the product %s sends back what was stored', async (product, path) => {
    await openScreen('ApplyEditGoodInsurancePage', claim('730041', product));
    await press('保存');
    // An untouched photo goes back just as it was stored, with its fileUrl, because the list is
    // rebuilt only after a change.
    const [stored] = [photo('cargo')].map(url => ({fileName: url, fileUrl: url, filePath: url}));
    expect(host.sent(SERVICE + path)).toEqual([
      {
        id: '730041',
        userId: '102938475601',
        applyType: '1',
        applyName: '王建军',
        applyMobile: '13862471905',
        applyMobileBackup: '15037062418',
        occurrenceTime: '2025-06-11 16:20:00',
        occurrencePlace: '河南省安阳市京港澳高速安阳服务区',
        imageList: [stored, expect.anything()],
        videoList: [],
      },
    ]);
  });

  test('with a deleted photo sends the others without an address of their own', async () => {
    await openScreen('ApplyEditGoodInsurancePage', claim('730041', '1'));
    // Any change makes the view report the whole list anew, so the photo that remains loses its
    // fileUrl as well.
    await press('删除图片2');
    await press('保存');
    const url = photo('cargo');
    expect(host.sent(`${SERVICE}editCargoAccident`)).toMatchObject([
      {imageList: [{fileName: url, fileUrl: '', filePath: url}]},
    ]);
  });

  test.each([
    ['ApplyEditGoodInsurancePage', '1', 'editCargoAccident', 'ApplyProgressGoodPage'],
    ['ApplyEditPersonInsurancePage', '2', 'editSafetyAccident', 'ApplyProgressPersonPage'],
  ])('on %s never writes over a claim that was taken', async (form, product, path, progress) => {
    // Not before it is loaded.
    host.backEnd.reply(DETAIL, refuse('1111', '系统繁忙'));
    await openScreen(form, claim('730041', product));
    await press('确定');
    // Nothing is loaded, so this press only repeats the load, which is refused again; the list of
    // sent corrections stays empty.
    await press('保存');
    expect(host.sent(SERVICE + path)).toEqual([]);
    await press('确定');

    const stored = {
      applyType: '1',
      applyName: '王建军',
      applyMobile: '13862471905',
      occurrenceTime: '2025-06-11 16:20:00',
      occurrencePlace: '全椒服务区',
      imageList: [{fileUrl: photo('cargo')}],
    };
    // State '1' can still be corrected, so this press loads the claim and the form appears.
    host.backEnd.reply(DETAIL, {...stored, state: '1'});
    await press('保存');
    await wait(800); // looks at it
    // Somebody takes the claim between loading and saving: the detail now says '2', and the
    // correction is refused.
    host.backEnd.reply(DETAIL, {...stored, state: '2'});
    host.backEnd.reply(SERVICE + path, refuse('1111', '该申请已被处理'));
    await press('保存');
    expect(host.toasts).toContain('该申请已被处理');
    // After the refusal the form looks at the claim again, finds it taken and gives way to the
    // progress page.
    expect(pages()).toEqual([progress]);
    screen.getByText('处理人姓名：');
  });
});

// The last column says whether a handler shows. It is true for state '3' on either page and false
// for '1' and '4'.
test.each([
  ['ApplyProgressPersonPage', '2', '1', 'insurance_person_step1', false],
  ['ApplyProgressPersonPage', '2', '3', 'insurance_person_step2', true],
  ['ApplyProgressGoodPage', '1', '4', 'claim_step_1.png', false],
  ['ApplyProgressGoodPage', '3', '3', 'claim_step_3.png', true],
])('%s for the product %s in state %s', async (page, product, state, step, isTaken) => {
  host.backEnd.reply(DETAIL, {state, applyMobile: '13862471905', supplyVideoList: [{fileUrl: 'a.mp4'}]});
  await openScreen(page, claim('7', product));
  expect(pictures().some(name => name?.endsWith(step))).toBe(true);
  // Four digits in the middle are hidden: 13862471905 becomes 138****1905.
  screen.getByText('138****1905');
  expect(screen.queryByText('处理人姓名：') !== null).toBe(isTaken);
  // The page for personal safety has no rows for files, so the supplied video shows only for the
  // other products.
  expect(screen.queryByText('补充资料视频') !== null).toBe(isTaken && product !== '2');
  expect(screen.queryByText('补充资料说明：')).toBeNull();
});

describe('further materials', () => {
  test.each([
    ['2', 'supplyInfo'],
    ['3', 'supplyFreightAccidentInfo'],
  ])('for the product %s need a photo', async (product, path) => {
    // The id is a number on purpose: the request has to carry it as the text '730041'.
    await openScreen('ApplySupplementDataPage', {item: {id: 730041, policyProductType: product}});
    await press('确定');
    screen.getByText('请上传补充资料照片');
    await takePhoto();
    // The two leading spaces belong to the text that the page builds for its counter.
    screen.getByText('  1/10');
    await press('确定');
    expect(host.sent(SERVICE + path)).toEqual([
      {id: '730041', imageList: [expect.anything()], videoList: [], supplySource: 2},
    ]);
  });

  test('take videos up to 200 MB', async () => {
    await openScreen('ApplySupplementDataPage', claim('730041', '1'));
    // Stands in for the recorder of the device and reports a video of the given size in bytes.
    const record = async (size: number) => {
      host.module.startVideoRecordAction = async () => ({code: '200', data: '/a/VID.mp4', size});
      await press('添加视频');
      await press('拍摄');
    };
    // 200 MB are 200 * 1024 * 1024 = 209,715,200 bytes. One byte more is refused, and exactly that
    // size is accepted.
    await record(209_715_201);
    expect(host.toasts).toEqual(['该视频大于200MB，请重新选择']);
    await record(209_715_200);
    screen.getByText('1/3');
    picture('jz_play_normal');
  });

  test('leave out a photo that is deleted just as the last one arrives', async () => {
    await openScreen('ApplySupplementDataPage', claim('730041', '1'));
    await takePhoto();
    let uploaded = (_reply: string) => {};
    // Holds the second upload, so that the press on 确定 is still waiting when the first photo is
    // deleted.
    host.module.upFileNewWithPath = () => new Promise(resolve => (uploaded = resolve));
    await takePhoto();
    await press('确定');
    await goBack(); // closes the wait overlay
    await tap('删除图片1');
    await host.perform(() => uploaded('{"code":"200","url":"b.jpg"}'));
    await wait(1000);
    const [sent] = host.sent(`${SERVICE}supplyInfo`);
    // The copy made at the press still held the first photo. Only b.jpg may go out, which shows
    // that the list was read from the draft after the wait.
    expect(sent).toHaveProperty('imageList', [expect.objectContaining({filePath: 'b.jpg'})]);
  });

  test.each([
    ['before the press', async () => {}],
    [
      'while a photo is uploaded',
      async () => {
        uploadSlowly();
        await takePhoto();
        await press('确定');
        await goBack(); // closes the wait overlay
      },
    ],
  ])('wait for a video that was added %s', async (_when, pressFirst) => {
    await openScreen('ApplySupplementDataPage', claim('730041', '1'));
    await takePhoto();
    await pressFirst();
    let uploaded = (_reply: string) => {};
    // Videos are uploaded through upFileNew and photos through upFileNewWithPath, so holding this
    // one back does not stop the photos.
    host.module.upFileNew = () => new Promise(resolve => (uploaded = resolve));
    host.module.startVideoRecordAction = async () => ({code: '200', data: '/a/VID.mp4', size: 1});
    await press('添加视频');
    await press('拍摄');
    await goBack(); // closes the wait overlay
    await wait(5000);
    // In the second case the earlier press goes on when its photo arrives and reports the video by
    // itself. In the first case nothing has been pressed yet, so it is done here.
    if (!host.toasts.length) await press('确定');
    expect(host.toasts).toEqual(['视频正在上传，请稍候再提交']);
    expect(host.sent(`${SERVICE}supplyInfo`)).toEqual([]);

    // With the video uploaded, the same form can be sent and contains its address.
    await host.perform(() => uploaded('{"code":"200","url":"a.mp4"}'));
    await press('确定');
    expect(host.sent(`${SERVICE}supplyInfo`)).toMatchObject([{videoList: [{filePath: 'a.mp4'}]}]);
  });
});
