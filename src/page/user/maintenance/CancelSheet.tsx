/*
 * Lets the driver pick a reason for cancelling an appointment and sends the cancellation. The
 * parent opens and closes the sheet through the appointment id, while the chosen reason and the
 * remark live here. Pressing the button checks the remark, closes the sheet, submits, and reports
 * the outcome through the callbacks.
 */
import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {ChoiceSheet} from '../../widget/form/ChoiceSheet';
import {submit} from '../../widget/page/Run';
import {UIButton} from '../../widget/UIButton';
import {AppointmentCancel} from './maintenanceRequests';
import {look} from '../../widget/look';

const OTHER = '其它';

/**
 * The first entry is preselected. OTHER is the one option that gets a text box and requires a
 * remark.
 */
const cancelReasons = [
  '计划有变,不维修了',
  '服务站通知我无法接待',
  '服务站无法派人来维修',
  '服务站沟通态度差',
  OTHER,
];

interface CancelSheetProps {
  page: BaseCommPage;
  /** The appointment to cancel. Without one the sheet is closed, and keeps what the driver chose in it. */
  appointmentId?: string;
  /** The row of the list in which it stands, if any. */
  row?: object;
  onClose: () => void;
  onCancelled: () => void;
  onRefused: (message?: string) => void;
}

/** Asks why an appointment is cancelled, and cancels it. */
export const CancelSheet = ({
  page,
  appointmentId,
  row,
  onClose,
  onCancelled,
  onRefused,
}: CancelSheetProps) => {
  // These hooks must stay above the early return: React needs the same hooks on every render, and
  // this is also how the choice survives while the sheet is closed.
  const [cancelReason, setCancelReason] = useState(cancelReasons[0]);
  const [remark, setRemark] = useState('');
  if (appointmentId === undefined) return null;

  const cancel = async () => {
    // The sheet is still open here, so the driver can add the remark and press again.
    if (cancelReason === OTHER && !remark) {
      page._showMsgDialog('请填写详细原因');
      return;
    }
    // Closing makes the parent withdraw the id, but this closure still holds the one it was
    // rendered with, so the request below names the right appointment.
    onClose();
    const cancellation = new AppointmentCancel({appointmentId, cancelReason, otherCancelReason: remark});
    const done = await submit(page, `cancel appointment ${appointmentId}`, cancellation, {
      refused: reply => onRefused(reply.getMsg()),
      row,
      reload: onCancelled,
    });
    if (done) page._showToast('取消预约成功!');
  };

  return (
    <ChoiceSheet
      staysOpen
      chosen={cancelReason}
      header={
        <Text style={styles.question}>
          <Text style={look.star}>*</Text>取消原因
        </Text>
      }
      options={cancelReasons.map(reason => ({
        value: reason,
        label: reason,
        textBox:
          reason === OTHER
            ? {
                text: remark,
                onChangeText: setRemark,
                placeholder: '请填写详细原因',
                maxLength: 50,
                brackets: true,
              }
            : undefined,
      }))}
      title="取消预约"
      onChoose={setCancelReason}
      onClose={onClose}
    >
      <UIButton style={styles.button} text="取消预约" onPress={cancel} />
    </ChoiceSheet>
  );
};

const styles = StyleSheet.create({
  question: {...look.text, marginHorizontal: 15, marginVertical: 8},
  button: {marginHorizontal: 15, marginTop: 15},
});
