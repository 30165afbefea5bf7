/*
 * Shows an extra agreement in the pick form when the back end marks the order's shipper with "1".
 * The outer component asks for that mark and remembers whether the popup was closed; the inner one
 * holds the reading time and the button. Confirming closes the popup and reports the reading,
 * closing it otherwise reports nothing.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {useCountdown} from '../../widget/form/useCountdown';
import {colour, look} from '../../widget/look';
import {query, quiet} from '../../widget/page/exchange';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIButton} from '../../widget/UIButton';
import {UIPopup} from '../../widget/UIPopup';
import {useForm} from '../form/FormContext';

class RspQueryCheckOrderConsignorRole extends ResultData {
  isLunmarConsignor = '';
}

class ReqQueryCheckOrderConsignorRole extends service(
  'oms-app/carrier/common/queryCheckOrderConsignorRole',
  {orderId: text},
  RspQueryCheckOrderConsignorRole,
) {}

class ReqAddSupplementaryProtocolOperationRecord extends service(
  'oms-app/carrier/common/addSupplementaryProtocolOperationRecord',
  {orderId: text},
  ResultData,
) {}

/**
 * The seconds for which the button stays disabled. With 3 left it reads （3s）我已阅读; at 0 the count
 * disappears and it can be pressed.
 */
const READING_SECONDS = 6;

/** How one shipper may change his prices. It shows once, as the form opens, for his orders alone. */
export const SupplementaryAgreement = () => {
  const {orderId} = useForm().record;
  // Kept in the component, so it lasts until the form is left; a form opened anew starts with
  // false.
  const [isOver, setOver] = useState(false);
  // Undefined until an answer is there, so the form shows no popup while it waits or if none
  // comes.
  const role = useAnswer(new ReqQueryCheckOrderConsignorRole({orderId}));
  return role?.isLunmarConsignor === '1' && !isOver ? (
    <SupplementaryAgreementDialog orderId={orderId} onClose={() => setOver(true)} />
  ) : null;
};

interface SupplementaryAgreementDialogProps {
  orderId?: string;
  onClose: () => void;
}

const SupplementaryAgreementDialog = ({orderId, onClose}: SupplementaryAgreementDialogProps) => {
  // The countdown belongs to the inner component, so it starts when the popup appears and not
  // while the role is still being asked for.
  const {left} = useCountdown(READING_SECONDS);
  const confirm = () => {
    // Closes first, so the user does not wait for the record to be sent. Its result is not used,
    // and the quiet option keeps a failure from disturbing him.
    onClose();
    void query(new ReqAddSupplementaryProtocolOperationRecord({orderId}), quiet);
  };
  return (
    <UIPopup title="补充协议提醒" onClose={onClose}>
      <View style={styles.content}>
        <Text style={[look.text, styles.notice]}>注意：摘单后8小时必须入场装货</Text>
        <Text style={[look.name, styles.heading]}>运价变更补充协议</Text>
        {CLAUSES.map(clause => (
          <Text key={clause} style={[look.label, styles.clause]}>
            {clause}
          </Text>
        ))}
        <UIButton
          enabled={left === 0}
          height={40}
          style={styles.button}
          text={left ? `（${left}s）我已阅读` : '我已阅读'}
          onPress={confirm}
        />
      </View>
    </UIPopup>
  );
};

/**
 * Each text also serves as the key of its line, so no two clauses may be equal.
 */
const CLAUSES = [
  '本协议为伦马系统对接《运价变更补充协议》, 本规则仅适用于您正在查询的运单。本协议约定如下:',
  '1、货主通过系统对接变更运单运价前，须与实际运费收款人就每次变更达成一致；平台将变更后的运价推送给收款人。因运价变更产生的争议由货主负责处理，平台不承担责任。',
  '2、您阅读、勾选同意并摘取运单，即视为完全接受本规则；如不同意，请停止摘单。',
];

const styles = StyleSheet.create({
  content: {gap: 10, paddingHorizontal: 14, paddingBottom: 8},
  notice: {color: colour.refused},
  heading: {textAlign: 'center'},
  clause: {lineHeight: 20},
  button: {alignSelf: 'center', minWidth: 130, paddingHorizontal: 10},
});
