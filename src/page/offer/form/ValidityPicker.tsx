import {useState} from 'react';
import {UIPicker} from '../../widget/form/UIPicker';
import type {PickRun} from '../../pick/check/Pick';
import {usePickCheck, useForm, useHeld} from '../../pick/form/FormContext';
import type {ValidityTime} from './bidRequests';

interface ValidityPickerProps {
  title: string;
  choices?: ValidityTime[];
  /** Asks for the choices once more. */
  ask: (run: PickRun) => Promise<unknown>;
  /** Where the record keeps the choice. */
  field: 'expectValidityTime' | 'expectValidityHours';
}

/** How long the bid holds, out of a list. */
export const ValidityPicker = ({title, choices = [], ask, field}: ValidityPickerProps) => {
  const {scroll} = useForm();
  const [chosen, setChosen] = useState<string>();

  useHeld(chosen);
  usePickCheck('validity', async (pick, run) => {
    // The choices may have failed to load: then the user had none.
    if (!choices.length && !(await ask(run))) return false;
    if (!chosen) return scroll.current?.refuse(title, '请选择报价有效期') ?? false;
    pick[field] = chosen;
    return true;
  });

  if (!choices.length) return null;
  return (
    <UIPicker
      data={choices.map(({value}) => value)}
      title={title}
      onSelect={text => setChosen(choices.find(({value}) => value === text)?.dictKey)}
    />
  );
};
