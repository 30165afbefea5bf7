/*
 * Shows the loading side of a receipt form by filling `ShippedSide` from the order record. It
 * hands over the partner's photos, two kinds of wanted photos and, when `showBatchNoFlag` is "1",
 * the loading details as children. One answer from the record decides both whether the section
 * starts open and whether its photos can be edited.
 */
import {ShipmentsLoadingDetailsView} from '../../shipments/loading/ShipmentsLoadingDetailsView';
import type {EBillDetail} from './EBillDetail';
import {PartnerPhotos} from './ReceiptPhotos';
import {ShippedSide} from './ShippedSide';

/** What was loaded, and what proves it. */
export const BillNewControlShipmentsView = ({detail}: {detail: EBillDetail}) => {
  // Only a `deliverUpdateInfoFlag` of "1" gives true. `askFor` empties that flag when the request
  // has no `deliverDataObj`, so it has to run before this is drawn.
  const edit = detail.mayCorrectShipment();
  return (
    <ShippedSide
      detail={detail}
      fold={['收起发货信息', '查看更多发货信息']}
      photos={
        <PartnerPhotos
          manner="发货"
          photos={detail.deliverOpenPlatformPicJsonArr}
          title="系统对接发货单据照片"
        />
      }
      startsOpen={edit}
      wanted={[
        {
          kind: 'shippedDocuments',
          rule: detail.deliverOrderImageUploadRequire,
          photos: detail.deliverImageJsonObjArr,
          isAlwaysShown: true,
          edit,
        },
        {
          kind: 'shippedPeople',
          rule: detail.deliverPeopleVehicleImageUploadRequire,
          photos: detail.deliverOrderImageJsonArr,
          isAlwaysShown: detail.deliverOrderImageJsonArr.length > 0,
          edit,
        },
      ]}
    >
      {detail.showBatchNoFlag === '1' && <ShipmentsLoadingDetailsView orderId={detail.orderId} />}
    </ShippedSide>
  );
};
