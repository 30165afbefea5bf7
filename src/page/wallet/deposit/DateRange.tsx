/*
 * Lets the user change the period a list is narrowed to. The cells start from the list's current
 * query, and a press on one opens a picker for that end. Each choice is stored for display first
 * and checked after that; only a pair that passes goes to narrow, while a refused one brings a
 * toast. So the cells can show dates that differ from those the list is using.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {shortToast} from '../../../core/device/shortToast';
import {dateDifferenceInDays, dateFormat, dateOf} from '../../../core/utils/DateUtils';
import {UIDatePicker} from '../../widget/form/UIDatePicker';
import type {Period} from '../../widget/list/PeriodFilter';
import {useNarrowing} from '../../widget/list/useNarrowing';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

const MOST_DAYS = 90;

/** Has the user choose each end of the period by wheels. Days that don't go together stay, but narrow nothing. */
export const DateRange = () => {
  const {query, narrow} = useNarrowing<Period>();
  // The query is only the starting value: later the cells follow the user's choices, refused ones
  // included.
  const [dates, setDates] = useState<Partial<Period>>(query);
  // Tells change which end the picked date belongs to, so it has to be set before the picker
  // opens. It also colours the cell, and keeps its value once the picker has closed.
  const [current, setCurrent] = useState<keyof Period>('startDate');
  const [isOpen, setOpen] = useState(false);

  const change = (date: Date) => {
    // Builds on the dates shown, not on the last accepted query. After a refused end date, a new
    // start date is checked against that refused end, so the user can mend a pair one end at a
    // time.
    const chosen: Partial<Period> = {...dates, [current]: dateFormat(date, 'YYYY-MM-DD')};
    const {startDate = '', endDate = ''} = chosen;
    setDates({startDate, endDate});
    const refusal = refusalOf(startDate, endDate);
    if (refusal) shortToast(refusal);
    else narrow({startDate, endDate});
  };

  const drawEnd = (end: keyof Period) => (
    <DateCell
      date={dates[end]}
      isCurrent={end === current}
      onPress={() => {
        setCurrent(end);
        setOpen(true);
      }}
    />
  );

  return (
    <View style={styles.row}>
      {drawEnd('startDate')}
      <Text style={look.label}>-</Text>
      {drawEnd('endDate')}
      {isOpen && (
        <UIDatePicker mode="date" title="请选择" onHideEvent={() => setOpen(false)} onSelectEvent={change} />
      )}
    </View>
  );
};

/**
 * Gives the text of the refusal, or false when the pair is fine. Both dates must be filled in, as
 * the results of dateOf are taken to exist. Equal dates pass.
 */
const refusalOf = (startDate: string, endDate: string) => {
  const [start, end] = [dateOf(startDate)!, dateOf(endDate)!];
  if (start > end) return '开始时间不能晚于结束时间';
  // Counts the days between the ends, not the days covered: 2024-01-01 to 2024-03-31 is 90 and
  // passes, 2024-04-01 as the end makes 91 and is refused.
  return dateDifferenceInDays(end, start) > MOST_DAYS && `查询时间间隔不能超过${MOST_DAYS}天`;
};

interface DateCellProps {
  date?: string;
  isCurrent: boolean;
  onPress: () => void;
}

const DateCell = ({date, isCurrent, onPress}: DateCellProps) => (
  <UITouchableOpacity style={styles.cell} onPress={onPress}>
    <Text style={[look.text, {color: isCurrent ? '#0087f1' : colour.hint}]}>{date}</Text>
    <UIImage source="selector_address_icon" style={styles.arrow} />
  </UITouchableOpacity>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 14},
  cell: {minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 6},
  arrow: {width: 12, height: 7},
});
