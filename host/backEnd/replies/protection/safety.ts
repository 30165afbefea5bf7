import {paged, type Replies} from '../../reply';
import type {Story} from '../../story/Story';

const cover = {
  realGuaranteeFee: 3,
  accidentalDeathInsuranceAmount: 50,
  maximumCoverageAccidentalDisability: 50,
  accidentalMedicalInsuranceAmount: 5,
};

/** How each purchase went, by the waybill's place among the latest. */
const purchases: [place: number, purchase: object][] = [
  [0, {status: '2', policyStatus: '1', policyNo: 'RS2025061207400031', ...cover}],
  [4, {status: '5'}],
  [10, {status: '4', policyNo: 'RS2025061107400044', ...cover}],
  [16, {status: '2', policyStatus: '2', policyNo: 'RS2025060507400018', ...cover}],
];

export const safetyReplies = (story: Story): Replies => ({
  'ams-app/security/personalSafetyQueryList': body =>
    paged(
      body,
      purchases.map(([place, purchase], index) => {
        const {orderId, plateNumber} = story.waybills[place];
        return {id: 880120 + index, orderId, plateNumber, ...purchase};
      }),
    ),
});
