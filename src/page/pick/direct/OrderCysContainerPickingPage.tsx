/*
 * Shows the form in which an enterprise takes boxes of a container order. The page makes one
 * `PickForm`, which knows the steps to run, and gives it to `PickFrame`; the views for driver,
 * vehicle, boxes and earnest money stand inside that frame and are handed no form themselves.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {OrderPickNumberOfBearingBoxesView} from '../amount/OrderPickNumberOfBearingBoxesView';
import {OrderCysContainerPickingDto} from './OrderCysContainerPickingDto';
import {OrderPickOfferDriverView} from '../driver/OrderPickOfferDriverView';
import {PickForm} from '../form/PickForm';
import {PickFrame} from '../form/PickFrame';
import {usage} from '../form/usage';
import {OrderPickOfferBondMoneyView} from '../money/OrderPickOfferBondMoneyView';
import {PickFreightBar} from '../money/PickFreightEstimateView';
import {EnterpriseOpeningNotices} from '../order/openingNotices';
import {OrderGoodInfoView} from '../order/OrderGoodInfoView';
import {OrderPickOfferCarViewV1} from '../vehicle/OrderPickOfferCarViewV1';

const PAGE = 'OrderCysContainerPickingPage';

/** A logistics enterprise takes boxes of a container order. */
export class OrderCysContainerPickingPage extends BaseCommPage {
  /**
   * A field of the instance, so rendering again keeps the same form and what was chosen in it.
   * `steps` is given as a function and not called here.
   */
  private readonly form = new PickForm(this, {
    seed: {setId: undefined, shareUserId: ''},
    usage: usage({back: [[PAGE, 'pick_detail_back']], complete: [[PAGE, 'picking']]}),
    steps: OrderCysContainerPickingDto,
  });

  render() {
    return (
      <PickFrame
        foot={<PickFreightBar beginsWithOne text={LanguageType.getTxt('确认抢单')} />}
        form={this.form}
        opening={<EnterpriseOpeningNotices />}
      >
        <OrderGoodInfoView />
        <OrderPickOfferDriverView />
        <OrderPickOfferCarViewV1 />
        <OrderPickNumberOfBearingBoxesView />
        <OrderPickOfferBondMoneyView />
      </PickFrame>
    );
  }
}
