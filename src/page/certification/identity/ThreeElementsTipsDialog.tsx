import {StyleSheet, Text, View} from 'react-native';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {colour, look} from '../../widget/look';
import {UIButton} from '../../widget/UIButton';
import type {QuserPromote} from './authRequests';

type Way = 'appeal' | 'change';

interface ThreeElementsTipsDialogProps {
  onChoose: (way: Way) => void;
  onClose: () => void;
}

/** The user's phone is registered for somebody else. */
export const ThreeElementsTipsDialog = ({onChoose, onClose}: ThreeElementsTipsDialogProps) => (
  <ModalFrame onRequestClose={onClose}>
    <View style={styles.card}>
      <Text style={[look.name, styles.centred]}>当前账号非本人身份证办理的手机号</Text>
      <Text style={[look.text, styles.centred]}>
        为保障您的账号及后续运输安全，请确保注册手机号是以本人身份证办理
      </Text>
      <View style={styles.buttons}>
        <View style={styles.share}>
          <UIButton outlined text="视频申诉" onPress={() => onChoose('appeal')} />
        </View>
        <View style={styles.share}>
          <UIButton subText="（本人身份证办理）" text="修改手机号" onPress={() => onChoose('change')} />
        </View>
      </View>
    </View>
  </ModalFrame>
);

/** Leads to the host's screen for the way that the user has chosen. */
export const openPhoneScreen = (way: Way, promotion: QuserPromote) => {
  const {threeElementsName, threeElementsIdCardNo, faceReason, riskSubmit} = promotion;
  if (way === 'appeal' && riskSubmit === '1') {
    void RouterUtils.skipRouter(RouterUrl.CommVidioDetailRouter, {
      faceReason,
      FromFrag: '13',
      isLogin: '1',
      idCardNo: threeElementsIdCardNo,
    });
    return;
  }
  const screen =
    way === 'appeal' ? RouterUrl.UserComUsePhoneApplyActivity : RouterUrl.UserChangeSelfPhoneActivity;
  void RouterUtils.skipRouter(screen, {
    threeElementsName,
    threeElementsIdCardNo,
    faceReason,
    riskSubmit,
    userUpdate: '1',
  });
};

const styles = StyleSheet.create({
  card: {width: 310, gap: 14, padding: 14, borderRadius: 8, backgroundColor: colour.card},
  centred: {textAlign: 'center', lineHeight: 22},
  buttons: {flexDirection: 'row', gap: 10},
  share: {flex: 1},
});
