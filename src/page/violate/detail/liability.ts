import {LanguageType} from '../../../core/language/LanguageType';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import {UserType} from '../../common/login/UserType';
import type {RspQueryBreachApplyDetail} from './RspQueryBreachApplyDetail';

/** An amount as the screen shows it. */
export const yuan = (money?: number) => `${NumUtil.round(money)}元`;

/** The carrier pays for the protection of a driver who has not even set out. */
export const paysPremium = ({deliverFlag, personalAccidentPolicyMoney}: RspQueryBreachApplyDetail) =>
  UserType.isCarrier() && deliverFlag === '0' && amount(personalAccidentPolicyMoney) > 0;

const mayRefund = (breach: RspQueryBreachApplyDetail) => paysPremium(breach) && breach.canRefundFlag === '1';

/** Whether the carrier has to say if he gives the protection back. */
export const asksRefund = (breach: RspQueryBreachApplyDetail) =>
  mayRefund(breach) && breach.isStop === '1' && !breach.isAboutDeposit() && breach.isDecidable();

/** What the carrier pays in all. `refund` is his choice: "1" gives the protection back, "0" keeps it. */
export const carrierTotal = (breach: RspQueryBreachApplyDetail, refund: string) => {
  const isGivenBack = breach.canRefundFlag === '1' && refund !== '' && refund !== '0';
  const premium = isGivenBack ? 0 : amount(breach.personalAccidentPolicyMoney);
  return breach.isCarrierLiable() ? amount(breach.breachMoney) + premium : premium;
};

interface Part {
  label: string;
  money: number;
  /** Who pays whom. */
  note: string;
}

/** A sum that one side pays, and what it consists of. */
export interface Sum {
  label: string;
  money: string;
  parts: Part[];
}

/** What the user agrees to pay, or to get, by agreeing to the application. */
export const sumsToConfirm = (breach: RspQueryBreachApplyDetail, refund: string): Sum[] => {
  const {getTxt} = LanguageType;
  const total = amount(breach.breachMoney);
  const liability = amount(breach.orginBreachMoney);
  const premium = amount(breach.personalAccidentPolicyMoney);
  const isLiable = breach.isCarrierLiable();
  const isGivenBack = mayRefund(breach) && refund === '1';

  if (paysPremium(breach) && !isGivenBack) {
    const ownPremium = {
      label: getTxt('违约人身安全保障服务费金额：'),
      money: premium,
      note: '(您支付给平台)',
    };
    const condition = (note: string) => ({label: '条件金额：', money: liability, note});
    return [
      !isLiable &&
        total > 0 && {
          label: '此单涉及货主赔偿金额合计 ',
          money: NumUtil.round(total),
          parts: [condition('(货主支付给您)')],
        },
      {
        label: '此单涉及承运方赔偿金额合计 ',
        money: NumUtil.round(carrierTotal(breach, refund)),
        parts: isLiable ? [condition('(您支付给货主)'), ownPremium] : [ownPremium],
      },
    ]
      .filter(sum => !!sum)
      .map(withoutZeros);
  }

  const [toShipper, toPlatform] = isLiable
    ? ['(您支付给货主)', '(您支付给平台)']
    : ['货主支付给您', '货主支付给平台'];
  const labels = isLiable
    ? ['违约货物保障服务费：', '违约运费损失保障服务费：', '违约人身安全保障服务费金额：']
    : ['违约货物保障服务费:', '违约运费损失保障服务费:', '违约人身损失保障服务费:'];
  const fees = [breach.breachPolicyMoney, breach.freightLossPolicyMoney, isGivenBack ? 0 : premium];
  return [
    withoutZeros({
      label: '此单涉及违约责任金额',
      money: total ? NumUtil.round(total) : '0',
      parts: [
        {label: '责任金额：', money: liability, note: toShipper},
        ...fees.map((money, index) => ({
          label: getTxt(labels[index]),
          money: amount(money),
          note: toPlatform,
        })),
      ],
    }),
  ];
};

const withoutZeros = (sum: Sum): Sum => ({...sum, parts: sum.parts.filter(({money}) => money > 0)});
