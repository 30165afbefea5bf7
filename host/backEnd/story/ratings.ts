import type {Inputs} from '../reply';
import {photo} from './photos';

/** The ratings given so far, as they were sent, by waybill. */
export const newRatings = (): Record<string, Inputs[]> => ({
  '102506050466588': [
    {
      configItemId: '31',
      score: 5,
      comment: '货主提前备好货，到了就装，不用排队',
      evaluationFileList: [{fileUrl: photo('loading-dock')}],
      evaluationTagList: [{tagCode: '3101'}, {tagCode: '3103'}],
    },
    {configItemId: '32', score: 4},
    {configItemId: '33', level: 0, evaluationTagList: [{tagCode: '3302'}]},
  ],
});
