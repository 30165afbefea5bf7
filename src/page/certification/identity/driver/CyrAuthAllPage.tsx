/*
 * Guides a driver through his papers card by card and submits them once they are complete. Papers
 * and answer are held together in one field, replaced as a whole by each load or new choice, and
 * drawn from there. Paper pages and host events mark them as out of date and start a reload.
 * Changing the answer and submitting both run as steps under one shared key, and first make sure
 * that the papers are current. A submission ends in the success screen, or first passes the checks
 * that the promotion asks for.
 */
import {ScrollView, StyleSheet, Text} from 'react-native';
import {Constant} from '../../../../core/Constant';
import {EventBus} from '../../../../core/EventBus';
import {gScreen_width} from '../../../../core/device/screen';
import {LanguageType} from '../../../../core/language/LanguageType';
import {ResultData} from '../../../../core/http/ResultData';
import {service} from '../../../../core/http/service';
import {Method} from '../../../../core/Method';
import {openPage} from '../../../../core/navigation/openPage';
import {RouterUrl} from '../../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../../core/navigation/RouterUtils';
import type {DataOf, ScreenName} from '../../../../core/navigation/ScreenName';
import {onEvent, onPageEvent} from '../../../../core/tracking/Tracking';
import {ReqQueryUserBriefInfo} from '../../../common/account/ReqQueryUserBriefInfo';
import {BottomButton} from '../../../widget/BottomButton';
import {colour, look} from '../../../widget/look';
import {Notice} from '../../../widget/Notice';
import {BaseCommPage} from '../../../widget/page/BaseCommPage';
import {type ExchangeOptions, isShown, leave, load, quiet} from '../../../widget/page/exchange';
import {PageFrame} from '../../../widget/page/PageFrame';
import {Run, type Step} from '../../../widget/page/Run';
import {UITitleWhiteView} from '../../../widget/page/UITitleWhiteView';
import {whenBack} from '../../../widget/page/whenBack';
import {UIImageBackGround} from '../../../widget/picture/UIImageBackGround';
import {QueryDriverBehaviorRetentionConfig} from '../../help/BehaviorGuideHelper';
import {openCertificationHelp} from '../../help/IdentityFooter';
import type {CheckValues} from '../../licence/licenceCheck';
import {DRIVER_CERTIFICATION, ReqIntelligentAudit2CacheClear} from '../../licence/licenceRequests';
import {PaperCopy} from '../../licence/PaperCopy';
import {tellProofs} from '../../proof/materialTip';
import {EUserLicense, ReqQueryUserLicense} from '../../records/EUserLicense';
import {type QuserPromote, ReqUserPromoteNew} from '../authRequests';
import {type IdentityStep, verified} from '../steps';
import {ChooseTypeCard} from './ChooseTypeCard';
import {CyrAuthDetainDialog} from './CyrAuthDetainDialog';
import {
  hasPapersFor,
  isComplete,
  isMismatch,
  isThere,
  type DriverPapers,
  statusOf,
  storedAnswer,
} from './driverPapers';
import {type StepAction, stepActions, StepCard} from './StepCard';

class ReqFirstUserPromoteTime extends service('mms-app/member/firstUserPromoteTime', {}, ResultData) {}

/**
 * Holds only flags for drawing; the papers themselves are kept outside React's state.
 */
interface DriverAuthState {
  /** The driver was rejected before, and is not asked. Not known at first. */
  isReject?: boolean;
  /** What is shown may be out of date, and could not be loaded anew. */
  isOld?: boolean;
}

/**
 * Drawn until the first answer comes: no paper has a status, so the later cards are locked. It is
 * one shared object and must not be changed.
 */
const NOTHING: DriverPapers = {set: new EUserLicense(), chooseType: ''};

const PAGE = 'rzym';
const DETAINED = 'CyrAuthAllPage_onClickBack';
const CHANGED = '认证资料已更新，请核对并完善后再提交';
const SILENT_SIGNED = 'event_H5_silentProtoco_page';

