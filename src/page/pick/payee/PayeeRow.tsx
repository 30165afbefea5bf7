import {useEffect, useEffectEvent, useState} from 'react';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {EBoss} from '../../common/pick/EBoss';
import {
  type ELogisticsEnterprise,
  ReqQueryAllowAgentPickOrderLEInfo,
} from '../../common/pick/ELogisticsEnterprise';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {UserType} from '../../common/login/UserType';
import {FormRow} from '../../widget/form/FormRow';
import {load, quiet} from '../../widget/page/exchange';
import {useAnswer} from '../../widget/page/useAnswer';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {ChosenValue} from '../form/ChosenValue';
import {usePickCheck, useForm} from '../form/FormContext';
import type {PickForm} from '../form/PickForm';
import {licenceNotice, ReqCarrierLicenseTransitionPeriod} from '../vehicle/licenceNotice';
import {ReqQueryCarrierBossInfo} from './payeeRequests';
import type {PayeeChoice} from './PayeeChoice';
import {SelectBossDialogView} from './SelectBossDialogView';

interface PayeeChoiceRowProps {
  label: string;
  required?: 'before';
  note?: string;
  /** What the user himself is called. */
  ownName?: string;
  /** The payee as long as the user has chosen none. */
  first?: PayeeChoice;
  /** Lets the user choose, given the payee until now. */
  ask: (payee?: PayeeChoice) => Promise<PayeeChoice | undefined>;
  /** The usage records of a tap on the row. */
  tracked?: {pageId: string; tableId: string}[];
  /** False: the row only shows who gets the freight. */
  canChange?: boolean;
  /** False: nothing is said about the user's licences. */
  notesLicence?: boolean;
  onChange?: (choice: PayeeChoice) => void;
}

export interface PayeeRowProps extends Omit<PayeeChoiceRowProps, 'ask'> {
  /** The logistics enterprises that let the user pick for them can be chosen, too. */
  withEnterprises?: boolean;
  /** A carrier who drives for vehicle owners has to say for whom it is. */
  mustChoose?: boolean;
}

export const HIMSELF: PayeeChoice = {boss: EBoss.EMPTY};

/** An owner who has not passed his examination gets no freight. False: the user has been told. */
export const mayGetFreight = (boss?: EBoss) => {
  const isBarred = boss?.isNoExamineType();
  if (isBarred) Method.showToast(boss?.tip || '该车老板暂不可选择');
  return !isBarred;
};

/** The user's own entry in the list of payees, under his own name. */
export const himself = () => {
  const {memberName, mobile} = Method.getLogin();
  return Object.assign(EBoss.EMPTY, {
    carrierBossName: memberName,
    carrierBossMobile: mobile,
    examineType: '1',
  });
};

const tell = ({fire}: PickForm, {boss, enterprise}: PayeeChoice) => {
  if (boss) fire('event_order_boss_select', boss);
  else if (enterprise) fire('event_order_logistics_enterprise_select', enterprise);
  fire('event_order_pick_person_view', {});
};

/** Makes the login stand for the payee, whom the whole form then asks and sends for. */
const switchTo = ({boss, enterprise}: PayeeChoice) =>
  enterprise
    ? OrderPickReactExtension.switchUserLogisticsEnterprise(enterprise)
    : OrderPickReactExtension.switchUserBoss(boss ?? EBoss.EMPTY);

const noteLicence = (form: PickForm) =>
  void licenceNotice(
    form,
    new ReqCarrierLicenseTransitionPeriod({
      driverUserId: Method.getLogin().userId,
      checkDelistType: '0',
      orderId: form.record.orderId,
    }),
  );

/** The sheet waits that much longer for the enterprises than for the owners: their service may be out of order. */
const PATIENCE_MS = 1000;

