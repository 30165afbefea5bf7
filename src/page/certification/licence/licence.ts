import type {ReactNode} from 'react';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {ResultData} from '../../../core/http/ResultData';
import type {DataOf, ScreenName} from '../../../core/navigation/ScreenName';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {Question} from '../../widget/page/DialogBuilder';
import type {Step} from '../../widget/page/Run';
import type {PictureSource} from '../../widget/picture/cameraAndAlbum';
import type {EQualification, EUserLicense} from '../records/EUserLicense';
import type {LicenseList} from '../records/LicenseList';
import type {CheckName, CheckValues} from './licenceCheck';
import type {CredentialsTab, LicenceForm} from './LicenceForm';

/** What other screens open a licence with. They say the same in several ways. */
export interface LicenceParams {
  mode?: number | string;
  /** 1: from the certification of a driver, 2: from a form that adds a vehicle. */
  addOrManage?: number | string;
  /** Another form of `addOrManage`: true for the form, false for the certification. */
  isAdd?: boolean;
  vehicleId?: string;
  plateNumber?: string;
  flag?: string;
  backup1?: string;
  backup2?: string;
  vehicleFlag?: string | number;
  licenseType?: string;
  status?: string | number;
  url?: string;
  type?: string;
  newType?: string;
  qualification?: Partial<EQualification>;
  rspQueryUserExpireLicenseB?: LicenseList;
  /** "1": of what a driver certifies himself with, only this part is missing. */
  toSave?: string;
  /** Whose ID card of an enterprise: "107" that of its legal representative, "108" that of his agent. */
  cysIDType?: string;
  /** The enterprise has the ID card of its legal representative among its licences. */
  isFRID?: boolean;
  callBack?: (result: undefined) => void;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    CertificationAuthenticationPage: LicenceParams;
    CertificationAuthenticationPageV1: LicenceParams;
    CertificationAuthenticationNoPassPage: LicenceParams;
    DriverEmploymentRiskPage: LicenceParams;
    QualificationCertificatePage: LicenceParams;
    CysExpiredCertificateUpdateActivity: LicenceParams;
    DriverLicenseAuthPage: LicenceParams;
    ExpiredTransportUpdatePage: LicenceParams;
    ExpiredTransportColdUpdatePage: LicenceParams;
    DrivingLicensePage: LicenceParams;
    DrivingHeadLicensePage: LicenceParams;
    DrivingGuaLicensePage: LicenceParams;
    ExpiredTransportBusinessUpdatePage: LicenceParams;
    PersonPhotoGroupPage: LicenceParams;
    ProCardPage: LicenceParams;
  }
}

export const openingOf = (given: LicenceParams) => {
  const {addOrManage, isAdd, rspQueryUserExpireLicenseB: record = {}} = given;
  const isFrom = (code: number) => Number(addOrManage) === code;
  return {
    given,
    /** 0 first upload, 1 update, 2 renewal; some licences have further ones. */
    mode: Number(given.mode ?? 0),
    from:
      isFrom(2) || isAdd === true
        ? ('form' as const)
        : isFrom(1) || isAdd === false
          ? ('certification' as const)
          : ('list' as const),
    vehicleId: String(given.vehicleId ?? record.vehicleId ?? record.targetId ?? ''),
    /** The licence in the list that it was opened from. */
    record,
  };
};

export type Opening = ReturnType<typeof openingOf>;

/** What the back end has of the licence. */
export interface Stored {
  values?: CheckValues;
  tab?: CredentialsTab;
  /** Why it was rejected. */
  reason?: string;
  /** Why single pictures were rejected. */
  findings?: CheckValues;
  /** How far it is. */
  state?: string;
  /** Pictures that are not needed. */
  unasked?: CheckName[];
  /** Under review: what is stored can't be deleted. */
  isFixed?: boolean;
  vehicle?: StoredVehicle;
  /** The back end's number for the kind of licence, where it may be another than asked for. */
  type?: string;
  /** Whom or what it belongs to. */
  targetName?: string;
  /** The enterprise has registered itself. */
  isSelfRegistered?: boolean;
  /** All with which the user certifies himself. */
  certification?: EUserLicense;
  /**
   * True: the user types the fields. False: the host's camera reads the card. Undefined: he has no choice, and uploads
   * pictures that the back end reads.
   */
  isTyped?: boolean;
}

/** What some licences say of their vehicle. */
export interface StoredVehicle {
  plateNumber?: string;
  trailerPlateNumber?: string;
  vehicleFlag?: string;
  backup1?: string;
}

/** What was read from a picture. */
export interface Reading {
  values: CheckValues;
  unasked?: CheckName[];
}

