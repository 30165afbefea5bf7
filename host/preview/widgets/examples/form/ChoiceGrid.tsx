/*
 * Shows the same grid with a single choice, kept as a string, and with several choices, kept as an
 * array. Example owns both; the grid reports only the pressed position, which is looked up in the
 * array the options came from, so the two must keep the same order.
 */
import {useState} from 'react';
import {ChoiceGrid} from '../../../../../src/page/widget/form/ChoiceGrid';
import {vehicles} from '../../../../backEnd/story/vehicles';
import type {WidgetExample} from '../../WidgetExample';

/**
 * Position 2, the third vehicle, is the one disabled and tagged option.
 */
const options = vehicles.map(({plateNumber}, position) =>
  position === 2 ? {label: plateNumber, disabled: true, tag: 'select_vehicle_state_1'} : {label: plateNumber},
);

const tags = ['态度好', '装货快', '结算及时', '路线熟悉'];

const Example = () => {
  const [chosen, setChosen] = useState<string>();
  const [praise, setPraise] = useState(['装货快']);
  // Removes a chosen tag or appends a new one, so the order is that of pressing. A fresh array is
  // built either way, since React skips a state update that gets the same array.
  const turnOver = (tag: string) =>
    setPraise(praise.includes(tag) ? praise.filter(each => each !== tag) : [...praise, tag]);
  return (
    <>
      <ChoiceGrid
        chosen={chosen}
        options={options}
        onChoose={position => setChosen(options[position].label)}
      />
      <ChoiceGrid
        chosen={praise}
        options={tags.map(label => ({label}))}
        onChoose={position => turnOver(tags[position])}
      />
    </>
  );
};

export const example: WidgetExample = {title: 'ChoiceGrid', render: Example};
