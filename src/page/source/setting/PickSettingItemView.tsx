/*
 * Shows one setting for automatic picks as a card, with a button to stop it or to copy it,
 * depending on its state. Stopping leads from a question through a request to onStopped, with
 * which the owner of the list loads it anew. The card keeps no state of its own, so its look
 * changes only with the setting it is given.
 */
import {StyleSheet, View} from 'react-native';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {Card, CardActions, CardButton, CardHead} from '../../widget/Card';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {CommonSmallItem} from '../../widget/commonPage/CommonSmallItem';
import {colour} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {submit} from '../../widget/page/Run';
import {UIImage} from '../../widget/picture/UIImage';
import {type AutoDelistSetting, ReqStopAutoDelistSetting} from './recordRequests';

interface PickSettingItemViewProps {
  /**
   * The card is no page itself, so submit runs on behalf of the one that shows it.
   */
  page: BaseCommPage;
  setting: AutoDelistSetting;
  onStopped: () => void;
}

/** A setting for automatic picks, which can be stopped, and after that be the beginning of another one. */
export const PickSettingItemView = ({page, setting, onStopped}: PickSettingItemViewProps) => {
  const {settingId, state} = setting;
  // "1" gives the running picture and the stop button, "2" the end time and the copy button. Any
  // other state gets the stopped picture, but neither a button nor an end time.
  const isActive = state === '1';
  const isStopped = state === '2';

  // Reached only through the dialog's okAction. The settingId in the name keeps the stops of two
  // cards apart.
  const stopPick = async () => {
    const request = new ReqStopAutoDelistSetting({settingId});
    await submit(page, `pick setting ${settingId}`, request, {
      refused: 'host',
      row: setting,
      reload: onStopped,
    });
  };
  const ask = () => Method.showDialog({message: '确定停止该车辆摘单设置？', okAction: () => void stopPick()});
  // Hands over the whole setting and not just its id.
  const copyPick = () => openPage('PickSettingCopyPage', {item: setting});

  // A row of its own making, because a badge has to stand beside the name. The badge appears only
  // for carrierUserType "10", and the name takes the width that is left.
  const payee = () => (
    <View style={styles.payee}>
      {setting.carrierUserType === '10' && <UIImage source="relation_boss" style={styles.owner} />}
      <View style={styles.name}>
        <CommonSmallItem label="收款人：" value1={setting.carrierCustomerName} />
      </View>
    </View>
  );
  // The row for the end time is in the data at all times: height 0 hides it until the setting is
  // stopped, and undefined then leaves it its usual height.
  return (
    <Card>
      <CardHead title={`开启日期时间 ${setting.createdTime}`}>
        <UIImage
          source={isActive ? 'icon_pick_settinf_operating' : 'icon_pick_setting_stopped'}
          style={styles.state}
        />
      </CardHead>
      <CommonItem
        data={[
          {uniqueAllLabel: payee},
          {label: '车辆：', value1: setting.plateNumber},
          {label: '运单号：', value1: setting.orderId},
          {label: '摘单吨位(方)：', value1: setting.weight},
          {label: '优惠加油/气：', value1: setting.oilStr},
          {label: '货物安全保障：', value1: setting.carrierPolicyFlagStr},
          {label: '人身安全保障：', value1: setting.personalPolicyFlagStr},
          {label: '停止时间：', value1: setting.endTime, height: isStopped ? undefined : 0},
        ]}
      />
      <CardActions>
        {isActive && <CardButton text="停止" onPress={ask} />}
        {isStopped && <CardButton backgroundColor={colour.waiting} text="复制" onPress={copyPick} />}
      </CardActions>
    </Card>
  );
};

const styles = StyleSheet.create({
  state: {width: 60, height: 20},
  payee: {flexDirection: 'row', alignItems: 'center'},
  owner: {width: 80, height: 21, marginLeft: 14},
  name: {flex: 1},
});
