/*
 * Draws friends as one flat list of letter headings and rows, beside a strip of letters that jumps
 * to a heading. useGroups has the loaded friends grouped asynchronously, then entriesOf flattens
 * the groups and gives each entry a height and an offset. Those numbers feed both getItemLayout
 * and showLetter, so they must match what the styles and FriendRow really draw. Taps and answers
 * go back to the parent through callbacks.
 */
import {type ReactElement, useEffect, useMemo, useRef, useState} from 'react';
import {type FlatList, StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {NumUtil} from '../../../core/utils/NumUtil';
import {LoadFailed} from '../../widget/list/Empty';
import {RowList} from '../../widget/list/RowList';
import {colour, look} from '../../widget/look';
import {ANSWER_HEIGHT, FriendAnswer} from './answerFriend';
import {type FriendGroup, groupFriends, letters} from './friendIndex';
import {ASKS, type FriendInfo, friendStates} from './friendRequests';
import {FriendRow, headPicture, ROW_HEIGHT} from './FriendRow';

interface UIAddressBookViewProps {
  /** Undefined until they have been loaded. */
  friendsData?: FriendInfo[];
  /**
   * Shows LoadFailed only where the list has no entries, so friends loaded earlier stay visible.
   */
  failed: boolean;
  refreshing: boolean;
  onRefresh: () => void;
  onPress: (friend: FriendInfo) => void;
  onLongPress: (friend: FriendInfo) => void;
  onAnswer: (friend: FriendInfo, dealState: '1' | '2') => void;
  emptyView: ReactElement;
}

/** Friends by letter, with an index of the letters at the right edge. */
export const UIAddressBookView = ({
  friendsData,
  failed,
  refreshing,
  onRefresh,
  onPress,
  onLongPress,
  onAnswer,
  emptyView,
}: UIAddressBookViewProps) => {
  const list = useRef<FlatList<Entry>>(null);
  const {groups, isGrouping} = useGroups(friendsData);
  // Grouping counts as loading, so the empty view does not flash up between the arrival of the
  // friends and their groups.
  const isBusy = refreshing || isGrouping;
  const entries = useMemo(() => entriesOf(groups ?? []), [groups]);

  const renderEntry = ({item: {letter, friend}}: {item: Entry}) =>
    friend ? (
      <FriendRow
        head={headPicture(friend.headUrl)}
        mobile={NumUtil.hideMobile(friend.mobile)}
        name={friend.customerName}
        state={friendStates[friend.state]}
        onLongPress={() => onLongPress(friend)}
        onPress={() => onPress(friend)}
      >
        {friend.state === ASKS && <FriendAnswer onAnswer={dealState => onAnswer(friend, dealState)} />}
      </FriendRow>
    ) : (
      <Text style={styles.letter}>{letter}</Text>
    );

  // The strip offers all letters, so one without a heading does nothing. Friends carry their
  // letter too, hence the test that the entry has no friend.
  const showLetter = (letter: string) => {
    const heading = entries.find(entry => !entry.friend && entry.letter === letter);
    if (heading) list.current?.scrollToOffset({offset: heading.offset, animated: false});
  };

  return (
    <View style={styles.book}>
      <RowList
        ListEmptyComponent={failed ? <LoadFailed /> : groups && !isBusy ? emptyView : null}
        data={entries}
        keyOf={({letter, friend}) => friend?.userId ?? letter}
        // So that it finds a letter that it has not drawn yet.
        getItemLayout={(_entries, index) => ({
          index,
          length: entries[index]?.height ?? 0,
          offset: entries[index]?.offset ?? 0,
        })}
        ref={list}
        refreshing={isBusy}
        renderItem={renderEntry}
        onRefresh={onRefresh}
      />
      {entries.length > 0 && (
        <View style={styles.index}>
          {letters.map(letter => (
            <TouchableOpacity
              key={letter}
              accessibilityLabel={`索引${letter}`}
              accessibilityRole="button"
              style={styles.mark}
              onPress={() => showLetter(letter)}
            >
              <Text style={styles.markText}>{letter}</Text>
            </TouchableOpacity>
          ))}
        </View>
      )}
    </View>
  );
};

/** Those of the newest friends. Until they are found the earlier ones stay. */
const useGroups = (friends?: FriendInfo[]) => {
  // Keeps the groups together with the very array they were made from.
  const [grouped, setGrouped] = useState<{friends?: FriendInfo[]; groups?: FriendGroup[]}>({});
  // If a second array arrives while the first is still being grouped, the cleanup marks the first
  // as outdated and its late result is dropped.
  useEffect(() => {
    if (!friends) return undefined;
    let isNewest = true;
    void groupFriends(friends).then(found => isNewest && setGrouped({friends, groups: found}));
    return () => {
      isNewest = false;
    };
  }, [friends]);
  // Compares by identity: false before the first load, as both are undefined, and true from the
  // first render with a new array, even before the effect has run. A parent that changed its array
  // in place would get no new groups.
  return {groups: grouped.groups, isGrouping: grouped.friends !== friends};
};

/** A heading, or a friend under it. */
interface Entry {
  letter: string;
  friend?: FriendInfo;
  height: number;
  /** From the top of the list. */
  offset: number;
}

/**
 * Keeps a running sum of heights. For a first group of two friends, the second of whom asks, the
 * heading lies at 0, the friends at 28 and 92, and the next heading at 156 + ANSWER_HEIGHT.
 */
const entriesOf = (groups: FriendGroup[]) => {
  let offset = 0;
  // Moves offset on with each call, so the calls must come in the order of the list, a heading
  // before its friends.
  const place = (letter: string, height: number, friend?: FriendInfo): Entry => {
    const entry = {letter, friend, height, offset};
    offset += height;
    return entry;
  };
  return groups.flatMap(({letter, friends}) => [
    place(letter, HEADING_HEIGHT),
    ...friends.map(friend => place(letter, ROW_HEIGHT + (friend.state === ASKS ? ANSWER_HEIGHT : 0), friend)),
  ]);
};

/**
 * The heading style uses it as well, which keeps the drawn height equal to the computed one.
 */
const HEADING_HEIGHT = 28;

const styles = StyleSheet.create({
  book: {flex: 1, flexDirection: 'row'},
  letter: {
    ...look.label,
    height: HEADING_HEIGHT,
    lineHeight: HEADING_HEIGHT,
    paddingHorizontal: 14,
    backgroundColor: colour.page,
  },
  // Beside the rows: over them it would hide how far a friendship is.
  index: {justifyContent: 'center', backgroundColor: colour.card},
  mark: {flexShrink: 1, width: 26, height: 20, alignItems: 'center', justifyContent: 'center'},
  markText: {fontSize: 12, color: colour.action},
});
