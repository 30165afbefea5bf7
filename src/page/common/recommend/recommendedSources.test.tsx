/*
 * Mounts a small page with the recommendation cards and one SourceOpener on a simulated host and
 * back end, then checks what the user reads and what the host is asked to do. Each source is drawn
 * on two kinds of card that share the opener, so a tap on either goes through the same check.
 * Logins, replies and faults are set on the host before the step that depends on them.
 */
import {createRef} from 'react';
import {ScrollView} from 'react-native';
import {refuse} from '../../../../host/backEnd/reply';
import {goBack, host, openScreen, press, screen, wait} from '../../../../host/testing/openScreen';
import {users} from '../../../../host/backEnd/story/people';
import {mapTo} from '../../../core/utils/objectMapper';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {GoodSourceRecommendItemPriorView} from './GoodSourceRecommendItemPriorView';
import {GoodSourceRecommendItemView} from './GoodSourceRecommendItemView';
import {RspRecommendSourceItem} from './RspRecommendSourceItem';
import {SourceOpener, type SourceOpenerHandle} from './SourceOpener';

const CHECK = 'oms-app/carrier/common/queryFlyingOrderControl';

interface Shown {
  sources: object[];
  forEveryone?: boolean;
  hideInfo?: boolean;
}

class SourcesPage extends BaseCommPage {
  params = this.getParams<Shown>();
  /**
   * The page parameters are plain objects, while the cards call methods such as endTime() and
   * isOffer(), so they have to become instances first.
   */
  sources = this.params.sources.map(source => mapTo(RspRecommendSourceItem, source));
  opener = createRef<SourceOpenerHandle>();

  open = (item: RspRecommendSourceItem) => this.opener.current?.open(item);

  render() {
    return (
      <ScrollView>
        {this.sources.map((item, position) => (
          <GoodSourceRecommendItemPriorView
            key={position}
            itemData={item}
            type={4}
            onPress={() => this.open(item)}
          />
        ))}
        {this.sources.map((item, position) => (
          <GoodSourceRecommendItemView
            key={position}
            hideInfo={this.params.hideInfo}
            itemData={item}
            onPress={() => this.open(item)}
          />
        ))}
        <SourceOpener
          forEveryone={this.params.forEveryone}
          ref={this.opener}
          onOpen={({orderId}) => this._showToast(orderId)}
        />
      </ScrollView>
    );
  }
}

/**
 * Jest lifts jest.mock above the class and lets its factory use outside names only if they begin
 * with "mock". The function puts off reading SourcesPage until the route is opened, when the class
 * exists.
 */
const mockPage = () => SourcesPage;
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'SourcesPage', component: () => mockPage()}],
}));

/**
 * One order with the id "7", unless the source brings its own; `more` sets the other page
 * parameters.
 */
const show = (source: object, more: Partial<Shown> = {}) =>
  openScreen('SourcesPage', {sources: [{orderId: '7', ...source}], ...more});

/**
 * The expected countdowns are measured from here, so the clock has to stand at this moment when
 * the cards are drawn.
 */
const START = Date.parse('2025-06-12T08:30:00+08:00');
const afterSeconds = (seconds: number) => String(START + seconds * 1000);
/**
 * Two days and three hours, 183,600 seconds, read as 2天 03:00:00 on the clock.
 */
const DAYS = 2 * 86_400 + 3 * 3600;

/** What the user reads on the two cards, the one in full first. */
const words = () =>
  screen
    .queryAllByText(/./)
    .map(({children}) => children.join(''))
    .join('|');

