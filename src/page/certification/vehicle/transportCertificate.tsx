/*
 * Builds the upload form for a road transport certificate and publishes it as two pages, one for
 * the truck or tractor and one for the trailer of a refrigerated truck. A Kind holds what differs
 * between them, and transportCertificate combines it with the way the page was opened and the data
 * already stored into one Licence. The origin, and in one case the mode, picks which loader fills
 * the form. A chosen picture is read by the OCR request, which fills the plate and the business
 * number. Mode and origin then decide whether the check saves too or a separate request follows
 * it.
 */
import {Text} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {colour, look} from '../../widget/look';
import {load, quiet} from '../../widget/page/exchange';
import {severalPictures} from '../../widget/picture/cameraAndAlbum';
import {ElectronicHelp} from '../help/ElectronicHelp';
import {ExamptImageDialogV1} from '../help/ExamptImageDialog';
import {CertificateAssets} from '../licence/CertificateAssets';
import type {Licence, Opening, Stored} from '../licence/licence';
import type {CheckName, CheckValues} from '../licence/licenceCheck';
import {licencePage} from '../licence/LicencePage';
import {ReqUpdateMemberLicense, ReqUploadExpireDateLicense} from '../licence/licenceRequests';
import {certifiedVehicle, pendingVehicle, storedLicence, tabOf, withoutEmpty} from '../licence/stored';
import {EXPIRED, titleIn, UPDATABLE} from '../licence/validity';

class RspCheckVehicleTransportLicenseOcr extends ResultData {
  transportBusinessNo = '';
  plateNumber = '';
}

/**
 * The member name comes from the login, so a caller passes the picture address alone.
 */
class ReqCheckVehicleTransportLicenseOcr extends service(
  '/mms-app/whiteUrl/vehicle/checkVehicleTransportLicenseOcr',
  {url: text, memberName: () => Method.getLogin().memberName},
  RspCheckVehicleTransportLicenseOcr,
) {}

/**
 * What differs between the two certificates. The picture, plate and flag entries are names of form
 * values and serve as computed keys, so one form can write to either set of names.
 */
interface Kind {
  title: string;
  type: '200001' | '200014';
  /** In the lists. */
  code: string;
  scope: string;
  pageId?: string;
  picture: CheckName;
  plate: CheckName;
  flag: CheckName;
  /**
   * Adds to the form values what the check needs for this certificate. In both kinds the body is
   * spread last, so a form value wins over a preset of the same name.
   */
  checked: (body: CheckValues, opening: Opening) => CheckValues;
}

const truck: Kind = {
  title: '道路运输证',
  type: '200001',
  code: '204',
  scope: '7',
  pageId: 'clrz_dlysz',
  picture: 'transportLicenseUrl',
  plate: 'transportLicensePlateNumber',
  flag: 'isElectronicTransportLicense',
  checked: body => ({type: '7', ...body}),
};

/** Of the trailer of a refrigerated truck. */
const coldTrailer: Kind = {
  title: '道路运输证(挂车 / 车身)',
  type: '200014',
  code: '211',
  scope: '20',
  picture: 'trailerTransportLicenseUrl',
  plate: 'trailerTransportLicensePlateNumber',
  flag: 'isElectronicTrailerTransportLicense',
  // The trailer's plate goes out under two names: its own, through the body, and
  // transportLicensePlateNumber. The plate of the record goes along as the one of the vehicle
  // body.
  checked: (body, {record}) => ({
    type: '20',
    transportLicensePlateNumber: body.trailerTransportLicensePlateNumber,
    vehicleBodyLicensePlateNumber: record.licensePlateNumber,
    ...body,
  }),
};

/**
 * Picks at most one notice, and the order counts: a rejected certificate is reported before its
 * validity is looked at. The expiry notice also needs the record to be about this very
 * certificate. For the truck, status '2' with code '204' gives EXPIRED, while status '2' with code
 * '211' gives nothing.
 */
const noticeOf = (kind: Kind, {mode, record}: Opening, {state}: Stored) => {
  // The status may be missing; it then becomes an empty text, which matches none of the lists
  // below.
  const status = String(record.licenseStatus ?? '');
  if (state === '3') return '红色部分资料需要重新填写';
  if (mode === 1 && ['0', '6'].includes(status)) return UPDATABLE;
  return ['2', '3'].includes(status) && record.licenseCode === kind.code ? EXPIRED : undefined;
};

