/*
 * Shows the result of an unloading and leads the carrier to whatever comes next. Once mounted, the
 * page asks about a return load and then offers oil or gas, each step waiting for the one before.
 * What is drawn depends on the parameters handed over and on `isBound`, the one piece of state.
 * That flag chooses between the return card and the cargo suggestions, and also decides where the
 * finish button leads. Parts that need hooks are function components beneath the class.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {UserType} from '../../common/login/UserType';
import {NPSResearchView} from '../../common/nps/NPSResearchView';
import {NearbySources} from '../../common/recommend/NearbySources';
import {refuseBy} from '../../shipments/form/ending';
import {isAllRefused} from '../../shipments/form/sharedOutcome';
import {SharedOrders} from '../../shipments/result/SharedOrders';
import {PLATFORM_ACCOUNT, StageBar} from '../../shipments/result/tips';
import {CardActions} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave, load, quiet, unclearText} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run} from '../../widget/page/Run';
import {UITitleView} from '../../widget/page/UITitleView';
import {useVisit} from '../../widget/page/useVisit';
import {untilShown} from '../../widget/page/whenBack';
import {SuccessMark} from '../../widget/SuccessMark';
import {UIButton} from '../../widget/UIButton';
import type {OutcomeFields} from '../form/EBillDetail';
import type {ReceivedOrder} from '../form/receiveRequests';
import {BillExchangeOilDialog} from './BillExchangeOilDialog';
import {useCertification} from './certification';
import {CompletionPrompt, LicencePrompt} from './CertificationPrompts';
import {
  ReqChooseRoundTripAftReceive,
  ReqQueryRecommendSourceReturn,
  unloadingSelectionOil,
} from './outcomeRequests';
import {enterExpress, handOver} from './paperReceipt';
import {receivedTitle} from './receivedTitle';

/** What the receipt forms hand on. */
interface Outcome extends Partial<OutcomeFields> {
  /**
   * May be missing; the page then works with an empty id and skips the energy offer.
   */
  orderId?: string;
  detailId?: string;
  lineId?: string;
  /** There is a loading fee to claim. */
  isLoadPay?: boolean;
  /** Not empty: the carrier has to take goods back, "2" if he wants to. */
  roundTripCargoFlag?: string;
  successList?: ReceivedOrder[];
  failList?: ReceivedOrder[];
  totalWeightOfUnit1?: string;
  totalWeightOfUnit2?: string;
  /** False: nothing is offered in oil or gas. */
  supportExchangeOil?: boolean;
}

/**
 * Declaration merging adds this page's parameters to the shared map of screens, so the entry has
 * to change together with `Outcome`.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BillSuccessPage: Outcome;
  }
}

/** The goods are unloaded: what comes next, and what is still asked of the carrier. */
export class BillSuccessPage extends BaseCommPage<{isBound: boolean}> {
  /**
   * Class fields are set in the order they are written, and both `state` and `orderId` read
   * `params`, so it has to stay above them.
   */
  params = this.getParams<Outcome>();
  /** The next load has to be one that goes back. */
  state = {isBound: Boolean(this.params.roundTripCargoFlag)};

  private readonly orderId = this.params.orderId ?? '';

  async componentDidMount() {
    super.componentDidMount();
    // One sheet after the other, and none over another screen: there the user would take it for an offer on that order.
    await this.askForRoundTrip();
    await this.offerOil();
  }

  /**
   * Asks when the flag is "2". With any other non-empty flag there is no question, and `isBound`
   * stays true from the start.
   */
  private async askForRoundTrip() {
    if (this.params.roundTripCargoFlag !== '2' || !(await untilShown(this))) return;
    const isWanted = await this.ask({
      title: '是否选择重去重回？',
      views: (
        <MarkedText
          markStyle={styles.waiting}
          style={styles.question}
          text="选择后可优先抢返程货源，*且必须摘对应的返程运单*，才能继续接该货主其他货源"
        />
      ),
      cancel: '暂不需要',
      ok: '确定选择',
      canBack: false,
    });
    if (!isWanted) {
      // Releases the carrier: the return card gives way to the suggestions, and finishing goes
      // back instead of to the return trip.
      this.setState({isBound: false});
      return;
    }
    const {orderId} = this;
    // Awaited so that a message about a refusal or a lost answer is closed before the energy offer
    // begins. `isBound` isn't touched here, so after a yes the card stays even if the server
    // refuses.
    await Run.start(this, `way back ${orderId}`, [
      async run => {
        // No reply means the outcome is unknown, which is told apart from a refusal: the first
        // gets the general text about an unclear result, the second the server's own message.
        const reply = await run.send(new ReqChooseRoundTripAftReceive({orderId}), {lost: () => {}});
        // The user has to read this before the next sheet comes.
        if (!reply) return run.refuse(unclearText());
        return reply.isSuccess() || refuseBy(run, reply);
      },
    ]);
  }

