/*
 * Prints a table of host pictures, each row with the picture, its name and its nominal size, so
 * that one that doesn't appear can be told by its name. The rows come from the tuples below, and
 * the name doubles as source and React key, so it may occur only once.
 */
import {StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../../../../../src/page/widget/look';
import {UIImage} from '../../../../../src/page/widget/picture/UIImage';
import type {WidgetExample} from '../../WidgetExample';

/** The pictures that a screen asks the host for when nothing else is laid down, with their sizes. */
const pictures: [name: string, width: number, height?: number][] = [
  ['base_right_arrow_gray', 10, 18],
  ['icon_fold', 14, 8],
  ['icon_open', 14, 8],
  ['base_close_x_grey', 15],
  ['base_check_select', 18],
  ['base_check_unselect', 18],
  ['lease_unchecked', 16],
  ['quarro_home_question_mark', 15],
  ['red_wh_icon', 15],
  ['base_warning_red', 16],
  ['base_info_red', 16],
  ['icon_start_new', 18],
  ['order_list_comm_item_arrow', 24, 8],
  ['icon_end_new', 18],
  ['base_order_shipmen_time', 16],
  ['service_call_phone', 20],
  ['base_user_def', 60],
  ['order_success_icon', 200, 150],
  ['order_waybill_look_hy', 150],
];

/**
 * A tuple without a height is square: 15 alone is drawn 15 by 15 and printed as 15, while 14 and 8
 * print as 14 × 8. Width and height are capped separately at 100 and 75 for drawing only, so a 200
 * × 150 picture is shown at half size but still labelled 200 × 150.
 */
const Example = () => (
  <View style={styles.sheet}>
    {pictures.map(([name, width, height = width]) => (
      <View key={name} style={styles.row}>
        <View style={styles.place}>
          <UIImage source={name} style={{width: Math.min(width, 100), height: Math.min(height, 75)}} />
        </View>
        <Text style={styles.name}>{name}</Text>
        <Text style={look.hint}>{height === width ? width : `${width} × ${height}`}</Text>
      </View>
    ))}
  </View>
);

/**
 * The width of place equals the cap on the picture's width, so the names line up in one column.
 */
const styles = StyleSheet.create({
  sheet: {paddingHorizontal: 14, backgroundColor: colour.card},
  row: {minHeight: 34, flexDirection: 'row', alignItems: 'center', gap: 10},
  place: {width: 100, alignItems: 'center'},
  name: {...look.text, flex: 1},
});

export const example: WidgetExample = {title: 'Pictures of the host', render: Example};
