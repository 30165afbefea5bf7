/*
 * Shows the two reminders with which a park calls a driver, either as buttons to buy them or as
 * switches with the calls left. Both views draw on one table, whose `field` leads to the matching
 * service in the appointment. They keep no state: a press hands the table row to the caller, who
 * buys or switches and then passes in a new appointment.
 */
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {amount} from '../../../core/utils/NumUtil';
import {colour, look} from '../../widget/look';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {UILabel} from '../../widget/UILabel';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {RsqFromOrderNoData} from './parkRequests';

/** The ways in which a park calls a driver, as its services know them. */
const reminders = [
  {type: 1, field: 'callOutService', name: '电话叫号', price: '1元/次', icon: pictures.callReminder},
  {type: 2, field: 'textService', name: '短信叫号', price: '0.5元/次', icon: pictures.messageReminder},
] as const;

/**
 * Taken from the constant table, so `field` is exactly 'callOutService' or 'textService' and can
 * index the appointment without a cast. A new row widens the type by itself.
 */
export type Reminder = (typeof reminders)[number];

interface RemindersToBuyProps {
  onBuy: (reminder: Reminder) => void;
}

/**
 * Offers every row of the table, whatever the driver has. The badge goes to the first row, so
 * changing the order of the table moves the recommendation.
 */
export const RemindersToBuy = ({onBuy}: RemindersToBuyProps) => (
  <View style={styles.section}>
    <UILabel title="开通园区叫号提醒服务" />
    {reminders.map((reminder, place) => (
      <View key={reminder.type}>
        <UIButton
          subFontSize={12}
          subText={`(${reminder.price})`}
          text={`开通${reminder.name}提醒服务 `}
          onPress={() => onBuy(reminder)}
        />
        {place === 0 && <Text style={styles.recommended}>推荐</Text>}
      </View>
    ))}
  </View>
);

interface RemindersToSwitchProps extends RemindersToBuyProps {
  appointment: RsqFromOrderNoData;
  /**
   * `isOn` is the state that the driver wants, not the one shown.
   */
  onSwitch: (reminder: Reminder, isOn: boolean) => void;
}

/**
 * Splits the table by the calls left. With 5 telephone calls and 0 texts, the telephone gets a row
 * with a switch and the text reminder gets the link to buy it.
 */
export const RemindersToSwitch = ({appointment, onBuy, onSwitch}: RemindersToSwitchProps) => {
  // The count may be a number or text such as '5', so it goes through `amount` before it is
  // compared. Both services must be objects here, as `count` is read without a check.
  const hasLeft = ({field}: Reminder) => amount(appointment[field].count) > 0;
  // Finds the first reminder without calls, so at most one link appears. If both are used up, that
  // is the telephone reminder.
  const usedUp = reminders.find(reminder => !hasLeft(reminder));
  return (
    <View style={styles.section}>
      <UILabel title="园区专享叫号提醒服务" />
      <Text style={look.label}>如需叫号提醒，请开启电话/短信服务</Text>
      {reminders.filter(hasLeft).map(reminder => {
        const {type, field, name, icon} = reminder;
        const {count, serviceOpenFlag: isOn} = appointment[field];
        return (
          <View key={type} style={styles.row}>
            <UIImage source={http.imagUrl(icon)} style={styles.icon} />
            <Text style={styles.name}>
              {name} 剩余{count}次
            </Text>
            <UITouchableOpacity
              accessibilityLabel={name}
              accessibilityRole="switch"
              accessibilityState={{checked: Boolean(isOn)}}
              hitSlop={10}
              style={[styles.track, isOn && styles.on]}
              onPress={() => onSwitch(reminder, !isOn)}
            >
              <View style={styles.knob} />
            </UITouchableOpacity>
          </View>
        );
      })}
      {usedUp && (
        <UITouchableOpacity style={styles.buy} onPress={() => onBuy(usedUp)}>
          <Text style={look.link}>开通{usedUp.name}提醒服务</Text>
        </UITouchableOpacity>
      )}
    </View>
  );
};

/**
 * The height from which the switch is worked out. The knob measures 26 - 4 = 22 and fills the
 * track together with the padding of 2 above and below. In a width of 46 it has 46 - 4 - 22 = 20
 * to travel, which `on` does by aligning it to the other end.
 */
const TRACK = 26;

const styles = StyleSheet.create({
  section: {gap: 14, marginTop: 8, paddingHorizontal: 14, paddingBottom: 20, backgroundColor: colour.card},
  recommended: {
    position: 'absolute',
    top: -8,
    right: 0,
    paddingHorizontal: 6,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: colour.waiting,
    color: colour.card,
    fontSize: 12,
  },
  row: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8},
  icon: {width: 20, height: 20},
  name: {...look.text, flex: 1},
  track: {
    width: 46,
    height: TRACK,
    alignItems: 'flex-start',
    justifyContent: 'center',
    padding: 2,
    borderRadius: TRACK / 2,
    backgroundColor: colour.line,
  },
  on: {alignItems: 'flex-end', backgroundColor: colour.action},
  knob: {width: TRACK - 4, height: TRACK - 4, borderRadius: TRACK / 2, backgroundColor: colour.card},
  buy: {minHeight: 44, justifyContent: 'center'},
});
