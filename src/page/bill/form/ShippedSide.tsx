import {type ReactNode, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {FormCard} from '../../shipments/form/FormCard';
import {GoodsList} from '../../shipments/goods/ShipmentsGoodsView';
import {sumOf, type Weighing, weighingOf} from '../../shipments/goods/weights';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {CHANGED_BY_SHIPPER} from './BillNewGoodsView';
import type {EBillDetail} from './EBillDetail';
import {ReceiptPhotos, type WantedReceiptPhotos} from './ReceiptPhotos';
import {sumText} from './receivedWeights';

export const SHIPPED_PLACE = '发货信息';

interface ShippedSideProps {
  detail: EBillDetail;
  wanted: WantedReceiptPhotos[];
  /** The row that folds the photos away, and the one that unfolds them. */
  fold: [string, string];
  startsOpen: boolean;
  weighing?: Weighing;
  /** An order without goods is refused also where they can't be corrected. */
  needsGoods?: boolean;
  /** Under the photos, and folded with them. */
  photos?: ReactNode;
  children?: ReactNode;
}

/** What was loaded. Where the carrier may correct it, he does so here. */
export const ShippedSide = ({
  detail,
  wanted,
  fold,
  startsOpen,
  weighing = weighingOf(detail),
  needsGoods,
  photos,
  children,
}: ShippedSideProps) => {
  const {rootArray: goods, deliverWeight, deliverContainerInfo} = detail;
  const mayCorrect = detail.mayCorrectShipment();
  const [total, setTotal] = useState(deliverWeight);
  const [isOpen, setOpen] = useState(startsOpen);

  const isContainerOrder = detail.isContainerOrder();
  return (
    <FormCard place={SHIPPED_PLACE} title={SHIPPED_PLACE} unfold={setOpen}>
      <FormRow
        label={LanguageType.getTxt('确认发货总量')}
        note={detail.consignorUpdateDeliverWeightFlag === '1' ? CHANGED_BY_SHIPPER : undefined}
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
        needed={needsGoods}
        weighing={{...weighing, isAtReceipt: true}}
        onChange={() => setTotal(sumText(sumOf(goods, 'beforeDeliverCargoWeight'), weighing.decimals))}
      />
      <View style={!isOpen && styles.folded}>
        <ReceiptPhotos orderId={detail.orderId} wanted={wanted} />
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
  // Folded photos stay in the form: they keep what was added, and are checked all the same.
  folded: {display: 'none'},
  fold: {alignItems: 'center', padding: 12, backgroundColor: colour.card},
});
