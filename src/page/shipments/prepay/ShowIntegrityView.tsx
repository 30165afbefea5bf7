/*
 * Turns the order's prepayment offer and the state of the switch into the list of agreements shown
 * with a shipment. Where a prepayment is switched on, an extra entry is added whose press reads
 * the current choice, loads the fee for it and keeps the answer in state. That state alone opens
 * the dialog with the terms, and closing the dialog clears it.
 */
import {useState} from 'react';
import type {AgreementViewProps} from '../../common/agreement/AgreementView';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {load} from '../../widget/page/exchange';
import {ShipmentAgreements} from '../form/ShipmentAgreements';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import type {AdvanceInfoRsp} from './AdvanceInfoRsp';
import {type AdvanceServiceMoney, ReqNewAdvanceServiceMoney} from './feeRequests';
import type {PrepaymentHandle} from './ShipmentsTerracePay';
import {TerracePaymentDialog} from './TerracePaymentDialog';

interface ShowIntegrityViewProps extends Pick<AgreementViewProps, 'ref'> {
  isAdvanceButtonOn: boolean;
  shipmentsEGoodInfo: ShipmentsEGoodInfoRsp;
  advanceInfo: AdvanceInfoRsp;
  /** What is chosen of the prepayment, for the fee that the explanation names. */
  getChoice: () => ReturnType<PrepaymentHandle['getChoice']> | undefined;
}

const {SHIP, INSURANCE, FREIGHT, INTEGRITY} = EAgreementType;

/** What a carrier agrees to with his shipment. Those of a protection show once he has chosen it. */
export const ShowIntegrityView = ({
  isAdvanceButtonOn,
  shipmentsEGoodInfo,
  advanceInfo,
  getChoice,
  ...row
}: ShowIntegrityViewProps) => {
  // Doubles as the open flag of the dialog, so each press of the entry loads the fee again instead
  // of reusing an old one.
  const [serviceMoney, setServiceMoney] = useState<AdvanceServiceMoney>();
  const {orderId, detailId, goodsSource} = shipmentsEGoodInfo;
  const isPossible = advanceInfo.isAdvance === '1' && goodsSource === '0';
  const isChosen = isPossible && isAdvanceButtonOn && ['2', '4'].includes(advanceInfo.advanceType);
  // Type "3" adds INTEGRITY whatever the switch says, but without the explanation entry, which
  // needs isChosen.
  const isPrepaid = isChosen || (isPossible && advanceInfo.advanceType === '3');

  const explain = async () => {
    // Read at the press, not at render, so the fee matches what is chosen by then. The empty
    // object keeps the destructuring from throwing when there is no choice yet.
    const {advanceWay, dlOilCardRatio} = getChoice() ?? {};
    const fee = new ReqNewAdvanceServiceMoney({orderId, detailId, advanceWay, dlOilCardRatio});
    setServiceMoney(await load(undefined, fee, {refused: 'toast'}));
  };
  const explanation = {
    contentId: '-0000',
    contentDescAlias: '《预付服务说明》',
    hookShow: true,
    onPress: explain,
  };
  return (
    <>
      <ShipmentAgreements
        extraContentIds={isChosen ? [explanation] : []}
        keys={isPrepaid ? [INTEGRITY, SHIP, INSURANCE, FREIGHT] : [SHIP, INSURANCE, FREIGHT]}
        {...row}
      />
      {serviceMoney && (
        <TerracePaymentDialog
          advanceInfo={advanceInfo}
          serviceMoney={serviceMoney}
          shipmentsEGoodInfo={shipmentsEGoodInfo}
          onClose={() => setServiceMoney(undefined)}
        />
      )}
    </>
  );
};
