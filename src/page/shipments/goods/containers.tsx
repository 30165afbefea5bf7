/*
 * Shows a row of containers and a weight for each kind of goods, and a dialog to choose the
 * containers in. What is chosen and typed is written straight into the records of order.rootArray,
 * which the view, its rows and the check share; React state only says which dialog is open and
 * when to draw again. The dialog keeps its own choice until it is confirmed, and only then does
 * the record change. On the press, the check looks through the records and hands copies to the
 * form.
 */
import {useEffect, useEffectEvent, useReducer, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PageList} from '../../../core/http/PageList';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {NumUtil} from '../../../core/utils/NumUtil';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {useCheck} from '../../widget/form/useCheck';
import {colour, look} from '../../widget/look';
import {load} from '../../widget/page/exchange';
import {UIButton} from '../../widget/UIButton';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import type {ShipmentUI} from '../form/ShipmentUI';
import type {AdvanceInfoRsp} from '../prepay/AdvanceInfoRsp';
import type {EContainer, EGoodInfo} from './EGoodInfo';
import {WeighbillRow} from './GoodsInfoView';
import {sumOf} from './weights';

/** The containers of an order. */
class ReqQueryContainerDetailListByOrderId extends service(
  'oms-app/carrier/common/queryContainerDetailListByOrderId',
  {orderId: text, nowPage: 1, pageSize: 100},
  PageList<EContainer>,
) {}

/** What the containers cost. With some prepayments the price is not shown. */
const priceOf = (order: ShipmentsEGoodInfoRsp, {advanceType}: AdvanceInfoRsp) => {
  // Looked at before the freight type: with these two, price and label stay empty whatever the
  // order says.
  if (['3', '4'].includes(advanceType)) return {price: '', label: ''};
  const {freightType, pbCarrierUnitMoney, pbCarrierMoney} = order;
  // '1' takes the price of one container, '0' that of the whole order; with any other value both
  // texts are empty.
  if (freightType === '1') return {price: NumUtil.halfup(Number(pbCarrierUnitMoney)), label: '单箱价'};
  return freightType === '0'
    ? {price: NumUtil.halfup(Number(pbCarrierMoney)), label: '包箱价'}
    : {price: '', label: ''};
};

interface ShipmentsContainerGoodsViewProps {
  shipmentsEGoodInfo: ShipmentsEGoodInfoRsp;
  advanceInfo: AdvanceInfoRsp;
}

/** Which containers of an order were loaded, and what they weigh. */
export const ShipmentsContainerGoodsView = ({
  shipmentsEGoodInfo: order,
  advanceInfo,
}: ShipmentsContainerGoodsViewProps) => {
  // The records are changed in place, which React does not notice; counting up makes it draw them
  // again.
  const [, draw] = useReducer((count: number) => count + 1, 0);
  // The goods whose containers are being chosen; undefined while no dialog is open.
  const [open, setOpen] = useState<EGoodInfo>();
  const {rootArray: goods} = order;
  const {price, label} = priceOf(order, advanceInfo);

  // Besides the check, this names the chosen containers as something that must not change
  // unnoticed after the press. The typed weight is held in the same way by WeighbillRow itself.
  useCheck(
    (form: ShipmentUI) => {
      // Stops at the first goods that lack something, so the user gets one toast at a time, and
      // containers are asked for before the weight. An empty list counts as no choice, since the
      // dialog can be confirmed with nothing chosen.
      for (const {tempContainerSize, beforeDeliverCargoWeight, cargoName} of goods) {
        const fault = !tempContainerSize?.length
          ? '请选择集装箱箱号！'
          : !beforeDeliverCargoWeight && `请输入[${cargoName}]货物重量`;
        if (fault) {
          Method.showToast(fault);
          return false;
        }
      }
      // Typing after the press changes the records on the screen, not these copies. A copy shares
      // its container array with the record, which does no harm because choose puts a new array in
      // place of the old one.
      form.goodInfos = goods.map(each => each.copy());
      return true;
    },
    {holds: () => goods.map(({tempContainerSize}) => tempContainerSize)},
  );

  return (
    <>
      {goods.map(each => (
        <ContainerGoodsInfoView
          key={each.cargoId}
          goodInfo={each}
          price={`${price}元 ${label}`}
          onChange={draw}
          onShowSelectDialog={() => setOpen(each)}
        />
      ))}
      {open && (
        <ShowSelectContainerDialog
          most={Number.parseInt(open.weight, 10)}
          orderId={order.orderId}
          title={`${open.cargoName} ${price}元/箱`}
          unit={open.getCargoCategory()}
          onClickClose={() => setOpen(undefined)}
          onClickOk={containers => {
            // No draw is needed here: closing the dialog changes state, and the row shows the new
            // choice with it.
            open.choose(containers);
            setOpen(undefined);
          }}
        />
      )}
    </>
  );
};

interface ContainerGoodsInfoViewProps {
  goodInfo: EGoodInfo;
  price: string;
  onShowSelectDialog: () => void;
  onChange: () => void;
}

