/*
 * Shows sample pictures of an over-limit pass beside the carrier's own.
 */
import type {Replies} from '../../reply';
import {photo} from '../../story/photos';

export const overLimitPassReplies = (): Replies => {
  let own = [photo('over-limit-pass')];
  return {
    'oms-app/order/deliver/queryOverWeightOrderPageData': () => ({
      appShowPicUrlList: [
        {overlimitPicUrl: photo('over-limit-pass'), operationType: '0'},
        {overlimitPicUrl: photo('cargo'), operationType: '1'},
      ],
      carrierPicUrlList: own.map(overlimitPicUrl => ({overlimitPicUrl})),
    }),
    'oms-app/order/deliver/saveOverWeightPicture': ({picUrlList}) => {
      // The sent list replaces the old one, so pictures that are to stay must be sent again. Its
      // entries are plain urls, which the query wraps in objects.
      own = picUrlList;
      return {resultMsg: '上传成功'};
    },
  };
};
