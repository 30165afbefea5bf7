/*
 * Lets the driver pick any number of facilities that a station must offer. Presses change a local
 * list of codes, and `onFilter` passes the codes on when the driver confirms or clears.
 */
import {useState} from 'react';
import {facilities} from './facilities';
import {FilterCells, FilterPanel, type FilterProps} from './FilterPanel';
import type {StationQuery} from './stationRequests';

interface FacilityFilterProps extends FilterProps {
  onFilter: (change: StationQuery) => void;
}

/** What a station must offer. */
export const FacilityFilter = ({onFilter, ...panel}: FacilityFilterProps) => {
  // In the order of the presses, without duplicates, since a press on a chosen facility removes
  // it.
  const [codes, setCodes] = useState<number[]>([]);
  const isChosen = ({code}: {code: number}) => codes.includes(code);
  return (
    <FilterPanel
      {...panel}
      onClear={() => {
        setCodes([]);
        onFilter({facility: []});
      }}
      onCommit={() => {
        // Filtering the table, not sending `codes`, gives a fixed order: pressing 10 and then 9
        // sends the same list as 9 and then 10.
        onFilter({facility: facilities.filter(isChosen).map(({code}) => code)});
        panel.onClose();
      }}
    >
      <FilterCells
        cells={facilities.map(facility => ({
          label: facility.name,
          isChosen: isChosen(facility),
          // Builds a new array each time. React compares by identity, so changing the old one in
          // place wouldn't redraw the cells.
          onPress: () =>
            setCodes(
              isChosen(facility) ? codes.filter(code => code !== facility.code) : [...codes, facility.code],
            ),
        }))}
      />
    </FilterPanel>
  );
};
