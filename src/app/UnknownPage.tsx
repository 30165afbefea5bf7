/*
 * Draws a centred notice and one button whose press goes straight to leaveApp. The notice is
 * exported, so handleHostEvent can show the same words as a toast when the running app is asked
 * for a screen it does not know.
 */
import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {Constant} from '../core/Constant';
import {leaveApp} from '../core/device/leaveApp';
import {colour, look} from '../page/widget/look';

export const NO_SUCH_PAGE = '页面不存在或当前版本过低，请更新app';

/** What the user sees when a host opens a screen that this version does not have. */
export const UnknownPage = () => (
  <View style={styles.page}>
    <Text style={styles.text}>{NO_SUCH_PAGE}</Text>
    <TouchableOpacity style={styles.button} accessibilityRole="button" onPress={leaveApp}>
      <Text style={styles.buttonText}>返回</Text>
    </TouchableOpacity>
  </View>
);

/**
 * Where look.text is spread, the keys after it win, so the button's words turn white.
 */
const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'center', alignItems: 'center', padding: 15},
  text: {...look.text, textAlign: 'center'},
  button: {
    marginTop: 30,
    paddingVertical: 12,
    paddingHorizontal: 50,
    borderRadius: 6,
    backgroundColor: colour.action,
  },
  buttonText: {...look.text, color: Constant.color_white},
});
