/*
 * Starts face and licence recognition with fixed order numbers and nonces, and reports the face
 * check as checkState "1", whatever the request holds.
 */
import type {Replies} from '../../reply';

export const identityReplies = (): Replies => ({
  'mms-app/mms/upgrade/initFaceRecognition': {
    orderNo: 'F20250612083015000417',
    faceId: 'tx01a9d3c8e27b4f',
    nonce: '7Hq2LmZx0PbT',
    version: '1.0.0',
  },
  'mms-app/platform/authentication/initOcr': {
    orderNo: 'OCR20250612083122000093',
    nonce: 'd3Kp9VwQ5sYe',
    version: '1.0.0',
  },
  'mms-app/mms/upgrade/faceRecognitionVerifyV2': {checkState: '1'},
});
