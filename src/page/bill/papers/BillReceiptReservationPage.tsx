/*
 * Stores receipt photos and photos of people and vehicle for an order ahead of its confirmation.
 * Opening loads what is already stored together with the upload rules; these are merged with
 * photos handed over by the caller into two groups. Submitting checks the groups, asks the user,
 * and sends both lists through a form object that the steps of the run share.
 */
import {FormCard} from '../../shipments/form/FormCard';
import {FormPage} from '../../shipments/form/FormPage';
import type {EWater} from '../../shipments/form/ShipmentsEGoodInfoRsp';
import {load} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {BillUI} from '../form/BillUI';
import {PHOTOS_CHECKED, ReceiptPhotos, type WantedReceiptPhotos} from '../form/ReceiptPhotos';
import {
  type EWater2,
  ReqQueryPreReceivePhotos,
  ReqSavePreReceivePhotos,
  type RspQueryPreReceivePhotos,
} from './paperRequests';
import {stored} from './stored';

/**
 * The form starts with just the order number, so the images have to be in it by the time this step
 * runs. That is why it comes after the check.
 */
const save: Step<BillUI> = async run => {
  const {orderId, images} = run.form;
  const done = await run.submit(
    new ReqSavePreReceivePhotos({orderId, imgList: images.documents, peopleCarImgList: images.people}),
  );
  return Boolean(done) && stored(run, '提交成功');
};

interface ReservationParams {
  orderId?: string;
  /** Photos that were taken for a receipt that was not possible yet. */
  images?: BillUI['images'];
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BillReceiptReservationPage: ReservationParams;
  }
}

/** Stores the photos of a receipt before it can be confirmed. */
export class BillReceiptReservationPage extends FormPage<{photos?: RspQueryPreReceivePhotos}> {
  params = this.getParams<ReservationParams>();
  isRepeatable = true;
  state: {photos?: RspQueryPreReceivePhotos} = {};

  protected async open() {
    const photos = await load(this, new ReqQueryPreReceivePhotos({orderId: this.params.orderId}));
    // When loading fails the state stays empty, and render() then offers neither photos nor a
    // button.
    if (photos) this.setState({photos});
  }

  /**
   * The check precedes the question, so the user is not asked to confirm a set with too few
   * photos.
   */
  submit = () => {
    const {orderId} = this.params;
    void Run.start(
      this,
      `stored receipt ${orderId}`,
      [
        this.checked(),
        run => run.ask({title: '', msg: '是否提交，提交后确认卸货时可自动显示回单照片', cancel: '取消'}),
        save,
      ],
      new BillUI({orderId}),
    );
  };

  render() {
    const {photos} = this.state;
    const {orderId, images} = this.params;
    return this.frame({
      title: '回单预存',
      plain: true,
      button: photos && '提交至平台',
      submit: this.submit,
      children: photos && (
        <FormCard place="photos">
          <ReceiptPhotos orderId={orderId} wanted={wantedBy(photos, images)} />
        </FormCard>
      ),
    });
  }
}

/**
 * Stored photos come first, then the taken ones whose picUrl is not among them: stored a, b with
 * taken b, c gives a, b, c. Inside this function the parameter hides the imported stored().
 */
const joined = (stored: EWater2[], taken: EWater[] = []) => {
  const photos = stored.map(photo => photo.toWater());
  return [...photos, ...taken.filter(({picUrl}) => !photos.some(photo => photo.picUrl === picUrl))];
};

/**
 * Turns the reply into the two photo groups. The flags for documents come after the spread, so
 * they override the reply, whereas the people group keeps the flags it was sent. Limits fall back
 * only when absent (20, 6, and a minimum of 2), but an empty warning text is replaced too. With no
 * minLimitCount in the reply, one people photo is therefore refused.
 */
const wantedBy = (
  {
    data,
    peopleCarImageList,
    receiveImageUploadRequire: documents,
    peopleCarUploadRequire: people,
  }: RspQueryPreReceivePhotos,
  taken: BillUI['images'] = {},
): WantedReceiptPhotos[] => [
  {
    kind: 'documents',
    rule: {...documents, showUploadFlag: '1', uploadFlag: '1', limitCount: documents?.limitCount ?? '20'},
    photos: joined(data, taken.documents),
  },
  {
    kind: 'people',
    rule: {
      ...people,
      limitCount: people?.limitCount ?? '6',
      warningMsg: people?.warningMsg || PHOTOS_CHECKED,
    },
    min: people?.minLimitCount ?? '2',
    photos: joined(peopleCarImageList, taken.people),
  },
];
