/*
 * Draws an order with a row for each protection in its product set. The set arrives as one code,
 * and the same membership test picks the goods name and filters the rows. A row gets its claim
 * button only if the service marks that protection as available. The hours are checked on the
 * press: within them the form opens with the order as its item, outside them a dialog names the
 * hotline.
 */
import {StyleSheet, Text, View} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import {TextUtils} from '../../../core/utils/TextUtils';
import {hotline} from '../../common/hotline';
import {colour, look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Section} from '../../widget/Section';
import {CARGO, checkTimeOn, FREIGHT, SAFETY} from '../claims';
import type {RspQueryApplyAvailableListParams} from './claimLists';
import {ServiceRow} from './ServiceRow';

/** The sums that stand for a set with this product in it. */
const setsWith = {
  [CARGO]: ['1', '3', '5', '7'],
  [SAFETY]: ['2', '3', '6', '7'],
  [FREIGHT]: ['4', '5', '6', '7'],
};

interface ProtectedOrderCardProps {
  order: RspQueryApplyAvailableListParams;
  page: BaseCommPage;
}

/** An order whose protection is running, and the claims that can be filed for it. */
export const ProtectedOrderCard = ({order, page}: ProtectedOrderCardProps) => {
  // An order without a product type gets the empty text, which is in no set, so it shows no
  // service rows and no goods name.
  const {productType = '', cargoInsurance, safetyInsurance, freightInsurance} = order;
  // The code "5" is 1 + 4, so this holds for cargo and freight but not for personal safety.
  const holds = (product: keyof typeof setsWith) => setsWith[product].includes(productType);
  // Cargo goes first when both are in the set. For "2" this takes the freight entry, but the row
  // with the goods name is left out then.
  const goods = holds(CARGO) ? cargoInsurance : freightInsurance;

  // Asks for the time at the press and not while drawing, because the card may stay on the screen
  // past 17 o'clock.
  const file = (form: 'ApplyGoodInsurancePage' | 'ApplyPersonInsurancePage') => {
    if (checkTimeOn()) openPage(form, {item: order});
    else void page.ask({ok: '我知道了', views: <OutOfHours />});
  };
  // The rows appear in this order. The literal types let each product index the sets and each form
  // be passed to file.
  const services = [
    {product: CARGO, form: 'ApplyGoodInsurancePage', insurance: cargoInsurance},
    {product: SAFETY, form: 'ApplyPersonInsurancePage', insurance: safetyInsurance},
    {product: FREIGHT, form: 'ApplyGoodInsurancePage', insurance: freightInsurance},
  ] as const;
  return (
    <Section
      rows={[
        {label: '运单号', value1: order.orderId},
        (holds(CARGO) || holds(FREIGHT)) && {label: '货物名称', value1: goods?.cargoName},
        {label: '货主名称', value1: order.consignorName},
      ]}
    >
      <View style={styles.services}>
        {services
          .filter(({product}) => holds(product))
          .map(({product, form, insurance}) => (
            <ServiceRow
              {...insurance}
              key={product}
              product={product}
              onApply={TextUtils.equals(insurance?.availableFlag, 1) ? () => file(form) : undefined}
            />
          ))}
      </View>
    </Section>
  );
};

const OutOfHours = () => (
  <View style={styles.hours}>
    <Text style={[look.text, styles.line]}>非常抱歉，非工作时间请联系</Text>
    <Text style={[look.text, styles.line]}>
      <Text style={styles.number}>{hotline.customerService}</Text>咨询客服，谢谢配合。
    </Text>
  </View>
);

const styles = StyleSheet.create({
  services: {
    marginHorizontal: 14,
    marginVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colour.line,
  },
  hours: {gap: 6, paddingVertical: 10},
  line: {textAlign: 'center'},
  number: {color: colour.action},
});
