import {StyleSheet, Text, View} from 'react-native';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {UIImage} from '../../widget/picture/UIImage';
import {ResultScreen} from '../../widget/ResultScreen';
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
  private readonly card = this.getParams<VerifiedCard>().item ?? {};

  render() {
    const {bankCardNo = '', bankName = ''} = this.card;
    return (
      <ResultScreen
        buttons={[{text: '关闭', onPress: () => this._goBack()}]}
        details={
          <View style={styles.recharge}>
            <View style={styles.head}>
              <UIImage source="wallet_bank_icon_2" style={styles.icon} />
              <Text style={look.name}>充值说明</Text>
            </View>
            <Text style={look.label}>
              请使用企业网银或去银行柜台，使用您绑定的银行卡，通 过对公打款至
              <Marked text="“招商银行第三方资金平台账户”" />
              进行结算舟钱包充值，充值账号信息如下：
            </Text>
            <CommonItem
              data={[
                {label: '账户名称:', value1: '      招商银行第三方平台资金'},
                {label: '充值账户:', value1: bankCardNo},
                {label: '开户网点:', value1: bankName},
              ]}
            />
          </View>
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

const styles = StyleSheet.create({
  marked: {color: colour.waiting},
  recharge: {alignSelf: 'stretch', gap: 8, marginBottom: 20, paddingHorizontal: 14},
  head: {flexDirection: 'row', alignItems: 'center', gap: 6},
  icon: {width: 18, height: 18},
});
