/*
 * Builds the page on which an enterprise sends a new picture of a licence, with the ID card of its
 * legal person where that applies. loadLicence asks at once whether the enterprise registered
 * itself and what is stored for the licence. Its answer reaches enterpriseLicence as `stored` and
 * decides the title, the notice and the cards. hasLegalCard is asked in both places, so what is
 * loaded and what is shown follow the same rule. Saving joins the pictures into one
 * comma-separated text, in the order in which loadLicence splits it again.
 */
import {isHandled} from '../../../core/http/http';
import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {UserType} from '../../common/login/UserType';
import {dataOf, load, query, quiet} from '../../widget/page/exchange';
import {CertificateAssets} from '../licence/CertificateAssets';
import type {Licence, Opening, Picture, PictureCard, Stored} from '../licence/licence';
import {licencePage} from '../licence/LicencePage';
import {ReqQueryUserExpireLicenseDetail, ReqUploadExpireDateLicense} from '../licence/licenceRequests';
import {withoutEmpty} from '../licence/stored';
import {EXPIRED, UPDATABLE} from '../licence/validity';

class ReqQueryIsEntrustRegisterResult extends ResultData {
  /** "0": the enterprise has registered itself. */
  isEntrustRegister?: string | number;
}

class ReqQueryIsEntrustRegister extends service(
  'mms-app/member/queryIsEntrustRegister',
  {userId: () => Method.getLogin().userId},
  ReqQueryIsEntrustRegisterResult,
) {}

const BUSINESS_LICENCE = '400001';
/**
 * Example pictures by licence type. A type that is neither here nor in twoSided gets the general
 * template in mainPictures.
 */
const templates: Record<string, string> = {
  '200006': 'certification_driver_license_template_diagram_18_1',
  '200007': 'certification_driver_license_template_diagram_20',
  '200008': 'certification_driver_license_template_diagram_19',
  '100011': 'certification_driver_license_template_diagram_17',
  '200004': 'certification_driver_license_template_diagram',
  [BUSINESS_LICENCE]: 'enterprise_business_license_modelpic_new',
};
/** These have two sides. */
const twoSided: Record<string, [string, string]> = {
  '100001': [
    'certification_driver_license_template_diagram_4',
    'certification_driver_license_template_diagram_5',
  ],
  '200001': [
    'certification_driver_license_template_diagram_14',
    'certification_driver_license_template_diagram_11',
  ],
};

/**
 * The names given here tie the form together: loadLicence fills values under licenseUrl and
 * licenseUrl1, and save reads them back. Type '200001' gives two pictures without captions,
 * '100001' two with captions, and a type outside twoSided one picture.
 */
const mainPictures = (type: string): Picture[] => {
  const sides = twoSided[type];
  if (!sides) {
    const template = templates[type] ?? 'certification_driver_license_template_diagram_9';
    const wrong = 'enterprise_business_license_modelpic_new_err';
    return [{name: 'licenseUrl', template, wrong, missing: '请上传证件照片'}];
  }
  const captions = type === '100001' ? ['身份证人像面', '身份证国徽面'] : [];
  // `side` is the index, so 0 is falsy and picks the first name and the front picture, while 1
  // picks the second name and the back.
  return sides.map((template, side) => ({
    name: side ? 'licenseUrl1' : 'licenseUrl',
    template,
    wrong: side ? CertificateAssets.idCardBackWrong : CertificateAssets.idCardFrontWrong,
    caption: captions[side],
    missing: '请上传完整的证件照片',
  }));
};

/**
 * The two names must stay those that loadLicence gives the stored ID card, since save reads either
 * the form or the stored values by them.
 */
const legalCard: PictureCard = {
  title: '法人身份证',
  description: '若您的法人信息存在变动请更新最新的法人身份证',
  pictures: [
    {
      name: 'frontIdCardUrl',
      template: 'faren_license',
      caption: '身份证人像面',
      missing: '请上传身份证证件照片',
    },
    {
      name: 'negativeIdCardUrl',
      template: 'certification_driver_license_template_diagram_5',
      caption: '身份证国徽面',
      missing: '请上传身份证证件照片',
    },
  ],
};

/** Whether the ID card of the legal person is renewed along with the licence. */
const hasLegalCard = ({record, given: opened}: Opening, isSelfRegistered?: boolean) =>
  record.licenseType === BUSINESS_LICENCE && (isSelfRegistered ?? opened.isFRID);

/**
 * Undefined means that nothing usable came. An object without values means that the user may start
 * from an empty form.
 */
