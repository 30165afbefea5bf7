/*
 * Offers advance payment of the freight and carries the decision into the form. The status from
 * `prePayData` and the user's own choice together give `isWanted`, which drives the agreement, the
 * `prepay` charge and the fields of the pick. The hooks run even when nothing is drawn, so the
 * pick gets its fields in that case too.
 */
import {useEffect, useState} from 'react';
import {Text} from 'react-native';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {FormOptions, FormRow} from '../../widget/form/FormRow';
import {look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {type ExchangeOptions, quiet} from '../../widget/page/exchange';
import type {PickRun} from '../check/Pick';
import {usePickCheck, useChoice, useHeld, useForm} from '../form/FormContext';
import {type DelistPrePayStatus, serviceFee} from './prepay';
import {useCharge} from './useCharge';

const OPTIONS = [
  {label: '需要', value: '1'},
  {label: '不需要', value: '0'},
];

interface OrderBossPrePayViewProps {
  prePayData?: DelistPrePayStatus;
  /** Asks for `prePayData` once more at the press. */
  ask: (run: PickRun, told: ExchangeOptions) => Promise<DelistPrePayStatus | undefined>;
}

/** Whether a vehicle owner wants a part of the freight in advance. */
export const OrderBossPrePayView = ({prePayData, ask}: OrderBossPrePayViewProps) => {
  const form = useForm();
  const heavy = useChoice('amount', amount => amount.heavy);
  const [choice, setChoice] = useState<string>();
  const isOffered = prePayData?.preStatus === '1';
  // Prepayment is on by default: as long as the user hasn't chosen, `choice` is undefined and an
  // offer counts as accepted.
  const isWanted = isOffered && choice !== '0';

  // Before an answer, or with a status such as "2", the agreement is left as it is.
  const isDecided = ['0', '1'].includes(prePayData?.preStatus ?? '');

  useEffect(() => {
    if (isDecided) form.take(EAgreementType.INTEGRITY, isWanted);
  }, [form, isDecided, isWanted]);
  useHeld(choice);
  useCharge('prepay', isWanted ? '1' : undefined);
  usePickCheck('prepay', async (pick, run) => {
    // True when prepayment is wanted now but the form being submitted doesn't carry its charge.
    // The pick is refused then, and also when a late query finds an offer that the user hasn't
    // seen.
    const isNew = isWanted && !run.form.charges.prepay;
    if (isNew || (!prePayData && (await ask(run, quiet))?.preStatus === '1')) {
      return run.refuse('预付服务信息已更新，请确认后重新提交');
    }
    pick.isAdvance = isWanted ? '1' : '0';
    // The two fields say no differently: "0" above, "2" here.
    pick.isAdvanceButtonOn = isWanted ? '1' : '2';
    return true;
  });

  // Status "2" still shows the row, with its options disabled; "0" shows nothing. This return must
  // stay below the hooks.
  if (!prePayData || !['1', '2'].includes(prePayData.preStatus)) return null;

  const change = async (next: string) => {
    const isGivenUp = next === '0' && isWanted;
    // Giving up needs a confirmation in which OK means to keep the service, so a truthy answer
    // leaves the choice untouched.
    if (isGivenUp) {
      const stays = await form.page.ask({
        msg: '放弃使用运费预付服务,将无法收到预付运费',
        cancel: '放弃使用',
        onCancel: () => setChoice('0'),
        ok: '继续使用',
        canBack: false,
      });
      if (stays) return;
    }
    setChoice(next);
  };
  return (
    <>
      <Notice
        calm
        icon="order_shipment_prepaly_icon"
        text={`使用预付服务,车老板可提前收到${prePayData.preRatio}%运费`}
      />
      <FormRow label="我要平台预付服务" note={`服务费预估金额${serviceFee(prePayData, heavy)}元`}>
        <FormOptions
          disabled={!isOffered}
          options={OPTIONS}
          selected={isWanted ? '1' : '0'}
          onChange={value => void change(value)}
        />
      </FormRow>
      <Text style={[look.hint, {paddingHorizontal: 14, paddingVertical: 6}]}>
        *依据法律规定，各类骗取预付款的行为涉嫌诈骗，需承担相应的法律责任
      </Text>
    </>
  );
};
