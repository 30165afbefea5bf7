import {LanguageType} from '../../../core/language/LanguageType';
import {UISteps} from '../../widget/UISteps';

const STAGES = ['确认发货', '确认卸货', '货主回单确认', '结算回款'];

/** The stages of an order from the pick or offer on. */
export const OrderSteps = ({done, waitingFor}: {done: string; waitingFor: string}) => (
  <UISteps
    dataList={[
      {title: done, complete: true, first: true, showTip: true, bubble: LanguageType.getTxt(waitingFor)},
      ...STAGES.map((title, place) => ({title, last: place === STAGES.length - 1})),
    ]}
  />
);
