import {StyleSheet, type TextStyle} from 'react-native';
import {Constant} from '../../core/Constant';

const text = (color: string, fontSize: number): TextStyle => ({color, fontSize, textAlignVertical: 'center'});

/** Shared styles. A text style's name holds its colour and its size in the design, twice the font size. */
export const gStyle = StyleSheet.create({
  txt_FE4444_34: text('#FE4444', 17),
  txt_fff_22: text('#fff', 11),
  txt_fff_32: text('#fff', 16),
  txt_fff_34: text('#fff', 17),
  txt_333333_34: text('#333333', 17),
  txt_333333_28: text('#333333', 14),
  txt_333333_26: text('#333333', 13),
  txt_333333_24: text('#333333', 12),
  txt_333333_32: text('#333333', 16),
  txt_333333_17: text('#333333', 8),
  txt_666666_34: text('#666666', 17),
  txt_666666_24: text('#666666', 12),
  txt_666666_28: text('#666666', 14),
  txt_999999_28: text('#999999', 14),
  txt_999999_24: text('#999999', 12),
  txt_999999_22: text('#999999', 11),
  txt_555555_24: text('#555555', 12),
  // The one that names the font size itself.
  txt_666666_14: text('#666666', 14),

  view_padding: {
    paddingHorizontal: 10,
    paddingTop: 7,
    paddingBottom: 5,
    backgroundColor: Constant.color_white,
  },
  view_row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  text_flex_right: {flex: 1, textAlign: 'right', textAlignVertical: 'center'},
  input_bg: {flex: 1, padding: 4, borderRadius: 5, backgroundColor: '#e3e3e3'},
});
