/*
 * Drives the settings screen for listening to goods through presses, with a scripted back end and
 * a host whose picker and toasts can be read. It covers saving, starting and stopping, and how
 * answers that are refused, lost or late affect the form. Replies are set before the step that
 * triggers the request, and time moves on by `wait`, so the order of the lines within a test
 * matters.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {goBack, host, openScreen, pages, press, screen, wait} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';
import {RouterUrl} from '../../../core/navigation/RouterUrl';

const SETTINGS = 'oms-app/carrier/orderListen/queryOrderListenConfigInfo';
const SAVE = 'oms-app/carrier/orderListen/saveOrderListen';
const STOP = 'oms-app/carrier/orderListen/stopOrderListen';
const TYPES = 'mms-app/vehicle/queryVehicleTypeDict';

const open = () => openScreen('SearchGoodSettings');
/**
 * False when the checkbox is unchecked and also when it is not on the screen at all.
 */
const chosen = (type: string) => screen.queryByRole('checkbox', {name: type, checked: true}) !== null;

// The expected body holds the stored regions plus the added one, which is appended behind the
// existing unloading place. A region without a city is sent without the city fields, and a plain
// save has `operType` 1.
test('what is shown is what is saved, region by region and switch by switch', async () => {
  await open();
  await press('添加卸货地');
  await host.surface('screen').press('河南省郑州市');
  await press('返程货源');
  await press('周边货源');
  await press('保存设置');
  expect(host.sent(SAVE)).toEqual([
    {
      despatchInfos: [
        {
          despatchPro: '江苏省',
          despatchCity: '苏州市',
          despatchProCode: '320000',
          despatchCityCode: '320500',
        },
      ],
      deliverInfos: [
        {deliverPro: '安徽省', deliverProCode: '340000'},
        {deliverPro: '河南省', deliverCity: '郑州市', deliverProCode: '410000', deliverCityCode: '410100'},
      ],
      returnSourceConfig: '0',
      nearbySourceConfig: '1',
      operType: 1,
      vehicleTypeConfig: ['高栏', '平板'],
    },
  ]);
  expect(host.toasts).toEqual(['保存找货设置成功']);
});

// "不限" and the single types exclude each other: choosing "高栏" takes the mark off "不限".
test('no restriction stands alone, and five types are the most', async () => {
  await open();
  await press('不限');
  await press('高栏');
  expect([chosen('不限'), chosen('高栏')]).toEqual([true, false]);

  // This clears "高栏", so the loop starts without a single type. The first five presses fill the
  // limit, and the sixth, "集装箱", is turned away with a toast.
  await press('不限');
  for (const type of ['高栏', '平板', '厢式', '冷藏', '自卸', '集装箱']) await press(type);
  expect(host.toasts).toEqual(['最多选择5种车型']);
  expect(chosen('集装箱')).toBe(false);
});

// A start saves as well, but with `operType` 2, and then leaves the screen for the host's list.
test('a start leads to the list of the host, with the names of the regions', async () => {
  await open();
  await press('开始找货');
  expect(host.sent(SAVE)).toMatchObject([{operType: 2}]);
  expect(pages()).toEqual([]);
  // Only names are passed on, without codes, and a region without a city has no `city` key. The
  // address is compared as text, so the order of these properties has to match too.
  const params = {
    multiDeliverAddressStr: JSON.stringify([{pro: '安徽省'}]),
    multiDespatchAddressStr: JSON.stringify([{pro: '江苏省', city: '苏州市'}]),
  };
  expect(host.called('Common.SkipRouter')).toEqual([
    [{uri: `${RouterUrl.SourceExclusivePage}?pageParams=${JSON.stringify(params)}`}],
  ]);
  expect(String(host.surface('screen'))).toContain('去抢单');
});

