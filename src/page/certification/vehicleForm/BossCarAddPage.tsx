/*
 * Lets an owner add a vehicle and asks for different proofs depending on who owns it. The two
 * extra questions write ownFlag and domesticRelationFlag into the form, and the papers read these
 * flags to decide whether they are shown. When all is filled in, the single save step sends the
 * form in the shape made by ownerVehicle.
 */
import type {ProofParams} from '../proof/ownership';
import {added} from './added';
import {type Paper, type Vehicle, vehiclePapers} from './papers';
import {CarItemCheckView} from './rows';
import {ownerVehicle, ReqCarOwnerNewVehicle} from './savedVehicle';
import {VehicleForm} from './VehicleForm';

const proofData = ({vehicleId, ownFlag}: Vehicle): ProofParams => ({
  vehicleId,
  mode: 0,
  isAdd: true,
  ownFlag: ownFlag || '0',
});

const kinship: Paper<'KindredMaterialsPage'> = {
  title: '亲属关系证明',
  // Both flags are needed: a relation answered earlier stops counting once the user switches to a
  // vehicle that is not his own.
  isShown: ({ownFlag, domesticRelationFlag}) => ownFlag === '1' && domesticRelationFlag === '1',
  isDone: ({domesticRelationUrl}) => Boolean(domesticRelationUrl),
  page: 'KindredMaterialsPage',
  data: proofData,
};

const ownership: Paper<'ProofMaterialsPage'> = {
  title: '证明材料',
  isShown: ({ownFlag}) => ownFlag !== '1',
  // One of the two pictures is enough.
  isDone: ({carPurchaseProofPictureUrl, paymentProofPictureUrl}) =>
    Boolean(carPurchaseProofPictureUrl || paymentProofPictureUrl),
  page: 'ProofMaterialsPage',
  data: proofData,
};

/**
 * The rest pattern takes three of the common papers out by name; what remains is listed before
 * kinship and ownership.
 */
const {
  photos: _photos,
  proofs: _proofs,
  qualification: _qualification,
  ...papers
} = vehiclePapers({
  addOrManage: 2,
  alwaysNew: ['driving', 'temporaryPlate'],
});

/** The owner of several vehicles adds one. */
export class BossCarAddPage extends VehicleForm {
  protected readonly answers: (keyof Vehicle)[] = [
    'vehicleFlag',
    'emissionStandard',
    'backup1',
    'backup2',
    'ownFlag',
    'domesticRelationFlag',
  ];
  /**
   * The relation has no default, so the kinship paper stays hidden until that question has been
   * answered with yes, even for an own vehicle.
   */
  protected readonly unanswered = {vehicleFlag: '1', backup1: '0', backup2: '0', ownFlag: '0'};
  protected readonly papers = [...Object.values(papers), kinship, ownership];

  protected renderQuestions(vehicle: Vehicle) {
    const isOwn = vehicle.ownFlag === '1';
    return (
      <>
        {super.renderQuestions(vehicle)}
        <CarItemCheckView
          isFirst={isOwn}
          options={['自有车辆', '非自有车辆']}
          title="车辆所属"
          onChange={own => this.answer({ownFlag: own ? '1' : '0'})}
        />
        {isOwn && (
          <CarItemCheckView
            isFirst={vehicle.domesticRelationFlag === '1'}
            title="是否为亲属关系"
            onChange={isRelated => this.answer({domesticRelationFlag: isRelated ? '1' : '0'})}
          />
        )}
      </>
    );
  }

  protected readonly save = [
    added({request: vehicle => new ReqCarOwnerNewVehicle(ownerVehicle(vehicle)), isTold: true}),
  ];
}
