/*
 * Shows the unloading photos of an order, lets the user add more up to six, and sends the whole
 * set. Opening the page loads the stored addresses into the state, which makes the picture group
 * and the button appear. Submitting asks the user, runs the form check and then saves what the
 * group holds at that moment.
 */
import {createRef} from 'react';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {FormCard} from '../../shipments/form/FormCard';
import {FormPage} from '../../shipments/form/FormPage';
import {loadStored} from '../../shipments/form/loadStored';
import type {EWater} from '../../shipments/form/ShipmentsEGoodInfoRsp';
import {Run, type Step} from '../../widget/page/Run';
import type {PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {BillMentFileView} from '../form/ReceiptPhotos';
import {
  ReqQueryReceivePhotograph,
  ReqSaveReceivePhotograph,
  RspQueryReceivePhotograph,
  storedAs,
} from './paperRequests';
import {stored} from './stored';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BillClockInPage: {orderId?: string};
  }
}

/** Photos from the unloading, apart from the receipt. */
export class BillClockInPage extends FormPage<{photos?: EWater[]}> {
  params = this.getParams<ScreenData['BillClockInPage']>();
  isRepeatable = true;
  state: {photos?: EWater[]} = {};

  private readonly group = createRef<PictureGroupHandle<EWater>>();

  protected async open() {
    const {orderId = ''} = this.params;
    // Saving replaces the stored photos, so these have to be known first.
    const query = new ReqQueryReceivePhotograph({orderId});
    // The empty reply is what a refused query falls back on, so first photos can be saved. After a
    // network failure nothing is found and the button stays away.
    const found = await loadStored(this, query, new RspQueryReceivePhotograph());
    // Entries without an address are dropped. An empty list is still truthy, so it is put into the
    // state and opens the form, unlike undefined.
    const addresses = found?.data.map(({pictureUrl}) => pictureUrl).filter(Boolean);
    if (addresses) this.setState({photos: addresses.map(storedAs)});
  }

  private save: Step = async run => {
    const {orderId = ''} = this.params;
    // Read from the group and not from the state, which holds only the loaded photos and would
    // miss the ones just taken.
    const imgList = this.group.current?.getImages().map(({picUrl}) => picUrl);
    const done = await run.submit(new ReqSaveReceivePhotograph({orderId, imgList}));
    // Success is told and the screens are closed only when the submission gave a result.
    return Boolean(done) && stored(run, '提交成功');
  };

  submit = () =>
    void Run.start(this, `unloading photos ${this.params.orderId}`, [
      run => run.ask({title: '', msg: '您好，确定将照片上传至平台吗？', cancel: '取消'}),
      this.checked(),
      this.save,
    ]);

  render() {
    const {photos} = this.state;
    return this.frame({
      title: '卸货拍照',
      plain: true,
      button: photos && '提交至平台',
      submit: this.submit,
      children: photos && (
        <FormCard>
          <BillMentFileView
            showReadToastIcon
            takePhoto
            imgs={photos}
            max={6}
            orderId={this.params.orderId}
            ref={this.group}
            title="请拍摄照片"
            toast="最多上传6张"
            waterMarkFlag="1"
          />
        </FormCard>
      ),
    });
  }
}