/**
 * Must be called only when the question is about to appear, because the call itself reports both
 * page views. That is why it is passed on as a function and not as a finished object.
 */
const faceAsked = () => {
  for (const pageId of ['tszrlrz', 'sjrzrlrzts']) onPageEvent({pageId}, false, 0);
  return {
    msg: '当前账号存在风险,请优先完成人脸认证',
    cancel: '关闭',
    onCancel: () => onEvent({pageId: 'sjrzrlrzts', tableId: 'sjrzrlrzts_gb'}),
    ok: '人脸认证',
    onOk: () => {
      onEvent({pageId: 'tszrlrz', tableId: 'tszrlrz_rlrz', event: 'click'});
      onEvent({pageId: 'sjrzrlrzts', tableId: 'sjrzrlrzts_rlrz'});
    },
    canBack: false,
  };
};

/** The screen of success closes all others. So it does not open for a driver who is on that of a paper by then. */
const ended: IdentityStep = ({page}) => {
  if (isShown(page)) page._openPageExit('CertificationSubmitSuccessPage');
  else leave(page);
  return true;
};

/**
 * Serves as the last step after the checks, and is also called directly when the promotion asks
 * for none.
 */
const accepted: IdentityStep = run => run.accept('您的认证信息提交成功', [ended]);

/** An individual driver certifies himself, part by part. The host opens it. */
export class CyrAuthAllPage extends BaseCommPage<DriverAuthState> {
  state: DriverAuthState = {};
  /** No state, since a press may come before React has drawn the last answer. Undefined before the first one. */
  private given?: DriverPapers;
  /**
   * Decides whether the papers still count: refresh marks them as outdated, and known loads them
   * again for as long as isCurrent says no.
   */
  private readonly copy = new PaperCopy();

  componentDidMount() {
    super.componentDidMount();
    const events = EventBus.getInstance();
    // Both handlers are arrow fields and not methods, so the same function can be handed to
    // removeListener later and `this` stays bound.
    events.addListener(Constant.event_certification_cyr_refresh_subscript, this.refresh);
    events.addListener(SILENT_SIGNED, this.signed);
    // On return to this page a copy that was left behind is loaded again without disturbing the
    // driver.
    this.whenLeft(whenBack(this.props.navigation, () => this.copy.isLeftBehind() && void this.load(quiet)));
    void this.load();
    void this.loadReject();
    // Nothing waits for this reply or the one below, and neither changes what the page shows.
    void load(undefined, new ReqFirstUserPromoteTime(), quiet);
    const watched = {monitorScope: '11', nodeType: '1', interventionStrategy: '3', status: '1'};
    void load(undefined, new QueryDriverBehaviorRetentionConfig(watched), quiet);
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    const events = EventBus.getInstance();
    events.removeListener(this.refresh);
    events.removeListener(this.signed);
  }

  /** Undefined: it could not be loaded, or something newer shows. */
  private async load(options?: ExchangeOptions): Promise<DriverPapers | undefined> {
    const set = await this.copy.load(() => this.copy.query(this, new ReqQueryUserLicense(), options));
    // The driver may have left during the request, and then nothing may be drawn any more.
    if (!this.isUIWorking()) return undefined;
    // Stands before the check for an empty result on purpose of order: a failed load must set the
    // flag too, or the button would stay disabled with no way to try again.
    this.setState({isOld: !this.copy.isCurrent()});
    if (!set) return undefined;
    // The answer held by the page goes before the stored one: with '1' chosen and '0' in the
    // record, '1' stays. An empty string counts as no answer, hence || and not ??.
    return this.show({set, chooseType: this.given?.chooseType || storedAnswer(set)});
  }

  private show(given: DriverPapers) {
    // The field is set before the redraw, and a caller that goes on at once already finds the new
    // papers in it.
    this.given = given;
    this.forceUpdate();
    return given;
  }

  /** After a correction the papers are loaded anew: the old ones must not count. */
  private known = async () => (this.copy.isCurrent() ? this.given : this.load());

