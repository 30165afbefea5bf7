import {shortToast} from '../../../core/device/shortToast';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {SupplementOilRate} from './EOilInfo';
import {cardTypeOf} from './shareOffer';

/** What was agreed for the vehicle's energy beforehand. With it, the user cannot choose the ratio. */
export const usePickOfferOil = (rates: SupplementOilRate[] | undefined, fuelType = '') => {
  const agreed = rates?.find(({oilType}) => oilType === cardTypeOf(fuelType));
  return {isAgreed: Boolean(agreed), rate: agreed?.supplementFlag === '1' ? agreed.supplementRate : ''};
};

/** Tells the rate that was agreed. */
export const FillOilConfigPopover = ({rate}: {rate: string}) =>
  ['', '0'].includes(rate) ? null : (
    <UITouchableOpacity
      accessibilityLabel="约定补充配置"
      hitSlop={12}
      onPress={() => shortToast(`含约定补充配置${rate}%`)}
    >
      <UIImage source="quarro_caution" style={ICON} />
    </UITouchableOpacity>
  );

const ICON = {width: 15, height: 15, marginRight: 6, transform: [{rotate: '180deg'}]};
