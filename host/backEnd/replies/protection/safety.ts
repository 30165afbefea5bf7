import {paged, type Replies} from '../../reply';
import type {Story} from '../../story/Story';

const cover = {
  realGuaranteeFee: 8,
  accidentalDeathInsuranceAmount: 50,
  maximumCoverageAccidentalDisability: 50,
  accidentalMedicalInsuranceAmount: 5,
};

/** How each purchase went, for the latest waybills. */
const purchases = [
  {status: '2', policyStatus: '1', policyNo: 'RS2025061207400031', ...cover},
  {status: '5'},
  {status: '2', policyStatus: '2', policyNo: 'RS2025061107400018', ...cover, realGuaranteeFee: 6.5},
  {status: '4', policyNo: 'RS2025061007400044', ...cover},
];

export const safetyReplies = (story: Story): Replies => ({
  'ams-app/security/personalSafetyQueryList': body =>
    paged(
      body,
      purchases.map((purchase, index) => {
        const {orderId, plateNumber} = story.waybills[index * 4];
        return {id: 880120 + index, orderId, plateNumber, ...purchase};
      }),
    ),
});
