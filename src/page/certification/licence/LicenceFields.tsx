/*
 * Draws the input fields of a licence and passes what the user enters to the page. Text goes there
 * with each change, whereas plates, dates and choices arrive as one finished value and make the
 * page draw again. The values live in the page's form; the only state kept here is the date field
 * whose picker is open.
 */
import {useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {dateFormat, dateOf} from '../../../core/utils/DateUtils';
import {WheelPicker} from '../../../core/wheel/WheelPicker';
import {FormPlace} from '../../widget/form/FormPlace';
import {UIDatePicker} from '../../widget/form/UIDatePicker';
import {CarPlateNumberView} from '../plate/CarPlateNumberView';
import type {Field} from './licence';
import type {CheckName, LincenseTipInfo} from './licenceCheck';
import type {LicenceForm} from './LicenceForm';
import {UIFormInputView} from './UIFormInputView';

interface FieldsPage {
  form: LicenceForm;
  enter: (name: CheckName, value: string) => void;
  /** Keeps the field above a keyboard of that height. */
  makeRoom: (keyboard: number) => void;
  forceUpdate: () => void;
  isUIWorking: () => boolean;
}

interface LicenceFieldsProps {
  fields: Field[];
  page: FieldsPage;
  tips: LincenseTipInfo;
}

/** What was read from the pictures, for the user to correct. */
export const LicenceFields = ({fields, page, tips}: LicenceFieldsProps) => {
  const {form, enter, makeRoom} = page;
  const [dated, setDated] = useState<Field>();
  const choose = (field: Field, value: string) => {
    enter(field.name, value);
    // `LicenceForm` is a plain object that React does not watch, so the chosen value needs a
    // redraw to show up.
    page.forceUpdate();
  };
  const openChoices = async (field: Field) => {
    const entries = (await field.choices?.()) ?? [];
    // The choices may take time to load; without this check the wheel could open when the page is
    // no longer at work.
    if (!page.isUIWorking()) return;
    // A field without a loader, a loader that gives nothing and an empty list all end in this
    // message.
    if (!entries.length) {
      Method.showToast(`${field.label}加载失败，请重试`);
      return;
    }
    WheelPicker.show({
      title: field.title,
      columns: [entries],
      selected: [form.value(field.name)],
      onConfirm: ([entry]) => choose(field, entry),
    });
  };
  return (
    <>
      {fields.map(field => {
        const {name, label, kind, plate} = field;
        const value = form.value(name);
        // Tips are stored under the field's name with "Text" added; the page clears them under the
        // same key.
        const error = tips[`${name}Text`];
        // A plate has its own input. Of the other kinds, just 'text' is typed: 'date' opens the
        // date picker, and the rest open the wheel.
        return kind === 'plate' ? (
          <FormPlace key={name} name={LanguageType.getTxt(label)}>
            <CarPlateNumberView
              error={error}
              isTrailer={plate?.isTrailer}
              note={plate?.note}
              plateNumber={value}
              onComplete={number => choose(field, number)}
              onLayout={makeRoom}
            />
          </FormPlace>
        ) : (
          <UIFormInputView
            key={name}
            error={error}
            isSelect={kind !== 'text'}
            label={LanguageType.getTxt(label)}
            value={value}
            onChangeText={text => enter(name, text)}
            onSelect={() => (kind === 'date' ? setDated(field) : void openChoices(field))}
          />
        );
      })}
      {dated && (
        <UIDatePicker
          defaultTime={dateOf(form.value(dated.name))}
          maxDate={new Date(2100, 11, 31)}
          minDate={new Date(dated.since ?? 2000, 0, 1)}
          mode="date"
          title={dated.title ?? '请选择有效期'}
          onHideEvent={() => setDated(undefined)}
          onSelectEvent={date => choose(dated, dateFormat(date, 'YYYY-MM-DD'))}
        />
      )}
    </>
  );
};
