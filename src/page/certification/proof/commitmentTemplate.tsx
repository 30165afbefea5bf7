/*
 * Gets a temporary address for a template file by its name, then downloads the file or shows its
 * picture in a dialog. A caller that already has the address can hand it to the download and spare
 * the request; the dialog has to be given one.
 */
import {StyleSheet} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {load, quiet} from '../../widget/page/exchange';
import {UIImage} from '../../widget/picture/UIImage';

class OssTempUrl extends ResultData {
  data = '';
}

/** Where a stored file can be fetched for a while. */
class ReqGetOssTempUrl extends service('mms-app/system/file/getOssTempUrl', {fileName: text}, OssTempUrl) {}

export const templateAddress = async (fileName: string) =>
  (await load(undefined, new ReqGetOssTempUrl({fileName}), quiet))?.data;

export const downloadTemplate = async (fileName: string, known?: string) => {
  // An empty known address is looked up as well. If that brings nothing either, the user gets a
  // toast.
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
  <DialogPanel
    actions={[
      {text: close, outlined: true, onPress: onClose},
      {text: save, onPress: onSave},
    ]}
    title="模板示例图"
    onClose={onClose}
  >
    <UIImage source={address} style={styles.picture} />
  </DialogPanel>
);

/**
 * The dialog is closed through give, for its outlined button and its own close alike. Saving only
 * calls onSave and leaves it open.
 */
export const showTemplate = (page: BaseCommPage, template: Omit<TemplateDialogProps, 'onClose'>) =>
  void page.askView(give => <TemplateDialog {...template} onClose={give} />);

const styles = StyleSheet.create({picture: {width: '100%', height: 380}});
