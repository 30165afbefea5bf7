import {openPage} from '../../../core/navigation/openPage';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {onEvent} from '../../../core/tracking/Tracking';
import {UserType} from '../../common/login/UserType';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {Question} from '../../widget/page/DialogBuilder';
import {tellRefusal} from '../../widget/page/exchange';
import type {Run, Step} from '../../widget/page/Run';
import type {CheckValues} from '../licence/licenceCheck';
import {
  type QuserPromote,
  ReqCarrierBossSubmit2Examing,
  ReqCarrierOneClickReplacement,
  ReqCheckCarrierUserIdCardOccupied,
  ReqFaceRecognitionV2,
  ReqFaceRegoin,
} from './authRequests';
import {canRegister, HELP_BY_PHONE, tooOld} from './registrationAge';
import {ReplacementDialog} from './ReplacementDialog';
import {faceOrderOf, showFace} from './showFace';
import {openPhoneScreen, ThreeElementsTipsDialog} from './ThreeElementsTipsDialog';

export type IdentityStep = Step<CheckValues, BaseCommPage>;
type IdentityRun = Run<CheckValues, BaseCommPage>;

const AGE_LIMIT = 70;

export const ageRight: IdentityStep = run => {
  if (canRegister(run.form.idCardNo, AGE_LIMIT)) return true;
  return run.refuse(
    UserType.isBoss() ? `您好，您已超出车老板认证年龄，会员认证失败！${HELP_BY_PHONE}` : tooOld(AGE_LIMIT),
  );
};

// ---- The user's face ----

/** What follows from a picture of the user's face. Undefined: it ends here, and he knows why. */
type FaceUse = (run: IdentityRun, orderNo: string) => Promise<boolean | undefined>;

/** The user shows his face, again if he wants to, until it is of use. */
const faceShown =
  (use: FaceUse, lastOrder?: () => Promise<string | undefined>): IdentityStep =>
  async run => {
    const {idCardName = '', idCardNo = '', frontIdCardUrl, negativeIdCardUrl} = run.form;
    let orderNo = await lastOrder?.();
    for (;;) {
      orderNo ??= await showFace(run, {idCardName, idCardNo});
      const isOfUse = orderNo ? await use(run, orderNo) : undefined;
      if (isOfUse !== false) return Boolean(isOfUse);
      const pictures = {idcardFrontUrl: frontIdCardUrl, idcardReverseUrl: negativeIdCardUrl};
      if (!(await run.through('FaceRecognitionFailurePage', pictures))) return false;
      orderNo = undefined;
    }
  };

interface FaceCheck {
  reason?: string;
  /** The host may have checked it just before. */
  mayBeDone?: boolean;
  /** What happens when the back end does not know the user's face, in place of another try. */
  refused?: () => void;
}

/** The back end has to know the user's face. */
const faceRight = ({reason, mayBeDone, refused}: FaceCheck = {}) =>
  faceShown(
    async (run, orderNo) => {
      const {idCardName = '', idCardNo = ''} = run.form;
      const reply = await run.send(new ReqFaceRegoin({idCardName, idCardNo, orderNo, faceReason: reason}));
      if (!reply || reply.isSuccess() || !refused) return reply?.isSuccess();
      refused();
      return undefined;
    },
    mayBeDone ? async () => faceOrderOf(await Method.getFaceInfo().catch(() => '')) : undefined,
  );

// ---- Another account with the same ID card ----

const REPLACEMENT = '145';

const accountReplaced = (occupiedMobile: string, after: IdentityStep[]) =>
  faceShown(async (run, orderNo) => {
    const {idCardName = '', idCardNo = ''} = run.form;
    const face = new ReqFaceRecognitionV2({idCardName, idCardNo, orderNo, faceReason: REPLACEMENT});
    if (!(await run.submit(face))) return undefined;
    const reply = await run.send(new ReqCarrierOneClickReplacement({occupiedMobile}));
    if (!reply) return undefined;
    if (reply.isSuccess()) {
      await run.accept('账号替换处理成功，请重新登录', after);
      return undefined;
    }
    // The next screen speaks only of the user's face, so a toast tells the reason.
    tellRefusal(run.page, reply, 'toast');
    return false;
  });

