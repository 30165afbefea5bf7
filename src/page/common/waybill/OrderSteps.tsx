import {gScreen_width} from '../../../core/device/screen';
import {LanguageType} from '../../../core/language/LanguageType';
import {UISteps} from '../../widget/UISteps';

interface OrderStepsProps {
  /** The stages up to the loading: what goes before it, and how it is called, differs. */
  start: string[];
  /** How many stages are behind the order. */
  done: number;
  /** What it waits for now. */
  waitingFor: string;
  /** How the stage before the payment is called. */
  confirmation?: string;
}

/** How far an order is, up to its payment. */
export const OrderSteps = ({start, done, waitingFor, confirmation = '货主回单确认'}: OrderStepsProps) => {
  const stages = [...start, '确认卸货', confirmation, '结算回款'];
  const latest = {showTip: true, bubble: LanguageType.getTxt(waitingFor)};
  return (
    <UISteps
      dataList={stages.map((title, place) => ({
        title,
        complete: place < done,
        first: place === 0,
        last: place === stages.length - 1,
        itemWidth: (gScreen_width - 80) / stages.length,
        ...(place === done - 1 && latest),
      }))}
    />
  );
};
