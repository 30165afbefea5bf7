import {colour} from '../../widget/look';

export const REJECTED = '3';

/** What the driver reads for the audit state of a claim. */
export const claimStates: Record<string, {text: string; color: string}> = {
  1: {text: '未审核', color: colour.waiting},
  2: {text: '审核通过', color: colour.done},
  [REJECTED]: {text: '已驳回', color: colour.refused},
};
