import type {ReactNode} from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {http} from '../../core/http/http';
import {ModalFrame} from '../../core/overlay/ModalFrame';
import {UIImage} from './picture/UIImage';
import {UIImageBackGround} from './picture/UIImageBackGround';
import {UITouchableOpacity} from './UITouchableOpacity';
import {colour, look} from './look';

export interface UIPopupProps extends PopupHeadProps {
  /** Replaces the whole head. */
  headView?: ReactNode;
  /** The file on the image host that lies behind the head. */
  headPicture?: string;
  /** Stands above the head. */
  banner?: ReactNode;
  /** False: only its buttons and the cross close the sheet. */
  canBack?: boolean;
  /** Places the children as they are, for content that scrolls by itself. */
  disableScrollView?: boolean;
  /** Laid over the panel. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The bottom sheet. It shows as long as it is mounted. */
export const UIPopup = ({
  headView,
  headPicture,
  banner,
  canBack = true,
  disableScrollView = false,
  style,
  children,
  ...head
}: UIPopupProps) => {
  const {height} = useWindowDimensions();
  const {bottom} = useSafeAreaInsets();
  const plainHead = <PopupHead {...head} />;
  return (
    <ModalFrame
      animation="slideUp"
      position="full"
      onBackdropPress={canBack ? head.onClose : undefined}
      onRequestClose={canBack ? head.onClose : undefined}
    >
      <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.screen}>
        <View style={[styles.panel, {maxHeight: height * 0.8}, style]}>
          {banner}
          {headView ??
            (headPicture ? (
              <UIImageBackGround
                resizeMode="stretch"
                source={http.imagUrl(headPicture)}
                style={styles.pictureHead}
              >
                {plainHead}
              </UIImageBackGround>
            ) : (
              plainHead
            ))}
          {disableScrollView ? (
            children
          ) : (
            <ScrollView
              bounces={false}
              // Otherwise the first tap on a button beside a text field would only close the keyboard.
              keyboardShouldPersistTaps="handled"
              showsVerticalScrollIndicator={false}
            >
              {children}
            </ScrollView>
          )}
          <View style={{height: 20 + bottom, backgroundColor: colour.card}} />
        </View>
      </KeyboardAvoidingView>
    </ModalFrame>
  );
};

interface PopupHeadProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Runs for the back key, a tap beside the sheet and the cross. */
  onClose?: () => void;
  /** Runs for the cross in place of `onClose`. */
  onCross?: () => void;
  /** A text in place of the cross. */
  showCancelButton?: boolean;
  cancelButtonText?: string;
  cancelButtonStyle?: StyleProp<TextStyle>;
  onCancelPress?: () => void;
  /** Both show the one cross, on the left. */
  showLeftClose?: boolean;
  showRightClose?: boolean;
  /** The action at the right end. */
  showSubTitle?: boolean;
  subTitle?: string;
  onSubCallBack?: () => void;
}

const PopupHead = ({
  title,
  titleStyle,
  onClose,
  onCross = onClose,
  showCancelButton = false,
  cancelButtonText,
  cancelButtonStyle,
  onCancelPress = onClose,
  showLeftClose = true,
  showRightClose = false,
  showSubTitle = false,
  subTitle,
  onSubCallBack,
}: PopupHeadProps) => (
  <View style={styles.head}>
    <View style={styles.side}>
      {showCancelButton ? (
        <UITouchableOpacity style={styles.action} onPress={onCancelPress}>
          <Text style={[look.text, cancelButtonStyle]}>{cancelButtonText || '取消'}</Text>
        </UITouchableOpacity>
      ) : (
        (showLeftClose || showRightClose) && (
          <UITouchableOpacity accessibilityLabel="关闭" style={styles.close} onPress={onCross}>
            <UIImage source="base_close_x_grey" style={styles.closeIcon} />
          </UITouchableOpacity>
        )
      )}
    </View>
    <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
      {title}
    </Text>
    <View style={[styles.side, styles.right]}>
      {showSubTitle && (
        <UITouchableOpacity style={[styles.action, styles.rightAction]} onPress={onSubCallBack}>
          <Text style={look.link}>{subTitle}</Text>
        </UITouchableOpacity>
      )}
    </View>
  </View>
);

const HEAD_HEIGHT = 45;

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'flex-end'},
  panel: {...look.sheet, flexShrink: 1},
  pictureHead: {minHeight: 70, justifyContent: 'center'},
  head: {minHeight: HEAD_HEIGHT, flexDirection: 'row', alignItems: 'center'},
  // Equal sides keep the title in the middle, whatever stands beside it.
  side: {flex: 1, minWidth: HEAD_HEIGHT, alignItems: 'flex-start'},
  right: {alignItems: 'flex-end'},
  title: {
    flexShrink: 1,
    maxWidth: '60%',
    paddingVertical: 8,
    fontSize: 17,
    fontWeight: 'bold',
    color: colour.text,
    textAlign: 'center',
  },
  action: {marginHorizontal: 7, paddingHorizontal: 10, paddingVertical: 8},
  // Room for six characters on a narrow phone.
  rightAction: {marginLeft: 0, paddingLeft: 4},
  close: {width: HEAD_HEIGHT, height: HEAD_HEIGHT, justifyContent: 'center', alignItems: 'center'},
  closeIcon: {width: 15, height: 15},
});
