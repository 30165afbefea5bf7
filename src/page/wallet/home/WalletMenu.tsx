/*
 * Lists the ways from the wallet home to its further screens, and warns under them when no bank
 * card is bound. The entries are built anew on each render from the wallet, then filtered by
 * whether the account is open. The page itself handles the entry for opening a bank account
 * online, through a callback.
 */
import {StyleSheet, Text, View} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import {colour, look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {isBound} from '../cards/bankCards';
import {isAccountOpen, type Wallet} from './loadWallet';

interface WalletMenuProps {
  wallet: Wallet;
  onOpenBankOnline: () => void;
}

interface Entry {
  icon: string;
  /**
   * Also the React key of the row, so two entries must not share a title.
   */
  title: string;
  open: () => void;
  /** Also for a user without an open account. */
  isForAll?: boolean;
}

const NO_CARD = '您当前尚未绑定银行卡，绑定前将无法进行运费充值操作，请尽快完成绑定。';

/** The further screens of the wallet. */
export const WalletMenu = ({wallet, onOpenBankOnline}: WalletMenuProps) => {
  // The account may not be loaded yet. The default keeps the next line from throwing, and `bookNo`
  // and `subsidiaryId` are then undefined.
  const {account = {}, channel, cards} = wallet;
  const {bookNo, subsidiaryId} = account;
  const ofChannel = {channelType: channel?.channelType, bookNo};
  // The order here is the order on the screen. Without an open account three of the eight rows
  // remain: 支付记录, 订金记录 and 农行电子二类户开户.
  const entries: Entry[] = [
    {icon: 'ic_czjl', title: '支付记录', open: () => openPage('PayRecordPage'), isForAll: true},
    {icon: 'ic_txjl', title: '提现记录', open: () => openPage('WithdrawalRecordPage', ofChannel)},
    {
      icon: 'ic_djsr',
      title: '订金记录',
      // Since this row is also there without an open account, both values of `ofChannel` can be
      // undefined here.
      open: () => openPage('DepositIncomeRecordPage', ofChannel),
      isForAll: true,
    },
    {icon: 'ic_jsyf', title: '运费结算', open: () => openPage('SettlementRecordPage')},
    {icon: 'ic_szmx', title: '收支明细', open: () => openPage('RevenueRecordPage', {bookNo})},
    {icon: 'ic_djjl', title: '冻结记录', open: () => openPage('FreezeRecordPage', ofChannel)},
    {
      icon: 'ic_bdyhk',
      title: '绑定监管户银行卡',
      open: () =>
        openPage('WalletBankSupervisionListPage', {channelType: channel?.channelType, subsidiaryId}),
    },
    {icon: 'ic_open_abc_bank', title: '农行电子二类户开户', open: onOpenBankOnline, isForAll: true},
  ];
  // `index` counts after the filter, so the first visible row has no line above it, whichever
  // entries are left. The notice needs a known list: `cards` is undefined until the service has
  // answered, while an empty list means that no card is bound and brings the notice up.
  return (
    <>
      <View style={styles.menu}>
        {entries
          .filter(({isForAll}) => isForAll || isAccountOpen(wallet))
          .map(({icon, title, open}, index) => (
            <UITouchableOpacity key={title} style={[styles.row, index > 0 && styles.next]} onPress={open}>
              <UIImage source={icon} style={styles.icon} />
              <Text style={[look.name, styles.title]}>{title}</Text>
              <UIImage source="ic_arrow_right_gray" style={styles.arrow} />
            </UITouchableOpacity>
          ))}
      </View>
      {isAccountOpen(wallet) && cards && !cards.some(isBound) && <Notice icon="ic_warning" text={NO_CARD} />}
    </>
  );
};

const styles = StyleSheet.create({
  menu: {margin: 10, marginTop: 8, borderRadius: 8, overflow: 'hidden', backgroundColor: colour.card},
  row: {minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 14},
  next: {borderTopWidth: 0.5, borderTopColor: colour.line},
  icon: {width: 22, height: 22},
  title: {flex: 1},
  arrow: {width: 8, height: 14},
});
