/*
 * Draws the platform's loading days as a row of radio buttons, under a fixed claim of one vehicle.
 * It keeps no state: a press hands the plan to the caller, and the id that comes back marks the
 * chosen day. Full dates are cut to month and day, shorter ones are shown as they are.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {Plan} from '../../common/pick/presetPlans';
import {colour, look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface PlatformSelectedPresetPlanViewProps {
  plans: Plan[];
  selectedPlanId?: string;
  /**
   * Gets the whole plan, since the caller needs its weight as well as its id.
   */
  onSelectPlan: (plan: Plan) => void;
}

/**
 * Plans beyond the first five are not drawn.
 */
const MOST = 5;

/** Month and day of a full date. */
const dayOf = ({planDayStr}: Plan) => (planDayStr.length < 10 ? planDayStr : planDayStr.slice(5, 10));

/** The loading days that the platform offers, each for one vehicle. */
export const PlatformSelectedPresetPlanView = ({
  plans,
  selectedPlanId,
  onSelectPlan,
}: PlatformSelectedPresetPlanViewProps) => (
  <View style={styles.card}>
    <Text style={look.name}>请选择装货时间</Text>
    <Text style={look.hint}>选择装货时间后，方可确认抢单</Text>
    <ScrollView horizontal contentContainerStyle={styles.days} showsHorizontalScrollIndicator={false}>
      {plans.slice(0, MOST).map(plan => {
        // Written as a negation so that a missing or unreadable remainder, which becomes NaN,
        // counts as full like 0 does.
        const isFull = !(Number(plan.remainWeight) > 0);
        // Without the test for an id, a plan that has none would look chosen while nothing is
        // selected, as undefined equals undefined.
        const isChosen = Boolean(plan.planId) && plan.planId === selectedPlanId;
        return (
          <UITouchableOpacity
            key={plan.planId}
            accessibilityRole="radio"
            accessibilityState={{checked: isChosen, disabled: isFull}}
            disabled={isFull}
            style={[styles.day, isChosen && styles.chosen, isFull && styles.full]}
            onPress={() => onSelectPlan(plan)}
          >
            <Text style={look.label}>{plan.weekdayByDate}</Text>
            <Text style={look.name}>{dayOf(plan)}</Text>
            <Text style={look.hint}>剩余{plan.remainWeight || '-'}车</Text>
          </UITouchableOpacity>
        );
      })}
    </ScrollView>
    <View style={styles.row}>
      <Text style={look.label}>认领车数</Text>
      <Text style={look.text}>1车</Text>
    </View>
    <Text style={[look.hint, styles.notice]}>
      温馨提示：请按照装货时间要求承运，否则由此造成的违约等责任由司机个人承担。
    </Text>
  </View>
);

/**
 * The styles for chosen and full follow the one for a day and override it; on a day that is both,
 * the background of full wins.
 */
const styles = StyleSheet.create({
  card: {gap: 8, padding: 14, backgroundColor: colour.card},
  days: {gap: 8, paddingVertical: 4},
  day: {
    minWidth: 80,
    alignItems: 'center',
    gap: 4,
    padding: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colour.line,
  },
  chosen: {borderColor: colour.action, backgroundColor: colour.chosen},
  full: {opacity: 0.5, backgroundColor: colour.box},
  row: {flexDirection: 'row', justifyContent: 'space-between'},
  notice: {color: colour.waiting},
});
