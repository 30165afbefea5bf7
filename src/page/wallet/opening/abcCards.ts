import {ReqBankList} from '../cards/bankCards';

/** The user's cards of the Agricultural Bank, which keeps the supervision accounts. */
export const abcCards = () => new ReqBankList({channelType: '2', queryAbcFlag: '1', queryStatusFlag: '1'});
