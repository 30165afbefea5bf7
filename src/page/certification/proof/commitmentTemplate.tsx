import {StyleSheet, Text, View} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {ButtonRow} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load, quiet} from '../../widget/page/exchange';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

export class OssTempUrl extends ResultData {
  data = '';
}

/** Where a stored file can be fetched for a while. */
export class ReqGetOssTempUrl extends service(
  'mms-app/system/file/getOssTempUrl',
  {fileName: text},
  OssTempUrl,
) {}

export const templateAddress = async (fileName: string) =>
  (await load(undefined, new ReqGetOssTempUrl({fileName}), quiet))?.data;

export const downloadTemplate = async (fileName: string, known?: string) => {
  const address = known || (await templateAddress(fileName));
  if (address) Method.downFile(address, fileName);
  else Method.showToast('模板获取失败，请重试');
};

interface TemplateDialogProps {
  address: string;
  save: string;
  onSave: () => void;
  close: string;
  onClose: () => void;
}

/** How a commitment letter may look. */
const TemplateDialog = ({address, save, onSave, close, onClose}: TemplateDialogProps) => (
  <ModalFrame onBackdropPress={onClose} onRequestClose={onClose}>
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={look.name}>模板示例图</Text>
        <UITouchableOpacity accessibilityLabel="关闭" hitSlop={12} onPress={onClose}>
          <UIImage source="base_close_x_grey" style={styles.close} />
        </UITouchableOpacity>
      </View>
      <UIImage source={address} style={styles.picture} />
      <ButtonRow
        actions={[
          {text: close, outlined: true, onPress: onClose},
          {text: save, onPress: onSave},
        ]}
      />
    </View>
  </ModalFrame>
);

export const showTemplate = (page: BaseCommPage, template: Omit<TemplateDialogProps, 'onClose'>) =>
  void page.askView(give => <TemplateDialog {...template} onClose={give} />);

const styles = StyleSheet.create({
  card: {width: 320, borderRadius: 8, overflow: 'hidden', backgroundColor: colour.card},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 14},
  close: {width: 15, height: 15},
  picture: {width: '100%', height: 380},
});
