/*
 * Lists the personal cover bought with the story's waybills. A waybill appears if it has an entry
 * in purchases or if its productType contains the person bit; an entry then replaces the usual
 * successful result.
 */
import {paged, type Replies} from '../../reply';
import type {Story} from '../../story/Story';
import {personalCover, protection} from '../../story/protection';

/**
 * Two amounts are repeated under the names this list uses.
 */
const cover = {
  ...personalCover,
  realGuaranteeFee: personalCover.actualPolicyFee,
  maximumCoverageAccidentalDisability: personalCover.accidentalDeathInsuranceAmount,
};

/** How the purchase went, where it was not plain. */
const purchases: Record<string, object> = {
  102506120301553: {status: '5'},
  102506111339405: {...cover, status: '4', policyNo: 'RS2025061107400044'},
  102506050466588: {...cover, status: '2', policyStatus: '2', policyNo: 'RS2025060507400018'},
};

/**
 * Row ids count up from 880120 after filtering, so they depend on the list. Ordinary policy
 * numbers drop the order id's first two characters: 102506111994499 gives RS2506111994499.
 */
export const safetyReplies = (story: Story): Replies => ({
  'ams-app/security/personalSafetyQueryList': body =>
    paged(
      body,
      story.waybills
        .filter(({orderId, productType}) => purchases[orderId] || productType & protection.person)
        .map(({orderId, plateNumber}, index) => ({
          id: 880120 + index,
          orderId,
          plateNumber,
          ...(purchases[orderId] ?? {
            ...cover,
            status: '2',
            policyStatus: '1',
            policyNo: `RS${orderId.slice(2)}`,
          }),
        })),
    ),
});
