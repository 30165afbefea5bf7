/*
 * Shows sample pictures of two kinds of certificate in a dialog. Both exported dialogs hand their
 * own three picture names to `Samples`, which draws the panel; opening and closing is left to the
 * parent through `onClose`.
 */
import {StyleSheet, Text} from 'react-native';
import {look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {UIImage} from '../../widget/picture/UIImage';

interface SamplesProps {
  onClose: () => void;
}

/**
 * Each name is both the image source and the key, so a list must not repeat one.
 */
const Samples = ({pictures, onClose}: SamplesProps & {pictures: string[]}) => (
  <DialogPanel title="示例模板" onClose={onClose}>
    <Text style={styles.hint}>（您可上传任意一种样式）</Text>
    {pictures.map(name => (
      <UIImage key={name} resizeMode="stretch" source={name} style={styles.picture} />
    ))}
  </DialogPanel>
);

/** How a qualification certificate may look. */
export const ExamptImageDialog = ({onClose}: SamplesProps) => (
  <Samples pictures={['congye01', 'congye02', 'congye03']} onClose={onClose} />
);

/** How a road transport certificate may look. */
export const ExamptImageDialogV1 = ({onClose}: SamplesProps) => (
  <Samples pictures={['daolu01', 'daolu02', 'daolu03']} onClose={onClose} />
);

const styles = StyleSheet.create({
  hint: {...look.hint, textAlign: 'center'},
  picture: {width: '100%', height: 160},
});
