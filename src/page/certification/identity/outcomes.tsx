import {StyleSheet, Text} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {onEvent} from '../../../core/tracking/Tracking';
import {UserType} from '../../common/login/UserType';
import {look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown, load} from '../../widget/page/exchange';
import {ResultScreen} from '../../widget/page/ResultScreen';
import {UIServerAndHelpView} from '../help/IdentityFooter';
import {ReqQueryMemberSilentSignState} from './authRequests';

/** The host has a screen of its own for each role. */
const hostScreen = () => {
  if (UserType.isCarrier()) return RouterUrl.DriverCertificationSubmitSuccessActivity;
  if (UserType.isBoss()) return RouterUrl.CarOwnerCertificationSubmitSuccessActivity;
  return UserType.isCys() ? RouterUrl.EnterpriseCertificationActivity : undefined;
};

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    CertificationSubmitSuccessPage: {update?: boolean};
    FaceRecognitionFailurePage: {idcardFrontUrl?: string; idcardReverseUrl?: string};
  }
}

/** The certification has been submitted. */
export class CertificationSubmitSuccessPage extends BaseCommPage {
  componentDidMount() {
    super.componentDidMount();
    const screen = hostScreen();
    if (screen) {
      void RouterUtils.skipRouter(screen, {});
      Method.finish();
    } else {
      void load(this, new ReqQueryMemberSilentSignState());
    }
  }

  private leave = () => {
    Method.openHomeTab(5);
    this._goBack();
  };

  private confirm = () => {
    Method.openHomeTab(1);
    onEvent({pageId: 'rztjym', tableId: 'rztjym_wzdl'});
  };

  render() {
    return (
      <ResultScreen
        buttons={[{text: '我知道了', onPress: this.confirm}]}
        head={<Notice text="温馨提示：为确保您能够顺利摘单，请在认证通过后绑定本人借记银行卡" />}
        headline="您的认证信息提交成功"
        help="请耐心等待后台人员审核…"
        page={this}
        pageId="rztjym"
        picture="carowner_certification_submit_success"
        showBack={false}
        title="身份信息认证"
        onBack={this.leave}
      >
        <UIServerAndHelpView />
      </ResultScreen>
    );
  }
}

const ADVICE = '·请在光线充足的环境下进行操作\n·采集过程中保持正对着手机\n·做动作时不要太快';

const FaceTip = () => <Notice closable text="请按提示做人脸识别，动作轻缓。" />;

const ServiceLink = () => (
  <Text accessibilityRole="link" style={styles.link} onPress={Method.openServerPopWindow}>
    联系客服
  </Text>
);

const FAILURE = 'CarOwnerRiskFaceRecognitionFailurePage';

/** The back end did not know the user's face. He can show it again. */
export class FaceRecognitionFailurePage extends BaseCommPage {
  private back = () => {
    this._goBack();
    onEvent({pageId: FAILURE, tableId: 'auth_2&back'});
  };

  private retry = () => {
    this._setResult();
    this._goBack();
    onEvent({pageId: FAILURE, tableId: 'auth_2&Doagain'});
  };

  private appeal = () => {
    const data = {faceReason: '1', FromFrag: '6', isLogin: '2', idCardNo: ''};
    void RouterUtils.skipRouter(RouterUrl.CommVidioApplyActivity, data);
    onEvent({pageId: FAILURE, tableId: 'auth_2&next'});
  };

  render() {
    return (
      <ResultScreen
        buttons={[
          UserType.isBoss() && {text: '申请视频申诉', outlined: true, onPress: this.appeal},
          {text: '重新做人脸识别', onPress: this.retry},
        ]}
        head={<FaceTip />}
        headline="人脸识别未成功"
        help={ADVICE}
        page={this}
        picture="certification_carowner_failure_faild"
        rightText="客服"
        title="身份信息认证"
        clickRight={Method.openServerPopWindow}
        onBack={this.back}
      >
        <ServiceLink />
        <UIServerAndHelpView />
      </ResultScreen>
    );
  }
}

class ESignAuthentication extends ResultData {
  verifyUrl = '';
}

class ReqESignAuthentication extends service(
  '/mms-app/member/eSignAuthentication',
  {userId: () => Method.getLogin().userId},
  ESignAuthentication,
) {}

/** The face check for the user's electronic signature has failed. The host opens it. */
export class LoginFaceRecognitionFailureElectorPage extends BaseCommPage {
  private verifyByPhone = async () => {
    const page = await load(this, new ReqESignAuthentication(), {refused: 'host'});
    if (!page || !isShown(this)) return;
    void RouterUtils.skipRouter(RouterUrl.WebViewPage, {uri: page.verifyUrl});
  };

  render() {
    return (
      <ResultScreen
        buttons={[{text: '重新人脸识别', onPress: () => this._goBack()}]}
        head={<FaceTip />}
        headline="人脸识别未成功"
        help={ADVICE}
        page={this}
        picture="certification_carowner_failure_faild"
        rightText="退出"
        showBack={false}
        title="账号电签认证"
        clickRight={() => this._goBack()}
      >
        <Text accessibilityRole="link" style={styles.link} onPress={() => void this.verifyByPhone()}>
          切换本人手机号认证
        </Text>
        <Text style={look.hint}>手机三要素认证：姓名、手机号、身份证</Text>
        <ServiceLink />
      </ResultScreen>
    );
  }
}

const styles = StyleSheet.create({link: {...look.link, padding: 14}});
