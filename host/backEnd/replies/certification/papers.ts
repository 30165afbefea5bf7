/*
 * Answers queries about vehicle papers and stores what the user enters for them. A check that asks
 * for saving goes through a table that picks the fields for its type and renames them for one of
 * two records: the vehicle in the story's certification, or a pending vehicle kept in memory for
 * each call of paperReplies. The detail queries then return those records, so a form can be left
 * and resumed. Replies standing for text read from pictures are made up and don't look at the
 * picture.
 */
import type {Inputs, Replies} from '../../reply';
import {GIVEN} from '../../story/certification';
import {day} from '../../story/dates';
import {idCards} from '../../story/people';
import {photo} from '../../story/photos';
import type {Story} from '../../story/Story';
import {licencePictures} from './pictures';

/** What a check saves, by its type. The same values have other names in each of the records that hold them. */
const saved: Record<string, {names: string[]; details?: Inputs; certified?: Inputs}> = {
  '5': {
    names: ['qualificationLicUrl', 'qualificationLicName', 'qualificationLicEffectDate'],
    details: {qualificationLicUrl: 'qualificateUrl'},
    certified: {qualificationLicUrl: 'qualificatePicUrl'},
  },
  '6': {
    names: [
      'vehicleLicenseUrl',
      'annualVehicleLicenseUrl',
      'isElectronicAnnualVehicleLicense',
      'plateNumber',
      'vehicleLicenseEffectDate',
    ],
    details: {vehicleLicenseUrl: 'triverPermitUrl'},
  },
  '7': {
    names: [
      'transportLicenseUrl',
      'transportLicensePlateNumber',
      'businessLicenceNo',
      'isElectronicTransportLicense',
    ],
    details: {transportLicenseUrl: 'roadTransportPermitUrl'},
  },
  '8': {names: ['transportPermissionLicenseUrl']},
  '9': {
    names: [
      'vehicleBodyLicenseUrl',
      'trailerVehicleLicenseUrl',
      'vehicleBodyLicensePlateNumber',
      'trailerVehicleLicenseEffectDate',
      'isElectronicTrailerVehicleLicense',
    ],
    details: {vehicleBodyLicenseUrl: 'trailerNewUrl'},
  },
  '10': {names: ['overloadPlateFrontUrl', 'overloadPlateBackUrl']},
  '11': {names: ['personCarUrl1', 'personCarUrl2']},
  '12': {
    names: [
      'ownFlag',
      'ownRelation',
      'domesticRelationFlag',
      'proofPictureUrl',
      'carPurchaseProofPictureUrl',
      'paymentProofPictureUrl',
      'leaseProofPictureUrl',
      'commitmentProofPictureUrl',
      'domesticRelationUrl',
    ],
    details: {proofPictureUrl: 'proofPictureUrl1'},
    certified: {proofPictureUrl: 'proofPictureUrl1'},
  },
  '20': {names: ['trailerTransportLicenseUrl', 'trailerTransportLicensePlateNumber']},
  '21': {
    names: ['refrigeratedTruckUrl1', 'refrigeratedTruckUrl2', 'compartmentTemperature', 'coldMachineBrand'],
  },
};

/**
 * Numbers the values from 1 in the order given, with an empty key: 'A1', 'A2' become ids '1' and
 * '2'. Inserting a value shifts the ids after it.
 */
const entries = (...values: string[]) =>
  values.map((value, index) => ({id: String(index + 1), dictKey: '', value}));

/**
 * Looked up by dictCode; an unknown code gives an empty list of records.
 */
const dictionaries: Record<string, {id: string; dictKey: string; value: string}[]> = {
  LICENSE_UPLOAD_VALIDATE_SETTINGS: [
    {id: '1', dictKey: 'VEHICLE_LICENSE', value: '2'},
    {id: '2', dictKey: 'VEHICLE_BODY_LICENSE', value: '2'},
    {id: '3', dictKey: 'QUALIFICATION', value: '3'},
    {id: '4', dictKey: 'DRIVER_LICENSE', value: '3'},
  ],
  DRIVER_TYPE: entries('A1', 'A2', 'B1', 'B2', 'C1', 'C3'),
  DICT_COLD_MACHINE_BRAND: entries('冷王', '开利', '松芝', '其他'),
  USER_WITHDRAW_REASON: entries('证件不在身边', '拍照上传太麻烦', '暂时不接单'),
};

/**
 * Id of the vehicle being added. It is also the default when a detail query names no vehicle.
 */
const PENDING = '560017829001';

