import type {BaseResponse} from '../../../core/http/BaseResponse';
import {ResultData} from '../../../core/http/ResultData';
import {optional, service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {ReqGetPassportAccount} from '../../common/account/accountRequests';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {type Exchange, isShown} from '../../widget/page/exchange';
import {type Step, submit, type SubmitOptions} from '../../widget/page/Run';

/**
 * What changes a card. The requests stay in this file, so that whatever screen asks for a change, it goes out once for
 * each card. Each answers undefined when the user has been told why it did not succeed.
 */

class ReqBindBankPassport extends service(
  'pps-app/account/bankCard/bindBankPassport',
  {cardId: '', accMobile: optional(text), subsidiaryId: '', channelType: optional(text)},
  ResultData,
) {}

class ReqRemoveBankPassport extends service(
  'pps-app/account/bankCard/removeBankPassport',
  {cardId: '', subsidiaryId: '', channelType: optional(text)},
  ResultData,
) {}

class ReqChangeBankCardState extends service(
  'pps-app/account/bankCard/changeBankCardState',
  {cardId: '', state: text},
  ResultData,
) {}

interface Card {
  cid?: string;
}

interface SupervisionAccount {
  subsidiaryId?: string;
  channelType?: string;
}

export interface Binding extends SupervisionAccount {
  /** The phone number that the bank knows. */
  accMobile?: string;
}

/** What must not happen twice to a card. */
export const cardKey = ({cid = ''}: Card) => `card ${cid}`;

interface ChangeOptions extends SubmitOptions<ResultData> {
  /** Told to a user who has gone elsewhere. One who is still there sees it. */
  told?: string;
}

const change = async (
  page: BaseCommPage,
  card: Card,
  exchange: Exchange<BaseResponse<ResultData>>,
  {told, ...options}: ChangeOptions,
) => {
  const changed = await submit(page, cardKey(card), exchange, {...options, row: card});
  if (changed && told && !isShown(page)) Method.showToast(told);
  return changed;
};

export const BOUND = '银行卡已绑定监管账户';

/** Binds the card to the supervision account, which pays out to bound cards only. `asked` may still complete `binding`. */
export const bindCard = (page: BaseCommPage, card: Card, binding: Binding, options: ChangeOptions) =>
  change(page, card, () => new ReqBindBankPassport({cardId: card.cid, ...binding}).request(), options);

/** The same where no screen has loaded the user's supervision account yet: it is asked for first. */
export const bindCardToOwnAccount = (page: BaseCommPage, card: Card) => {
  const binding: Binding = {};
  const asked: Step = async run => {
    const found = await run.load(new ReqGetPassportAccount({channelType: undefined}), {refused: 'host'});
    binding.subsidiaryId = found?.bookInfo?.subsidiaryId;
    return Boolean(found);
  };
  return bindCard(page, card, binding, {asked, refused: 'host', told: BOUND});
};

export const unbindCard = (page: BaseCommPage, card: Card, account: SupervisionAccount) =>
  change(page, card, new ReqRemoveBankPassport({cardId: card.cid, ...account}), {
    refused: 'host',
    told: '银行卡已解除绑定',
  });

const DELETED = '3';

export const deleteCard = (page: BaseCommPage, card: Card, asked: Step) =>
  change(page, card, new ReqChangeBankCardState({cardId: card.cid, state: DELETED}), {
    asked,
    told: '银行卡已删除',
  });
