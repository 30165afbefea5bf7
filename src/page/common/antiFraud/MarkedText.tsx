import {type StyleProp, Text, type TextProps, type TextStyle} from 'react-native';

interface MarkedTextProps extends TextProps {
  /** What stands between two asterisks is marked: `请*及时*反馈`. */
  text: string;
  markStyle: StyleProp<TextStyle>;
}

/** A paragraph with some words in another style. */
export const MarkedText = ({text, markStyle, ...paragraph}: MarkedTextProps) => (
  <Text {...paragraph}>
    {text.split('*').map((words, position) =>
      position % 2 ? (
        <Text key={position} style={markStyle}>
          {words}
        </Text>
      ) : (
        words
      ),
    )}
  </Text>
);
