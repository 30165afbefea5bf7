import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {type FriendInfo, friendStates} from './friendRequests';

/** A picture of a user, or a plain one for a user who has none. */
export const headPicture = (headUrl: string) => (headUrl ? http.imagUrl(headUrl) : 'base_user_def');

/** What a search says of a user who has been asked, and has not answered yet. */
export const waitsFor = ({state}: Partial<FriendInfo>) => (String(state) === '0' ? friendStates[0] : '');

interface FriendRowProps {
  /** As `headPicture` gives it. */
  head: string;
  name: string;
  mobile: string;
  /** At the right end. */
  state?: string;
  onPress?: () => void;
  onLongPress?: () => void;
  /** Under the row. */
  children?: ReactNode;
}

/** Another user in a list. */
export const FriendRow = ({head, name, mobile, state, onPress, onLongPress, children}: FriendRowProps) => (
  <View style={[styles.frame, look.line]}>
    <UITouchableOpacity
      accessibilityRole={onPress ? 'button' : 'none'}
      disabled={!onPress}
      style={styles.row}
      onLongPress={onLongPress}
      onPress={onPress}
    >
      <UIImage source={head} style={styles.head} />
      <View style={styles.person}>
        <Text numberOfLines={1} style={look.name}>
          {name}
        </Text>
        <Text style={look.label}>{mobile}</Text>
      </View>
      <Text style={look.label}>{state}</Text>
    </UITouchableOpacity>
    {children}
  </View>
);

/** Of a row without children. */
export const ROW_HEIGHT = 64;

const styles = StyleSheet.create({
  frame: {backgroundColor: colour.card},
  // Its line belongs to the height.
  row: {height: ROW_HEIGHT - 0.5, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14},
  head: {width: 40, height: 40, borderRadius: 20},
  person: {flex: 1, gap: 4},
});
