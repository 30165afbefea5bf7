import {Method} from '../../../core/Method';
import {UserType} from '../../common/login/UserType';
import {quiet} from '../../widget/page/exchange';
import {loadAnyway} from '../../widget/page/loadAnyway';
import {AuthSensitiveInfoTipsView, IdentityFooter} from '../help/IdentityFooter';
import type {Licence, Opening, Stored} from '../licence/licence';
import type {CheckValues} from '../licence/licenceCheck';
import {licencePage} from '../licence/LicencePage';
import {ReqUpdateMemberLicense, ReqUploadExpireDateLicense} from '../licence/licenceRequests';
import {reasonOf, storedLicence, withoutEmpty} from '../licence/stored';
import {EXPIRED, UPDATABLE} from '../licence/validity';
import {type EIDCard, type EUserLicense, ReqQueryUserLicense} from '../records/EUserLicense';
import {ReqMemberUpdateIdCard, ReqUserPromote} from './authRequests';
import {cardSaved} from './identityPages';
import {CONFIRM, idCardCard, idCardFields, isIDCardTakePhote} from './idCardPictures';
import {examined, type IdentityStep, notOccupied, verified} from './steps';

const KIND = '100001';
/** The ID card of an enterprise's legal representative; the other one is that of his agent. */
const LEGAL = '107';

const isExpiring = ({mode, record}: Opening) =>
  mode === 2 || ['0', '6'].includes(String(record.licenseStatus));

type Sides = Pick<
  EIDCard,
  | 'frontIdCardUrl'
  | 'negativeIdCardUrl'
  | 'frontIdCardRiskAudit'
  | 'negativeIdCardRiskAudit'
  | 'frontIdCardRiskAuditContent'
  | 'negativeIdCardRiskAuditContent'
>;

/** An enterprise has two ID cards, each with names of its own. */
const enterpriseCard = (set: EUserLicense, type?: string): Sides => {
  const card = type === LEGAL ? 'legalIdCard' : 'nonLegalIdCard';
  return {
    frontIdCardUrl: set[`${card}Url`],
    negativeIdCardUrl: set[`${card}BackUrl`],
    frontIdCardRiskAudit: set[`${card}RiskAudit`],
    negativeIdCardRiskAudit: set[`${card}BackRiskAudit`],
    frontIdCardRiskAuditContent: set[`${card}RiskAuditContent`],
    negativeIdCardRiskAuditContent: set[`${card}BackRiskAuditContent`],
  };
};

/** A side without fault is kept, and not asked for again. */
const sidesOf = (card: Sides): Stored => {
  const isFrontWrong = card.frontIdCardRiskAudit === '1';
  const isBackWrong = card.negativeIdCardRiskAudit === '1';
  const isOneWrong = isFrontWrong !== isBackWrong;
  const unasked: Stored['unasked'] = [];
  if (isOneWrong && !isFrontWrong && card.frontIdCardUrl) unasked.push('frontIdCardUrl');
  if (isOneWrong && !isBackWrong && card.negativeIdCardUrl) unasked.push('negativeIdCardUrl');
  return {
    values: withoutEmpty({
      frontIdCardUrl: isFrontWrong ? '' : card.frontIdCardUrl,
      negativeIdCardUrl: isBackWrong ? '' : card.negativeIdCardUrl,
    }),
    unasked,
    findings: {
      frontIdCardUrl: isFrontWrong ? reasonOf(card.frontIdCardRiskAuditContent) : '',
      negativeIdCardUrl: isBackWrong ? reasonOf(card.negativeIdCardRiskAuditContent) : '',
    },
  };
};

const loadExpiring = async ({record}: Opening): Promise<Stored | undefined> => {
  const licence = await storedLicence(undefined, record.licenseType || KIND);
  if (!licence) return undefined;
  const {licenseType: type, licenseState, licenseReason, licenseUrl, licenseUrl1} = licence;
  if (licenseState === '3') return {type, reason: reasonOf(licenseReason)};
  // A card that may be updated stays as it is until the user has another one.
  if (['0', '6'].includes(String(record.licenseStatus))) return {type};
  const [frontIdCardUrl, negativeIdCardUrl = licenseUrl1] = licenseUrl.split(',');
  return {type, values: withoutEmpty({frontIdCardUrl, negativeIdCardUrl}), isFixed: licenseState === '1'};
};

const certified = () => loadAnyway(undefined, new ReqQueryUserLicense({type: '1'}), {refused: 'toast'});

const loadEnterprise = async ({record, given: opened}: Opening): Promise<Stored | undefined> => {
  const [licence, set] = await Promise.all([
    storedLicence(undefined, record.licenseType || KIND, quiet),
    certified(),
  ]);
  const type = licence?.licenseType;
  const sides = set && sidesOf(enterpriseCard(set, opened.cysIDType));
  // The audit may have found fault with the whole card, not with one of its sides.
  const reason = reasonOf(licence?.licenseReason ?? '');
  const isSideWrong = Object.values(sides?.findings ?? {}).some(Boolean);
  return reason && !isSideWrong ? {type, reason} : {...sides, type};
};

