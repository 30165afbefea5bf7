/**
 * The bridge module that the host app registers as "OpenNativeModule": everything the script asks of the device,
 * the network and the host's own screens. The misspelt names are part of it.
 *
 * How an operation answers shows in its type: a plain value comes back from the call itself (a blocking synchronous method),
 * a `Promise` later, a callback is called by the host later, and only once: at a second call of the same callback React
 * Native ends the process. An operation marked `?` may be missing; the script then manages without it. "JSON text" means
 * that the record crosses the bridge as a text. On Android numbers are `Double` or `Int`: with one `Long` in any method the
 * app does not start. Each method takes exactly the arguments listed.
 */
export interface OpenNativeModule {
  // ---- Addresses and ciphers ----

  /** The base address of the back end. Base addresses end in "/"; a path may still begin with one. */
  getUrl(): string;
  getWebUrl?(): string;
  getWebUrl2?(): string;
  /** The base address of the contract-signing pages. */
  getWebUrl3?(): string;
  getOcrUrl?(): string;
  /** What stands before a picture's name to make its full address. */
  getImageUrl(): string;
  checkcode(text: string): string;
  decheckcode(text: string): string;
  aesEncryptStringWithBase64(text: string): string;
  aesDecryptStringWithBase64(text: string): string;

  // ---- Transport and reports ----

  /**
   * One HTTP exchange; answers the reply's text. A GET comes with its full address, an empty path and an empty body.
   * The host adds the user's sign-in to `headers`. It encrypts the exchange for `encryption`, and undoes its check code
   * on the reply for `decheck`.
   * A network failure is best answered as `{"code": "-1", "msg": "…"}`. Any number but 200 will do: the script then
   * takes into account that the back end may have handled the call.
   */
  httpReuest(
    url: string,
    path: string,
    method: 'GET' | 'POST',
    body: string,
    mediaType: string,
    headers: Record<string, string | number>,
    encryption: boolean,
    decheck: boolean,
  ): Promise<string>;
  /** The JSON text of `SignedHeaders` over a request's body. */
  getEncryptHeader(body: string): string;
  /**
   * Any further operation, by the name of its extension; `host/extensions/` answers each of them. The most frequent one,
   * `SkipRouter`, opens a screen of the host by its deep link (`RouterUrl`).
   */
  transferNativeMethod(
    extension: string,
    operation: string,
    params: Record<string, unknown>,
  ): Promise<unknown>;
  /** Gets the script's version record as JSON text when the script starts. */
  onCheckVersion?(version: string): void;
  /** One line, or one error record as JSON text, for the error report. */
  postException?(text: string): void;

  // ---- Messages ----

  showToast(text: string): void;
  /** `dialog` is the JSON text of a `HostDialog`. One of the two callbacks is called. */
  showDialog(dialog: string, onCancel: () => void, onOk: () => void): void;
  showShipAccountAbnormalDialog(text: string, onClose: () => void): void;
  showLoading(): void;
  hideLoading(): void;
  /** Speaks the text aloud. */
  readText?(text: string): void;
  onPlayAudioFile?(url: string): void;

  // ---- Pictures and video ----

  /** Shows the pictures full screen, beginning with the one at `index`. */
  onLookImageClick(urls: string[], index: number): void;
  onLookImageClick2(url: string): void;
  /** The pickers answer the JSON text of a list of local paths. */
  openCamera(callback: HostCallback): void;
  openCameraAndLib(count: number, cameraOffered: boolean, callback: HostCallback): void;
  openCameraAndLibNew(cameraOnly: boolean, count: number, callback: HostCallback): void;
  /** From the album only. */
  openCameraLibNew?(count: number, callback: HostCallback): void;
  /** Photos watermarked for the order: the JSON text of a list of `WatermarkedPicture`. */
  openCameraAndLibWater(cameraOnly: boolean, orderId: string, count: number, callback: HostCallback): void;
  /** Watermarks one local picture: the JSON text of a `WatermarkedPicture`. */
  openWaterActivity(orderId: string, path: string, callback: HostCallback): void;
  /** Records a video of at most `seconds`. The other two texts are the host's: callers give "" and "0". */
  startVideoRecordAction?(name: string, seconds: string, mode: string): Promise<RecordedVideo>;

  // ---- Files ----

  /** Uploads a local file: the JSON text of {url, msg}. */
  upFile(path: string, callback: HostCallback): void;
  /** Uploads a local file: the JSON text of an `UploadedFile`. */
  upFileNew(path: string): Promise<string>;
  upFileNewWithPath(path: string): Promise<string>;
  upFileList(paths: string[], callback: HostCallback): void;
  upFileListNew(paths: string[], callback: HostCallback): void;
  /** Downloads a file and saves it under the name. */
  downFile(url: string, fileName: string, callback: HostCallback): void;
  getAppCachePath(): string;