/** Whom the freight goes to: the user himself, a vehicle owner, or a logistics enterprise. */
export const PayeeRow = ({withEnterprises = false, mustChoose = false, ...row}: PayeeRowProps) => {
  const form = useForm();
  const {page, record, source} = form;
  const {orderId} = record;
  const found = useAnswer(mustChoose && new ReqQueryCarrierBossInfo());
  const isHimself = !mustChoose || (found !== undefined && !found.rootArray?.length);
  // Read once: while a carrier picks for an enterprise, his login shows another role.
  const [isCarrier] = useState(UserType.isCarrier);
  const request = withEnterprises && isCarrier && new ReqQueryAllowAgentPickOrderLEInfo();
  const enterprises = useAnswer(request);

  const ask = async (payee?: PayeeChoice) => {
    const sheet = form.beginSheet();
    // The user may tap before the enterprises have come.
    const asked = enterprises ?? (request ? load(page, request, quiet) : undefined);
    const related = await load(page, new ReqQueryCarrierBossInfo(), {refused: 'toast'});
    const allowed = await Promise.race([asked, OrderPickReactExtension.sleep(PATIENCE_MS)]);
    if (!related || !sheet.isAwaited()) return undefined;
    const owners = [himself(), ...(related.rootArray ?? [])];
    const list: ELogisticsEnterprise[] = allowed?.rootArray ?? [];
    return sheet.ask<PayeeChoice>(give => (
      <SelectBossDialogView
        chosen={payee}
        dataList={owners}
        logisticsEnterpriseList={list}
        orderId={orderId}
        source={source === 2 ? undefined : source}
        onChoose={give}
        onClose={give}
      />
    ));
  };
  return <PayeeChoiceRow ask={ask} first={isHimself ? HIMSELF : undefined} {...row} />;
};

/** The row of a payee. The caller gives those among whom the user can choose. */
export const PayeeChoiceRow = ({
  label,
  required,
  note = '运费收款人',
  ownName = '自己承运',
  first,
  ask,
  tracked = [],
  canChange = true,
  notesLicence = true,
  onChange,
}: PayeeChoiceRowProps) => {
  const form = useForm();
  const {page, record, source} = form;
  const {orderId} = record;
  const [chosen, setChosen] = useState<PayeeChoice>();
  const payee = chosen ?? first;
  const {boss, enterprise} = payee ?? {};
  const isVip = (boss ?? enterprise)?.isVipContractCapacity === '1';
  const isHimself = UserType.isCarrier() && payee === HIMSELF && !chosen;

  const begin = useEffectEvent(() => {
    tell(form, HIMSELF);
    if (notesLicence) noteLicence(form);
  });
  useEffect(() => {
    if (isHimself) begin();
  }, [isHimself]);

  const take = async (choice: PayeeChoice) => {
    // If not, the payee stays who he was.
    if (!mayGetFreight(choice.boss) || !(await switchTo(choice)) || !page.isUIWorking()) return false;
    setChosen(choice);
    tell(form, choice);
    onChange?.(choice);
    if (notesLicence && !choice.boss?.carrierBossId && !choice.enterprise) noteLicence(form);
    return true;
  };

  const open = async () => {
    for (const tap of tracked) onEvent({...tap, requestParam: {orderid: orderId}});
    const choice = await ask(payee);
    if (choice) form.choose('payee', take(choice));
  };

  usePickCheck('payee', pick => {
    if (!payee) {
      void open();
      return false;
    }
    pick.bossUserId = boss?.carrierBossId ?? '';
    const isBarred = isVip && source !== 2 && !UserType.isCys() && !enterprise;
    if (isBarred) {
      Method.showDialogToast('当前司机或车辆为平台VIP签约运力，无法提交，请更换其他司机或车辆！');
    }
    return !isBarred;
  });

  const name = enterprise?.ownerName ?? (boss?.carrierBossId ? boss.carrierBossName : ownName);
  const picture = enterprise
    ? http.imagUrl(pictures.payeeEnterprise)
    : boss?.carrierBossId && 'relation_boss';
  return (
    <FormRow label={label} note={note} required={required} onPress={canChange ? open : undefined}>
      <ChosenValue canChange={canChange} isVip={isVip} name={payee && name}>
        {picture && <UIImage source={picture} style={HEAD} />}
      </ChosenValue>
    </FormRow>
  );
};

const HEAD = {width: 80, height: 21, marginRight: 6};
