import type {Extension} from './extension';

/** The result of the last face check. */
export const face = (): Extension => ({
  onFaceInfo: () => JSON.stringify({faceInfo: JSON.stringify({orderNo: 'F20250612083015000417'})}),
  initFaceRecognition: () => null,
});
