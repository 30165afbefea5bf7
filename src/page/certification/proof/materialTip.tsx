import {StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {skipCarCertificateUpdate} from '../list/licenceRouting';
import type {LicenseList} from '../records/LicenseList';

const red = (words: string) => <Text style={styles.red}>{words}</Text>;

/** Which proofs a driver needs for a vehicle that is not registered for him. */
const Tip = ({isFirst = false}) => (
  <View style={styles.tip}>
    {isFirst && (
      <Text style={look.text}>
        所有车辆需由司机本人添加并完成认证；车辆证件上的经营者姓名与司机本人不一致时，还需提供司机与车辆的关系证明：
      </Text>
    )}
    <Text style={look.text}>
      1.挂靠关系：除挂靠证明外，还需提供{red('购车证明')}
      （司机本人的购车贷款合同、买卖合同、融资租赁合同或售后回租合同）和{red('购车支付证明')}
      （全款或首付款及分期款的转账记录）；
    </Text>
    <Text style={look.text}>
      2.租赁关系：除租赁合同外，还需提供租赁期内最近一个月的{red('租金支付凭证')}或{red('微信电子转账凭证')}；
    </Text>
    <Text style={look.text}>
      3.自主经营：自主经营车辆的证明材料丢失时，需按承诺函示例图手写并签名{red('承诺函')}
      ，与身份证一起拍照上传。
    </Text>
  </View>
);

/** True once the driver has read it. With his first vehicle he also learns when he needs any. */
export const tellProofs = (page: BaseCommPage, isFirst?: boolean) =>
  page.ask({title: '温馨提示', views: <Tip isFirst={isFirst} />, ok: '我知道了'});

/** Tells a driver which proofs his vehicle needs, before he uploads them. */
export const showMaterialTipDialog = async (
  page: BaseCommPage,
  record: LicenseList,
  ownFlag?: string,
  action = () => skipCarCertificateUpdate(record, ownFlag),
) => {
  if (await tellProofs(page)) action();
};

const styles = StyleSheet.create({tip: {gap: 10}, red: {color: colour.refused}});
