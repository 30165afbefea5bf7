/*
 * Shows how adding, linking or verifying a bank card ended. Each page gives ResultScreen its
 * texts, picture and buttons, and itself as the page, so the layout is shared and the pages differ
 * in what they pass. The closing buttons go back through _goBack; the failed page can also start
 * adding a card again. The page for a passed check takes the card from its screen params and shows
 * it in a RechargeNote.
 */
import {StyleSheet, Text} from 'react-native';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {ResultScreen} from '../../widget/page/ResultScreen';
import {RechargeNote} from '../RechargeNote';
import {ServicePicture} from '../ServicePicture';
import {addCard, ownerOfNewCard} from './addCard';
import type {RsqBankList} from './bankCards';

interface VerifiedCard {
  item?: RsqBankList;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    WalletBankVerifyFailedPage: VerifiedCard;
    WalletBankVerifySuccessPage: VerifiedCard;
  }
}

const SUCCESS = 'wallet_bank_icon_1';

/**
 * Tells the user to link the card to the supervised account as the next step. It goes with a card
 * just added or verified; the page for a finished link leaves it out.
 */
const BindNext = () => (
  <>
    为了保障资金安全并
    <Marked text="支持后续提现/充值" />
    操作，请将此卡与监管账户关联
  </>
);

const Marked = ({text}: {text: string}) => <Text style={styles.marked}>{text}</Text>;

export class WalletAddBankSuccessPage extends BaseCommPage {
  render() {
    return (
      <ResultScreen
        buttons={[{text: '关闭', onPress: () => this._goBack()}]}
        details={<ServicePicture />}
        headline="银行卡添加成功"
        help={<BindNext />}
        page={this}
        picture={SUCCESS}
        title="添加成功"
      />
    );
  }
}

export class WalletBankSupervisionSuccessPage extends BaseCommPage {
  render() {
    return (
      <ResultScreen
        buttons={[{text: '关闭', onPress: () => this._goBack()}]}
        details={<ServicePicture />}
        headline="监管账户绑定成功"
        page={this}
        picture={SUCCESS}
        title="绑定成功"
      />
    );
  }
}

export class WalletBankVerifyFailedPage extends BaseCommPage {
  /**
   * The owner is looked up before anything closes: without one, the press does nothing and the
   * page stays. With one, the page goes back first and addCard starts after that. It is an arrow
   * field because the button gets it as a bare function and it still needs its page.
   */
  bindAnew = () => {
    const owner = ownerOfNewCard();
    if (!owner) return;
    this._goBack();
    addCard(owner);
  };

  render() {
    return (
      <ResultScreen
        buttons={[
          {text: '关闭页面', outlined: true, onPress: () => this._goBack()},
          {text: '重新绑定', onPress: this.bindAnew},
        ]}
        details={<ServicePicture />}
        headline="认证失败请您重新绑卡！"
        page={this}
        picture="icon_failed"
        title="认证失败"
      />
    );
  }
}

export class WalletBankVerifySuccessPage extends BaseCommPage {
  /**
   * Opened without an item, the page holds an empty object, so the number and name become '' in
   * render instead of the reading of them throwing.
   */
  private readonly card = this.getParams<VerifiedCard>().item ?? {};

  render() {
    const {bankCardNo = '', bankName = ''} = this.card;
    return (
      <ResultScreen
        buttons={[{text: '关闭', onPress: () => this._goBack()}]}
        details={
          <RechargeNote
            bank="招商"
            recharge={{
              accountName: '招商银行第三方平台资金',
              accountNo: bankCardNo,
              bankSubName: bankName,
            }}
          />
        }
        headline="银行卡已通过认证！"
        help={<BindNext />}
        page={this}
        picture={SUCCESS}
        title="认证成功"
      />
    );
  }
}

const styles = StyleSheet.create({marked: {color: colour.waiting}});
