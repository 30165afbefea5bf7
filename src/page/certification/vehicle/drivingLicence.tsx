/*
 * Describes the upload pages for the driving licences of truck, tractor and trailer with one
 * builder, `drivingLicence`, and a `Kind` for each. A picture of the main page is read for the
 * plate and, if still valid, the date; the annual page then supplies the date and perhaps the
 * plate. All steps share the value names of the `Kind`: `load` fills them, the readers replace
 * them, and `check` and `save` send them. The check asks for saving except on a renewal, so `save`
 * has a request only for renewals and for updates from the list.
 */
import {Text} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, texts} from '../../../core/http/service';
import {dateFormat} from '../../../core/utils/DateUtils';
import {look} from '../../widget/look';
import {ElectronicHelp} from '../help/ElectronicHelp';
import {CertificateAssets} from '../licence/CertificateAssets';
import type {Licence, Opening, Reading, Stored} from '../licence/licence';
import type {CheckName, CheckValues} from '../licence/licenceCheck';
import {CredentialsTab, type LicenceForm} from '../licence/LicenceForm';
import {licencePage} from '../licence/LicencePage';
import {ReqUpdateMemberLicense, ReqUploadExpireDateLicense} from '../licence/licenceRequests';
import {readingOf} from '../licence/readingOf';
import {certifiedVehicle, pendingVehicle, storedLicence, tabOf, withoutEmpty} from '../licence/stored';
import {endOf, EXPIRED} from '../licence/validity';
import type {EVehicle} from '../records/EUserLicense';
import type {VehicleDetailsBean} from '../records/ReqVehicleDetails';
import {TrailerChange} from './TrailerChange';

class DrivingOCRData {
  plateNumber = '';
  /** A date, or "长期". */
  checkExpiryDate = '';
}

class DrivingOCR extends ResultData {
  static nested = {data: DrivingOCRData};
  /**
   * Starts as a blank record, so the readers below take its fields without testing for it.
   */
  data = new DrivingOCRData();
}

/** Reads the main page of a driving licence: "1" of a truck, "2" of a tractor, "3" of a trailer. */
class ReqVehicleLicenseOcrCheck extends service(
  'mms-app/whiteUrl/vehicle/vehicleLicenseOcrCheck',
  texts('annualVehicleLicenseUrl', 'vehicleFlag', 'vehicleLicUrl'),
  DrivingOCR,
) {}

/** Reads its annual page. */
class ReqVehicleLicenseOcrCheckExpire extends service(
  'mms-app/member/annualVehicleLicenseOcr',
  texts('annualVehicleLicenseUrl'),
  DrivingOCR,
) {}

/**
 * What sets one licence apart from the others. `drivingLicence` also compares a `Kind` with
 * `trailer` and `tractor` by identity, so a copy of either would lose their special treatment.
 */
interface Kind {
  title: string;
  /** The back end's number for the licence. */
  type: string;
  scope: string;
  pageId: string;
  dialogId: string;
  dictKey: string;
  /** What `ReqVehicleLicenseOcrCheck` calls it. */
  read: string;
  /**
   * Sent with the check if the opening has no flag. It does not follow `read`: a trailer has "2"
   * here and "3" there.
   */
  vehicleFlag: string;
  template: string;
  annualTemplate: string;
  annualTemplateDigital: string;
  image: string;
  /** The values under which it is checked. */
  main: CheckName;
  annual: CheckName;
  plate: CheckName;
  date: CheckName;
  /** The pictures under the names of the stored records. */
  stored: {
    /**
     * Main page first, annual page second, since `load` takes them by position.
     */
    form: [keyof VehicleDetailsBean, keyof VehicleDetailsBean];
    certification: [keyof EVehicle, keyof EVehicle];
  };
}

const truck: Kind = {
  title: '行驶证',
  type: '200006',
  scope: '4',
  pageId: 'clrz_xsz',
  dialogId: 'xszscy_ocryctc',
  dictKey: 'VEHICLE_LICENSE',
  read: '1',
  vehicleFlag: '1',
  template: CertificateAssets.mainPage,
  annualTemplate: CertificateAssets.annualPage,
  annualTemplateDigital: CertificateAssets.annualPageDigital,
  image: 'img_xingshizhengzhufuye_canedit',
  main: 'vehicleLicenseUrl',
  annual: 'annualVehicleLicenseUrl',
  plate: 'plateNumber',
  date: 'vehicleLicenseEffectDate',
  stored: {
    form: ['triverPermitUrl', 'annualVehicleLicenseUrl'],
    certification: ['vehicleLicenseUrl', 'annualVehicleLicenseUrl'],
  },
};

/**
 * Takes from the truck what it does not replace, among it `main`, `annual`, `plate` and `date`.
 * The form thus keeps a tractor's annual page as `annualVehicleLicenseUrl`, while the stored
 * records have it as `tractorVehicleLicenseUrl`. Changing those names for the truck changes them
 * here too.
 */
