import {onEvent} from '../../../core/tracking/Tracking';
import type {Step} from '../../widget/page/Run';
import type {SceneParams} from '../confirm/openScene';
import {BoughtProtection} from '../confirm/orderNotices';
import {ShipmentsModel} from '../confirm/ShipmentsModel';
import type {ShipmentUI} from '../form/ShipmentUI';
import {PrepaymentPage} from './PrepaymentPage';

interface ApplyParams extends SceneParams {
  /** The host says from which of its screens the carrier comes. */
  fromQuarro?: boolean;
  applySourcePage?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    PrepaidApplyPage: ApplyParams;
  }
}

/** What the carrier has prepaid to himself is an application; what his vehicle owner gets goes with the shipment. */
const applied: Step<ShipmentUI, PrepaymentPage> = run => {
  const {isAdvanceButtonOn, advanceInfo} = run.form;
  const isOwn = isAdvanceButtonOn === '1' && advanceInfo?.advanceType === '2';
  return (isOwn ? ShipmentsModel.doAdvanceApplyByDeliverAndNotReceive : ShipmentsModel.confrimOrderDeliver)(
    run,
  );
};

/** Applies for a prepayment for an order that is on its way. */
export class PrepaidApplyPage extends PrepaymentPage {
  params = this.getParams<ApplyParams>();
  protected readonly scene = '1';
  protected readonly sceneAdvance = 2;
  protected readonly querySource = '1';
  readonly reviewId = 'PrepaidApplyPage';
  protected send = applied;

  private readonly tracked = {
    applySourcePage: (this.params.fromQuarro && this.params.applySourcePage) || '',
    orderid: this.params.orderId,
  };

  apply = () => {
    void this.submit();
    onEvent({pageId: 'yfsq', tableId: 'yfsq_yfsq', requestParam: this.tracked});
  };

  render() {
    const {scene} = this.state;
    return this.frame({
      title: '预付申请',
      pageId: 'yfsq',
      pageParams: this.tracked,
      button: this.params.advanceState === '2' ? '重新预付申请' : '预付申请',
      submit: this.apply,
      children: scene && this.sections(scene, {top: <BoughtProtection order={scene.shipmentsEGoodInfo} />}),
    });
  }
}
