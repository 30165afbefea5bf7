/*
 * Lays out one application from top to bottom: its state, the facts of the negotiation, the money,
 * a warning, the remark with its pictures, and the log. Everything is derived from the breach on
 * each render; the only input is the choice about the driver's protection, which comes in as
 * refund and goes out through onRefund. An application about a deposit has no money section, so
 * the negotiation section takes over the deposit and the exemption text. Rows that don't apply are
 * put into the lists as false or an empty value.
 */
import type {Ref} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import {TextUtils} from '../../../core/utils/TextUtils';
import type {CommonItemE} from '../../widget/commonPage/CommonBody';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImagePostItem} from '../../widget/picture/UIImagePostItem';
import {Section} from '../../widget/Section';
import {DetailLink} from '../DetailLink';
import {RefundRow} from '../RefundRow';
import {asksRefund, carrierTotal, paysPremium, yuan} from './liability';
import {BREACH_ONLINE_SERVICE_LABEL, type RspQueryBreachApplyDetail} from './RspQueryBreachApplyDetail';

interface ContentProps {
  breach: RspQueryBreachApplyDetail;
  /** "1": the driver's protection is given back, "0": it is kept, '': not chosen yet. */
  refund: string;
  /**
   * The choice is held by the caller and comes back as refund. The carrier's total is worked out
   * from it on the next render, so a caller that doesn't store the flag leaves the old total on
   * the screen.
   */
  onRefund: (flag: string) => void;
  /** Leads the user to what he has not chosen. */
  form?: Ref<FormHandle>;
}

/**
 * Shown only if the application cancels the waybill and its state is "3", that is, while the
 * carrier's side still has to decide.
 */
const CANCEL_WARNING = '如您操作同意，此运单将无法在平台进行结算，建议您谨慎操作，谢谢配合！';

/** All that is known of an application. */
export const BreachContent = ({breach, refund, onRefund, form}: ContentProps) => (
  <FormScroll ref={form} style={styles.content}>
    <View style={styles.state}>
      <UIImage source="base_message_black_ic" style={styles.icon} />
      <View style={styles.grows}>
        <BreachStateWithOnlineServiceText state={breach.formatBreachState()} />
        {breach.tipContent !== '' && <Text style={styles.notice}>{breach.tipContent}</Text>}
      </View>
    </View>
    <Negotiation breach={breach} />
    {!breach.isAboutDeposit() && <Liability breach={breach} refund={refund} onRefund={onRefund} />}
    {breach.isStop === '1' && breach.isHandel() && (
      <Text style={[styles.notice, styles.warning]}>{CANCEL_WARNING}</Text>
    )}
    <Remark breach={breach} />
    {breach.records.map(({recordName, recordTime, recordContent}, index) => (
      <Section key={index} rows={[{label: recordName, value1: recordTime, color: colour.label}]}>
        {recordContent ? <Text style={styles.text}>{recordContent}</Text> : null}
      </Section>
    ))}
  </FormScroll>
);

/** The state, in which words may lead to the customer service. */
const BreachStateWithOnlineServiceText = ({state}: {state: string}) => (
  <MarkedText
    markStyle={styles.link}
    phrase={BREACH_ONLINE_SERVICE_LABEL}
    style={look.name}
    text={state}
    onPressMark={Method.openLineServer}
  />
);

/**
 * The exemption text is a row here only for a deposit, because the money section shows it
 * otherwise; adding it without that condition would show it twice. The row about an agreed
 * reduction works the other way round: it is left out for a deposit, and also where consensusFlag
 * is empty, so that a missing answer doesn't read as "no".
 */
const Negotiation = ({breach}: Pick<ContentProps, 'breach'>) => {
  const {getTxt} = LanguageType;
  const {orderId, depositType, consensusFlag} = breach;
  const isAboutDeposit = breach.isAboutDeposit();
  // Shared by the row and its link, so that both lead to the same waybill.
  const openWaybill = () =>
    void RouterUtils.skipRouter(RouterUrl.WaybillCommDetailRouter, {extra_order_id_string: orderId});
  return (
    <Section
      rows={[
        {
          label: getTxt('运单号：'),
          value1: orderId,
          onPress: openWaybill,
          uniqueComponent: <DetailLink blue onPress={openWaybill} />,
        },
        {label: getTxt('申请人：'), value1: breach.applyUserName + breach.formatApplyUserName()},
        {label: getTxt('申请单号：'), value1: breach.breachApplyNumber},
        {label: getTxt('责任方：'), value1: breach.breachUserName},
        {label: getTxt('申请原因：'), value1: breach.leafBreachTypeName},
        breach.reasonDescription && {label: '原因描述', value1: breach.reasonDescription},
        isAboutDeposit && {label: '订金：', value1: depositText(breach)},
        ['1', '2'].includes(depositType) && {
          label: '订金流转：',
          value1: breach.depositFlowDirectionContent,
        },
        !isAboutDeposit &&
          TextUtils.isNoEmpty(consensusFlag) && {
            label: '是否双方协商一致减免违约金：',
            value1: TextUtils.equals(consensusFlag, '1') ? '是' : '否',
          },
        {label: getTxt('是否取消运单：'), value1: breach.formatIsStop()},
        isAboutDeposit && notice(breach.exemptionContent),
      ]}
      title={getTxt('协商详情')}
    />
  );
};

