import {useEffect, useRef} from 'react';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {
  type AgreementHandle,
  AgreementView,
  type AgreementViewProps,
} from '../../common/agreement/AgreementView';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {useCheck, useChoice, useForm} from '../form/FormContext';

class OrderConsignorMoneyPlay extends ResultData {
  isConsignorMoneyPlay = '';
}

export class ReqQueryCheckOrderConsignorMoneyPlay extends service(
  'oms-app/carrier/common/queryCheckOrderConsignorMoneyPlay',
  {orderId: text},
  OrderConsignorMoneyPlay,
) {}

interface FormAgreementsProps extends Pick<AgreementViewProps, 'extraContentIds' | 'prePayData'> {
  /** The agreements of the form. Those on a service show only while the user takes it. */
  keys: readonly string[];
}

const {INSURANCE, OIL, PERSONAL, FREIGHT, INTEGRITY, CONSIGNOR} = EAgreementType;
const ON_SERVICES: readonly string[] = [INSURANCE, OIL, PERSONAL, FREIGHT, INTEGRITY];

/** What the user agrees to with the pick or bid. */
export const FormAgreements = ({keys, ...extras}: FormAgreementsProps) => {
  const {orderId} = useForm().record;
  const agreements = useRef<AgreementHandle>(null);
  const services = useChoice('services');
  const [terms, askForTerms] = useNeededAnswer(new ReqQueryCheckOrderConsignorMoneyPlay({orderId}));
  const hasTerms = terms?.isConsignorMoneyPlay === '1';

  useEffect(() => {
    const turn = (node: string, isShown: boolean | undefined) =>
      isShown ? agreements.current?.showKey(node) : agreements.current?.hiddenKey(node);
    for (const node of ON_SERVICES) turn(node, services[node]);
    turn(CONSIGNOR, hasTerms);
  }, [hasTerms, services]);
  useCheck('agreements', async (_pick, run) => {
    const found = await askForTerms(run);
    if (!found) return false;
    // They stand there from now on.
    if (!terms && found.isConsignorMoneyPlay === '1') return run.refuse('协议已更新，请阅读后重新提交');
    return agreements.current?.check() ?? false;
  });

  return <AgreementView keys={keys} orderId={orderId} ref={agreements} style={ROW} {...extras} />;
};

const ROW = {marginHorizontal: 14, marginBottom: 14};
