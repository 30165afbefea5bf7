/*
 * Draws a filter's choices as chips and reports the new value upwards; the selection itself stays
 * with the caller.
 */
import {Chips, FilterBlock, type FilterViewProps} from './FilterBlock';

/** Offers choices. Of several the query gets the list of their values. */
export const CommonFilterView = ({filterData, value, onChange}: FilterViewProps) => {
  const {title, children = [], isSingle = false} = filterData;
  // Puts a single value and a list into one form; with nothing entered this is [undefined].
  const chosen: unknown[] = Array.isArray(value) ? value : [value];
  const choose = (choice: unknown) => {
    if (isSingle) return onChange(choice);
    // Dropping undefined keeps that placeholder out of the result. From nothing, choosing 4 gives
    // [4]; from [1, 4], choosing 1 again gives [4].
    const others = chosen.filter(each => each !== choice && each !== undefined);
    onChange(chosen.includes(choice) ? others : [...others, choice]);
  };
  return (
    <FilterBlock title={title}>
      <Chips
        isChosen={position => chosen.includes(children[position].value)}
        labels={children.map(({label}) => label)}
        several={!isSingle}
        onPress={position => choose(children[position].value)}
      />
    </FilterBlock>
  );
};