  private async loadReject() {
    const user = await load(undefined, new ReqQueryUserBriefInfo(), quiet);
    // If his record can't be read, the driver has to answer: without that nothing may be submitted.
    if (this.isUIWorking()) this.setState({isReject: String(user?.examineType) === '2'});
  }

  /**
   * Marking comes first, so that the old papers stop counting even if the reload fails.
   */
  private refresh = async () => {
    this.copy.outdate();
    await this.load(quiet);
  };

  /**
   * The opened page gets a callback that ends in refresh, so a saved paper shows up here without a
   * further step by the driver.
   */
  private open<Name extends ScreenName>(page: Name, data?: DataOf<Name>) {
    // It is not known yet what the driver has given before.
    if (!this.given) void this.load();
    else openPage(page, data, {callBack: () => void this.refresh()});
  }

  /**
   * The action on the card decides the page: a first upload and a correction have different ones.
   */
  private openIdCard = (action: StepAction) => {
    const isFirst = action === stepActions.complete;
    this.open(isFirst ? 'CertificationAuthenticationPage' : 'CertificationAuthenticationNoPassPage');
    onEvent({pageId: PAGE, tableId: isFirst ? 'rzym_sfrz_qwc' : 'rzym_sfz_xgzj', event: 'click'});
  };

  private openLicence = () => {
    this.open('DriverLicenseAuthPage', {mode: 0});
    onEvent({pageId: PAGE, tableId: 'rzym_jsz_qwc', event: 'click'});
  };

  private openVehicle = async () => {
    onEvent({pageId: PAGE, tableId: 'rzym_qwc'});
    const status = this.given?.set.vehicle?.licenseStatus;
    // A rejected vehicle is corrected in a screen of the host, and the page of this program must
    // not open as well.
    if (status === '2') {
      void RouterUtils.skipRouter(RouterUrl.CertificationVehicleAuditNotPassedActivity, {});
      return;
    }
    // With status '3' the driver first reads about proofs, and a falsy answer keeps him here. With
    // another status, or none, the right side is not evaluated and the page opens directly.
    if (status !== '3' || (await tellProofs(this, true))) this.open('CyrAuthCarPage');
  };

  private openQualification = () =>
    this.open('QualificationCertificatePage', {newType: '5', qualification: this.given?.set.qualification});

  // ---- Does the driver pick orders himself? ----

  private choose = (chooseType: string) => {
    onEvent({pageId: PAGE, tableId: chooseType === '1' ? 'rzym_zzzd_s' : 'rzym_zzzd_f'});
    // Works on current papers, not on those drawn at the tap. The same answer again ends well
    // without a change. If papers depend on the old answer, consent and clearing come first;
    // otherwise the new answer is only kept here and reaches the back end with the submission.
    const chosen: Step = async run => {
      const known = await this.known();
      if (!known || known.chooseType === chooseType) return Boolean(known);
      if (hasPapersFor(known)) return run.go([agreed, cleared(known.set)]);
      this.show({...known, chooseType});
      return true;
    };
    const agreed: Step = run =>
      run.ask({
        title: '温馨提示',
        msg: '切换后您当前维护的车辆证件信息/从业资格证信息将全部清空，是否继续操作？',
        cancel: '取消',
        ok: '确认',
      });
    const cleared =
      (set: EUserLicense): Step =>
      async run => {
        const request = new ReqIntelligentAudit2CacheClear({
          vehicleId: set.vehicle?.vehicleId,
          isDelQualification: '1',
        });
        const reply = await run.send(request);
        // Tests for false explicitly, because a lost reply is undefined and must go on to the
        // reload below.
        if (reply?.isSuccess() === false) return run.refuse(reply.getMsg() ?? '');
        // Must come before the refresh. The reload keeps the answer it finds in the page, so it
        // would otherwise keep the old one, and showing `set` afterwards would bring the cleared
        // papers back.
        if (reply) this.show({set, chooseType});
        // Even without an answer, the papers may have been taken back.
        await this.refresh();
        // Without a reply the step counts as failed, although the papers were loaded again.
        return Boolean(reply);
      };
    // Uses the same key as submit, so papers can't be cleared while they are being submitted.
    void Run.start(this as BaseCommPage, DRIVER_CERTIFICATION, [chosen]);
  };

