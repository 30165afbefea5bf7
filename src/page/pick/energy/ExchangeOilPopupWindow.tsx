/*
 * Offers the exchange after a successful pick, from loading the offer to sending the user's
 * choice. The order's configuration, the bonus and the usual ratio are asked for separately and
 * may arrive in any order, so the share is worked out anew on each render from whatever is there.
 * The user changes it in the rows, and `exchange` sends it once it is complete and the agreement
 * is accepted. The popup closes after a successful exchange or a refusal; a failed exchange leaves
 * it open.
 */
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import type {TrackingParams} from '../../../core/tracking/PageParamStore';
import {onEvent} from '../../../core/tracking/Tracking';
import {type AgreementHandle, AgreementView} from '../../common/agreement/AgreementView';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import type {UIPickData} from '../../common/pick/UIPickData';
import {ButtonRow} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {useHearOnTop} from '../../widget/page/hearOnTop';
import {submit} from '../../widget/page/Run';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIPopup} from '../../widget/UIPopup';
import {orderOrigin} from '../../common/orderOrigin';
import {DiscountStrip} from './DiscountStrip';
import {
  ReqQueryCarrierAdvanceOilCouponInfo,
  ReqQueryCarrierOilConsumeInfo,
  ReqQueryOrderConfig,
  ReqQueryStrongOilFlag,
} from './energyRequests';
import {useReward} from './reward';
import {isComplete, shareFields} from './shareFields';
import {hasLightRules, shareOffer} from './shareOffer';
import {ShareRows} from './ShareRows';
import {useShare} from './useShare';
import {useVisit} from '../../widget/page/useVisit';

class ReqAddDelistOilCard extends service(
  'oms-app/carrier/common/addDelistOilCard',
  {
    orderId: text,
    ...texts(
      'sdOilCardFlag',
      'oilCalculateType',
      'oilCardOrGas',
      'oilFixedCredit',
      'gasFixedCredit',
      'sdOilCardRatio',
      'sdGasCardRatio',
      'configOilPlan',
    ),
  },
  ResultData,
) {}

interface ExchangeOilPopupWindowProps {
  page: BaseCommPage;
  /** The pick that was just made. */
  record: UIPickData;
  /** The order that came out of it. */
  orderId: string;
  /**
   * Called after a successful exchange and after a refusal alike, so it does not tell the caller
   * which it was.
   */
  onClose: () => void;
}

const PAGE = 'zdhpytc';

/** The back end works out the offer after the pick: so it is asked several times, with this pause. */
const ROUNDS = 4;
const ROUND_MS = 2000;

/**
 * Counts from 1 to 4, one step every 2000 ms, so the last step comes about six seconds after
 * opening. At 4 no timer is set and the count stays there. The cleanup stops a pending step when
 * the popup goes away.
 */
const useRounds = () => {
  const [round, setRound] = useState(1);
  useEffect(() => {
    const next = round < ROUNDS ? setTimeout(setRound, ROUND_MS, round + 1) : undefined;
    return () => clearTimeout(next);
  }, [round]);
  return round;
};

const pointsText = (points: string) =>
  `${LanguageType.getTxt('限时送')}${points}${LanguageType.getTxt('积分兑换')}`;

/**
 * Status "0" gives plan "3" and "1" gives "1". Any other status, or none yet, gives undefined.
 */
const planOf = (oilStatus = '') => ({'0': '3', '1': '1'})[oilStatus];

