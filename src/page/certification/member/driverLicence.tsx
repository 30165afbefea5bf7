/*
 * Describes the driving licence form to licencePage, which makes the page from it. The mode of the
 * opening steers nearly everything: mode 0 is the first certification, mode 2 a renewal, and other
 * modes update a stored licence. Reading the picture fills the number, class and expiry date,
 * which use the same names in the stored values, the fields and the body that is checked and
 * saved. A change of such a name has to be made in all these places.
 */
import {StyleSheet, Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {SafeJson} from '../../../core/utils/SafeJson';
import {ReqQueryDictConfig} from '../../common/dictConfig';
import {colour, look} from '../../widget/look';
import {load, quiet} from '../../widget/page/exchange';
import {loadAnyway} from '../../widget/page/loadAnyway';
import {ElectronicHelp} from '../help/ElectronicHelp';
import {canRegister, tooOld} from '../identity/registrationAge';
import {CertificateAssets} from '../licence/CertificateAssets';
import type {Licence, Opening, Stored} from '../licence/licence';
import type {CheckValues} from '../licence/licenceCheck';
import {CredentialsTab} from '../licence/LicenceForm';
import {licencePage} from '../licence/LicencePage';
import {
  ReqUpdateMemberLicense,
  ReqUploadExpireDateLicense,
  ReqUserUpgradeSaveLicense,
} from '../licence/licenceRequests';
import {readingOf} from '../licence/readingOf';
import {storedLicence, tabOf} from '../licence/stored';
import {endOf, titleIn} from '../licence/validity';
import {ReqQueryUserLicense} from '../records/EUserLicense';
import {ReqDriverLicenseOcrCheck} from './qualificationRequests';

const KIND = '200004';

/**
 * Also the prefix of the counted events: count('djscan') reports 'jszscy_djscan'.
 */
const PAGE = 'jszscy';
const count = (element: string) => onEvent({pageId: PAGE, tableId: `${PAGE}_${element}`});

/** A driver who is older than this may no longer drive with a licence of class C3. */
const AGE_LIMIT = 63;

/**
 * Both conditions are needed: a licence of another class is not refused here, whatever the age.
 * The age is judged from the licence number, which canRegister gets along with the limit.
 */
const isTooOld = ({quasiVehicleType, driverLicNo}: CheckValues) =>
  quasiVehicleType === 'C3' && !canRegister(driverLicNo, AGE_LIMIT);

/** The classes that a licence may have. The host knows them as a rule. */
const driverTypes = async () => {
  // Unreadable text gives an empty object, and the array test below guards against data of another
  // shape. The first entry with a non-empty DRIVER_TYPE counts: 'A1, B2' becomes ['A1', 'B2'].
  const {data} = SafeJson.parse<{data?: {DRIVER_TYPE?: string}[]}>(await Method.getSseDict()) ?? {};
  const known = Array.isArray(data) && data.find(entry => entry?.DRIVER_TYPE)?.DRIVER_TYPE;
  if (known) return known.split(',').map(type => type.trim());
  // Reached when the host's dictionary names no classes. The indicator stands after the spread so
  // that it overrides whatever `quiet` says about it.
  const config = await load(undefined, new ReqQueryDictConfig({dictCode: 'DRIVER_TYPE'}), {
    ...quiet,
    indicator: 'overlay',
  });
  // Without a reply the list of choices is empty rather than undefined.
  return (config?.records ?? []).map(({value}) => value);
};

/**
 * Undefined tells that the stored set did not come; an empty object tells that it came but offers
 * nothing to fill in.
 */
const loadLicence = async ({mode}: Opening): Promise<Stored | undefined> => {
  // A renewal starts with an empty form and takes over no more than the reason from the stored
  // licence.
  if (mode === 2) return {reason: (await storedLicence(undefined, KIND))?.licenseReason};
  const set = await loadAnyway(undefined, new ReqQueryUserLicense({type: '2'}), quiet);
  // Keeps the two cases apart: no set at all stays undefined, a set without a driving licence
  // becomes {}.
  if (!set?.driverLicense) return set && {};
  const {driverLicense: licence} = set;
  const {driverLicUrl, driverLicNo, quasiVehicleType, driverLicEffectDate} = licence;
  // With this status the old values are not offered again, just the reason given for them.
  if (licence.licenseStatus === '2') return {reason: licence.driverLicRiskAuditContent};
  // Number, class and date are taken over together or not at all, so a half-filled licence doesn't
  // appear in the form.
  if (!driverLicNo || !quasiVehicleType || !driverLicEffectDate) return {};
  return {
    values: {driverLicUrl, driverLicNo, quasiVehicleType, driverLicEffectDate},
    tab: tabOf(licence.isElectronic),
  };
};

const driverLicence = (opening: Opening): Licence => {
  const {mode} = opening;
  return {
    title: titleIn(mode, '司机认证'),
    kind: KIND,
    scope: '2',
    isGuided: mode !== 2,
    pageId: PAGE,
    notice: LanguageType.getTxt('驾驶证姓名需与身份认证为同一人'),
    cards: [
      {
        title: '驾驶证',
        subTitle: '(主页+副页)',
        description: (
          <Text style={look.label}>
            请上传<Text style={styles.marked}> {Method.getLogin().memberName} </Text>本人的驾驶证
          </Text>
        ),
        pictures: [
          {
            name: 'driverLicUrl',
            template: 'certification_driver_license_template_diagram',
            wrong: CertificateAssets.driverLicenceWrong,
            size: {width: 345, height: 165},
            missing: '请上传纸质驾驶证',
            missingDigital: '请上传电子驾驶证',
            clears: ['driverLicNo', 'quasiVehicleType', 'driverLicEffectDate'],
            // The tab goes with the picture, since paper and electronic licences are read by the
            // same request. The reply calls the number driverLiceNo, so it is renamed to the
            // field's name here. The values filled are the same three that `clears` lists for this
            // picture.
            read: (url, tab) => {
              count('djscan');
              const request = new ReqDriverLicenseOcrCheck({driverLicUrl: url, isElectronic: String(tab)});
              return readingOf(
                request,
                ({data: {driverLiceNo: driverLicNo, quasiVehicleType, expiryDate}}) => ({
                  values: {driverLicNo, quasiVehicleType, driverLicEffectDate: endOf(expiryDate)},
                }),
              );
            },
            unreadable: {
              image: 'icon_com_driver_licenseocrtip_dialog_bg',
              mainTip: '驾驶证模糊或不完整，请重新上传',
              dictKey: 'DRIVER_LICENSE',
              pageId: mode === 0 ? 'jszscy_ocryctc' : 'jszgxy_ocryctc',
            },
          },
        ],
        // Both are licences of their own, with their own numbers.
        twofold: ['driverLicNo', 'quasiVehicleType', 'driverLicEffectDate'],
        digital: {
          flag: 'isElectronic',
          // Counts the change of tab under separate event names, one for the electronic and one
          // for the paper form.
          onTab: tab => count(tab === CredentialsTab.Digital ? 'dzbtab' : 'zzbtab'),
          template: 'certification_driver_license_template_diagram_25',
          wrong: CertificateAssets.driverLicenceDigitalWrong,
          size: {width: 150, height: 225},
          footer: <ElectronicHelp text="您可以在交管12123APP上查询驾驶证电子版正页" type={5} />,
        },
      },
    ],
    fields: [
      {
        name: 'quasiVehicleType',
        label: '准驾车型',
        missing: '请选择准驾类型',
        kind: 'choice',
        title: '请选择证件类型',
        choices: driverTypes,
      },
      {name: 'driverLicNo', label: '驾驶证证号', missing: '请输入驾驶证证号', kind: 'text'},
      {
        name: 'driverLicEffectDate',
        label: '有效期止',
        missing: '请输入有效期',
        kind: 'date',
        since: 2014,
        title: '请选择有效期截止日期',
      },
    ],
    load: () => loadLicence(opening),
    // Undefined means no objection. The age matters in mode 0 alone; an update or renewal passes
    // here even with class C3.
    refuse: body => (mode === 0 && isTooOld(body) ? tooOld(AGE_LIMIT) : undefined),
    // The body is spread last, so a value in it would win over the two set here.
    check: body => ({type: '2', isNeedSave: mode === 0 ? '1' : '0', ...body}),
    save: ({driverLicUrl, quasiVehicleType, isElectronic, driverLicNo, driverLicEffectDate}) => {
      // The first certification sends the values under their own names, nested in driverLicense
      // and with the licence number.
      if (mode === 0) {
        const driverLicense = {
          driverLicUrl,
          quasiVehicleType,
          isElectronic,
          driverLicNo,
          driverLicEffectDate,
        };
        return new ReqUserUpgradeSaveLicense({type: '2', driverLicense});
      }
      // Update and renewal share one entry format with other names: the picture becomes picUrl and
      // the date newLicenseExpire. The licence number is not part of it.
      const picUrlList = [
        {
          type: KIND,
          picUrl: driverLicUrl,
          newLicenseExpire: driverLicEffectDate,
          quasiVehicleType,
          isElectronic,
        },
      ];
      return mode === 2
        ? new ReqUploadExpireDateLicense({picUrlList})
        : new ReqUpdateMemberLicense({picUrlList});
    },
    done: mode === 0 ? '上传驾驶证成功' : '更新证件成功',
  };
};

/**
 * Must stand before the call of licencePage below: driverLicence reads styles.marked whenever it
 * runs.
 */
const styles = StyleSheet.create({marked: {color: colour.waiting}});

export const DriverLicenseAuthPage = licencePage(driverLicence);
