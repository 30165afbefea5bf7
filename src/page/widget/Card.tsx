import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Constant} from '../../core/Constant';
import {UIButton, type UIButtonProps} from './UIButton';
import {UITouchableOpacity} from './UITouchableOpacity';

interface CardProps {
  /** For a tap anywhere but on a button of the card. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * An entry of a list.
 *
 *   <Card onPress={open}>
 *     <CommonItem data={[{label: '车牌号：', value1: plateNumber}]} />
 *     <CardActions>
 *       <CardButton outlined text="修改" onPress={correct} />
 *       <CardButton text="查看详情" onPress={open} />
 *     </CardActions>
 *   </Card>
 */
export const Card = ({onPress, style, children}: CardProps) =>
  onPress ? (
    <UITouchableOpacity activeOpacity={0.8} style={[styles.card, style]} onPress={onPress}>
      {children}
    </UITouchableOpacity>
  ) : (
    <View style={[styles.card, style]}>{children}</View>
  );

/** The buttons at the lower right of a card. */
export const CardActions = ({children}: {children: ReactNode}) => (
  <View style={styles.actions}>{children}</View>
);

export const CardButton = (props: UIButtonProps) => <UIButton height={38} width={90} {...props} />;

const styles = StyleSheet.create({
  card: {marginHorizontal: 10, marginTop: 10, borderRadius: 8, backgroundColor: Constant.color_white},
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 8,
  },
});
