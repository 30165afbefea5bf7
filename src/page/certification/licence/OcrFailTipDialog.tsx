import {StyleSheet, Text} from 'react-native';
import {colour, look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';

interface OcrFailTipDialogProps {
  image: string;
  mainTip: string;
  subTip?: string;
  /** The user may send the picture all the same. */
  showContinue?: boolean;
  onResetUpload: () => void;
  onContinueUpload: () => void;
  /** The back key, or a tap beside it. */
  onCancel?: () => void;
}

/** Has the user take a picture again from which nothing could be read. */
export const OcrFailTipDialog = ({
  image,
  mainTip,
  subTip = '确保四角完整、亮度均匀、照片清晰',
  showContinue = false,
  onResetUpload,
  onContinueUpload,
  onCancel,
}: OcrFailTipDialogProps) => (
  <DialogPanel title={mainTip} onClose={onCancel}>
    <UIImage resizeMode="contain" source={image} style={styles.picture} />
    <Text style={[look.label, styles.centred]}>{subTip}</Text>
    <UIButton text="重新上传证件" width="100%" onPress={onResetUpload} />
    {showContinue && (
      <>
        <UIButton outlined text="我知道了，仍要提交" width="100%" onPress={onContinueUpload} />
        <Text style={[styles.centred, styles.warning]}>
          当前证件信息有误直接提交证件会有审核不通过的风险！
        </Text>
      </>
    )}
  </DialogPanel>
);

const styles = StyleSheet.create({
  picture: {width: '100%', height: 176},
  centred: {textAlign: 'center'},
  warning: {fontSize: 12, color: colour.refused},
});
