/*
 * Shows the earnest money in the pick form, with a hint why it is due or waived. The query is
 * built from the record and the amount in the form, and its answer is also fired as an event for
 * other parts of the form.
 */
import {useEffect} from 'react';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {amount as numberOf} from '../../../core/utils/NumUtil';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {HelpMark} from '../../widget/HelpMark';
import {useChoice, useCurrentAnswer, useForm} from '../form/FormContext';
import {type EBondMoney, ReqCarrierBondMoney} from './EBondMoney';

const hintOf = ({sceneType, bondConfigMoney}: EBondMoney) => {
  const frozen = '根据交易规则本单需冻结诚意金';
  const hints: Record<string, string> = {
    '1': `本单货主免诚意金${bondConfigMoney}元`,
    '2': `青枫信用分达标,本单免诚意金${bondConfigMoney}元`,
    '4': `${frozen}${bondConfigMoney}元,车老板未开通青枫信用分`,
  };
  // Other scenes get the general sentence, without a sum.
  return hints[sceneType] ?? frozen;
};

const isWaived = ({sceneType}: EBondMoney) => ['1', '2'].includes(sceneType);

const explain = () => Method.openWebNoTitle(webPage('h5_inner', 'commonProblem'));

/** The earnest money of the order. */
export const OrderPickOfferBondMoneyView = () => {
  const {record, fire} = useForm();
  const {orderId, setId = '', specialOrderDelistType = ''} = record;
  const {heavy = '', carrierBidingMoney = ''} = useChoice('amount');
  const {shown: due} = useCurrentAnswer(
    new ReqCarrierBondMoney({orderId, setId, specialOrderDelistType, heavy, carrierBidingMoney}),
  );
  // Fires again whenever the answer changes, and passes undefined on while there is none.
  useEffect(() => fire('event_order_bondmoney', due), [due, fire]);

  // With scene "1" and "200" configured this is empty: the row says that nothing is to be paid,
  // while the hint still names the 200 that are waived.
  const money = due && !isWaived(due) ? due.bondConfigMoney : '';
  const isDue = numberOf(money) > 0;
  return (
    <FormRow label="诚意金" note={due && hintOf(due)}>
      <HelpMark about="诚意金" onPress={explain} />
      <FormValue
        icon={null}
        textStyle={!isDue && {color: '#FF5A5A'}}
        value={isDue ? `${money}元` : '无需支付'}
      />
    </FormRow>
  );
};