const tractor: Kind = {
  ...truck,
  title: '牵引车/车头行驶证',
  type: '200008',
  scope: '5',
  pageId: 'clrz_qyxsz',
  dialogId: 'qycxszscy_ocryctc',
  read: '2',
  template: 'certification_driver_license_template_diagram_8',
  image: 'certification_driver_license_template_diagram_8',
  stored: {
    form: ['triverPermitUrl', 'tractorVehicleLicenseUrl'],
    certification: ['vehicleLicenseUrl', 'tractorVehicleLicenseUrl'],
  },
};

/**
 * Its four value names differ from those of truck and tractor, so `check` has to send some values
 * under two names.
 */
const trailer: Kind = {
  title: '挂车/车身行驶证',
  type: '200007',
  scope: '6',
  pageId: 'clrz_gcxsz',
  dialogId: 'gcxszscy_ocryctc',
  dictKey: 'VEHICLE_BODY_LICENSE',
  read: '3',
  vehicleFlag: '2',
  template: CertificateAssets.trailerMainPage,
  annualTemplate: CertificateAssets.trailerAnnualPage,
  annualTemplateDigital: CertificateAssets.trailerAnnualPageDigital,
  image: 'certification_driver_license_template_diagram_6',
  main: 'vehicleBodyLicenseUrl',
  annual: 'trailerVehicleLicenseUrl',
  plate: 'vehicleBodyLicensePlateNumber',
  date: 'trailerVehicleLicenseEffectDate',
  stored: {
    form: ['trailerNewUrl', 'trailerVehicleLicenseUrl'],
    certification: ['vehicleBodyLicenseUrl', 'trailerVehicleLicenseUrl'],
  },
};

