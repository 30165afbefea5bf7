/*
 * Lets a user take over an order by the code he scanned. The page first looks the code up; a
 * refusal or a broken connection is told to him, and then the screen closes. Once the handover is
 * there, it is rewritten as an order and given to a PickForm, whose sections he fills in. The
 * button runs the form's steps in order, and the last one sends the claim and leaves the page when
 * it succeeds. Single and batch orders share the screen: whether the handover has an orderId
 * decides the failure title, the agreements and the kind of claim.
 */
import {useState} from 'react';
import {Text} from 'react-native';
import {Method} from '../../../core/Method';
import {closeScreen} from '../../../core/navigation/closeScreen';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {NO_NETWORK} from '../../../core/words';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {UserType} from '../../common/login/UserType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave, load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {preAssignCheck} from '../check/location';
import {handoverRestriction} from '../check/money';
import {handoverPhoto, coldChain, vehicleSubject} from '../check/papers';
import type {PickStep} from '../check/Pick';
import {role} from '../check/role';
import {OrderPickOfferDriverView} from '../driver/OrderPickOfferDriverView';
import {OrderScanPickOfferOilView} from '../energy/OrderPickOfferOilView';
import {PickForm} from '../form/PickForm';
import {PickFrame} from '../form/PickFrame';
import {PickFreightBar} from '../money/PickFreightEstimateView';
import {FormAgreements} from '../order/FormAgreements';
import {OrderConfig} from '../order/openingNotices';
import {GoodsCard} from '../order/OrderGoodInfoView';
import {OrderPickPersonView} from '../payee/OrderPickPersonView';
import {OrderScanPersonalProtectionView} from '../protection/OrderPersonalProtectionView';
import {OrderScanPickOfferInsuranceView} from '../protection/OrderPickOfferInsuranceView';
import {OrderPickOfferCarViewV1} from '../vehicle/OrderPickOfferCarViewV1';
import {handoverRequest, ReqScanConfirmClarm, type RspScanConfirmClarm} from './handoverRequests';

const {INSURANCE, PERSONAL} = EAgreementType;

/** The handover as the forms know an order. */
const orderOf = ({
  hugeOrderId,
  orderId,
  weight,
  entryUnitMoney,
  expectFreightType,
  ...handover
}: RspScanConfirmClarm) =>
  JSON.stringify({
    ...handover,
    orderId: hugeOrderId || orderId,
    hugeOrderId: orderId ? '' : hugeOrderId,
    weight,
    price: entryUnitMoney,
    displayMoney: handover.carrierMoney,
    freightType: expectFreightType,
    cargoCategory: '1',
  });

/**
 * Sends the claim and reports how it went. Without a reply the step ends as failed, and the form
 * stays as it is.
 */
const takeOver =
  (qrCodeId: string, handover: RspScanConfirmClarm): PickStep =>
  async run => {
    const reply = await run.send(handoverRequest(run.form, qrCodeId, handover));
    if (!reply) return false;
    const msg = reply.getMsg();
    if (reply.isSuccess()) {
      return run.accept(msg || '认领成功', [
        ({page}) => {
          Method.showToast(msg || '认领成功');
          leave(page);
          return true;
        },
      ]);
    }
    // The code is compared as text, so a number and a string both match. Only 6666 brings the
    // title and its own button: a batch handover then reads 成交失败, a single one 摘单失败. With another
    // code the message goes out alone.
    const isKnownRefusal = String(reply.getCode()) === '6666';
    const title = handover.orderId ? '摘单失败' : '成交失败';
    return run.refuse(isKnownRefusal ? {title, msg, ok: '关闭'} : {msg});
  };

interface HandoverProps {
  handover: RspScanConfirmClarm;
}

/**
 * Only freight type '0' is labelled as a price for the whole vehicle; another value, even an empty
 * one, shows as a unit price.
 */
