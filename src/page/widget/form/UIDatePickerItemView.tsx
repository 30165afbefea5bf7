import {useEffect, useEffectEvent, useState} from 'react';
import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import {dateAddMinutes, dateFormat} from '../../../core/utils/DateUtils';
import {validDate} from './dateWheels';
import {FormRow, FormValue} from './FormRow';
import {UIDatePicker} from './UIDatePicker';
import {UIImage} from '../picture/UIImage';

export interface UIDatePickerItemViewProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  /** Becomes the value, and is reported, at first and whenever it changes to another time. */
  defaultTime?: Date;
  onSelect?: (date: Date) => void;
  /** Runs on every tap, also when the picker stays closed. */
  onClick?: () => void;
  enable?: boolean;
  dataFormat?: string;
  dateStyle?: StyleProp<TextStyle>;
  /** Marks the row as missing its value. */
  showSelectError?: boolean;
  /** Now when absent: what lies in the past needs a minimum of its own. */
  minDate?: Date;
  /** Times that have passed at the tap cannot be chosen, whatever the minimum. */
  isFuture?: boolean;
  maxDate?: Date;
  minuteStep?: number;
  /** 0: the earliest time to choose is a whole hour. */
  source?: number;
  style?: StyleProp<ViewStyle>;
}

/** The next whole hour (source 0) or else the next 5 minutes that can be chosen. */
const earliestTime = (minDate: Date, source?: number) => {
  const minutes = minDate.getMinutes();
  const target = source === 0 ? 60 : Math.max(5, Math.ceil(minutes / 5) * 5);
  return dateAddMinutes(minDate, target - minutes);
};

/** The form row of a date and time. */
export const UIDatePickerItemView = ({
  title,
  titleStyle,
  subtitle,
  subtitleStyle,
  defaultTime,
  onSelect,
  onClick,
  enable = true,
  dataFormat = 'YYYY-MM-DD HH:mm:00',
  dateStyle,
  showSelectError = false,
  minDate,
  isFuture = false,
  maxDate,
  minuteStep,
  source,
  style,
}: UIDatePickerItemViewProps) => {
  const [date, setDate] = useState<Date>();
  const [earliest, setEarliest] = useState<Date>();

  // By its time, since owners make a new date on each render.
  const [given, setGiven] = useState<number>();
  const time = validDate(defaultTime)?.getTime();
  if (time !== given) {
    setGiven(time);
    if (time !== undefined) setDate(new Date(time));
  }
  const report = useEffectEvent((next: Date) => onSelect?.(next));
  useEffect(() => {
    if (given !== undefined) {
      report(new Date(given));
    }
  }, [given]);

  const open = () => {
    onClick?.();
    if (enable) {
      const now = new Date();
      const first = validDate(minDate) ?? now;
      setEarliest(earliestTime(isFuture && first < now ? now : first, source));
    }
  };

  return (
    <>
      <FormRow
        label={title}
        labelStyle={titleStyle}
        note={subtitle}
        noteStyle={subtitleStyle}
        style={style}
        onPress={open}
      >
        {showSelectError && !date && (
          <UIImage source="red_wh_icon" style={{width: 15, height: 15, marginRight: 5}} />
        )}
        <FormValue
          value={date && dateFormat(date, dataFormat)}
          placeholder={showSelectError ? '请选择' : '请选择时间'}
          placeholderColor={showSelectError ? '#FF5E1C' : undefined}
          textStyle={dateStyle}
        />
      </FormRow>
      {earliest && (
        <UIDatePicker
          mode="datetime"
          title={title}
          defaultTime={date ?? earliest}
          minDate={earliest}
          maxDate={maxDate}
          minuteStep={minuteStep}
          onHideEvent={() => setEarliest(undefined)}
          onSelectEvent={next => {
            setDate(next);
            onSelect?.(next);
          }}
        />
      )}
    </>
  );
};