  // ---- Submitting ----

  private promoted = async (run: Run<CheckValues>, seen?: DriverPapers) => {
    const known = await this.known();
    // The driver may have closed the wait overlay, and be on the screen of a paper to correct it.
    if (!known || !(await run.untilShown())) return false;
    // Compares objects, not contents: the very set that was drawn at the tap may go. A set loaded
    // since then may go only if the driver had seen an earlier one and the new one is complete. If
    // nothing was drawn, `seen` is undefined and the driver has to look first.
    const isReady = known === seen || (seen && isComplete(known, this.state.isReject));
    // Checked after the wait, since a correction in the meantime either replaces this.given or
    // leaves the copy outdated.
    if (!isReady || known !== this.given || !this.copy.isCurrent()) return run.refuse(CHANGED);
    const {set, chooseType} = known;
    const {idCard, driverLicense, vehicle} = set;
    // Name and number are put in the run's form for the later steps; the face check sends both.
    Object.assign(run.form, {idCardName: idCard?.idCardName, idCardNo: idCard?.idCardNo});
    const request = new ReqUserPromoteNew({
      idCardEffectDate: idCard?.idCardEffectDate,
      quasiVehicleType: driverLicense?.quasiVehicleType,
      driverLicEffectDate: driverLicense?.driverLicEffectDate,
      qualificationLicEffectDate: vehicle?.qualificationLicEffectDate,
      trailerVehicleLicenseEffectDate: vehicle?.trailerVehicleLicenseEffectDate,
      isPickUpTheListBySelf: chooseType,
    });
    const promotion = await run.submit(request);
    if (!promotion) return false;
    // Only '1' asks for something, so an empty field counts as no. With both fields empty the
    // certification is accepted straight away.
    if (promotion.threeFactorRiskState !== '1' && promotion.verifyState !== '1') return accepted(run);
    const face = this.faceOf(promotion);
    // The order matters: accepted reports success and leaves the page, so it may run only after
    // the checks have passed.
    return run.go([verified(promotion, {question: faceAsked, face, role: '2'}), accepted]);
  };

  /** The host has a screen of its own for a driver whose face the back end does not know: he can appeal there. */
  private faceOf = ({faceReason: reason}: QuserPromote) => ({
    reason,
    refused: () => {
      // Read when the face is refused, so it is the answer held at that moment.
      const chooseType = this.given?.chooseType;
      const data = {faceReason: '1', isLogin: '0', FromFrag: '5', userUpdate: '1', chooseType};
      void RouterUtils.skipRouter(RouterUrl.LoginFaceRecognitionFailureRouter, data);
      onPageEvent({pageId: 'rlsbwcg'}, false, 0);
    },
  });

  /** `seen`: what stood there when the driver tapped. */
  private submit(seen?: DriverPapers) {
    onEvent({pageId: PAGE, tableId: 'rzym_qrtj', event: 'click'});
    const form: CheckValues = {};
    // Keeps the papers of the tap, while promoted looks up the current ones later and compares the
    // two.
    const promoted: Step<CheckValues> = run => this.promoted(run, seen);
    void Run.start(this as BaseCommPage, DRIVER_CERTIFICATION, [promoted], form);
  }

  /**
   * The host's event has no tap behind it, so the papers held now stand for those the driver has
   * seen.
   */
  private signed = () => this.submit(this.given);

  private back = async () => {
    onEvent({pageId: PAGE, tableId: 'rzym_fh', event: 'click'});
    if (Method.getStringExtra(DETAINED) !== '1') {
      // Set before the question is shown, so a driver who decides to stay is not asked again at
      // his next attempt.
      Method.putStringExtra(DETAINED, '1');
      // Staying gives undefined and leaving gives true; anything but true ends the method here.
      const isLeaving = await this.askView<boolean>(give => (
        <CyrAuthDetainDialog onLeave={() => give(true)} onStay={() => give()} />
      ));
      if (!isLeaving) return;
    }
    this._goBack();
  };

