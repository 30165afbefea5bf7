/*
 * Two screens that tell how a withdrawal ended: one names the card and the amount that were
 * accepted, the other gives the reason of a refusal and offers a new attempt. Both are drawn by
 * `ResultScreen` from the navigation parameters that `withdraw` has passed on.
 */
import {StyleSheet, View} from 'react-native';
import type {BookInfo} from '../../common/account/accountRequests';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {ResultScreen} from '../../widget/page/ResultScreen';
import {cardTypeName, type RsqBankList, tailOf} from '../cards/bankCards';
import {ServicePicture} from '../ServicePicture';

interface AcceptedWithdrawal {
  bankInfo?: RsqBankList;
  money?: string;
}

interface RefusedWithdrawal {
  /**
   * The message of the service, shown as it came.
   */
  reason?: string;
  /**
   * Taken along so that a new attempt can open the form for the same account.
   */
  passportAccount?: BookInfo;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    WithdrawalSuccessPage: AcceptedWithdrawal;
    WithdrawalFailedPage: RefusedWithdrawal;
  }
}

const TITLE = '提现结果';

export class WithdrawalSuccessPage extends BaseCommPage {
  private readonly params = this.getParams<AcceptedWithdrawal>();

  render() {
    // The defaults keep the word undefined out of the texts when a parameter is absent.
    const {bankInfo = {}, money = ''} = this.params;
    const {bankName = '', bankCardNo} = bankInfo;
    // An empty tail drops its whole phrase: 招商银行 with 6671 reads 招商银行尾号6671, without a number just
    // 招商银行.
    const tail = tailOf(bankCardNo);
    // `showOutcome` has already taken away the form that began the withdrawal, so 完成 does not lead
    // back to it.
    return (
      <ResultScreen
        buttons={[{text: '完成', onPress: () => this._goBack()}]}
        details={
          <>
            <View style={styles.rows}>
              <CommonItem
                data={[
                  {label: cardTypeName(bankInfo) || '银行卡', value1: bankName + (tail && `尾号${tail}`)},
                  {label: '转出金额', value1: `${money}元`, bold: true},
                ]}
              />
            </View>
            <ServicePicture />
          </>
        }
        headline="提现申请成功"
        help="预计24小时内到账，节假日顺延"
        page={this}
        picture="icon_success"
        title={TITLE}
      />
    );
  }
}

export class WithdrawalFailedPage extends BaseCommPage {
  private readonly params = this.getParams<RefusedWithdrawal>();

  /** Without amount and card: if one of them were kept, the user would take the other for kept as well. */
  tryAgain = () => this._openPageExit2('WithdrawalPage', {passportAccount: this.params.passportAccount});

  render() {
    return (
      <ResultScreen
        buttons={[
          {text: '关闭页面', outlined: true, onPress: () => this._goBack()},
          {text: '重新提现', onPress: this.tryAgain},
        ]}
        details={<ServicePicture />}
        headline="提现申请失败"
        help={this.params.reason}
        page={this}
        picture="icon_failed"
        title={TITLE}
      />
    );
  }
}

const styles = StyleSheet.create({rows: {alignSelf: 'stretch', marginHorizontal: 14}});
