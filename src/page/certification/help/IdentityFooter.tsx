/*
 * Builds the block under the ID card: a link for changing the role, a notice on why the data is
 * needed, and a link to the certification help. `IdentityFooter` puts the three together, and they
 * are mostly plain text around calls that open web pages or a host screen. A missing `help` text
 * reaches the help link as undefined, so its own default label applies.
 */
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {documentPage, webPage} from '../../../core/http/webPage';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {onEvent} from '../../../core/tracking/Tracking';
import {hotline} from '../../common/hotline';
import {UserType} from '../../common/login/UserType';
import {colour, look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/**
 * The type goes into the query, so a call without arguments opens `idAuthentication?type=2`.
 */
export const openCertificationHelp = (type = 2) =>
  Method.openWeb('认证帮助', webPage('order', `idAuthentication?type=${type}`, http.url()));

/**
 * Without a `site` the choice of address is left to `documentPage`.
 */
export const openPrivacyPolicy = (title: string, site?: string) =>
  Method.openWebView(documentPage('privacy.html', site), title);

/** Where a user finds help with his certification. */
export const UIServerAndHelpView = ({rightText = '认证帮助'}: {rightText?: string}) => (
  <UITouchableOpacity
    accessibilityRole="link"
    style={styles.link}
    onPress={() => {
      // Called with no argument on purpose of the default: the press event must not end up as the
      // type.
      openCertificationHelp();
      onEvent({pageId: 'sfzscy', tableId: 'sfzscy_rzydwt', event: 'click'});
    }}
  >
    <Text style={look.link}>{rightText}</Text>
  </UITouchableOpacity>
);

/**
 * Ends in the middle of a sentence, which the linked title of the agreement and the hotline
 * complete; a new wording has to lead into them.
 */
const NECESSARY =
  '2.以上信息为必要信息，如您拒绝提供，将无法完成实名认证及使用运输服务。请上传清晰、无遮挡的照片并如实填写，' +
  '不得冒用或伪造他人信息，因违反规定造成的损失由您自行承担。其他事项请见';

/** Why the platform asks for an ID card. */
export const AuthSensitiveInfoTipsView = () => (
  <View style={styles.notice}>
    <Text style={look.hint}>
      1.根据《电子商务法》及相关法规要求，实名认证需收集您的姓名、身份证号及身份证件，并从证件中提取相关信息。
    </Text>
    <Text style={look.hint}>
      {NECESSARY}
      <Text
        accessibilityRole="link"
        style={{color: colour.action}}
        onPress={() => openPrivacyPolicy('隐私协议')}
      >
        《隐私协议》
      </Text>
      ，客服电话：{hotline.customerService}
    </Text>
  </View>
);

/**
 * Carriers are not shown the link, so for them the callback never runs.
 */
interface RoleChangeProps {
  /** Runs as the host's screen opens. */
  onRoleChange?: () => void;
}

/** Someone who has registered in the wrong role. */
const RoleChangeLink = ({onRoleChange}: RoleChangeProps) =>
  UserType.isCarrier() ? null : (
    <UITouchableOpacity
      accessibilityRole="link"
      style={styles.link}
      onPress={() => {
        // Not awaited, so the callback below runs without waiting for the navigation to finish.
        void RouterUtils.skipRouter(RouterUrl.CertificateRoleChangeActivity, {});
        onRoleChange?.();
      }}
    >
      <Text style={look.link}>{LanguageType.getTxt('会员类型变更 >')}</Text>
    </UITouchableOpacity>
  );

/** What stands under the ID card on each of its screens. */
export const IdentityFooter = ({help, onRoleChange}: {help?: string} & RoleChangeProps) => (
  <>
    <RoleChangeLink onRoleChange={onRoleChange} />
    <AuthSensitiveInfoTipsView />
    <UIServerAndHelpView rightText={help} />
  </>
);

const styles = StyleSheet.create({
  link: {minHeight: 44, alignItems: 'center', justifyContent: 'center'},
  notice: {gap: 6, padding: 14},
});
