/*
 * Keeps the wallet on the screen up to date and starts what the user can do with it. `loadWallet`
 * calls back several times during one load, so the screen fills in by steps. A return to the page,
 * a change told through `accountChanges` and the retry button all end in the same refresh. The
 * handlers read the wallet from the state when they are pressed, so they work with the newest
 * answer and not with the one that was drawn.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {TextUtils} from '../../../core/utils/TextUtils';
import {REFUSED} from '../../../core/words';
import {gradient} from '../../widget/gradient';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown, load} from '../../widget/page/exchange';
import {PageHead} from '../../widget/page/PageHead';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {UITitleWhiteView} from '../../widget/page/UITitleWhiteView';
import {whenBack} from '../../widget/page/whenBack';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {ACCOUNT, accountChanges} from '../opening/account';
import {startApply} from '../opening/startApply';
import {RechargeNote} from '../RechargeNote';
import {BalanceCard} from './BalanceCard';
import {isAccountOpen, lastWallet, loadWallet, type Wallet} from './loadWallet';
import {OpeningCards} from './OpeningCards';
import {WalletMenu} from './WalletMenu';
import {ReqGetCurrentOpenRecord, ReqMerchantRegisterUploadFile} from './walletRequests';
import {goToWithdrawal} from './withdrawalGates';

/**
 * Told in two places: on a press that finds the application already under review, and after the
 * papers were sent.
 */
const IN_REVIEW = '开户申请正在处理中，请耐心等待银行审核，预计1-3个工作日完成。';

/** The user's wallet: what is in it, or how far the account behind it is. */
export class WalletScreenPage extends BaseCommPage<{wallet: Wallet}> {
  /**
   * For the same user this is the wallet of the last visit, for another user an empty object.
   */
  state = {wallet: lastWallet()};

  /**
   * A change that is told while the first load still runs starts a second one, and `loadWallet`
   * then drops what the first still brings.
   */
  componentDidMount() {
    super.componentDidMount();
    this.whenLeft(whenBack(this.props.navigation, this.refreshWalletScreen));
    this.whenLeft(accountChanges.follow(this.refreshWalletScreen));
    this.refreshWalletScreen();
  }

  /**
   * An arrow property, so that it keeps its `this` when it is handed on as a listener. Each
   * callback replaces the wallet as a whole, because `loadWallet` has already merged the news into
   * it.
   */
  refreshWalletScreen = () => void loadWallet(wallet => this.setState({wallet}));

  private withdraw = () => void goToWithdrawal(this);

  /**
   * The refresh waits for `startApply`, so that it asks for the state after the application and
   * not before it.
   */
  private apply = async () => {
    await startApply(this, this.state.wallet.opening?.registerType);
    this.refreshWalletScreen();
  };

  /**
   * Decides by the newest status what 重新申请 means: '4' and '5' send the papers again, while '3'
   * starts a new application. A missing status becomes the string 'undefined', matches no case and
   * also ends in `apply`.
   */
  private onApplyNowPress = () => {
    const status = String(this.state.wallet.opening?.status);
    // A later answer may have come since the tap.
    if (status === '1') this._showMsgDialog(IN_REVIEW);
    else if (status === '2') this._showMsgDialog('已开户成功，请刷新页面查看');
    // The bank has the application, but not the papers.
    else if (['4', '5'].includes(status)) void Run.start(this, ACCOUNT, [this.uploadFileAgain]);
    else void this.apply();
  };