test('a user who listens can stop, once the back end agrees', async () => {
  const regions = {despatchInfos: [{despatchPro: '江苏省'}], deliverInfos: [{deliverPro: '安徽省'}]};
  host.backEnd.reply(SETTINGS, {listenOrderConfig: '1', ...regions});
  // A refused stop must leave the user listening, so the stop button is still expected after the
  // dialog.
  host.backEnd.reply(STOP, refuse('1111', ''));
  await open();
  await press('停止找货');
  await press('确定');
  screen.getByText('停止找货');

  host.backEnd.reply(STOP, {});
  await press('停止找货');
  // The start button takes the place of the stop button, so a second quick tap would land on it.
  // That press must send nothing; after 1000 ms the same press counts and saves once.
  await press('开始找货'); // an impatient thumb, which meant the button before
  expect(host.sent(SAVE)).toEqual([]);
  await wait(1000);
  await press('开始找货');
  expect(host.sent(SAVE)).toHaveLength(1);
});

test('without stored settings both regions are asked for, and the switches are saved as shown', async () => {
  host.backEnd.reply(TYPES, refuse('1111', ''));
  // A refusal is an answer, so the form opens with its defaults after the dialog. The rejected
  // promise in the tests below is a lost answer, which keeps the form's buttons away.
  host.backEnd.reply(SETTINGS, refuse('1111', '系统繁忙'));
  await open();
  await press('确定');
  // Both buttons are pressed while no region is set. The loading place is asked for first, and the
  // unloading place only once that is filled in; until both are there nothing is sent.
  await press('开始找货');
  await press('保存设置');
  screen.getByText('请选择装货地');
  await press('确定');

  await press('添加装货地');
  await host.surface('screen').press('河南省郑州市');
  await press('保存设置');
  screen.getByText('请选择卸货地');
  await press('确定');
  expect(host.sent(SAVE)).toEqual([]);

  await press('添加卸货地');
  await host.surface('screen').press('河南省郑州市');
  await press('保存设置');
  // Untouched switches are sent as '0' and not left out, and the list of types is empty since the
  // types were refused too.
  expect(host.sent(SAVE)).toMatchObject([
    {returnSourceConfig: '0', nearbySourceConfig: '0', vehicleTypeConfig: []},
  ]);
});

test('settings whose answer was lost are asked for again, and nothing is saved over them', async () => {
  host.backEnd.reply(SETTINGS, () => Promise.reject(new Error('lost')));
  await open();
  expect(screen.queryByText(/开始找货|保存设置/)).toBeNull();
  // The number 1 here and the text '1' in the test above both mean that the user is listening.
  host.backEnd.reply(SETTINGS, {listenOrderConfig: 1});
  await press('重新加载');
  screen.getByText('停止找货');
});

test('a user who asks for them twice keeps what he has chosen since the first answer', async () => {
  host.backEnd.reply(SETTINGS, () => Promise.reject(new Error('lost')));
  await open();
  // `shift` gives the first reload 1000 ms and the second 3000 ms. The first answer brings up the
  // form, "高栏" is chosen, and then the second answer arrives, which must not reset that choice.
  const times = [1000, 3000];
  host.backEnd.reply(SETTINGS, async () => {
    await new Promise(resolve => setTimeout(resolve, times.shift()));
    return {};
  });
  await press('重新加载');
  await goBack(); // closes the wait overlay
  await press('重新加载');
  await wait(1000);
  await goBack(); // the wait overlay of the second
  await press('高栏');
  await wait(3000);
  expect(chosen('高栏')).toBe(true);
});

// Closing the wait overlay does not bring up the form: the switches stay hidden until the answer
// comes after 5000 ms, so there is nothing the user could have changed before it.
test('stored settings that come late replace nothing that the user has chosen', async () => {
  host.backEnd.reply(
    SETTINGS,
    late({deliverInfos: [{deliverPro: '安徽省', deliverProCode: '340000'}]}, 5000),
  );
  await open();
  await goBack(); // closes the wait overlay
  expect(screen.queryByText('返程货源')).toBeNull();
  await wait(5000);
  screen.getByText('返程货源');
  screen.getByText('安徽省');
});

// With a state of null neither button is offered, in contrast to the empty answer `{}` or a
// refusal, after which the form can be used.
test('an unknown state offers neither to start nor to stop', async () => {
  host.backEnd.reply(SETTINGS, {listenOrderConfig: null});
  await open();
  expect(screen.queryByText(/^(开始|停止)找货$/)).toBeNull();
});
