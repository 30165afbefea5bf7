/*
 * Turns one answer on earnest money into a sheet with a title, a text, notes and buttons. Four
 * flags are read from `data` first, and the title, text and buttons are all chosen from them, so
 * the three agree on the case. When money is due and neither credit nor an existing order covers
 * it, the second button leads to payment instead of calling `onNext`. A title with a link replaces
 * the explaining sentence by a link and `resultMsg`.
 */
import {Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {UserType} from '../../common/login/UserType';
import {look} from '../../widget/look';
import type {EBondMoney} from './EBondMoney';
import {EarnestSheet, notesOn} from './EarnestSheet';

interface DeslistOfferQueryMoneyDialogProps {
  data: EBondMoney;
  /** The carrier picks for a logistics enterprise. */
  isDriverForEnterprise?: boolean;
  onNext: () => void;
  /** The user leaves to pay it. */
  onPay: () => void;
  onClose: () => void;
}

/** What is frozen for the order, and what to do when there is nothing to freeze. */
export const DeslistOfferQueryMoneyDialog = ({
  data,
  isDriverForEnterprise = false,
  onNext,
  onPay,
  onClose,
}: DeslistOfferQueryMoneyDialogProps) => {
  const {title, link, resultMsg} = data;
  // An empty or missing sum counts as 0, and one that can't be parsed gives NaN, which is not
  // above 0 either, so nothing is due.
  const isDue = Number.parseFloat(data.bondMoney || '0') > 0;
  const hasCredit = data.isCreditScore === '1';
  const hasOrder = data.haveBondMoneyOrderFlag === '1';
  const hasPolicy = data.policyFlag === '1';
  // With "200" due and neither flag "1" this is true: the title warns, the notes go and the second
  // button pays. With either flag "1" the user can go on.
  const isMissing = isDue && !hasCredit && !hasOrder;
  const isLinkedCarrier = UserType.isCarrier() && UserType.relevanceBoss();

  const heading = () => {
    if (isDue && hasOrder) return '诚意金冻结提醒';
    if (isMissing) return '无可用诚意金提醒';
    return title && link ? title : '提示';
  };
  // The first case that fits wins, so the order matters: credit comes before an order, and the
  // last three returns are reached when neither covers the sum.
  const explain = () => {
    if (!isDue) return '根据交易规则系统需要冻结您诚意金0元';
    if (hasCredit) return '青枫信用为您减免本次摘单诚意订单;';
    if (hasOrder && hasPolicy) return '为保证交易的安全性，运单成交后系统将冻结您的诚意金订单';
    if (hasOrder) {
      return '为保证交易的安全性，运单成交后系统将冻结您的诚意金订单,并在交易完成后自动释放，是否确定继续？';
    }
    if (isLinkedCarrier) return '车老板当前无可用诚意金订单，请线下联系处理后，再重新发起交易申请。';
    if (isDriverForEnterprise) return '物流企业诚意金冻结失败！请向平台线下支付诚意金后再进行操作';
    return '您当前无可用诚意金订单，请前往诚意金管理模块进行支付，并在支付完成后重新发起交易申请';
  };
  const pay = () => {
    onPay();
    void RouterUtils.skipRouter(RouterUrl.QuarroEarnesrBuyRouter, {earenstMoney: data.bondMoney});
  };

  const notes = isMissing ? [] : notesOn(data);
  const next = isMissing
    ? {text: '去支付诚意金', onPress: pay}
    : {text: LanguageType.getTxt('确定'), onPress: onNext};
  // A carrier linked to a vehicle owner gets no pay button, as the owner has to settle it; closing
  // is all that is left.
  const actions =
    isMissing && isLinkedCarrier
      ? [{text: '知道了', outlined: true, onPress: onClose}]
      : [{text: LanguageType.getTxt('取消'), outlined: true, onPress: onClose}, next];

  return (
    <EarnestSheet actions={actions} notes={notes} title={heading()} onClose={onClose}>
      {title && link ? (
        <Text style={look.text}>
          <Text
            accessibilityRole="link"
            style={look.link}
            onPress={() => void RouterUtils.skipRouter(RouterUrl.WebViewPage, {uri: link})}
          >
            {title}
          </Text>
          {resultMsg}
        </Text>
      ) : (
        <Text style={look.text}>1.{explain()}</Text>
      )}
    </EarnestSheet>
  );
};
