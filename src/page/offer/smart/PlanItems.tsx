/*
 * Draws the cards from which a loading day is chosen. The exported cards differ in their title and
 * in the quantity they name, and leave the layout to one shared card. They hold no state: the
 * caller says which one is chosen, hears of a press through `onSelect`, and can swap one card for
 * another because they take the same props.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {Plan} from '../../common/pick/presetPlans';
import {CheckMark} from '../../widget/CheckMark';
import {colour, look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface PlanItemProps {
  plan: Plan;
  unit: string;
  isChosen: boolean;
  /**
   * Also called when the chosen card is pressed again; the dialog ignores that, which keeps the
   * quantity typed so far.
   */
  onSelect: () => void;
  /** How much is loaded. It shows while the plan is chosen. */
  children?: ReactNode;
}

/**
 * The children are mounted only while the card is chosen, so a quantity typed there has to be kept
 * by the caller. Only the head takes the press, which leaves the input below it free for typing.
 */
const PlanItem = ({
  title,
  left,
  isChosen,
  onSelect,
  children,
}: Omit<PlanItemProps, 'plan' | 'unit'> & {title: string; left: string}) => (
  <View style={[styles.card, isChosen && styles.chosen]}>
    <UITouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{checked: isChosen}}
      style={styles.head}
      onPress={onSelect}
    >
      <View style={styles.texts}>
        <Text style={look.text}>{title}</Text>
        <Text style={[look.text, styles.left]}>{left}</Text>
      </View>
      <CheckMark checked={isChosen} />
    </UITouchableOpacity>
    {isChosen && children}
  </View>
);

/**
 * Keeps the first ten characters, so '2025-06-13 08:00:00' shows as 2025-06-13. `planDayStr` has
 * to be a text, though it may be empty.
 */
const dayOf = ({planDayStr}: Plan) => `装货时间：${planDayStr.slice(0, 10)}`;

/** A day of the shipper's, on which the user says how much he loads. */
export const PlanItemOne = ({plan, unit, ...item}: PlanItemProps) => (
  <PlanItem left={`(剩余：${plan.remainWeight}${unit})`} title={dayOf(plan)} {...item} />
);

/** A day on which each vehicle loads the same. */
export const PlanItemTwo = ({plan, unit, ...item}: PlanItemProps) => (
  <PlanItem left={`(${plan.unitWeight}${unit}/车)`} title={dayOf(plan)} {...item} />
);

/** Any other day. */
export const PlanItemOther = ({plan, unit, children, ...item}: PlanItemProps) => (
  <PlanItem left={`(剩余：${plan.remainWeight}${unit})`} title="选择其他装货时间" {...item}>
    <Text style={styles.note}>
      货主未明确具体装货时间，<Text style={styles.left}>请摘单后及时与货主联系确认时间</Text>
    </Text>
    {children}
  </PlanItem>
);

/**
 * `chosen` is laid over `card` and so names just the colours that change.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colour.line,
    backgroundColor: colour.card,
  },
  chosen: {borderColor: '#7DA6FF', backgroundColor: '#F5F8FF'},
  head: {minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 14},
  // On a narrow phone one below the other.
  texts: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 8},
  left: {color: colour.waiting},
  note: {...look.label, paddingHorizontal: 14, paddingBottom: 8},
});
