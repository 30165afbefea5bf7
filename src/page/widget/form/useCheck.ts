import {useContext, useEffect, useEffectEvent} from 'react';
import {PlaceContext} from './FormPlace';
import {FormSectionsContext, type SectionCheck} from './FormSections';

interface CheckOptions {
  /** In place of the `FormPlace` around the section. */
  place?: string;
  /**
   * What the user agrees to, pays for or proves here, if anything. If this changes before the form is sent, he has to press
   * again.
   */
  holds?: () => unknown;
}

/**
 * A section's part in the press of the button: it writes its values into what is sent, or tells what is wrong.
 *
 *   useCheck((form: ShipmentUI) => {
 *     form.remark = remark;
 *     return isPlainRemark(remark);
 *   });
 */
export const useCheck = <Form>(
  check: SectionCheck<Form>,
  {place, holds = () => undefined}: CheckOptions = {},
) => {
  const sections = useContext(FormSectionsContext);
  const around = useContext(PlaceContext).name;
  const latestCheck = useEffectEvent(check);
  const latestHeld = useEffectEvent(holds);
  useEffect(
    () =>
      sections?.add({
        place: place ?? around,
        check: (form, run) => latestCheck(form, run),
        holds: () => latestHeld(),
      }),
    [around, place, sections],
  );
};
