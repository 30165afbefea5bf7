/*
 * Wraps the ordinary title bar for use over a coloured header: it makes the background
 * transparent, drops the line beneath, picks white or black for the arrow and texts, and can put a
 * customer-service picture on the right. Layout and touch handling stay with the wrapped bar.
 */
import {StyleSheet} from 'react-native';
import {Constant} from '../../../core/Constant';
import {gLog} from '../../../core/gLog';
import {http} from '../../../core/http/http';
import {useCloseScreen} from '../../../core/navigation/closeScreen';
import {pictures} from '../picture/serverPictures';
import {UIImage} from '../picture/UIImage';
import {UITitleView, type UITitleViewProps} from './UITitleView';
import {colour} from '../look';

export interface UITitleWhiteViewProps extends Pick<
  UITitleViewProps,
  'title' | 'showBack' | 'clickBack' | 'rightText' | 'clickRight'
> {
  /** Black arrow and texts, for a light header. */
  isBlack?: boolean;
  /** The customer-service picture before the right text. */
  isShowCustomer?: boolean;
}

/** The title bar over a coloured header. */
export const UITitleWhiteView = ({
  title,
  showBack,
  clickBack,
  rightText,
  clickRight,
  isBlack = false,
  isShowCustomer = true,
}: UITitleWhiteViewProps) => {
  // Needed here as well, since the wrapped bar always receives a `clickBack` and so never falls
  // back to its own `close`.
  const close = useCloseScreen();
  // A `showBack` left undefined takes the wrapped bar's default, true. `clickRight` is passed on
  // only with a picture or a text on the right; otherwise that side would be an invisible button.
  return (
    <UITitleView
      title={title}
      showBack={showBack}
      backIcon={isBlack ? 'base_back_black' : 'base_back_white'}
      backText="返回"
      clickBack={() => {
        gLog('--------左边点击回调--------');
        (clickBack ?? close)();
      }}
      leftIcon={
        isShowCustomer && (
          <UIImage
            accessibilityLabel={rightText ? undefined : '客服'}
            source={http.imagUrl(pictures.customerService)}
            style={styles.customer}
          />
        )
      }
      rightText={rightText}
      clickRight={isShowCustomer || rightText ? clickRight : undefined}
      showLine={false}
      textStyle={isBlack ? styles.black : styles.white}
      rightTextStyle={isShowCustomer ? styles.white : styles.black}
      style={styles.bar}
    />
  );
};

/**
 * The wrapped bar puts these after its own styles, so they win over its card background and text
 * colour.
 */
const styles = StyleSheet.create({
  bar: {backgroundColor: Constant.color_transparent},
  customer: {width: 18, height: 18, marginRight: 4},
  white: {color: Constant.color_white},
  black: {color: colour.text},
});
