import {useContext} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {FormPlacesContext, FormPlace} from '../widget/form/FormPlace';
import {FormOptions} from '../widget/form/FormRow';
import type {FormHandle} from '../widget/form/FormScroll';
import {colour, look} from '../widget/look';

const PLACE = 'refund';

/** Leads the user to the choice that he has not made. */
export const refuseWithoutRefund = (form?: FormHandle | null) =>
  form?.refuse(PLACE, '请选择人身安全保障是否退保!');

interface RefundRowProps {
  label?: string;
  /** What the protection costs. */
  money: string;
  /** "1": it is given back, "0": it is kept. */
  chosen?: string;
  onChoose: (flag: string) => void;
}

/** The driver's protection has been paid for: when the waybill is cancelled, the carrier says what becomes of it. */
export const RefundRow = ({label = '违约人身安全保障服务', money, chosen, onChoose}: RefundRowProps) => {
  const {refused, message} = useContext(FormPlacesContext);
  const isRefused = refused === PLACE;
  return (
    <FormPlace name={PLACE} style={[styles.box, isRefused && styles.refused]}>
      <View style={styles.line}>
        <Text style={[look.text, styles.grows]}>
          {label}
          <Text style={look.star}>*</Text>
        </Text>
        <Text style={look.amount}>{money}</Text>
      </View>
      <Text style={look.label}>
        人身安全保障保费需要<Text style={styles.bearer}>承运方</Text>承担，请确认是否需要退保？
      </Text>
      <FormOptions
        options={[
          {label: '退保', value: '1'},
          {label: '不退保', value: '0'},
        ]}
        selected={chosen}
        onChange={onChoose}
      />
      {isRefused && <Text style={styles.message}>{message}</Text>}
    </FormPlace>
  );
};

const styles = StyleSheet.create({
  box: {...look.box, gap: 6, marginHorizontal: 14, marginVertical: 6},
  refused: {borderWidth: 1, borderColor: colour.refused, backgroundColor: colour.warned},
  message: {...look.text, color: colour.refused},
  line: {flexDirection: 'row', alignItems: 'center'},
  grows: {flex: 1},
  bearer: {color: look.star.color},
});
