/*
 * Draws a thin grey line, inset by 10 at both sides.
 */
import {View} from 'react-native';

export const HorizontalLine = () => (
  <View style={{height: 1, marginHorizontal: 10, marginTop: 10, backgroundColor: '#DDDDDD'}} />
);
