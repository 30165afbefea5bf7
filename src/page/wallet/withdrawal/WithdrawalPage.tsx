/*
 * Draws the withdrawal form: an amount, the user's cards, and a button that hands both to
 * `withdraw`. The cards are loaded on mount and again by the retry link, and `chosen` points into
 * their list. `submit` checks only that there is a card and that the user could see it; amount,
 * binding and payment are left to `withdraw`, which reports a newly bound card through `onBound`.
 * The account comes with the navigation parameters and is not loaded anew here.
 */
import {createRef} from 'react';
import {ScrollView, StyleSheet, Text, TextInput, View} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import {taps} from '../../../core/usePress';
import type {BookInfo} from '../../common/account/accountRequests';
import {BottomButton} from '../../widget/BottomButton';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {query, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {cardTypeName, isBound, ReqBankList, type RsqBankList, tailOf} from '../cards/bankCards';
import {BankRow} from '../cards/BankRow';
import {withdraw} from './withdraw';

interface WithdrawalParams {
  passportAccount?: BookInfo;
  channelType?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    WithdrawalPage: WithdrawalParams;
  }
}

interface WithdrawalState {
  money: string;
  /**
   * Absent while loading and after a failure, which `isFailed` tells apart. An empty list means
   * that the user has no card.
   */
  bankList?: RsqBankList[];
  /** The place of the chosen card in the list. */
  chosen: number;
  isFailed?: boolean;
}

/** Pays money of the wallet out to one of the user's cards. */
export class WithdrawalPage extends BaseCommPage<WithdrawalState> {
  isRepeatable = true;
  private readonly params = this.getParams<WithdrawalParams>();
  /**
   * Without an account the screen still draws: the balance text stays empty, and 全部提现 enters 0.
   */
  private readonly account = this.params.passportAccount ?? {};
  /** After a refused withdrawal the screen opens without a channel, but the account names it. */
  private readonly channelType = this.params.channelType ?? this.account.channelType;
  private readonly amount = createRef<TextInput>();

  /** The last tap that was made without the cards in view. */
  private tapBeforeCards = 0;

  state: WithdrawalState = {money: '', chosen: 0};

  componentDidMount() {
    super.componentDidMount();
    void this.queryBankList();
    // The keyboard would disturb the screen while it slides in.
    setTimeout(() => this.amount.current?.focus(), 300);
  }

  /**
   * Serves the first load and the retry. Clearing `isFailed` first removes the retry link and lets
   * `submit` speak of loading again.
   */
  queryBankList = async () => {
    this.setState({isFailed: false});
    const {channelType} = this.account;
    const reply = await query(new ReqBankList({queryBindFlag: '1', channelType}), quiet);
    // No reply and a refused one both give undefined and end as a failure; a success without rows
    // gives an empty list.
    const bankList = reply?.isSuccess() ? (reply.data.rootArray ?? []) : undefined;
    // Noted before the cards are drawn, so that a tap made earlier but handled later is still
    // recognised. If this gives 7, `submit` turns away tap 7 and lets tap 8 through.
    this.tapBeforeCards = taps.latest();
    this.setState(bankList ? {bankList} : {isFailed: true});
  };

  /**
   * Undefined also for an empty list, where place 0 holds nothing.
   */
  private get selectedBank() {
    const {bankList, chosen} = this.state;
    return bankList?.[chosen];
  }

  /**
   * Names the card by its `cid`, since `onBound` puts a copy of the card into the list, and that
   * copy is no different choice.
   */
  entered() {
    return [this.state.money, this.selectedBank?.cid];
  }

  submit = () => {
    const {money, bankList, isFailed} = this.state;
    // This `channelType` serves the binding of a card; the payment in `withdraw` goes by the one
    // of the account.
    const {selectedBank, account, channelType, onBound} = this;
    // Nobody withdraws to a card that he had not seen when he tapped.
    const isSeen = taps.handled() > this.tapBeforeCards;
    // Has to come first: a failed load leaves `bankList` absent too, and the user would be told to
    // wait for cards that are not on their way.
    if (isFailed) return this._showToast('银行卡加载失败，请重试');
    if (!bankList || !isSeen) return this._showToast('银行卡加载中，请稍候');
    if (!selectedBank) return this._showToast('请先绑定银行卡');
    return void withdraw(this, {money, card: selectedBank, account, channelType, onBound});
  };

