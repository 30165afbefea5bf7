import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../core/Method';
import {CommonItem} from '../widget/commonPage/CommonItem';
import {colour, look} from '../widget/look';
import {DialogPanel} from '../widget/page/DialogPanel';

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

/** By then the dialog has closed. Otherwise the host would close its own window along with it. */
const CLOSING_MS = 500;

/** Says by how much the vehicle would be overloaded. */
export const WeightIsOutModal = ({record, onClose}: WeightIsOutModalProps) => {
  const {plateNumber = '', totalWeight = '', vehicleLoad = '', resultMsg, loadUnload} = record;
  const callService = () => {
    onClose();
    setTimeout(Method.openServerPopWindow, CLOSING_MS);
  };
  return (
    <DialogPanel
      actions={[
        {text: '联系客服', outlined: true, onPress: callService},
        {text: '我知道了', onPress: onClose},
      ]}
      title={`${loadUnload || '运单'}吨位超出车辆核载`}
      onClose={onClose}
    >
      <Text style={styles.text}>• {resultMsg}</Text>
      <View style={styles.vehicle}>
        <CommonItem
          data={[
            {label: `您的车辆【${plateNumber}】`, value1: '已超载', color: colour.refused},
            {label: '核载吨位', value1: `${vehicleLoad}吨`, color: colour.refused},
            {label: '车辆总质量', value1: `${totalWeight}吨`, color: colour.refused},
          ]}
        />
      </View>
    </DialogPanel>
  );
};

const styles = StyleSheet.create({
  text: {...look.label, lineHeight: 20},
  vehicle: {borderRadius: 8, borderWidth: 0.5, borderColor: colour.line},
});
