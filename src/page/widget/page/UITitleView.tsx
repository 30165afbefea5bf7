import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {LanguageType} from '../../../core/language/LanguageType';
import {useCloseScreen} from '../../../core/navigation/closeScreen';
import {UIImage} from '../picture/UIImage';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {colour} from '../look';
import {PageHead} from './PageHead';

export interface UITitleViewProps {
  /** A licence may come without a name. */
  title?: string | null;
  showBack?: boolean;
  backIcon?: string;
  backText?: string;
  /** Runs in place of going back one screen. */
  clickBack?: () => void;
  rightText?: string;
  /** Shown before and after `rightText`. */
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  clickRight?: () => void;
  /** The rule under the bar. */
  showLine?: boolean;
  /** For all texts of the bar; the right one can have its own. */
  textStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The title bar. */
export const UITitleView = ({
  title,
  showBack = true,
  backIcon = 'base_back_black',
  backText = LanguageType.getTxt('返回'),
  clickBack,
  rightText,
  leftIcon,
  rightIcon,
  clickRight,
  showLine = true,
  textStyle,
  rightTextStyle = textStyle,
  style,
}: UITitleViewProps) => {
  const close = useCloseScreen();
  return (
    <PageHead style={[styles.bar, style]}>
      <View style={styles.row}>
        <View style={styles.titleArea}>
          <Text
            accessibilityRole="header"
            // More would stand over what is above and below the bar.
            numberOfLines={3}
            style={[styles.text, styles.title, isLong(title ?? '') && styles.small, textStyle]}
          >
            {title}
          </Text>
        </View>
        {showBack && (
          <UITouchableOpacity
            activeOpacity={0.9}
            onPress={clickBack ?? close}
            style={[styles.side, styles.left]}
          >
            <UIImage source={backIcon} style={styles.backIcon} />
            <Text style={[styles.text, styles.backText, textStyle]}>{backText}</Text>
          </UITouchableOpacity>
        )}
        <UITouchableOpacity
          accessible={Boolean(clickRight)}
          accessibilityRole={clickRight && 'button'}
          activeOpacity={0.7}
          disabled={!clickRight}
          onPress={clickRight}
          style={[styles.side, styles.right]}
        >
          {leftIcon}
          {rightText ? (
            <Text
              style={[styles.text, styles.rightText, rightText.length > 4 && styles.small, rightTextStyle]}
            >
              {rightText}
            </Text>
          ) : null}
          {rightIcon}
        </UITouchableOpacity>
      </View>
      {showLine && <View style={styles.line} />}
    </PageHead>
  );
};

const EDGE = 15;
// What the title leaves free on both sides: four Chinese characters and the edge.
const SIDE = 84;

const FULL = 16;
const SMALL = 13;
const ROOM = gScreen_width - 2 * SIDE;
const isChinese = (title: string) => /[\u4e00-\u9fa5]/.test(title);

/** Whether the title would take more than two lines at full size, or a second one for the last character or two. */
const isLong = (title: string) =>
  title.length * 6 > ROOM || (isChinese(title) && title.length * FULL > ROOM && title.length * SMALL <= ROOM);

const styles = StyleSheet.create({
  bar: {width: gScreen_width, backgroundColor: colour.card},
  row: {height: 45, flexDirection: 'row'},
  titleArea: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SIDE,
  },
  text: {color: colour.text, fontSize: FULL},
  // Two lines of a long title fit into the bar.
  title: {fontWeight: 'bold', lineHeight: 22, textAlign: 'center'},
  side: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  left: {paddingLeft: EDGE},
  right: {paddingRight: EDGE, justifyContent: 'flex-end'},
  backIcon: {width: 10, height: 18},
  backText: {marginLeft: 5},
  rightText: {maxWidth: SIDE - EDGE, textAlign: 'right'},
  // Uyghur texts are long.
  small: {fontSize: SMALL, lineHeight: 15},
  line: {height: 0.5, backgroundColor: colour.line},
});