const ContainerGoodsInfoView = ({
  goodInfo,
  price,
  onShowSelectDialog,
  onChange,
}: ContainerGoodsInfoViewProps) => {
  const {cargoName, weight, tempContainerSize: chosen, beforeDeliverCargoWeight} = goodInfo;
  const unit = goodInfo.getCargoCategory();
  // Undefined until a choice was confirmed, and the row then shows no value. Loads of 20.1 and
  // 25.3 give 45.4. The total is only shown: the weight below is typed separately and does not
  // follow it.
  const total = chosen && sumOf(chosen, 'containerUnitWeight');
  return (
    <>
      <FormRow label={cargoName} labelStyle={look.name} note={`${cargoName}*${weight}箱`}>
        <FormValue icon={null} value={price} />
      </FormRow>
      <FormRow label="集装箱箱号" required="after" onPress={onShowSelectDialog}>
        <FormValue value={chosen && `共${chosen.length}箱/${total}${unit}`} />
      </FormRow>
      <WeighbillRow
        isEditable
        label="实际发货吨数"
        unit={unit}
        value={beforeDeliverCargoWeight}
        onChangeText={typed => {
          // Given this field, weigh returns before it works out a net weight, so what was typed
          // stands.
          goodInfo.weigh({beforeDeliverCargoWeight: typed});
          onChange();
        }}
      />
    </>
  );
};

interface ShowSelectContainerDialogProps {
  orderId?: string;
  /** The kind of containers, and what one costs. */
  title: string;
  /** As many as can be chosen. */
  most?: number;
  /** Of their loads. */
  unit: string;
  onClickClose: () => void;
  /**
   * Gets the containers in the order they were tapped; the list may be empty.
   */
  onClickOk: (containers: EContainer[]) => void;
}

/** Has the carrier choose as many containers as there are goods for. */
export const ShowSelectContainerDialog = ({
  orderId,
  title,
  most = Infinity,
  unit,
  onClickClose,
  onClickOk,
}: ShowSelectContainerDialogProps) => {
  // Undefined until the list has come; the dialog draws nothing before that.
  const [containers, setContainers] = useState<EContainer[]>();
  // Starts empty whenever the dialog is mounted, so confirming replaces an earlier choice and does
  // not add to it.
  const [chosen, setChosen] = useState<EContainer[]>([]);

  // After a failure, which the user knows of, the next tap asks again.
  const show = useEffectEvent((page?: PageList<EContainer>) => {
    // A failed request and an empty list end alike: the dialog closes without having been seen.
    const found = page?.rootArray ?? [];
    if (found.length) setContainers(found);
    else onClickClose();
  });
  // Asks again only for another order. The callbacks are new functions at each drawing of the
  // parent; as show is an effect event, they need not be listed and cause no further request.
  useEffect(() => {
    load(undefined, new ReqQueryContainerDetailListByOrderId({orderId}), {refused: 'toast'}).then(page =>
      show(page),
    );
  }, [orderId]);

  const turn = (container: EContainer) => {
    // If leaving out this number shortens the list, the container was chosen and the tap takes it
    // back. This is tried before the limit, so that with 2 of 2 chosen one can still be exchanged.
    const others = chosen.filter(({containerNo}) => containerNo !== container.containerNo);
    if (others.length < chosen.length) setChosen(others);
    else if (chosen.length >= most) Method.showToast(`最多只能选择${most}箱`);
    else setChosen([...chosen, container]);
  };
  if (!containers) return null;
  return (
    <UIPopup title="选择集装箱号" onClose={onClickClose}>
      <Text style={[look.label, styles.head]}>{title}</Text>
      <View style={styles.grid}>
        {containers.map(container => {
          // Compares the objects themselves, which works because chosen holds the very records of
          // the loaded list.
          const isChosen = chosen.includes(container);
          return (
            <UITouchableOpacity
              key={container.containerNo}
              accessibilityRole="checkbox"
              accessibilityState={{checked: isChosen}}
              style={[styles.tile, isChosen && styles.chosen]}
              onPress={() => turn(container)}
            >
              <Text style={[look.text, isChosen && styles.chosenText]}>{container.containerNo}</Text>
              <Text style={look.hint}>{container.containerUnitWeight + unit}</Text>
            </UITouchableOpacity>
          );
        })}
      </View>
      <UIButton style={styles.ok} text="确定" onPress={() => onClickOk(chosen)} />
    </UIPopup>
  );
};

/**
 * Two tiles of 47% fit side by side with the gap; a single one in the last row grows to the full
 * width.
 */
const styles = StyleSheet.create({
  head: {paddingHorizontal: 14},
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 14},
  tile: {flexBasis: '47%', flexGrow: 1, alignItems: 'center', gap: 4, ...look.box},
  chosen: {backgroundColor: colour.chosen},
  chosenText: {color: colour.action},
  ok: {marginHorizontal: 14},
});
