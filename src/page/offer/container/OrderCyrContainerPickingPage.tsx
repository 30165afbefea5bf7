/*
 * Puts together the screen on which a carrier takes boxes of a container order. Where a vehicle
 * owner would choose a driver, the carrier has the payee section, which settles whether he drives
 * for himself or for an owner. The page's form joins the sections to the carrier's steps, and the
 * frame shares it with both the sections and the foot.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {OrderPickNumberOfBearingBoxesView} from '../../pick/amount/OrderPickNumberOfBearingBoxesView';
import {PickForm} from '../../pick/form/PickForm';
import {PickFrame} from '../../pick/form/PickFrame';
import {usage} from '../../pick/form/usage';
import {OrderPickOfferBondMoneyView} from '../../pick/money/OrderPickOfferBondMoneyView';
import {PickFreightBar} from '../../pick/money/PickFreightEstimateView';
import {OrderMyBindBankToastView, PickAntiFraud} from '../../pick/order/openingNotices';
import {OrderGoodInfoView} from '../../pick/order/OrderGoodInfoView';
import {OrderPickPersonView} from '../../pick/payee/OrderPickPersonView';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {OrderCyrContainerPickingDto} from './OrderCyrContainerPickingDto';

/** A carrier takes boxes of a container order. */
export class OrderCyrContainerPickingPage extends BaseCommPage {
  /**
   * The seed names the action, which the steps and sections can read from the record. The two
   * events go out under different page names, so a renamed page means looking at both.
   */
  private readonly form = new PickForm(this, {
    seed: {action: PickSourceTools.ACTION_PICK, setId: undefined},
    usage: usage({
      back: [['OrderCyrPickingPage', 'pick_detail_back']],
      pick: [['OrderCyrContainerPickingPage', 'pick_detail_pick']],
    }),
    steps: OrderCyrContainerPickingDto,
  });

  render() {
    // `asHimself` marks the user as the one who carries the load.
    return (
      <PickFrame
        asHimself
        foot={<PickFreightBar text={LanguageType.getTxt('确认抢单')} />}
        form={this.form}
        opening={<PickAntiFraud />}
      >
        <OrderMyBindBankToastView />
        <OrderGoodInfoView />
        <OrderPickPersonView />
        <OrderPickOfferCarViewV1 />
        <OrderPickNumberOfBearingBoxesView />
        <OrderPickOfferBondMoneyView />
      </PickFrame>
    );
  }
}
