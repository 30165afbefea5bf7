import type {HostCallback} from '../../../core/host/OpenNativeModule';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {onEvent, onPageEvent} from '../../../core/tracking/Tracking';
import {SafeJson} from '../../../core/utils/SafeJson';
import {ChoiceSheet} from '../../widget/form/ChoiceSheet';
import {UIImage} from '../../widget/picture/UIImage';
import {type ExchangeOptions, load, quiet} from '../../widget/page/exchange';
import {NO_PICTURE, type PictureSource, severalPictures} from '../../widget/picture/cameraAndAlbum';
import {ElectronicHelp} from '../help/ElectronicHelp';
import {CertificateAssets} from '../licence/CertificateAssets';
import type {Field, LicenceScreen, Picture, PictureCard} from '../licence/licence';
import type {CheckValues} from '../licence/licenceCheck';
import type {LicenceForm} from '../licence/LicenceForm';
import {ReqIdCardLicenseOcr} from './authRequests';

/** As the host's camera calls the sides of an ID card. */
const FRONT = 'WBOCRSDKTypeFrontSide';
const BACK = 'WBOCRSDKTypeBackSide';
type Side = typeof FRONT | typeof BACK;

interface Scan {
  frontFullImageSrc?: string;
  backFullImageSrc?: string;
  cardNum?: string;
  name?: string;
  /** From when until when, such as "20180412-20380412". */
  validDate?: string;
}

const endOfValidity = (validDate: string) => {
  const end = validDate.slice(validDate.indexOf('-') + 1);
  return end.length === 8 ? `${end.slice(0, 4)}-${end.slice(4, 6)}-${end.slice(6)}` : '长期';
};

/** Whether the back end wants an ID card photographed, not chosen from the album. */
export const isIDCardTakePhote = () => Method.getStringExtra('AUTH_IDCARD_UPLOAD_SWITCH') === '1';

type Way = 'album' | 'camera';

const chooseWay = async (page: LicenceScreen, side: Side) => {
  // The platform counts this sheet the other way round: as left when it opens, as shown once the user has chosen.
  onPageEvent({pageId: 'sfzpzzby'}, true, 1);
  const way = await page.askView<Way>(give => (
    <ChoiceSheet<Way>
      header={
        <UIImage
          placeholder=""
          source={http.imagUrl(
            side === FRONT ? CertificateAssets.idCardFrontGuide : CertificateAssets.idCardBackGuide,
          )}
          style={GUIDE}
        />
      }
      options={[
        {value: 'camera', label: '拍摄身份证'},
        {value: 'album', label: '从相册选择'},
      ]}
      title={side === FRONT ? '身份证人像面' : '身份证国徽面'}
      onChoose={give}
      onClose={give}
    />
  ));
  if (way) {
    onEvent({pageId: 'sfzpzzby', tableId: `sfzpzzby_${way === 'album' ? 'xcsc' : 'kspz'}`});
    onPageEvent({pageId: 'sfzpzzby'}, true, 0);
  }
  return way;
};

interface IdCardOptions {
  /** The host's camera is offered, which reads the card at once. */
  isScanned?: boolean;
  /** No album. */
  takePhoto?: boolean;
  /** How the user hears that the back end can't read a picture; as a rule he just enters the fields himself. */
  reading?: ExchangeOptions | 'none';
  /** Tells where to find the card's electronic form. */
  hasElectronicHelp?: boolean;
  /** Gets all that the host's camera has read of a side. */
  onScan?: (result: string) => void;
}

/**
 * What the host's camera has read for a form. The descriptions of its pictures do not last: they are made anew once the
 * stored card is there.
 */
const scans = {
  [FRONT]: new WeakMap<LicenceForm, CheckValues>(),
  [BACK]: new WeakMap<LicenceForm, CheckValues>(),
};

/** One side of an ID card: the host's camera reads it at once, a picture of the album is read by the back end. */
const idCardPicture = (side: Side, options: IdCardOptions): Picture => {
  const {isScanned, takePhoto, reading = quiet, onScan} = options;
  const isFront = side === FRONT;
  const scanned = scans[side];

  const scan = (form: LicenceForm, callback: HostCallback) =>
    Method.startOcrInfo(side, fields => {
      const read = SafeJson.parse<Scan>(fields ?? '');
      const path = isFront ? read?.frontFullImageSrc : read?.backFullImageSrc;
      if (!read) Method.showToast('OCR识别失败');
      else if (!path) Method.showDialogToast('文件损坏，请重新选择文件');
      if (!read || !path) {
        callback(NO_PICTURE, '');
        return;
      }
      onScan?.(fields!);
      const {cardNum: idCardNo = '', name: idCardName = '', validDate} = read;
      const end: CheckValues = validDate ? {idCardEffectDate: endOfValidity(validDate)} : {};
      scanned.set(form, isFront ? {idCardNo, idCardName} : end);
      callback(200, JSON.stringify([path]));
    });

  const camera = (page: LicenceScreen, form: LicenceForm): PictureSource => ({
    ...severalPictures(),
    pick: async (count, callback) => {
      const way = takePhoto ? 'camera' : await chooseWay(page, side);
      scanned.delete(form);
      if (way === 'camera') scan(form, callback);
      else if (way === 'album') Method.openCameraLibNew(count, callback);
      else callback(NO_PICTURE, '');
    },
  });

  const read = async (url: string, form: LicenceForm, exchange: ExchangeOptions) => {
    const values = isScanned && scanned.get(form);
    if (values) return {values};
    const request = new ReqIdCardLicenseOcr(
      isFront ? {idCardFrontLicenseUrl: url} : {idCardBackLicenseUrl: url},
    );
    const answer = await load(undefined, request, exchange);
    if (!answer) return undefined;
    const {userName: idCardName, idCardNo, validityEnd} = answer;
    return {values: isFront ? {idCardName, idCardNo} : {idCardEffectDate: validityEnd}};
  };

  return {
    name: isFront ? 'frontIdCardUrl' : 'negativeIdCardUrl',
    template: `certification_driver_license_template_diagram_${isFront ? 4 : 5}`,
    wrong: isFront ? CertificateAssets.idCardFrontWrong : CertificateAssets.idCardBackWrong,
    caption: isFront ? '身份证人像面' : '身份证国徽面',
    missing: isFront ? '请上传身份证正面照片！' : '请上传身份证反面照片！',
    source: isScanned ? camera : severalPictures({takePhoto}),
    read: reading === 'none' ? undefined : (url, _, form) => read(url, form, reading),
  };
};

const ADVICE = '拍摄身份证正反面，避免反光，确认文字内容清晰可见';

/** Both sides of an ID card. */
export const idCardCard = (title?: string, options: IdCardOptions = {}): PictureCard => ({
  title,
  description: options.hasElectronicHelp ? <ElectronicHelp isAbove text={ADVICE} type={3} /> : ADVICE,
  pictures: [idCardPicture(FRONT, options), idCardPicture(BACK, options)],
});

export const CONFIRM = '请确认以下信息，如有误请点击上图重拍摄或点击修改信息内容';

export const idCardFields: Field[] = [
  {name: 'idCardName', label: '姓名', missing: '姓名不能为空', kind: 'text', picture: 'frontIdCardUrl'},
  {name: 'idCardNo', label: '身份证', missing: '身份证不能为空', kind: 'text', picture: 'frontIdCardUrl'},
  {
    name: 'idCardEffectDate',
    label: '有效期',
    missing: '请选择身份证有效期！',
    kind: 'date',
    picture: 'negativeIdCardUrl',
  },
];

const GUIDE = {alignSelf: 'center', width: 230, height: 150, marginTop: 14} as const;