// The columns are the name, the source, texts that must appear and a pattern that must not. Colons
// tell the cards apart: 03:|00:|00 comes from the one with asClock, 03|00|00 from the other. In
// the second row nowTime is past delistOrderCountDown, and the 3725 seconds to validityTime give
// 01:02:05.
test.each<[string, object, string[], RegExp]>([
  [
    'an order at the price of the shipper',
    {
      orderModel: '0',
      price: 128,
      nowTime: afterSeconds(0),
      delistOrderCountDown: afterSeconds(DAYS),
      despatchStartTime: '2025-06-12 14:00',
      despatchPro: '北京市',
      despatchCity: '市辖区',
      despatchDis: '大兴区',
    },
    ['2025-06-12 14:00 装货|北京市 大兴区', '128|单价|还剩|2|天|03:|00:|00|', '单价|还剩|02|天|03|00|00'],
    /距结束|约|至/,
  ],
  [
    'an order whose pick period is over',
    {
      orderModel: '0',
      specifyFlag: '1',
      nowTime: afterSeconds(90),
      delistOrderCountDown: afterSeconds(60),
      validityTime: afterSeconds(3725),
    },
    ['距结束|01:|02:|05|', '距结束|01|02|05'],
    /天|还剩|元/,
  ],
  [
    'an offer',
    {orderModel: '1', price: '128', expectTime: afterSeconds(5)},
    ['去报价|还剩|00:|00:|05'],
    /128|元|价\|单价/,
  ],
  ['an offer that is over', {orderModel: '1', passValidity: true}, ['已结束'], /去报价|还剩/],
  [
    'a big load',
    {
      sourceType: 2,
      orderModel: '0',
      freightType: '1',
      cargoCategory: '1',
      validityTime: afterSeconds(60),
      despatchStart: '2025-06-12 14:00',
      despatchEnd: '2025-06-15 18:00',
      delistWeightProportion: '62',
      remainWeight: '456',
      examineType: '1',
    },
    ['2025-06-12至2025-06-15 装货', '已抢62%', '还剩456吨'],
    /00|审核/,
  ],
  [
    'an order of which little is known',
    {price: null, despatchCity: null, expectTime: 'x'},
    ['单价'],
    /元|天/,
  ],
])('the cards of %s', async (_name, source, shown, hidden) => {
  await show(source);
  for (const text of shown) expect(words()).toContain(text);
  expect(words()).not.toMatch(hidden);
  // Holds for all rows: a missing field may leave a gap, but never its JavaScript name.
  expect(words()).not.toMatch(/undefined|null|NaN/);
});

test('the countdown ends with the period', async () => {
  await show({orderModel: '1', expectTime: afterSeconds(3)});
  await wait(2000);
  expect(words()).toContain('00:|00:|01');
  await wait(1000);
  // At 0 seconds left SourceCountdown draws nothing, so its label goes together with the digits.
  expect(words()).not.toContain('还剩');
});

test('a user whose vehicle is being reviewed does not see the amount', async () => {
  // hideInfo reaches only the second kind of card, which puts a star in place of the 456 and keeps
  // the unit.
  await show({sourceType: '2', goodsSource: '1', remainWeight: '456', examineType: '1'}, {hideInfo: true});
  expect(words()).toContain('车辆审核通过后可查看完整信息');
  expect(words()).toContain('还剩*箱');
});

test('only orders that are shown count as seen', async () => {
  await openScreen('SourcesPage', {sources: [{orderId: ''}, {orderId: '7'}]});
  // The empty id makes useExposure return before it reports anything. Order 7 gives three records:
  // two from the card with type 4, which has a page name of its own, and one from the card without
  // a type.
  expect(host.called('UITrackingPostAction.onEvent').map(([record]) => record)).toEqual([
    {
      pageId: 'SourceExclusivePage',
      tableId: 'showGoodSourceRecommendItemView',
      event: 'click',
      requestParam: {},
    },
    {pageId: 'wyzhy', tableId: 'wyzhy_ydkw', event: 'exposure', requestParam: {orderid: '7'}},
    {
      pageId: 'SourceExclusivePage',
      tableId: 'showGoodSourceRecommendItemView',
      event: 'click',
      requestParam: {},
    },
  ]);
});

const go = () => press('去看看', 0);
/**
 * The three ways in which SourceOpener can end. Collecting them together means that an expected
 * single call also rules out the other two.
 */
