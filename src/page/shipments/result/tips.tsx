import {StyleSheet, Text, View} from 'react-native';
import {FraudTip} from '../../common/antiFraud/FraudTip';
import {OrderSteps} from '../../common/waybill/OrderSteps';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {UIImage} from '../../widget/picture/UIImage';
import type {LoadingRequirements} from '../form/ShipmentsEGoodInfoRsp';

interface StageBarProps {
  /** How the role of the user calls the first stage. */
  done: string;
  isUnloaded?: boolean;
  /** What comes next. */
  waitingFor?: string;
}

/** How far the order is. */
export const StageBar = ({
  done,
  isUnloaded = false,
  waitingFor = isUnloaded ? '待货主回单确认' : '等待卸货',
}: StageBarProps) => (
  <View style={styles.stages}>
    <OrderSteps done={isUnloaded ? 2 : 1} start={[done]} waitingFor={waitingFor} />
  </View>
);

/** The platform's account in the chat app. */
export const PLATFORM_ACCOUNT = 'gh_carrier_platform';

interface Delivery {
  cargoMoney?: string;
  /** Where it is to be unloaded. */
  endAddress?: string;
}

/** What it costs to unload anywhere else. */
export const Liability = ({cargoMoney = '', endAddress = ''}: Delivery) => (
  <View style={styles.liability}>
    <Text style={look.name}>
      承运责任告知<Text style={styles.waiting}>请务必查看</Text>
    </Text>
    <Text style={styles.text}>
      {`该运单货值为${cargoMoney}元，收货地：`}
      <Text style={styles.bold}>{endAddress}</Text>,
      <Text style={[styles.bold, styles.waiting]}>
        若不按照该地址卸货，造成货物丢失，承运人将按照货值全价赔偿
      </Text>
    </Text>
  </View>
);

const KEEP_OPEN =
  '为保障您的权益，请您在运输途中*全程保持APP前台运行*，到达目的地卸货后请及时【确认卸货】，否则会触发异常影响结算，如遇货主金额不足导致无法卸货请联系货主。';

/** What the driver has to know on the way. */
export const FraudTips = ({endAddress}: Pick<Delivery, 'endAddress'>) => (
  <>
    <FraudTip endAddress={endAddress} />
    <MarkedText markStyle={styles.action} style={styles.text} text={`2、${KEEP_OPEN}`} />
  </>
);

/** For a platform that does not warn of fraud. */
export const KeepOpenTip = () => (
  <MarkedText markStyle={styles.action} style={styles.text} text={`1、${KEEP_OPEN}`} />
);

/** What the shipper and the platform ask of the driver, once more. */
export const RequirementsBox = ({promptFlag, consignorPrompt, platFormCargoPrompt}: LoadingRequirements) =>
  promptFlag === '1' ? (
    <View style={styles.requirements}>
      <View style={styles.head}>
        <UIImage source="icon_shipments_success_toast" style={styles.icon} />
        <Text style={look.name}>装卸货要求</Text>
      </View>
      <View style={styles.prompts}>
        {consignorPrompt ? <Text style={styles.text}>{consignorPrompt}</Text> : null}
        {platFormCargoPrompt ? (
          <>
            <View style={look.line} />
            <Text style={styles.text}>{platFormCargoPrompt}</Text>
          </>
        ) : null}
      </View>
    </View>
  ) : null;

const styles = StyleSheet.create({
  stages: {alignItems: 'center', paddingVertical: 10, backgroundColor: colour.card},
  liability: {
    gap: 6,
    padding: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colour.waiting,
    backgroundColor: colour.warned,
  },
  text: {...look.text, lineHeight: 20},
  bold: {fontWeight: 'bold'},
  waiting: {color: colour.waiting},
  action: {color: colour.action},
  requirements: {gap: 8, padding: 10, borderRadius: 6, backgroundColor: colour.chosen},
  head: {flexDirection: 'row', alignItems: 'center', gap: 6},
  icon: {width: 18, height: 18},
  prompts: {...look.box, gap: 8, backgroundColor: colour.card},
});
