import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface SamplesProps {
  onClose: () => void;
}

const Samples = ({pictures, onClose}: SamplesProps & {pictures: string[]}) => (
  <ModalFrame onBackdropPress={onClose} onRequestClose={onClose}>
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.words}>
          <Text style={look.name}>示例模板</Text>
          <Text style={look.hint}>（您可上传任意一种样式）</Text>
        </Text>
        <UITouchableOpacity accessibilityLabel="关闭" hitSlop={12} onPress={onClose}>
          <UIImage source="erro_x" style={styles.close} />
        </UITouchableOpacity>
      </View>
      <ScrollView>
        {pictures.map(name => (
          <UIImage key={name} resizeMode="stretch" source={name} style={styles.picture} />
        ))}
      </ScrollView>
    </View>
  </ModalFrame>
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
  card: {
    width: gScreen_width * 0.8,
    padding: gScreen_width * 0.025,
    borderRadius: 8,
    backgroundColor: colour.card,
  },
  head: {minHeight: 36, flexDirection: 'row', alignItems: 'center'},
  words: {flex: 1},
  close: {width: 15, height: 15},
  picture: {width: gScreen_width * 0.75, height: 160, marginTop: 8},
});
