import {useState} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import {Method} from '../../../core/Method';
import {amount} from '../../../core/utils/NumUtil';
import {countsVehicles, isOwnDate, Plan, type RsqQueryPresetPlanInfo} from '../../common/pick/presetPlans';
import {cargoUnit} from '../../common/waybill/cargoUnit';
import {ReqDepositInfoBatchGoods, ReqQueryPresetHugeOrderConfig} from '../../pick/amount/amountRequests';
import {ButtonRow} from '../../widget/Card';
import {FormInput, FormRow, PAUSE_MS} from '../../widget/form/FormRow';
import {gradient} from '../../widget/gradient';
import {colour, look} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIPopup} from '../../widget/UIPopup';
import {PlanItemOne, PlanItemOther, PlanItemTwo} from './PlanItems';

interface OrderReleasePlanDialogProps {
  planInfo: RsqQueryPresetPlanInfo;
  /** Only the days that the shipper has set can be chosen. */
  priorTabFlag: boolean;
  hugeOrderId: string;
  onClose: () => void;
  onSubmit: (plan: Plan, quantity: string) => void;
}

const items: Record<string, typeof PlanItemOne> = {'1': PlanItemOne, '2': PlanItemTwo};

/** The planned days on which something is left, and the choice of another day unless the shipper wants none. */
const openPlans = ({planInfo, priorTabFlag, hugeOrderId}: OrderReleasePlanDialogProps) => {
  const {plans, totalRemainWeight} = planInfo;
  const other = Object.assign(new Plan(), {planType: 3, hugeOrderId, remainWeight: totalRemainWeight});
  const hasOther = priorTabFlag || plans.some(isOwnDate);
  return (hasOther ? plans : [...plans, other]).filter(({remainWeight}) => amount(remainWeight) > 0);
};

/** The most that one order may take. It can depend on how much is wanted. */
const useMost = (plan: Plan | undefined, cargoCategory: string | undefined, heavy: string) => {
  const isOther = isOwnDate(plan);
  const request = {orderId: plan?.hugeOrderId ?? '', cargoCategory, heavy};
  const options = {keeps: true, after: heavy ? PAUSE_MS : undefined};
  const planned = useAnswer(plan && !isOther && new ReqQueryPresetHugeOrderConfig(request), options);
  const other = useAnswer(isOther && new ReqDepositInfoBatchGoods(request), options);
  return (isOther ? other : planned)?.carrierMaxWeightOrVolume;
};

/**
 * How much of a batch order the user bids for, out of what is left for each loading day. The bid carries the quantity
 * alone, so the day is still to be agreed on.
 */
export const OrderReleasePlanDialog = (props: OrderReleasePlanDialogProps) => {
  const {planInfo, onClose, onSubmit} = props;
  const {cargoCategory} = planInfo;
  const unit = cargoUnit(cargoCategory);
  const [plans] = useState(() => openPlans(props));
  const [chosen, setChosen] = useState<Plan>();
  const [quantity, setQuantity] = useState('');
  const most = useMost(chosen, cargoCategory, quantity);

  const problem = () => {
    if (!chosen || countsVehicles(chosen)) return '';
    if (most && amount(quantity) > amount(most)) {
      return isOwnDate(chosen) ? '已超出每单承运量，请重新输入' : `优选运单不得超过${most}${unit}`;
    }
    return amount(quantity) > amount(chosen.remainWeight) ? '已超出剩余承运量，请重新输入' : '';
  };
  const choose = (plan: Plan) => {
    if (plan === chosen) return;
    setChosen(plan);
    // The quantity was typed for the day chosen before.
    setQuantity(countsVehicles(plan) ? plan.unitWeight : '');
  };
  const confirm = () => {
    const refusal = problem() || (amount(quantity) > 0 ? '' : '请输入承载量');
    if (refusal || !chosen) Method.showToast(refusal);
    else onSubmit(chosen, quantity);
  };

  return (
    <UIPopup disableScrollView style={styles.sheet} title="选择装货时间和吨位" onClose={onClose}>
      <ScrollView
        contentContainerStyle={styles.plans}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
      >
        {plans.length === 0 && <Text style={look.label}>暂无数据</Text>}
        {plans.map((plan, position) => {
          const Item = items[String(plan.planType)] ?? PlanItemOther;
          return (
            <Item
              key={position}
              isChosen={plan === chosen}
              plan={plan}
              unit={unit}
              onSelect={() => choose(plan)}
            >
              {!countsVehicles(plan) && (
                <FormRow
                  error={problem() !== ''}
                  errorText={problem()}
                  label="承载量"
                  note={most && `每单承运不得超过${most}${unit}`}
                  style={styles.quantity}
                >
                  <FormInput number={{decimals: 4}} value={quantity} onChangeText={setQuantity} />
                  <Text style={styles.unit}>{unit}</Text>
                </FormRow>
              )}
            </Item>
          );
        })}
      </ScrollView>
      <ButtonRow actions={[{text: '确认选择', onPress: confirm}]} />
    </UIPopup>
  );
};

const styles = StyleSheet.create({
  sheet: gradient(['#ffffff', '#dce6ff'], 'to right'),
  list: {flexGrow: 0, flexShrink: 1, maxHeight: 450, backgroundColor: colour.card},
  // Above the keyboard the list may be lower than that: the button stays on the screen.
  plans: {minHeight: 300, gap: 8, padding: 14},
  quantity: {backgroundColor: undefined},
  unit: {...look.text, marginLeft: 6},
});
