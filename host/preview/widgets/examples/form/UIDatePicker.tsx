/*
 * Shows ways of entering a date or time. The form row and the date picker work as a pair: pressing
 * the row mounts the picker, a selection is stored and formatted into the row, and hiding unmounts
 * the picker. TimeRow is tied to a state of its own, while the two item views report nothing back
 * to Example.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {dateFormat} from '../../../../../src/core/utils/DateUtils';
import {FormRow, FormValue} from '../../../../../src/page/widget/form/FormRow';
import {TimeRow} from '../../../../../src/page/widget/form/TimeRow';
import {UIDatePicker} from '../../../../../src/page/widget/form/UIDatePicker';
import {UIDatePickerItemView} from '../../../../../src/page/widget/form/UIDatePickerItemView';
import type {WidgetExample} from '../../WidgetExample';

const Example = () => {
  // Only onHideEvent clears this; storing a selected date does not close the picker by itself.
  const [isOpen, setOpen] = useState(false);
  // Undefined until the first selection, so the guard in the row keeps dateFormat from running
  // without a date. Afterwards 12 June 2025 reads 2025-06-12, and the picker reopens with it as
  // defaultTime.
  const [date, setDate] = useState<Date>();
  const [time, setTime] = useState('');
  return (
    <View style={{gap: 1}}>
      <FormRow label="有效期" onPress={() => setOpen(true)}>
        <FormValue value={date && dateFormat(date, 'yyyy-MM-dd')} />
      </FormRow>
      <UIDatePickerItemView title={LanguageType.getTxt('报价有效期')} minuteStep={60} source={0} />
      <UIDatePickerItemView title="发货磅单出场时间" subtitle="按照发货单上的出厂时间填写" showSelectError />
      <TimeRow isPast label="事故时间" required="before" value={time} onChange={setTime} />
      {isOpen && (
        <UIDatePicker
          title="请选择有效期"
          mode="date"
          defaultTime={date}
          onHideEvent={() => setOpen(false)}
          onSelectEvent={setDate}
        />
      )}
    </View>
  );
};

export const example: WidgetExample = {title: 'UIDatePicker, UIDatePickerItemView, TimeRow', render: Example};
