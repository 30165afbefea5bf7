import {gScreen_width} from '../../../core/device/screen';
import {PaperView, type PaperViewProps} from './PaperView';

const HALF = {width: (gScreen_width - 38) / 2, height: 110};
const WHOLE = {width: gScreen_width * 0.92, height: 165};

/** A licence without an electronic form: one picture takes the whole width, two stand side by side. */
export const ComCertificationUploadImgView = ({slots, ...card}: PaperViewProps) => {
  const size = slots.length > 1 ? HALF : WHOLE;
  return <PaperView {...card} slots={slots.map(slot => ({...slot, imgStyle: [size, slot.imgStyle]}))} />;
};
