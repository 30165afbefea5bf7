import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Card, CardHead, type CardState} from '../widget/Card';
import type {CommonItemE} from '../widget/commonPage/CommonBody';
import {CommonItem} from '../widget/commonPage/CommonItem';
import {CopyLink} from '../widget/CopyLink';
import {look} from '../widget/look';
import {RouteLine} from '../widget/RouteLine';

interface NumberedCardProps {
  /** What the number is. */
  label?: string;
  number?: string;
  state?: CardState;
  trip?: {startPlace: string; endPlace: string};
  rows: CommonItemE[];
  onPress?: () => void;
  /** `CardActions` */
  children?: ReactNode;
}

/** A paper in a list, with its number to copy. */
export const NumberedCard = ({
  label = '单号',
  number,
  state,
  trip,
  rows,
  onPress,
  children,
}: NumberedCardProps) => (
  <Card onPress={onPress}>
    <CardHead
      badge={
        <View style={styles.number}>
          <Text style={look.label}>{label}</Text>
          <Text style={look.name}>{number}</Text>
          <CopyLink text={number} />
        </View>
      }
      state={state}
    />
    {trip && (
      <View style={styles.trip}>
        <RouteLine end={trip.endPlace} start={trip.startPlace} />
      </View>
    )}
    <CommonItem data={rows} />
    {children}
  </Card>
);

const styles = StyleSheet.create({
  // On a narrow phone the link goes to the next line, and the number stays whole.
  number: {flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6},
  trip: {paddingHorizontal: 14, paddingTop: 10, paddingBottom: 4},
});
