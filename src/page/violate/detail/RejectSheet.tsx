import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {Method} from '../../../core/Method';
import {ButtonRow} from '../../widget/Card';
import {TextBox} from '../../widget/form/TextBox';
import {look} from '../../widget/look';
import {useStanding} from '../../widget/page/useStanding';
import {UIPopup} from '../../widget/UIPopup';

/** Any character but Chinese and Latin text, digits, white space and punctuation marks. */
const forbidden = /[^\u4E00-\u9FA5\s!-~\u3000-\u303F\uFF01-\uFF5E\u2018-\u201F…·—–]/g;

const withoutForbidden = (typed: string) => {
  const taken = typed.replace(forbidden, '');
  if (taken !== typed) Method.showToast('仅支持输入中英文、标点符号、数字');
  return taken;
};

interface RejectSheetProps {
  /** True: the sheet closes. Otherwise what was typed stays. `standing` reads the reason as it stands later. */
  onConfirm: (reason: string, standing: () => unknown) => Promise<boolean>;
  onClose: () => void;
}

/** Asks why an application is refused: the platform judges by it. */
export const RejectSheet = ({onConfirm, onClose}: RejectSheetProps) => {
  const [reason, setReason] = useState('');
  const [error, setError] = useState('');
  const standing = useStanding(reason);
  const confirm = async () => {
    if (!reason.trim()) setError('请输入驳回原因');
    else if (await onConfirm(reason.trim(), standing)) onClose();
  };
  return (
    <UIPopup title="驳回申请" onClose={onClose}>
      <Text style={styles.hint}>
        驳回后平台会介入处理，请填写驳回原因<Text style={styles.marked}>以便平台判责</Text>
      </Text>
      <TextBox
        brackets
        error={error}
        filter={withoutForbidden}
        maxLength={200}
        placeholder="请输入驳回原因（必填）"
        style={styles.box}
        text={reason}
        onChangeText={typed => {
          setReason(typed);
          if (typed.trim()) setError('');
        }}
      />
      <ButtonRow
        actions={[
          {text: '取消', outlined: true, onPress: onClose},
          {text: '确认驳回', onPress: confirm},
        ]}
      />
    </UIPopup>
  );
};

const styles = StyleSheet.create({
  hint: {...look.text, marginHorizontal: 14, marginVertical: 8, lineHeight: 20},
  marked: {color: look.star.color},
  box: {marginHorizontal: 14},
});
