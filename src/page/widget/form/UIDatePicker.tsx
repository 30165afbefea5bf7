import {useEffect, useEffectEvent} from 'react';
import {WheelPicker} from '../../../core/wheel/WheelPicker';
import {dateWheels, validDate, type DateBounds} from './dateWheels';

export interface UIDatePickerProps extends DateBounds {
  title?: string;
  /** Where the wheels stand at first; now when absent. */
  defaultTime?: Date;
  onSelectEvent?: (date: Date) => void;
  /** The picker has closed, with or without a choice: its owner takes it away. */
  onHideEvent?: () => void;
}

/** Asks for a date as long as it is mounted. */
export const UIDatePicker = ({
  title,
  mode,
  defaultTime,
  minDate,
  maxDate,
  minuteStep,
  onSelectEvent,
  onHideEvent,
}: UIDatePickerProps) => {
  const select = useEffectEvent((date: Date) => onSelectEvent?.(date));
  const leave = useEffectEvent(() => onHideEvent?.());

  const show = useEffectEvent(() => {
    const wheels = dateWheels({mode, minDate: validDate(minDate), maxDate: validDate(maxDate), minuteStep});
    return WheelPicker.show({
      title,
      columns: wheels.columns,
      selected: wheels.correct(wheels.entriesOf(validDate(defaultTime) ?? new Date())),
      correct: wheels.correct,
      onConfirm: entries => select(wheels.dateOf(entries)),
      onHide: () => leave(),
    });
  });

  useEffect(() => show(), []);

  return null;
};