  private async offerOil() {
    // Compares with false on purpose: a missing flag still lets the server be asked. An empty
    // order id ends it, since there is nothing to ask about.
    if (this.params.supportExchangeOil === false || !this.orderId) return;
    // The offer is loaded first and the wait for the screen follows, so the sheet can't open over
    // a page the user went to while the request was running.
    const offer = await load(this, unloadingSelectionOil(this.orderId), quiet);
    // A failed load gives no offer and ends here like a flag other than "1". The flag is tested
    // before the wait, so nothing lingers when there is nothing to show.
    if (offer?.selectionOilFlag !== '1' || !(await untilShown(this))) return;
    // `give` settles the question, so declining and a successful exchange both end the await
    // through the dialog's `onClose`.
    await this.askView(give => <BillExchangeOilDialog offer={offer} orderId={this.orderId} onClose={give} />);
  }

  openRetunPage = () => this._openPageExit2('ReturnTripPage', {orderId: this.orderId});

  done = () => {
    onEvent({pageId: 'BillSuccessPage', tableId: 'UnloadResult_back'});
    // A carrier who is bound to a return load is taken to those goods, the same way as by the
    // button on the card; anyone else just goes back.
    if (this.state.isBound) this.openRetunPage();
    else this._goBack();
  };

  /**
   * Leaving the page is handed over as a callback, so `enterExpress` decides when it happens.
   */
  inputExpress = () => enterExpress({orderId: this.orderId}, () => leave(this));
  expressOffline = () => void handOver(this, this.orderId);
  enterFee = () => this._openPageExit2('StevedoreAddEditPage', {type: 1, orderId: this.orderId});

  render() {
    const {params} = this;
    const {isBound} = this.state;
    // False when the shared outcome counts as refused throughout. The stage bar, the success card,
    // the suggestions and the survey then disappear, while the receipt, the fee button and the
    // list of orders follow their own data.
    const isReceived = !isAllRefused(params);
    return (
      <PageFrame
        head={
          <UITitleView
            clickRight={this.done}
            rightText="完成"
            showBack={false}
            title={receivedTitle(isReceived)}
          />
        }
        page={this}
        pageId="xhcgy"
      >
        <SecondVisit />
        <ScrollView contentContainerStyle={styles.content}>
          {isReceived && (
            <>
              <StageBar isUnloaded done={UserType.isCarrier() ? '确认装货' : '确认收货'} />
              {isBound && <RoundTripCard onPress={this.openRetunPage} />}
              <View style={styles.card}>
                <SuccessMark />
                <Text style={styles.success}>卸货成功!</Text>
                <Reminders vehicleLoad={params.vehicleLoad} />
              </View>
            </>
          )}
          {params.orderReceiptFlag === '1' && (
            <PaperReceipt {...params} onEnter={this.inputExpress} onHandedOver={this.expressOffline} />
          )}
          {isReceived && !isBound && <BillGoodSourceRecommendView />}
          {isReceived && <NPSResearchView />}
          {params.isLoadPay && (
            <UIButton style={styles.button} text="录入装卸费" width={260} onPress={this.enterFee} />
          )}
          <SharedOrders {...params} deed="卸货" />
        </ScrollView>
      </PageFrame>
    );
  }
}

/**
 * Takes the place of the return card once the carrier isn't bound. The position comes in as
 * longitude and latitude and is renamed to the names the request expects.
 */
const BillGoodSourceRecommendView = () => (
  <NearbySources
    sourcesAt={({longitude: currentLon, latitude: currentLat}) =>
      new ReqQueryRecommendSourceReturn({currentLon, currentLat})
    }
    title="货源推荐"
    type={3}
    onMore={Method.jumpToFine}
  />
);

/**
 * Shown as long as `isBound` holds. Its button runs the same method as the finish button does in
 * that state.
 */
const RoundTripCard = ({onPress}: {onPress: () => void}) => (
  <View style={styles.card}>
    <Text style={look.name}>
      重去重回提示<Text style={styles.waiting}>请务必查看</Text>
    </Text>
    <Text style={styles.text}>
      因您摘取<Text style={styles.bold}>重去重回运单</Text>，优先为您提供返程货源，
      <Text style={styles.waiting}>必须摘返程货源，才可再次摘取该货主其他非返程货源</Text>
    </Text>
    <UIButton text="去摘返程货源" width={260} style={styles.button} onPress={onPress} />
  </View>
);