/** The papers of vehicles: one is being added, and with another one a driver certifies himself. */
export const paperReplies = (story: Story): Replies => {
  // Replaced as a whole when the cache is cleared, hence let. It keeps its vehicleId so that the
  // form can go on referring to it.
  let pending: Inputs = {vehicleId: PENDING};
  // This is the story's own object, so what is saved below is visible wherever the story's
  // certification is read. Assign to its parts; a replaced copy would cut that link.
  const {certification} = story;
  const stored = (vehicleId: string) => {
    const vehicle = story.vehicles.find(each => each.vehicleId === vehicleId);
    // Returns a copy, so the added flag doesn't end up in the story. An unknown id gives
    // undefined, which callers either test for or spread, where it adds nothing.
    return vehicle && {...vehicle, vehicleFlag: vehicle.vehicleType.includes('牵引') ? '2' : '1'};
  };

  const isCertified = (vehicleId: string) => vehicleId === certification.vehicle.vehicleId;
  // The type picks the rule, the vehicle id picks the record, and the rest are candidate values.
  const save = ({type, vehicleId, ...values}: Inputs) => {
    // An unknown type has no names, so nothing is saved and nothing fails. The field is renamed to
    // inCertification because certified would read like a test here.
    const {names = [], details = {}, certified: inCertification = {}} = saved[type] ?? {};
    for (const name of names) {
      // A field that wasn't sent keeps its saved value, while an empty string is stored and so
      // clears it.
      if (values[name] === undefined) continue;
      // The same value can land under different names: for type '5', qualificationLicUrl becomes
      // qualificatePicUrl in the certification and qualificateUrl in the pending vehicle. Without
      // a rename the name stays.
      if (isCertified(vehicleId)) certification.vehicle[inCertification[name] ?? name] = values[name];
      else pending[details[name] ?? name] = values[name];
    }
  };

  return {
    'mms-app/vehicle/detail': ({vehicleId = PENDING}) => {
      const vehicle = stored(vehicleId);
      // Any id the story doesn't know gets the pending vehicle, not a refusal.
      return vehicle ? {...vehicle, triverPermitUrl: photo('driving-licence')} : pending;
    },
    'mms-app/mms/upgrade/queryUserLicense': () => ({...certification}),
    'mms-app/member/licenseInputAccuracyCheck': body => {
      // The same call serves for checking alone; without isNeedSave '1' nothing is stored and the
      // message is empty.
      if (body.isNeedSave === '1') save(body);
      return {resultMsg: body.isNeedSave === '1' ? '保存成功' : '', data: {}};
    },
    'mms-app/vehicle/intelligentAudit2CacheClear': ({vehicleId}) => {
      // The id has to survive the clearing: isCertified compares with it, and without it later
      // saves for this vehicle would go to the pending one.
      if (isCertified(vehicleId)) certification.vehicle = {vehicleId};
      else pending = {vehicleId: PENDING};
      return {};
    },
    'mms-app/member/queryUserExpireLicenseDetail': ({licenseType}) => ({
      licenseType,
      licenseState: '2',
      licenseUrl: licencePictures(licenseType).join(),
      // Of a vehicle that isn't the user's own.
      carPurchaseProofPictureUrl: photo('purchase-invoice'),
      paymentProofPictureUrl: photo('bank-slip'),
      leaseProofPictureUrl: photo('lease-contract'),
    }),
    'mms-app/member/queryDriverBehaviorRetentionConfig': {configList: []},
    'mms-app/license/updateMemberLicense': {resultMsg: '提交成功，请等待审核'},
    'mms-app/platform/authentication/userUpgradeSaveLicense': body => {
      // Goes by the parts the certification already has, so unknown keys in the body are ignored
      // and parts that weren't sent stay untouched.
      for (const part of Object.keys(certification) as (keyof typeof certification)[]) {
        // The status comes last in the merge and so wins over any licenseStatus in the body.
        if (body[part]) Object.assign(certification[part], body[part], {licenseStatus: GIVEN});
      }
      return {resultMsg: '保存成功'};
    },
    'mms-app/member/queryQualificateState': {licenseState: '2'},
    'mms-app/mms/selfCenter/queryQualificateLicense': {isElectronicQualification: '0'},
    'mms-app/mms/selfCenter/addQualificateLicense': {resultMsg: '提交成功'},
    'mms-app/vehicle/queryTransportPermissionLicenseDetail': {
      licenseState: '1',
      transportPermissionLicenseUrl: photo('transport-permit'),
    },
    'mms-app/vehicle/addTransportPermissionLicense': {resultMsg: '提交成功'},
    'mms-app/vehicle/addPersonCar': {resultMsg: '提交成功'},
    'mms-app/vehicle/queryPersonCarDetail': ({vehicleId}) => ({
      ...stored(vehicleId),
      personCarUrl1: photo('truck'),
      personCarUrl2: photo('truck-rear'),
      personCarUrl1RiskAudit: '1',
      personCarUrl1AuditContent: '车牌号不清晰',
    }),
    'mms-app/vehicle/checkExpireChangeVehicleTrailer': ({vehicleId}) => ({
      vehicleId,
      trailerVehicleId: '560017830021',
      plateNumber: '豫N2716挂',
    }),
    'mms-app/dictConfig/queryDictConfig': ({dictCode}) => ({records: dictionaries[dictCode] ?? []}),
    'mms-app/member/checkRefrigeratedTruckAuditing': {data: '0'},

    // ---- What is read from pictures ----
    'mms-app/whiteUrl/vehicle/vehicleLicenseOcrCheck': ({vehicleFlag}) => ({
      data: {plateNumber: vehicleFlag === '3' ? '苏E2716挂' : '苏E8M207', checkExpiryDate: day(412)},
    }),
    'mms-app/member/annualVehicleLicenseOcr': {data: {plateNumber: '苏E8M207', checkExpiryDate: day(412)}},
    'mms-app/whiteUrl/vehicle/checkVehicleTransportLicenseOcr': {
      plateNumber: '苏E8M207',
      transportBusinessNo: '320582004173',
    },
    'mms-app/whiteUrl/vehicle/qualificationLicenseOcrCheck': () => ({
      data: {name: story.user.memberName, expiryDate: day(760)},
    }),
    'mms-app/whiteUrl/member/driverLicenseOcrCheck': () => ({
      data: {
        driverLiceNo: idCards[story.user.memberName ?? ''] ?? idCards.王建军,
        quasiVehicleType: 'A2',
        expiryDate: day(1490),
      },
    }),
  };
};
