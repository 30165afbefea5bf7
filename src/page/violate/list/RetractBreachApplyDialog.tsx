import type {ComponentProps} from 'react';
import {RetractSheet} from '../RetractSheet';

/** Any character but punctuation marks, white space, digits, Latin letters and common Chinese characters. */
const special = /[^\p{P}\s\w\u4E00-\u9FA5]|[\u2768-\u2775\u{10000}-\u{10FFFF}]/u;

const containsEmoji = (text: string) => special.test(text);

/** The sheet of the list of one waybill: it takes fewer characters than the others, and says so itself. */
export const RetractBreachApplyDialog = (props: ComponentProps<typeof RetractSheet>) => (
  <RetractSheet asked="请输入取消原因" isForbidden={containsEmoji} {...props} />
);
