/*
 * Shows several filters in one pop-up and gathers what the user alters in a draft, which goes to
 * the parent when he confirms. A filter is drawn by the view that `views` holds for its
 * `filterType`; it gets the drafted value, or else the one in force, and writes back under its
 * `field`. Closing and resetting just call the parent, without the draft.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {ButtonRow} from '../../../widget/Card';
import {UIPopup} from '../../../widget/UIPopup';
import {CommonFilterView} from './CommonFilterView';
import type {Entered, FilterPopupBean} from './FilterPopupBean';
import {InputFilterView} from './InputFilterView';
import {TimeFilterView} from './TimeFilterView';

interface UICommonFilterPopupProps {
  filterData: FilterPopupBean[];
  /** What is in force. */
  entered: Entered;
  /** Gets what the user has changed. */
  onSubmit: (changes: Entered) => void;
  /** The user has closed it, and given up his changes. */
  onClose: () => void;
  onReset: () => void;
}

/** Asks for several filters at once. It shows as long as it is mounted. */
export const UICommonFilterPopup = ({
  filterData,
  entered,
  onSubmit,
  onClose,
  onReset,
}: UICommonFilterPopupProps) => {
  // Starts empty at each mount, so a reopened pop-up shows `entered` again. A field drafted as
  // undefined still hides the one in force, because the spread copies its key too.
  const [changes, setChanges] = useState<Entered>({});
  return (
    <UIPopup disableScrollView title="筛选" onClose={onClose}>
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.filters}>
        {filterData.map(filter => {
          const View = views[filter.filterType ?? 'choice'];
          return (
            <View
              key={filter.title}
              filterData={filter}
              value={{...entered, ...changes}[filter.field]}
              onChange={value => setChanges(earlier => ({...earlier, [filter.field]: value}))}
            />
          );
        })}
      </ScrollView>
      <ButtonRow
        actions={[
          {text: '重置清空', outlined: true, onPress: onReset},
          {text: '确定', onPress: () => onSubmit(changes)},
        ]}
      />
    </UIPopup>
  );
};

/**
 * May stand below its use, since it is read at render, when the module has already run to its end.
 */
const views = {input: InputFilterView, time: TimeFilterView, choice: CommonFilterView};

const styles = StyleSheet.create({
  filters: {maxHeight: 580, flexGrow: 0, flexShrink: 1},
});
