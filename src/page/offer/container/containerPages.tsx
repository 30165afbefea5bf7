/*
 * Holds the container screens of carriers and of vehicle owners on one shared layout. Each page
 * makes its own form, with its own seed, tracking and steps, and the layout only draws that form.
 * `isOwners` alone decides what differs on the screen: the driver section in place of the payee
 * section, and the coupon toast. A change to the layout therefore reaches both kinds of user.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {OrderPickNumberOfBearingBoxesView} from '../../pick/amount/OrderPickNumberOfBearingBoxesView';
import {OrderPickOfferDriverView} from '../../pick/driver/OrderPickOfferDriverView';
import {PickForm} from '../../pick/form/PickForm';
import {PickFrame} from '../../pick/form/PickFrame';
import {usage} from '../../pick/form/usage';
import {OrderPickOfferBondMoneyView} from '../../pick/money/OrderPickOfferBondMoneyView';
import {PickFreightBar} from '../../pick/money/PickFreightEstimateView';
import {OrderMyBindBankToastView, OrderPickCouponToast, PickAntiFraud} from '../../pick/order/openingNotices';
import {OrderGoodInfoView} from '../../pick/order/OrderGoodInfoView';
import {OrderPickPersonView} from '../../pick/payee/OrderPickPersonView';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {OrderBossContainerPickingDto} from './OrderBossContainerPickingDto';
import {OrderCyrContainerPickingDto} from './OrderCyrContainerPickingDto';

/** A carrier or a vehicle owner takes boxes of a container order. */
const ContainerPick = ({form, isOwners = false}: {form: PickForm; isOwners?: boolean}) => (
  <PickFrame
    asHimself={!isOwners}
    foot={<PickFreightBar beginsWithOne text={LanguageType.getTxt('确认抢单')} />}
    form={form}
    opening={<PickAntiFraud />}
  >
    <OrderMyBindBankToastView />
    <OrderGoodInfoView />
    {isOwners ? <OrderPickOfferDriverView /> : <OrderPickPersonView />}
    <OrderPickOfferCarViewV1 />
    <OrderPickNumberOfBearingBoxesView />
    <OrderPickOfferBondMoneyView />
    {isOwners && <OrderPickCouponToast />}
  </PickFrame>
);

/**
 * No event for the press is named in the usage, because `countPick` among the carrier's steps
 * tracks it after the papers have passed.
 */
export class OrderCyrContainerPickingPage extends BaseCommPage {
  /**
   * Made once for each page instance, so the choices outlast a render.
   */
  private readonly form = new PickForm(this, {
    seed: {action: PickSourceTools.ACTION_PICK, setId: undefined},
    usage: usage({back: [['OrderCyrPickingPage', 'pick_detail_back']]}),
    steps: OrderCyrContainerPickingDto,
  });

  render() {
    return <ContainerPick form={this.form} />;
  }
}

/**
 * Shared by the two events below, so that leaving and taking are tracked under one page name.
 */
const OWNERS_PAGE = 'OrderBossContainerPickingPage';

/**
 * The owner's list of steps has no counterpart to `countPick`, so the press is named here, under
 * `complete`.
 */
export class OrderBossContainerPickingPage extends BaseCommPage {
  private readonly form = new PickForm(this, {
    seed: {setId: undefined},
    usage: usage({back: [[OWNERS_PAGE, 'pick_detail_back']], complete: [[OWNERS_PAGE, 'pick_detail_pick']]}),
    steps: OrderBossContainerPickingDto,
  });

  render() {
    return <ContainerPick isOwners form={this.form} />;
  }
}
