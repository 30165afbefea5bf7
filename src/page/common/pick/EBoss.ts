import {ResultData} from '../../../core/http/ResultData';
import {TextUtils} from '../../../core/utils/TextUtils';

/** A vehicle owner for whom the driver may pick. */
export class EBoss extends ResultData {
  /**
   * The driver himself. Everybody shares this one record: the forms write the driver's name and mobile into it and
   * compare others with it.
   */
  static readonly EMPTY = new EBoss('自己', '自己');

  static readonly hasTextsOnly = true;
  /** Null: the owner has not been examined. The start value would mean that he has passed. */
  static readonly nullable = ['examineType'];

  /** '' for the driver himself. */
  carrierBossId = '';
  carrierBossMobile = '';
  /** "1": examined and passed. Nobody else can be chosen. */
  examineType: string | null = '1';
  riskAudit = '';
  /** Why this owner cannot be chosen. */
  tip?: string;
  /** "1": the driver owns the vehicle himself. */
  carrierOwn?: string;
  isVipContractCapacity?: string;

  // The owners of a carpool vehicle come with these.
  userId?: string;
  customerNm?: string;
  serialNumber?: string;
  vehicleId?: string;

  constructor(
    public carrierBossName?: string,
    public userName?: string,
  ) {
    super();
  }

  equalsBoss({carrierBossId}: {carrierBossId?: string}) {
    return TextUtils.equals(this.carrierBossId, carrierBossId);
  }

  /** No risk review holds the owner back. */
  isRiskAudit() {
    return ['', '4'].includes(this.riskAudit);
  }

  isNoExamineType() {
    return !TextUtils.equals(this.examineType, '1');
  }

  /** 1386****905 */
  getCarrierBossMobile() {
    const mobile = this.carrierBossMobile;
    return mobile.length < 11 ? mobile : `${mobile.slice(0, 4)}****${mobile.slice(8)}`;
  }
}
