/*
 * Builds the form for an automatic pick setting, either empty or begun from an earlier one. One
 * `PickForm` carries the data between the rows, while a small order state decides what is visible:
 * no order, an order without its weight, or the full set of options. For a copy the payee is
 * settled first and only then the order is chosen, which asks the platform for the weight. Saving
 * goes through the form, and the freight bar can refuse an order by its kind.
 */
import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {Method} from '../../../core/Method';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {recordFrom} from '../../../core/utils/objectMapper';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {cargoUnit} from '../../common/waybill/cargoUnit';
import {OrderPickOfferOilView} from '../../pick/energy/OrderPickOfferOilView';
import {PickForm} from '../../pick/form/PickForm';
import {PickFrame} from '../../pick/form/PickFrame';
import {OrderPickOfferBondMoneyView} from '../../pick/money/OrderPickOfferBondMoneyView';
import type {Estimate} from '../../pick/money/useEstimate';
import {PickFreightBar} from '../../pick/money/PickFreightEstimateView';
import {FactoryCheckView} from '../../pick/order/FactoryCheckView';
import {FormAgreements} from '../../pick/order/FormAgreements';
import {OrderConfig} from '../../pick/order/openingNotices';
import {OrderPersonalProtectionView} from '../../pick/protection/OrderPersonalProtectionView';
import {OrderPickOfferInsuranceView} from '../../pick/protection/OrderPickOfferInsuranceView';
import {useContractPreview} from '../../pick/signing/contractPreview';
import {BottomButton} from '../../widget/BottomButton';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {screenOf} from '../../widget/page/screenOf';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {PickSettingDto} from './PickSettingDto';
import {AutoDelistSetting} from './recordRequests';
import {type ChosenOrder, SettingPickOrderView} from './SettingPickOrderView';
import {SettingPickOfferCarView} from './SettingPickOfferCarView';
import {SettingPickPersonView} from './SettingPickPersonView';
import {ReqCheckOrderFence} from './settingRequests';

const {INSURANCE, OIL, CONSIGNOR, PERSONAL, LOCAL} = EAgreementType;

/** The order on the form, and what the platform takes of it with each pick, once that is known. */
interface SettingOrder {
  orderId: string;
  /**
   * Missing until the order check has answered; the options stay hidden as long as it is.
   */
  weight?: string;
  unit?: string;
}

const useSettingOrder = (form: PickForm) => {
  const [order, setOrder] = useState<SettingOrder>();
  const choose = async ({orderId = '', freightType = ''}: ChosenOrder) => {
    const chosen = {orderId, freightType, batchType: true};
    // The weight is cleared before the request goes out, so a save in the meantime cannot use the
    // weight of the previous order. If the answer is lost it stays cleared, and the next save
    // repeats the check.
    form.setOrder({...chosen, bacthWeight: undefined});
    setOrder(orderId ? {orderId} : undefined);
    // An empty id sends no request: the form and the state have been reset above, and the function
    // ends at the next test.
    const fence = orderId && (await load(form.page, new ReqCheckOrderFence({orderId})));
    // The user may have chosen another order meanwhile.
    if (!fence || form.record.orderId !== orderId) return;
    // An empty weight is told to the user and still stored, which keeps the options hidden and the
    // order check unfulfilled. With "31.5" both the form and the visible row get the value.
    const {defaultWeight: weight, cargoCategory} = fence;
    if (!weight) Method.showToast('未获取到该运单的摘单吨位，请重新选择运单');
    form.setOrder({...chosen, bacthWeight: weight});
    setOrder({orderId, weight, unit: cargoUnit(cargoCategory)});
  };
  return {order, choose};
};

/**
 * Freight type "0" is tested first, so an order with both traits shows one toast, not two. Type
 * "1" with flag "2" matches neither and is accepted.
 */
const canBePicked = ({
  freightType,
  platformSelectedFlag,
}: Pick<Estimate, 'freightType' | 'platformSelectedFlag'>) => {
  const reason =
    (freightType === '0' && '批量货包车价暂不支持该功能') ||
    (platformSelectedFlag === '1' && '优选专区暂不支持该功能');
  if (reason) Method.showToast(reason);
  return !reason;
};

interface PickSettingProps {
  page: BaseCommPage;
  /** An earlier setting, whose payee and order the new one begins with. */
  copied?: AutoDelistSetting;
}

/** How the platform shall pick from a batch order by itself. */
const PickSetting = ({page, copied}: PickSettingProps) => {
  // The initialiser runs once, so every later render works on the same form and entries survive.
  const [form] = useState(
    () => new PickForm(page, {source: 2, asksFirst: ['fee'], steps: PickSettingDto}, {}),
  );
  const {order, choose} = useSettingOrder(form);
  const preview = useContractPreview('', {page: 'driver', listed: '《个体司机运输合同》'});
  // The order's id is the key of both the freight bar and the options, so another order mounts
  // them anew and no state of the earlier one remains. Without an order the plain button still
  // submits, which is how the user learns what is missing.
  return (
    <PickFrame
      asHimself
      foot={
        order ? (
          <PickFreightBar key={order.orderId} accepts={canBePicked} text="保存" />
        ) : (
          <BottomButton text="保存" onPress={() => void form.submit()} />
        )
      }
      form={form}
      title="摘单设置"
    >
      <UIImageBackGround source="icon_pick_setting_tip_bg" style={styles.tip}>
        <UIImage source="icon_pick_setting_tip" style={styles.tipIcon} />
        <Text style={styles.tipText}>开启摘单在当天24小时自动失效</Text>
      </UIImageBackGround>
      <SettingPickPersonView
        copied={copied}
        onChange={() => {
          // A copied order belongs to the copied payee. Choosing another payee therefore empties
          // it; `choose({})` removes the options without asking the platform.
          if (copied) void choose({});
        }}
        onCopied={() => void choose({orderId: copied?.orderId})}
      />
      <SettingPickOrderView onChoose={choose} />
      {order?.weight ? <PickOptions key={order.orderId} {...order} /> : null}
      <FormAgreements extraContentIds={preview} keys={[INSURANCE, OIL, CONSIGNOR, PERSONAL, LOCAL]} />
    </PickFrame>
  );
};

/** What there is to choose for each pick from the order. */
const PickOptions = ({weight, unit}: SettingOrder) => (
  <>
    <OrderConfig />
    <SettingPickOfferCarView />
    <FormRow label="摘单吨位（方）" required="before">
      <FormValue icon={null} value={`${weight} ${unit}`} />
    </FormRow>
    <OrderPickOfferOilView />
    <OrderPickOfferInsuranceView />
    <OrderPersonalProtectionView />
    <OrderPickOfferBondMoneyView />
    <FactoryCheckView />
  </>
);

export const PickSettingPage = screenOf(page => <PickSetting page={page} />);

/**
 * Declaration merging: this adds the page's parameters to the shared map, from which `getParams`
 * below takes its type.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    PickSettingCopyPage: {item?: object};
  }
}

export class PickSettingCopyPage extends BaseCommPage {
  /**
   * Read once when the page is created, so each render passes on the same record. The parameter
   * arrives as a loose object and is turned into an `AutoDelistSetting` here.
   */
  private readonly copied = recordFrom(
    AutoDelistSetting,
    this.getParams<ScreenData['PickSettingCopyPage']>().item,
  );

  render() {
    return <PickSetting copied={this.copied} page={this} />;
  }
}

const styles = StyleSheet.create({
  tip: {minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 14},
  tipIcon: {width: 16, height: 16},
  tipText: {...look.text, flex: 1, paddingVertical: 8, color: colour.waiting},
});
