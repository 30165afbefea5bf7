import {Constant} from '../../../core/Constant';

export const REJECTED = '3';

/** What the driver reads for the audit state of a claim. */
export const claimStates: Record<string, {text: string; color: string}> = {
  1: {text: '未审核', color: Constant.color_fb6b40},
  2: {text: '审核通过', color: Constant.color_5086fc},
  [REJECTED]: {text: '已驳回', color: Constant.color_ff451c},
};
