import {StyleSheet, Text, View} from 'react-native';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import {UIDialog} from '../../widget/page/UIDialog';
import {colour, look} from '../../widget/look';

/** What the platform pays in advance on an order. */
export interface PrePayData {
  /** The share of the freight, in percent. */
  preRatio?: string;
  /** "1": priced by weight; otherwise by the trip. */
  freightType?: string;
  pbCarrierUnitMoney?: string;
  weight?: string;
  pbCarrierMoney?: string;
  serviceMoney?: string;
}

interface PrePayDialogProps {
  prePayData: PrePayData;
  /** Follow on the rules that hold everywhere. */
  moreRules?: string[];
  /** How the freight is told, in place of what the data say. */
  freightText?: string;
  onClose: () => void;
}

const rules = [
  '1.预付现金会收取服务费，服务费金额根据运单情况各有不同。',
  '2.申请取消运单时，如预付款已对账，服务费正常收取。',
  '3.扣除服务费后，预付款打款至对应账户。',
  '4.须绑定本人银行卡才可享受预付款服务。',
  '5.如遇特殊情况，预付服务将会暂停。',
  '6.如运单预付10天后未结算、轨迹异常、发起取消运单等情况会进行预付款项冻结；如冻结时您的预付款已对账，将会同时冻结服务费，后期如有资金转入会优先抵扣冻结款项。',
];

const freight = ({freightType, pbCarrierUnitMoney, weight, pbCarrierMoney}: PrePayData) =>
  String(freightType) === '1'
    ? `${NumUtil.round(NumUtil.halfup(amount(pbCarrierUnitMoney) * amount(weight)))}元 单价`
    : `${amount(pbCarrierMoney)}元 包车价（不含税）`;

/** Explains the prepayment of an order and what it costs. */
export const PrePayDialog = ({
  prePayData,
  moreRules = [],
  freightText = `约${freight(prePayData)}`,
  onClose,
}: PrePayDialogProps) => (
  <UIDialog
    dismiss={onClose}
    model={1}
    okTxt="我知道了"
    rightOnClick={onClose}
    title=" 此单可享受预付款服务哦！"
    views={
      <View style={styles.content}>
        <Text style={styles.lead}>
          确认发货后将给您预付<Text style={styles.ratio}>{prePayData.preRatio}</Text>%运费！
        </Text>
        {[...rules, ...moreRules].map(rule => (
          <Text key={rule} style={styles.rule}>
            {rule}
          </Text>
        ))}
        {freightText !== '' && <Text style={styles.money}>运费金额：{freightText}</Text>}
        <Text style={styles.money}>运费预付服务费：约{prePayData.serviceMoney}元（以实际运距计算为准）</Text>
      </View>
    }
  />
);

const styles = StyleSheet.create({
  content: {gap: 6},
  lead: {...look.text, marginBottom: 4, textAlign: 'center'},
  ratio: {...look.heading, color: colour.waiting},
  rule: {...look.label, lineHeight: 20},
  money: {...look.text, lineHeight: 20},
});
