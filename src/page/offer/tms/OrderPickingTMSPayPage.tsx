/*
 * Lets the user confirm route, costs, coupon, way to pay and agreements of an order, then runs the
 * payment. The class keeps what must last as long as the screen, the form handle and its sections,
 * and the function component below it holds the hooks. Choices live in a store that the coupon
 * hook, the list of channels and the checks share. A press on the button starts one run: it looks
 * for an earlier payment, then passes the checks, which fill a new TmsPayment, and only then takes
 * the order and pays.
 */
import {createRef, type RefObject, useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {shortest} from '../../../core/utils/NumUtil';
import {recordFrom} from '../../../core/utils/objectMapper';
import {AgreementView} from '../../common/agreement/AgreementView';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {orderOrigin} from '../../common/orderOrigin';
import {UIPickData} from '../../common/pick/UIPickData';
import {cargoUnit} from '../../common/waybill/cargoUnit';
import {ChoiceStore, useStored} from '../../pick/form/ChoiceStore';
import {BottomButton} from '../../widget/BottomButton';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {FormSections, FormSectionsContext} from '../../widget/form/FormSections';
import {useCheck} from '../../widget/form/useCheck';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run} from '../../widget/page/Run';
import {useAnswer} from '../../widget/page/useAnswer';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {UIImage} from '../../widget/picture/UIImage';
import {useTmsContract} from './contractRequests';
import {ReqQueryDeistExtractCommissionMoney} from './feeRequests';
import {inHisName, isChannelChosen, takeAndPay} from './pay';
import {ReqQueryPaymentType} from './payRequests';
import {earlierPayment, type PayStep} from './payResult';
import {PayView} from './PayView';
import {TechServiceCouponView, useServiceCoupon} from './TechServiceCouponView';
import {costOf, type PaymentChoices, TmsPayment} from './TmsPayment';

interface Params {
  pickData?: object;
  startAddress?: string;
  endAddress?: string;
  price?: string;
  freightType?: string;
  cargoCategory?: string | number;
  mLongitude?: string;
  mLatitude?: string;
}

/**
 * Merges this screen's parameters into the shared map of screens, under the same name as the
 * class.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderPickingTMSPayPage: Params;
  }
}

/**
 * String() lets a freightType that arrives as the number 0 count as '0', whatever the declared
 * type says.
 */
const unitOf = ({freightType, cargoCategory}: Params) =>
  String(freightType) === '0' ? '趟' : cargoUnit(cargoCategory);

/** An order of a shipper's own system is the user's once he has paid its deposit and the platform's fee. */
export class OrderPickingTMSPayPage extends BaseCommPage {
  /**
   * Field initialisers run from top to bottom: pick reads params, and sections takes form, so
   * these lines can't be swapped freely.
   */
  private readonly params = this.getParams<Params>();
  private readonly pick = recordFrom(UIPickData, this.params.pickData);
  private readonly form = createRef<FormHandle>();
  private readonly sections = new FormSections(this.form, '支付信息有变化，请确认后重新支付');

  render() {
    const {form, params, pick, sections} = this;
    return (
      <FormSectionsContext value={sections}>
        <Payment form={form} page={this} params={params} pick={pick} sections={sections} />
      </FormSectionsContext>
    );
  }
}

interface PaymentProps {
  page: BaseCommPage;
  params: Params;
  pick: UIPickData;
  form: RefObject<FormHandle | null>;
  sections: FormSections;
}

/**
 * The check registers under this name and takes its values anew under it, so both uses have to
 * agree.
 */
const PLACE = 'payment';

