import {useEffect, useEffectEvent, useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {UserType} from '../../common/login/UserType';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {load} from '../../widget/page/exchange';
import {useForm} from '../../pick/form/FormContext';
import type {PickForm} from '../../pick/form/PickForm';
import {HIMSELF, mayGetFreight, PayeeRow} from '../../pick/payee/PayeeRow';
import {ReqQueryCarrierBossInfo} from '../../pick/payee/payeeRequests';
import type {PayeeChoice} from '../../pick/payee/PayeeChoice';
import type {AutoDelistSetting} from './recordRequests';
import {ReqQueryCarrierBossRelationList} from './settingRequests';

const relations = new ReqQueryCarrierBossRelationList({tab: '1'});

/** Whom the freight goes to before the user has chosen anybody. Undefined: he has to choose. */
const firstPayee = async (
  {page, choices}: PickForm,
  copied?: AutoDelistSetting,
): Promise<PayeeChoice | undefined> => {
  if (!copied) {
    const related = await load(page, relations, {refused: 'toast'});
    return related?.rootArray?.length === 0 ? HIMSELF : undefined;
  }
  if (copied.carrierUserType !== '10') return HIMSELF;
  const owners = await load(page, new ReqQueryCarrierBossInfo(), {refused: 'toast'});
  const boss = owners?.rootArray?.find(each => each.equalsBoss({carrierBossId: copied.carrierUserId}));
  // The user may have chosen a payee meanwhile.
  if (!boss || !mayGetFreight(boss) || choices.now.payee.boss) return undefined;
  return (await OrderPickReactExtension.switchUserBoss(boss)) ? {boss} : undefined;
};

interface SettingPickPersonViewProps {
  copied?: AutoDelistSetting;
  /** The payee of the copied setting has been taken over. */
  onCopied: () => void;
  /** The user has chosen another one. */
  onChange: () => void;
}

/** Whom the freight of the automatic picks goes to. */
export const SettingPickPersonView = ({copied, onCopied, onChange}: SettingPickPersonViewProps) => {
  const form = useForm();
  const [first, setFirst] = useState<PayeeChoice>();

  const find = useEffectEvent(() => firstPayee(form, copied));
  const begin = useEffectEvent((payee?: PayeeChoice) => {
    if (!payee || !form.page.isUIWorking()) return;
    setFirst(payee);
    // The row itself tells the form that a carrier begins as himself.
    if (payee.boss && !(payee === HIMSELF && UserType.isCarrier())) {
      form.fire('event_order_boss_select', payee.boss);
    }
    if (copied) onCopied();
  });
  useEffect(() => {
    void find().then(payee => begin(payee));
  }, []);

  return (
    <PayeeRow
      first={first}
      label={LanguageType.getTxt('收款人')}
      note=""
      ownName="自己"
      required="before"
      tracked={[{pageId: 'PickSettingPage', tableId: 'pick_detail_picker'}]}
      onChange={onChange}
    />
  );
};
