import {useState} from 'react';
import {TextUtils} from '../../core/utils/TextUtils';
import {ButtonRow} from '../widget/Card';
import {ChoiceSheet} from '../widget/form/ChoiceSheet';
import {without} from '../widget/form/TextBox';
import {useStanding} from '../widget/page/useStanding';
import {pictures} from '../widget/picture/serverPictures';
import type {Retraction} from './retraction';

const OTHER = 3;
const reasons = [
  {value: 1, label: '正常承运无需取消运单'},
  {value: 2, label: '暂不取消运单'},
  {value: OTHER, label: '其他原因'},
];

interface RetractSheetProps {
  /** True: the application was taken back, and the sheet closes. `standing` reads the reason as it stands later. */
  onConfirm: (reason: Retraction, standing: () => unknown) => Promise<boolean>;
  onClose: () => void;
  /** What the free text is asked for with. */
  asked?: string;
  /** Tells what the free text may not hold, under the box. Otherwise a toast does. */
  isForbidden?: (text: string) => boolean;
}

/** Asks why an application is taken back. What was entered stays until that has succeeded. */
export const RetractSheet = ({onConfirm, onClose, asked = '请填写原因', isForbidden}: RetractSheetProps) => {
  const [retractReasonType, setType] = useState(-1);
  const [reason, setReason] = useState('');
  const [error, setError] = useState('');
  const standing = useStanding([retractReasonType, reason]);
  const isOther = retractReasonType === OTHER;
  const isMissing = isOther && !reason.trim();

  const confirm = async () => {
    const retraction = {retractReasonType, retractReason: isOther ? reason.trim() : undefined};
    if (isMissing) setError(asked);
    else if (await onConfirm(retraction, standing)) onClose();
  };
  const refuseAloud = (typed: string, before: string) => {
    if (!isForbidden?.(typed)) return typed;
    setError('输入内容包含特殊字符,请重新输入');
    return before;
  };

  return (
    <ChoiceSheet
      staysOpen
      chosen={retractReasonType}
      options={reasons.map(option => ({
        ...option,
        textBox:
          option.value === OTHER
            ? {
                text: reason,
                onChangeText: typed => {
                  setReason(typed);
                  if (typed.trim()) setError('');
                },
                placeholder: asked,
                maxLength: 50,
                lines: 3,
                required: true,
                error,
                filter: isForbidden
                  ? refuseAloud
                  : without(TextUtils.containsIllegalCharacters, '不允许输入特殊字符或表情'),
              }
            : undefined,
      }))}
      headPicture={pictures.reasonHead}
      title="请选择取消原因"
      onChoose={type => {
        setType(type);
        setError('');
      }}
      onClose={onClose}
    >
      <ButtonRow
        actions={[
          {text: '取消', outlined: true, onPress: onClose},
          {text: '确认', greyed: isMissing, onPress: confirm},
        ]}
      />
    </ChoiceSheet>
  );
};
