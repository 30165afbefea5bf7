/*
 * Offers protection of the driver and sells it straight from the card, apart from the shipment
 * form. A press starts a run of two steps: agreed shows the treaties and waits for consent, then
 * bought sends the purchase. Both share a Purchase as the form of the run, and its callback
 * switches the card to its bought state. The card is drawn only if the service reports an offer.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {isHandled} from '../../../core/http/http';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {AgreementRow} from '../../common/agreement/AgreementRow';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {
  agreementsOf,
  type ContentIds,
  ReqQueryPlateFormTreatyList4App,
  treatyUsers,
} from '../../common/agreement/treaties';
import {look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Run, type Step} from '../../widget/page/Run';
import {useAnswer} from '../../widget/page/useAnswer';
import {explainPersonal} from '../../common/protection/explainPersonal';
import {OfferRow} from '../../widget/form/OfferRow';
import {refreshWaybill} from '../form/ending';

/** Protection of the driver himself, if it is on offer for an order. */
class RspInCarrierPersonalAccidentPolic extends ResultData {
  /** "1": on offer. */
  isPersonalAccidentPolicy = '';
  actualPolicyFee = '';
  /** In units of ten thousand yuan. */
  accidentalDeathInsuranceAmount = '';
  /**
   * Not drawn on the card, but it goes to explainPersonal along with the whole offer.
   */
  accidentalMedicalInsuranceAmount = '';
}

class ReqQueryBuyInCarrierPersonalAccidentPolicy extends service(
  'oms-app/carrier/common/queryBuyInCarrierPersonalAccidentPolicy',
  {orderId: text},
  RspInCarrierPersonalAccidentPolic,
) {}

/**
 * The policySource is preset, so the purchase step supplies just the orderId.
 */
class ReqAddCarrierPersonalAccidentPolicy extends service(
  'oms-app/carrier/common/addBuyInCarrierPersonalAccidentPolicy',
  {orderId: text, policySource: '2'},
  ResultData,
) {}

interface Purchase {
  orderId?: string;
  /**
   * A callback, not a flag: the bought step calls it once the purchase has gone through.
   */
  isBought: () => void;
}

/**
 * Gives true only if the user has both ticked the box and confirmed. A missing reply or a
 * cancelled dialog gives false.
 */
const agreed: Step<Purchase> = async run => {
  const reply = await run.query(new ReqQueryPlateFormTreatyList4App());
  if (!reply) return false;
  const agreements = isHandled(reply)
    ? agreementsOf(reply.dataArray ?? [], [EAgreementType.PERSONAL], treatyUsers.carrier)
    : [];
  // Lives outside the component, because this step can't read the state of Consent. The onCheck
  // callback copies each change into it.
  let isTicked = false;
  // A function, so that each round of the loop opens a new dialog. A new round starts only while
  // isTicked is false, which matches the unticked box of a fresh Consent.
  const ask = () =>
    run.ask({
      title: '人身安全保障服务确认',
      views: <Consent agreements={agreements} onCheck={value => (isTicked = value)} />,
      cancel: '放弃购买',
      ok: '确认购买',
    });
  // The user can't buy without having agreed.
  while (await ask()) {
    if (isTicked) return true;
    // Confirming without a tick leads here, and the loop then asks again.
    Method.showToast('请勾选同意');
  }
  return false;
};

const bought: Step<Purchase> = async run => {
  const done = await run.submit(new ReqAddCarrierPersonalAccidentPolicy({orderId: run.form.orderId}));
  if (!done) return false;
  // Comes after the check of the submission, so a failed purchase leaves the card as it was and
  // the user can try again.
  run.form.isBought();
  refreshWaybill();
  return true;
};

interface ConsentProps {
  agreements: ContentIds[];
  onCheck: (isTicked: boolean) => void;
}

/**
 * Keeps the tick twice: its own state redraws the box, and onCheck hands the value to the step
 * that waits for the dialog. Without agreements the row is left out.
 */
const Consent = ({agreements, onCheck}: ConsentProps) => {
  const [checked, setChecked] = useState(false);
  return (
    <>
      <Text style={styles.question}>确认购买人身安全保障，点击确认购买后无法取消选择。</Text>
      {agreements.length > 0 && (
        <AgreementRow
          checked={checked}
          links={agreements.map(({contentDescAlias = '', url = ''}) => ({
            title: contentDescAlias,
            open: () => Method.openWeb(contentDescAlias, url),
          }))}
          style={styles.consent}
          onCheck={value => {
            setChecked(value);
            onCheck(value);
          }}
        />
      )}
    </>
  );
};

interface ShipmentPersonalProtectionViewProps {
  page: BaseCommPage;
  orderId?: string;
  /** There is an offer. */
  showIcon?: () => void;
}

/** Protects the driver himself. It is bought at once, without waiting for the shipment. */
export const ShipmentPersonalProtectionView = ({
  page,
  orderId,
  showIcon,
}: ShipmentPersonalProtectionViewProps) => {
  // Starts as false on every mount, so it records only a purchase made on this card.
  const [isBought, setBought] = useState(false);
  const offer = useAnswer(new ReqQueryBuyInCarrierPersonalAccidentPolicy({orderId}));
  const isOffered = offer?.isPersonalAccidentPolicy === '1';

  // An effect event keeps showIcon out of the dependencies, so an offer is reported when it
  // appears and not again for each new callback.
  const tell = useEffectEvent(() => showIcon?.());
  useEffect(() => {
    if (isOffered) tell();
  }, [isOffered]);

  if (!isOffered) return null;
  const {actualPolicyFee, accidentalDeathInsuranceAmount: death} = offer;
  // Hands over the whole offer, so the explanation can use amounts that the card leaves out.
  const explain = () => explainPersonal(offer);
  // The order of the steps matters: consent has to be given before the purchase is sent. The run
  // is named after the order, which tells it apart from a run for another order.
  const buy = () =>
    Run.start(page, `personal protection ${orderId}`, [agreed, bought], {
      orderId,
      isBought: () => setBought(true),
    });

  // Without price and onPress, OfferRow draws no checkbox, so the bought card offers no second
  // purchase.
  if (isBought) {
    return (
      <OfferRow explain={explain} title="人身安全保障">
        <Text style={look.label}>已选择购买，请及时关注购买结果。</Text>
      </OfferRow>
    );
  }
  return (
    <OfferRow explain={explain} price={actualPolicyFee} title="人身安全保障" onPress={buy}>
      <Text style={look.text}>{`${actualPolicyFee}元购买${death}万元人身安全保障`}</Text>
      <Text style={look.label}>
        选购后不支持变更承运人 ,若有疑问咨询
        <Text accessibilityRole="link" style={look.link} onPress={() => Method.openLineServer()}>
          【在线客服】
        </Text>
      </Text>
    </OfferRow>
  );
};

const styles = StyleSheet.create({
  question: {...look.text, lineHeight: 20},
  consent: {alignSelf: 'stretch'},
});
