import {StyleSheet, Text, View} from 'react-native';
import {ButtonRow} from '../../widget/Card';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {colour, look} from '../../widget/look';
import {UICustomViewsDialog} from '../../widget/page/UICustomViewsDialog';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface LocationAppealProps {
  plateNumber: string;
  plateColor: string;
  onClose: () => void;
  onSubmitAppeal: () => void;
}

/** The vehicle sends no position: another one, or an appeal. */
export const LocationAppealDailog = ({
  plateNumber,
  plateColor,
  onClose,
  onSubmitAppeal,
}: LocationAppealProps) => (
  <UICustomViewsDialog
    dismiss={onClose}
    views={
      <View style={styles.card}>
        <UITouchableOpacity accessibilityLabel="关闭" style={styles.close} onPress={onClose}>
          <Text style={look.label}>✕</Text>
        </UITouchableOpacity>
        <UIImage source="base_warning_red" style={styles.icon} />
        <Text style={look.heading}>暂未获取到车辆定位</Text>
        <Text style={[look.label, styles.text]}>
          当前车辆未获取到定位信息，暂无法摘单。请核实车牌颜色是否准确无误，如车辆未启动，请保持车辆点火启动，确保设备运行5分钟后重新尝试；如有疑问，可咨询平台在线客服。
        </Text>
        <View style={styles.rows}>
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
        </View>
        <ButtonRow
          actions={[
            {text: '更换车辆', outlined: true, onPress: onClose},
            {text: '提交申诉', onPress: onSubmitAppeal},
          ]}
        />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  card: {
    width: '84%',
    alignItems: 'center',
    gap: 10,
    paddingTop: 24,
    paddingBottom: 8,
    borderRadius: 8,
    backgroundColor: colour.card,
  },
  close: {position: 'absolute', top: 0, right: 0, padding: 12, zIndex: 1},
  icon: {width: 40, height: 40},
  text: {paddingHorizontal: 20, lineHeight: 21},
  rows: {alignSelf: 'stretch'},
});
