import type {BaseResponse} from '../../../core/http/BaseResponse';
import {ResultData} from '../../../core/http/ResultData';
import {optional, service, text} from '../../../core/http/service';
import {ReqGetPassportAccount} from '../../common/account/accountRequests';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {ExchangeOptions} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';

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

interface Asking extends Pick<ExchangeOptions, 'refused'> {
  /** What the user is asked first. While an earlier change is on its way, a press does not even ask. */
  asked?: Step;
}

/** What must not happen twice to a card. */
export const cardKey = ({cid = ''}: Card) => `card ${cid}`;

const change = async (
  page: BaseCommPage,
  card: Card,
  exchange: () => Promise<BaseResponse<ResultData>>,
  {asked, refused}: Asking = {},
) => {
  let done: ResultData | undefined;
  const send: Step = async run => Boolean((done = await run.submit(exchange, {refused})));
  await Run.start(page, cardKey(card), asked ? [asked, send] : [send]);
  return done;
};

/** Binds it to the supervision account, which alone pays out to it. What is asked first may complete the `binding`. */
export const bindCard = (page: BaseCommPage, card: Card, binding: Binding, asking: Asking) =>
  change(page, card, () => new ReqBindBankPassport({cardId: card.cid, ...binding}).request(), asking);

/** The same where no screen has loaded the account yet: that is part of the one exchange. */
export const bindCardToOwnAccount = (page: BaseCommPage, card: Card) => {
  const bind = async (): Promise<BaseResponse<ResultData>> => {
    const account = await new ReqGetPassportAccount({channelType: undefined}).request();
    if (!account.isSuccess()) return account;
    const {subsidiaryId} = account.data.bookInfo ?? {};
    return new ReqBindBankPassport({cardId: card.cid, subsidiaryId}).request();
  };
  return change(page, card, bind, {refused: 'host'});
};

export const unbindCard = (page: BaseCommPage, card: Card, account: SupervisionAccount) =>
  change(page, card, () => new ReqRemoveBankPassport({cardId: card.cid, ...account}).request(), {
    refused: 'host',
  });

const DELETED = '3';

export const deleteCard = (page: BaseCommPage, card: Card, asked: Step) =>
  change(page, card, () => new ReqChangeBankCardState({cardId: card.cid, state: DELETED}).request(), {asked});
