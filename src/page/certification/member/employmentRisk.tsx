/*
 * Lets a driver upload his qualification certificate again, either as a renewal (type '1') or
 * because a risk was seen. It reuses the card, fields and check of the ordinary certificate page,
 * but puts a question of consent before the camera. The answer is kept per user in the host's
 * string store, which `agrees` reads before it asks. loadState brings the state that picks the
 * title; the save then goes to one of two services, depending on the kind of opening.
 */
import {Text} from 'react-native';
import {Method} from '../../../core/Method';
import {look} from '../../widget/look';
import {load, quiet} from '../../widget/page/exchange';
import {NO_PICTURE, type PictureSource, severalPictures} from '../../widget/picture/cameraAndAlbum';
import {openPrivacyPolicy} from '../help/IdentityFooter';
import type {Licence, LicenceScreen, Opening, Stored} from '../licence/licence';
import {licencePage} from '../licence/LicencePage';
import {ReqQualificateState, ReqUploadExpireDateLicense} from '../licence/licenceRequests';
import {tabOf} from '../licence/stored';
import {
  certificateCard,
  certificateFields,
  checkedCertificate,
  QUALIFICATION,
} from './qualificationCertificate';
import {ReqAddQualificateLicense, ReqQueryQualificateLicense} from './qualificationRequests';

/** The public site with the privacy policy. Still to be entered; until then the host's own site serves. */
const PUBLIC_SITE: string | undefined = undefined;

/**
 * Built anew on each call, so that it follows the present login. One user's consent doesn't count
 * for another on the same device.
 */
const consentKey = () => `cyzgz_${Method.getLogin().userId}`;

const Consent = () => (
  <Text style={look.text}>
    尊敬的用户，感谢您对栖木衡远（下称“我们”）的信任。{'\n'}
    请您知悉，为了核验您上传的道路运输从业人员资格证的真实性、有效性，我们将把您的
    <Text style={look.name}>道路运输从业人员资格证</Text>
    提供给我们委托的第三方机构，由该第三方机构对其真实性、有效性进行核验。{'\n'}
    您理解并同意，道路从业人员资格证可能构成您的敏感个人信息，如您拒绝我们将您的道路从业人员资格证提供给第三方机构进行核验的，您将无法完成司机身份认证，但这不影响您使用我们所提供的其他功能。
    {'\n'}关于我们如何处理和保护您的个人信息，请见
    <Text
      accessibilityRole="link"
      style={look.link}
      onPress={() => openPrivacyPolicy('隐私政策', PUBLIC_SITE)}
    >
      《栖木衡远隐私政策》
    </Text>
  </Text>
);

/** Asked once of each user, before his certificate goes to those who verify it. */
const agrees = async (page: LicenceScreen) => {
  // Just a stored '1' skips the question. A refusal is not stored, so the user is asked again the
  // next time he wants to add a picture.
  if (Method.getStringExtra(consentKey()) === '1') return true;
  const isAgreed = await page.ask({
    title: '个人信息委托处理告知同意书',
    views: <Consent />,
    cancel: '不同意',
    ok: '我已充分理解并同意',
    canBack: false,
  });
  if (isAgreed) Method.putStringExtra(consentKey(), '1');
  return isAgreed;
};

const cameraWithConsent = (page: LicenceScreen): PictureSource => {
  const camera = severalPictures();
  // The other members of the camera stay as they are; picking alone is put behind the consent.
  return {
    ...camera,
    // The callback has to be called after a refusal too, with no picture, or the caller would
    // never hear back.
    pick: async (count, callback) => {
      if (await agrees(page)) camera.pick(count, callback);
      else callback(NO_PICTURE, '');
    },
  };
};

/**
 * Gives an object even if both requests fail, with its fields undefined. It holds no values, so
 * neither picture nor date is filled in from the server. A renewal skips the state, because
 * titleOf doesn't need it.
 */
const loadState = async (isRenewal: boolean): Promise<Stored | undefined> => {
  const state = isRenewal ? undefined : await load(undefined, new ReqQualificateState(), quiet);
  const own = await load(undefined, new ReqQueryQualificateLicense(), quiet);
  return {
    state: state?.licenseState,
    reason: own?.qualificateUrlAuditContent,
    tab: tabOf(own?.isElectronicQualification),
  };
};

const titleOf = (isRenewal: boolean, state = '') => {
  if (isRenewal) return '证件过期上传';
  return ['4', '6', '7'].includes(state) ? '完善风险资料' : '从业资格证上传';
};

/**
 * The empty `clears` overrides the list in certificateCard, so a new picture doesn't name any
 * fields to be emptied.
 */
const employmentRisk = ({given: opened}: Opening, {state}: Stored): Licence => {
  const isRenewal = opened.type === '1';
  return {
    title: titleOf(isRenewal, state),
    kind: QUALIFICATION,
    cards: [certificateCard(true, {source: cameraWithConsent, clears: []}, '注册人')],
    fields: certificateFields,
    load: () => loadState(isRenewal),
    // Set after the spread, so it holds whatever the body contains.
    check: body => ({...checkedCertificate(body), isNeedSave: '1'}),
    save: body => {
      const {qualificationLicUrl: picUrl, qualificationLicEffectDate: newLicenseExpire} = body;
      // This service gets the picture alone; the renewal below also sends the date and whether the
      // certificate is electronic.
      if (!isRenewal) return new ReqAddQualificateLicense({qualificateLicense: picUrl});
      const isElectronic = body.isElectronicQualification;
      return new ReqUploadExpireDateLicense({
        picUrlList: [{type: QUALIFICATION, picUrl, isElectronic, newLicenseExpire}],
      });
    },
    done: '上传成功',
    event: 'EmployUpLoadSuccess',
  };
};

/** The certificate of a driver with whom the platform has seen a risk. */
export const DriverEmploymentRiskPage = licencePage(employmentRisk);
