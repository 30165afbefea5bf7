import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {ChangingButton, type ChangingButtonProps} from './ChangingButton';
import {colour, look} from './look';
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
 *     <CardHead state={{text: '待审核', color: colour.waiting}} title={orderId} />
 *     <CommonItem data={[{label: '车牌号：', value1: plateNumber}]} />
 *     <CardActions actions={[mayCorrect && {text: '修改', outlined: true, onPress: correct}, {text: '查看详情', onPress: open}]} />
 *   </Card>
 */
export const Card = ({onPress, style, children}: CardProps) =>
  onPress ? (
    // No button to the screen reader: there are further buttons in it.
    <UITouchableOpacity
      accessibilityRole="none"
      activeOpacity={0.8}
      style={[styles.card, style]}
      onPress={onPress}
    >
      {children}
    </UITouchableOpacity>
  ) : (
    <View style={[styles.card, style]}>{children}</View>
  );

export interface CardState {
  text?: string;
  color?: string;
}

interface CardHeadProps {
  /** What the entry is known by: a number, a route, a name. */
  title?: string;
  /** Stands before the title. */
  badge?: ReactNode;
  /** How far it is. */
  state?: CardState;
  /** In place of the state. */
  children?: ReactNode;
}

export const CardHead = ({title, badge, state, children}: CardHeadProps) => (
  <View style={[styles.head, look.line]}>
    {badge}
    <Text style={[look.name, styles.title]}>{title}</Text>
    {children ?? <Text style={[look.state, styles.state, {color: state?.color}]}>{state?.text}</Text>}
  </View>
);

export interface Action extends Pick<
  UIButtonProps,
  'text' | 'subText' | 'subFontSize' | 'onPress' | 'outlined' | 'enabled' | 'greyed'
> {}

interface ActionsProps {
  /** From left to right, the main one last. False leaves one out. */
  actions?: (Action | false | undefined | '')[];
  children?: ReactNode;
}

/** The buttons at the lower right of a card. */
export const CardActions = ({actions = [], children}: ActionsProps) => {
  const shown = actions.filter(action => !!action);
  if (!shown.length && !children) return null;
  return (
    <View style={styles.actions}>
      {shown.map(action => (
        <CardButton key={action.text} {...action} />
      ))}
      {children}
    </View>
  );
};

export const CardButton = (props: UIButtonProps) => (
  <UIButton height={38} style={styles.cardButton} {...props} />
);

interface ButtonRowProps {
  /** As those of a card. */
  actions?: ((Action & Pick<ChangingButtonProps, 'action'>) | false | undefined | '')[];
  style?: StyleProp<ViewStyle>;
}

/** Buttons of equal width: at the bottom of a page or a sheet. */
export const ButtonRow = ({actions = [], style}: ButtonRowProps) => (
  <View style={[styles.row, style]}>
    {actions
      .filter(action => !!action)
      .map(action => (
        <View key={action.text} style={styles.share}>
          <ChangingButton fontSize={16} {...action} />
        </View>
      ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    marginTop: 8,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colour.card,
  },
  head: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: 14,
    paddingVertical: 6,
  },
  title: {flex: 1},
  // A long one wraps, so that the number before it stays whole.
  state: {maxWidth: '40%', textAlign: 'right'},
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 8,
  },
  cardButton: {minWidth: 90, paddingHorizontal: 10},
  row: {
    // The full width, also in a parent that centres its children.
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 8,
    backgroundColor: colour.card,
  },
  share: {flex: 1},
});
