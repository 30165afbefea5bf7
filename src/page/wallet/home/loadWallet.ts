import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {type BookInfo, ReqGetPassportAccount} from '../../common/account/accountRequests';
import {query, quiet} from '../../widget/page/exchange';
import {ReqBankList, type RsqBankList} from '../cards/bankCards';
import {
  type BankChannel,
  type MerchantRegisterInfo,
  ReqBankChannel,
  ReqQueryMerchantRegisterInfo,
  ReqRechargeAccountInfo,
  type RspRechargeAccountInfo,
} from './walletRequests';

/** What the wallet home shows. Whatever is absent is not known yet. */
export interface Wallet {
  opening?: MerchantRegisterInfo;
  /** How far the account is, or what is in it, could not be asked the last time. */
  hasFailed?: boolean;
  account?: BookInfo;
  channel?: BankChannel;
  cards?: RsqBankList[];
  recharge?: RspRechargeAccountInfo;
}

export const isAccountOpen = ({opening}: Wallet) => TextUtils.equals(opening?.status, 2);

/** The last wallet stays until the script ends, so that the next visit begins with it: but only for its owner. */
let last: {owner: string; wallet: Wallet} | undefined;

const owner = () => {
  const {userId, userType} = Method.getLogin();
  return `${userId} ${userType}`;
};

export const lastWallet = (): Wallet => (last?.owner === owner() ? last.wallet : {});

/** Channel and account depend on each other, so the app asks for them in turn, at most this often. */
const MOST_ROUNDS = 3;

let newestLoad = 0;

/**
 * Loads everything anew. `tell` gets the wallet whenever more of it is known, unless a later load has begun: an old
 * balance must not take the place of a new one.
 */
export const loadWallet = async (tell: (wallet: Wallet) => void) => {
  newestLoad += 1;
  const load = newestLoad;
  const of = owner();
  let wallet = lastWallet();
  const learn = (news: Wallet) => {
    wallet = {...wallet, ...news};
    if (load !== newestLoad) return;
    if (wallet.opening) last = {owner: of, wallet};
    tell(wallet);
  };

  const ask = async <Data>(request: {request: () => Promise<BaseResponse<Data>>}) => {
    const reply = await query(request, quiet);
    return reply?.isSuccess() ? reply.data : undefined;
  };

  let subsidiary: string | undefined;
  const askChannel = async () => {
    subsidiary = wallet.account?.subsidiaryId || undefined;
    const page = await ask(new ReqBankChannel({subsidiaryId: subsidiary}));
    const channel = page?.rootArray?.find(({isDefault}) => TextUtils.equals(isDefault, 1));
    if (channel) learn({channel});
  };

  const askCards = async () => {
    const page = await ask(new ReqBankList({channelType: wallet.channel?.channelType}));
    if (page) learn({cards: page.rootArray ?? []});
  };

  const askAccount = async () => {
    for (let round = 0; round < MOST_ROUNDS; round += 1) {
      const channelType = wallet.channel?.channelType;
      const answer = await ask(new ReqGetPassportAccount({channelType}));
      const account = answer?.bookInfo;
      if (!account) {
        // A user who has no open account sees no balance that could be missing.
        if (isAccountOpen(wallet)) learn({hasFailed: true});
        return;
      }
      learn({account});
      if (!account.subsidiaryId || account.subsidiaryId === subsidiary) return;
      await askChannel();
      if (wallet.channel?.channelType === channelType) return;
      void askCards();
    }
  };

  const askOpening = async () => {
    const reply = await query(new ReqQueryMerchantRegisterInfo(), {
      ...quiet,
      indicator: wallet.opening ? 'none' : 'overlay',
    });
    if (!reply?.isSuccess()) return learn({hasFailed: true});
    learn({opening: reply.data.merchantRegisterInfo ?? {}, hasFailed: false});
  };

  const opening = askOpening();
  await askChannel();
  void askCards();
  await opening;
  if (TextUtils.equals(wallet.opening?.applyRegisterFlag, 1)) await askAccount();
  if (isAccountOpen(wallet)) {
    const recharge = await ask(new ReqRechargeAccountInfo({channelType: wallet.channel?.channelType}));
    if (recharge) learn({recharge});
  }
};
