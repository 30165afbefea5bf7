/*
 * Draws the energy share of an electric vehicle as a row that is already chosen and cannot be
 * changed, so a press does nothing. The label and value come from the card, the agreed rate and
 * the discount from the order.
 */
import {Text} from 'react-native';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {OfferRow} from '../../widget/form/OfferRow';
import {look} from '../../widget/look';
import {PictureTag} from '../../widget/PictureTag';
import {DiscountStrip} from './DiscountStrip';
import type {EOilInfo} from './EOilInfo';
import {FillOilConfigPopover} from './FillOilConfigPopover';
import {type EnergyCard, shareText} from './shareFields';

interface EnergyCardViewProps {
  card: EnergyCard;
  info?: EOilInfo;
  /** What was agreed for it beforehand. */
  rate: string;
}

/**
 * The keys have to match the card's `kind`. An electricity card in ratio mode is labelled "兑换电比例";
 * any other mode ends in "金额".
 */
const names = {electricity: '电', newEnergy: '新能源'};

/** What an electric vehicle gets in place of a part of the freight. The order fixes it. */
export const EnergyCardView = ({card, info, rate}: EnergyCardViewProps) => (
  <OfferRow
    isChosen
    isFixed
    badge={<PictureTag picture="oil_red_bg" text={info?.oilcardCopywritin} />}
    title="优惠加电/新能源"
    onPress={() => {}}
  >
    <Text style={look.hint}>部分运费以电/新能源形式体现，消费时可享受优惠</Text>
    <FormRow
      label={`兑换${names[card.kind]}${card.mode === 'ratio' ? '比例' : '金额'}`}
      style={{paddingHorizontal: 0}}
    >
      <FillOilConfigPopover rate={rate} />
      <FormValue icon={null} placeholder="" value={shareText(card)} />
    </FormRow>
    <DiscountStrip info={info} />
  </OfferRow>
);
