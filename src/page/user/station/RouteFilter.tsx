/*
 * Keeps the two ends of a route in local state and fills each from a map that the host opens. A
 * row never stores its own choice: it passes the place up through `onChoose` and gets it back as
 * `place`. Confirming looks at both ends together, so a single end is never handed to the host.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';
import {TextUtils} from '../../../core/utils/TextUtils';
import {FormRow} from '../../widget/form/FormRow';
import {UIImage} from '../../widget/picture/UIImage';
import {FilterPanel, type FilterProps} from './FilterPanel';
import {colour} from '../../widget/look';

interface Place {
  name: string;
  /** `a` latitude, `b` longitude. */
  point: {a: string; b: string};
}

/** Has the host show the stations along a route. The list stays as it is. */
export const RouteFilter = (panel: FilterProps) => {
  const [start, setStart] = useState<Place>();
  const [end, setEnd] = useState<Place>();

  // With neither end chosen, confirming just closes the panel. With one, a toast asks for the
  // other: a destination alone brings 请选择起始地.
  const commit = () => {
    if (start && end) Method.openCarHolderMapDetailActivity(start.point, end.point);
    else if (end) Method.showToast('请选择起始地');
    else if (start) Method.showToast('请选择目的地');
    else panel.onClose();
  };

  return (
    <FilterPanel
      {...panel}
      onClear={() => {
        setStart(undefined);
        setEnd(undefined);
      }}
      onCommit={commit}
    >
      <PlaceRow place={start} placeholder="请输入起始地" onChoose={setStart} />
      <PlaceRow place={end} placeholder="请输入目的地" onChoose={setEnd} />
    </FilterPanel>
  );
};

interface PlaceRowProps {
  place?: Place;
  placeholder: string;
  onChoose: (place: Place) => void;
}

const PlaceRow = ({place, placeholder, onChoose}: PlaceRowProps) => {
  const choose = async () => {
    const answer = await Method.openSelectMapArddess();
    // Any other code leaves the row's earlier choice in place.
    if (!TextUtils.equals(answer?.code, 200)) return;
    // `data` is JSON text that holds the point under `e` and the name under `f`.
    const {e: point, f: name} = SafeJson.parseObject<{e: Place['point']; f: string}>(answer?.data);
    // A place needs both: the name labels the row, and the point is what the host gets.
    if (point && name) onChoose({name, point});
  };
  return (
    <FormRow
      label={place?.name ?? placeholder}
      labelStyle={!place && styles.unset}
      style={styles.row}
      onPress={choose}
    >
      <UIImage source="base_right_arrow_gray" style={styles.arrow} />
    </FormRow>
  );
};

const styles = StyleSheet.create({
  // The panel has its own edge.
  row: {paddingHorizontal: 0},
  unset: {color: colour.hint},
  arrow: {width: 10, height: 18},
});
