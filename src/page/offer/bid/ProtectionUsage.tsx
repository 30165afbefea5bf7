/*
 * Sends tracking events through three children that render nothing, one for each protection. Each
 * child watches its own entry in the chosen services of the surrounding form.
 */
import {useEffect} from 'react';
import {onEvent} from '../../../core/tracking/Tracking';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {useChoice, useForm} from '../../pick/form/FormContext';
import {bidPageId} from '../form/usage';

const {INSURANCE, FREIGHT, PERSONAL} = EAgreementType;

/** Counts which protections a carrier takes with his bid or leaves. */
export const ProtectionUsage = () => {
  const pageId = bidPageId(useForm().record.action);
  return (
    <>
      <ChoiceUsage node={INSURANCE} pageId="yjy" tableId="yjy_hwaqbz" />
      <ChoiceUsage node={FREIGHT} pageId="yjy" tableId="yjy_yfbz" />
      <ChoiceUsage
        node={PERSONAL}
        pageId={pageId}
        tableId={pageId === 'zcbj' ? 'zcbj_xzrsaqbz' : 'yjy_rsaqbz'}
      />
    </>
  );
};

const ChoiceUsage = ({node, pageId, tableId}: {node: string; pageId: string; tableId: string}) => {
  const {orderId} = useForm().record;
  const isTaken = useChoice('services', services => services[node]);
  // Runs on mount and again whenever the choice flips. isTaken is not part of the event, but
  // without it among the dependencies a change would send nothing.
  useEffect(() => {
    onEvent({pageId, tableId, requestParam: {orderid: orderId}});
  }, [isTaken, orderId, pageId, tableId]);
  return null;
};
