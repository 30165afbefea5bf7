import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import {type Exchange, load, quiet} from '../../widget/page/exchange';
import type {Reading} from './licence';

/** After this time the host has forgotten to answer: the user enters himself what the picture says. */
export const LONGEST_READING_MS = 15_000;

/**
 * Has a picture read. Undefined: it can't be read. If no answer comes, the picture stays, and the user enters what it says.
 */
export const readingOf = async <Data>(
  request: Exchange<BaseResponse<Data>>,
  read: (data: Data) => Reading,
): Promise<Reading | undefined> => {
  let isLost = false;
  const lost = () => {
    isLost = true;
    Method.showToast('网络异常，未能识别证件，请手动填写');
  };
  const data = await load(undefined, request, {...quiet, lost});
  if (isLost) return {values: {}, unasked: []};
  return data && read(data);
};
