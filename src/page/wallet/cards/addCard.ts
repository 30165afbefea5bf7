import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';

type Owner = 'person' | 'company';

/** Opens the host's screen for a further card. The screens know its owner from different records. */
export const addCard = (owner: Owner) =>
  void RouterUtils.skipRouter(
    owner === 'person' ? RouterUrl.QuarroAddPersonBankRouter : RouterUrl.QuarroAddPublicBankRouter,
  );

const OWNERS: Record<string, Owner | undefined> = {1: 'company', 2: 'person', 3: 'company'};

/** For whom the signed-in user adds cards. Undefined: he can add none. */
export const cardOwner = () => OWNERS[Method.getLogin().consignorTypeFlag ?? ''];

/** Undefined, for a user of neither kind: he has been told that he can add none. */
export const ownerOfNewCard = () => {
  const owner = cardOwner();
  if (!owner) Method.showToast('您的账号暂不支持添加银行卡，请联系客服');
  return owner;
};
