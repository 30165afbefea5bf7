import {useRef} from 'react';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {
  type AgreementHandle,
  AgreementView,
  type AgreementViewProps,
} from '../../common/agreement/AgreementView';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {useFallback} from '../../widget/page/useFallback';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {usePickCheck, useChoice, useForm} from '../form/FormContext';

class OrderConsignorMoneyPlay extends ResultData {
  isConsignorMoneyPlay = '';
}

class ReqQueryCheckOrderConsignorMoneyPlay extends service(
  'oms-app/carrier/common/queryCheckOrderConsignorMoneyPlay',
  {orderId: text},
  OrderConsignorMoneyPlay,
) {}

interface FormAgreementsProps extends Pick<AgreementViewProps, 'extraContentIds' | 'prePayData'> {
  /** The agreements of the form. Those on a service show only while the user takes it. */
  keys: readonly string[];
}

const {INTEGRITY, CONSIGNOR} = EAgreementType;

/** Which agreements show, beside those that always do. */
const shownBy = (services: Record<string, boolean>, terms?: OrderConsignorMoneyPlay) => ({
  ...services,
  // As long as it is not known whether there is a prepayment, its terms are there to be read.
  [INTEGRITY]: services[INTEGRITY] ?? true,
  [CONSIGNOR]: terms?.isConsignorMoneyPlay === '1',
});

/** What the user agrees to with the pick or bid. */
export const FormAgreements = ({keys, ...extras}: FormAgreementsProps) => {
  const {choices, record} = useForm();
  const {orderId} = record;
  const agreements = useRef<AgreementHandle>(null);
  const services = useChoice('services');
  const mayHaveTerms = keys.includes(CONSIGNOR);
  const [terms, askForTerms] = useNeededAnswer(
    mayHaveTerms && new ReqQueryCheckOrderConsignorMoneyPlay({orderId}),
  );

  const orNone = useFallback(new OrderConsignorMoneyPlay());

  usePickCheck('agreements', async (_pick, run) => {
    const found = mayHaveTerms ? await orNone(told => askForTerms(run, told)) : undefined;
    if (mayHaveTerms && !found) return false;
    // The press itself may have brought up some of the agreements.
    return agreements.current?.check(shownBy(choices.now.services, found)) ?? false;
  });

  return (
    <AgreementView
      keys={keys}
      orderId={orderId}
      ref={agreements}
      shown={shownBy(services, terms)}
      style={ROW}
      {...extras}
    />
  );
};

const ROW = {marginHorizontal: 14, marginBottom: 14};
