/*
 * Runs two steps in order: a face check of the logged-in user, then the request for the whole card
 * number. A step that ends with false stops short of what follows, so the number is not asked for
 * before the check has passed. The card travels along as the form of the run.
 */
import {copyAndTell} from '../../../core/copyAndTell';
import {ReqFaceRecognitionVerifyV2} from '../../../core/http/identityRequests';
import {Method} from '../../../core/Method';
import {ReqQueryUserBriefInfo} from '../../common/account/ReqQueryUserBriefInfo';
import {takeOwnFace} from '../../common/account/takeFace';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Run, type Step} from '../../widget/page/Run';
import type {RsqBankList} from './bankCards';
import {ReqQueryBankCardNumber} from './cardRequests';

/** Shows the whole number of a card to its owner, who proves himself by his face. */
export const showNumber = (page: BaseCommPage, card: RsqBankList) =>
  Run.start(page, 'card number', [faceRight, numberShown], card);

const faceRight: Step = async run => {
  // This name serves the prompt only; the face is taken for the name and identity number loaded
  // below.
  const {memberName = ''} = Method.getLogin();
  const isReady = await run.ask({
    msg: `当前功能只有实名本人(${memberName})才能使用，请确保本人操作`,
    ok: '马上去人脸识别',
    canBack: false,
  });
  const user = isReady && (await run.load(new ReqQueryUserBriefInfo()));
  if (!user) return false;
  const face = await takeOwnFace(run, {idCardName: user.customerNm ?? '', idCardNo: user.idCardNo ?? ''});
  if (!face) return false;
  const check = await run.query(new ReqFaceRecognitionVerifyV2(face));
  // Settles two cases at once: no answer gives false, a success gives true. An answer that refuses
  // goes on to the line below, which shows its message or, if that is empty, a general one.
  if (!check || check.isSuccess()) return Boolean(check);
  return run.refuse({msg: check.getMsg() || '人脸识别失败', ok: '我知道了'});
};

/** The screen's own dialog shows it: what goes to the host may be logged there. */
const numberShown: Step<RsqBankList> = async run => {
  const request = new ReqQueryBankCardNumber({cardId: run.form.cid});
  const found = await run.load(request, {refused: 'host'});
  if (!found) return false;
  const {bankCardNumber = ''} = found;
  // The cancel button does the copying, so the number reaches the clipboard only at the user's
  // press.
  const copy = () => copyAndTell(bankCardNumber);
  return run.ask({msg: bankCardNumber, cancel: '复制卡号', onCancel: copy, ok: '我知道了'});
};
