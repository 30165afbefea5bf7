/*
 * Asks an owner for pictures that prove a vehicle is his and sends them with a few answers. The
 * abstract base loads the pending vehicle, draws the page and submits; its two subclasses say
 * which proofs are needed and which answers go along. A press leads through submit to the
 * inherited submitProofs, which waits for the pictures and checks them before it sends.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {BottomButton} from '../../widget/BottomButton';
import {FormOptions, FormRow} from '../../widget/form/FormRow';
import {FormScroll} from '../../widget/form/FormScroll';
import {PageFrame} from '../../widget/page/PageFrame';
import type {CheckValues} from '../licence/licenceCheck';
import {pendingVehicle} from '../licence/stored';
import type {VehicleDetailsBean} from '../records/ReqVehicleDetails';
import {ProofPage} from './ProofPage';
import {type Proof, proofs, storedProofs} from './proofs';

export interface ProofParams {
  mode?: number;
  isAdd?: boolean;
  vehicleId?: string;
  ownFlag?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ProofMaterialsPage: ProofParams;
    KindredMaterialsPage: ProofParams;
  }
}

const {affiliation, purchase, payment, kinship} = proofs('车老板');

/** The owner of several vehicles proves that one of them is his. */
abstract class OwnerProofPage<State extends object = object> extends ProofPage<State> {
  params = this.getParams<ProofParams>();

  /**
   * Asked again at each render and at the press, so it has to follow the current state: proofs
   * that it leaves out are neither shown nor sent.
   */
  protected abstract proofs(): Proof[];
  protected abstract answers(): CheckValues;

  /** Without the photos: those that the user adds after the press are sent, too. */
  entered() {
    return this.answers();
  }

  protected storedAnswers(_vehicle: VehicleDetailsBean): Partial<State> {
    return {};
  }

  protected async loadStored() {
    const vehicle = await pendingVehicle();
    if (!vehicle) return undefined;
    // Opened for 'V1' while 'V2' is pending, the page gets an empty set of pictures, not
    // undefined, which would mean a failed load. If either id is absent, the pending pictures are
    // taken.
    const {vehicleId} = this.params;
    // The back end has only the proofs of the vehicle that is being added.
    if (vehicleId && vehicle.vehicleId && vehicle.vehicleId !== String(vehicleId)) return {images: {}};
    // The relation goes in as an answer, so one that the user has already chosen survives a late
    // reply.
    return {
      answers: this.storedAnswers(vehicle),
      images: storedProofs(vehicle.proofPictureUrl1, vehicle),
    };
  }

  private submit = () => {
    const {vehicleId, ownFlag = '0'} = this.params;
    // The subclass's answers are spread last and would win over vehicleId and ownFlag.
    this.submitProofs(this.proofs(), {vehicleId, ownFlag, ...this.answers()});
  };

  protected renderQuestion(): React.ReactNode {
    return null;
  }

  render() {
    // Number lets 1 and '1' both match; a missing mode becomes NaN and gets the other title.
    const title = Number(this.params.mode) === 1 ? '证件过期上传' : '车辆认证';
    return (
      <PageFrame
        bottom={
          <BottomButton
            action={this.stored.action()}
            text={LanguageType.getTxt('提交上传')}
            onPress={this.submit}
          />
        }
        clickRight={Method.openServerPopWindow}
        page={this}
        rightText="客服"
        title={title}
      >
        <FormScroll>
          {this.renderQuestion()}
          {this.renderProofs(this.proofs())}
        </FormScroll>
      </PageFrame>
    );
  }
}

const AFFILIATION = '1';
const PURCHASE = '3';

/** The vehicle is registered for a company, or was bought from someone else. */
export class ProofMaterialsPage extends OwnerProofPage<{ownRelation: string}> {
  state = {ownRelation: AFFILIATION};

  /**
   * An absent relation must not become a key: setting it to undefined would wipe the default '1'
   * and drop the affiliation proof.
   */
  protected storedAnswers({ownRelation}: VehicleDetailsBean) {
    return ownRelation ? {ownRelation} : {};
  }

  protected proofs() {
    // Whatever is not '1' asks for the two purchase proofs, in step with the option that
    // renderQuestion marks as selected.
    return this.state.ownRelation === AFFILIATION ? [affiliation, purchase, payment] : [purchase, payment];
  }

  protected answers() {
    return {ownRelation: this.state.ownRelation};
  }

  protected renderQuestion() {
    return (
      <FormRow label="车辆所属关系" required="after">
        <FormOptions
          options={[
            {label: '挂靠关系', value: AFFILIATION},
            {label: '购买关系', value: PURCHASE},
          ]}
          selected={this.state.ownRelation === AFFILIATION ? AFFILIATION : PURCHASE}
          onChange={ownRelation => this.answer({ownRelation})}
        />
      </FormRow>
    );
  }
}

/** The vehicle is registered for a relative. */
export class KindredMaterialsPage extends OwnerProofPage {
  protected proofs() {
    return [kinship];
  }

  protected answers() {
    return {domesticRelationFlag: '1'};
  }
}
