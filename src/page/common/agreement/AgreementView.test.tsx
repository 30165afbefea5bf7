/*
 * Tests the agreement row inside a small pick page that submits only when `check` allows it. The
 * page's buttons change the keys or hide a node, and the toasts tell how the check ended. The back
 * end's reply is set before each test, while route parameters override the page's defaults, so a
 * test can vary any property of the row. Together the tests cover which agreements show, how long
 * a tick holds, late or failed loading, and what a tap on a link opens.
 */
import {createRef} from 'react';
import {View} from 'react-native';
import {host, openScreen, press, screen, wait} from '../../../../host/testing/openScreen';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {UIButton} from '../../widget/UIButton';
import {type AgreementHandle, AgreementView, type AgreementViewProps} from './AgreementView';
import {EAgreementType} from './EAgreementType';

const {SHIP, INSURANCE, OIL, INTEGRITY} = EAgreementType;
const TREATIES = 'mms-app/plateFormTreaty/queryPlateFormTreatyList4App';

interface PickParams extends Partial<AgreementViewProps> {
  /** A service that the form takes before the agreements have arrived. */
  taken?: string;
}

class PickPage extends BaseCommPage<{oilUser: boolean}> {
  state = {oilUser: false};
  params = this.getParams<PickParams>();
  agreements = createRef<AgreementHandle>();

  private pick = async () => {
    if (await this.agreements.current?.check()) this._showToast('已提交');
  };

  /**
   * The child's ref is already filled here, as React attaches it before the parent's
   * `componentDidMount`. The list has not arrived yet, so this tests that the choice is
   * remembered.
   */
  componentDidMount() {
    super.componentDidMount();
    if (this.params.taken) this.agreements.current?.showKey(this.params.taken);
  }

  render() {
    // `taken` is meant for this page alone; the remaining parameters go to the row, after the
    // defaults so that they win.
    const {taken: _taken, ...props} = this.params;
    const {oilUser} = this.state;
    return (
      <View>
        <AgreementView
          keys={oilUser ? [SHIP, INSURANCE, OIL] : [SHIP, INSURANCE]}
          orderId="10250612"
          shown={{[OIL]: oilUser}}
          onAgreementComplete={() => this._showToast('协议已加载')}
          {...props}
          ref={this.agreements}
        />
        <UIButton text="能源用户" onPress={() => this.setState({oilUser: true})} />
        <UIButton text="放弃保障" onPress={() => this.agreements.current?.hiddenKey(INSURANCE)} />
        <UIButton text="抢单" onPress={this.pick} />
      </View>
    );
  }
}

const mockPage = () => PickPage;
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'PickPage', component: () => mockPage()}],
}));

const node = (nodename: unknown, contentDescAlias: unknown, userType: unknown = 700007) => ({
  nodename,
  userType,
  url: 'form_h5/agreement.html',
  contentIds: [{contentId: `${nodename}1`, contentDescAlias}],
});

// Node names and user types come as numbers and as texts, one title already has its 《》, and the
// last two nodes have no usable entries. The row must cope with all of these.
beforeEach(() =>
  host.backEnd.reply(TREATIES, [
    node(700017, '运输协议'),
    node('700019', '《保障协议》'),
    node(700020, '能源协议'),
    node(700017, '车老板协议', '700008'),
    {nodename: 700017},
    {nodename: 700017, contentIds: null},
  ]),
);

/**
 * `queryAllByRole` gives an empty list instead of throwing, so a test can also expect that there
 * are no links.
 */
const links = () => screen.queryAllByRole('link').map(({children}) => children.join(''));
const lastToast = () => host.toasts.at(-1);

test('asks for the tick on the agreements for what the user takes', async () => {
  await openScreen('PickPage');
  expect(host.sent(TREATIES)).toEqual([
    {platform: '700001', businessFormat: '700004', userTypeAlias: '700007'},
  ]);
  expect(host.toasts).toEqual(['协议已加载']);
  // The insurance agreement is among the keys but stays hidden until its service is taken.
  expect(links()).toEqual(['《运输协议》', '《车老板协议》']);

  await press('能源用户');
  expect(links()).toEqual(['《运输协议》', '《能源协议》', '《车老板协议》']);

  await press('抢单');
  expect(lastToast()).toBe('请勾选阅读并勾选协议');
  await press('我已阅读');
  await press('抢单');
  expect(lastToast()).toBe('已提交');
  await press(screen.getByRole('checkbox'));
  await press('抢单');
  expect(lastToast()).toBe('请勾选阅读并勾选协议');
  await press(screen.getByTestId('tickHint'));
  await press('抢单');
  expect(lastToast()).toBe('已提交');
  // The three reports are the tick by the words, its removal by the box and the tick by the
  // bubble. Pressing the pick button reports nothing.
  expect(host.called('UITrackingPostAction.onEvent')).toHaveLength(3);
});

