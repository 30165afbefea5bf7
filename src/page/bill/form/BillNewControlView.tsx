/*
 * Draws the card for what was unloaded. Container orders and ordinary goods get different entry
 * sections; the wanted photos, the partner's photos and, when `lossRiseRuleFlag` is "1", the
 * deduction rule follow for both. The view keeps no state of its own: it reads the order record
 * and passes parts of it down.
 */
import {FormCard} from '../../shipments/form/FormCard';
import {BillContainerGoodsView} from './BillContainerGoodsView';
import {BillNewGoodsView} from './BillNewGoodsView';
import {BillRuleView} from './BillRuleView';
import type {EBillDetail} from './EBillDetail';
import {PartnerPhotos, ReceiptPhotos} from './ReceiptPhotos';

/**
 * Serves both as the title of the card and as its `place`.
 */
export const UNLOADED = '卸货信息';

/** What was unloaded, and what proves it. */
export const BillNewControlView = ({detail}: {detail: EBillDetail}) => {
  const {orderId} = detail;
  // True for a flag of '' or "1". The three photo kinds get it from here, while `BillNewGoodsView`
  // asks the record itself through the default of its own `edit`.
  const edit = detail.mayEdit();
  return (
    <FormCard place={UNLOADED} title={UNLOADED}>
      {detail.isContainerOrder() ? (
        <BillContainerGoodsView detail={detail} />
      ) : (
        <BillNewGoodsView detail={detail} />
      )}
      <ReceiptPhotos
        orderId={orderId}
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
