/*
 * Draws either the confirm button alone over the full width, or a strip with cancel at the left
 * and confirm at the right. Labels and border colours get their defaults here, while a text colour
 * left undefined falls through to the default of `UIButton`.
 */
import {StyleSheet, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {UIButton} from '../UIButton';
import type {CommonButtonE} from './CommonBody';
import {colour} from '../look';

/** The bar of large buttons at the bottom of a page. */
export const CommonButton = ({buttonInfo = {}}: {buttonInfo?: CommonButtonE}) => {
  const {isOneButton} = buttonInfo;
  // Built once for both layouts; only the width differs.
  const confirm = (
    <UIButton
      borderColor={buttonInfo.ensureBorderColor ?? Constant.color_white}
      fontSize={18}
      height={60}
      style={buttonInfo.ensureStyle}
      text={buttonInfo.ensureText ?? '确定'}
      textColor={buttonInfo.ensureTextColor}
      width={isOneButton ? '100%' : '45%'}
      onPress={buttonInfo.onConfirm}
    />
  );
  if (isOneButton) return confirm;
  return (
    <View style={styles.strip}>
      <UIButton
        borderColor={buttonInfo.cancelBorderColor ?? Constant.color_white}
        fontSize={18}
        height={60}
        style={buttonInfo.cancelStyle}
        text={buttonInfo.cancelText ?? '取消'}
        textColor={buttonInfo.cancelTextColor}
        width="45%"
        onPress={buttonInfo.onCancel}
      />
      {confirm}
    </View>
  );
};

/**
 * Two buttons of 45% leave a tenth of the inner width as the gap between them, and 82 less the
 * button height of 60 leaves 11 above and below.
 */
const styles = StyleSheet.create({
  strip: {
    height: 82,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 12,
    paddingHorizontal: 19,
    backgroundColor: colour.card,
  },
});
