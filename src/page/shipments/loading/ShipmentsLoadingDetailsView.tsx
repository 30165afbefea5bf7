/*
 * A form row that leads to the layers of an order and holds the form back while they are missing.
 * They come from the stored answer or, once the edit page has handed some back, from `saved`,
 * which wins. Each new list is reported through `onChange`. When the driver only looks, the row
 * opens the other page and the check lets the form pass.
 */
import {useEffect, useState} from 'react';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {useCheck} from '../../widget/form/useCheck';
import {useAnswer} from '../../widget/page/useAnswer';
import {loadStored} from '../form/loadStored';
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
  const request = new ReqQueryOrderBatchNo({orderId});
  const stored = useAnswer(orderId && request, {also: chooseBatchNo});
  const [saved, setSaved] = useState<EOrderBatchNo[]>();
  const layers = saved ?? stored?.rootArray;
  const isAsked = chooseBatchNo === '1';

  useEffect(() => {
    if (layers) onChange?.(layers);
    // oxlint-disable-next-line react/exhaustive-deps -- owners make a new function on each render
  }, [layers]);

  useCheck(async (_form, run) => {
    if (!isAsked) return true;
    // Asks again only if there is no list yet; a loaded empty one is taken as it is. After a
    // failed load `found` is undefined: the form stops, but without the toast, since it is not
    // known that nothing was chosen.
    const found = layers ?? (await loadStored(run.page, request, new RspQueryOrderBatchNo()))?.rootArray;
    if (found && !found.length) Method.showDialogToast('请选择装运明细和装车顺序');
    return Boolean(found?.length);
  });

  // Only an array counts as a result; anything else leaves the former layers in place.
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
