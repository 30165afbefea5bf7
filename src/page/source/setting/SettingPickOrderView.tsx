import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {usePickCheck, useChoice, useForm} from '../../pick/form/FormContext';
import {FormRow, FormValue} from '../../widget/form/FormRow';

/** An order as the host's list gives it. */
export interface ChosenOrder {
  orderId?: string;
  /** "0": one price for the whole vehicle. */
  freightType?: string;
}

interface SettingPickOrderViewProps {
  onChoose: (order: ChosenOrder) => Promise<void>;
}

/** The batch order from which the platform is to pick. */
export const SettingPickOrderView = ({onChoose}: SettingPickOrderViewProps) => {
  const {record, scroll} = useForm();
  const {orderId, freightType, bacthWeight} = record;
  const {boss} = useChoice('payee');

  const choose = async () => {
    const order = await RouterUtils.skipRouter<ChosenOrder | null>(RouterUrl.SelectOrderSourceListPage);
    // A user who only looks into the list keeps his order.
    if (order?.orderId) await onChoose({...order, freightType: String(order.freightType ?? '')});
  };

  usePickCheck('order', async () => {
    if (!orderId) scroll.current?.refuse('选择运单', '请选择运单!');
    // The answer brings up the rest of the form, which the user has to see first.
    else if (!bacthWeight) await onChoose({orderId, freightType});
    return Boolean(orderId && bacthWeight);
  });

  // The list of orders depends on the payee.
  if (!boss) return null;
  return (
    <FormRow label="选择运单" required="before" onPress={() => void choose()}>
      <FormValue value={orderId} />
    </FormRow>
  );
};
