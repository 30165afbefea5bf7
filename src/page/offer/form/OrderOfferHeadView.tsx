import {UserType} from '../../common/login/UserType';
import {Notice} from '../../widget/Notice';
import {useAnswer} from '../../widget/page/useAnswer';
import {useChoice, useForm} from '../../pick/form/FormContext';
import {termOf} from '../../pick/money/EBondMoney';
import {ReqQueryBidAccountRiskNoticeFlag} from './bidRequests';

interface OrderOfferHeadViewProps {
  /** Tells how many have bid. */
  visible?: boolean;
  /** The offline zone has no notice on the risk of an account. */
  isOffline?: boolean;
}

/** What the user should know before he bids. */
export const OrderOfferHeadView = ({visible = false, isOffline = false}: OrderOfferHeadViewProps) => {
  const {orderId, setId} = useForm().record;
  const validity = useChoice('validity');
  const vehicleId = useChoice('vehicle')?.vehicleId;
  const driverUserId = useChoice('driver')?.getCarrierId();
  const term = useChoice('bondMoney', termOf);
  const isKnown = Boolean(vehicleId) && (UserType.isCarrier() || Boolean(driverUserId));
  const risk = useAnswer(
    !isOffline && isKnown && new ReqQueryBidAccountRiskNoticeFlag({orderId, setId, driverUserId, vehicleId}),
  );
  // The user may set his price by the count, so none is shown before it is known.
  const count = validity ? `现在已有${validity.biddingCount || 0}人报价，` : '';
  return (
    <>
      {visible && (
        <Notice
          calm
          closable
          text={`${count}请填写合理报价，这样会提高成交率。报价结束后货主会选取一个最合适的。`}
        />
      )}
      <Notice calm text={term && `此运单预计卸货完成${term}结款`} />
      <Notice text={risk?.noticeFlag === '1' && risk.noticeMsg} />
    </>
  );
};
