/*
 * Shows a dialog with a warning, the advice to check the plate colour and the engine, and the
 * plate itself. It keeps no state: both choices go straight to the caller's functions.
 */
import {StyleSheet, Text, View} from 'react-native';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {colour, look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {UIImage} from '../../widget/picture/UIImage';

/**
 * onClose serves the button for another vehicle as well as the closing of the dialog itself, so it
 * has to suit both.
 */
interface LocationAppealProps {
  /**
   * An empty plate number gives its row height 0. The colour is treated the same way.
   */
  plateNumber: string;
  plateColor: string;
  onClose: () => void;
  onSubmitAppeal: () => void;
}

/** The vehicle sends no position: the user can choose another one, or appeal. */
export const LocationAppealDailog = ({
  plateNumber,
  plateColor,
  onClose,
  onSubmitAppeal,
}: LocationAppealProps) => (
  <DialogPanel
    actions={[
      {text: '更换车辆', outlined: true, onPress: onClose},
      {text: '提交申诉', onPress: onSubmitAppeal},
    ]}
    onClose={onClose}
  >
    <View style={styles.head}>
      <UIImage source="base_warning_red" style={styles.warning} />
      <Text accessibilityRole="header" style={look.heading}>
        暂未获取到车辆定位
      </Text>
    </View>
    <Text style={styles.text}>
      当前车辆未获取到定位信息，暂无法摘单。请核实车牌颜色是否准确无误，如车辆未启动，请保持车辆点火启动，确保设备运行5分钟后重新尝试；如有疑问，可咨询平台在线客服。
    </Text>
    <CommonItem
      data={[
        {
          label: '车牌号：',
          value1: plateNumber,
          color: colour.waiting,
          height: plateNumber ? undefined : 0,
        },
        {
          label: '车牌颜色：',
          value1: plateColor,
          color: colour.waiting,
          height: plateColor ? undefined : 0,
        },
      ]}
    />
  </DialogPanel>
);

/**
 * lineHeight follows the spread so that it wins over one in look.label.
 */
const styles = StyleSheet.create({
  head: {alignItems: 'center', gap: 8},
  warning: {width: 40, height: 40},
  text: {...look.label, lineHeight: 21},
});