  render() {
    // Read once for each drawing, so that the button hands over exactly the set shown with it,
    // even if this.given is replaced before the press arrives.
    const {given} = this;
    const {set, chooseType} = given ?? NOTHING;
    // isReject has three values: the question appears only for false, not while it is still
    // undefined. isOld enables the button even for incomplete papers, because a press then loads
    // them anew.
    const {isReject, isOld} = this.state;
    const {idCard, driverLicense, vehicle, qualification} = set;
    const isRejected = [idCard, driverLicense, vehicle].some(part => part?.licenseStatus === '2');
    // The vehicle and the qualification stay locked until both the ID card and the driving licence
    // are there, while the licence waits for the ID card alone.
    const isLocked = !isThere(idCard) || !isThere(driverLicense);
    return (
      <PageFrame
        bottom={
          <BottomButton
            enabled={isOld || isComplete({set, chooseType}, isReject)}
            text={LanguageType.getTxt('确认提交')}
            onPress={() => this.submit(given)}
          />
        }
        head={
          <UIImageBackGround resizeMode="cover" source="icon_cyr_auth_bg" style={styles.head}>
            <UITitleWhiteView
              clickBack={this.back}
              isShowCustomer={false}
              title={LanguageType.getTxt('个体司机认证')}
            />
          </UIImageBackGround>
        }
        page={this}
        pageId={PAGE}
        onBack={this.back}
      >
        <ScrollView>
          <Notice refused text={isRejected && '部分材料与认证内容不符合 请重新提交'} />
          <StepCard
            heading="第一步"
            help={<HelpLink />}
            status={idCard?.licenseStatus}
            subtitle="上传本人身份证"
            title="身份认证"
            onPress={this.openIdCard}
          />
          <StepCard
            heading="第二步"
            isLocked={!isThere(idCard)}
            status={driverLicense?.licenseStatus}
            subtitle="上传本人驾驶证"
            title="驾驶证"
            onPress={this.openLicence}
          />
          {isReject === false && <ChooseTypeCard chooseType={chooseType} onChoose={this.choose} />}
          {chooseType === '1' && (
            <StepCard
              isLocked={isLocked}
              status={statusOf(vehicle)}
              subtitle="上传行驶证等车辆证件"
              title="车辆认证"
              warning={isMismatch(set) && <Text style={styles.warning}>准驾车型与车辆类型不符，请修改</Text>}
              onPress={this.openVehicle}
            />
          )}
          {isReject === false && chooseType === '0' && (
            <StepCard
              hasRejectedStamp={false}
              isLocked={isLocked}
              status={statusOf(qualification)}
              subtitle="如您使用总质量4.5吨以上车辆承运需上传从业资格证"
              title="从业资格证"
              onPress={this.openQualification}
            />
          )}
          <Text
            accessibilityRole="link"
            style={styles.link}
            onPress={() => void RouterUtils.skipRouter(RouterUrl.CertificateRoleChangeActivity, {})}
          >
            {LanguageType.getTxt('会员类型变更 >')}
          </Text>
        </ScrollView>
      </PageFrame>
    );
  }
}

const HelpLink = () => (
  <Text
    accessibilityRole="link"
    style={styles.help}
    onPress={() => {
      openCertificationHelp(1);
      onEvent({pageId: PAGE, tableId: 'rzym_rzydwt', event: 'click'});
    }}
  >
    认证遇到问题
  </Text>
);

/**
 * The head keeps the proportion 375 to 190: a screen 375 wide gets a height of 190, one 750 wide
 * gets 380.
 */
const styles = StyleSheet.create({
  head: {width: gScreen_width, height: (gScreen_width * 190) / 375, backgroundColor: colour.action},
  help: {...look.text, paddingVertical: 6, color: colour.waiting},
  warning: {...look.text, color: colour.refused},
  link: {...look.link, padding: 20, textAlign: 'center'},
});
