/*
 * Shows one relation between an owner and a driver, and in a second page lets the owner agree to
 * it or refuse it. The first page loads the relation and renders it with nothing to press; the
 * second inherits that and changes the title, the masking, the consents and the buttons. Agreeing
 * is a run in which the driver's data must be on screen, the consents given and the contract
 * settled before the agreement is sent.
 */
import {NumUtil} from '../../../core/utils/NumUtil';
import {ButtonRow} from '../../widget/Card';
import {FormScroll} from '../../widget/form/FormScroll';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step, submit} from '../../widget/page/Run';
import {consentMissing, type Consents, ContractSection, noConsents} from './ContractSection';
import {
  type DriverDetails,
  ReqAgreeCarrierRelation,
  ReqDriverDetails,
  ReqRejectRelation,
} from './relationRequests';
import {showRelation, SectionTitle, Settled, VehicleNote, VehicleRows} from './relationRows';
import {contractOpeners, contractSettled} from './steps';

/**
 * The state of these pages. It has nothing to do with the type of the same name in
 * relationRequests, which holds the codes of a relation.
 */
interface RelationState {
  relation?: DriverDetails;
  consents: Consents;
}

interface RelationParams {
  relationId?: string;
  fromActivity?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    DriverDetailsActivity: RelationParams;
    DriverEmploymentConfrimActivity: RelationParams;
  }
}

/** The relation between a vehicle owner and one of his drivers. */
export class DriverDetailsActivity extends BaseCommPage<RelationState> {
  protected params = this.getParams<RelationParams>();
  protected relationId = this.params.relationId ?? '';
  /**
   * This field and the next two are what a subclass changes. Its values are set after the fields
   * of this class, so they may be read in render or later, but not in an initializer here.
   */
  protected title = '司机详情';
  protected isMasked = false;
  protected asInput = true;
  /**
   * Both consents show as given, and as this page sets no handler they stay that way.
   */
  state: RelationState = {consents: {toContract: true, toNotice: true}};

  componentDidMount() {
    super.componentDidMount();
    showRelation(this, this.relationId, relation => this.setState({relation}));
  }

  protected changeConsents?: (consents: Consents) => void;

  protected renderButtons(): React.ReactNode {
    return null;
  }

  render() {
    const {relation, consents} = this.state;
    const {asInput} = this;
    // The relation is undefined until the reply arrives, so the rows first render without values.
    const mobile = this.isMasked ? NumUtil.hideMobile(relation?.carrierMobile) : relation?.carrierMobile;
    return (
      <PageFrame bottom={this.renderButtons()} page={this} title={this.title}>
        <FormScroll>
          <SectionTitle title="关联司机信息" />
          <Settled required asInput={asInput} label="姓名" value={relation?.carrierName} />
          <Settled required asInput={asInput} label="身份证号" value={relation?.carrierIdCardNo} />
          <Settled required asInput={asInput} label="手机号码" value={mobile} />
          <ContractSection consents={consents} onChange={this.changeConsents} />
          <SectionTitle title="选择关联车辆(非必填)" />
          <VehicleNote />
          <Settled asInput={asInput} label="车牌号码" value={relation?.plateNumber} />
          <VehicleRows asInput={asInput} vehicle={relation} />
        </FormScroll>
      </PageFrame>
    );
  }
}

/** The owner agrees to employ a driver, or refuses. */
export class DriverEmploymentConfrimActivity extends DriverDetailsActivity {
  protected title = '修改关联车辆';
  protected isMasked = true;
  protected asInput = false;
  /**
   * Replaces the inherited state: here the owner starts without consents and has to give them
   * himself.
   */
  state: RelationState = {consents: noConsents};
  protected changeConsents = (consents: Consents) => this.setState({consents});

  /**
   * The refusal is sent only if the page was opened with "1", as the driver list does. Opened in
   * another way, the button leaves the relation untouched and goes back.
   */
  private refuse = async () => {
    const {relationId} = this;
    if (this.params.fromActivity !== '1') {
      this._goBack();
      return;
    }
    const request = new ReqRejectRelation({relationId, prePayType: '0'});
    const done = await submit(this, `relation ${relationId}`, request, {refused: 'toast'});
    if (done) finish(this, {sayIfAway: done.resultMsg});
  };

  /** The vehicle owner sees whom he employs. */
  private known: Step = async run => {
    // Normally the relation has loaded with the page and this passes at once. If it has not, it is
    // loaded now, but the answer is false even on success: the owner is asked to check the driver
    // and has to press again.
    if (this.state.relation) return true;
    const request = new ReqDriverDetails({relationId: this.relationId});
    const relation = await run.load(request, {refused: 'toast'});
    if (!relation) return false;
    this.setState({relation});
    this._showToast('请核对司机信息后再确认');
    return false;
  };

  /**
   * The step that binds, so it stands last in the run. Without a result the page stays open and
   * the owner can press again.
   */
  private agreed: Step = async run => {
    const request = new ReqAgreeCarrierRelation({relationId: this.relationId});
    const done = await run.submit(request, {refused: 'toast'});
    if (done) finish(this, {sayIfAway: done.resultMsg});
    return Boolean(done);
  };

  private consented: Step = () => {
    // Reads the state at the moment it runs, not as it was at the press, so the same step can be
    // used twice in one run.
    const missing = consentMissing(this.state.consents, ['请勾选同意生成电子合同！', '请勾选《合同须知》！']);
    if (missing) this._showToast(missing);
    return !missing;
  };

  private agree = () => {
    // Suppose both boxes are ticked at the press and one is cleared while the contract is being
    // settled: the second check then answers false and the agreement is not sent.
    const {relationId} = this;
    const contract = {relationId, from: contractOpeners.relation, prePayType: '0'};
    // The user may take his consent back until the last moment.
    const steps = [this.known, this.consented, contractSettled(contract), this.consented, this.agreed];
    void Run.start(this as BaseCommPage, `relation ${relationId}`, steps);
  };

  /**
   * Takes the place of the inherited method, which gives no buttons; the inherited render calls it
   * for the bottom of the page.
   */
  protected renderButtons() {
    return (
      <ButtonRow
        actions={[
          {text: '拒绝关联', outlined: true, onPress: this.refuse},
          {text: '同意关联', onPress: this.agree},
        ]}
      />
    );
  }
}
