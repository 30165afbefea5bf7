/*
 * Turns a report status into what the user sees: ways to report the number, a request to wait, or
 * no notice, and a call button that either calls or tells why it doesn't. Both parts get the
 * status from their parent and read it through shared helpers, so with the same status they agree.
 */
import {StyleSheet, Text} from 'react-native';
import {Method} from '../../../core/Method';
import {look} from '../../widget/look';
import {UIButton} from '../../widget/UIButton';
import {getDisabledToast, isCanCall, isNeedReport, isWaiting, WAIT} from './reportStatus';

const REPORT_TIP_PREFIX =
  '为保障您的通话信息安全，请先完成号码信息报备。报备后呼出自动使用隐私号进行通话，双方真实号码将互不泄露。';
const REPORT_TIP_ACTION = '去报备 >';

interface ReportNoticeProps {
  status: number;
  onReport: () => void;
}

/** Why a number can't be called from yet, and what to do about it. */
export const ReportNotice = ({status, onReport}: ReportNoticeProps) => (
  <>
    {isNeedReport(status) && (
      <>
        <Text style={styles.tip}>
          {REPORT_TIP_PREFIX}
          <Text accessibilityRole="link" style={look.link} onPress={onReport}>
            {REPORT_TIP_ACTION}
          </Text>
        </Text>
        <UIButton outlined style={styles.button} text="去报备" onPress={onReport} />
      </>
    )}
    {isWaiting(status) && <Text style={look.text}>{WAIT}</Text>}
  </>
);

const NOT_KNOWN = '暂未查到该号码的报备状态，请稍后重新输入';

interface CallButtonProps {
  status: number;
  /** What is still wrong with the number itself. */
  fault?: string;
  onCall: () => void;
}

export const CallButton = ({status, fault, onCall}: CallButtonProps) => (
  <UIButton
    greyed={!isCanCall(status)}
    style={styles.button}
    text="确认并呼出(衡远安全号加密)"
    onPress={() => {
      // The greyed button still reacts to a press, to give the reason. A fault of the number goes
      // first: with 10 digits the status is unknown too, but the toast asks for 11. The unknown
      // status has '' as its toast, which falls through to NOT_KNOWN.
      if (isCanCall(status)) onCall();
      else Method.showToast(fault || getDisabledToast(status) || NOT_KNOWN);
    }}
  />
);

const styles = StyleSheet.create({
  tip: {...look.text, lineHeight: 20},
  button: {alignSelf: 'stretch'},
});
