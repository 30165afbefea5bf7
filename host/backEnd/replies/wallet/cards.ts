/*
 * Lists, binds, removes and verifies the bank cards held in the story's account. Each call finds
 * its card by id in the current array, so changes show in the next list.
 */
import {type Inputs, refuse, type Replies} from '../../reply';
import type {Story} from '../../story/Story';

/** The bank cards of the wallet. */
export const walletCardReplies = (story: Story): Replies => {
  const {account} = story;
  const card = (cardId: string) => account.cards.find(({cid}) => cid === cardId);
  const rightAmount = '0.28';
  // Shared by all cards and not reset by a right amount. The first wrong amount leaves 1 try, the
  // second ends in "0001".
  let tries = 2;
  const bind = (cardId: string, bindState: string) => {
    // For an unknown id the state goes to a throwaway object and the call still succeeds.
    Object.assign(card(cardId) ?? {}, {bindState});
    return {};
  };
  // The list masks the digits between the first six and last four with six stars, whatever their
  // count: 1234567890123456 becomes 123456******3456.
  return {
    'pps-app/account/bankCard/queryBankPassportList': ({queryAbcFlag}: Inputs) => ({
      rootArray: account.cards
        .filter(({bankName}) => queryAbcFlag !== '1' || bankName.includes('农业'))
        .map(each => ({...each, bankCardNo: each.bankCardNo.replace(/(?<=^\d{6})\d+(?=\d{4}$)/, '******')})),
    }),
    'pps-app/account/bankCard/bindBankPassport': ({cardId}) => bind(cardId, '2'),
    'pps-app/account/bankCard/removeBankPassport': ({cardId}) => bind(cardId, '1'),
    'pps-app/account/bankCard/changeBankCardState': ({cardId}) => {
      account.cards = account.cards.filter(({cid}) => cid !== cardId);
      return {};
    },
    'pps-app/account/bankCard/queryBankCardNumber': ({cardId}) => ({
      bankCardNumber: card(cardId)?.bankCardNo,
    }),
    'pps-app/account/bankCard/queryPaymentResult': {status: '4'},
    'pps-app/account/bankCard/verifyPaymentResult': ({cardId, validateAmt}) => {
      if (validateAmt === rightAmount) {
        Object.assign(card(cardId) ?? {}, {status: '1'});
        return {};
      }
      tries -= 1;
      return tries > 0 ? refuse('0002', `金额输入错误，您还有${tries}次机会`) : refuse('0001', '认证失败');
    },
  };
};
