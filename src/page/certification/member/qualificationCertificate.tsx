/*
 * Holds the qualification certificate: the card, fields and check that the employment risk page
 * shares, and the page for the ordinary cases. The mode decides where stored data comes from and
 * where the result goes: 0 is a first upload, 1 an update, 2 a renewal, and 3 adds a certificate
 * by itself. The name and expiry date pass under the same keys from the reading of the picture
 * through the fields to the check. Saving then renames them as each service needs.
 */
import {Text} from 'react-native';
import {Method} from '../../../core/Method';
import {colour, look} from '../../widget/look';
import {load, quiet} from '../../widget/page/exchange';
import {ElectronicHelp} from '../help/ElectronicHelp';
import {ExamptImageDialog} from '../help/ExamptImageDialog';
import {CertificateAssets} from '../licence/CertificateAssets';
import type {Field, Licence, LicenceScreen, Opening, Picture, PictureCard, Stored} from '../licence/licence';
import type {CheckValues} from '../licence/licenceCheck';
import {licencePage} from '../licence/LicencePage';
import {
  ReqUpdateMemberLicense,
  ReqUploadExpireDateLicense,
  ReqUserUpgradeSaveLicense,
} from '../licence/licenceRequests';
import {readingOf} from '../licence/readingOf';
import {certifiedVehicle, pendingVehicle, storedLicence, tabOf, withoutEmpty} from '../licence/stored';
import {endOf, EXPIRED, titleIn, UPDATABLE} from '../licence/validity';
import {
  ReqAddQualificateLicense,
  ReqQualificationLicenseOcrCheck,
  ReqQueryQualificateLicense,
} from './qualificationRequests';

export const QUALIFICATION = '100011';

/** The pictures and fields of a qualification certificate. `nobody` stands for a user without a name. */
export const certificateCard = (
  isFirstUpload: boolean,
  own?: Partial<Picture>,
  nobody?: string,
): PictureCard => ({
  title: '从业资格证',
  description: (
    <Text style={look.label}>
      请上传<Text style={{color: colour.waiting}}>{Method.getLogin().memberName || nobody}</Text>
      本人从业资格证
    </Text>
  ),
  // `give` closes the view when the sample is dismissed. Nobody waits for the answer, hence the
  // `void`.
  onSample: (page: LicenceScreen) => void page.askView(give => <ExamptImageDialog onClose={give} />),
  pictures: [
    {
      name: 'qualificationLicUrl',
      template: CertificateAssets.qualification,
      wrong: CertificateAssets.qualificationWrong,
      size: {width: 295, height: 188},
      missing: '请上传从业资格证',
      clears: ['qualificationLicName', 'qualificationLicEffectDate'],
      // Fills the same two fields that `clears` lists, so values of an earlier picture don't
      // remain beside a new one.
      read: url =>
        readingOf(new ReqQualificationLicenseOcrCheck({qualificationLicUrl: url}), ({data}) => ({
          values: {qualificationLicName: data.name, qualificationLicEffectDate: endOf(data.expiryDate)},
        })),
      unreadable: {
        image: 'certification_driver_license_template_diagram_17',
        mainTip: '从业资格证模糊或不完整，请重新上传',
        dictKey: 'QUALIFICATION',
        limit: 3,
        countsDigital: true,
        pageId: isFirstUpload ? 'cyzgzscy_ocryctc' : 'cyzgzgxy_ocryctc',
        canBack: true,
      },
      ...own,
    },
  ],
  digital: {
    flag: 'isElectronicQualification',
    template: CertificateAssets.qualificationDigital,
    wrong: CertificateAssets.qualificationDigitalWrong,
    size: {width: 170, height: 250},
    footer: <ElectronicHelp type={2} />,
  },
});

/**
 * The names must match the keys that `read` and certificateOf fill, or the values found would not
 * reach their fields.
 */
export const certificateFields: Field[] = [
  {name: 'qualificationLicName', label: '姓名', missing: '请输入姓名', kind: 'text'},
  {
    name: 'qualificationLicEffectDate',
    label: '有效期止',
    missing: '请选择有效期止',
    kind: 'date',
    since: 2014,
    title: '请选择',
  },
];

/**
 * The trimmed name stands after the spread and so replaces the one typed: ' Li ' is checked as
 * 'Li'. A missing name stays undefined. The type stands before the spread and is a default.
 */
export const checkedCertificate = (body: CheckValues): CheckValues => ({
  type: '5',
  ...body,
  qualificationLicName: body.qualificationLicName?.trim(),
});

/**
 * Both sources are asked at once and merged: a tab in the stored values wins over the one before
 * it, and an empty stored reason gives way to the audit text. The result is an object in any case,
 * so a failed request leaves an empty form.
 */
