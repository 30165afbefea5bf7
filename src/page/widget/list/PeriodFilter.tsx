import {StyleSheet, Text} from 'react-native';
import {Method} from '../../../core/Method';
import {dateFormat, subtractDaysFromTime} from '../../../core/utils/DateUtils';
import {look} from '../look';
import {UIImage} from '../picture/UIImage';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {type NarrowsWhen, useNarrowing} from './useNarrowing';

/** Both days belong to it. */
export interface Period {
  /** YYYY-MM-DD */
  startDate: string;
  endDate: string;
}

/** What most record lists show at first. */
export const lastDays = (count = 30, now = new Date()): Period => ({
  startDate: dateFormat(subtractDaysFromTime(now, count), 'YYYY-MM-DD'),
  endDate: dateFormat(now, 'YYYY-MM-DD'),
});

interface PeriodFilterProps {
  applies?: NarrowsWhen;
  /** What stands between the days. */
  joint?: string;
}

/** Shows from when to when a `RecordList` reaches, and has the host's picker ask for other days. */
export const PeriodFilter = ({applies = 'now', joint = ' 至 '}: PeriodFilterProps) => {
  const {query, narrow} = useNarrowing<Period>();
  const {startDate, endDate = ''} = query;

  const choose = async () => {
    const chosen = await Method.showStartEndTimePicker();
    // Nothing, or half a period, comes from a picker that the user has closed.
    if (!chosen?.startTime || !chosen.endTime) return;
    narrow({startDate: dayOf(chosen.startTime), endDate: dayOf(chosen.endTime)}, applies);
  };

  return (
    <UITouchableOpacity style={styles.row} onPress={choose}>
      <Text style={look.link}>{startDate ? startDate + joint + endDate : '请选择时间'}</Text>
      <UIImage source="icon_use_login_down" style={styles.arrow} />
    </UITouchableOpacity>
  );
};

/** The host names the time of day, too. */
const dayOf = (time: string) => time.split(' ')[0];

const styles = StyleSheet.create({
  row: {minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 15},
  arrow: {width: 14, height: 8},
});
