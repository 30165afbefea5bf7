import {FormCard} from '../../shipments/form/FormCard';
import {FormPage} from '../../shipments/form/FormPage';
import {load} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {BillUI} from '../form/BillUI';
import {ReceiptPhotos, type WantedReceiptPhotos} from '../form/ReceiptPhotos';
import {
  ReqQueryPreReceivePhotos,
  ReqSavePreReceivePhotos,
  type RspQueryPreReceivePhotos,
} from './paperRequests';
import {stored} from './stored';

const save: Step<BillUI> = async run => {
  const {orderId, images} = run.form;
  const done = await run.submit(
    new ReqSavePreReceivePhotos({orderId, imgList: images.documents, peopleCarImgList: images.people}),
  );
  return Boolean(done) && stored(run, '提交成功');
};

/** Stores the photos of a receipt before it can be confirmed. */
export class BillReceiptReservationPage extends FormPage<{photos?: RspQueryPreReceivePhotos}> {
  params = this.getParams<{orderId?: string}>();
  state: {photos?: RspQueryPreReceivePhotos} = {};

  protected async open() {
    const photos = await load(this, new ReqQueryPreReceivePhotos({orderId: this.params.orderId}));
    if (photos) this.setState({photos});
  }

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
    return this.frame({
      title: '回单预存',
      plain: true,
      button: photos && '提交至平台',
      submit: this.submit,
      children: photos && (
        <FormCard place="photos">
          <ReceiptPhotos orderId={this.params.orderId} wanted={wantedBy(photos)} />
        </FormCard>
      ),
    });
  }
}

const wantedBy = ({
  data,
  peopleCarImageList,
  receiveImageUploadRequire: documents,
  peopleCarUploadRequire: people,
}: RspQueryPreReceivePhotos): WantedReceiptPhotos[] => [
  {
    kind: 'documents',
    rule: {...documents, showUploadFlag: '1', uploadFlag: '1', limitCount: documents?.limitCount ?? '20'},
    photos: data.map(photo => photo.toWater()),
  },
  {
    kind: 'people',
    rule: {...people, limitCount: people?.limitCount ?? '6'},
    min: people?.minLimitCount ?? '2',
    photos: peopleCarImageList.map(photo => photo.toWater()),
  },
];