  private uploadFileAgain: Step = async run => {
    const {account, channel} = this.state.wallet;
    // The request takes a number: '2' becomes 2. An unknown channel gives NaN, which `||` turns
    // into 1.
    const channelType = Number(channel?.channelType) || 1;
    const {subsidiaryId} = account ?? {};
    const reply = await run.send(new ReqMerchantRegisterUploadFile({subsidiaryId, channelType}));
    // Without a reply nothing is known about the papers, so no change is told.
    if (!reply) return false;
    const msg = reply.isSuccess() ? IN_REVIEW : reply.getMsg() || REFUSED;
    // The user may have left during the upload. Then this is how he hears the outcome, for the
    // dialog below belongs to this page.
    run.tellWhoIsAway(msg);
    // Told before the dialog and also after a refusal, so that the reload does not depend on the
    // user's answer.
    accountChanges.tell();
    // The review may have moved on while the dialog stood, hence one more refresh after it.
    if (await run.ask({msg, ok: '我知道了'})) this.refreshWalletScreen();
    return reply.isSuccess();
  };

  private onOpenBankOnlinePress = async () => {
    const mayOpen = await load(this, new ReqGetCurrentOpenRecord(), {refused: 'toast'});
    // The answer can take a while. Without the second check the web page would open over whatever
    // screen the user has gone to.
    if (mayOpen && isShown(this))
      Method.openWeb('农行电子二类户开户', webPage('h5_mobile', 'applyABCBankOnline'));
  };

  /**
   * The status is known before the account is, so 设置 can be pressed without the ids. The defaults
   * go along then.
   */
  private openSettings = () => {
    const {account, channel} = this.state.wallet;
    openPage('WalletSetting', {
      subsidiaryId: account?.subsidiaryId ?? '',
      channelType: channel?.channelType ?? '2',
    });
  };

  render() {
    const {wallet} = this.state;
    // An empty wallet is not drawn, since it would look like a wallet without an account. After a
    // failed load the page does appear, with the notice above what is still known.
    const {opening, hasFailed, account, recharge} = wallet;
    // The note on paying in is for account type 2. It also needs the check for an open account:
    // `loadWallet` merges new answers into the old wallet, so `recharge` outlives an account that
    // has been closed.
    const isEnterprise = TextUtils.equals(account?.accountType, 2);
    return (
      <PageFrame
        head={
          <>
            <PageHead style={styles.ground}>
              <View style={styles.light} />
            </PageHead>
            <UITitleWhiteView
              isBlack
              clickRight={this.openSettings}
              isShowCustomer={false}
              rightText={isAccountOpen(wallet) ? '设置' : undefined}
            />
          </>
        }
        page={this}
      >
        {(opening || hasFailed) && (
          <ScrollView>
            <UIImage source={http.imagUrl(pictures.walletLogo)} style={styles.logo} />
            {hasFailed && <Failed onRetry={this.refreshWalletScreen} />}
            {isAccountOpen(wallet) ? (
              <BalanceCard account={account} onWithdraw={this.withdraw} />
            ) : (
              <OpeningCards opening={opening} onApply={this.apply} onApplyAgain={this.onApplyNowPress} />
            )}
            {isAccountOpen(wallet) && recharge && isEnterprise && (
              <RechargeNote
                bank={TextUtils.equals(account?.channelType, 2) ? '农业' : '招商'}
                recharge={recharge}
              />
            )}
            <WalletMenu wallet={wallet} onOpenBankOnline={this.onOpenBankOnlinePress} />
          </ScrollView>
        )}
      </PageFrame>
    );
  }
}

/** What stands under it may be out of date, above all the balance. */
const Failed = ({onRetry}: {onRetry: () => void}) => (
  <View style={styles.failed}>
    <Text style={[look.text, styles.grow]}>钱包信息加载失败，请重试</Text>
    <UIButton outlined height={36} text="重新加载" width={90} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  ground: {
    position: 'absolute',
    top: 0,
    width: '100%',
    ...gradient(['#CFE0FF', colour.page]),
  },
  light: {height: 220},
  logo: {width: 120, height: 32, marginHorizontal: 14, marginBottom: 12},
  failed: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 10,
    marginBottom: 8,
    padding: 14,
    borderRadius: 8,
    backgroundColor: colour.card,
  },
  grow: {flex: 1},
});
