import type {Replies} from './reply';
import type {Story} from './story/Story';
import {accountReplies} from './replies/common/account';
import {activityReplies} from './replies/common/activity';
import {agreementReplies} from './replies/common/agreement';
import {antiFraudReplies} from './replies/common/antiFraud';
import {identityCheckReplies} from './replies/certification/identity';
import {licenceListReplies} from './replies/certification/lists';
import {paperReplies} from './replies/certification/papers';
import {breachReplies} from './replies/violate/breaches';
import {driverReplies} from './replies/driver/drivers';
import {deliverReplies} from './replies/shipments/deliver';
import {prepayReplies} from './replies/shipments/prepay';
import {shipmentPaperReplies} from './replies/shipments/papers';
import {billPaperReplies} from './replies/bill/papers';
import {receiveReplies} from './replies/bill/receive';
import {clockReplies} from './replies/user/clock';
import {identityReplies} from './replies/common/identity';
import {maintenanceReplies} from './replies/user/maintenance';
import {npsReplies} from './replies/common/nps';
import {incomeBillReplies} from './replies/capacity/bills';
import {contractReplies} from './replies/capacity/contracts';
import {dispatchReplies} from './replies/capacity/dispatch';
import {examinationReplies} from './replies/capacity/examination';
import {bidReplies} from './replies/offer/bid';
import {tmsReplies} from './replies/offer/tms';
import {carpoolReplies} from './replies/offer/carpool';
import {appealReplies} from './replies/offer/appeal';
import {offlineReplies} from './replies/offer/offline';
import {delistReplies} from './replies/pick/delist';
import {energyReplies} from './replies/pick/energy';
import {protectionOfferReplies} from './replies/pick/protections';
import {claimReplies} from './replies/protection/claims';
import {safetyReplies} from './replies/protection/safety';
import {pickCheckReplies} from './replies/pick/checks';
import {pickFormReplies} from './replies/pick/form';
import {pickReplies} from './replies/common/pick';
import {recommendReplies} from './replies/common/recommend';
import {listeningReplies} from './replies/source/listening';
import {overLimitPassReplies} from './replies/source/overLimitPass';
import {parkReplies} from './replies/source/park';
import {reservationReplies} from './replies/source/reservation';
import {pickSettingReplies} from './replies/source/pickSettings';
import {stationReplies} from './replies/user/station';
import {stevedoreReplies} from './replies/user/stevedore';
import {billReplies} from './replies/wallet/bills';
import {depositReplies} from './replies/wallet/deposits';
import {earnestReplies} from './replies/wallet/earnest';
import {ledgerReplies} from './replies/wallet/ledger';
import {waybillReplies} from './replies/common/waybill';
import {feedbackReplies} from './replies/user/feedback';
import {privatePhoneReplies} from './replies/user/privatePhones';
import {platformActivityReplies} from './replies/user/activities';
import {friendReplies} from './replies/user/friends';
import {oilRatingReplies} from './replies/user/oilRating';
import {waybillRatingReplies} from './replies/user/waybillRating';
import {walletAccountReplies} from './replies/wallet/account';
import {walletCardReplies} from './replies/wallet/cards';

/**
 * The sample replies of all features: a file in `replies/` and its line here for each. They are made afresh whenever the
 * host starts anew. What other features show, too, they take from the story and change there; a file may keep the rest in
 * variables beside its replies.
 */
export const allReplies: ((story: Story) => Replies)[] = [
  identityReplies,
  antiFraudReplies,
  recommendReplies,
  accountReplies,
  pickReplies,
  pickFormReplies,
  pickCheckReplies,
  delistReplies,
  bidReplies,
  tmsReplies,
  carpoolReplies,
  offlineReplies,
  appealReplies,
  energyReplies,
  protectionOfferReplies,
  waybillReplies,
  agreementReplies,
  activityReplies,
  npsReplies,
  paperReplies,
  licenceListReplies,
  identityCheckReplies,
  driverReplies,
  breachReplies,
  claimReplies,
  safetyReplies,
  deliverReplies,
  prepayReplies,
  shipmentPaperReplies,
  receiveReplies,
  billPaperReplies,
  listeningReplies,
  reservationReplies,
  overLimitPassReplies,
  parkReplies,
  pickSettingReplies,
  maintenanceReplies,
  clockReplies,
  stevedoreReplies,
  waybillRatingReplies,
  oilRatingReplies,
  feedbackReplies,
  friendReplies,
  privatePhoneReplies,
  platformActivityReplies,
  stationReplies,
  ledgerReplies,
  billReplies,
  depositReplies,
  walletAccountReplies,
  walletCardReplies,
  contractReplies,
  dispatchReplies,
  incomeBillReplies,
  earnestReplies,
  examinationReplies,
];
