import {useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {useCheck} from '../../widget/form/useCheck';
import {Notice} from '../../widget/Notice';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import type {EGoodInfo} from './EGoodInfo';
import type {GoodsForm} from './GoodsForm';
import {GoodsInfoView, type GoodsInfoViewProps, placeOf} from './GoodsInfoView';
import {firstFault, totalWeight, type Weighing, weighingOf, type WeightFault} from './weights';

/** Checks weights, and keeps what was wrong, so that the goods can show it. */
export const useWeightCheck = (weighing: Weighing) => {
  const [fault, setFault] = useState<WeightFault>();
  /** True, or where the first fault is. */
  const check = (goods: EGoodInfo[]) => {
    const found = firstFault(goods, weighing);
    setFault(found);
    if (found) Method.showToast(found.message);
    return found ? placeOf(found.goods) : true;
  };
  return {fault, check, forgive: () => setFault(undefined)};
};

/** An order whose goods did not come along would be sent without a weight. */
export const areLoaded = (goods: EGoodInfo[]) => {
  if (!goods.length) Method.showToast('未获取到货物信息，请退出后重试');
  return goods.length > 0;
};

interface GoodsListProps extends Pick<GoodsInfoViewProps, 'weighing' | 'editInput'> {
  goods: EGoodInfo[];
  /** Without any the form can't be sent. */
  needed?: boolean;
  /** Adds up several kinds of goods. */
  hasTotal?: boolean;
  /** What stands beside the goods, in place of their name alone. */
  nameOf?: (goods: EGoodInfo) => string;
  onChange?: () => void;
}

/** What was loaded of each kind of goods. */
export const GoodsList = ({
  goods,
  weighing,
  editInput = true,
  needed = editInput,
  hasTotal = false,
  nameOf,
  onChange,
}: GoodsListProps) => {
  const {fault, check, forgive} = useWeightCheck(weighing);
  const [, setTotal] = useState(() => totalWeight(goods));

  useCheck((form: GoodsForm) => {
    form.goodInfos = goods.map(each => each.copy());
    form.uploadGrossAndTare = weighing.grossAndTare;
    if (needed && !areLoaded(goods)) return false;
    return editInput ? check(goods) : true;
  });

  const isSeveral = goods.length > 1;
  return (
    <>
      {hasTotal && isSeveral && (
        <FormRow label="合计实际发货吨位">
          <FormValue icon={null} value={totalWeight(goods) + goods[0].getUnitTxt()} />
        </FormRow>
      )}
      {goods.map((detail, index) => (
        <GoodsInfoView
          key={detail.cargoId || index}
          detail={detail}
          editInput={editInput}
          fault={fault}
          indexCode={isSeveral ? String(index + 1) : ''}
          name={nameOf?.(detail)}
          weighing={weighing}
          onTextChangedListener={() => {
            setTotal(totalWeight(goods));
            forgive();
            onChange?.();
          }}
        />
      ))}
    </>
  );
};

interface ShipmentsGoodsViewProps {
  shipmentsEGoodInfo: ShipmentsEGoodInfoRsp;
  /** 2: the order has been shipped, and its weights stand. */
  sceneAdvance?: number;
}

/** The goods of an order, weighed as it says. */
export const ShipmentsGoodsView = ({
  shipmentsEGoodInfo: order,
  sceneAdvance = 0,
}: ShipmentsGoodsViewProps) => {
  const {rootArray: goods, deliverWeight} = order;
  const weighing = weighingOf(order);
  const editInput = sceneAdvance !== 2 && order.LTCantUpdate !== '1';
  return (
    <>
      {weighing.grossAndTare && <Notice text={CHECK_WEIGHTS} />}
      <GoodsList
        hasTotal
        editInput={editInput}
        goods={goods}
        needed={sceneAdvance !== 2}
        weighing={weighing}
      />
      {!editInput && !goods[0]?.beforeDeliverCargoWeight && (
        <FormRow label={LanguageType.getTxt('实际发货总吨位')}>
          <FormValue icon={null} value={`${deliverWeight} ${goods.length ? goods[0].getUnitTxt() : '吨'}`} />
        </FormRow>
      )}
    </>
  );
};

/** For the correction of a shipment: there every weight can be put right. */
export const ShipmentsEditGoodsView = ({
  shipmentsEGoodInfo: order,
}: Pick<ShipmentsGoodsViewProps, 'shipmentsEGoodInfo'>) => {
  const weighing = weighingOf(order);
  return (
    <>
      {weighing.grossAndTare && <Notice text={CHECK_WEIGHTS} />}
      <GoodsList goods={order.rootArray} weighing={weighing} />
    </>
  );
};

export const CHECK_WEIGHTS =
  '毛皮净务必准确填写！填写错误将人工改错流程繁琐、耗时极长，请务必仔细核对后再提交！';