export interface Picture {
  name: CheckName;
  /** Shown while the slot is empty: a picture of the host, or a file on the image host. */
  template: string;
  /** In its place after a rejection. */
  wrong?: string;
  caption?: string;
  size?: {width: number; height: number};
  /** Told when it is submitted without this picture; in a dialog or by a toast. */
  missing: string;
  /** Takes the place of `missing` on the electronic tab. */
  missingDigital?: string;
  isToldInDialog?: boolean;
  /** Undefined: nothing could be read. */
  read?: (url: string, tab: CredentialsTab, form: LicenceForm) => Promise<Reading | undefined>;
  /** Has the user take a paper again that can't be read; without it he enters the fields himself. */
  unreadable?: Unreadable;
  /** Also emptied when the picture is deleted. */
  clears?: CheckName[];
  source?: PictureSource | ((page: LicenceScreen, form: LicenceForm) => PictureSource);
}

export interface Unreadable {
  image: string;
  mainTip: string;
  /** Under this name the back end says how many failures are enough. */
  dictKey: string;
  /** Counts until the back end has said so. */
  limit?: number;
  /** Failures with the electronic form count, too. */
  countsDigital?: boolean;
  /** Under this name the host counts the dialog. */
  pageId: string;
  /** The back key closes the dialog. */
  canBack?: boolean;
}

/** The pictures that stand together under one title. */
export interface PictureCard {
  title?: string;
  subTitle?: string;
  description?: ReactNode;
  pictures: Picture[];
  /** It has an electronic form, too, in a tab of its own. `flag` tells the back end which one it gets. */
  digital?: {
    flag: CheckName;
    footer: ReactNode;
    onTab?: (tab: CredentialsTab) => void;
  } & Pick<Picture, 'template' | 'wrong' | 'size'>;
  /** Fields that the electronic form has for itself, too. */
  twofold?: CheckName[];
  /** Opens samples of the licence. */
  onSample?: (page: LicenceScreen) => void;
  /** Nothing can be uploaded. A text tells why at a tap. */
  isLocked?: (form: LicenceForm) => boolean | string;
}

export interface Field {
  name: CheckName;
  label: string;
  /** Told when it is submitted without it. Without such a text it may stay empty. */
  missing?: string;
  kind: 'text' | 'date' | 'plate' | 'choice';
  /** Of a date: the first year. */
  since?: number;
  /** Of a date: the title of the wheels. */
  title?: string;
  choices?: () => Promise<string[]>;
  plate?: {isTrailer?: boolean; note?: ReactNode};
  /** The picture with which the field shows; `false`: it needs none. As a rule any picture of the licence will do. */
  picture?: CheckName | false;
}

/** What a description may ask of the screen. */
export interface LicenceScreen {
  askView<Answer>(draw: (give: (answer?: Answer) => void) => ReactNode): Promise<Answer | undefined>;
  ask(question: Question): Promise<boolean>;
  _showMsgDialog(text?: string | null): void;
  _goBack(): void;
  /** The callback of the screen that opened this one. */
  getCallBack(): ((result: undefined) => void) | undefined;
  _openPageExit2<Name extends ScreenName>(name: Name, params?: DataOf<Name>): void;
}

type Save = {request: () => Promise<BaseResponse<ResultData>>};

export interface Licence {
  title: string;
  /** The back end's number for this kind of licence, or another name that no other one has. */
  kind: string;
  /** Under this number the use of the screen is counted, and help is offered. */
  scope?: string;
  /** Offers help, whatever it was opened from. */
  isGuided?: boolean;
  pageId?: string;
  /** In red at the top. */
  notice?: string;
  /** Of a vehicle whose licence is renewed. */
  plateNumber?: string;
  /** Above the pictures. Without `onLink` the link turns `isTyped` round. */
  heading?: {title: string; link?: string; onLink?: (page: LicenceScreen) => void};
  cards: PictureCard[];
  fields?: Field[];
  /** Asks the user to look whether the fields are right. */
  confirm?: string;
  /** A toast for what the check has found wrong in a field, beside the hint that stands there. */
  wrongFields?: (hint: string) => string;
  /** Under the fields. */
  footer?: (page: BaseCommPage) => ReactNode;
  button?: string | null;
  right?: {text: string; onPress: (page: LicenceScreen) => void};
  load?: () => Promise<Stored | undefined>;
  /** Nothing goes out before the stored licence has come. Otherwise a new one may take its place unseen. */
  needsStored?: boolean;
  /** What is checked. Without it the licence is saved unchecked. */
  check?: (body: CheckValues) => CheckValues;
  /** Why it is not accepted although the check has passed. */
  refuse?: (body: CheckValues) => string | undefined;
  /** For what the check has not saved itself. */
  save?: (body: CheckValues) => Save | undefined;
  /** It is saved also when the check has refused it, since people examine it. */
  savesRefused?: boolean;
  /** What else is to be done after the check. It ends the screen itself. */
  next?: Step<CheckValues>[];
  /** Told after a success, in place of the back end's message. */
  done?: string;
  /** Others who hear of a success. */
  event?: string;
  /** A success closes all screens above the first one. */
  leavesAll?: boolean;
}
