import {useEffect, useRef} from 'react';
import {taps} from '../../../core/usePress';
import {FormCard} from '../../shipments/form/FormCard';
import {useCheck} from '../../widget/form/useCheck';
import {quiet} from '../../widget/page/exchange';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import type {BillUI} from '../form/BillUI';
import {BillReceiptTypeView} from './BillReceiptTypeView';
import {PayTypes, ReqQueryReceivePayTypeShowConfig} from './payRequests';

interface SettlementCardProps {
  orderId?: string;
  /** The number of an order of another system. */
  sourceId?: string;
  /** "1" a receipt, "2" one that was sent back, "3" its correction. */
  scene: '1' | '2' | '3';
  /** The request can make the chosen way that of all later receipts. */
  keepsDefault?: boolean;
  /** A change of this asks again. */
  also?: unknown;
}

const PLACE = '结算方式';
const {PAY_TYPE_HYB} = PayTypes;

/** How the freight is paid, where the platform leaves the choice to the carrier. */
export const SettlementCard = ({orderId, sourceId, scene, keepsDefault, also}: SettlementCardProps) => {
  const request = orderId && new ReqQueryReceivePayTypeShowConfig({orderId, scene});
  const [config, ask] = useNeededAnswer(request, {also, keeps: true});

  /** The settlement that shows, and the last tap before it appeared: at that tap the user had not seen it. */
  const shown = useRef({config, tapBefore: 0});
  useEffect(() => {
    shown.current = {config, tapBefore: taps.latest()};
  }, [config]);

  // The freight must not go where the carrier has not seen it go. Into his ledger it goes without a choice, too.
  useCheck(async (form: BillUI, run) => {
    if (config && taps.latest() > shown.current.tapBefore) return true;
    const found = (await ask(run, quiet)) ?? shown.current.config;
    if (!found?.isShowPayMent()) return true;
    if (found.getDefaultPayType()?.payType !== PAY_TYPE_HYB)
      return (await run.refuseChanged('请确认结算方式后重新提交')) || PLACE;
    form.payType = form.defaultPayType = PAY_TYPE_HYB;
    return true;
  });

  if (!config?.isShowPayMent()) return null;
  return (
    <FormCard place={PLACE}>
      <BillReceiptTypeView
        keepsDefault={keepsDefault}
        orderId={orderId}
        payTypeConfig={config}
        sourceId={sourceId}
      />
    </FormCard>
  );
};
