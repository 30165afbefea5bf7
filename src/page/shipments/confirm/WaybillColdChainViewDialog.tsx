import {Text} from 'react-native';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {colour, look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {DialogPanel} from '../../widget/page/DialogPanel';
import type {ColdChain} from './confirmRequests';

interface WaybillColdChainViewDialogProps {
  eDeliverReceive: ColdChain;
  onClose: () => void;
}

/** What refrigerated goods need on the way. */
export const WaybillColdChainViewDialog = ({
  eDeliverReceive: {batteryFlag, temperatureFlag, humidityFlag, ...values},
  onClose,
}: WaybillColdChainViewDialogProps) => {
  const isBatteryLow = batteryFlag === '1';
  const hasRequirements = !isBatteryLow || temperatureFlag === '1' || humidityFlag === '1';
  const valuesOf = (temperature = '', humidity = '') =>
    [temperatureFlag === '1' && `温度：${temperature}`, humidityFlag === '1' && `湿度：${humidity}`]
      .filter(Boolean)
      .join(' ');
  return (
    <DialogPanel
      actions={[{text: '我知道了', onPress: onClose}]}
      title={hasRequirements ? '运输要求提醒' : '车辆车联网设备电量较低'}
      onClose={onClose}
    >
      <Text style={look.text}>
        {hasRequirements
          ? '请及时检查车辆温度参数设置及车联网设备工作状态，严格遵照货主标准运输'
          : '车辆车联网设备电量较低请及时充电'}
      </Text>
      {hasRequirements && (
        <>
          <CommonItem
            data={[
              {
                label: '货主要求：',
                value1: valuesOf(values.requireTemperature, values.requireHumidity),
                color: colour.action,
              },
              {
                label: '我的车辆：',
                value1: valuesOf(values.vehicleTemperature, values.vehicleHumidity),
                color: colour.waiting,
              },
            ]}
          />
          {isBatteryLow && <Notice refused text="车辆网设备电量较低请及时充电" />}
        </>
      )}
    </DialogPanel>
  );
};
