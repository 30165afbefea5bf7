/*
 * Takes a four-digit password on a keypad of its own and hands it over as soon as the last digit
 * is pressed. The digits live in a ref, and only their number goes into state, so what is drawn
 * depends on the count alone. There is no button to confirm, and the popup does not close itself
 * after the fourth digit: that is up to its owner.
 */
import {useRef, useState} from 'react';
import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {colour, look} from '../../widget/look';
import {UIPopup} from '../../widget/UIPopup';

const LENGTH = 4;
const DELETE = '删除';
/**
 * Three keys make a row, at 33.33% of the width each. The empty string fills the place left of 0
 * and is disabled. The strings are all different, so they also serve as React keys.
 */
const KEYS = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '', '0', DELETE];

interface PasswordModalProps {
  onClose: () => void;
  /** Gets the four digits once, as they were typed. */
  verifyPassword: (password: string) => void;
}

/** Asks for the fund password, on keys of its own: no keyboard learns it. */
export const PasswordModal = ({onClose, verifyPassword}: PasswordModalProps) => {
  // The next key may be pressed before the last one is drawn.
  const typed = useRef('');
  // Setting this is what redraws the boxes, since a change to a ref does not.
  const [count, setCount] = useState(0);

  const press = (key: string) => {
    const {current} = typed;
    // A fifth digit is dropped before it can reach verifyPassword, while the delete key still
    // works on a full entry.
    if (key !== DELETE && current.length === LENGTH) return;
    // Deleting from an empty entry leaves it empty, as slice of '' gives ''.
    typed.current = key === DELETE ? current.slice(0, -1) : current + key;
    setCount(typed.current.length);
    if (typed.current.length === LENGTH) verifyPassword(typed.current);
  };

  return (
    <UIPopup disableScrollView title="请输入资金密码" onClose={onClose}>
      <PasswordBox count={count} />
      <View style={styles.keys}>
        {KEYS.map(key => (
          <TouchableOpacity
            key={key}
            accessibilityRole="button"
            disabled={key === ''}
            style={[styles.key, key === '' && styles.noKey]}
            onPress={() => press(key)}
          >
            <Text style={key === DELETE ? look.text : look.heading}>{key}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </UIPopup>
  );
};

/** How many digits there are, never which. */
const PasswordBox = ({count}: {count: number}) => (
  <View accessible accessibilityLabel={`已输入${count}位`} style={styles.box}>
    {Array.from({length: LENGTH}, (_, place) => (
      <View key={place} style={[styles.cell, place > 0 && styles.divided]}>
        {place < count && <View style={styles.dot} />}
      </View>
    ))}
  </View>
);

const CELL = 50;

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    flexDirection: 'row',
    marginVertical: 20,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colour.line,
  },
  cell: {width: CELL, height: CELL, alignItems: 'center', justifyContent: 'center'},
  divided: {borderLeftWidth: 1, borderColor: colour.line},
  dot: {width: 12, height: 12, borderRadius: 6, backgroundColor: colour.text},
  keys: {flexDirection: 'row', flexWrap: 'wrap'},
  key: {
    width: '33.33%',
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.5,
    borderColor: colour.line,
  },
  noKey: {backgroundColor: colour.box},
});