const transportCertificate = (kind: Kind, opening: Opening, stored: Stored): Licence => {
  const {mode, from, record, given: opened} = opening;
  const {picture, plate, title} = kind;
  const targetId = record.targetId ?? '';
  // Decides between two ways of saving, and check and save must both follow it. Mode 0 from
  // anywhere, or any mode from outside the list, saves through the check; mode 2 from the list
  // gives false, so save builds a request of its own.
  const isSavedByCheck = mode === 0 || from !== 'list';
  // Without a vehicleFlag the value counts as 2, so the trailer page takes a trailer plate unless
  // the flag says 1. Number lets '1' and 1 count alike.
  const isTrailer = kind === coldTrailer && Number(opened.vehicleFlag ?? 2) !== 1;
  const takePhoto = from === 'list' && Method.getStringExtra('LICENSE_LOCAL_UPLOAD_SWITCH') === '1';

  // Fills the form from the vehicle that is still being entered. There the truck's picture is
  // called roadTransportPermitUrl, so it is moved to the name that the form uses.
  const ofForm = async (): Promise<Stored | undefined> => {
    const vehicle = await pendingVehicle();
    if (!vehicle) return undefined;
    if (kind === truck) {
      const {roadTransportPermitUrl, transportLicensePlateNumber, plateNumber, businessLicenceNo} = vehicle;
      return {
        values: withoutEmpty({
          [picture]: roadTransportPermitUrl,
          transportLicensePlateNumber,
          plateNumber,
          businessLicenceNo,
        }),
        tab: tabOf(vehicle.isElectronicTransportLicense),
      };
    }
    // An empty trailer plate falls back to the plate of the vehicle body, since the operator
    // passes over an empty text as well as a missing one.
    return {
      values: withoutEmpty({
        [picture]: vehicle.trailerTransportLicenseUrl,
        [plate]: vehicle.trailerTransportLicensePlateNumber || vehicle.vehicleBodyLicensePlateNumber,
      }),
      tab: tabOf(vehicle.isElectronicTrailerTransportLicense),
    };
  };

  // Fills the form from the vehicle of the certification; the names are the same on both sides
  // here, so nothing has to be renamed.
  const ofCertification = async (): Promise<Stored | undefined> => {
    const vehicle = await certifiedVehicle();
    if (!vehicle) return undefined;
    const {transportLicenseUrl, transportLicensePlateNumber, plateNumber, businessLicenceNo} = vehicle;
    return {
      values: withoutEmpty({
        transportLicenseUrl,
        transportLicensePlateNumber,
        plateNumber,
        businessLicenceNo,
      }),
      tab: tabOf(vehicle.isElectronicTransportLicense),
    };
  };

  // Fills the form from the stored licence of this type that belongs to the target of the record.
  const ofList = async (): Promise<Stored | undefined> => {
    const detail = await storedLicence(targetId, kind.type);
    if (!detail) return undefined;
    const {licenseState, licenseReason, licenseUrl, isElectronic} = detail;
    // A rejected certificate brings its state and reason but no picture, so the user starts with
    // an empty form. The state is also what noticeOf tests first.
    if (licenseState === '3') return {state: licenseState, reason: licenseReason};
    // A valid one stays as it is until the user has another one.
    const isShown = !['0', '6'].includes(String(record.licenseStatus));
    // With status '0' or '6' the values stay empty although a picture is stored. The tab is still
    // taken from the stored licence, and state '1' makes the form fixed.
    return {
      values: isShown ? withoutEmpty({[picture]: licenseUrl}) : {},
      tab: tabOf(isElectronic),
      isFixed: licenseState === '1',
    };
  };

  return {
    title: from === 'list' ? titleIn(mode, '身份认证') : '车辆认证',
    kind: kind.type,
    scope: kind.scope,
    pageId: kind.pageId,
    notice: noticeOf(kind, opening, stored),
    button: '确认提交',
    cards: [
      {
        title,
        onSample: page => void page.askView(give => <ExamptImageDialogV1 onClose={give} />),
        pictures: [
          {
            name: picture,
            template: 'certification_driver_license_template_diagram_10',
            wrong: CertificateAssets.transportWrong,
            size: {width: 295, height: 188},
            missing: '请上传道路运输证',
            source: severalPictures({takePhoto}),
            clears: [plate, 'businessLicenceNo'],
            // The reading is quiet and may fail. Both values are then set to an empty text, so no
            // plate or number of an earlier picture is left beside the new one.
            read: async url => {
              const read = await load(undefined, new ReqCheckVehicleTransportLicenseOcr({url}), quiet);
              return {
                values: {
                  [plate]: read?.plateNumber ?? '',
                  businessLicenceNo: read?.transportBusinessNo ?? '',
                },
              };
            },
          },
        ],
        digital: {
          flag: kind.flag,
          template: CertificateAssets.transportDigital,
          wrong: CertificateAssets.transportDigitalWrong,
          size: {width: 169, height: 248},
          footer: <ElectronicHelp text="您可以在交管12123APP上查询驾驶证电子版正页" type={4} />,
        },
      },
    ],
    fields: [
      {
        name: plate,
        label: '车牌号',
        kind: 'plate',
        plate: {
          isTrailer,
          note: (
            <Text style={look.label}>
              道路运输证车牌号需与行驶证车牌号
              <Text style={{color: colour.waiting}}>{record.licensePlateNumber}</Text>
              一致
            </Text>
          ),
        },
      },
    ],

    load: from === 'form' ? ofForm : from === 'certification' && mode < 2 ? ofCertification : ofList,
    // The spread comes last, so a value of the same name from the form would replace isNeedSave or
    // vehicleId.
    check: body => ({
      isNeedSave: isSavedByCheck ? '1' : '0',
      vehicleId: targetId,
      ...kind.checked(body, opening),
    }),
    // Runs to a request only where the check was told not to save. The two requests place the
    // target differently: in mode 2 it stands beside the picture list, otherwise inside the entry.
    save: body => {
      if (isSavedByCheck) return undefined;
      const entry = {picUrl: body[picture], type: kind.type};
      return mode === 2
        ? new ReqUploadExpireDateLicense({picUrlList: [entry], targetId})
        : new ReqUpdateMemberLicense({picUrlList: [{...entry, targetId}]});
    },
    done: isSavedByCheck ? '上传道路运输证成功' : undefined,
    wrongFields: kind === coldTrailer ? hint => hint : undefined,
  };
};

/** The road transport certificate of a truck or tractor. */
export const ExpiredTransportUpdatePage = licencePage((opening, stored) =>
  transportCertificate(truck, opening, stored),
);

/**
 * The same form for the trailer of a refrigerated truck. Its check hints are passed on unchanged
 * through wrongFields, which the truck leaves undefined.
 */
export const ExpiredTransportColdUpdatePage = licencePage((opening, stored) =>
  transportCertificate(coldTrailer, opening, stored),
);