  /** The card stays bound, so that it is not bound again. */
  private onBound = (card: RsqBankList) => {
    // Marking a copy instead of loading anew keeps the order of the list, and with it the meaning
    // of `chosen`.
    const bound = {...card, bindState: '2'};
    // Compares by identity, so the card must be the very object from the list; one that is no
    // longer in it changes nothing.
    this.setState(({bankList}) => ({bankList: bankList?.map(each => (each === card ? bound : each))}));
  };

  render() {
    // An empty amount parses to NaN, for which the comparison with the balance is false, so no
    // warning shows before a number is typed.
    const {money, bankList, chosen, isFailed} = this.state;
    // `depositMoney` is for reckoning and `depositMoneyStr` for display. They must not be swapped:
    // parseFloat reads '3,862.40' as 3.
    const {depositMoney, depositMoneyStr, channelType, bookNo} = this.account;
    return (
      <PageFrame
        bottom={<BottomButton text="确认提交" onPress={this.submit} />}
        clickRight={() => openPage('WithdrawalRecordPage', {channelType, bookNo})}
        page={this}
        rightText="提现记录"
        title="提现"
      >
        <ScrollView keyboardShouldPersistTaps="handled">
          <View style={styles.panel}>
            <View style={styles.line}>
              <Text style={look.name}>提现金额</Text>
              {parseFloat(money) > parseFloat(depositMoney || '0') && (
                <Text style={styles.error}>转出金额超限</Text>
              )}
            </View>
            <View style={[styles.line, look.line]}>
              <Text style={styles.yuan}>¥</Text>
              <TextInput
                accessibilityLabel="提现金额"
                keyboardType="numeric"
                placeholder="请输入提现金额"
                placeholderTextColor={colour.hint}
                ref={this.amount}
                style={[styles.input, !money && styles.empty]}
                value={money}
                onChangeText={text => this.setState({money: text})}
              />
            </View>
            <View style={styles.line}>
              <Text style={[look.label, styles.grow]}>{`可提现余额 ${depositMoneyStr ?? ''}`}</Text>
              <UITouchableOpacity
                hitSlop={14}
                onPress={() => this.setState({money: String(depositMoney ?? '0')})}
              >
                <Text style={look.link}>全部提现</Text>
              </UITouchableOpacity>
            </View>
          </View>
          <View style={styles.panel}>
            <Text style={look.name}>
              提现方式<Text style={look.hint}>（此处仅展示已绑定银行卡）</Text>
            </Text>
            {bankList?.map((card, index) => (
              <BankRow
                key={index}
                badge={isBound(card) && 'ic_jgzh'}
                isChosen={index === chosen}
                logo={card.logo}
                mark={index === chosen && <UIImage source="ic_selected" style={styles.tick} />}
                text={`${card.bankName} ${cardTypeName(card)} (${tailOf(card.bankCardNo) || '****'})`}
                onPress={() => this.setState({chosen: index})}
              />
            ))}
            {isFailed && (
              <UITouchableOpacity style={styles.retry} onPress={this.queryBankList}>
                <Text style={look.link}>银行卡加载失败，点击重试</Text>
              </UITouchableOpacity>
            )}
          </View>
        </ScrollView>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  panel: {gap: 10, marginTop: 8, padding: 14, backgroundColor: colour.card},
  line: {flexDirection: 'row', alignItems: 'center', gap: 10},
  grow: {flex: 1},
  error: {...look.text, color: colour.refused},
  yuan: {fontSize: 28, fontWeight: 'bold', color: colour.text},
  input: {flex: 1, minWidth: 0, height: 56, padding: 0, fontSize: 32, fontWeight: 'bold', color: colour.text},
  // The placeholder is longer than any amount.
  empty: {fontSize: 18, fontWeight: 'normal'},
  tick: {width: 18, height: 18},
  retry: {paddingVertical: 12},
});
