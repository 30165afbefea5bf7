/*
 * Builds the three screens on which a carrier, a vehicle owner or an enterprise takes an order
 * that travels with others on one vehicle. Each screen creates its form once, with a gate of first
 * checks and the steps that a press runs, and hands it to a common layout. The rows for driver,
 * payee and vehicle are passed in as children, since they are what differs most. The rows read and
 * write the form through hooks, so they work only inside the PickFrame that gets it.
 */
import {type ReactNode, useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {Notice} from '../../widget/Notice';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {screenOf} from '../../widget/page/screenOf';
import {mayBeLocated} from '../../pick/check/location';
import {OrderPickOfferDriverView} from '../../pick/driver/OrderPickOfferDriverView';
import {OrderPickOfferOilView} from '../../pick/energy/OrderPickOfferOilView';
import {usePickCheck, useChoice} from '../../pick/form/FormContext';
import {PickForm, type PickPlan} from '../../pick/form/PickForm';
import {PickFrame} from '../../pick/form/PickFrame';
import {usage} from '../../pick/form/usage';
import {OrderPickOfferBondMoneyView} from '../../pick/money/OrderPickOfferBondMoneyView';
import {PickFreightBar} from '../../pick/money/PickFreightEstimateView';
import {FormAgreements} from '../../pick/order/FormAgreements';
import {OrderConfig, OrderMyBindBankToastView} from '../../pick/order/openingNotices';
import {OrderGoodInfoView} from '../../pick/order/OrderGoodInfoView';
import {OrderPickPersonView} from '../../pick/payee/OrderPickPersonView';
import {OrderPickOfferInsuranceView} from '../../pick/protection/OrderPickOfferInsuranceView';
import {useContractPreview} from '../../pick/signing/contractPreview';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';
import {
  OrderBossZeroAssumePickingDto,
  OrderCyrZeroAssumePickingDto,
  OrderCysZeroAssumePickingDto,
} from './carpoolChains';
import {mayShareVehicle} from './commitmentLetter';
import {OrderCarPoolDetailView} from './OrderCarPoolDetailView';
import {OrderPickPersonZeroAssumeView} from './OrderPickPersonZeroAssumeView';

const {INSURANCE, OIL, LOCAL} = EAgreementType;

const CARRIER_NOTICE = {
  icon: 'user_auto_fail',
  text: '摘单后本单将与已有配货运单拼车一并承运，请确认运输路线与剩余可装载容量后摘单。',
};
/**
 * Used for owners and enterprises alike: they assign a driver, so they are told to settle route
 * and remaining capacity with him.
 */
const OWNER_NOTICE = {
  icon: 'gray_warning',
  text: '指派后本单将与已有配货运单拼车一并承运，请与承运人确认运输路线与剩余可装载容量后摘单。',
};

/** The host opens these forms only from a cargo list, and leaves the scene out. */
const useCarpoolForm = (page: BaseCommPage, plan: Pick<PickPlan, 'gate' | 'steps' | 'seed'>) => {
  // The initialiser runs once, so the form and what the user has entered outlive each render, and
  // later plan objects are ignored. The merged seed stands after the plan on purpose: the other
  // way round, a plan with {batchType: false} would drop setId from the seed. In the same way the
  // scene stands after the page parameters and wins over them.
  const [form] = useState(
    () =>
      new PickForm(
        page,
        {
          takesCoupons: true,
          usage: usage({back: [['OrderCyrPickingPage', 'pick_detail_back']]}),
          ...plan,
          seed: {setId: undefined, ...plan.seed},
        },
        {...page.getParams(), scene: PickSourceTools.SCENE_SOURCE},
      ),
  );
  return form;
};

interface CarpoolFormProps {
  form: PickForm;
  /** A carrier begins as himself. */
  asHimself?: boolean;
  notice: {icon: string; text: string};
  /**
   * Taken from the hook's own second parameter, so the two cannot drift apart. Each screen names
   * its contract page here, and the layout adds the order type.
   */
  contract: Parameters<typeof useContractPreview>[1];
  /** An enterprise gets its freight in money alone, and has a bank account. */
  isEnterprise?: boolean;
  /** Who drives what, and for whom. */
  children: ReactNode;
}

/** A pick of an order that shares its vehicle with others. */
const CarpoolForm = ({
  form,
  asHimself,
  notice,
  contract,
  isEnterprise = false,
  children,
}: CarpoolFormProps) => {
  // Called here, outside PickFrame, and therefore given the order id from the form directly.
  const preview = useContractPreview(form.record.orderId, {orderType: '1', ...contract});
  return (
    <PickFrame
      asHimself={asHimself}
      foot={<PickFreightBar text={LanguageType.getTxt('确认抢单')} />}
      form={form}
    >
      {!isEnterprise && (
        <>
          <OrderConfig />
          <OrderMyBindBankToastView />
        </>
      )}
      <Notice {...notice} />
      <OrderGoodInfoView isLingDanShow />
      {children}
      {!isEnterprise && <OrderPickOfferOilView />}
      <OrderPickOfferInsuranceView />
      <OrderPickOfferBondMoneyView />
      <OrderCarPoolDetailView />
      <FormAgreements
        extraContentIds={preview}
        keys={isEnterprise ? [INSURANCE, LOCAL] : [INSURANCE, OIL, LOCAL]}
      />
    </PickFrame>
  );
};

/** The vehicle that carries the other orders. */
const SharedVehicle = () => {
  const vehicle = useChoice('sharedVehicle');
  // Copies the shared vehicle into the pick when the form is checked. It lets the check pass in
  // any case, because the row gives the user nothing to fill in, and CarrierRows shows it only
  // when there is a plate number.
  usePickCheck('vehicle', pick => {
    pick.vehicle = vehicle;
    return true;
  });
  // The row has no press handler and no icon, as this vehicle cannot be exchanged.
  return (
    <FormRow label={LanguageType.getTxt('选择我的车辆')} note="遵守法律法规，请勿超载运输">
      <FormValue icon={null} value={vehicle?.plateNumber} />
    </FormRow>
  );
};

/**
 * The plate number decides, not the mere presence of an answer: {vehicleId: ''} or {} leads to the
 * ordinary rows. Since the choice is read through a hook, a late answer swaps the rows on the open
 * page, and with them the check that sets the vehicle.
 */
const CarrierRows = () =>
  useChoice('sharedVehicle')?.plateNumber ? (
    <>
      <SharedVehicle />
      <OrderPickPersonZeroAssumeView pageId="OrderCyrZeroAssumePickingPage" />
    </>
  ) : (
    <>
      <OrderPickPersonView />
      <OrderPickOfferCarViewV1 hasZeroAssume />
    </>
  );

const CarrierCarpool = ({page}: {page: BaseCommPage}) => {
  // No seed of its own: unlike the two screens below, this one leaves batchType to the order, so a
  // carrier can take part of a batch.
  const form = useCarpoolForm(page, {gate: mayShareVehicle, steps: OrderCyrZeroAssumePickingDto});
  return (
    <CarpoolForm
      asHimself
      contract={{page: 'driver', listed: '《个体司机运输合同》'}}
      form={form}
      notice={CARRIER_NOTICE}
    >
      <CarrierRows />
    </CarpoolForm>
  );
};

/** A carrier takes a carpool order. */
export const OrderCyrZeroAssumePickingPage = screenOf(page => <CarrierCarpool page={page} />);

const OwnerCarpool = ({page}: {page: BaseCommPage}) => {
  // batchType is fixed to false, so the order is handled as a whole one. The gate includes the
  // letter that some shippers want signed.
  const form = useCarpoolForm(page, {
    seed: {batchType: false},
    gate: mayShareVehicle,
    steps: OrderBossZeroAssumePickingDto,
  });
  return (
    <CarpoolForm contract={{page: 'carBoss', listed: '《车老板运输合同》'}} form={form} notice={OWNER_NOTICE}>
      <OrderPickOfferDriverView isLingDanShow />
      <OrderPickOfferCarViewV1 hasZeroAssume />
    </CarpoolForm>
  );
};

/** A vehicle owner takes a carpool order for one of his drivers. */
export const OrderBossZeroAssumePickingPage = screenOf(page => <OwnerCarpool page={page} />);

const EnterpriseCarpool = ({page}: {page: BaseCommPage}) => {
  // The gate checks the location only. An enterprise is asked for no commitment letter on this
  // screen.
  const form = useCarpoolForm(page, {
    seed: {batchType: false},
    gate: mayBeLocated,
    steps: OrderCysZeroAssumePickingDto,
  });
  // isEnterprise drops the opening notices, the oil row and the oil agreement. The vehicle row
  // goes without hasZeroAssume, which the other screens set.
  return (
    <CarpoolForm isEnterprise contract={{page: 'logisticsCompany'}} form={form} notice={OWNER_NOTICE}>
      <OrderPickOfferDriverView isLingDanShow />
      <OrderPickOfferCarViewV1 />
    </CarpoolForm>
  );
};

/** A logistics enterprise takes a carpool order for one of its drivers. */
export const OrderCysZeroAssumePickingPage = screenOf(page => <EnterpriseCarpool page={page} />);