/**
 * The login is read at the moment of the press, and the user id and mobile number go into the
 * query of the mini program's path.
 */
const follow = () => {
  onEvent({pageId: 'tjjg', tableId: 'tjjg_yjgz'});
  const {userId, mobile} = Method.getLogin();
  Method.openMiniProgram(
    PLATFORM_ACCOUNT,
    `pagesEntry/entry/entry?subSource=driverCar_unloaded&userId=${userId}&mobile=${mobile}`,
  );
};

/** The host counts each visit under a second name, too. */
const SecondVisit = () => {
  // A hook can't be called in the class page, so this component exists to host it and draws
  // nothing.
  useVisit('tjjg');
  return null;
};

/** What happens now, and what may hold back the money. */
const Reminders = ({vehicleLoad}: {vehicleLoad?: string}) => {
  // One call serves the list and both prompts. Calling the hook again in each prompt would load
  // the user and the licence state anew.
  const certification = useCertification(vehicleLoad);
  // Decides the numbering as well: with the licence reminder as item 3 the link becomes 4, without
  // it the link moves up to 3.
  const {needsLicence} = certification;
  return (
    <>
      <Text style={styles.text}>
        1、已通知货主确认回单并提交结算申请，预计3个工作日完成，当货主完成且平台审核无误后，24小时内为您结算。
      </Text>
      <Text style={styles.text}>2、耽误您1分钟，请对本次运单进行评价。</Text>
      {needsLicence && (
        <Text style={[styles.text, styles.waiting]}>
          3、应交通部规定，请您立即上传从业资格证，以免运费无法转出
        </Text>
      )}
      <Text accessibilityRole="link" style={styles.text} onPress={follow}>
        {needsLicence ? '4' : '3'}、<Text style={styles.refused}>如需实时获取运费到账信息</Text>
        ，您可关注微信公众号
        <Text style={styles.refused}>【栖木衡远晴岚小栈】</Text>
        <Text style={styles.action}>一键关注</Text>
      </Text>
      <LicencePrompt {...certification} />
      <CompletionPrompt {...certification} />
    </>
  );
};

/**
 * Extending the partial fields lets the page spread its whole set of parameters in, and the two
 * money and address texts fall back to empty when absent.
 */
interface PaperReceiptProps extends Partial<OutcomeFields> {
  onEnter: () => void;
  onHandedOver: () => void;
}

/** The shipper holds back a sum until he has the receipt on paper. */
const PaperReceipt = ({
  orderReceiptMoney = '',
  orderReceiptChangeFlag,
  mailingAddress = '',
  expressEntry,
  offlineSendExpress,
  onEnter,
  onHandedOver,
}: PaperReceiptProps) => (
  <View style={styles.card}>
    <Text style={styles.text}>
      您的运单存在<Text style={styles.bold}>{`回单押金${orderReceiptMoney}元`}</Text>
      ，请将纸质回单邮寄给货主方，等待货主签收后押金释放，<Text style={styles.bold}>邮寄地址</Text>：
      {mailingAddress}
      {orderReceiptChangeFlag === '1' && <Text style={styles.refused}>{'  已变更'}</Text>}
    </Text>
    <View style={styles.actions}>
      <CardActions
        actions={[
          expressEntry === '1' && {text: '快递录入', outlined: true, onPress: onEnter},
          offlineSendExpress === '1' && {text: '线下已送达', outlined: true, onPress: onHandedOver},
        ]}
      />
    </View>
  </View>
);

/**
 * In `actions`, the margin of -14 cancels the card's padding of 14 at the sides and the bottom. At
 * the top, -8 against the card's gap of 12 leaves 4 between text and buttons.
 */
const styles = StyleSheet.create({
  content: {gap: 8, paddingBottom: 20},
  card: {gap: 12, padding: 14, backgroundColor: colour.card},
  // They have a padding of their own.
  actions: {margin: -14, marginTop: -8},
  success: {...look.heading, color: colour.action, textAlign: 'center'},
  question: {...look.text, lineHeight: 20},
  text: {...look.text, lineHeight: 20},
  bold: {fontWeight: 'bold'},
  waiting: {color: colour.waiting},
  refused: {color: colour.refused},
  action: {color: colour.action},
  button: {alignSelf: 'center'},
});
