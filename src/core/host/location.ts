import {SafeJson} from '../utils/SafeJson';
import {TextUtils} from '../utils/TextUtils';
import {gOpenNativeModule} from './gOpenNativeModule';
import type {HostCallback, HostPosition} from './OpenNativeModule';
import {callOrAskForUpdate} from './optional';
import {askCommon, tellCommon} from './transport';

interface MapPoint {
  /** Latitude. */
  a: number | string;
  /** Longitude. */
  b: number | string;
}

/** Under a roof the phone may look for satellites for ever, while the driver waits. */
const LONGEST_FIX_MS = 15_000;

type TakePosition = (position: HostPosition | null) => void;

const reader =
  (take: TakePosition): HostCallback =>
  (code, text) =>
    take(TextUtils.equals(code, 200) ? SafeJson.parse<HostPosition>(text) : null);

/** Asks where the phone is, and answers null when it can't tell. `takeLater` may get a better position after that. */
export const askPosition = (take: TakePosition, takeLater: TakePosition = () => {}) =>
  location.locationAndonLooper(reader(take), reader(takeLater));

const inTime = (ask: (take: TakePosition) => void) =>
  new Promise<HostPosition | null>(resolve => {
    const limit = setTimeout(resolve, LONGEST_FIX_MS, null);
    ask(position => {
      clearTimeout(limit);
      resolve(position);
    });
  });

/** Where the phone is, or null: it always answers. `takeEach` gets every position, also those that come later. */
export const findPosition = (takeEach: TakePosition = () => {}) =>
  inTime(resolve =>
    askPosition(position => {
      takeEach(position);
      resolve(position);
    }, takeEach),
  );

/** Where the phone is, by a single fix, after which the host stops looking. */
export const findPositionOnce = () => inTime(resolve => location.loaction(reader(resolve)));

const navigate = (operation: string, latitude: number | string, longitude: number | string, place: string) =>
  askCommon(operation, {latPoint: String(latitude), lngPoint: String(longitude), stationName: place});

/** The device's position, and the host's maps. */
export const location = {
  loaction: (callback: HostCallback = () => {}) => gOpenNativeModule.loaction(callback),
  locationAndonLooper: (onFirst: HostCallback, onLater: HostCallback) =>
    gOpenNativeModule.locationAndonLooper(onFirst, onLater),
  /** Never fails: without a fix both coordinates are ''. */
  getLocation: async (): Promise<HostPosition> => {
    const position = await findPosition().catch(() => null);
    return {longitude: position?.longitude ?? '', latitude: position?.latitude ?? ''};
  },
  isOpenGPS: () => gOpenNativeModule.isOpenGPS(),
  openGPS: () => gOpenNativeModule.openGPS(),

  openSelectMapArddess: async () => callOrAskForUpdate('onOpenSelectAddress', [], '请使用7.0.0版本及其以上'),
  openMapLocationAction: async (place: string) => callOrAskForUpdate('openMapLocationAction', [place]),
  /** Callers leave their screen once the host answers. */
  openMapNaviPage: (latitude: number | string, longitude: number | string, place: string) =>
    navigate('openMapNaviPage', latitude, longitude, place),
  openMapNaviPage2: (latitude: number | string, longitude: number | string, place: string) =>
    navigate('openMapNaviPage2', latitude, longitude, place),
  openCarHolderMapDetailActivity: (start: MapPoint, end: MapPoint) =>
    tellCommon('openCarHolderMapDetailActivity', {
      startPoint: JSON.stringify(start),
      endPoint: JSON.stringify(end),
    }),
  openOilMapDetailActivity: (coordinates: string) => gOpenNativeModule.openOilMapDetailActivity(coordinates),
};