  // ---- Host data ----

  /** An extra that the host's opening call carries. */
  getIntent(key: string): unknown;
  /** These texts outlive the app's restart. What `putStringExtra` stores can be read a moment later, not at once. */
  putStringExtra(key: string, text: string): void;
  getStringExtra(key: string): string | null | undefined;
  removeStringExtra(key: string): void;
  /** The signed-in user: the JSON text of an `ELogin`, or of null when nobody is signed in. */
  getLogin(): string;
  /** The sign-in is no longer valid. */
  onLoseToken(code: string, message: string): void;
  /** A whole number; the script compares it with 1900. */
  getHostVersion(): number | string;
  getHostVersionName(): string;
  getMacAddress(): string | Promise<string>;
  getNetworkType(): string;
  /** Milliseconds since 1970. */
  getSystemTime?(): number | string;
  getIP?(): Promise<string>;
  /** No screen asks for permissions through the host; the arguments are the host's own. */
  checkPermissions(first: unknown, second: unknown, third: unknown): unknown;
  checkPermissionsNew?(first: unknown, second: unknown, third: unknown, fourth: unknown): void;

  // ---- Location and maps ----

  /** One fix. Code 200 comes with the JSON text of a `HostPosition`. */
  loaction(callback: HostCallback): void;
  /** Must call `onFirst` in every case, with another code when there is no fix; may call `onLater` with a later fix. */
  locationAndonLooper(onFirst: HostCallback, onLater: HostCallback): void;
  isOpenGPS(): boolean;
  /** Opens the system's location settings. */
  openGPS(): void;
  onOpenSelectAddress?(): Promise<ChosenAddress | undefined>;
  /** `place` is the JSON text of {latitudeStr, longitudeStr, locationAddress}, where the choice begins. */
  openMapLocationAction?(place: string): Promise<ChosenPlace | undefined>;
  /** The oil stations along the order's way; gets the JSON text of its coordinates. */
  openOilMapDetailActivity(coordinates: string): void;

  // ---- Web views and the host's screens ----

  openWeb(title: string, url: string): void;
  openWebNoTitle(url: string): void;
  openShareDialog(first: unknown, second: unknown): void;
  callPhone(number: string): void;
  /** Online customer service. */
  openLineServer(): void;
  openNativeActivity(screen: string, extras: NativeScreenExtras, callback: HostCallback): void;
  openLogin(): void;
  openHomeTab(index: number): void;
  /** The certification of the user's identity. */
  userAuthent(): void;
  openCity(callback: HostCallback): void;
  openScanActivity(callback: HostCallback): void;
  openWaybillSearch?(value: unknown): Promise<unknown>;
  openOrderChangeCarrier?(kind: number): void;
  /** The choice of shipment coupons: the JSON text of a `ChosenCoupons`. */
  openShipmentsCouponActivity(
    orderId: string,
    freightMoney: string,
    serviceMoney: string,
    userCouponIds: string,
    callback: HostCallback,
  ): void;
  openShipmentsCouponActivity2?(
    orderId: string,
    freightMoney: string,
    serviceMoney: string,
    userCouponIds: string,
    forceAdvanceFlag: string,
    callback: HostCallback,
  ): void;
  /** Closes the screens. On Android they end as by the system's back key instead. */
  finish?(): void;
  /** The result for the host's screen that opened the script. */
  setResult(value: unknown): void;
  setResultAndFinish(value: unknown): void;
  setRequestedOrientation?(value: unknown): Promise<unknown>;

  // ---- Notices after a shipment or a receipt ----

  onShipmentSuccess(value: unknown): void;
  /** JSON text of {detailId, reqNo, type "1", coordinateFlag, count 1}. */
  onBillShipmentsServerNew?(notice: string): void;
  /** JSON text of {orderId, haveOpenSdkType "1", haveOpenSdk "1", sdkInfoObj}. */
  onPostESDKInfoObj?(notice: string): void;
  /** 0 after a shipment, 1 after a receipt. */
  onEventShipmentsBillSuccess?(kind: number): void;
  /** JSON text of {reqNo, detailId, type}: type "1" for a shipment, "2" for a receipt. */
  onBillShipmentsServer?(notice: string): void;
  /** JSON text of {coordinateFlag, detailId, orderId, haveOpenSdk, sdkInfoObj} or a part of it. */
  onReceiveSuccsss?(notice: string): void;
  /** `type` is "1" for a shipment; the two flags are the host's, and callers give true. */
  startBillShipmentsServer(type: string, detailId: string, first: boolean, second: boolean): void;

  // ---- Payments ----

  startPayBankABC?(serial: string): Promise<PaymentAnswer>;
  startPayUNI?(serial: string): Promise<PaymentAnswer>;
  /** Pays inside the chat app: the page of its mini program and what that page needs. */
  startPayWX?(path: string, payment: Record<string, unknown>): Promise<PaymentAnswer>;
  startPayZfb?(first: unknown, second: unknown): Promise<PaymentAnswer>;

