import {useLayoutEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {mapList} from '../../../core/utils/objectMapper';
import {Method} from '../../../core/Method';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {SafeJson} from '../../../core/utils/SafeJson';
import {keysOf} from '../../../core/utils/keysOf';
import {UIButton} from '../UIButton';
import {useFollowed} from '../form/useFollowed';
import {CityInfo} from './CityInfo';
import type {ECity} from './ECity';
import {RegionBand, RegionChip, RegionLink} from './RegionBand';
import {dropChoice, dropRegion, isChosen, takeEntry, turnChoice} from './regionChoice';
import {holdsRegions, levelAbove, NATION, openRegion, topLevel} from './regionLevels';
import {choiceName, shortName} from './regionNames';
import {colour} from '../look';

export interface UISelectCityViewProps {
  /** The region tree of `Method.getCityList`. */
  cityList?: ECity[];
  /** The selection to start from. The panel shows every new one. */
  selectedCityList?: CityInfo[];
  /** 0: one tap chooses and closes. 1: several choices, up to `maxSelectNum`. Otherwise any number. */
  selectMode?: number;
  /** 1: the city that the user has opened counts as his choice, unless he has chosen one of its districts. */
  maxSelectNum?: number;
  /** The choices so far, at the top. */
  showDestinationView?: boolean;
  showOkButton?: boolean;
  hasHistory?: boolean;
  /** Stands over the choices so far. */
  title?: string;
  /** Places the panel on the screen. */
  style?: StyleProp<ViewStyle>;
  onSelect?: (selection: CityInfo[]) => void;
  /** Asks the owner to take the panel away. */
  onClose?: () => void;
}

/** All panels share it, so that each offers what was last chosen in any of them. */
const HISTORY = 'cache_history_cities_v2';

const readHistory = () =>
  mapList(CityInfo, SafeJson.parseArray(Method.getStringExtra(HISTORY)))
    .filter(choice => choice && choiceName(choice))
    .slice(0, 3);

/** The panel in which the user chooses regions. It shows as long as it is mounted. */
export const UISelectCityView = ({
  cityList = [],
  selectedCityList,
  selectMode,
  maxSelectNum = 0,
  showDestinationView = false,
  showOkButton = false,
  hasHistory = true,
  title = '目的地',
  style,
  onSelect,
  onClose,
}: UISelectCityViewProps) => {
  const [selection = [], setSelection] = useFollowed(selectedCityList);
  const [history, setHistory] = useState(readHistory);
  const [{position, entries}, setLevel] = useState(() => topLevel(cityList));

  // A tap takes effect a moment later, when another one may have changed the selection.
  const current = useRef(selection);
  useLayoutEffect(() => {
    current.current = selection;
  });

  const isSingle = selectMode === 0;
  const limit = selectMode === 1 ? maxSelectNum : Infinity;

  const isAnswered = useRef(false);

  const finish = (choices: CityInfo[]) => {
    // The panel may still stand there for a second tap.
    if (isAnswered.current) return;
    isAnswered.current = true;
    Method.putStringExtra(HISTORY, JSON.stringify(choices));
    onSelect?.(choices);
    onClose?.();
  };

  const confirm = () => {
    const hasChosenHere = entries.some(entry => isChosen(entry, current.current));
    const isOpenCityMeant = maxSelectNum === 1 && position.city && !hasChosenHere;
    const meant = isOpenCityMeant && takeEntry(entries[0], position, [], limit);
    finish(meant ? [meant.choice] : current.current);
  };

  const tellLimit = () => Method.showDialog({message: `最多只能选择${maxSelectNum}个城市`, hideCancel: true});

  const tapEntry = (entry: ECity) => {
    if (isChosen(entry, current.current)) {
      setSelection(dropRegion(entry, current.current));
      return;
    }
    if (holdsRegions(entry)) {
      setLevel(openRegion(entry, position));
      return;
    }
    const taken = takeEntry(entry, position, current.current, limit);
    if (!taken) {
      tellLimit();
      return;
    }
    const {kept, choice, notices} = taken;
    if (isSingle) {
      finish([...kept, choice]);
    } else {
      setSelection([...kept, choice]);
      notices.forEach(Method.showToast);
    }
  };

  const tapHistory = (choice: CityInfo) => {
    if (isSingle) {
      finish([choice]);
      return;
    }
    const next = turnChoice(choice, current.current, limit);
    if (next) {
      setSelection(next);
    } else {
      tellLimit();
    }
  };

  const clearHistory = () => {
    Method.removeStringExtra(HISTORY);
    setHistory([]);
  };

  const keys = {selection: keysOf(selection), history: keysOf(history)};
  return (
    <ModalFrame
      animation="slideDown"
      backdropOpacity={0}
      position="full"
      onBackdropPress={onClose}
      onRequestClose={onClose}
    >
      <View style={[styles.panel, style]}>
        {showDestinationView && (
          <RegionBand title={maxSelectNum > 0 ? `${title}(最多可选择${maxSelectNum}个)` : title}>
            {selection.map((choice, place) => (
              <RegionChip
                key={keys.selection[place]}
                text={choiceName(choice)}
                icon="icon_close"
                onPress={() => setSelection(dropChoice(choice, current.current))}
              />
            ))}
          </RegionBand>
        )}
        <ScrollView style={styles.levels}>
          {hasHistory && (
            <RegionBand
              title="历史记录"
              action={<RegionLink text="清空" icon="base_close_x_blue_2" onPress={clearHistory} />}
            >
              {history.map((choice, place) => (
                <RegionChip
                  key={keys.history[place]}
                  text={choiceName(choice)}
                  onPress={() => tapHistory(choice)}
                />
              ))}
            </RegionBand>
          )}
          <RegionBand
            title={`选择：${choiceName(position) || NATION}`}
            action={
              position.pro && (
                <RegionLink text="返回上一级" onPress={() => setLevel(levelAbove(position, cityList))} />
              )
            }
          >
            {entries.map(entry => (
              <RegionChip
                key={`${entry.areaCode}${entry.areaName}`}
                text={shortName(entry.areaName)}
                isChosen={isChosen(entry, selection)}
                onPress={() => tapEntry(entry)}
              />
            ))}
          </RegionBand>
        </ScrollView>
        {showOkButton && <UIButton text="确认选择" style={styles.confirm} onPress={confirm} />}
      </View>
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  panel: {
    // On a low screen the regions give way, so that the button stays within reach.
    flexShrink: 1,
    paddingVertical: 5,
    backgroundColor: colour.card,
    // The screen behind is not dimmed.
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
  levels: {flexGrow: 0, maxHeight: 350},
  confirm: {marginHorizontal: 15, marginVertical: 8},
});