/** After the pick, offers to pay a part of its freight as oil or gas. */
export const ExchangeOilPopupWindow = ({page, record, orderId, onClose}: ExchangeOilPopupWindowProps) => {
  // `pickedId` is the order as it was picked, `orderId` from the props the one that came out of
  // the pick. The questions below use the first; the exchange prefers the second.
  const {orderId: pickedId, bacthWeight: heavy, setId, vehicle, carrierBidingMoney} = record;
  const also = useRounds();
  // The round goes in as `also`, for this question and for the bonus. The other questions do
  // without it.
  const config = useAnswer(new ReqQueryOrderConfig({orderId: pickedId, heavy, setId}), {
    also,
    keeps: true,
    refused: 'toast',
  });
  // Asked when the configuration has rules for light vehicles that apply to this one. Its answer
  // then takes the place of the configuration; until it comes, or if it is not asked, the
  // configuration itself is used.
  const light = useAnswer(hasLightRules(config, vehicle) && new ReqQueryStrongOilFlag({orderId: pickedId}));
  const info = light ?? config;
  const bonus = useAnswer(new ReqQueryCarrierAdvanceOilCouponInfo({orderId: pickedId}), {also, keeps: true});
  const usual = useAnswer(new ReqQueryCarrierOilConsumeInfo({orderId: pickedId}));
  const offer = shareOffer(info, vehicle ?? {});
  // The share starts as taken, since the user declines by closing the popup and not by unticking a
  // row.
  const {share: chosen, change} = useShare(info, offer && {...offer, state: 'taken'});
  // The usual ratio may come late: one that the user has chosen until then stays.
  const share = chosen && {...chosen, ratio: chosen.ratio || usual?.defaultOilCardRatio || ''};
  // Gets the share with the usual ratio filled in. If the user has chosen none and the usual ratio
  // is 30, the reward is worked out for 30; once he picks 20, it is 20.
  const reward = useReward(info, share, {record, fuelType: vehicle?.fuelType, heavy, carrierBidingMoney});
  const agreements = useRef<AgreementHandle>(null);

  const visit = {pageId: PAGE, requestParam: {orderid: pickedId, ...orderOrigin.get()}};
  useVisit(PAGE, visit.requestParam);
  const givesPoints = bonus?.awardIntegralFlag === '1';
  // Depends on the flag and not on the whole bonus, so a repeated answer that grants the points
  // again does not report the exposure a second time.
  useEffect(() => {
    if (!givesPoints) return;
    onEvent({pageId: PAGE, tableId: `${PAGE}_jf`, event: 'exposure', requestParam: {orderid: orderId}});
  }, [givesPoints, orderId]);

  const trackRow = (element: string, more?: TrackingParams) =>
    onEvent({pageId: 'qdy', tableId: `qdy_${element}`, requestParam: {orderid: pickedId, ...more}});

  const exchange = async () => {
    // The buttons are there before the offer has loaded, so a press can come too early, or when
    // there is nothing to exchange.
    if (!info || !share) {
      Method.showToast('暂无可兑换的油气品');
      return;
    }
    const fields = shareFields(info, share);
    // The fields of the share are spread first, so the values written after them win. The gas flag
    // becomes "2" for gas and "1" for oil. The plan is taken from the configuration even when the
    // light rules have replaced it as `info`.
    const request = new ReqAddDelistOilCard({
      ...fields,
      orderId: orderId || pickedId,
      oilCardOrGas: fields.booleanGas ? '2' : '1',
      configOilPlan: planOf(config?.oilStatus),
    });
    // An incomplete share ends the question at once, without bringing up the agreement. If the
    // agreement view is not mounted, that counts as not accepted.
    const asked = async () => isComplete(share) && ((await agreements.current?.check()) ?? false);
    if (await submit(page, `energy ${orderId}`, request, {asked})) onClose();
  };
  // The host asks for it when the user goes on there.
  useHearOnTop(Constant.event_pick_success_page, () => void exchange());

  // The press is reported without waiting for the exchange, so the event says that the user
  // confirmed, not that it worked.
  const confirm = () => {
    void exchange();
    onEvent({...visit, tableId: `${PAGE}_qrdh`});
  };
  // Serves the button and the popup's own close alike, so both are reported as a refusal.
  const refuse = () => {
    onClose();
    onEvent({...visit, tableId: `${PAGE}_wbdh`});
  };

  // The head needs a discount in the configuration, and the rows need both an offer and a share.
  // The agreement and the buttons do not wait for either, so the user can decline while the offer
  // is still loading.
  return (
    <UIPopup title={LanguageType.getTxt('成功摘单！本单运费兑换油气品可享优惠')} onClose={refuse}>
      {config?.minDiscountPercent ? (
        <View style={styles.head}>
          {config.oilStatus === '0' ? (
            <Text style={look.text}>
              兑换后享衡远专属价，平台直接补贴 <Text style={styles.marked}>2.5%-5.2%</Text>
            </Text>
          ) : (
            <Text style={styles.tip}>{reward ?? '部分运费以油/气卡形式体现，加油时可享受优惠'}</Text>
          )}
          <DiscountStrip
            bonus={bonus}
            info={config}
            pointsIcon="icon_oil_youhui"
            pointsText={pointsText}
            onCross={() => onEvent({...visit, tableId: `${PAGE}_gb`})}
          />
        </View>
      ) : null}
      {info && share && <ShareRows hasCaption info={info} share={share} track={trackRow} onChange={change} />}
      <AgreementView
        keys={[EAgreementType.OIL]}
        orderId={pickedId}
        ref={agreements}
        style={styles.agreements}
      />
      <ButtonRow
        actions={[
          {text: LanguageType.getTxt('我不兑换'), outlined: true, onPress: refuse},
          {text: LanguageType.getTxt('确认兑换'), onPress: confirm},
        ]}
      />
    </UIPopup>
  );
};

const styles = StyleSheet.create({
  head: {gap: 6, paddingHorizontal: 14, paddingVertical: 8},
  tip: {...look.label, color: colour.waiting},
  marked: {color: colour.refused},
  agreements: {paddingHorizontal: 14},
});
