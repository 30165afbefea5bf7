import {useEffect, useState} from 'react';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {useCheck} from '../../widget/form/useCheck';
import {useFallback} from '../../widget/page/useFallback';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {type EOrderBatchNo, ReqQueryOrderBatchNo, RspQueryOrderBatchNo} from './batchRequests';

interface ShipmentsLoadingDetailsViewProps {
  orderId?: string;
  /** "1": the driver says it here; else he only looks. */
  chooseBatchNo?: string;
  onChange?: (layers: EOrderBatchNo[]) => void;
}

/** The row that leads to what lies on which layer of the truck. */
export const ShipmentsLoadingDetailsView = ({
  orderId,
  chooseBatchNo,
  onChange,
}: ShipmentsLoadingDetailsViewProps) => {
  const [stored, ask] = useNeededAnswer(orderId && new ReqQueryOrderBatchNo({orderId}), {
    also: chooseBatchNo,
  });
  const [saved, setSaved] = useState<EOrderBatchNo[]>();
  const layers = saved ?? stored?.rootArray;
  const isAsked = chooseBatchNo === '1';

  useEffect(() => {
    if (layers) onChange?.(layers);
    // oxlint-disable-next-line react/exhaustive-deps -- owners make a new function on each render
  }, [layers]);

  const orNone = useFallback(new RspQueryOrderBatchNo());
  useCheck(async (_form, run) => {
    if (!isAsked) return true;
    const found = layers ? {rootArray: layers} : await orNone(told => ask(run, told));
    if (found && !found.rootArray.length) Method.showDialogToast('请选择装运明细和装车顺序');
    return Boolean(found?.rootArray.length);
  });

  const open = () =>
    openPage(
      isAsked ? 'ShipmentsLoadingDetailsEditPage' : 'ShipmentsLoadingDetailsPage',
      {orderId},
      {callBack: (list: unknown) => Array.isArray(list) && setSaved(list)},
    );
  const invitation = layers?.length ? '调整选择' : '去选择';
  return (
    <FormRow label="选择装运明细和装车顺序" required="after" onPress={open}>
      <FormValue placeholder={isAsked ? invitation : '去查看'} />
    </FormRow>
  );
};
