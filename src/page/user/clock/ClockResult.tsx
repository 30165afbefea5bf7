/*
 * Draws the dialog that ends a clock-in attempt, along with two ready-made contents for it:
 * success, and a position that could not be found. The caller spreads one of these into the
 * component and adds `onClose`, which both the button and the cross below the card call.
 */
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {pictures} from '../../widget/picture/serverPictures';
import {UIButton} from '../../widget/UIButton';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {colour, look} from '../../widget/look';

export interface ClockResultProps {
  title: string;
  text?: string;
  /** Overlaps the card's upper edge. */
  icon?: string;
  /** The card's picture. */
  background: () => string;
}

/**
 * Has no `text`, so the card shows just the title and the button.
 */
export const clockedIn: ClockResultProps = {
  title: '打卡成功',
  icon: 'save_coordinate_ok',
  // A function like its counterpart below, though it merely returns a fixed picture name.
  background: () => 'use_save_coordinate_dialog_bg',
};

export const noPosition: ClockResultProps = {
  title: '获取不到您的定位',
  text: '抱歉～无法获取您的位置信息，请检查网络连接后重试',
  // The address is put together when the dialog is drawn, not when this module is loaded.
  background: () => http.imagUrl(pictures.noPosition),
};

/** The dialog that tells how a clock-in went. */
export const ClockResult = ({
  title,
  text,
  icon,
  background,
  onClose,
}: ClockResultProps & {onClose: () => void}) => (
  <View style={styles.dialog}>
    <View>
      <UIImageBackGround
        resizeMode="stretch"
        source={background()}
        style={[styles.card, icon && styles.underIcon]}
      >
        <Text style={look.heading}>{title}</Text>
        {text ? <Text style={styles.text}>{text}</Text> : null}
        <UIButton borderRadius={22} height={44} text="我知道了" width={200} onPress={onClose} />
      </UIImageBackGround>
      {icon ? <UIImage source={icon} style={styles.icon} /> : null}
    </View>
    <UITouchableOpacity accessibilityLabel="关闭" onPress={onClose}>
      <UIImage source="order_dialog_close" style={styles.close} />
    </UITouchableOpacity>
  </View>
);

/**
 * Half of it, 36, stands out above the card and the other 36 covers the card's top. The padding of
 * 52 in `underIcon` therefore leaves 16 between icon and title.
 */
const ICON = 72;

const styles = StyleSheet.create({
  dialog: {alignItems: 'center', gap: 24},
  card: {
    width: 290,
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 24,
    paddingVertical: 28,
    borderRadius: 12,
    backgroundColor: colour.card,
  },
  underIcon: {paddingTop: 52},
  icon: {position: 'absolute', top: -ICON / 2, alignSelf: 'center', width: ICON, height: ICON},
  text: {...look.label, lineHeight: 20, textAlign: 'center'},
  close: {width: 36, height: 36},
});
