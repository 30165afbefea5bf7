import type {ComponentProps} from 'react';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {tellRefusal} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {addCard} from '../cards/addCard';
import type {RsqBankList} from '../cards/bankCards';
import {ACCOUNT} from './account';
import {ABCAgreementDialog} from './ABCAgreementDialog';
import {ABCBankMoenyVerifyDialog} from './ABCBankMoenyVerifyDialog';
import {ABCBanSMSVerifyDialog} from './ABCBanSMSVerifyDialog';
import {abcCards} from './abcCards';
import {ABCSelectAddBankDialog} from './ABCSelectAddBankDialog';
import {ABCAddABCBankDialog, ABCAddBankDialog, ABCPrepareDialog} from './notices';
import {ReqABCPreCheck, ReqQueryAbcVerifyType} from './openingRequests';

interface Opening {
  /** How the bank verifies a card that has just been bound: "2" by a small transfer, else by a code. */
  registerType?: string;
  /** Shows the dialogs in which the user goes on, after the run: what these send needs the lock of the account. */
  goOn?: () => Promise<unknown>;
}

type OpeningStep = Step<Opening>;

/** Leads the user to his supervision account, from wherever he has got to. Each start looks anew. */
export const startApply = async (page: BaseCommPage, registerType?: string) => {
  const opening: Opening = {registerType};
  const steps = [cardAdded, whereHeIs, (run: Run<Opening>) => run.untilShown()];
  if (await Run.start(page, ACCOUNT, steps, opening)) await opening.goOn?.();
};

const cardAdded: OpeningStep = async run => {
  const reply = await run.query(abcCards());
  if (!reply) return false;
  return reply.isSuccess() && reply.data.rootArray?.length ? true : missing(ABCAddABCBankDialog)(run);
};

const whereHeIs: OpeningStep = async run => {
  const reply = await run.query(new ReqABCPreCheck());
  if (!reply) return false;
  if (reply.isSuccess()) return run.go([agreed]);
  const next = waysOn[String(reply.getCode())];
  if (next) return next(run, reply.data?.bindCardNoOrMobile);
  tellRefusal(run.page, reply, 'toast');
  return false;
};

const openGuide = () => Method.openWebView(webPage('h5_mobile', 'imageGuide?type=4'), '监管账户开户指引');

const CENTRE = 5;

const unprepared: OpeningStep = async run => {
  await run.askView(give => (
    <ABCPrepareDialog
      onCancel={give}
      onOpenCheck={openGuide}
      onSubmitForm={() => Method.openHomeTab(CENTRE)}
    />
  ));
  return false;
};

/** The user comes back with a card, and starts again. */
const missing =
  (Notice: (props: ComponentProps<typeof ABCAddBankDialog>) => React.ReactNode): OpeningStep =>
  async run => {
    const adds = await run.askView<boolean>(give => (
      <Notice onCancel={give} onOpenCheck={openGuide} onSubmitForm={() => give(true)} />
    ));
    if (adds) addCard('person');
    return false;
  };

const agreed: OpeningStep = async run => {
  const agrees = await run.askView<boolean>(give => (
    <ABCAgreementDialog onCancel={give} onSubmitForm={() => give(true)} />
  ));
  if (agrees) run.form.goOn = () => bindCard(run.page, run.form.registerType);
  return Boolean(agrees);
};

const bindCard = async (page: BaseCommPage, registerType?: string) => {
  const bound = await page.askView<{card: RsqBankList; mobile: string}>(give => (
    <ABCSelectAddBankDialog
      page={page}
      onCancel={give}
      onSubmitForm={(card, mobile) => give({card, mobile})}
    />
  ));
  if (bound) await verify(page, registerType, {bankCardNo: bound.card.bankCardNo, phone: bound.mobile});
};

/** The bank has begun to verify the user at an earlier time. */
const verifyAgain = async (run: Run<Opening>, cardOrPhone = '') => {
  const way = await run.load(new ReqQueryAbcVerifyType(), {refused: 'toast'});
  if (!way) return false;
  run.form.goOn = () => verify(run.page, way.verifyType, {bankCardNo: cardOrPhone, phone: cardOrPhone});
  return true;
};

/** Either dialog sends the application itself. */
const verify = (
  page: BaseCommPage,
  verifyType: string | undefined,
  {bankCardNo, phone}: {bankCardNo?: string; phone?: string},
) =>
  page.askView(give =>
    TextUtils.equals(verifyType, 2) ? (
      <ABCBankMoenyVerifyDialog bank={{bankCardNo}} page={page} onClose={give} />
    ) : (
      <ABCBanSMSVerifyDialog page={page} phone={phone} onClose={give} />
    ),
  );

/** The ways on, by the code that tells how far the user is. */
const waysOn: Record<
  string,
  ((run: Run<Opening>, cardOrPhone?: string) => boolean | Promise<boolean>) | undefined
> = {
  601: unprepared,
  602: missing(ABCAddABCBankDialog),
  603: unprepared,
  604: missing(ABCAddBankDialog),
  605: verifyAgain,
};
