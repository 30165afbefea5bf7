/*
 * Asks for the day of a repair and then for a slot of two hours on it. The parent owns both values
 * and gets every choice through the callbacks; the only state here is the moment of opening, which
 * also decides whether the date picker is shown.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {dateAddDays, dateFormat} from '../../../core/utils/DateUtils';
import {ChoiceGrid} from '../../widget/form/ChoiceGrid';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {UIDatePicker} from '../../widget/form/UIDatePicker';
import {FoldArrow} from './FoldArrow';
import type {RepairType} from './repairTypes';
import {colour} from '../../widget/look';

/**
 * The labels are the values, too: the grid answers with a position, and the string at that
 * position goes to `onChooseSlot`.
 */
const clockPoints = [
  '8:00-10:00',
  '10:00-12:00',
  '12:00-14:00',
  '14:00-16:00',
  '16:00-18:00',
  '18:00-20:00',
  '20:00-22:00',
];

interface TimeSectionProps {
  repairType: RepairType;
  /** As 2025-06-12. */
  day?: string;
  onChooseDay: (day: string) => void;
  /** One of `clockPoints`. */
  slot?: string;
  onChooseSlot: (slot: string) => void;
}

/** The day, and once there is one its hours. */
export const TimeSection = ({repairType, day, onChooseDay, slot, onChooseSlot}: TimeSectionProps) => {
  /** The moment when the picker was opened, while it is. */
  const [opened, setOpened] = useState<Date>();
  // Both limits of the picker come from the stored moment, so they do not move with a later
  // render. Opened on 2025-06-12, it ends at 2025-06-21, nine days on.
  return (
    <>
      <FormRow label={repairType.dayLabel} required="before" onPress={() => setOpened(new Date())}>
        <FormValue icon={<FoldArrow />} placeholder="请选择日期" value={day} />
      </FormRow>
      {day && (
        <View style={styles.slots}>
          <ChoiceGrid
            chosen={slot}
            options={clockPoints.map(label => ({label}))}
            onChoose={position => onChooseSlot(clockPoints[position])}
          />
        </View>
      )}
      {opened && (
        <UIDatePicker
          maxDate={dateAddDays(opened, 9)}
          minDate={opened}
          mode="date"
          title={repairType.dayTitle}
          onHideEvent={() => setOpened(undefined)}
          onSelectEvent={date => onChooseDay(dateFormat(date, 'YYYY-MM-DD'))}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({slots: {backgroundColor: colour.card}});
