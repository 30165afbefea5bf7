import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {gScreen_height} from '../../../core/device/screen';
import {UIImage} from '../picture/UIImage';
import {colour} from '../look';

interface EmptyProps {
  title?: string;
  picture?: string;
  style?: StyleProp<ViewStyle>;
}

/** What a list shows in place of rows. */
export const Empty = ({title = '暂无数据', picture = 'order_waybill_look_hy', style}: EmptyProps) => (
  <View style={[styles.block, style]}>
    <UIImage source={picture} style={styles.picture} />
    <Text style={styles.title}>{title}</Text>
  </View>
);

/** Where a single record was asked for, or looked for. */
export const NOTHING_FOUND = '没有找到相关信息';

export const LOAD_FAILED = '加载失败，下拉重试';

/** In place of rows that did not come: nobody shall take a failure for an empty list. */
export const LoadFailed = ({style}: Pick<EmptyProps, 'style'>) => <Empty style={style} title={LOAD_FAILED} />;

const styles = StyleSheet.create({
  block: {alignItems: 'center', paddingTop: gScreen_height * 0.24},
  picture: {width: 150, height: 150},
  title: {fontSize: 16, color: colour.label},
});
