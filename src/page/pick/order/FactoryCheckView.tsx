import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {AgreementRow} from '../../common/agreement/AgreementRow';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {useAnswer} from '../../widget/page/useAnswer';
import {useCheck, useForm} from '../form/FormContext';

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
  const notice = useAnswer(new ReqQueryEntryIndustryNotice({orderId}));
  const isDue = notice?.showEntryIndustryNoticeFlag === '1';

  useCheck('entryNotice', () => {
    if (isDue && !isRead) Method.showToast(`请勾选并阅读《${notice.noticeName}》`);
    return !isDue || isRead;
  });

  if (!isDue) return null;
  const read = () => {
    void OrderPickReactExtension.showFactoryInformDialog(notice).then(
      () => setRead(true),
      () => {},
    );
  };
  return (
    <AgreementRow
      bubble={false}
      checked={isRead}
      links={[{title: `《${notice.noticeName}》`, open: read}]}
      style={styles.row}
      onCheck={setRead}
    />
  );
};

const styles = StyleSheet.create({
  row: {paddingHorizontal: 14, paddingVertical: 8},
});
