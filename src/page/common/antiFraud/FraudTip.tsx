import {StyleSheet} from 'react-native';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {hotline} from '../hotline';

/** How a driver is cheated out of his load, and whom to call. */
export const FraudTip = ({endAddress}: {endAddress?: string}) => (
  <MarkedText
    markStyle={styles.marked}
    style={styles.text}
    text={`1、${endAddress ? `您的运输目的地为：*${endAddress}*,` : ''}运输过程中，如您被告知*变更卸货目的地*且未在平台APP收到变更申请，请及时*联系平台客服*核实确认（*${hotline.customerService}*），谨防诈骗分子*冒充货主、收货人诈骗。*未按平台要求操作，由此产生的损失将由您自行承担。`}
  />
);

const styles = StyleSheet.create({
  text: {...look.text, lineHeight: 20},
  marked: {color: colour.refused},
});