const loadCertificate = async ({mode, from, record, given: opened}: Opening): Promise<Stored> => {
  const [own, stored] = await Promise.all([
    load(undefined, new ReqQueryQualificateLicense(), quiet),
    storedValues(),
  ]);
  return {
    tab: tabOf(own?.isElectronicQualification),
    ...stored,
    reason: stored.reason || own?.qualificateUrlAuditContent,
  };

  async function storedValues(): Promise<Stored> {
    // A renewal never fills in old values. The reason is passed on just for state '3'.
    if (mode === 2) {
      const detail = await storedLicence(record.targetId ?? '', QUALIFICATION);
      return detail?.licenseState === '3' ? {reason: detail.licenseReason} : {};
    }
    // Mode 3 has no stored values, but the tab and reason from the other request still reach the
    // form.
    if (mode === 3) return {};
    if (opened.newType !== '5' && from === 'form') {
      const vehicle = await pendingVehicle();
      if (!vehicle?.qualificateUrl) return {};
      const {isElectronicQualification} = vehicle;
      // The tab is added just when the vehicle states one. An undefined `tab` here would overwrite
      // the tab from the other request in the merge.
      return {
        ...certificateOf(vehicle.qualificateUrl, vehicle),
        ...(isElectronicQualification && {tab: tabOf(isElectronicQualification)}),
      };
    }
    // For a driver's certification the opening page hands over the certificate itself, so no
    // request is needed.
    const part = opened.newType === '5' ? opened.qualification : await certifiedVehicle();
    return part ? certificateOf(part.qualificatePicUrl, part) : {};
  }
};

/**
 * The address comes separately because the sources name it differently, qualificateUrl or
 * qualificatePicUrl. Without a picture the name and date are dropped as well.
 */
const certificateOf = (
  url: string | undefined,
  {qualificationLicName, qualificationLicEffectDate}: CheckValues,
): Stored =>
  url
    ? {values: withoutEmpty({qualificationLicUrl: url, qualificationLicName, qualificationLicEffectDate})}
    : {};

/**
 * The status is turned into text first, so 2 and '2' are treated alike. An update then gets the
 * milder notice, each other mode the one for expiry.
 */
const noticeOf = ({mode, record}: Opening) => {
  if (record.licenseCode !== '103' || !['2', '3'].includes(String(record.licenseStatus))) return undefined;
  return mode === 1 ? UPDATABLE : EXPIRED;
};

const qualificationCertificate = (opening: Opening): Licence => {
  const {mode, from, record, given: opened} = opening;
  const isForCertification = opened.newType === '5';
  return {
    title: titleIn(mode, '从业资格证上传'),
    kind: QUALIFICATION,
    scope: '3',
    isGuided: mode < 2 && from !== 'form',
    pageId: 'clrz_cyzgz',
    notice: noticeOf(opening),
    cards: [certificateCard(mode === 0)],
    fields: certificateFields,
    load: () => loadCertificate(opening),
    // The last two values stand after the spread and win over the body. Mode 0 alone asks the
    // check to save as well.
    check: body => ({
      ...checkedCertificate(body),
      vehicleId: opened.vehicleId ?? '',
      isNeedSave: mode === 0 ? '1' : '0',
    }),
    // Returns the request that stores the certificate, or undefined where there is nothing more to
    // send after the check.
    save: body => {
      const {qualificationLicUrl, qualificationLicName, qualificationLicEffectDate} = body;
      const isElectronic = body.isElectronicQualification;
      const entry = {
        type: QUALIFICATION,
        picUrl: qualificationLicUrl,
        newLicenseExpire: qualificationLicEffectDate,
        isElectronic,
      };
      const {targetId} = record;
      // An update carries targetId inside the entry, a renewal beside the list.
      if (mode === 1) return new ReqUpdateMemberLicense({picUrlList: [{...entry, targetId}]});
      if (mode === 2) return new ReqUploadExpireDateLicense({picUrlList: [entry], targetId});
      if (mode === 3) {
        return new ReqAddQualificateLicense({
          qualificateLicense: qualificationLicUrl,
          isElectronicQualification: isElectronic,
        });
      }
      // A driver's certification stores the certificate a second time.
      if (!isForCertification) return undefined;
      // Reached for a driver's certification outside modes 1 to 3. The name is trimmed again,
      // since the trimming in the check changes a copy and not this body.
      return new ReqUserUpgradeSaveLicense({
        type: '5',
        qualification: {
          qualificationLicName: qualificationLicName?.trim(),
          qualificatePicUrl: qualificationLicUrl,
          qualificationLicEffectDate,
        },
      });
    },
    savesRefused: isForCertification && mode === 0,
  };
};

/** What allows a driver to carry goods. */
export const QualificationCertificatePage = licencePage(qualificationCertificate);