const loadIdentity = async (opening: Opening): Promise<Stored | undefined> => {
  if (isExpiring(opening)) return loadExpiring(opening);
  if (UserType.isCys()) return loadEnterprise(opening);
  const set = await certified();
  if (!set?.idCard) return set && {isTyped: UserType.isBoss()};
  const {idCard} = set;
  const {idCardNo, idCardName, idCardEffectDate, licenseStatus} = idCard;
  const sides = sidesOf(idCard);
  const isRejected = UserType.isBoss()
    ? [idCard.frontIdCardRiskAudit, idCard.negativeIdCardRiskAudit].includes('1')
    : licenseStatus === '2';
  return {
    ...sides,
    values: {...sides.values, ...withoutEmpty({idCardNo, idCardName, idCardEffectDate})},
    state: licenseStatus,
    isFixed: licenseStatus === '1',
    isTyped: isRejected ? undefined : UserType.isBoss() || idCard.haveIdCardNoFlag === '0',
  };
};

/** In what way the user gives his card. The link changes it, where the host's camera may be used. */
const headingOf = (isTyped: boolean, takePhoto: boolean) => ({
  title: isTyped ? '填写身份证信息' : '身份证信息',
  link: takePhoto ? undefined : isTyped ? '去拍摄身份证' : '手动输入身份证号',
});

const sidesJoined = ({frontIdCardUrl, negativeIdCardUrl}: CheckValues) =>
  [frontIdCardUrl, negativeIdCardUrl].join(',');

/** The new pictures of a vehicle owner or an enterprise go through a promotion. */
const updated =
  (cysIDType?: string): IdentityStep =>
  async run => {
    const {frontIdCardUrl = '', negativeIdCardUrl = ''} = run.form;
    const request = new ReqMemberUpdateIdCard({frontIdCardUrl, negativeIdCardUrl});
    if (!(await run.submit(request, {refused: 'toast'}))) return false;
    const pictures =
      cysIDType === LEGAL
        ? {legalIdCardUrl: frontIdCardUrl, legalIdCardBackUrl: negativeIdCardUrl}
        : {nonLegalIdCardUrl: frontIdCardUrl, nonLegalIdCardBackUrl: negativeIdCardUrl};
    const promotion = await run.submit(new ReqUserPromote(UserType.isCys() ? pictures : {}));
    return promotion
      ? run.go([verified(promotion, {withoutSignature: true, face: {mayBeDone: true}})])
      : false;
  };

const EXAMINED = examined('CertificationAuthenticationNoPassPage');

const titleOf = ({mode, record}: Opening, {state}: Stored) => {
  const status = String(record.licenseStatus ?? '');
  if (UserType.isCys()) {
    if (mode === 2) return '证件过期上传';
    return ['1', '4', '5', '6'].includes(status) ? '证件更新上传' : '身份认证';
  }
  if (mode === 0) return '身份认证';
  const stands = state || status;
  if (stands === '2' || stands === '3') return '证件过期上传';
  return stands === '6' ? '证件更新上传' : '身份认证';
};

const rejectedIdentity = (opening: Opening, stored: Stored): Licence => {
  const {mode, record, given: opened} = opening;
  const {targetId} = record;
  const status = String(record.licenseStatus ?? '');
  const isEnterprise = UserType.isCys();
  const isRenewal = mode === 2 || (isEnterprise && ['1', '4'].includes(status));
  const isUpdate = !isRenewal && status === '6';
  const type = (isRenewal && stored.type) || record.licenseType || KIND;
  const takePhoto = isIDCardTakePhote();
  const {isTyped, values} = stored;
  const isScanned = isTyped === false && !takePhoto;
  // The stored card of a vehicle owner fills in the fields: he is asked to check them although he may type.
  const isFilled = UserType.isBoss() && values?.frontIdCardUrl && values.negativeIdCardUrl;
  const steps = UserType.isCarrier()
    ? [notOccupied([EXAMINED]), cardSaved()]
    : [updated(opened.cysIDType), EXAMINED];
  return {
    title: titleOf(opening, stored),
    kind: 'identity',
    notice: !isExpiring(opening) ? undefined : status === '6' ? UPDATABLE : EXPIRED,
    heading: isTyped === undefined ? undefined : headingOf(isTyped, takePhoto),
    cards: [
      isEnterprise
        ? idCardCard('身份证', {takePhoto, reading: 'none'})
        : idCardCard('身份证照片', {
            isScanned,
            takePhoto: takePhoto || isScanned,
            reading: {indicator: 'none', refused: 'host'},
            hasElectronicHelp: true,
            onScan: result => Method.putStringExtra('result_front', result),
          }),
    ],
    fields: isEnterprise
      ? []
      : idCardFields.map(field => ({...field, missing: undefined, picture: isTyped ? false : undefined})),
    confirm: isEnterprise || (isTyped && !isFilled) ? undefined : CONFIRM,
    wrongFields: () => '请核实身份信息',
    footer: () => (isEnterprise ? <AuthSensitiveInfoTipsView /> : <IdentityFooter help="认证遇到问题" />),
    load: () => loadIdentity(opening),
    check: isEnterprise
      ? undefined
      : ({idCardName = '', idCardNo = '', idCardEffectDate = '', ...body}) => ({
          type: '1',
          idCardName,
          idCardNo,
          idCardEffectDate,
          ...body,
        }),
    save:
      isRenewal || isUpdate
        ? body => {
            const entry = {picUrl: sidesJoined(body), type};
            return isRenewal
              ? new ReqUploadExpireDateLicense({picUrlList: [entry], targetId: targetId ?? ''})
              : new ReqUpdateMemberLicense({picUrlList: [{...entry, targetId}]});
          }
        : undefined,
    next: isRenewal || isUpdate ? undefined : steps,
  };
};

/** An ID card that was rejected, runs out or may be updated. */
export const CertificationAuthenticationNoPassPage = licencePage(rejectedIdentity);
