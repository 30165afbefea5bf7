import type {Replies} from './reply';
import {accountReplies} from './replies/account';
import {activityReplies} from './replies/activity';
import {agreementReplies} from './replies/agreement';
import {antiFraudReplies} from './replies/antiFraud';
import {certificationReplies} from './replies/certification';
import {clockReplies} from './replies/clock';
import {identityReplies} from './replies/identity';
import {maintenanceReplies} from './replies/maintenance';
import {npsReplies} from './replies/nps';
import {pickReplies} from './replies/pick';
import {recommendReplies} from './replies/recommend';
import {stationReplies} from './replies/station';
import {stevedoreReplies} from './replies/stevedore';
import {waybillReplies} from './replies/waybill';

/**
 * The sample replies of all features: a file in `replies/` and its line here for each. They are made afresh whenever
 * the host starts anew, so a file may keep what the app has changed in variables beside its replies.
 */
export const allReplies: (() => Replies)[] = [
  identityReplies,
  antiFraudReplies,
  recommendReplies,
  accountReplies,
  pickReplies,
  waybillReplies,
  agreementReplies,
  activityReplies,
  npsReplies,
  certificationReplies,
  maintenanceReplies,
  clockReplies,
  stevedoreReplies,
  stationReplies,
];
