import {LanguageType} from '../../../core/language/LanguageType';
import {BottomButton} from '../../widget/BottomButton';
import {useForm} from '../../pick/form/FormContext';
import {OfferGuaranteeRatioTips} from '../../pick/money/GuaranteeRatioTips';

/** Submits the bid. */
export const BidButton = () => {
  const form = useForm();
  return <BottomButton text={LanguageType.getTxt('提交期望运价')} onPress={() => void form.submit()} />;
};

/** The button of a bid, under what the shipper's guarantee says. */
export const BidFoot = () => (
  <>
    <OfferGuaranteeRatioTips />
    <BidButton />
  </>
);
