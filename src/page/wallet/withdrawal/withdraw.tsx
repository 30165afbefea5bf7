import {StyleSheet, Text} from 'react-native';
import {isHandled} from '../../../core/http/http';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import type {DataOf, ScreenName} from '../../../core/navigation/ScreenName';
import {TextUtils} from '../../../core/utils/TextUtils';
import type {BookInfo} from '../../common/account/accountRequests';
import {colour} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {canBeBound, type RsqBankList} from '../cards/bankCards';
import {bindCard, BOUND} from '../cards/cardChanges';
import {PayPasswordDialog} from '../payPassword/PayPasswordDialog';

class ReqCashConfirmDeposit extends service(
  'pps-app/passport/deposit/applyDepositConsignorTQ',
  {cardId: '', bindFlag: '1', depositMoney: '', depositPwd: text, subsidiaryId: '', channelType: '2'},
  ResultData,
  'signed',
) {}

/** What the user has decided on with "确认提交". From then on he can only agree to it or not. */
interface Withdrawal {
  money: string;
  card: RsqBankList;
  account: BookInfo;
  /** The channel on which a card is bound. */
  channelType?: string;
  onBound: (card: RsqBankList) => void;
}

type WithdrawalStep = Step<Withdrawal>;

/** From "确认提交", or from the way to it, to the outcome. There is one at a time, whatever screen it began on. */
export const WITHDRAWAL = 'withdrawal';

export const withdraw = (page: BaseCommPage, withdrawal: Withdrawal) =>
  // While the card is being bound, the user may change what he withdraws: he is told so before he types his password.
  Run.start(page, WITHDRAWAL, [amountRight, cardBound, run => run.stillHolds(), paidOut], withdrawal);

const AMOUNT = /^(\d+\.?\d*|\.\d+)$/;

const amountRight: WithdrawalStep = ({form: {money, account}}) => {
  const amount = Number(money);
  const balance = parseFloat(account.depositMoney || '0');
  const faults: [boolean, string][] = [
    [!AMOUNT.test(money), '请输入提现金额'],
    [amount <= 0, '当前提现金额小于等于0，不能提现!'],
    [balance <= 0, '当前余额小于等于0，不能提现！'],
    [amount > balance, '提现金额不能大于余额'],
  ];
  const fault = faults.find(([applies]) => applies);
  if (fault) Method.showToast(fault[1]);
  return !fault;
};

/** Money goes only to a card that is bound to the supervision account. */
const cardBound: WithdrawalStep = async run => {
  const {card, account, channelType, onBound} = run.form;
  if (!canBeBound(card)) return true;
  const agrees = await run.ask({
    views: (
      <Text style={styles.question}>
        为支持提现收款，系统需将您当前选定的收款银行卡申请绑定至
        <Text style={styles.marked}>招行监管账户</Text>，请您确认是否同意此绑定操作？
      </Text>
    ),
    cancel: '放弃提现',
    ok: '确认，继续提现',
  });
  if (!agrees) return false;
  let isBound = false;
  let isRefused = false;
  const bind = () =>
    bindCard(
      run.page,
      card,
      {subsidiaryId: account.subsidiaryId, channelType},
      {
        refused: () => {
          isRefused = true;
        },
        // Runs also when another screen has bound the card since the cards were loaded here.
        reload: () => {
          isBound = true;
          onBound(card);
        },
        told: BOUND,
      },
    );
  // Sent by the run as well: a further press must not ask for the same card again.
  await run.send(bind);
  if (!isRefused) return isBound;
  return run.refuse({
    title: '招行监管账户绑定失败',
    msg: '请选择一张已绑定监管账户的银行卡',
    ok: '我知道了',
  });
};

/** The password lives in this step alone, from the dialog to the digest that is sent. */
const paidOut: WithdrawalStep = async run => {
  const {money, card, account} = run.form;
  const password = await run.askView<string>(give => (
    <PayPasswordDialog money={money} onClose={give} onSubmit={give} />
  ));
  if (!password) return false;
  const request = new ReqCashConfirmDeposit({
    cardId: card.cid,
    depositMoney: money,
    depositPwd: TextUtils.md5(password),
    subsidiaryId: account.subsidiaryId,
    channelType: account.channelType,
  });
  const lost = () => showRecords(run.page, account);
  const reply = await run.send(request, {lost});
  if (!reply) return false;
  if (reply.isSuccess()) {
    void run.accept('', []);
    // Also to a user who has left, which ends the run: he would withdraw again.
    showOutcome(run.page, 'WithdrawalSuccessPage', {bankInfo: card, money});
    return true;
  }
  // Only the service itself can refuse. Any other failure may have come after an acceptance.
  if (isHandled(reply)) {
    const reason = reply.getMsg();
    showOutcome(run.page, 'WithdrawalFailedPage', {reason, passportAccount: account});
  } else {
    lost();
  }
  return false;
};

/** In the place of the form; or on top, when the user has gone elsewhere. He must not miss it, or he withdraws again. */
const showOutcome = <Name extends ScreenName>(page: BaseCommPage, screen: Name, data: DataOf<Name>) => {
  if (isShown(page)) {
    page._openPageExit2(screen, data);
  } else {
    page._goBack();
    openPage(screen, data);
  }
};

/** Only the records know the outcome: they take the place of the form, which would offer another withdrawal. */
const showRecords = (page: BaseCommPage, {channelType, bookNo}: BookInfo) => {
  showOutcome(page, 'WithdrawalRecordPage', {channelType, bookNo});
  Method.showDialogToast(
    '网络异常，暂时无法确认提现是否成功。\n请在提现记录中查看结果，确认没有成功后再重新提现。',
  );
};

const styles = StyleSheet.create({
  question: {fontSize: 16, color: colour.text},
  marked: {color: colour.waiting},
});
