/*
 * Draws one month as rows of seven days and hands a tapped day to the owner as text. Only the
 * month on show is state. The chosen day is a prop, so a tap is highlighted once the owner passes
 * it back. Each cell turns its date into text, and that text finds the mark, is compared with the
 * minimum and the choice, and is what gets reported.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {
  dateAddDays,
  dateAddMonths,
  dateFormat,
  dateGetDay,
  dateGetMonth,
  dateOf,
  dateStartOfMonth,
} from '../../../core/utils/DateUtils';
import {colour, look} from '../look';
import {UITouchableOpacity} from '../UITouchableOpacity';

interface UIDotCalendarProps {
  /** What stands under a day, by its text: {'2025-06-12': '315吨'}. */
  marks?: Record<string, string>;
  /** yyyy-MM-dd, as all days here. */
  chosen?: string;
  /** The month that shows at first. */
  near?: string;
  /** Earlier days cannot be chosen. */
  minDay?: string;
  onChoose: (day: string) => void;
}

const DAY = 'YYYY-MM-DD';
/**
 * Sunday comes first because the rows of `weeksOf` start there; the two have to change together.
 */
const WEEK = ['日', '一', '二', '三', '四', '五', '六'];

/** Whole weeks, from the Sunday on or before the first of the month. */
const weeksOf = (month: Date) => {
  const start = dateAddDays(month, -dateGetDay(month));
  // Six weeks are enough for any month: at most 6 days before the first and 31 in the month make
  // 37. July 2025 begins on a Tuesday, so its days run from 29 June to 9 August, and the row from
  // 3 August is dropped below.
  const days = Array.from({length: 42}, (_day, index) => dateAddDays(start, index));
  return [0, 1, 2, 3, 4, 5]
    .map(week => days.slice(week * 7, week * 7 + 7))
    .filter(week => week.some(day => dateGetMonth(day) === dateGetMonth(month)));
};

/** A month with a few words under its days. */
export const UIDotCalendar = ({marks = {}, chosen, near, minDay = '', onChoose}: UIDotCalendarProps) => {
  // Worked out once, at mounting: a later `near` or `chosen` does not turn the calendar to another
  // month.
  const [month, setMonth] = useState(() => dateStartOfMonth(dateOf(near ?? chosen) ?? new Date()));
  const turn = (months: number) => setMonth(dateAddMonths(month, months));
  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        <UITouchableOpacity accessibilityLabel="上个月" style={styles.turn} onPress={() => turn(-1)}>
          <Text style={look.heading}>‹</Text>
        </UITouchableOpacity>
        <Text style={look.name}>{dateFormat(month, 'YYYY年M月')}</Text>
        <UITouchableOpacity accessibilityLabel="下个月" style={styles.turn} onPress={() => turn(1)}>
          <Text style={look.heading}>›</Text>
        </UITouchableOpacity>
      </View>
      <View style={styles.week}>
        {WEEK.map(day => (
          <Text key={day} style={[look.hint, styles.weekday]}>
            {day}
          </Text>
        ))}
      </View>
      {weeksOf(month).map(week => (
        <View key={dateFormat(week[0], DAY)} style={styles.week}>
          {week.map(date => {
            const day = dateFormat(date, DAY);
            const isOutside = dateGetMonth(date) !== dateGetMonth(month);
            // The texts sort like dates because month and day are padded with zeros: '2025-06-09'
            // comes before '2025-06-12'. The minimum itself can be chosen. Days outside the month
            // keep a blank, disabled cell, so that the others stay under their weekdays.
            const isOver = isOutside || day < minDay;
            const isChosen = day === chosen;
            // Stands last in the style lists below, so it wins over the colours of `over` and
            // `mark`.
            const tone = isChosen && {color: colour.card};
            return (
              <UITouchableOpacity
                key={day}
                accessibilityLabel={day}
                accessibilityState={{selected: isChosen, disabled: isOver}}
                disabled={isOver}
                style={[styles.day, isChosen && styles.chosen]}
                onPress={() => onChoose(day)}
              >
                <Text style={[look.text, isOver && styles.over, tone]}>
                  {isOutside ? '' : date.getDate()}
                </Text>
                <Text numberOfLines={1} style={[look.hint, styles.mark, tone]}>
                  {isOutside ? '' : marks[day]}
                </Text>
              </UITouchableOpacity>
            );
          })}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  calendar: {paddingHorizontal: 8, paddingBottom: 8, backgroundColor: colour.card},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  turn: {width: 60, height: 44, alignItems: 'center', justifyContent: 'center'},
  week: {flexDirection: 'row'},
  weekday: {flex: 1, paddingVertical: 6, textAlign: 'center'},
  day: {flex: 1, minHeight: 46, alignItems: 'center', justifyContent: 'center', borderRadius: 6},
  chosen: {backgroundColor: colour.action},
  over: {color: colour.line},
  mark: {fontSize: 10, color: colour.waiting},
});
