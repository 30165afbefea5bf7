/*
 * Shows an owner his drivers, either in one tab for each state of the relation or, on a second
 * page, in a single state. Both pages use the same list, which loads the drivers of its state and
 * derives the buttons on a card from that state and the driver's contract flags. Buttons that
 * change a relation at once share one method, which has the list reloaded and the tab page's
 * counts fetched again. Agreeing, applying again and signing instead start runs of steps that lead
 * on to other pages or to the contract.
 */
import {createRef, PureComponent} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {webPage} from '../../../core/http/webPage';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {type Action, Card, CardActions} from '../../widget/Card';
import {Empty, NOTHING_FOUND} from '../../widget/list/Empty';
import {hasMoved, reloadMoved} from '../../widget/list/movedRows';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step, submit} from '../../widget/page/Run';
import {UITitleView} from '../../widget/page/UITitleView';
import {whenBack} from '../../widget/page/whenBack';
import {UIImage} from '../../widget/picture/UIImage';
import {TabView} from '../../widget/tabs/TabView';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {
  type AllRealtionNumber,
  type DriverListBean,
  ReqCancelApply,
  ReqDriverManager,
  ReqQueryRelationNumber,
  ReqRejectRelation,
  ReqRelieveDriver,
  ReqRemoveCteRelation,
  type RelationState,
} from './relationRequests';
import {contractOpeners, contractSettled, driverKnown, electronicallySigned} from './steps';

/**
 * The tabs appear in this order. The state goes to the server as the filter of the list, and count
 * names the field of the counts reply that belongs to it.
 */
const states: {state: RelationState; title: string; count: keyof AllRealtionNumber}[] = [
  {state: '9', title: '已通过', count: 'passCount'},
  {state: '3', title: '待司机确认', count: 'carrierBeOkCount'},
  {state: '6', title: '待确认雇佣', count: 'carrierBossBeOkCount'},
  {state: '5', title: '司机拒绝', count: 'carrierRefuseCount'},
  {state: '2', title: '未通过', count: 'notPassCount'},
];

const pageSize = '10';

interface DriverListProps {
  page: BaseCommPage;
  state: RelationState;
  /**
   * Called when a change asks for a reload, before the list is refreshed. A page that shows no
   * counts leaves it out.
   */
  onChange?: () => void;
}

/** The drivers of a vehicle owner in one state. */
class DriverList extends PureComponent<DriverListProps> {
  private readonly list = createRef<ListHandle<DriverListBean>>();

  /**
   * The one way by which the list itself changes a relation. If the page's rows have moved,
   * nothing is sent and the caller gets undefined. A step given as asked has its say before the
   * request.
   */
  private change = async (driver: DriverListBean, request: Parameters<typeof submit>[2], asked?: Step) => {
    const {page, onChange} = this.props;
    if (hasMoved(page)) return undefined;
    // The counts are fetched again as well as the rows, because a driver who changes state leaves
    // one tab and turns up in another. Neither is waited for.
    const reload = () => {
      onChange?.();
      void reloadMoved(page, () => this.list.current?.refresh());
    };
    const options = {asked, refused: 'toast', row: driver, reload} as const;
    return submit(page, `relation ${driver.relationId}`, request, options);
  };

  /**
   * The question is a step of the submission, so the request depends on the owner's answer to it.
   */
  private release = (driver: DriverListBean) => {
    const {relationId} = driver;
    const question = {title: '温馨提示', msg: '确定和该承运人解除绑定吗?', cancel: '取消', ok: '确认'};
    return this.change(driver, new ReqRelieveDriver({relationId}), run => run.ask(question));
  };

  /**
   * The result may be undefined, hence the empty object before the message is read. Without a
   * message nothing is shown.
   */
  private cancel = async (driver: DriverListBean) => {
    const done = await this.change(driver, new ReqCancelApply({relationId: driver.relationId}));
    const {resultMsg} = (done ?? {}) as {resultMsg?: string};
    if (resultMsg) Method.showToast(resultMsg);
  };

  /**
   * Uses the same key for a relation as the changes above, so a run and a direct change of one
   * driver go by one name.
   */
  private start = ({relationId}: DriverListBean, steps: Step[]) =>
    void Run.start(this.props.page, `relation ${relationId}`, steps);

