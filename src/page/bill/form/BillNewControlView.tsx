import {type Ref, useImperativeHandle, useRef} from 'react';
import {FormCard} from '../../shipments/form/FormCard';
import {checkAll, type FormSection} from '../../shipments/form/FormPage';
import {BillContainerGoodsView} from './BillContainerGoodsView';
import {BillNewGoodsView} from './BillNewGoodsView';
import {BillRuleView} from './BillRuleView';
import type {BillUI} from './BillUI';
import type {EBillDetail} from './EBillDetail';
import {PartnerPhotos, ReceiptPhotos, type ReceiptPhotosHandle} from './ReceiptPhotos';

export const UNLOADED = '卸货信息';

interface BillNewControlViewProps {
  detail: EBillDetail;
  ref?: Ref<FormSection<BillUI>>;
}

/** What was unloaded, and what proves it. */
export const BillNewControlView = ({detail, ref}: BillNewControlViewProps) => {
  const goods = useRef<FormSection<BillUI>>(null);
  const photos = useRef<ReceiptPhotosHandle>(null);
  useImperativeHandle(ref, () => ({check: form => checkAll(form, goods, photos)}));

  const {orderId} = detail;
  const edit = detail.mayEdit();
  return (
    <FormCard place={UNLOADED} title={UNLOADED}>
      {detail.isContainerOrder() ? (
        <BillContainerGoodsView detail={detail} ref={goods} />
      ) : (
        <BillNewGoodsView detail={detail} ref={goods} />
      )}
      <ReceiptPhotos
        orderId={orderId}
        ref={photos}
        wanted={[
          {
            kind: 'documents',
            rule: detail.receivePageUploadRequire,
            photos: detail.receiveImageJsonObjArr,
            edit,
          },
          {kind: 'people', rule: detail.peopleVehicleImgObj, photos: detail.receiveOrderImageJsonArr, edit},
          {kind: 'trailer', rule: detail.trailerImageObj, photos: detail.receiveTrailerImageJsonArr, edit},
        ]}
      />
      <PartnerPhotos photos={detail.receiveOpenPlatformPicJsonArr} title="系统对接回单单据照片" />
      {detail.lossRiseRuleFlag === '1' && <BillRuleView orderId={orderId} />}
    </FormCard>
  );
};
