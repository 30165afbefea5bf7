/*
 * Shows an enterprise how to top up its wallet by bank transfer: an instruction that names the
 * bank, then the name, number and branch of the account to pay into. It displays what it is given
 * and loads nothing itself.
 */
import {StyleSheet, Text, View} from 'react-native';
import {CommonItem} from '../widget/commonPage/CommonItem';
import {CopyLink} from '../widget/CopyLink';
import {colour, look} from '../widget/look';
import {UIImage} from '../widget/picture/UIImage';
import type {RspRechargeAccountInfo} from './home/walletRequests';

interface RechargeNoteProps {
  /**
   * Any field may be missing; its label is shown all the same.
   */
  recharge: Partial<RspRechargeAccountInfo>;
  /**
   * Stands directly before 银行 in the sentence, so a name that ends in 银行 would show the word
   * twice.
   */
  bank: string;
}

/** How an enterprise tops up its wallet. */
export const RechargeNote = ({recharge, bank}: RechargeNoteProps) => {
  const {accountName, accountNo, bankSubName} = recharge;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <UIImage source="ic_pay_doc" style={styles.icon} />
        <Text style={look.name}>充值说明</Text>
      </View>
      <Text style={styles.text}>
        请使用企业网银或去银行柜台，使用您绑定的银行卡，通过对公打款至
        <Text style={styles.bank}>{bank}银行第三方资金平台账户</Text>
        ,进行结算舟钱包充值，充值账号信息如下：
      </Text>
      <CommonItem
        data={[
          {label: '账户名称：', value1: accountName},
          {
            label: '充值账户：',
            value1: accountNo,
            uniqueComponent: <CopyLink text={accountNo} />,
          },
          {label: '开户网点：', value1: bankSubName},
        ]}
      />
    </View>
  );
};

/**
 * `bank` sets a colour alone, because a nested Text inherits the rest from the text around it.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    marginHorizontal: 10,
    marginVertical: 8,
    paddingVertical: 14,
    borderRadius: 8,
    backgroundColor: colour.card,
  },
  head: {flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 14},
  icon: {width: 18, height: 18},
  text: {...look.label, paddingHorizontal: 14, paddingVertical: 8, lineHeight: 20},
  bank: {color: colour.waiting},
});