/**
 * An amount of 200 with depositType "1" reads 200元（可退）; with any other type it reads 不可退. Without
 * a positive amount the type is not mentioned and the text is 0元.
 */
const depositText = ({depositAmount, depositType}: RspQueryBreachApplyDetail) =>
  amount(depositAmount) > 0 ? `${depositAmount}元（${depositType === '1' ? '可退' : '不可退'}）` : '0元';

/**
 * The sum appears in one of two forms. With totals of their own, the sides get bold rows at the
 * top, the shipper's only if the carrier isn't liable, and the heading stays without a sum.
 * Otherwise breachMoney stands in the heading as the one total.
 */
const Liability = ({breach, refund, onRefund}: ContentProps) => {
  const {getTxt} = LanguageType;
  const {breachMoney, personalAccidentPolicyMoney: premium} = breach;
  const isCancelled = breach.isStop === '1';
  const hasOwnTotals = paysPremium(breach);
  const isAsked = asksRefund(breach);
  // The driver's premium is shown in one place at a time. If the user is asked about the refund,
  // RefundRow below carries the amount, and the two plain rows must stay away; otherwise they
  // appear for a cancelled waybill whose premium is not empty.
  const showsPremium = isCancelled && !isAsked && TextUtils.isNoEmpty(premium);
  const color = colour.waiting;
  // Gives a row only for a cancelled waybill and a sum above zero, and false in other cases, which
  // keeps fees of zero out of the list. The cargo fee has to pass isShowMoney as well.
  const fee = (label: string, money?: number) =>
    isCancelled && amount(money) > 0 && {label: getTxt(label), value1: yuan(money), color};
  return (
    <Section
      rows={[
        hasOwnTotals &&
          !breach.isCarrierLiable() && {label: '货主赔付合计', value1: yuan(breachMoney), color, bold: true},
        hasOwnTotals && {
          label: '承运方赔付合计',
          value1: yuan(carrierTotal(breach, refund)),
          color,
          bold: true,
        },
        TextUtils.isNoEmpty(breach.consensusFlag) && notice(breach.consensusContent),
        {label: getTxt('责任金额：'), value1: yuan(breach.orginBreachMoney), color},
        notice(breach.exemptionContent),
        breach.isShowMoney === '1' && fee('违约货物保障服务费：', breach.breachPolicyMoney),
        fee('违约运费损失保障服务费：', breach.freightLossPolicyMoney),
        showsPremium && {label: getTxt('违约人身安全保障服务费金额：'), value1: yuan(premium), color},
        showsPremium && notice(`（承运方承担保费：${yuan(premium)}）`),
      ]}
      state={hasOwnTotals ? undefined : {text: `合计 ${yuan(breachMoney)}`, color}}
      title={getTxt('责任方赔偿金额')}
    >
      {isAsked && (
        <RefundRow chosen={refund} money={`${Number(NumUtil.round(premium))}元`} onChoose={onRefund} />
      )}
    </Section>
  );
};

/** A remark among the rows. */
const notice = (text: string): CommonItemE | false =>
  text !== '' && {uniqueAllLabel: () => <Text style={[styles.notice, styles.inRows]}>{text}</Text>};

/**
 * The section keeps its title even when there are neither pictures nor a remark. A picture is
 * addressed by picUrl, and by fileUrl where picUrl is empty or missing.
 */
const Remark = ({breach: {files, remark}}: Pick<ContentProps, 'breach'>) => (
  <Section title="备注说明：">
    {files.length > 0 && (
      <View style={styles.files}>
        <UIImagePostItem
          item={files}
          lookImagePage={(_file, address) => Method.onLookImageClick2(address)}
          transformUrl={({picUrl, fileUrl}) => http.imagUrl(picUrl || fileUrl)}
        />
      </View>
    )}
    {remark !== '' && <Text style={styles.text}>{remark}</Text>}
  </Section>
);

const styles = StyleSheet.create({
  content: {gap: 0},
  state: {flexDirection: 'row', gap: 8, padding: 14, backgroundColor: colour.card},
  icon: {width: 20, height: 20},
  grows: {flex: 1, gap: 4},
  link: {color: colour.action},
  notice: {...look.text, color: colour.waiting, lineHeight: 20},
  warning: {marginHorizontal: 14, marginTop: 10},
  inRows: {paddingHorizontal: 14, paddingVertical: 4},
  // The pictures bring as much themselves.
  files: {marginLeft: 7},
  text: {...look.text, marginHorizontal: 14, marginVertical: 6, lineHeight: 20},
});