  /**
   * The driver is looked up by his user id, which the row already has, while the page that adds a
   * driver knows only a mobile. The confirmation page opens last, after the signature step. The
   * "1" matters there: only with it does the refuse button send a refusal, otherwise it just goes
   * back.
   */
  private agree = (driver: DriverListBean) => {
    const confirmed: Step = run =>
      run.open('DriverEmploymentConfrimActivity', {relationId: driver.relationId, fromActivity: '1'});
    this.start(driver, [driverKnown({carrierUserId: driver.carrierId}), electronicallySigned, confirmed]);
  };

  /**
   * Looks the driver up first, then opens the application with both ids, since the request sent
   * from there carries the relation and the driver.
   */
  private applyAgain = (driver: DriverListBean) => {
    const {relationId, carrierId} = driver;
    const opened: Step = run => run.open('DriverNopassActivity', {relationId, carrierId});
    this.start(driver, [driverKnown({carrierUserId: carrierId}), opened]);
  };

  /**
   * The signature step has to succeed before the contract is settled. The contract is named by the
   * row's relation, so no page has to be opened to find it.
   */
  private sign = (driver: DriverListBean) => {
    const contract = {relationId: driver.relationId, from: contractOpeners.relation};
    this.start(driver, [electronicallySigned, contractSettled(contract, true)]);
  };

  private viewContract = ({signUrl}: DriverListBean) =>
    Method.openWebView(webPage('contract', `cooperationAgreement?type=3&url=${signUrl}`));

  /**
   * Buttons come from two sources: the state of the list, then the contract flags of the driver.
   * The record has to name each state, so a state added to the type won't compile until its
   * buttons are decided here.
   */
  private actionsFor(driver: DriverListBean): (Action | false)[] {
    const {relationId} = driver;
    const own: Record<RelationState, Action[]> = {
      '9': [{text: '解除司机', outlined: true, onPress: () => void this.release(driver)}],
      '3': [{text: '取消申请', outlined: true, onPress: () => void this.cancel(driver)}],
      // Here the main button comes first: owners know it there, and the other one acts at once.
      '6': [
        {text: '同意', onPress: () => this.agree(driver)},
        {
          text: '拒绝',
          outlined: true,
          onPress: () => void this.change(driver, new ReqRejectRelation({relationId})),
        },
      ],
      '5': [
        {text: '重新申请', onPress: () => this.applyAgain(driver)},
        {
          text: '删除',
          outlined: true,
          onPress: () => void this.change(driver, new ReqRemoveCteRelation({relationId})),
        },
      ],
      '2': [],
    };
    // Signing wins over viewing: with both flags set only the sign button shows, with the view
    // flag alone the view button does. A button that doesn't apply leaves false in its place.
    const {showSignBtn, showViewBtn} = driver;
    return [
      ...own[this.props.state],
      Boolean(showSignBtn) && {text: '雇佣合同补签', outlined: true, onPress: () => this.sign(driver)},
      Boolean(showViewBtn && !showSignBtn) && {
        text: '雇佣合同查看',
        outlined: true,
        onPress: () => this.viewContract(driver),
      },
    ];
  }

  /**
   * A driver who did not pass opens straight in the application, which needs his id too. One who
   * refused opens in the details, and gets to the application by the button on his card.
   */
  private open = (driver: DriverListBean) => {
    const {relationId, carrierId} = driver;
    if (this.props.state === '2') openPage('DriverNopassActivity', {relationId, carrierId});
    else openPage('DriverDetailsActivity', {relationId});
  };

  private renderDriver = (driver: DriverListBean) => {
    // Without a picture address the default picture is the source itself. A missing mobile or
    // plate is filtered out before joining, so a driver with only a plate shows that plate and no
    // stray slash.
    const {headUrl, carrierName, carrierMobile, plateNumber} = driver;
    return (
      <Card onPress={() => this.open(driver)}>
        <View style={styles.driver}>
          <UIImage
            placeholder="base_user_def"
            source={headUrl ? http.imagUrl(headUrl) : 'base_user_def'}
            style={styles.head}
          />
          <View style={styles.words}>
            <Text style={look.name}>{carrierName}</Text>
            <Text style={look.text}>{[carrierMobile, plateNumber].filter(Boolean).join(' / ')}</Text>
          </View>
        </View>
        <CardActions actions={this.actionsFor(driver)} />
      </Card>
    );
  };

