/*
 * Maps the steps of a bid to the page and table ids they are reported under. Carriers have two
 * sets, chosen by the action in the form's record, and vehicle owners have one.
 */
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {type Usage, usage} from '../../pick/form/usage';

const newBid = usage({
  back: [['OrderCyrOfferPage', 'pick_detail_back']],
  service: [['yjy', 'yjy_kf']],
  pick: [['yjy', 'yjy_tjqwyj']],
  complete: [['OrderCyrOfferPage', 'offer']],
});

const repeatedBid = usage({
  back: [['zcbj', 'zcbj_fh']],
  service: [['zcbj', 'zcbj_kf']],
  pick: [
    ['yjy', 'yjy_tjqwyj'],
    ['zcbj', 'zcbj_tjqwyj'],
  ],
  complete: [['OrderCyrOfferPage', 'offer']],
});

/**
 * A changed bid, `ACTION_OFFER_AGAIN`, does not count as repeated here and is reported with the
 * ids of a new one.
 */
const isRepeated = (action?: string) => action === PickSourceTools.ACTION_OFFER_CANCLE_AGAIN;

/** Under this name the host counts the visits of a carrier. */
export const bidPageId = (action?: string) => (isRepeated(action) ? 'zcbj' : 'yjy');

export const carrierBidUsage: Usage = (action, form) =>
  (isRepeated(form.record.action) ? repeatedBid : newBid)(action, form);

export const ownerBidUsage = usage({
  back: [['OrderBossOfferPage', 'join_detail_back']],
  pick: [['OrderBossOfferPage', 'offer']],
});