const loadLicence = async (opening: Opening): Promise<Stored | undefined> => {
  const {vehicleId, record} = opening;
  // The second request keeps the whole reply, because a refusal by the server and a missing answer
  // lead to different results below.
  const [registration, reply] = await Promise.all([
    load(undefined, new ReqQueryIsEntrustRegister(), quiet),
    query(new ReqQueryUserExpireLicenseDetail({targetId: vehicleId, licenseType: record.licenseType})),
  ]);
  // "0" and 0 both count as registered by itself. Without an answer this stays undefined, and
  // hasLegalCard then falls back on isFRID; a plain false doesn't fall back.
  const isSelfRegistered = registration && Number(registration.isEntrustRegister) === 0;
  const licence = reply && dataOf(undefined, reply, {refused: 'toast'});
  if (!licence) {
    // A refusal may hide an ID card that is stored. Only a user who gives it anew can do without.
    const mayGoOn = reply && isHandled(reply) && hasLegalCard(opening, isSelfRegistered);
    return mayGoOn ? {isSelfRegistered} : undefined;
  }
  const {licenseType: type, licenseState: state, licenseReason, targetName} = licence;
  const common = {type, state, targetName, isSelfRegistered};
  // The pictures come in one text or in separate fields. 'a.jpg,b.jpg,c.jpg' fills all three;
  // 'a.jpg' takes the second and third from licenseUrl1 and licenseUrl2. The defaults apply to an
  // absent part, not to an empty one between two commas.
  const [first, second = licence.licenseUrl1, third = licence.licenseUrl2] = licence.licenseUrl.split(',');
  const idCard = withoutEmpty({frontIdCardUrl: second, negativeIdCardUrl: third});
  if (state === '3') {
    // The ID card beside the licence is without fault. Where it can't be renewed, it stays.
    const isKept = type === BUSINESS_LICENCE && !hasLegalCard(opening, isSelfRegistered);
    // The rejected licence picture itself is not handed back, so the user has to give a new one;
    // the reason is attached to that picture.
    return {...common, values: isKept ? idCard : undefined, findings: {licenseUrl: licenseReason}};
  }
  // The second address means different things: the other side of a two-sided licence, otherwise
  // the front of the ID card.
  const values = twoSided[type]
    ? withoutEmpty({licenseUrl: first, licenseUrl1: second})
    : {...withoutEmpty({licenseUrl: first}), ...idCard};
  return {...common, values};
};

/**
 * States '2' and '3' give the notice for any licence, the other three only for code '204'. Without
 * a state there is no notice.
 */
const noticeOf = ({record}: Opening, state = '') => {
  if (['2', '3'].includes(state)) return EXPIRED;
  return record.licenseCode === '204' && ['0', '5', '6'].includes(state) ? UPDATABLE : undefined;
};

const enterpriseLicence = (opening: Opening, stored: Stored): Licence => {
  const {record, vehicleId} = opening;
  const {state = '', isSelfRegistered, targetName} = stored;
  const type = stored.type || record.licenseType || '';
  const isMissing = record.licenseStatusText === '证件缺失' && record.licenseType === BUSINESS_LICENCE;
  const isCardShown = hasLegalCard(opening, isSelfRegistered);
  return {
    title: isMissing || ['0', '5', '6'].includes(state) ? '证件更新上传' : '证件过期上传',
    kind: `enterprise ${type}`,
    notice: noticeOf(opening, state),
    plateNumber: targetName || record.plateNumber || record.licensePlateNumber,
    button: UserType.isCys() ? '提交上传' : null,
    cards: [
      {title: record.licenseName || '证件照片', pictures: mainPictures(type)},
      ...(isCardShown ? [legalCard] : []),
    ],
    // needsStored goes with this: save takes an ID card that isn't shown from the stored values,
    // so sending before they are loaded would lose it.
    load: () => loadLicence(opening),
    needsStored: true,
    save: form => {
      // What is sent replaces all that is stored. So an ID card that is not shown here goes along as it was.
      const idCard = isCardShown ? form : stored.values;
      // The order is licence, its second side, front and back of the ID card. Absent ones are
      // dropped: a new licence with a stored card gives 'new.jpg,front.jpg,back.jpg'.
      const pictures = [form.licenseUrl, form.licenseUrl1, idCard?.frontIdCardUrl, idCard?.negativeIdCardUrl];
      const picUrl = pictures.filter(Boolean).join(',');
      return new ReqUploadExpireDateLicense({picUrlList: [{type, picUrl}], targetId: vehicleId});
    },
  };
};

/** A licence of an enterprise that is missing, runs out or may be updated. */
export const CysExpiredCertificateUpdateActivity = licencePage(enterpriseLicence);
