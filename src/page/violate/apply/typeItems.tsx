/*
 * Lets the user say whether he cancels or asks for money, with one row for ordinary waybills and
 * one for TMS orders. A tap goes through `choose`, which turns it into a change of the form: the
 * same type changes nothing else, while another one clears the reason and sets the amounts anew.
 * The rows keep no choice of their own but show `form.isStop`, so the owner must pass the changed
 * form back in.
 */
import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {FormOptions, FormRow} from '../../widget/form/FormRow';
import {look} from '../../widget/look';
import {UIButton} from '../../widget/UIButton';
import {UIImage} from '../../widget/picture/UIImage';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {EBreachUserName} from '../EBreachUserName';
import type {BreachForm} from './BreachForm';
import {isFreeDingjin, isXJ, isSettled} from './compensation';

export interface ItemProps {
  config: EBreachUserName;
  form: BreachForm;
  /**
   * Gets just the fields that change, such as `isStop` alone, and the owner has to merge them into
   * the form. Replacing the form with them would lose the rest.
   */
  onChange: (change: BreachForm) => void;
}

/** Another type has other reasons. */
export const noReason = {breachType: '', breachTypeId: '', breachTypeName: '', reasonDescription: ''};

/** `fresh` is what another type begins with. Until one is ticked, the form offers the reasons for a cancellation. */
const choose = (form: BreachForm, isStop: string, fresh: BreachForm): BreachForm =>
  isStop === (form.isStop || '1') ? {isStop} : {...noReason, ...fresh, isStop};

/** Whether the waybill is cancelled or a fee asked for. */
export const FormItemCancelOrder = ({config, form, onChange}: ItemProps) => {
  const cancels = {label: '取消运单', value: '1'};
  const negotiates = {label: '协商费用', value: '0'};
  // A method, so `config` must be a real instance; a copy made by spreading doesn't carry methods
  // of its class.
  const isSelected = config.isPlatformSelected();
  // Being settled comes first: such an order can't be cancelled any more, even if the platform
  // chose the carrier. A single option is shown disabled.
  const options = isSettled(config) ? [negotiates] : isSelected ? [cancels] : [cancels, negotiates];
  // Going from cancellation to fee clears the reason and sets `isPayback` to '1' and the amount to
  // '0'. Going back sets '0' and, unless `isXJ` holds, an empty amount. With no type ticked yet,
  // 取消运单 keeps a reason already picked, since `choose` reads an empty `isStop` as '1'.
  const change = (isStop: string) =>
    onChange(
      choose(form, isStop, {
        isPayback: isStop === '1' ? '0' : '1',
        breachMoney: isStop === '0' || isXJ(config) ? '0' : '',
      }),
    );
  return (
    <>
      <FormRow label="申请类型" required="before">
        <FormOptions
          disabled={options.length === 1}
          options={options}
          selected={form.isStop}
          onChange={change}
        />
        {options.includes(negotiates) && <FeeHelp />}
      </FormRow>
      {isSettled(config) && (
        <Text style={styles.tip}>已完结运单可在结算完成后{config.person?.settleLimit ?? 7}天内协商费用</Text>
      )}
    </>
  );
};

/** Whether a TMS order is cancelled or its deposit asked back. */
export const FormItemCancelOrderTMS = ({config, form, onChange}: ItemProps) => (
  <FormRow label="申请类型" required="before">
    <FormOptions
      options={[
        {label: '取消运单', value: '1'},
        ...(isFreeDingjin(config) ? [] : [{label: '退订金', value: '0'}]),
      ]}
      selected={form.isStop}
      onChange={isStop => onChange(choose(form, isStop, {isPayback: '0', breachMoney: '0'}))}
    />
  </FormRow>
);

/**
 * Keeps its own open state, so reading the explanation never touches the form. The popup is
 * mounted while open and closes by its own control or by the button. The icon is 16 high; a
 * `hitSlop` of 10 on each side makes 36 to tap.
 */
const FeeHelp = () => {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <UITouchableOpacity accessibilityLabel="协商费用说明" hitSlop={10} onPress={() => setOpen(true)}>
        <UIImage source="certification_carowner_tip" style={styles.help} />
      </UITouchableOpacity>
      {isOpen && (
        <UIPopup title="协商费用" onClose={close}>
          <Text style={styles.explanation}>
            实际运输环节中，产生<Text style={styles.bold}>基础运费以外</Text>
            的额外费用，经供需双方协商达成一致后，可发起费用申请，由责任方进行额外支付。
          </Text>
          <UIButton style={styles.button} text="我知道了" onPress={close} />
        </UIPopup>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  tip: {...look.text, marginHorizontal: 14, marginVertical: 6},
  help: {width: 16, height: 16, marginLeft: 6},
  explanation: {...look.text, marginHorizontal: 15, marginVertical: 10, lineHeight: 22},
  bold: {fontWeight: 'bold'},
  button: {marginHorizontal: 15},
});
