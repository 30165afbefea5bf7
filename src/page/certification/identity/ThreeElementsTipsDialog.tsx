/*
 * Asks a user which of two ways he takes and, in a separate function, opens the host's screen for
 * that way. The dialog goes nowhere by itself: it reports 'appeal' or 'change' through onChoose,
 * and whoever shows it passes that answer on to openPhoneScreen together with the promotion, whose
 * name, ID number and reason fill the screen's parameters.
 */
import {StyleSheet, Text} from 'react-native';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {UIImage} from '../../widget/picture/UIImage';
import type {QuserPromote} from './authRequests';

type Way = 'appeal' | 'change';

interface ThreeElementsTipsDialogProps {
  onChoose: (way: Way) => void;
  onClose: () => void;
}

/** The user's phone is registered for somebody else. */
export const ThreeElementsTipsDialog = ({onChoose, onClose}: ThreeElementsTipsDialogProps) => (
  <DialogPanel
    actions={[
      {text: '视频申诉', outlined: true, onPress: () => onChoose('appeal')},
      {
        text: '修改手机号',
        subText: '（本人身份证办理）',
        subFontSize: 12,
        onPress: () => onChoose('change'),
      },
    ]}
    ground="img_three_elements_dialog_bg"
    title="当前账号非本人身份证办理的手机号"
    onBack={onClose}
    onClose={onClose}
  >
    <Text style={styles.text}>为保障您的账号及后续运输安全，请确保注册手机号是以本人身份证办理</Text>
    <UIImage source="img_change_phone_tips" style={styles.tip} />
  </DialogPanel>
);

/** Leads to the host's screen for the way that the user has chosen. */
export const openPhoneScreen = (way: Way, promotion: QuserPromote) => {
  const {threeElementsName, threeElementsIdCardNo, faceReason, riskSubmit} = promotion;
  // An appeal counts as already sent only when riskSubmit is exactly '1'; with '0' or an empty
  // string the application screen below opens instead. 'change' skips this test, so riskSubmit
  // does not alter its screen.
  if (way === 'appeal' && riskSubmit === '1') {
    void RouterUtils.skipRouter(RouterUrl.CommVidioDetailRouter, {
      faceReason,
      FromFrag: '13',
      isLogin: '1',
      idCardNo: threeElementsIdCardNo,
    });
    // Without this return the application screen would open on top of the video screen.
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
  text: {...look.text, textAlign: 'center', lineHeight: 22},
  tip: {width: 120, height: 24},
});
