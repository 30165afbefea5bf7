import {DeslistOfferQueryMoneyDialog} from '../money/DeslistOfferQueryMoneyDialog';
import {DeslistOfferQueryMoneyDialogOld} from '../money/DeslistOfferQueryMoneyDialogOld';
import {type EBondMoney, ReqCarrierBondMoney} from '../money/EBondMoney';
import type {Pick, PickRun, PickStep} from './Pick';
import {role} from './role';

/** Shows the user what will be frozen. He may choose a coupon, which is then sent with the pick. */
const seen = async (run: PickRun, due: EBondMoney, withCoupon: boolean) => {
  const {record, payee, pressed, premium} = run.form;
  const answer = await run.askView<{couponId?: string} | 'pays'>(give =>
    due.newModelFlag === '1' ? (
      <DeslistOfferQueryMoneyDialog
        data={due}
        isDriverForEnterprise={Boolean(payee.ownerUserId)}
        onClose={give}
        onNext={() => give({})}
        onPay={() => give('pays')}
      />
    ) : (
      <DeslistOfferQueryMoneyDialogOld
        bondMoney={due}
        uiPickData={record}
        withCoupon={withCoupon}
        onClose={give}
        onNext={couponId => give({couponId})}
      />
    ),
  );
  if (answer === 'pays') pressed.keepAttempt(premium);
  if (!answer || answer === 'pays') return false;
  if (answer.couponId) record.bondMoneyCouponId = answer.couponId;
  // The user may have been away for long, to pay it or to choose a coupon.
  return run.go([role]);
};

/** Whether the user goes on, knowing what will be frozen and what he bears if he breaches. */
export const agreesToFreeze = (run: PickRun, due: EBondMoney, withCoupon: boolean) => {
  if (due.showDialog === '1') return seen(run, due, withCoupon);
  if (due.policyFlag !== '1') return true;
  return run.ask({
    msg: '此运单已购买货物保障服务，如因你的责任导致运单违约，需您承担部分费用，请确认！',
    cancel: '取消',
    ok: '确定',
  });
};

interface EarnestOptions {
  /** Which fields beside order and quantity the service gets. */
  fields?: ('setId' | 'carrierBidingMoney' | 'specialOrderDelistType' | 'driverUserId')[];
  /** Whether the pick or bid can take a coupon along. Where it cannot, none is offered. A premium bid never can. */
  takesCoupon?: (pick: Pick) => boolean;
}

/** The earnest money that the deal freezes. */
export const earnestMoney =
  ({fields = ['setId', 'carrierBidingMoney'], takesCoupon = () => true}: EarnestOptions = {}): PickStep =>
  async run => {
    const {record, driverId: driverUserId, premium} = run.form;
    const {orderId, bacthWeight: heavy} = record;
    const all = {...record, driverUserId};
    const more = Object.fromEntries(fields.map(field => [field, all[field]]));
    const due = await run.load(new ReqCarrierBondMoney({orderId, heavy, ...more}));
    if (!due) return false;
    run.form.bondMoney = due.bondMoney;
    return agreesToFreeze(run, due, !premium && takesCoupon(run.form));
  };
