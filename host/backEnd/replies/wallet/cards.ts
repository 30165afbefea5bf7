import {type Inputs, type Replies} from '../../reply';
import type {Story} from '../../story/Story';

/** The bank cards of the wallet. */
export const walletCardReplies = (story: Story): Replies => {
  const {account} = story;
  const card = (cardId: string) => account.cards.find(({cid}) => cid === cardId);
  const bind = (cardId: string, bindState: string) => {
    Object.assign(card(cardId) ?? {}, {bindState});
    return {};
  };
  return {
    'pps-app/account/bankCard/queryBankPassportList': ({queryAbcFlag}: Inputs) => ({
      rootArray: account.cards.filter(({bankName}) => queryAbcFlag !== '1' || bankName.includes('农业')),
    }),
    'pps-app/account/bankCard/bindBankPassport': ({cardId}) => bind(cardId, '2'),
    'pps-app/account/bankCard/removeBankPassport': ({cardId}) => bind(cardId, '1'),
    'pps-app/account/bankCard/changeBankCardState': ({cardId}) => {
      account.cards = account.cards.filter(({cid}) => cid !== cardId);
      return {};
    },
  };
};