const OrderScanGoodInfoView = ({handover}: HandoverProps) => (
  <>
    <GoodsCard description={handover.goodsDescription} most={7}>
      <Text style={look.label}>
        {handover.expectFreightType === '0' ? '包车价' : '单价'}{' '}
        <Text style={look.amount}>{handover.carrierMoney}</Text>
      </Text>
    </GoodsCard>
    <FormRow label="货主">
      <FormValue icon={null} value={handover.consignorCompany} />
    </FormRow>
  </>
);

/**
 * The weight was settled with the handover, so the row only shows it. The same value seeds the
 * form as bacthWeight.
 */
const OrderScanPickWeightPacketView = ({handover}: HandoverProps) => (
  <FormRow label="预计承载吨位(吨)" note="最大承载力不得超过150吨">
    <FormValue icon={null} value={handover.weight} />
  </FormRow>
);

interface HandoverFormProps extends HandoverProps {
  page: BaseCommPage;
  qrCodeId: string;
}

const HandoverForm = ({page, qrCodeId, handover}: HandoverFormProps) => {
  // Built once, in the state initializer, so that the user's choices outlast each render; a
  // handover passed in later would be ignored. For a batch order orderOf puts the hugeOrderId in
  // the place of orderId, and handoverRequest reads it back from there.
  const [form] = useState(
    () =>
      new PickForm(
        page,
        {
          seed: {bacthWeight: handover.weight, carrierBidingMoney: handover.entryUnitMoney, setId: undefined},
          // The order matters: takeOver sends the claim and so stands last, after each check that
          // can still stop the run. The photo is asked about before the money.
          steps: () => [
            role,
            preAssignCheck,
            vehicleSubject,
            coldChain,
            handoverPhoto,
            handoverRestriction,
            takeOver(qrCodeId, handover),
          ],
        },
        {data: orderOf(handover), scene: PickSourceTools.SCENE_SOURCE},
      ),
  );
  // A boss picks a driver where others see the payee. Everyone else begins as himself, and
  // PickFrame holds the sections back until that role is restored. The insurance agreement is
  // listed for batch orders only.
  return (
    <PickFrame
      asHimself={!UserType.isBoss()}
      foot={<PickFreightBar text="确认认领" />}
      form={form}
      hasService={false}
      title="扫码确认认领"
    >
      <OrderConfig />
      <OrderScanGoodInfoView handover={handover} />
      {UserType.isBoss() ? <OrderPickOfferDriverView /> : <OrderPickPersonView />}
      <OrderPickOfferCarViewV1 />
      <OrderScanPickWeightPacketView handover={handover} />
      <OrderScanPickOfferOilView handover={handover} />
      <OrderScanPickOfferInsuranceView />
      <OrderScanPersonalProtectionView />
      <FormAgreements keys={handover.orderId ? [PERSONAL] : [INSURANCE, PERSONAL]} />
    </PickFrame>
  );
};

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderCyrScanPickingPage: {qrCodeId?: string};
  }
}

/** An order that was handed on by a code is taken over. */
export class OrderCyrScanPickingPage extends BaseCommPage<{handover?: RspScanConfirmClarm}> {
  private readonly qrCodeId = this.getParams<ScreenData['OrderCyrScanPickingPage']>().qrCodeId ?? '';
  state: {handover?: RspScanConfirmClarm} = {};

  /**
   * Whichever way the lookup fails, the message comes first and the screen closes once it is
   * answered. The state is set only for a handover that arrived.
   */
  async componentDidMount() {
    super.componentDidMount();
    const giveUp = (msg?: string | null) => void this.ask({msg}).then(() => closeScreen(this.props));
    const handover = await load(this, new ReqScanConfirmClarm({qrCodeId: this.qrCodeId}), {
      refused: reply => giveUp(reply.getMsg()),
      lost: () => giveUp(NO_NETWORK),
    });
    if (handover) this.setState({handover});
  }

  render() {
    const {handover} = this.state;
    // HandoverForm must not mount before the handover is loaded, because it builds its form from
    // the first one it gets.
    if (!handover) return <PageFrame page={this} title="扫码确认认领" />;
    return <HandoverForm handover={handover} page={this} qrCodeId={this.qrCodeId} />;
  }
}