  // ---- Pushed records, delivered as a `HostEvent` ----

  /** Answers a positive id, which the records of "event_ws_" + topic carry as `taskId`. */
  addWebSocketListener?(topic: string, value: number): Promise<number | undefined>;
  rmoveWebSocketListener?(topic: string, id: number): Promise<unknown>;
  /** Answers a positive id; the records come as "event_sse_data". */
  addSSEListener?(): Promise<number | undefined>;
  removeSSEListener?(id: number): Promise<unknown>;
  /** JSON text whose `data` is a list of records, each under the code of its dictionary, such as `DRIVER_TYPE`. */
  getSseDict?(): Promise<string>;
  /** The last record kept under a key such as "sse_LicensePendingNum", as JSON text. */
  getSseCache?(key: string): Promise<string>;

  // ---- Identity ----

  /** `order` is the back end's face order as JSON text; answers the JSON text of {code "200", faceInfo, ...}. */
  startFaceRecognition(order: string): Promise<string>;
  /** Answers the recognised fields as JSON text, or nothing when the recognition failed. */
  startOcrInfo(kind: string, order: string): Promise<string | null | undefined>;
}

/** Code 200 is success and comes with the answer; -2 and -3 come with the JSON text of {msg}, which the user is shown. */
export type HostCallback = (code: number, text: string) => void;

/**
 * What the host pushes on "NativeEventBus". "pageToJumpKey" opens `page`; every other record goes to the screens that
 * listen for its name. These tell them what the user has done on the host's screens, with any details as further fields:
 *
 *   event_pay_success_dialog                      paid: the pick or bid goes on
 *   event_pick_success_page                       goes on after a pick: his share of oil or gas is sent
 *   RxEventPointCar                               signed the contract: the order is assigned
 *   event_H5_silentProtoco_page                   signed the agreement: the certification is submitted
 *   event_certification_cyr_refresh_subscript     changed a part of his certification
 *   event_certification_cyr_pick_vehicle_license  wants to see the licences of the vehicle `vehicleId`
 *   event_cyr_car_add_page                        verified a new vehicle: `finishPage` "1", or `code` and `msg`
 *   event_vehicle_management_refresh_list         changed his vehicles
 *   event_driver_management_refresh               changed his drivers
 *   event_wallet_bank_list                        changed his bank cards
 *   event_offlinezone_page                        wants to see a tab of the offline zone: `key` "setIndex", `value`
 */
export interface HostEvent {
  eventName: string;
  data?: unknown;
  page?: string;
  [field: string]: unknown;
}

export interface HostDialog {
  title?: string | null;
  message?: string | null;
  cancelText?: string | null;
  okText?: string | null;
  hideCancel?: boolean | null;
  cancelable?: boolean | null;
}

/** The signed-in user as the screens read him. A role switch must show in the next answer. */
export interface ELogin {
  userId?: string;
  /** The role's code: "2" and "7" carrier, "10" and "12" vehicle owner, "3" and "11" logistics enterprise. */
  userType?: string;
  /** The vehicle owner for whom the user picks orders at the moment. */
  carrierBossId?: string;
  userName?: string;
  memberName?: string;
  mobile?: string;
  customerId?: string;
  ssoTokenId?: string;
  mac?: string;
  udid?: string;
  deviceId?: string;
  riskAudit?: string;
  consignorTypeFlag?: string;
  examineType?: string;
  bossCarrierId?: string;
}

export interface SignedHeaders {
  timestamp: string;
  nonceStr: string;
  signature: string;
  udid: string;
}

export interface WatermarkedPicture {
  imageWater: string;
  imageOld: string;
  msg?: string;
}

/** Code "200" comes with the local path, "-1" with a message; any other code means that nothing was recorded. */
export interface RecordedVideo {
  code: string;
  data?: string;
  size?: number;
  msg?: string;
}

/** Code "200" is success. */
export interface UploadedFile {
  code: string;
  url?: string;
  eTag?: string;
  msg?: string;
}

export interface HostPosition {
  longitude: string;
  latitude: string;
  address?: string;
  province?: string;
  city?: string;
  district?: string;
}

/** `data` is the JSON text of {e: {a: latitude, b: longitude}, f: address}. */
export interface ChosenAddress {
  code: string;
  data: string;
}

export interface ChosenPlace {
  code: number | string;
  latitudeStr: string;
  longitudeStr: string;
  locationAddress: string;
}

export interface NativeScreenExtras {
  params: Record<string, unknown>;
}

export interface ChosenCoupons {
  userCouponIds: string;
  couponMoney: string;
}

/** "0000": the payment app has taken over, and the back end knows the outcome. Any other code comes with a message. */
export interface PaymentAnswer {
  code: string;
  msg: string;
}