test('a service that was taken before the agreements arrived has its agreement shown', async () => {
  host.faults.late = 1000;
  await openScreen('PickPage', {taken: INSURANCE, keys: [INSURANCE]});
  expect(links()).toEqual([]);
  await wait(1000);
  expect(links()).toEqual(['《保障协议》']);
  // This hides the only agreement. With nothing left to agree to, the check passes without a tick.
  await press('放弃保障');
  await press('抢单');
  await wait(1000);
  expect(lastToast()).toBe('已提交');
});

test('a tick counts only for the agreements that were shown with it', async () => {
  await openScreen('PickPage');
  await press('我已阅读');
  // The tick was stored with the ids of the two agreements then shown. The energy agreement is not
  // among them, so the box loses its tick, and the next press on the words stores all three.
  await press('能源用户');
  await press('抢单');
  expect(lastToast()).toBe('请勾选阅读并勾选协议');
  await press('我已阅读');
  await press('抢单');
  expect(lastToast()).toBe('已提交');
});

test.each([
  ['down', '网络连接失败，请检查网络后重试'],
  ['rejects', '网络异常，请稍后重试！'],
] as const)(
  'agreements that the network holds back are asked for at the press: it is %s',
  async (fault, why) => {
    host.faults.network = fault;
    await openScreen('PickPage', {alwaysAsk: true});
    expect(host.toasts).toEqual([why, '协议已加载']);
    // Nothing is listed yet, so this tick is stored for an empty list.
    await press('我已阅读');
    await press('抢单');
    expect(lastToast()).toBe(why);
    host.faults.network = 'up';
    // The check now loads the list itself and finds two agreements that the empty tick does not
    // cover. It therefore asks for the tick, although the user had ticked before.
    await press('抢单');
    expect(lastToast()).toBe('请勾选阅读并勾选协议');
    expect(links()).toEqual(['《运输协议》', '《车老板协议》']);
  },
);

test('opens the pages of the agreements, and shows their names as asked', async () => {
  const extraContentIds = [
    {
      contentId: '000000',
      contentDescAlias: '电子合同预览',
      url: 'https://contract.example/1',
      hookShow: true,
    },
    {contentId: '000000', contentDescAlias: '担保合同', hookShow: false},
  ];
  // `userType` drops the vehicle owner's agreement, and the second extra entry stays out because
  // its `hookShow` is false.
  await openScreen('PickPage', {keys: [SHIP], userType: '700007', plainNames: true, extraContentIds});
  expect(links()).toEqual(['运输协议', '电子合同预览']);

  await press('运输协议');
  await press('电子合同预览');
  // A relative address gets the host's base address in front, while one that starts with `http` is
  // opened as it is.
  expect(host.called('openWeb')).toEqual([
    ['运输协议', `${host.module.getUrl()}form_h5/agreement.html?contentId=7000171`],
    ['电子合同预览', 'https://contract.example/1'],
  ]);
  expect(host.called('UITrackingPostAction.onEvent').at(-1)).toEqual([
    {pageId: 'qdy', tableId: 'qdy_xy', event: 'click', requestParam: {orderid: '10250612'}},
  ]);
});

const explanation = {contentId: INTEGRITY, contentDescAlias: '预付服务说明', hookShow: true};

test('explains no prepayment before anything is known of it', async () => {
  await openScreen('PickPage', {keys: [], extraContentIds: [explanation]});
  // Without `prePayData` the tap opens neither the dialog nor a web page.
  await press('《预付服务说明》');
  expect(screen.queryByText('我知道了')).toBeNull();
  expect(host.called('openWeb')).toEqual([]);
});

// A unit price is multiplied by the weight: 50 × 3.5 gives 175.00. A lump sum is taken as it is,
// and a weight that is no number, with no price given, comes out as 0.00.
test.each([
  [{freightType: '1', pbCarrierUnitMoney: '50', weight: '3.5'}, '运费金额：约175.00元 单价'],
  [{freightType: '0', pbCarrierMoney: '600.50'}, '运费金额：约600.5元 包车价（不含税）'],
  [{freightType: 1, weight: '待定'}, '运费金额：约0.00元 单价'],
])('explains the prepayment of %j', async (prePayData, line) => {
  await openScreen('PickPage', {keys: [], extraContentIds: [explanation], prePayData});
  await press('《预付服务说明》');
  screen.getByText(line);
  await press('我知道了');
  expect(screen.queryByText(line)).toBeNull();
});
