import {useState} from 'react';
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {Method} from '../../../core/Method';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {colour} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {Inputer, ReportedInputer} from './Inputer';
import {Main} from './Main';
import {goReport} from './reportStatus';

export interface CallPhoneModalProps {
  /** Gets the number from which the user calls. */
  onConfirm: (mobile: string) => void;
  onCancel: () => void;
  /** The user can't name another one than that of his login. */
  disableEditPhone?: boolean;
  /** The number must be reported to the platform first; he can name another one in any case. */
  isNew?: boolean;
}

/** Asks for the number from which the user calls the other side of an order through a private number. */
export const CallPhoneModal = ({
  onConfirm,
  onCancel,
  disableEditPhone = false,
  isNew = false,
}: CallPhoneModalProps) => {
  const [phone, setPhone] = useState(() => Method.getLogin().mobile ?? '');
  const [isTyping, setTyping] = useState(false);
  const report = (mobile: string) => {
    onCancel();
    void goReport(mobile);
  };
  const steps = {
    main: (
      <Main
        canEdit={isNew || !disableEditPhone}
        isNew={isNew}
        phone={phone}
        onConfirm={() => (phone ? onConfirm(phone) : setTyping(true))}
        onEdit={() => setTyping(true)}
        onGoReport={report}
      />
    ),
    reported: <ReportedInputer onConfirm={onConfirm} onGoReport={report} />,
    plain: (
      <Inputer
        onCancel={() => setTyping(false)}
        onConfirm={typed => {
          setPhone(typed);
          setTyping(false);
        }}
      />
    ),
  };
  return (
    <ModalFrame position="full" onBackdropPress={onCancel} onRequestClose={onCancel}>
      <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.screen}>
        <View style={styles.card}>
          {isTyping ? steps[isNew ? 'reported' : 'plain'] : steps.main}
          <UITouchableOpacity accessibilityLabel="关闭" style={styles.close} onPress={onCancel}>
            <UIImage source="ic_close_new" style={styles.closeIcon} />
          </UITouchableOpacity>
        </View>
      </KeyboardAvoidingView>
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', alignItems: 'center'},
  card: {
    width: gScreen_width * 0.85,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colour.card,
  },
  close: {position: 'absolute', top: 0, right: 0, padding: 12},
  closeIcon: {width: 18, height: 18},
});
