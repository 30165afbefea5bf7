import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../core/Method';
import {ButtonRow} from '../widget/Card';
import {CommonItem} from '../widget/commonPage/CommonItem';
import {colour, look} from '../widget/look';
import {UICustomViewsDialog} from '../widget/page/UICustomViewsDialog';
import {UIImage} from '../widget/picture/UIImage';
import {UITouchableOpacity} from '../widget/UITouchableOpacity';

interface OverWeight {
  plateNumber?: string;
  totalWeight?: string;
  vehicleLoad?: string;
  resultMsg?: string;
  /** What is overloaded, such as "卸货"; else the waybill. */
  loadUnload?: string;
}

interface WeightIsOutModalProps {
  record: OverWeight;
  onClose: () => void;
}

/** The host closes its own windows along with a dialog that goes at the same time. */
const CLOSING_MS = 500;

/** Says by how much the vehicle would be overloaded. */
export const WeightIsOutModal = ({record, onClose}: WeightIsOutModalProps) => {
  const {plateNumber = '', totalWeight = '', vehicleLoad = '', resultMsg, loadUnload} = record;
  const callService = () => {
    onClose();
    setTimeout(Method.openServerPopWindow, CLOSING_MS);
  };
  return (
    <UICustomViewsDialog
      dismiss={onClose}
      views={
        <View style={styles.card}>
          <UITouchableOpacity accessibilityLabel="关闭" style={styles.close} onPress={onClose}>
            <UIImage source="dialog_delete" style={styles.closeIcon} />
          </UITouchableOpacity>
          <Text style={[look.heading, styles.title]}>{loadUnload || '运单'}吨位超出车辆核载</Text>
          <Text style={[look.label, styles.text]}>• {resultMsg}</Text>
          <View style={styles.vehicle}>
            <CommonItem
              data={[
                {label: `您的车辆【${plateNumber}】`, value1: '已超载', color: colour.refused},
                {label: '核载吨位', value1: `${vehicleLoad}吨`, color: colour.refused},
                {label: '车辆总质量', value1: `${totalWeight}吨`, color: colour.refused},
              ]}
            />
          </View>
          <ButtonRow
            actions={[
              {text: '联系客服', outlined: true, onPress: callService},
              {text: '我知道了', onPress: onClose},
            ]}
          />
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({
  card: {width: '84%', paddingTop: 24, paddingBottom: 8, borderRadius: 8, backgroundColor: colour.card},
  close: {position: 'absolute', top: 0, right: 0, padding: 12, zIndex: 1},
  closeIcon: {width: 18, height: 18},
  title: {textAlign: 'center'},
  text: {padding: 14, lineHeight: 20},
  vehicle: {marginHorizontal: 14, borderRadius: 8, borderWidth: 0.5, borderColor: colour.line},
});
