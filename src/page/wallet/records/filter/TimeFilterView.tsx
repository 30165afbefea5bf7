/*
 * Draws a filter for a range of days, with optional preset chips and two boxes that open a date
 * picker for their end. The range itself lives with the parent and comes in as `value`; only the
 * end being picked and a pending refusal are state here. A preset replaces the whole range, a
 * picked day replaces one end, and the result goes up through `onChange` unless the days would
 * stand in reverse order.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {dateFormat, dateOf, subtractDaysFromTime} from '../../../../core/utils/DateUtils';
import {UIDatePicker} from '../../../widget/form/UIDatePicker';
import {colour, look} from '../../../widget/look';
import {UIDialog} from '../../../widget/page/UIDialog';
import {UITouchableOpacity} from '../../../widget/UITouchableOpacity';
import {Chips, FilterBlock, type FilterViewProps} from './FilterBlock';

/** What the query gets: days as YYYY-MM-DD, both within the range. */
interface DayRange {
  startTime?: string;
  endTime?: string;
  /** The preset that it came from. */
  preset?: string;
}

type End = 'startTime' | 'endTime';

const titles = {startTime: '起始时间', endTime: '终止时间'};
const refusals = {startTime: '选择的时间不能大于终止时间', endTime: '选择的时间不能小于起始时间'};

const written = (date: Date) => dateFormat(date, 'YYYY-MM-DD');

/** Asks for a range of days: by a preset, or each end by its wheels. */
export const TimeFilterView = ({filterData, value, onChange}: FilterViewProps) => {
  const {title, children = []} = filterData;
  const range = (value ?? {}) as DayRange;
  // The end whose picker is open. Undefined keeps the picker unmounted, and its `key` gives either
  // end a fresh one.
  const [turned, setTurned] = useState<End>();
  const [refusal, setRefusal] = useState<string>();

  const choosePreset = (position: number) => {
    // 近一月 without a `value`, tapped on 2025-06-12, gives 2025-05-13 to 2025-06-12.
    const {label, value: days = 30} = children[position];
    // One moment serves both ends, so they stay `days` apart even if midnight passes in between.
    const today = new Date();
    onChange({startTime: written(subtractDaysFromTime(today, days)), endTime: written(today), preset: label});
  };

  const chooseDay = (end: End, date: Date) => {
    const chosen: DayRange = {...range, [end]: written(date)};
    // `preset` is not taken along: once a day is picked by hand, no chip may stay chosen. With one
    // end still missing nothing is compared, and two equal days pass as a range of one day.
    const {startTime, endTime} = chosen;
    // Days written in full come in the order of their texts.
    if (startTime && endTime && startTime > endTime) setRefusal(refusals[end]);
    else onChange({startTime, endTime});
  };

  const drawEnd = (end: End) => (
    <UITouchableOpacity style={styles.end} onPress={() => setTurned(end)}>
      <Text style={[look.text, !range[end] && styles.missing]}>{range[end] ?? titles[end]}</Text>
    </UITouchableOpacity>
  );

  return (
    <FilterBlock title={title}>
      {children.length > 0 && (
        <Chips
          isChosen={position => children[position].label === range.preset}
          labels={children.map(({label}) => label)}
          onPress={choosePreset}
        />
      )}
      <View style={styles.ends}>
        {drawEnd('startTime')}
        <Text style={look.label}>-</Text>
        {drawEnd('endTime')}
      </View>
      {turned && (
        <UIDatePicker
          key={turned}
          minDate={dateOf('1980-01-01')}
          mode="date"
          title={titles[turned]}
          onHideEvent={() => setTurned(undefined)}
          onSelectEvent={date => chooseDay(turned, date)}
        />
      )}
      {refusal && (
        <UIDialog
          dismiss={() => setRefusal(undefined)}
          model={1}
          msg={refusal}
          rightOnClick={() => setRefusal(undefined)}
          title="提示"
        />
      )}
    </FilterBlock>
  );
};

const styles = StyleSheet.create({
  ends: {flexDirection: 'row', alignItems: 'center', gap: 10},
  end: {...look.box, flex: 1, minHeight: 38, alignItems: 'center'},
  missing: {color: colour.hint},
});
