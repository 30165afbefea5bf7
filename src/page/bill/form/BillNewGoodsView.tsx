/*
 * Takes the unloaded weights as one of three entries: a weight for each goods, one total, or gross
 * and tare. The weights of single goods live in their `EGoodInfo` records, which the rows change
 * at once; total, gross and tare live in the state here. A changed row leads to `addUp`, which
 * brings the new sum into that state. At the press the function given to `useCheck` looks for a
 * fault first and writes into the `BillUI` only when there is none.
 */
import {useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {dateOf} from '../../../core/utils/DateUtils';
import type {EGoodInfo} from '../../shipments/goods/EGoodInfo';
import {ShipmentTeaveFactoryTimeView} from '../../shipments/form/rows';
import {netWeight} from '../../shipments/goods/EGoodInfo';
import {placeOf, RowHint, WeighbillRow} from '../../shipments/goods/GoodsInfoView';
import {type Weighing, weighingOf} from '../../shipments/goods/weights';
import {useCheck} from '../../widget/form/useCheck';
import {BillNewGoodInfoView} from './BillNewGoodInfoView';
import type {BillUI} from './BillUI';
import type {EBillDetail} from './EBillDetail';
import {useEnteredAnew} from './enterAnew';
import {receivedSum, receivedTotal, sumText, totalFault, weightList} from './receivedWeights';

/** What is typed: the weight of each kind of goods, the whole, or that with and without the load. */
type Entry = 'lines' | 'total' | 'grossAndTare';

const entryOf = (detail: EBillDetail): Entry => {
  // Asked first, so gross and tare win when both switches are "1".
  if (detail.uploadGrossAndTareWeightFlag === '1') return 'grossAndTare';
  return detail.unloadCompulsionWriteGrossTonnageSwitch === '1' ? 'total' : 'lines';
};

interface BillNewGoodsViewProps {
  detail: EBillDetail;
  edit?: boolean;
  entry?: Entry;
  weighing?: Weighing;
  /** What is said when the total is missing. */
  totalMissing?: string;
  /** The goods that name the most for the whole receipt. */
  first?: EGoodInfo;
}

/**
 * These labels are also the places that `findFault` returns. A row shows its error when `refused`
 * equals its label, so both sides must use the same constant.
 */
const TOTAL = '实际卸货总量';
const GROSS = `${TOTAL}(毛重)`;
const TARE = `${TOTAL}(皮重)`;
const NET = `${TOTAL}(净重)`;

const THEORETICAL =
  '本运单为理计运单，承运吨位及结算金额需要进行理计重量核算，实际收货吨位不能为空，请重新输入后再提交';

export const CHANGED_BY_SHIPPER = '货主已修改';

/** What was unloaded. */
export const BillNewGoodsView = ({
  detail,
  edit = detail.mayEdit(),
  entry = entryOf(detail),
  weighing: {showQuantityShippedNumsFlag, calcTypeTxt, decimals} = weighingOf(detail),
  totalMissing = '请输入收货总量',
  first = detail.receiveCargoArray[0],
}: BillNewGoodsViewProps) => {
  const {receiveCargoArray: goods} = detail;
  const isSeveral = goods.length > 1;
  const isTotal = entry === 'total';
  const isWeighbridge = entry === 'grossAndTare';
  const totalLabel = LanguageType.getTxt(TOTAL);

  // Runs once, at the first render; a later change of `detail` does not reach this state. Gross
  // and tare come from the first goods, and only on a weighbridge; otherwise they start as ''.
  const [{total, gross, tare}, setTyped] = useState(() => {
    const weighed: Partial<EGoodInfo> = (isWeighbridge && goods[0]) || {};
    const {beforeReceiveGrossWeight: gross = '', beforeReceiveTareWeight: tare = ''} = weighed;
    const stored = detail.receiveWeight;
    if (!edit) return {total: stored, gross, tare};
    // Only the goods are shown, so nothing but their sum may be sent.
    if (entry === 'lines') return {total: Number(stored) === receivedSum(goods) ? stored : '', gross, tare};
    // On a weighbridge the net weight is worked out, and several goods are added up. For a single
    // goods in total entry this is false, so the stored value stands.
    const made = isWeighbridge ? netWeight(gross, tare) : isSeveral && receivedTotal(goods, decimals);
    // A stored weight above 0 wins over the computed one. With "0" stored and several goods that
    // add up to "30", the total starts as "30"; if nothing could be computed either, "0" stays.
    return {total: (Number(stored) > 0 ? stored : made) || stored, gross, tare};
  });
  /** Where something was wrong last. */
  const [refused, setRefused] = useState<string>();
  // Held in state so that the fallback, the present moment, does not move with each render.
  const [leftAt] = useState(() => dateOf(detail.outStageTime) ?? new Date());

  // Any new value also takes back the last error mark.
  const change = (typed: {total?: string; gross?: string; tare?: string}) => {
    setRefused(undefined);
    setTyped(before => {
      const next = {...before, ...typed};
      // Worked out from the merged values, so typing the gross weight uses the tare typed before.
      // On a weighbridge this net weight replaces any total passed in, also the sum from `addUp`;
      // the passed total stays only when `netWeight` gives null or undefined.
      const net = isWeighbridge ? netWeight(next.gross, next.tare) : undefined;
      return {...next, total: net ?? next.total};
    });
  };
  // The row writes into its record before it calls this, so the sum already holds the new weight.
  // A changed package count does not lead here.
  const addUp = () => change({total: receivedTotal(goods, decimals)});

  useEnteredAnew(() => {
    if (!edit) return;
    // The records lie outside the state, so they are emptied separately. The `change` after it
    // empties the rest and causes the redraw.
    for (const each of goods) each.receive({beforeReceiveCargoWeight: ''});
    change({total: '', gross: '', tare: ''});
  });

  /** What is wrong, and where. Without a message the place itself shows what is missing. */
  const findFault = (weight: string): [place: string, message?: string] | undefined => {
    if (!edit) return undefined;
    if (isWeighbridge) {
      if (!gross) return [GROSS, '请输入收货总量毛重'];
      if (!tare) return [TARE, '请输入收货总量皮重'];
      // Compared as numbers, because as text "9" would count as more than "10". Equal weights are
      // refused too: 20 gross and 20 tare leave no load.
      if (Number(gross) <= Number(tare)) {
        return [GROSS, '货物总量毛重不能小于等于总量皮重，请重新确认！'];
      }
    }
    // With total entry, or a single goods on a weighbridge, no weight is typed per goods, so none
    // can be missing. Several goods on a weighbridge need their own weights besides gross and
    // tare.
    const lines = isTotal || (isWeighbridge && !isSeveral) ? [] : goods;
    const missing = lines.find(each => !each.beforeReceiveCargoWeight);
    if (missing) return [placeOf(missing)];
    if (isTotal && !total) return [totalLabel, totalMissing];
    const fault = totalFault(weight, first);
    // The place depends on the entry: the row of the total, that of the net weight, or '' where no
    // row for the whole is drawn.
    return fault ? [{total: totalLabel, grossAndTare: NET, lines: ''}[entry], fault] : undefined;
  };

  useCheck((form: BillUI) => {
    // An empty total gives way to the sum of the goods, except in total entry, where it stays
    // empty and is reported as missing.
    const weight = total || (isTotal ? '' : sumText(receivedSum(goods), 4));
    const fault = findFault(weight);
    if (fault) {
      const [place, message] = fault;
      setRefused(place);
      if (message) Method.showToast(message);
      return place;
    }
    // For any other source `receiveCargoJsonArray` is left as it was, and only the total and the
    // weighbridge mark are written.
    if (['0', '2'].includes(detail.goodsSource)) {
      const weights = weightList(goods);
      // Every one of several goods needs a weight here, also in total entry, where `findFault`
      // does not look at them. The dialog explains this, and no place is returned.
      const isTheoretical = edit && isSeveral && detail.settleBasisType === '4';
      if (isTheoretical && weights.some(({cargoWeight}) => !cargoWeight)) {
        Method.showDialog({message: THEORETICAL, hideCancel: true, okText: '知道了'});
        return false;
      }
      // A single goods carries the weight of the whole receipt. The fields after the spread
      // replace those from its record, so the order matters. Several goods go as `weightList`
      // gives them.
      form.receiveCargoJsonArray =
        weights.length === 1
          ? [
              {
                ...weights[0],
                cargoWeight: weight,
                beforeReceiveGrossWeight: gross,
                beforeReceiveTareWeight: tare,
              },
            ]
          : weights;
    }
    form.receiveWeight = weight;
    form.uploadGrossAndTare = isWeighbridge;
    return true;
  });

  const unit = detail.getCargoCategoryUI();
  const isChanged = detail.consignorUpdateReceiveWeightFlag === '2';
  const note = LanguageType.getTxt('录入吨位需与卸货磅单一致');
  // Where several goods are weighed one by one, their sum stands.
  const isFixed = isSeveral && receivedSum(goods) > 0;
  // A single goods on a weighbridge gets the net total as `fixedWeight`, which locks its row. With
  // several goods each row keeps its own weight.
  return (
    <>
      {detail.receiveOutStageFlag === '1' && (
        <ShipmentTeaveFactoryTimeView defaultTime={leftAt} editable={edit} />
      )}
      {goods.map((each, index) => (
        <BillNewGoodInfoView
          key={each.cargoId || index}
          decimals={decimals}
          fixedWeight={isWeighbridge && !isSeveral ? total : undefined}
          goods={each}
          indexCode={isSeveral ? String(index + 1) : ''}
          isCounted={edit && showQuantityShippedNumsFlag}
          isRefused={refused !== undefined && !isTotal}
          isWeighed={edit && (isSeveral || !isTotal)}
          required={!isTotal}
          onChange={addUp}
        />
      ))}
      {isWeighbridge && (
        <>
          <WeighbillRow
            error={refused === GROSS}
            isEditable={edit}
            label={GROSS}
            note={note}
            unit={unit}
            value={gross}
            onChangeText={text => change({gross: text})}
          />
          <WeighbillRow
            error={refused === TARE}
            isEditable={edit}
            label={TARE}
            note={note}
            unit={unit}
            value={tare}
            onChangeText={text => change({tare: text})}
          />
          <WeighbillRow
            error={refused === NET}
            isEditable={false}
            label={NET}
            unit={unit}
            value={total}
            onChangeText={() => {}}
          />
        </>
      )}
      {isTotal && (
        <>
          <WeighbillRow
            decimals={decimals}
            error={refused === totalLabel}
            errorText={total ? undefined : '请输入卸货总量'}
            isEditable={edit && !isFixed}
            label={totalLabel}
            note={note}
            unit={unit}
            value={total}
            onChangeText={text => change({total: text})}
          />
          {edit && !isFixed && <RowHint text={calcTypeTxt} />}
        </>
      )}
      {isChanged && entry !== 'lines' && <RowHint text={CHANGED_BY_SHIPPER} />}
    </>
  );
};
