import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import {WeightIsOutModal} from '../../common/WeightIsOutModal';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave} from '../../widget/page/exchange';
import type {Run} from '../../widget/page/Run';

// How the forms for shipments and receipts end.

/** Tells the user why it was refused, and what he can do about it. */
export type RefusalOf<Form, Page extends BaseCommPage, Data extends object> = (
  run: Run<Form, Page>,
  reply: BaseResponse<Data>,
) => boolean | Promise<boolean>;

/** Answers a refusal by its code, and with its message when the code is none of these. */
export const refuseBy = <Form, Page extends BaseCommPage, Data extends object>(
  run: Run<Form, Page>,
  reply: BaseResponse<Data>,
  refusals: Record<string, RefusalOf<Form, Page, Data>> = {},
) => {
  const refusal = refusals[String(reply.getCode())];
  return refusal ? refusal(run, reply) : run.refuse({msg: reply.getMsg()});
};

/** For a vehicle that carries too much. `what` is overloaded, such as "卸货"; else what the reply says, or the waybill. */
export const overloaded =
  (what?: string) => (run: Run<unknown, BaseCommPage>, reply: BaseResponse<object>) => {
    const record = {...reply.data, resultMsg: reply.getMsg() ?? '', ...(what && {loadUnload: what})};
    return run.refuseView(record.resultMsg, give => <WeightIsOutModal record={record} onClose={give} />);
  };

/** The host goes on with a refused one that has a number: "1" a shipment, "2" a receipt. */
export const tellRefusedToHost = (
  {data}: BaseResponse<{reqNo?: string}>,
  detailId: string | undefined,
  type: '1' | '2',
) => {
  if (data?.reqNo) Method.onBillShipmentsServer(JSON.stringify({reqNo: data.reqNo, detailId, type}));
};

/** For the host's own waybill, which shows the change. */
export const refreshWaybill = () => Method.onNativeToEvent('onRNWaybillDetailRefresh', '', 500);

/** After a success: the user reads the message, and the form closes. */
export const toldAndLeft = <Form, Page extends BaseCommPage>(
  run: Run<Form, Page>,
  msg: string | undefined,
  close: (page: BaseCommPage) => void = leave,
) =>
  run.accept(msg, [
    next => next.ask({msg, canBack: false}),
    ({page}) => {
      close(page);
      return true;
    },
  ]);