const signedInAnew: IdentityStep = async run => {
  const {mobile} = Method.getLogin();
  const text = `账号替换处理成功，请使用当新手机号【${mobile}】重新登录`;
  const isSeen = await run.askView<boolean>(give => (
    <ReplacementDialog ok="返回登录" text={text} onAnswer={give} />
  ));
  if (isSeen) Method.onLoseToken();
  return false;
};

/** Another account may have been certified with the ID card. The user can put the present one in its place. */
export const notOccupied =
  (afterReplacement: IdentityStep[] = [signedInAnew]): IdentityStep =>
  async run => {
    const reply = await run.load(new ReqCheckCarrierUserIdCardOccupied({idCard: run.form.idCardNo}));
    if (!reply) return false;
    const {occupiedNum, mobile, userName} = reply.carrierIdCardOccupiedUserInfoResp;
    const count = Number(occupiedNum);
    if (count > 1) {
      return run.refuse({msg: '该身份证下有多个已认证司机账号，请联系客服处理', ok: '我知道了'});
    }
    if (count !== 1) return true;
    const text = `该身份证号已被账号${userName}手机号${mobile}占用，请确认是否直接使用当前登录手机号替换原账号？`;
    const isReplaced = await run.askView<boolean>(give => (
      <ReplacementDialog cancel="放弃" ok="一键替换" text={text} onAnswer={give} />
    ));
    if (isReplaced) await run.go([accountReplaced(mobile, afterReplacement)]);
    return false;
  };

// ---- What a promotion asks for ----

const SIGN =
  '为保障您的合法权益及在线协议的法律效力，后续运输合同需基于电子签名方式签署。需要您先完成实名认证，' +
  '同时为免去后续每次签署运输合同需操作意愿认证，本次实名会同步为您完成《静默签授权书》的签署。';

interface Verification {
  /** Asked before the user shows his face. */
  question?: () => Question;
  /** The driver need not sign for his later contracts here. */
  withoutSignature?: boolean;
  face?: FaceCheck;
  /** As the host's signing screen calls the role. */
  role?: string;
}

/** The phone, the signature and the face of the user, as far as the back end has doubts. */
export const verified = (promotion: QuserPromote, options: Verification = {}): IdentityStep => {
  const {question, withoutSignature = false, face, role = '10'} = options;
  const {threeFactorRiskState, verifyState, silentSignState, faceReason, riskSubmit} = promotion;
  return async run => {
    if (threeFactorRiskState === '1') return seeToPhone(run, promotion);
    if (verifyState !== '1') return true;
    if (silentSignState === '1' && !withoutSignature) {
      if (await run.ask({title: '温馨提示', msg: SIGN, ok: '同意并继续', canBack: false})) {
        const {idCardName = '', idCardNo = ''} = run.form;
        void RouterUtils.skipRouter(RouterUrl.SilentProtocolWeActivity, {
          fromType: '1',
          faceReason,
          fromFrag: '5',
          userUpdate: '1',
          riskSubmit,
          idCardName,
          idCardNo,
          carrierOrBoss: role,
        });
      }
      return false;
    }
    const asked = {title: '温馨提示', msg: '请完成人脸识别身份验证后操作', ok: '去验证', canBack: false};
    if (!(await run.ask(question?.() ?? asked))) return false;
    if (riskSubmit !== '1') return run.go([faceRight(face)]);
    const data = {faceReason: '1', FromFrag: '5', userUpdate: '1'};
    void RouterUtils.skipRouter(RouterUrl.CommVidioDetailRouter, data);
    return false;
  };
};

const seeToPhone = async (run: IdentityRun, promotion: QuserPromote) => {
  const way = await run.askView<'appeal' | 'change'>(give => (
    <ThreeElementsTipsDialog onChoose={give} onClose={give} />
  ));
  if (way) openPhoneScreen(way, promotion);
  return false;
};

/** The certification goes to those who examine it. An enterprise has been examined before. */
export const examined =
  (page: string): IdentityStep =>
  async run => {
    if (!UserType.isCys() && !(await run.submit(new ReqCarrierBossSubmit2Examing()))) return false;
    const [role, table] = UserType.isBoss() ? ['Boss', 'carowner'] : ['Driver', 'carrier'];
    onEvent({pageId: `${role}${page}`, tableId: `${table}CertificationSuccessCarrier`});
    run.page._setResult();
    return run.accept('您的认证信息提交成功', [submitted]);
  };

const submitted: IdentityStep = () => {
  openPage('CertificationSubmitSuccessPage', {update: false});
  return true;
};
