import {useState} from 'react';
import {dateFormat, dateOf} from '../../../core/utils/DateUtils';
import {FormRow, type FormRowProps, FormValue} from './FormRow';
import {UIDatePicker, type UIDatePickerProps} from './UIDatePicker';

interface TimeRowProps extends Omit<FormRowProps, 'children' | 'onPress'> {
  value?: string;
  /** Gets the time as `format` writes it. */
  onChange: (time: string) => void;
  format?: string;
  /** The row may show less, such as no seconds. */
  shownAs?: string;
  placeholder?: string;
  /** Over the wheels, in place of the label. */
  title?: string;
  /** "datetime-hour": whole hours only. */
  mode?: UIDatePickerProps['mode'];
  /** For something that has happened: nothing later than now can be chosen. */
  isPast?: boolean;
  editable?: boolean;
}

/**
 * The form row of a date and time, kept as text. Its wheels open at that time, or else now. For a time in the future with an
 * earliest limit see `UIDatePickerItemView`.
 *
 *   <TimeRow isPast label="事故时间" required="before" value={time} onChange={time => this.setState({time})} />
 */
export const TimeRow = ({
  value = '',
  onChange,
  format = 'YYYY-MM-DD HH:mm:ss',
  shownAs = format,
  placeholder,
  title,
  mode = 'datetime',
  isPast = false,
  editable = true,
  ...row
}: TimeRowProps) => {
  const [openedAt, setOpenedAt] = useState<Date>();
  return (
    <>
      <FormRow {...row} onPress={editable ? () => setOpenedAt(new Date()) : undefined}>
        <FormValue placeholder={placeholder} value={dateFormat(value, shownAs)} />
      </FormRow>
      {openedAt && (
        <UIDatePicker
          defaultTime={dateOf(value)}
          maxDate={isPast ? openedAt : undefined}
          mode={mode}
          title={title ?? row.label}
          onHideEvent={() => setOpenedAt(undefined)}
          onSelectEvent={date => onChange(dateFormat(date, format))}
        />
      )}
    </>
  );
};
