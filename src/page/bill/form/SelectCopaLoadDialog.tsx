/*
 * Tells the carrier that the shipper's freight balance is too low and offers two ways on: online
 * customer service, or unloading on record after consent to the terms. The dialog holds nothing
 * but the tick for that consent and sends no request itself. What follows is left to the callbacks
 * of its caller.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {AgreementRow} from '../../common/agreement/AgreementRow';
import {look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {UIPopup} from '../../widget/UIPopup';

/**
 * `onClick` runs only once the terms are ticked. The dialog does not call `onClose` after it, so a
 * caller who wants it gone then has to remove it himself.
 */
interface SelectCopaLoadDialogProps {
  /** The carrier unloads at his own risk. */
  onClick: () => void;
  onClose: () => void;
}

/**
 * Opening the terms does not tick the box; only `onCheck` changes the consent.
 */
const openDisclaimer = () => RouterUtils.skipRouter(RouterUrl.WebRiskActivity, {type: '2'});

/** The shipper cannot pay: the carrier has him helped, or unloads on record. */
export const SelectCopaLoadDialog = ({onClick, onClose}: SelectCopaLoadDialogProps) => {
  // Starts unticked whenever the dialog is mounted, so consent is not carried over from an earlier
  // one. A press without it shows a toast and leaves the dialog open.
  const [isAgreed, setAgreed] = useState(false);
  return (
    <UIPopup
      banner={<UIImage source="imagebalance" style={styles.balance} />}
      title="当前货主运费余额不足！"
      onClose={onClose}
    >
      <View style={styles.content}>
        <Text style={look.label}>可解决方法如下：</Text>
        <View style={styles.way}>
          <UIImage source="icon_customer_service" style={styles.icon} />
          <Text style={[look.text, styles.text]}>
            如需正常卸货，请您联系在线客服，协助完成卸货。
            <Text accessibilityRole="link" style={look.link} onPress={Method.openLineServer}>
              {'在线客服 >>'}
            </Text>
          </Text>
        </View>
        <View style={styles.way}>
          <UIImage source="icon_risk" style={styles.icon} />
          <Text style={[look.text, styles.text]}>如您已知晓相关风险并坚持卸货，请选择备案卸货。</Text>
        </View>
      </View>
      <AgreementRow
        checked={isAgreed}
        links={[{title: '《平台免责条例》', open: openDisclaimer}]}
        style={styles.consent}
        words="同意"
        onCheck={setAgreed}
      />
      <UIButton
        style={styles.button}
        text="备案卸货"
        onPress={() => (isAgreed ? onClick() : Method.showToast('请勾选同意平台免责条例'))}
      />
    </UIPopup>
  );
};

/**
 * In a `way` the icon keeps its 20 points and `flex: 1` gives the text the rest of the row, so
 * long text wraps beside the icon.
 */
const styles = StyleSheet.create({
  // At the free end of the head.
  balance: {position: 'absolute', top: 11, right: 14, width: 24, height: 24},
  content: {gap: 12, padding: 14},
  way: {flexDirection: 'row', gap: 8},
  icon: {width: 20, height: 20},
  text: {flex: 1, lineHeight: 20},
  consent: {paddingHorizontal: 14},
  button: {margin: 14},
});
