/*
 * Defines the screen on which a driver or vehicle owner gives his ID card, once with the host's
 * camera and once without. Both pages go through one builder, which gives the licence page its
 * cards, fields, loading and the steps that follow a submission. The role picks those steps: an
 * owner's card is authenticated, then he is promoted and examined, while a driver's card is
 * checked against other accounts and saved. The steps work on the form and page they get through
 * run.
 */
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {onEvent} from '../../../core/tracking/Tracking';
import {UserType} from '../../common/login/UserType';
import type {Question} from '../../widget/page/DialogBuilder';
import {quiet} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {loadAnyway} from '../../widget/page/loadAnyway';
import {IdentityFooter} from '../help/IdentityFooter';
import type {Licence, LicenceScreen, Opening, Stored} from '../licence/licence';
import {licencePage} from '../licence/LicencePage';
import {ReqUserUpgradeSaveLicense} from '../licence/licenceRequests';
import {listenersOf, sendPaper} from '../licence/sendPaper';
import {type EUserLicense, ReqQueryUserLicense} from '../records/EUserLicense';
import {ReqAuthIdCard, ReqUserPromote} from './authRequests';
import {CONFIRM, idCardCard, idCardFields, isIDCardTakePhote} from './idCardPictures';
import {ageRight, examined, type IdentityStep, notOccupied, verified} from './steps';

/** What else a driver has to see to: his licence and his vehicle, which must go together. */
const faultElsewhere = ({driverLicense, vehicle}: Partial<EUserLicense> = {}) => {
  // Asked before the match of licence and vehicle, so this message wins when both apply. A part
  // without a status raises nothing here.
  if ([driverLicense, vehicle].some(part => ['2', '3'].includes(part?.licenseStatus ?? ''))) {
    return {msg: '请先去完成个人信息/车辆信息维护。', ok: '我知道了'};
  }
  // With vehicleFlag '2' a class of 'B2' gives this message and 'A2' gives none.
  if (vehicle?.vehicleFlag === '2' && driverLicense?.quasiVehicleType !== 'A2') {
    return {msg: '准驾车型与车辆类型不符，请修改准驾车型，或前往车辆认证模块修改车辆类型。'};
  }
  return undefined;
};

const OCCUPIED = '该身份证已被占用';

/**
 * The ID card of a driver becomes part of his certification. The screen stays for what he has to see to elsewhere, but
 * the card is saved, and those who wait for that hear of it.
 */
export const cardSaved =
  (fault?: Question): IdentityStep =>
  async run => {
    const {idCardName, idCardNo, idCardEffectDate, frontIdCardUrl, negativeIdCardUrl} = run.form;
    const idCard = {
      haveIdCardNoFlag: '1',
      idCardName,
      idCardNo,
      idCardEffectDate,
      frontIdCardUrl,
      negativeIdCardUrl,
    };
    const reply = await sendPaper(run, new ReqUserUpgradeSaveLicense({type: '1', idCard}));
    if (!reply) return false;
    if (reply.isSuccess()) {
      // The listeners are told before the fault is raised, because the card is stored either way.
      // Only the way back depends on the fault.
      finish(run.page, {back: !fault, ...listenersOf(run.page)});
      return fault ? run.refuse(fault) : true;
    }
    const message = reply.getMsg() ?? '';
    // The refusal is recognised by how its message begins, so "该身份证已被占用，请找回帐号" leads to the
    // question below, and a message that begins otherwise is shown as it is.
    if (!message.startsWith(OCCUPIED)) return run.refuse(message);
    if (await run.ask({msg: message, cancel: '取消', ok: '找回帐号'})) {
      void RouterUtils.skipRouter(RouterUrl.AccountRetrieveActivity, {});
    }
    // Also reached when he goes to find his account: the card was not saved, so the step has not
    // succeeded.
    return false;
  };

