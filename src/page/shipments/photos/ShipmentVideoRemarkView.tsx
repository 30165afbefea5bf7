/*
 * Lets the carrier add an optional remark and videos to a shipment through a dialog that opens
 * from a form row. The dialog's result stays in local state until the form is checked; only then
 * does it go into the form. `RemarkCard` fills the row with what the order has stored.
 */
import {useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {useCheck} from '../../widget/form/useCheck';
import type {PeopleVehicleVideoArr} from '../../widget/video/VideoGroup';
import {FormCard} from '../form/FormCard';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import type {GoodsForm} from '../goods/GoodsForm';
import {ShipmentBillVideoDialog} from './ShipmentBillVideoDialog';

interface ShipmentVideoRemarkViewProps {
  /** What is stored already. */
  deliverVideoArray?: PeopleVehicleVideoArr[];
  remark?: string;
  max?: number;
}

/**
 * Shows the toast itself, so a caller needs only the result. An undefined remark counts as empty
 * and is not refused for being absent.
 */
export const isPlainRemark = (remark = '') => {
  const isPlain = !TextUtils.containsEmoji(remark);
  if (!isPlain) Method.showToast('备注信息不能输入表情等特殊符号！');
  return isPlain;
};

/** The row for a remark and for videos that prove it. */
export const ShipmentVideoRemarkView = ({
  deliverVideoArray = [],
  remark,
  max = 3,
}: ShipmentVideoRemarkViewProps) => {
  const [isOpen, setOpen] = useState(false);
  // The props count only at the first render; stored values that arrive later do not replace what
  // is held here.
  const [given, setGiven] = useState({remark, videos: deliverVideoArray});

  useCheck(
    (form: GoodsForm) => {
      // Both fields are written before the remark is tested, so the form holds them even when the
      // check fails.
      form.remark = given.remark;
      form.remarkVideos = given.videos;
      return isPlainRemark(given.remark);
    },
    {holds: () => given},
  );

  return (
    <>
      <FormRow label={LanguageType.getTxt('备注(选填)')} onPress={() => setOpen(true)}>
        <FormValue placeholder={LanguageType.getTxt('文字或视频佐证说明')} />
      </FormRow>
      {isOpen && (
        <ShipmentBillVideoDialog
          data={given.videos}
          max={max}
          remark={given.remark}
          onCallback={(text, videos) => {
            setOpen(false);
            setGiven({remark: text, videos});
          }}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
};

/** The remark on a shipment. */
export const RemarkCard = ({order}: {order: ShipmentsEGoodInfoRsp}) => (
  <FormCard place="remark">
    <ShipmentVideoRemarkView
      deliverVideoArray={order.deliverVideoJsonArr}
      remark={order.carrierDeliverRemark}
    />
  </FormCard>
);
