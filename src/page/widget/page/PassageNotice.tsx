/*
 * Draws a panel fixed to the bottom edge of the screen, with a scrolling text between a heading
 * and two buttons. It holds no state: a press on a button goes straight to the caller's callback,
 * and the panel stays until the caller stops rendering it.
 */
import {ScrollView, StyleSheet, Text} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {gScreen_height, gScreen_width} from '../../../core/device/screen';
import {http} from '../../../core/http/http';
import {pictures} from '../picture/serverPictures';
import {UIButton} from '../UIButton';
import {UIImageBackGround} from '../picture/UIImageBackGround';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {colour, look} from '../look';

interface PassageNoticeProps {
  /**
   * Null or undefined draws an empty text. The heading and both buttons still appear, so a caller
   * with nothing to say has to leave the panel out itself.
   */
  text?: string | null;
  /** What the user does with the order by agreeing. */
  deed?: string;
  onAgree: () => void;
  onRefuse: () => void;
}

/** What the shipper's yard asks of a driver before he takes the order. Stands at the bottom of the screen. */
export const PassageNotice = ({text, deed = '摘单', onAgree, onRefuse}: PassageNoticeProps) => {
  // The panel reaches down to the very edge, so this inset lifts the refusing button above the
  // system's gesture area.
  const {bottom} = useSafeAreaInsets();
  return (
    <UIImageBackGround
      resizeMode="stretch"
      source={http.imagUrl(pictures.passageNotice)}
      style={[styles.panel, {paddingBottom: bottom}]}
    >
      <Text accessibilityRole="header" style={styles.title}>
        场区通行顺畅须知
      </Text>
      <ScrollView style={styles.scroll}>
        <Text style={styles.text}>{text}</Text>
      </ScrollView>
      <UIButton fontSize={17} fontWeight height={44} text={`同意并${deed}`} width={200} onPress={onAgree} />
      <UITouchableOpacity style={styles.refuse} onPress={onRefuse}>
        <Text style={styles.refuseText}>{`放弃${deed}`}</Text>
      </UITouchableOpacity>
    </UIImageBackGround>
  );
};

/**
 * Computed once as the module loads, so the sizes do not follow a later change of the window. With
 * a height of 800 the panel grows to 640 at most. `flexGrow: 0` keeps the panel of a short text as
 * low as its content.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: 0,
    width: gScreen_width,
    // A long notice scrolls: its buttons must stay within reach.
    maxHeight: gScreen_height * 0.8,
    alignItems: 'center',
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: colour.card,
  },
  title: {...look.heading, paddingVertical: 20},
  scroll: {flexGrow: 0, alignSelf: 'stretch', marginBottom: 25, paddingHorizontal: 20},
  text: {fontSize: 15, lineHeight: 22, color: colour.label},
  refuse: {paddingHorizontal: 20, paddingVertical: 15},
  refuseText: {fontSize: 15, color: colour.hint},
});
