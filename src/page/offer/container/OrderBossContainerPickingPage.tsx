/*
 * Puts together the screen on which a vehicle owner takes boxes of a container order and names the
 * driver who gets them. One form is made with the page and handed to the frame. The sections
 * inside get no props, so what the user picks is gathered in the form and not passed from one
 * section to the next.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {OrderPickNumberOfBearingBoxesView} from '../../pick/amount/OrderPickNumberOfBearingBoxesView';
import {OrderPickOfferDriverView} from '../../pick/driver/OrderPickOfferDriverView';
import {PickForm} from '../../pick/form/PickForm';
import {PickFrame} from '../../pick/form/PickFrame';
import {usage} from '../../pick/form/usage';
import {OrderPickOfferBondMoneyView} from '../../pick/money/OrderPickOfferBondMoneyView';
import {PickFreightBar} from '../../pick/money/PickFreightEstimateView';
import {OrderMyBindBankToastView, OrderPickCouponToast, PickAntiFraud} from '../../pick/order/openingNotices';
import {OrderGoodInfoView} from '../../pick/order/OrderGoodInfoView';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {OrderBossContainerPickingDto} from './OrderBossContainerPickingDto';

const PAGE = 'OrderBossContainerPickingPage';

/** A vehicle owner takes boxes of a container order, and gives them to one of his drivers. */
export class OrderBossContainerPickingPage extends BaseCommPage {
  /**
   * Held in a field so that a new render hands on the same form and keeps the choices made so far.
   * `steps` is given the function itself, not its result.
   */
  private readonly form = new PickForm(this, {
    seed: {setId: undefined},
    usage: usage({back: [[PAGE, 'pick_detail_back']], pick: [[PAGE, 'pick_detail_pick']]}),
    steps: OrderBossContainerPickingDto,
  });

  /**
   * `asHimself` is left out, since the owner picks a driver here.
   */
  render() {
    return (
      <PickFrame
        foot={<PickFreightBar text={LanguageType.getTxt('确认抢单')} />}
        form={this.form}
        opening={<PickAntiFraud />}
      >
        <OrderMyBindBankToastView />
        <OrderGoodInfoView />
        <OrderPickOfferDriverView />
        <OrderPickOfferCarViewV1 />
        <OrderPickNumberOfBearingBoxesView />
        <OrderPickOfferBondMoneyView />
        <OrderPickCouponToast />
      </PickFrame>
    );
  }
}
