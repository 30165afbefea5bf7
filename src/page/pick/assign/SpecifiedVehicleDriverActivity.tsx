/*
 * Reads an order from the start data and lets its owner choose a driver and a vehicle for it. Both
 * choices live in a form that this page creates and shares with the two views through the frame.
 * The button submits the form, which works through the listed steps and ends with the assignment.
 */
import {hostParams} from '../../../core/navigation/hostParams';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {SafeJson} from '../../../core/utils/SafeJson';
import {PickAntiDraudAction} from '../../common/antiFraud/PickAntiDraudAction';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {BottomButton} from '../../widget/BottomButton';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {position} from '../check/location';
import {personPhoto} from '../check/papers';
import {OrderPickOfferDriverView} from '../driver/OrderPickOfferDriverView';
import {PickForm} from '../form/PickForm';
import {PickFrame} from '../form/PickFrame';
import {OrderPickOfferCarViewV1} from '../vehicle/OrderPickOfferCarViewV1';
import {
  affiliationStarted,
  assign,
  coldEnough,
  contractSigned,
  etcStarted,
  tellDistance,
} from './assignSteps';

interface Assigned {
  orderId?: string;
  setId?: string;
}

/**
 * Adds this page's start data to the shared map of screens, which gives the parameters read below
 * their type.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    SpecifiedVehicleDriverActivity: {exreaData?: unknown} & Assigned;
  }
}

/** A vehicle owner gives an order that he has to one of his drivers, with a vehicle. */
export class SpecifiedVehicleDriverActivity extends BaseCommPage {
  isRepeatable = true;

  /**
   * Has to stand above the form: fields are set in the order they are written, and the form takes
   * the order as its data.
   */
  private readonly order = this.readOrder();
  private readonly form = new PickForm(
    this,
    {
      asksFirst: ['vehicle'],
      // The order matters: the position is found before the distance is judged by it, and the
      // contract is signed before the assignment is sent.
      steps: () => [
        position,
        tellDistance,
        personPhoto,
        affiliationStarted,
        coldEnough,
        etcStarted,
        contractSigned,
        assign,
      ],
    },
    {data: this.order, scene: PickSourceTools.SCENE_SOURCE},
  );

  componentDidMount() {
    super.componentDidMount();
    // Just a message: the page is still drawn, with an empty order.
    if (!this.order.orderId) this._showToast('未找到页面参数');
  }

  /** The host wraps it once more than other start data. */
  private readOrder(): Assigned {
    // Without the wrapping, the remaining parameters are taken as the order themselves.
    const {exreaData, ...plain} = this.getParams<ScreenData['SpecifiedVehicleDriverActivity']>();
    return exreaData ? hostParams(SafeJson.parse(exreaData)) : plain;
  }

  render() {
    // The empty default keeps the opening action from being created when there is no order.
    const {orderId = '', setId} = this.order;
    return (
      <PickFrame
        foot={<BottomButton text="派单" onPress={() => void this.form.submit()} />}
        form={this.form}
        hasService={false}
        opening={orderId && <PickAntiDraudAction orderId={orderId} selectNode="3" setId={setId} />}
        title="选择车辆和司机"
      >
        <OrderPickOfferDriverView isAssigned />
        <OrderPickOfferCarViewV1 isAssigned />
      </PickFrame>
    );
  }
}
