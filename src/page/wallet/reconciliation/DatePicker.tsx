import {useState} from 'react';
import {Wheels} from '../../../core/wheel/Wheels';
import {dateWheels} from '../../widget/form/dateWheels';

interface DatePickerProps {
  value: Date;
  onChange: (date: Date) => void;
  /** Without a wheel for the day, which stays as near to that of `value` as the month allows. */
  isMonth?: boolean;
}

/** Wheels for a day or a month, in the midst of a page or a sheet. */
export const DatePicker = ({value, onChange, isMonth = false}: DatePickerProps) => {
  const [year] = useState(() => new Date().getFullYear());
  const {columns, entriesOf, correct, dateOf} = dateWheels({
    mode: 'date',
    minDate: new Date(year - 70, 0, 1),
    maxDate: new Date(year + 10, 11, 31),
  });
  const count = isMonth ? 2 : 3;
  const complete = (entries: string[]) => correct([...entries, ...entriesOf(value).slice(count)]);
  return (
    <Wheels
      key={count}
      columns={columns.slice(0, count)}
      correct={entries => complete(entries).slice(0, count)}
      start={entriesOf(value).slice(0, count)}
      onChange={entries => onChange(dateOf(complete(entries)))}
    />
  );
};
