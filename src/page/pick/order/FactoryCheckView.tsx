/*
 * Asks the server whether the order comes with a factory notice and, if so, shows a checkbox and a
 * link to the text. The same question is put again by the check that it registers as
 * 'entryNotice', so a press is judged by that answer and not by what happens to be on the screen.
 * The tick lives only in this component.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {UICheckBox} from '../../widget/form/UICheckBox';
import {look} from '../../widget/look';
import {useFallback} from '../../widget/page/useFallback';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {usePickCheck, useForm} from '../form/FormContext';

class EntryIndustryNotice extends ResultData {
  showEntryIndustryNoticeFlag = '';
  noticeName = '';
}

class ReqQueryEntryIndustryNotice extends service(
  'oms-app/order/common/queryEntryIndustryNotice',
  {orderId: text},
  EntryIndustryNotice,
) {}

/** Some factories want their rules read before anybody drives there. */
export const FactoryCheckView = () => {
  const {orderId} = useForm().record;
  const [isRead, setRead] = useState(false);
  const [notice, askForNotice] = useNeededAnswer(new ReqQueryEntryIndustryNotice({orderId}));
  const orNone = useFallback(new EntryIndustryNotice());
  const isDue = notice?.showEntryIndustryNoticeFlag === '1';

  usePickCheck('entryNotice', async (_pick, run) => {
    const found = await orNone(told => askForNotice(run, told));
    // No answer at all yields false and holds the press up; an answer without a due notice lets it
    // pass.
    if (found?.showEntryIndustryNoticeFlag !== '1') return Boolean(found);
    // The toast names the notice from the answer just found, which may have come after the last
    // render.
    if (!isRead) Method.showToast(`请勾选并阅读《${found.noticeName}》`);
    return isRead;
  });

  // Hides only the row. The check above stays registered, so a press made before the notice has
  // loaded is still held to it.
  if (!isDue) return null;
  const read = () => {
    // The box is ticked once the dialog's promise resolves. A rejection leaves the tick as it was,
    // and the empty handler keeps it from surfacing as an unhandled rejection.
    void OrderPickReactExtension.showFactoryInformDialog(notice).then(
      () => setRead(true),
      () => {},
    );
  };
  return (
    <View style={styles.row}>
      <UICheckBox checked={isRead} label="我已阅读" size={15} textStyle={styles.words} onChange={setRead} />
      <UITouchableOpacity hitSlop={10} onPress={read}>
        <Text style={look.link}>《{notice.noticeName}》</Text>
      </UITouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  // As in the row of the platform's agreements, which follows.
  words: {...look.label, marginLeft: 6},
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14, paddingVertical: 8},
});
