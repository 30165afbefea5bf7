/*
 * Three request classes, each built by service from a path, a table of fields and a reply class.
 * The two link requests share carrierId and answer with a relationId, and the face recognition
 * request takes a field of that same name.
 */
import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';

/**
 * A function and not a value, so the login is not read when the module loads.
 */
const carrierId = () => Method.getLogin().userId;

class BossRelationBean extends ResultData {
  relationId = '';
}

/** A driver links an owner who is not registered yet. */
export class ReqAddCarrierBoss extends service(
  'mms-app/mms/login/addCarrierBossRelationNew',
  {carrierId, ...texts('carrierBossMobile', 'carrierBossName', 'carrierBossIdCard')},
  BossRelationBean,
) {}

export class ReqAddExitCarrierBoss extends service(
  'mms-app/mms/login/addCarrierBossRelation',
  {carrierId, ...texts('carrierBossMobile', 'carrierBossName')},
  BossRelationBean,
) {}

export class ReqFaceRecognitionForRelation extends service(
  'mms-app/relation/faceRecognitionForRelation',
  {orderNo: text, relationId: text},
  ResultData,
) {}
