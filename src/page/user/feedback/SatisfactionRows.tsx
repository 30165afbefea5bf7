/*
 * Shows the three marks for a handled ticket as rows of stars, either to be set or just to be
 * read. The marks belong to the caller: a tap reports the one field it concerns, such as
 * `{attitudeValue: 4}`, and the caller has to merge that into what it passes back as `stars`.
 */
import {StyleSheet, Text, View} from 'react-native';
import {look} from '../../widget/look';
import {StarRow} from '../rating/StarRow';
import type {Satisfaction} from './feedbackRequests';

/** In the order in which they are asked for. */
export const criteria: {name: string; field: keyof Satisfaction}[] = [
  {name: '处理时效', field: 'speedValue'},
  {name: '处理态度', field: 'attitudeValue'},
  {name: '处理结果', field: 'availableValue'},
];

interface SatisfactionRowsProps {
  problemId?: string;
  /**
   * Text is accepted too. `Number` turns "4" into 4 for the row.
   */
  stars: Record<keyof Satisfaction, number | string>;
  /** Without it the stars only show. */
  onChange?: (change: Partial<Satisfaction>) => void;
}

/** How well a ticket was handled, in stars. */
export const SatisfactionRows = ({problemId = '', stars, onChange}: SatisfactionRowsProps) => (
  <>
    <Text style={look.name}>投诉编号：{problemId}</Text>
    <Text style={styles.note}>请对本次服务给予评价</Text>
    {criteria.map(({name, field}) => (
      <View key={field} style={styles.row}>
        <Text style={look.text}>{name}</Text>
        <StarRow
          name={name}
          stars={Number(stars[field])}
          onChange={onChange && (value => onChange({[field]: value}))}
        />
      </View>
    ))}
  </>
);

const styles = StyleSheet.create({
  note: {...look.label, marginVertical: 10},
  row: {flexDirection: 'row', alignItems: 'center', gap: 14},
});
