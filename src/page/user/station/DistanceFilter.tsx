/*
 * Lets the driver limit how far away a station may be and shows the position that this is measured
 * from. Pressing a cell only marks it; the page's query changes through `onFilter` when the driver
 * confirms or clears. The mark lives here and outlasts closing the panel.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {FilterCells, FilterPanel, type FilterProps} from './FilterPanel';
import type {StationQuery} from './stationRequests';
import {look} from '../../widget/look';

/**
 * Shown as a choice of its own, but sent as an empty limit.
 */
const ANY_DISTANCE = '不限';
/** In kilometres. */
const distances = [ANY_DISTANCE, '100', '50', '20', '10', '5'];

interface DistanceFilterProps extends FilterProps {
  /** Where the driver is, in words. */
  place: string;
  /**
   * Asks for the position anew. The result comes back through `place`.
   */
  onLocate: () => void;
  onFilter: (change: StationQuery) => void;
}

/** How far away a station may be. */
export const DistanceFilter = ({place, onLocate, onFilter, ...panel}: DistanceFilterProps) => {
  // Empty means that no cell is marked. That differs on screen from a marked 不限, yet confirming
  // either sends no limit.
  const [chosen, choose] = useState('');
  return (
    <FilterPanel
      {...panel}
      onClear={() => {
        // Clearing applies at once and leaves the panel open, whereas confirming also closes it.
        choose('');
        onFilter({leDistance: ''});
      }}
      onCommit={() => {
        // The bare number is sent, without the label's sign and unit: the cell ≤100公里 sends '100'.
        onFilter({leDistance: chosen === ANY_DISTANCE ? '' : chosen});
        panel.onClose();
      }}
    >
      <Text style={styles.heading}>当前定位</Text>
      <View style={styles.row}>
        <Text style={styles.place}>{place}</Text>
        <UITouchableOpacity style={styles.link} onPress={onLocate}>
          <Text style={look.link}>{place ? '获取定位 ' : '重新定位 '}</Text>
          <UIImage source={http.imagUrl(pictures.refresh)} style={styles.icon} />
        </UITouchableOpacity>
      </View>
      <FilterCells
        cells={distances.map(distance => ({
          label: distance === ANY_DISTANCE ? distance : `≤${distance}公里`,
          isChosen: distance === chosen,
          onPress: () => choose(distance),
        }))}
      />
    </FilterPanel>
  );
};

const styles = StyleSheet.create({
  heading: look.name,
  row: {flexDirection: 'row', alignItems: 'center', marginBottom: 8},
  place: {...look.text, flex: 1},
  link: {minHeight: 40, flexDirection: 'row', alignItems: 'center'},
  icon: {width: 14, height: 14},
});
