import type {EBoss} from '../../common/pick/EBoss';
import type {ELogisticsEnterprise} from '../../common/pick/ELogisticsEnterprise';
import type {PickPayee} from '../../common/pick/pickRole';

/** Whom the freight goes to: one of them, or neither for the user himself. */
export interface PayeeChoice {
  boss?: EBoss;
  enterprise?: ELogisticsEnterprise;
}

/** For whom the login has to stand. */
export const loginFor = ({boss, enterprise}: PayeeChoice): PickPayee => ({
  bossUserId: boss?.carrierBossId ?? '',
  ownerUserId: enterprise?.ownerUserId ?? enterprise?.userId,
});