const opened = () => [
  ...host.called('OrderPick.openWaybillDetails'),
  ...host.called('OrderPick.openOrderSourceDialog'),
  ...host.called('Common.SkipRouter'),
];

// The third row has a setId and still gets the dialog, because the user's level is looked at
// before the set. forEveryone skips that step, and a missing sourceType arrives as an empty text.
test.each([
  ['an order', {sourceType: '2'}, {}, users.carrier, {orderId: '7', sourceType: '2'}],
  [
    'an order set',
    {setId: '70'},
    {},
    users.carrier,
    {uri: 'kovo://driver/order/source/setDetail?pageParams={"extra_order_id_string":"70"}'},
  ],
  ['nothing for a user who is not certified', {setId: '70'}, {}, users.newCarrier, {}],
  ['an order for everyone', {}, {forEveryone: true}, users.newCarrier, {orderId: '7', sourceType: ''}],
])('a tap opens %s', async (_name, source, more, user, expected) => {
  host.login = user;
  await show(source, more);
  await go();
  expect(opened()).toEqual([[expected]]);
  // The toast comes from onOpen, which runs before the user's level is looked at, so it shows even
  // where only the dialog opens.
  expect(host.toasts).toEqual(['7']);
});

test('a user who must be warned can open the order after 30 seconds', async () => {
  host.backEnd.reply(CHECK, {flyingOrderState: 1, resultMsg: '请按时装货'});
  await show({});
  await go();
  screen.getByText('请按时装货');
  // Going back must not get round the wait: the button is still there to be pressed afterwards.
  await goBack();
  await press('我知道了(30s)');
  await wait(29_000);
  // After 29 of the 30 seconds a press still does nothing.
  await press('我知道了(1s)');
  expect(opened()).toEqual([]);
  await wait(1000);
  await press('我知道了');
  expect(opened()).toEqual([[{orderId: '7', sourceType: ''}]]);

  // The reply stays set, so a second tap warns again. Customer service closes the warning without
  // opening the order, and the count stays at 1.
  await go();
  await press('联系客服');
  expect(host.called('openLineServer')).toHaveLength(1);
  expect(opened()).toHaveLength(1);
  expect(screen.queryByText('注意')).toBeNull();
});

test('a user who is held back can only close the warning', async () => {
  // Any state but "0" and "1" turns the timer off and makes onSubmit do nothing, so the button
  // works at once but only closes.
  host.backEnd.reply(CHECK, {flyingOrderState: '2'});
  await show({});
  await go();
  await press('我知道了');
  expect(screen.queryByText('注意')).toBeNull();
  expect(opened()).toEqual([]);
});

test('hurried taps open one order, and none once the user has left', async () => {
  await openScreen('SourcesPage', {sources: [{orderId: '7'}]}, () => {});
  // Set once the screen is there, so that the answers to the taps take three seconds.
  host.faults.late = 3000;
  await go();
  await go();
  await wait(3000);
  // Both taps ask, but the second replaces latestTap and the first answer is dropped.
  expect(opened()).toHaveLength(1);

  await goBack(); // from the order
  await go();
  // Leaving clears latestTap, so the answer that comes later matches no tap.
  await goBack();
  await wait(3000);
  expect(opened()).toHaveLength(1);
});

test('a failed check leaves the order closed and says so, and another tap asks again', async () => {
  host.faults.network = 'rejects';
  await show({});
  await go();
  host.faults.network = 'up';
  host.backEnd.reply(CHECK, refuse('1111', '账号异常'));
  await go();
  // Compared before the successful tap, whose onOpen would add "7" to the toasts.
  expect(host.toasts).toEqual(['网络异常，请稍后重试！', '账号异常']);
  expect(opened()).toEqual([]);
  host.backEnd.reply(CHECK, {flyingOrderState: '0'});
  await go();
  expect(opened()).toHaveLength(1);
});
