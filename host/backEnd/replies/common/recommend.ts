/*
 * Offers the same paged recommendations under four paths, drawn from the story's orders of the
 * suggested kinds.
 */
import {paged, type Inputs, type Replies} from '../../reply';
import type {Story} from '../../story/Story';
import {newSources, type SourceKind} from '../../story/sources';

const suggested: SourceKind[] = ['perTon', 'perVehicle', 'batch', 'offer'];

/**
 * Copies the orders, so stamping nowTime, in milliseconds as a string, leaves the stored ones
 * unchanged. Without an argument a fresh set of sources is built.
 */
export const recommendedSources = (sources = newSources()) =>
  sources
    .filter(({kind}) => suggested.includes(kind))
    .map(source => ({...source, nowTime: String(Date.now())}));

export const recommendReplies = (story: Story): Replies => {
  // Filters at request time, so changes to story.sources show on the next page load.
  const page = (body: Inputs) => paged(body, recommendedSources(story.sources));
  return {
    'oms-app/carrier/common/queryFlyingOrderControl': {flyingOrderState: '0'},
    // After a pick, after a receipt, the exclusive recommendations, and the loads of a round trip.
    'oms-app/order/source/queryBackGoodsOrderList': page,
    'oms-app/order/source/queryCarrierRecommendOrder': page,
    'oms-app/order/source/queryOrderSourceOfExclusive': page,
    'oms-app/order/source/queryCorvelReturnOrderSource': page,
  };
};
