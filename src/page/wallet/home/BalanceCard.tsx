/*
 * Shows the available balance with a way to withdraw, and below it the frozen amount, which opens
 * the records of what is frozen. It keeps no state: the amounts come from the account as ready
 * texts, and a press on withdraw is handed to the caller.
 */
import {StyleSheet, Text, View} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import {TextUtils} from '../../../core/utils/TextUtils';
import type {BookInfo} from '../../common/account/accountRequests';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface BalanceCardProps {
  /**
   * May be undefined, in which case an empty object takes its place; null would not be replaced.
   */
  account?: BookInfo;
  onWithdraw: () => void;
}

/** What the user has, and the way to it. */
export const BalanceCard = ({account = {}, onWithdraw}: BalanceCardProps) => {
  // With no account all four are undefined: the card then shows '¥ 0' and 冻结金额：0元, and
  // FreezeRecordPage is opened with an undefined bookNo. The channel type decides only how the
  // withdraw button looks, since both forms call onWithdraw.
  const {depositMoneyStr, freezeMoneyStr, bookNo, channelType} = account;
  return (
    <View style={styles.card}>
      <Text style={look.label}>可用余额</Text>
      <View style={styles.row}>
        <Text adjustsFontSizeToFit numberOfLines={1} style={styles.balance}>
          {depositMoneyStr ?? '¥ 0'}
        </Text>
        {TextUtils.equals(channelType, 2) ? (
          <UIButton borderRadius={20} fontSize={16} height={40} text="提现" width={96} onPress={onWithdraw} />
        ) : (
          <UITouchableOpacity accessibilityLabel="提现" onPress={onWithdraw}>
            <UIImage source="ic_tixian" style={styles.withdraw} />
          </UITouchableOpacity>
        )}
      </View>
      <UITouchableOpacity style={styles.frozen} onPress={() => openPage('FreezeRecordPage', {bookNo})}>
        <Text style={look.text}>{`冻结金额：${freezeMoneyStr ?? 0}元`}</Text>
        <UIImage source="ic_arrow_right_glod" style={styles.arrow} />
      </UITouchableOpacity>
    </View>
  );
};

/**
 * The withdraw picture has the 96 by 40 of the button it stands in for, so the balance gets the
 * same room with either.
 */
const styles = StyleSheet.create({
  card: {marginHorizontal: 10, padding: 14, borderRadius: 8, backgroundColor: colour.card},
  row: {flexDirection: 'row', alignItems: 'center', gap: 10},
  balance: {flex: 1, fontSize: 32, fontWeight: 'bold', color: colour.text},
  withdraw: {width: 96, height: 40},
  frozen: {flexDirection: 'row', alignItems: 'center', gap: 6, alignSelf: 'flex-start', paddingVertical: 8},
  arrow: {width: 8, height: 14},
});