const drivingLicence = (kind: Kind, {given: opened, mode, from, vehicleId}: Opening): Licence => {
  const {main, annual, plate, date, title} = kind;
  const isRenewal = mode === 2;
  const isTrailer = kind === trailer;

  // Fills in the plate in any case, but the date only if the licence outlasts today. An end of
  // today does not count as valid; then `unasked` is emptied and the annual page is wanted.
  const readMain = (url: string, _tab: CredentialsTab, form: LicenceForm) =>
    readingOf(new ReqVehicleLicenseOcrCheck({vehicleLicUrl: url, vehicleFlag: kind.read}), ({data}) => {
      // Compared below as text, which is right only for dates written year first with leading
      // zeros: "2030-01-31" comes after "2029-12-31".
      const end = endOf(data.checkExpiryDate);
      const values = {[plate]: data.plateNumber};
      // The annual page says until when an older licence is valid.
      const isValid = end > dateFormat(new Date(), 'YYYY-MM-DD');
      if (!isValid) return {values, unasked: []};
      // Looks at the paper tab only. If there is a picture, `unasked` stays undefined; if not, the
      // annual page is named in it.
      const hasAnnualPage = form.value(annual, CredentialsTab.Paper);
      return {values: {...values, [date]: end}, unasked: hasAnnualPage ? undefined : [annual]};
    });

  // For an electronic page of a truck or trailer no request is made, and the plate is emptied for
  // the user to enter.
  const readAnnual = async (url: string, tab: CredentialsTab): Promise<Reading | undefined> => {
    // Only that of a tractor can be read in its electronic form.
    if (tab === CredentialsTab.Digital && kind !== tractor) return {values: {[plate]: ''}};
    // The date replaces the one from the main page. The plate goes through `withoutEmpty`, so that
    // an unread one does not wipe out what the main page gave.
    return readingOf(new ReqVehicleLicenseOcrCheckExpire({annualVehicleLicenseUrl: url}), ({data}) => ({
      values: {[date]: endOf(data.checkExpiryDate), ...withoutEmpty({[plate]: data.plateNumber})},
    }));
  };

  // One element of `picUrlList`, for renewal and update alike. It carries the annual page, not the
  // main one.
  const entry = (body: CheckValues) => ({
    type: kind.type,
    picUrl: body[annual],
    newLicenseExpire: body[date],
    targetId: vehicleId,
  });

  // Left out of the cards on a renewal. `body[main]` may then be missing, which is why the check
  // falls back to ''.
  const mainPage = {
    title,
    subTitle: '(主页+副页)',
    description: isTrailer ? undefined : <Text style={look.label}>行驶证车牌号需与道路运输证车牌号一致</Text>,
    pictures: [
      {
        name: main,
        template: kind.template,
        missing: '请上传行驶证',
        isToldInDialog: true,
        clears: [annual],
        read: readMain,
        unreadable: {
          image: kind.image,
          mainTip: '行驶证模糊或不完整，请重新上传',
          dictKey: kind.dictKey,
          pageId: kind.dialogId,
        },
      },
    ],
  };

  return {
    title: isRenewal ? '证件过期上传' : '车辆认证',
    kind: kind.type,
    scope: kind.scope,
    pageId: kind.pageId,
    notice: isRenewal ? EXPIRED : undefined,
    plateNumber: isRenewal ? opened.plateNumber : undefined,
    cards: [
      ...(isRenewal ? [] : [mainPage]),
      {
        title,
        subTitle: '(年检页)',
        // Gives a text instead of true, to say what is wanted first. From the list the annual page
        // can be uploaded without the main one.
        isLocked: form => from !== 'list' && !form.value(main) && '请先上传行驶证主页',
        pictures: [
          {
            name: annual,
            template: kind.annualTemplate,
            wrong: CertificateAssets.annualPageWrong,
            size: {width: 345, height: 130},
            missing: '请上传年检页',
            read: readAnnual,
          },
        ],
        digital: {
          flag: isTrailer ? 'isElectronicTrailerVehicleLicense' : 'isElectronicAnnualVehicleLicense',
          template: kind.annualTemplateDigital,
          wrong: CertificateAssets.annualPageDigitalWrong,
          size: {width: 150, height: 225},
          footer: <ElectronicHelp type={1} />,
        },
      },
    ],
    fields: [
      {name: plate, label: '车牌号', missing: '请输入车牌号', kind: 'plate', plate: {isTrailer}},
      {name: date, label: '年检有效期止', missing: '请选择年检有效期止', kind: 'date'},
    ],
    footer: page => isTrailer && isRenewal && <TrailerChange page={page} vehicleId={vehicleId} />,

    load: async (): Promise<Stored | undefined> => {
      // No picture is filled in here, only the reason for the annual page. If no licence is found,
      // the result is still an object, with an undefined reason, whereas a missing record below
      // gives undefined.
      if (isRenewal || from === 'list') {
        return {findings: {[annual]: (await storedLicence(vehicleId, kind.type))?.licenseReason}};
      }
      const record = from === 'form' ? await pendingVehicle() : await certifiedVehicle();
      if (!record) return undefined;
      // Moves the stored names to those of the form. For a trailer from 'form', `trailerNewUrl`
      // becomes `vehicleBodyLicenseUrl`.
      const [mainUrl, annualUrl] = kind.stored[from].map(name => String(record[name as keyof typeof record]));
      const isElectronic =
        (isTrailer && record.isElectronicTrailerVehicleLicense) || record.isElectronicAnnualVehicleLicense;
      // A stored main page without an annual page means that none was asked for, as in `readMain`,
      // so it is not demanded now.
      return {
        values: withoutEmpty({
          [main]: mainUrl,
          [annual]: annualUrl,
          [plate]: record[plate as keyof typeof record] as string,
          [date]: record[date as keyof typeof record] as string,
        }),
        tab: tabOf(isElectronic),
        unasked: mainUrl && !annualUrl ? [annual] : [],
      };
    },

    // `body` is spread last and wins over the entries above it. For a trailer the plate goes out
    // twice, as `plateNumber` and as `vehicleBodyLicensePlateNumber`.
    check: body => ({
      type: isTrailer ? '9' : '6',
      isNeedSave: isRenewal ? '0' : '1',
      vehicleFlag: opened.flag ?? kind.vehicleFlag,
      backup1: opened.backup1 ?? '0',
      backup2: opened.backup2 ?? '0',
      emissionStandard: '',
      vehicleId,
      // The service has these for every driving licence, and some for that of a trailer besides.
      vehicleLicenseUrl: body[main] ?? '',
      annualVehicleLicenseUrl: body[annual],
      plateNumber: body[plate],
      vehicleLicenseEffectDate: body[date],
      ...body,
    }),
    // The check has saved a first upload, and what a form still holds.
    save: body => {
      // The new date stands both in the entry and beside the list.
      if (isRenewal) {
        return new ReqUploadExpireDateLicense({
          picUrlList: [entry(body)],
          targetId: vehicleId,
          newLicenseExpire: body[date],
        });
      }
      // What remains is an update, mode 1 from the list, and it needs an annual page to send.
      if (mode !== 1 || from !== 'list' || !body[annual]) return undefined;
      // The same two names as in `digital.flag` above; they must stay in step.
      const flag = isTrailer ? body.isElectronicTrailerVehicleLicense : body.isElectronicAnnualVehicleLicense;
      return new ReqUpdateMemberLicense({picUrlList: [{...entry(body), isElectronic: flag}]});
    },
    done: from === 'list' && mode ? '更新成功' : '上传成功',
  };
};

/** The driving licence of a truck. */
export const DrivingLicensePage = licencePage(opening => drivingLicence(truck, opening));

/**
 * The driving licence of a tractor, the only one whose electronic annual page is read.
 */
export const DrivingHeadLicensePage = licencePage(opening => drivingLicence(tractor, opening));

/**
 * The driving licence of a trailer. Its renewal also offers `TrailerChange`.
 */
export const DrivingGuaLicensePage = licencePage(opening => drivingLicence(trailer, opening));
