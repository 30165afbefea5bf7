/*
 * Shows the calling number with a link to change it, and picks the button by whether the number is
 * new. A new number has its report status looked up, and that status decides between calling,
 * waiting and reporting. A number that is not new skips the lookup and can be confirmed right
 * away.
 */
import {StyleSheet, Text, View} from 'react-native';
import {look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {CallButton, ReportNotice} from './ReportNotice';
import {isCanCall, STATUS_SUCCESS, useReportStatus} from './reportStatus';

interface MainProps {
  phone: string;
  isNew: boolean;
  canEdit: boolean;
  onEdit: () => void;
  onConfirm: () => void;
  onGoReport: (mobile: string) => void;
}

/** Shows the number that the user calls from. */
export const Main = ({phone, isNew, canEdit, onEdit, onConfirm, onGoReport}: MainProps) => {
  // A hook can't be called conditionally, so a number that is not new passes '' and the unknown
  // status that comes back is replaced by success below. A new number stays unknown until the
  // reply, which greys the button; a lookup that fails counts as success.
  const reported = useReportStatus(isNew ? phone : '', STATUS_SUCCESS);
  const status = isNew && phone ? reported : STATUS_SUCCESS;
  return (
    <>
      <UIImage resizeMode="stretch" source="img_consult_dialog_top" style={styles.picture} />
      <View style={styles.content}>
        {!isNew && <Text style={look.text}>请确认本机呼出号码</Text>}
        <Text style={styles.phone}>{phone || '--'}</Text>
        {canEdit && (
          <Text accessibilityRole="link" style={look.link} onPress={onEdit}>
            {isNew ? '请确认是否为当前手机号，不是请修改 >' : '非本机号码请修改 >'}
          </Text>
        )}
        <ReportNotice status={status} onReport={() => onGoReport(phone)} />
        {isNew ? (
          <CallButton status={status} onCall={onConfirm} />
        ) : (
          <UIButton style={styles.button} text="确认并呼出(衡远安全号码加密)" onPress={onConfirm} />
        )}
        {isCanCall(status) && <Text style={look.hint}>为保证服务质量，您的通话可能会被录音</Text>}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  picture: {width: '100%', height: 90},
  content: {alignItems: 'center', gap: 12, padding: 16},
  phone: {...look.heading, fontSize: 26},
  button: {alignSelf: 'stretch'},
});
