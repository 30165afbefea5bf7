import {Platform} from 'react-native';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {ResultData} from '../../../core/http/ResultData';
import {optional, service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {tellLoss} from '../../widget/page/exchange';
import {type Run, submit} from '../../widget/page/Run';

/** What a code is for. */
export const CodePurpose = {device: '13', setPayPassword: '10', resetPayPassword: '5'} as const;

class ReqSendVerifyCode extends service(
  '/mms-app/mms/verifyCode/sendVerifyCode',
  {
    mobile: () => Method.getLogin().mobile ?? '',
    type: '1',
    moduleType: text,
    plateFormType: '1',
    userClientType: () => (Platform.OS === 'ios' ? '2' : '3'),
    imageIdentifyCode: optional(text),
  },
  ResultData,
) {}

interface CodeOrder {
  moduleType: string;
  /** The digits of the picture, when the service has asked for them. */
  imageIdentifyCode?: string;
}

/**
 * Has a code sent to the user's own phone. True: it is on its way. `failed` gets the refusal, or nothing when no answer
 * came, which the user has been told. With a `run` it belongs to the press that needs it: a further press waits for
 * this very code.
 */
export const sendVerifyCode = async (
  order: CodeOrder,
  failed: (reply?: BaseResponse<ResultData>) => void,
  run?: Run,
) => {
  const lost = () => {
    tellLoss();
    failed();
  };
  const request = new ReqSendVerifyCode(order);
  const options = {refused: failed, lost};
  return Boolean(
    await (run ? run.submit(request, options) : submit(undefined, 'verify code', request, options)),
  );
};