  /**
   * Returns the request and leaves the sending to the list. Page number and size both go as text,
   * so page 2 is sent as "2" with "10".
   */
  private load = (nowPage: number) =>
    new ReqDriverManager({nowPage: String(nowPage), pageSize, examineType: this.props.state});

  render() {
    return (
      <UIFlatListView
        reloadOnFocus
        emptyComponentView={<Empty picture="management_novehicle" title={NOTHING_FOUND} />}
        ends="short"
        load={this.load}
        ref={this.list}
        renderItemView={this.renderDriver}
      />
    );
  }
}

interface HeadButtonProps {
  picture: string;
  /** For those who can't see it. */
  text: string;
  onPress: () => void;
}

const HeadButton = ({picture, text, onPress}: HeadButtonProps) => (
  <UITouchableOpacity accessibilityLabel={text} style={styles.headButton} onPress={onPress}>
    <UIImage source={picture} style={styles.headPicture} />
  </UITouchableOpacity>
);

/** The drivers of a vehicle owner, by how far his relation with them is. */
export class DriverManagementActivity extends BaseCommPage<{counts?: AllRealtionNumber}> {
  state: {counts?: AllRealtionNumber} = {};
  /**
   * The page may be gone by the time the reply is there, so that is checked before the state is
   * set. If the load gives nothing, the old counts stay.
   */
  private count = async () => {
    const counts = await load(undefined, new ReqQueryRelationNumber(), quiet);
    if (counts && this.isUIWorking()) this.setState({counts});
  };

  /**
   * The direct call fetches the first counts; the same method is registered for when the owner
   * comes back from another page.
   */
  componentDidMount() {
    super.componentDidMount();
    this.whenLeft(whenBack(this.props.navigation, this.count));
    void this.count();
  }

  /**
   * The form for a new driver opens only once the signature step has succeeded, so nobody fills it
   * in for nothing.
   */
  private add = () => {
    const opened: Step = run => run.open('DriverAddActivity', {fromTag: '1'});
    void Run.start(this as BaseCommPage, 'new driver', [electronicallySigned, opened]);
  };

  private openHelp = () => Method.openWebView(webPage('order', 'driverAddGuide'), '使用帮助');

  render() {
    // Until the counts arrive the lookup gives undefined, which Number turns into NaN and the
    // fallback into 0. A count that comes as text, such as "3", becomes 3. Tabs other than "6" get
    // undefined instead of a number.
    const {counts} = this.state;
    return (
      <PageFrame
        head={
          <UITitleView
            leftIcon={<HeadButton picture="account_warning" text="使用帮助" onPress={this.openHelp} />}
            rightIcon={<HeadButton picture="add_empty_truck" text="添加" onPress={this.add} />}
            title="司机管理"
          />
        }
        page={this}
      >
        <TabView
          scrollable
          tabs={states.map(({title, state, count}) => ({
            title,
            // What waits for the owner.
            count: state === '6' ? Number(counts?.[count]) || 0 : undefined,
            page: <DriverList page={this} state={state} onChange={this.count} />,
          }))}
        />
      </PageFrame>
    );
  }
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    DriverManagementFragment: {index?: string | number};
  }
}

/** The drivers in one state alone; without one those whose relation is in force. */
export class DriverManagementFragment extends BaseCommPage {
  /**
   * The index may come as a number or as text, and the states are text, so 3 becomes "3". Only a
   * missing index falls back to "9". The cast checks nothing: whatever was passed goes to the
   * server as the filter.
   */
  private relation = String(
    this.getParams<ScreenData['DriverManagementFragment']>().index ?? '9',
  ) as RelationState;

  render() {
    return (
      <PageFrame page={this} title="司机管理">
        <DriverList page={this} state={this.relation} />
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  driver: {flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14, paddingBottom: 4},
  head: {width: 44, height: 44, borderRadius: 22},
  words: {flex: 1, gap: 4},
  headButton: {padding: 8},
  headPicture: {width: 22, height: 22},
});
