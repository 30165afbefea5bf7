/*
 * Lets one plate number be picked from the sample vehicles.
 */
import {useState} from 'react';
import {ChoiceGrid} from '../../../../src/page/widget/form/ChoiceGrid';
import {vehicles} from '../../../backEnd/story/vehicles';
import type {WidgetExample} from '../WidgetExample';

/**
 * The vehicle at position 2, the third, is disabled and tagged, so it can be compared with the
 * others.
 */
const options = vehicles.map(({plateNumber}, position) =>
  position === 2 ? {label: plateNumber, disabled: true, tag: 'select_vehicle_state_1'} : {label: plateNumber},
);

const Example = () => {
  // The grid reports a position but takes the choice back as a label.
  const [chosen, setChosen] = useState<string>();
  return (
    <ChoiceGrid chosen={chosen} options={options} onChoose={position => setChosen(options[position].label)} />
  );
};

export const example: WidgetExample = {title: 'ChoiceGrid', render: Example};
