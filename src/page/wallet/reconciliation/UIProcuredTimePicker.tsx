/*
 * Turns wheels into a BillPeriod, either a whole month or a span of days. A turn is kept both as
 * the place of the wheels and as the end that is being changed; the button then checks the ends
 * and either hands out the period or tells why not. The caller shows and hides the popup by
 * showMark, and the state lives on in between.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {dateStartOfDay} from '../../../core/utils/DateUtils';
import {look} from '../../widget/look';
import {TabBar} from '../../widget/tabs/TabBar';
import {UIButton} from '../../widget/UIButton';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {type BillPeriod, daysFrom, isOverAYear, monthOf, shortDay} from './billPeriod';
import {DatePicker} from './DatePicker';

interface UIProcuredTimePickerProps {
  showMark: boolean;
  onChoose: (period: BillPeriod) => void;
  onClose: () => void;
}

type End = 'start' | 'end';

/**
 * The place in this array is the mode, so BY_MONTH has to stay the index of 按月选择.
 */
const modes = [{title: '按月选择'}, {title: '按日选择'}];
const BY_MONTH = 0;

/** Asks for a month or for some days of a year. It opens again as it was left. */
export const UIProcuredTimePicker = ({showMark, onChoose, onClose}: UIProcuredTimePickerProps) => {
  const [mode, setMode] = useState(BY_MONTH);
  // Taken once, at the start of the day, so that both ends begin equal and compare by days, not by
  // hours.
  const [today] = useState(() => dateStartOfDay(new Date()));
  const [days, setDays] = useState({start: today, end: today});
  const [wheel, setWheel] = useState(today);
  const [turned, setTurned] = useState<End>('start');
  // Has to come after the hooks, which React expects in the same order at each render.
  if (!showMark) return null;

  const isMonth = mode === BY_MONTH;
  const {start, end} = days;

  // The end that is not turned keeps its date.
  const turn = (date: Date) => {
    setWheel(date);
    setDays({...days, [turned]: date});
  };

  const confirm = () => {
    const refusal = refusalOf(start, end, isMonth);
    if (refusal) Method.showDialogToast(refusal);
    else onChoose(isMonth ? monthOf(wheel) : daysFrom(start, end));
  };

  return (
    <UIPopup
      disableScrollView
      headView={<TabBar index={mode} tabs={modes} onPress={setMode} />}
      onClose={onClose}
    >
      {!isMonth && (
        <View style={styles.days}>
          <Day date={start} isTurned={turned === 'start'} onPress={() => setTurned('start')} />
          <Text style={look.label}>-</Text>
          <Day date={end} isTurned={turned === 'end'} onPress={() => setTurned('end')} />
        </View>
      )}
      <DatePicker isMonth={isMonth} value={wheel} onChange={turn} />
      <UIButton borderRadius={22} style={styles.button} text="确定" width="60%" onPress={confirm} />
    </UIPopup>
  );
};

/**
 * The first reason that applies is told, and false means that there is none. From 17 December 2025
 * to 17 December 2026 are 365 days, just under the limit of 365.28; from 17 November 2025 they are
 * 395, too many. Two days of one calendar year are never that far apart, so the last check bites
 * for months alone.
 */
const refusalOf = (start: Date, end: Date, isMonth: boolean) => {
  if (!isMonth && end < start) return '结束时间不能小于开始时间';
  if (!isMonth && end.getFullYear() !== start.getFullYear()) return '开始时间和结束时间需在同一个自然年度';
  // For a month, too: the service knows no bills that are older.
  return isOverAYear(start, end) && '时间跨度不能超过一年';
};

interface DayProps {
  date: Date;
  /** The wheels change it. */
  isTurned: boolean;
  onPress: () => void;
}

const Day = ({date, isTurned, onPress}: DayProps) => (
  <UITouchableOpacity
    accessibilityState={{selected: isTurned}}
    style={[styles.day, isTurned && styles.turned]}
    onPress={onPress}
  >
    <Text style={look.text}>{shortDay(date)}</Text>
  </UITouchableOpacity>
);

const styles = StyleSheet.create({
  days: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 14,
    marginHorizontal: 15,
    marginBottom: 30,
  },
  day: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#f3f3f3',
  },
  turned: {backgroundColor: '#eef5ff'},
  button: {alignSelf: 'center', marginTop: 14},
});
