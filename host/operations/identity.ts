/*
 * Stands in for face recognition and the reading of identity cards: each opens a screen on which a
 * person picks the outcome, and the answer carries the result as JSON text.
 */
import type {HostApp} from '../HostApp';
import {idCards} from '../backEnd/story/people';

export const identity = (host: HostApp) => ({
  startFaceRecognition: (order: string) => {
    // Only orderNo is kept, and it goes back with success and failure alike.
    const faceInfo = JSON.stringify({orderNo: JSON.parse(order).orderNo});
    return host.ask<string>({
      kind: 'screen',
      title: '人脸识别',
      answers: [
        {label: '识别通过', value: JSON.stringify({code: '200', faceInfo})},
        {label: '识别失败', value: JSON.stringify({code: '500', msg: '人脸识别未通过', faceInfo})},
      ],
    });
  },

  startOcrInfo: (side: string) => {
    const {album} = host.platform;
    // Without a matching photo the first picture of the album is used.
    const picture = (photo: string) => album.find(path => path.endsWith(`${photo}.jpg`)) ?? album[0];
    const name = host.login?.memberName ?? '';
    // Any side other than this one is treated as the front.
    const card =
      side === 'WBOCRSDKTypeBackSide'
        ? {backFullImageSrc: picture('id-card-back'), validDate: '20180412-20380412'}
        : {frontFullImageSrc: picture('id-card'), name, cardNum: idCards[name]};
    return host.ask<string | undefined>({
      kind: 'screen',
      title: '拍摄身份证',
      answers: [{label: '识别成功', value: JSON.stringify(card)}, {label: '识别失败'}],
    });
  },
});
