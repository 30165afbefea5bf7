/*
 * Shows when the taking of bids ends, around the row for the bid's own validity, so that the user
 * can compare the two times. Orders whose bids are passed on together get an extra row above.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import type {ValidityTimeList} from './bidRequests';

interface ClosingTimeProps {
  /**
   * Absent until the answer has come: the extra row is then left out, and the band shows its label
   * without a time.
   */
  validity?: ValidityTimeList;
  /** Until when the bid holds: better not before the closing time. */
  children?: ReactNode;
}

/** Until when bids are taken. */
export const ClosingTime = ({validity, children}: ClosingTimeProps) => (
  <>
    {validity?.unifiedPushFlag === '1' && (
      <FormRow label="报价结束时间" note="您的报价将在报价结束时间后推送">
        <FormValue icon={null} placeholder="" value={validity.closingOfferTime} />
      </FormRow>
    )}
    {children}
    <View style={styles.band}>
      <Text style={look.text}>{`报价结束时间: ${validity?.closingOfferTime ?? ''}`}</Text>
      <Text style={look.hint}>
        报价有效期在报价结束时间前可能导致当前报价提前过期而无法成交，请合理选择。
      </Text>
    </View>
  </>
);

const styles = StyleSheet.create({
  band: {gap: 4, paddingHorizontal: 14, paddingVertical: 8, backgroundColor: colour.card},
});