const authenticated: IdentityStep = async run => {
  const {idCardNo, idCardName, frontIdCardUrl, negativeIdCardUrl, idCardEffectDate} = run.form;
  const request = new ReqAuthIdCard({
    idCardNo,
    idCardName,
    frontIdCardUrl,
    negativeIdCardUrl,
    idCardEffectDate,
  });
  if (!(await run.submit(request, {refused: 'toast'}))) return false;
  const promotion = await run.submit(new ReqUserPromote());
  // The next step depends on the answer to the promotion, so it is made here and can't stand in
  // ownerSteps.
  return promotion ? run.go([verified(promotion)]) : false;
};

/**
 * The age comes first, so that the card of an owner who is too old is not sent.
 */
const ownerSteps = [ageRight, authenticated, examined('CertificationAuthenticationPage')];

const identity = (isScanned: boolean, opening: Opening, {certification: set}: Stored): Licence => {
  const isPartComplete = (part?: {licenseStatus: string}) => ['1', '4'].includes(part?.licenseStatus ?? '');
  // Licence '4' and vehicle '1' make the card the last part, so a fault elsewhere keeps the screen
  // open. With a vehicle of '2' it isn't the last, and the screen closes after the save. toSave
  // decides only when no certification was loaded.
  const isLastPart = set
    ? isPartComplete(set.driverLicense) && isPartComplete(set.vehicle)
    : opening.given.toSave === '1';
  const driverSteps = [notOccupied(), cardSaved(isLastPart ? faultElsewhere(set) : undefined)];
  return {
    title: '身份认证',
    kind: 'identity',
    scope: '1',
    isGuided: isScanned,
    pageId: 'sfzscy',
    heading: isScanned ? undefined : typedHeading(),
    cards: [isScanned ? idCardCard('身份证信息', {isScanned, hasElectronicHelp: true}) : idCardCard()],
    fields: idCardFields,
    confirm: isScanned ? CONFIRM : undefined,
    footer: () => <IdentityFooter onRoleChange={isScanned ? undefined : countRoleChange} />,
    // The stored card is filled in as a whole or not at all: if one of the five values is empty
    // the form starts blank, but the certification is still passed on for the driver's steps.
    load: async () => {
      if (!isScanned) return {};
      const certification = await loadAnyway(undefined, new ReqQueryUserLicense(), quiet);
      if (!certification) return undefined;
      const {idCardNo, idCardName, frontIdCardUrl, negativeIdCardUrl, idCardEffectDate} =
        certification.idCard ?? {};
      const values = {idCardNo, idCardName, frontIdCardUrl, negativeIdCardUrl, idCardEffectDate};
      return {certification, values: Object.values(values).every(Boolean) ? values : {}};
    },
    // The body is spread last, so a type of its own would replace the '1'.
    check: body => ({type: '1', ...body}),
    next: UserType.isBoss() ? ownerSteps : [...(isScanned ? [ageRight] : []), ...driverSteps],
  };
};

const countRoleChange = () => onEvent({pageId: 'sfzscy', tableId: 'sfzscy_hylxbgan'});

/** The link is for a user who would rather have his ID card read by the host's camera. */
const typedHeading = () => ({
  title: '填写身份证信息',
  link: isIDCardTakePhote() ? undefined : '去拍摄身份证',
  // Hands on the callback of this page, so that whoever waits for the card also hears of one given
  // on the other screen.
  onLink: (page: LicenceScreen) => {
    page._openPageExit2('CertificationAuthenticationPage', {callBack: page.getCallBack()});
    onEvent({pageId: 'sfzscy', tableId: 'sfzscy_sdsrsfzhan'});
  },
});

/** A driver or the owner of several vehicles proves who he is. */
export const CertificationAuthenticationPage = licencePage((opening, stored) =>
  identity(true, opening, stored),
);

/** A driver or the owner of several vehicles proves who he is, without the host's camera. */
export const CertificationAuthenticationPageV1 = licencePage((opening, stored) =>
  identity(false, opening, stored),
);
