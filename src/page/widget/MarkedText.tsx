import {type StyleProp, Text, type TextProps, type TextStyle} from 'react-native';

interface MarkedTextProps extends TextProps {
  /** What stands between two asterisks is marked: `请*及时*反馈`. */
  text: string;
  /** For a text from outside, which may hold asterisks of its own: these words are marked instead, wherever they occur. */
  phrase?: string;
  markStyle: StyleProp<TextStyle>;
  /** Makes a link of what is marked. */
  onPressMark?: () => void;
}

/** A paragraph with some words in another style. */
export const MarkedText = ({text, phrase, markStyle, onPressMark, ...paragraph}: MarkedTextProps) => (
  <Text {...paragraph}>
    {piecesOf(text, phrase).map((words, position) =>
      position % 2 ? (
        <Text
          key={position}
          accessibilityRole={onPressMark && 'link'}
          style={markStyle}
          onPress={onPressMark}
        >
          {words}
        </Text>
      ) : (
        words
      ),
    )}
  </Text>
);

/** Every second one is marked. */
const piecesOf = (text: string, phrase?: string) => {
  // A value from outside may be no text at all.
  if (phrase === '' || typeof text !== 'string') return [text];
  if (phrase === undefined) return text.split('*');
  const [first, ...rest] = text.split(phrase);
  return [first, ...rest.flatMap(words => [phrase, words])];
};
