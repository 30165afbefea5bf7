import {useEffect, useState} from 'react';
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {FormRow, FormValue} from '../../widget/form/FormRow';

/** Leads to what is taken off the freight for goods that are missing. Where that is read, it gives the row its name. */
export const BillRuleView = ({orderId}: {orderId: string}) => {
  const [name, setName] = useState('亏涨吨扣款规则');
  useEffect(
    () =>
      EventBus.getInstance().addListener(
        Constant.event_bill_Rule_name,
        (rule?: string) => rule && setName(rule),
      ),
    [],
  );
  return (
    <FormRow
      label={name}
      note="仅供参考，以实际结算为准"
      onPress={() => Method.openWebNoTitle(webPage('h5_inner', `lossRiseRule?orderId=${orderId}&isApp=1`))}
    >
      <FormValue placeholder="去查看" />
    </FormRow>
  );
};
