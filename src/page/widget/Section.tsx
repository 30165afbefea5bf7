import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Card, CardHead, type CardState} from './Card';
import type {CommonItemE} from './commonPage/CommonBody';
import {CommonItem} from './commonPage/CommonItem';

interface SectionProps {
  title?: string;
  badge?: ReactNode;
  state?: CardState;
  /** False leaves a row out. */
  rows?: (CommonItemE | false | undefined | '')[];
  onPress?: () => void;
  /** Under the rows: further content, `CardActions`. */
  children?: ReactNode;
}

/**
 * A card in a list, or one part of a record: its title, its rows, and what can be done with it.
 *
 *   <Section title={contractNo} state={{text: '已生效', color: colour.done}} onPress={open}
 *     rows={[{label: '车牌号：', value1: plate}, isSigned && {label: '签署时间：', value1: signTime}]}>
 *     <CardActions actions={[mayRetract && {text: '撤回', outlined: true, onPress: retract}]} />
 *   </Section>
 */
export const Section = ({title, badge, state, rows = [], onPress, children}: SectionProps) => {
  const shown = rows.filter(row => !!row);
  return (
    <Card style={styles.card} onPress={onPress}>
      {title !== undefined && <CardHead badge={badge} state={state} title={title} />}
      {shown.length > 0 && (
        <View style={styles.rows}>
          <CommonItem data={shown} />
        </View>
      )}
      {children}
    </Card>
  );
};

const styles = StyleSheet.create({card: {paddingBottom: 4}, rows: {paddingTop: 4}});
