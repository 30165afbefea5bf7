import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';

class Score extends ResultData {
  /** The points that were given. */
  integral = '';
}

/** Points for a pick or an offer. */
export class ReqAddScore extends service(
  'ims-app/integral/obtain',
  {orderId: text, nodeCode: text, ...texts('relationId', 'userType')},
  Score,
) {}

const askCache = (operation: string) =>
  Method.transferNativeMethod('CacheReactNativeExtension', operation, {key: 'integral'});

/** The host keeps a mark for an order that earns points. The first who asks for it takes it away. */
export const takeScoreMark = async () => {
  const answer = await askCache('getNativeCache');
  const mark = typeof answer === 'string' ? SafeJson.parse<{code?: string; data?: unknown}>(answer) : answer;
  const {code, data} = (mark ?? {}) as {code?: string | number; data?: unknown};
  if (String(code) !== '0' || !data) return false;
  await askCache('removeNativeCache');
  return true;
};
