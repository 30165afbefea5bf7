import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {closeScreen} from '../../../core/navigation/closeScreen';
import {AntiDraudDialog} from '../../common/antiFraud/AntiDraudDialog';
import {colour} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {useAnswer} from '../../widget/page/useAnswer';
import {ReqQueryOrderConfig} from '../energy/energyRequests';
import {useChoice, useCurrentAnswer, useForm} from '../form/FormContext';
import {payeeIdOf} from '../form/PickForm';
import {CysElectSignContractView} from '../signing/CysElectSignContractView';
import {SupplementaryAgreement} from '../signing/SupplementaryAgreementDialog';
import {BARRED, ReqQueryCheckFranchiseesBlack} from '../vehicle/franchisee';

interface FraudNoticeProps {
  /** Also sends the id of the order's set. */
  bySet?: boolean;
  /** Runs once the user has accepted the notice, so never when none was due. */
  onClose?: () => void;
}

/** The notice against fraud that is due before the pick or bid. */
const FraudNotice = ({bySet = false, onClose}: FraudNoticeProps) => {
  const {record, source} = useForm();
  const {orderId, setId, goodsSource} = record;
  return (
    <AntiDraudDialog
      goodsSource={goodsSource}
      orderId={orderId}
      selectNode={source === 1 ? '2' : '1'}
      setId={bySet ? setId : undefined}
      onClose={onClose}
    />
  );
};

class ReqCheckHasOtherBankcard extends service(
  'oms-app/carrier/common/checkHasOtherBankcard',
  {orderId: text},
  ResultData,
) {}

const IS_CHARGED = '2222';

/** A user who is paid to a card of another bank may be charged for it. */
const ServiceCharge = () => {
  const {orderId} = useForm().record;
  const [charge, setCharge] = useState<string>();
  useAnswer(new ReqCheckHasOtherBankcard({orderId}), {
    refused: reply => {
      if (reply.data?.resultCode === IS_CHARGED) setCharge(reply.getMsg());
    },
  });
  return <Notice closable text={charge} />;
};

/** Warns a carrier or vehicle owner of fraud, and tells him of a charge before he picks. */
export const PickAntiFraud = ({bySet}: Pick<FraudNoticeProps, 'bySet'>) => {
  const {source} = useForm();
  const [isAccepted, setAccepted] = useState(false);
  return (
    <>
      <FraudNotice bySet={bySet} onClose={() => setAccepted(true)} />
      {isAccepted && source === 0 && <ServiceCharge />}
    </>
  );
};

/** A franchisee may bar the user from the order. */
const FranchiseeBlock = () => {
  const {page, record} = useForm();
  const {orderId} = record;
  const answer = useAnswer(new ReqQueryCheckFranchiseesBlack({orderId}));
  const isBarred = answer?.isFranchiseesBlack === '1';
  useEffect(() => {
    if (!isBarred) return;
    const told = page.ask({msg: BARRED, canBack: false});
    void told.then(() => closeScreen(page.props));
  }, [isBarred, page]);
  return null;
};

/** What a carrier or vehicle owner sees first. */
export const OpeningNotices = ({withAgreement = true, bySet = false}) => (
  <>
    {withAgreement && <SupplementaryAgreement />}
    <PickAntiFraud bySet={bySet} />
    <FranchiseeBlock />
  </>
);

/** What an enterprise sees first: before anything else it needs its contract with the platform. */
export const EnterpriseOpeningNotices = () => {
  const [isUnderContract, setUnderContract] = useState(false);
  return (
    <>
      <CysElectSignContractView callback={() => setUnderContract(true)} />
      {isUnderContract && <FraudNotice />}
    </>
  );
};

/**
 * Which part of the freight the order pays as oil or gas, for all sections that go by it. It is asked again with each
 * vehicle: one lost answer must not leave the whole form without it.
 */
export const OrderConfig = () => {
  const {choices, record} = useForm();
  const {orderId, setId} = record;
  const heavy = useChoice('amount', amount => amount.heavy);
  const also = useChoice('vehicle', vehicle => vehicle?.vehicleId);
  const {latest, shown: config} = useCurrentAnswer(new ReqQueryOrderConfig({orderId, heavy, setId}), {also});
  const isConfigLatest = Boolean(latest);
  const payee = useChoice('payee', payeeIdOf);
  // A press that finds the terms itself puts them there, too. They go with the payee and the quantity that they are for.
  useEffect(() => choices.put({config, isConfigLatest}), [choices, config, isConfigLatest, payee, heavy]);
  return null;
};

class ReqAuthentication extends service(
  'ims-app/coupon/queryActivityAuthentication',
  {ownerId: text},
  ResultData,
) {}

/** Whether the shipper gives away a coupon at present. */
const useCouponActivity = () => {
  const {consignorUserId: ownerId} = useForm().record;
  return useAnswer(new ReqAuthentication({ownerId}));
};

/** The question alone, for forms that do not show the answer: the platform expects it whenever an order is opened. */
export const CouponActivity = () => {
  useCouponActivity();
  return null;
};

/** Tells of a coupon that the shipper gives away. */
export const OrderPickCouponToast = () => {
  const [isClosed, setClosed] = useState(false);
  const activity = useCouponActivity();
  const text = isClosed ? undefined : activity?.resultMsg;
  // A tap anywhere closes it.
  return (
    <Notice calm closable icon="order_pick_offer_coupn_icon" text={text} onPress={() => setClosed(true)} />
  );
};

class RspCheckMyBank extends ResultData {
  bankCardType = '';
}

class ReqCheckMyBank extends service('oms-app/carrier/common/queryCheckFamilyBankCard', {}, RspCheckMyBank) {}

/** What the user should know of the card that the freight goes to. It concerns only a carrier who picks for himself. */
export const OrderMyBindBankToastView = () => {
  const {boss, enterprise} = useChoice('payee');
  const isHimself = !boss?.carrierBossId && !enterprise;
  const card = useAnswer(isHimself && new ReqCheckMyBank());
  return <Notice icon="gray_warning" text={card?.bankCardType === '1' && card.resultMsg} />;
};

class RspGetPreferSupplyRetainInfo extends ResultData {
  /** "1" a coupon, "2" points. */
  awardType = '';
  integralNum = '';
}

class ReqGetPreferSupplyRetainInfo extends service(
  'ims-app/activity/getPreferSupplyRetainInfo',
  {},
  RspGetPreferSupplyRetainInfo,
) {}

/** What the platform gives with an order that it prefers: a tag above the button. */
export const PreferSupplyRetainTagView = ({children}: {children: ReactNode}) => {
  const {priorSelectFlag} = useForm().record;
  const info = useAnswer(priorSelectFlag === '1' && new ReqGetPreferSupplyRetainInfo());
  const gifts: Record<string, string> = {'1': '加赠优惠券', '2': `加赠${info?.integralNum ?? ''}积分`};
  const gift = gifts[info?.awardType ?? ''];
  return (
    <>
      {children}
      {gift && (
        <Text numberOfLines={1} style={styles.gift}>
          {gift}
        </Text>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  gift: {
    position: 'absolute',
    right: 14,
    bottom: 55,
    minWidth: 72,
    height: 20,
    paddingHorizontal: 8,
    borderRadius: 10,
    borderBottomRightRadius: 0,
    backgroundColor: colour.waiting,
    color: 'white',
    fontSize: 12,
    lineHeight: 20,
    textAlign: 'center',
    overflow: 'hidden',
  },
});
