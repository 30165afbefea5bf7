/*
 * Answers the steps that prove who the user is. Most replies are constants; reading the card
 * depends on the picture sent, and the two promotion calls change the story through certify. Those
 * are wrapped in functions so that certify runs on a request and not while this table is built.
 */
import type {Replies} from '../../reply';
import {idCards} from '../../story/people';
import type {Story} from '../../story/Story';

/** From an ID card to the examination. */
export const identityCheckReplies = (story: Story): Replies => ({
  'mms-app/member/idCardLicenseOcr': ({idCardFrontLicenseUrl}) => {
    const {memberName = ''} = story.user;
    // A request with the front picture gets name and number; one without it is taken as the other
    // side and gets only the end of validity.
    return idCardFrontLicenseUrl
      ? {userName: memberName, idCardNo: idCards[memberName]}
      : {validityEnd: '2038-04-12'};
  },
  'mms-app/platform/authentication/checkCarrierUserIdCardOccupied': {
    carrierIdCardOccupiedUserInfoResp: {occupiedNum: 0},
  },
  'mms-app/platform/authentication/memberAuthAddIdCard': {},
  'mms-app/platform/authentication/memberUpdateIdCard': {},
  'mms-app/platform/authentication/userPromote': () => story.certify(),
  'mms-app/platform/authentication/userPromoteNew': () => story.certify(),
  'mms-app/mms/upgrade/carrierBossSubmit2Examing': {},
  'mms-app/platform/authentication/faceRecognitionForUpgrade': {},
  'mms-app/platform/authentication/carrierOneClickReplacement': {},
  'mms-app/getBackAccount/faceRecognitionV2': {},
  'mms-app/member/firstUserPromoteTime': {},
  'mms-app/member/queryMemberSilentSignState': {silentSignState: '0'},
  'mms-app/member/eSignAuthentication': {verifyUrl: 'https://verify.carrier.example/mobile'},
  'mms-app/member/queryIsEntrustRegister': {isEntrustRegister: '0'},
  'mms-app/userWithdraw/saveUserWithdrawReason': {},
});
