/*
 * Shows the licence picture with its upload slot, and below it the checkbox that permits use of
 * the stored one. It keeps no state of its own: the page decides which url is shown, and each
 * upload, deletion or press on the checkbox goes back to it through the callbacks.
 */
import {type Ref, useContext, useEffect, useEffectEvent} from 'react';
import {StyleSheet, Text} from 'react-native';
import {Method} from '../../../core/Method';
import {CheckMark} from '../../widget/CheckMark';
import {FormPlacesContext} from '../../widget/form/FormPlace';
import {FormRow} from '../../widget/form/FormRow';
import {type SlotHandle, UIImageSingleFileView} from '../../widget/picture/UIImageSingleFileView';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {colour, look} from '../../widget/look';

interface LicenceSectionProps {
  url: string;
  /** The driver's own photo, or '' once he has taken it away. */
  onChange: (url: string) => void;
  /** Whether the picture that is stored for the vehicle may be used. */
  permitted: boolean;
  /**
   * Only a request: the page may decline it, for instance while no vehicle is chosen, and the box
   * then stays as it was.
   */
  onPermit: () => void;
  /**
   * Handed on to the picture view, so that the page can wait for a running upload before it books.
   */
  slot: Ref<SlotHandle>;
}

/** The picture of the driving licence. */
export const LicenceSection = ({url, onChange, permitted, onPermit, slot}: LicenceSectionProps) => {
  const {forgive} = useContext(FormPlacesContext);
  // The stored picture may arrive after it was found missing.
  const takeMarkAway = useEffectEvent(forgive);
  // Runs when the url changes, whichever way the picture came. An empty url leaves the mark alone,
  // because then the picture is indeed missing. The effect event keeps forgive out of the
  // dependencies, so a new function from the context does not run it again.
  useEffect(() => {
    if (url) takeMarkAway();
  }, [url]);
  // The picture goes only after the driver confirms; until then nothing is reported.
  const askToClear = () => Method.showDialog({message: '确定删除图片吗？', okAction: () => onChange('')});
  return (
    <>
      <FormRow label="行驶证照片" required="before">
        {url ? (
          <UITouchableOpacity style={styles.clear} onPress={askToClear}>
            <Text style={[styles.text, styles.clearText]}>清除</Text>
          </UITouchableOpacity>
        ) : (
          <Text style={styles.text}>上传行驶证图片</Text>
        )}
        <UIImageSingleFileView
          defaultValue="base_selector_view_photo"
          imgStyle={styles.picture}
          ref={slot}
          url={url}
          onDelPic={() => onChange('')}
          onPostSuccess={onChange}
        />
      </FormRow>
      <UITouchableOpacity
        accessibilityRole="checkbox"
        accessibilityState={{checked: permitted}}
        style={styles.permission}
        onPress={onPermit}
      >
        <CheckMark checked={permitted} />
        <Text style={styles.text}>授权获取已上传行驶证图片</Text>
      </UITouchableOpacity>
    </>
  );
};

const styles = StyleSheet.create({
  text: look.label,
  clear: {alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 10},
  clearText: {color: colour.action},
  picture: {width: 45, height: 45, marginLeft: 10, marginVertical: 8},
  permission: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 6,
    paddingHorizontal: 14,
    paddingVertical: 12,
    backgroundColor: colour.card,
  },
});
