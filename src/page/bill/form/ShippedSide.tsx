import {type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {FormCard} from '../../shipments/form/FormCard';
import {checkAll, type FormSection} from '../../shipments/form/FormPage';
import {GoodsList} from '../../shipments/goods/ShipmentsGoodsView';
import {sumOf, weighingOf} from '../../shipments/goods/weights';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {CHANGED} from './BillNewGoodsView';
import type {BillUI} from './BillUI';
import type {EBillDetail} from './EBillDetail';
import {ReceiptPhotos, type ReceiptPhotosHandle, type WantedReceiptPhotos} from './ReceiptPhotos';
import {sumText} from './receivedWeights';

export interface ShippedSideHandle extends FormSection<BillUI> {
  openBillPhoto: () => void;
}

export const SHIPPED = '发货信息';

interface ShippedSideProps {
  detail: EBillDetail;
  wanted: WantedReceiptPhotos[];
  /** The row that folds the photos away, and the one that unfolds them. */
  fold: [string, string];
  startsOpen: boolean;
  decimals?: number;
  /** Under the photos, and folded with them. */
  photos?: ReactNode;
  children?: ReactNode;
  ref?: Ref<ShippedSideHandle>;
}

/** What was loaded. Where the carrier may correct it, he does so here. */
export const ShippedSide = ({
  detail,
  wanted,
  fold,
  startsOpen,
  decimals,
  photos,
  children,
  ref,
}: ShippedSideProps) => {
  const {rootArray: goods, deliverWeight, deliverContainerInfo} = detail;
  const mayCorrect = detail.mayCorrectShipment();
  const sum = () => sumText(sumOf(goods, 'beforeDeliverCargoWeight'), decimals);
  const [total, setTotal] = useState(mayCorrect ? sum() : deliverWeight);
  const [isOpen, setOpen] = useState(startsOpen);
  const weights = useRef<FormSection<BillUI>>(null);
  const pictures = useRef<ReceiptPhotosHandle>(null);

  useImperativeHandle(ref, () => ({
    check: form => {
      if (mayCorrect && !goods.length) {
        Method.showToast('未获取到货物信息，请退出后重试');
        return false;
      }
      const outcome = checkAll(form, weights);
      if (outcome !== true) return outcome;
      const shown = checkAll(form, pictures);
      if (shown !== true) setOpen(true);
      return shown;
    },
    openBillPhoto: () => setOpen(true),
  }));

  const isContainerOrder = detail.isContainerOrder();
  return (
    <FormCard place={SHIPPED} title={SHIPPED}>
      <FormRow
        label={LanguageType.getTxt('确认发货总量')}
        note={detail.consignorUpdateDeliverWeightFlag === '1' ? CHANGED : undefined}
        noteStyle={styles.changed}
      >
        <FormValue icon={null} value={total + detail.getCargoCategoryUI()} />
      </FormRow>
      <GoodsList
        // The weight of a container stands.
        editInput={mayCorrect && !isContainerOrder}
        goods={goods}
        nameOf={each =>
          isContainerOrder
            ? `${deliverContainerInfo?.containerName ?? ''}【${each.weight}箱】`
            : each.getTitle()
        }
        ref={weights}
        weighing={{...weighingOf(detail), isAtReceipt: true, decimals}}
        onChange={() => setTotal(sum())}
      />
      <View style={!isOpen && styles.folded}>
        <ReceiptPhotos orderId={detail.orderId} ref={pictures} wanted={wanted} />
        {photos}
      </View>
      {children}
      <UITouchableOpacity style={styles.fold} onPress={() => setOpen(!isOpen)}>
        <Text style={look.link}>{LanguageType.getTxt(fold[isOpen ? 0 : 1])}</Text>
      </UITouchableOpacity>
    </FormCard>
  );
};

const styles = StyleSheet.create({
  changed: {color: colour.waiting},
  // They keep what was added, and are checked all the same.
  folded: {display: 'none'},
  fold: {alignItems: 'center', padding: 12, backgroundColor: colour.card},
});