const Payment = ({page, params, pick, form, sections}: PaymentProps) => {
  const {sourceId, consignorUserId} = pick;
  // Read once, on the first drawing, so the payer stays the same object for every payment begun on
  // this screen.
  const [payer] = useState(() => ({bossUserId: Method.getLogin().carrierBossId ?? ''}));
  // Made once and kept over redraws. Code that runs after an await reads choices.now, since the
  // coupon and channel below are those of the last drawing.
  const [choices] = useState(() => new ChoiceStore<PaymentChoices>({}));
  const coupon = useStored(choices, 'coupon');
  const channel = useStored(choices, 'channel');
  const [fees, askForFees] = useNeededAnswer(
    new ReqQueryDeistExtractCommissionMoney({consignorUserId, sourceId}),
  );
  // The cost is worked out without a coupon here, because the coupon is what this hook has yet to
  // find. The next line puts it in.
  const {count, findCoupon} = useServiceCoupon(pick, costOf(fees).fee > 0, choices);
  const cost = costOf(fees, coupon);

  // Counts the presses on the button while the channels are missing, and goes to useAnswer along
  // with the request for them.
  const [attempts, setAttempts] = useState(0);
  // With a total of 0 no request is made, and the list of channels is not drawn either.
  const channels = useAnswer(cost.total > 0 && new ReqQueryPaymentType(), {also: attempts})?.rootArray;
  useEffect(() => {
    const usual = channels?.find(({isDefault}) => isDefault === '1');
    // The default only fills a gap: a channel that the user has picked stays when the channels
    // arrive again. If none is marked as default, nothing is chosen until he picks one.
    if (usual && !choices.now.channel) choices.put({channel: usual});
  }, [channels, choices]);

  useCheck(
    async (payment: TmsPayment, run) => {
      // The run stops here even when the fees do arrive, and the next press goes on with them. If
      // they don't arrive, no toast is shown from here.
      if (!fees) {
        // The user has to see the costs before he pays them.
        if (await askForFees(run)) Method.showToast('请确认费用后重新支付');
        return false;
      }
      // Has to come before the copy below, as it may put a coupon into the store.
      await findCoupon(run);
      // The payment gets a copy of the choices as they are now, together with the fees they were
      // made for.
      Object.assign(payment, choices.now, {fees});
      // findCoupon may have changed the coupon's id, which is one of the values in holds. They are
      // taken anew so that a coupon found by the run itself does not pass for a change by the
      // user.
      sections.holdAnew(run, PLACE);
      return isChannelChosen(payment);
    },
    {place: PLACE, holds: () => [choices.now.coupon?.userCouponId, choices.now.channel?.payType]},
  );

  // The name check runs at the start of the run, and again ahead of stillHolds whenever the
  // sections call the function they get here.
  const begin: PayStep = run => {
    sections.begin(run, () => run.go([inHisName, sections.stillHolds]));
    return inHisName(run);
  };
  // Each press makes a new TmsPayment, so nothing that an earlier try wrote into one carries over.
  // The order of steps matters: an earlier payment is dealt with before the form is checked, and
  // takeAndPay comes last because it needs the fees and choices that the checks fill in.
  const onPressPay = () => {
    if (!channels) setAttempts(attempts + 1);
    const steps = [begin, earlierPayment, sections.checked<TmsPayment, BaseCommPage>(), takeAndPay];
    void Run.start(page, `payment ${sourceId}`, steps, new TmsPayment(payer, pick, params));
  };

  return (
    <PageFrame
      bottom={<BottomButton text="立即支付" onPress={onPressPay} />}
      page={page}
      pageId="qdqry"
      pageParams={{orderid: sourceId, ...orderOrigin.get()}}
      title="抢单确认"
    >
      <FormScroll ref={form}>
        <Route {...params} />
        {fees && (
          <View style={styles.block}>
            <FormRow label="订金">
              {fees.depositType !== '3' && (
                <UIImage source={fees.depositType === '2' ? 'ic_noketui' : 'ic_ketui'} style={styles.tag} />
              )}
              <FormValue
                icon={null}
                value={fees.depositType === '3' ? '免订金' : `${fees.depositAmount || 0}元`}
              />
            </FormRow>
            <FormRow label="技术服务费">
              <FormValue icon={null} value={`${shortest(cost.fee)}元`} />
            </FormRow>
            {cost.fee > 0 && (
              <TechServiceCouponView count={count} coupon={coupon} off={cost.off} pick={pick} />
            )}
            <Text style={[look.text, styles.total]}>
              合计 <Text style={look.amount}>{shortest(cost.total, 2)}</Text>元
            </Text>
          </View>
        )}
        {cost.total > 0 && (
          <PayView channels={channels} chosen={channel} onChoose={chosen => choices.put({channel: chosen})} />
        )}
        <ArgeermView modeType={pick.modeType} />
      </FormScroll>
    </PageFrame>
  );
};

const Route = (params: Params) => (
  <View style={[styles.block, styles.route]}>
    <View style={styles.stop}>
      <UIImage source="icon_start_new" style={styles.mark} />
      <Text style={[look.name, styles.place]}>{params.startAddress}</Text>
      <Text style={look.text}>
        {params.price}元/{unitOf(params)}
      </Text>
    </View>
    <UIImage source="icon_pick_tms_line_vertical" style={styles.way} />
    <View style={styles.stop}>
      <UIImage source="icon_end_new" style={styles.mark} />
      <Text style={[look.name, styles.place]}>{params.endAddress}</Text>
    </View>
  </View>
);

/**
 * Lists the agreements to tick, with the shipper's contract among them if there is one, and holds
 * payment back until it is known whether there is.
 */
const ArgeermView = ({modeType}: {modeType?: string}) => {
  const {contract, isKnown, ask} = useTmsContract();
  useCheck(() => {
    // Asks isKnown and not contract, so an answer without a contract would pass too. The list then
    // has just the agreement chosen by modeType.
    if (isKnown) return true;
    // Not awaited: this press fails at once with the toast, and the user presses again when the
    // contract is there.
    void ask();
    Method.showToast('协议加载中，请稍候');
    return false;
  });
  const {TMS_INVOICE, TMS} = EAgreementType;
  const entry = contract && {
    contentDescAlias: contract.templateTypeName,
    hookShow: true,
    url: webPage('contract', `pdfDisplay?url=${contract.signatureFileUrl}`, http.url()),
  };
  return (
    <AgreementView
      alwaysAsk
      extrasFirst
      plainNames
      extraContentIds={entry && [entry]}
      keys={[modeType === '1' ? TMS_INVOICE : TMS]}
      style={styles.agreements}
      tracked={false}
      unticked="请阅读并勾选协议"
    />
  );
};

/**
 * The line between the stops is as wide as their marks, which keeps it centred between the two
 * icons.
 */
const MARK = 16;

const styles = StyleSheet.create({
  block: {marginBottom: 8, backgroundColor: colour.card},
  route: {padding: 14},
  stop: {flexDirection: 'row', alignItems: 'center', gap: 8},
  mark: {width: MARK, height: MARK},
  place: {flex: 1},
  way: {width: MARK, height: 14, marginVertical: 2},
  tag: {width: 40, height: 16, marginRight: 8},
  total: {padding: 14, textAlign: 'right'},
  agreements: {marginHorizontal: 14, marginBottom: 14},
});
