/*
 * Fills the shared prepayment dialog with the figures of one order: a freight text, the advance
 * ratio and the service fee, plus two further rules. It holds no state; the caller decides when it
 * is mounted and has to load the fee first.
 */
import {NumUtil} from '../../../core/utils/NumUtil';
import {PrePayDialog} from '../../common/agreement/PrePayDialog';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import type {AdvanceInfoRsp} from './AdvanceInfoRsp';
import type {AdvanceServiceMoney} from './feeRequests';

/**
 * The numbers are part of the text, so a rule put in before these means renumbering them by hand.
 */
const rules = [
  '7.青枫信用分低于450分无法使用预付服务，请保持良好的承运习惯。',
  '8.申请预付时系统同步校验车辆轨迹，若未能获取到车辆轨迹则无法申请使用预付服务。',
];

const priceOf = ({freightType, pbCarrierUnitMoney, pbCarrierMoney}: ShipmentsEGoodInfoRsp) => {
  if (freightType === '1') return `约${NumUtil.round(Number(pbCarrierUnitMoney))}元  单价(不含税)`;
  // Type "1" is priced by unit and "0" for the whole vehicle; another type gives an empty text
  // rather than a wrong price.
  return freightType === '0' ? `约${NumUtil.round(Number(pbCarrierMoney))}元  包车价(不含税)` : '';
};

interface TerracePaymentDialogProps {
  shipmentsEGoodInfo: ShipmentsEGoodInfoRsp;
  advanceInfo: AdvanceInfoRsp;
  serviceMoney: AdvanceServiceMoney;
  onClose: () => void;
}

/** The terms of a prepayment, with what it costs on this order. */
export const TerracePaymentDialog = ({
  shipmentsEGoodInfo,
  advanceInfo,
  serviceMoney,
  onClose,
}: TerracePaymentDialogProps) => (
  <PrePayDialog
    freightText={priceOf(shipmentsEGoodInfo)}
    moreRules={rules}
    prePayData={{preRatio: advanceInfo.advanceRatio, serviceMoney: serviceMoney.realAdvanceServiceMoney}}
    onClose={onClose}
  />
);
