/*
 * Loads the order behind a scanned code and lets the user claim it through the common pick form.
 * Until the claim has arrived, only an empty frame is shown; if it cannot be loaded, the user is
 * told and the screen closes. The claim is then reshaped into the order text that PickForm takes,
 * with the huge order's id in orderId where there is one. The checks run in turn, sendClaim ends
 * them, and a refusal leaves the form open while success leaves the page.
 */
import {useState} from 'react';
import {Text} from 'react-native';
import {Method} from '../../../core/Method';
import {closeScreen} from '../../../core/navigation/closeScreen';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {UserType} from '../../common/login/UserType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave, load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {preAssignCheck} from '../check/location';
import {claimRestriction} from '../check/money';
import {claimPhoto, coldChain, vehicleSubject} from '../check/papers';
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
import {claimRequest, ReqScanConfirmClarm, type RspScanConfirmClarm} from './claimRequests';

const {INSURANCE, PERSONAL} = EAgreementType;

/** The claim as the forms know an order. */
const orderOf = ({
  hugeOrderId,
  orderId,
  weight,
  entryUnitMoney,
  expectFreightType,
  ...claim
}: RspScanConfirmClarm) =>
  JSON.stringify({
    ...claim,
    orderId: hugeOrderId || orderId,
    hugeOrderId: orderId ? '' : hugeOrderId,
    weight,
    price: entryUnitMoney,
    displayMoney: claim.carrierMoney,
    freightType: expectFreightType,
    cargoCategory: '1',
  });

const sendClaim =
  (qrCodeId: string, claim: RspScanConfirmClarm): PickStep =>
  async run => {
    // The request is built when this step runs, so it contains what the earlier steps and the user
    // have put into the form by then.
    const reply = await run.send(claimRequest(run.form, qrCodeId, claim));
    if (!reply) return false;
    const msg = reply.getMsg();
    if (reply.isSuccess()) {
      // An empty message from the back end is replaced by a fixed text, both here and in the
      // toast. The page is left in a follow-up step, not before the success is accepted.
      return run.accept(msg || '认领成功', [
        ({page}) => {
          Method.showToast(msg || '认领成功');
          leave(page);
          return true;
        },
      ]);
    }
    const isKnownRefusal = String(reply.getCode()) === '6666';
    // The title depends on whether the claim has an orderId of its own, and is shown only with the
    // known code. Other refusals show the message alone.
    const title = claim.orderId ? '摘单失败' : '成交失败';
    return run.refuse(isKnownRefusal ? {title, msg, ok: '关闭'} : {msg});
  };

interface ClaimProps {
  claim: RspScanConfirmClarm;
}

/**
 * carrierMoney is the price of the whole vehicle for freight type '0' and a unit price otherwise;
 * only the label tells which.
 */
const OrderScanGoodInfoView = ({claim}: ClaimProps) => (
  <>
    <GoodsCard description={claim.goodsDescription} most={7}>
      <Text style={look.label}>
        {claim.expectFreightType === '0' ? '包车价' : '单价'}{' '}
        <Text style={look.amount}>{claim.carrierMoney}</Text>
      </Text>
    </GoodsCard>
    <FormRow label="货主">
      <FormValue icon={null} value={claim.consignorCompany} />
    </FormRow>
  </>
);

/**
 * The weight is shown without an input: it is the same claim.weight that seeds bacthWeight in the
 * form.
 */
const OrderScanPickWeightPacketView = ({claim}: ClaimProps) => (
  <FormRow label="预计承载吨位(吨)" note="最大承载力不得超过150吨">
    <FormValue icon={null} value={claim.weight} />
  </FormRow>
);

interface ClaimFormProps extends ClaimProps {
  page: BaseCommPage;
  qrCodeId: string;
}

const ClaimForm = ({page, qrCodeId, claim}: ClaimFormProps) => {
  // The initialiser runs on the first render only, so what the user has entered survives later
  // ones. It also means that the form and its steps keep the claim and the code they were built
  // with.
  const [form] = useState(
    () =>
      new PickForm(
        page,
        {
          seed: {bacthWeight: claim.weight, carrierBidingMoney: claim.entryUnitMoney, setId: undefined},
          // Sending stands last because it takes the order: each check has to pass before it.
          steps: () => [
            role,
            preAssignCheck,
            vehicleSubject,
            coldChain,
            claimPhoto,
            claimRestriction,
            sendClaim(qrCodeId, claim),
          ],
        },
        {data: orderOf(claim), scene: PickSourceTools.SCENE_SOURCE},
      ),
  );
  // An owner chooses a driver, everybody else a payee. A claim with its own orderId asks for the
  // PERSONAL agreement only, a huge order for INSURANCE as well.
  return (
    <PickFrame
      asHimself={!UserType.isBoss()}
      foot={<PickFreightBar text="确认认领" />}
      form={form}
      hasService={false}
      title="扫码确认认领"
    >
      <OrderConfig />
      <OrderScanGoodInfoView claim={claim} />
      {UserType.isBoss() ? <OrderPickOfferDriverView /> : <OrderPickPersonView />}
      <OrderPickOfferCarViewV1 />
      <OrderScanPickWeightPacketView claim={claim} />
      <OrderScanPickOfferOilView claim={claim} />
      <OrderScanPickOfferInsuranceView />
      <OrderScanPersonalProtectionView />
      <FormAgreements keys={claim.orderId ? [PERSONAL] : [INSURANCE, PERSONAL]} />
    </PickFrame>
  );
};

/** An order that was handed on by a code is taken over. */
export class OrderCyrScanPickingPage extends BaseCommPage<{claim?: RspScanConfirmClarm}> {
  /**
   * Read once when the page is created; a missing parameter becomes empty text, and the query is
   * still made with it.
   */
  private readonly qrCodeId = this.getParams<{qrCodeId?: string}>().qrCodeId ?? '';
  state: {claim?: RspScanConfirmClarm} = {};

  async componentDidMount() {
    super.componentDidMount();
    // The screen closes only after the user has answered the message. Nobody waits for the
    // promise, hence the void.
    const giveUp = (msg?: string | null) => void this.ask({msg}).then(() => closeScreen(this.props));
    const claim = await load(this, new ReqScanConfirmClarm({qrCodeId: this.qrCodeId}), {
      refused: reply => giveUp(reply.getMsg()),
      lost: () => giveUp('网络异常，请稍后重试！'),
    });
    // Without a claim the state stays empty, since the handlers above have already taken over.
    if (claim) this.setState({claim});
  }

  render() {
    const {claim} = this.state;
    // ClaimForm may be mounted only once the claim is there, because it builds its form from it on
    // the first render.
    if (!claim) return <PageFrame page={this} title="扫码确认认领" />;
    return <ClaimForm claim={claim} page={this} qrCodeId={this.qrCodeId} />;
  }
}
