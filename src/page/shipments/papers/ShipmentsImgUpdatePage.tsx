/*
 * Uploads further delivery documents for an order and shows the earlier ones beneath, for viewing
 * only. The two sets never mix: the select view starts without pictures and fills the form, while
 * the loaded `dataList` feeds only the gallery and its preview. A submit checks the new photos,
 * asks for confirmation, sends them and closes the page once they are accepted.
 */
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {LanguageType} from '../../../core/language/LanguageType';
import {openPage} from '../../../core/navigation/openPage';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {colour, look} from '../../widget/look';
import {load, quiet} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {Run, type Step} from '../../widget/page/Run';
import {UIImagePostItem} from '../../widget/picture/UIImagePostItem';
import {FormCard} from '../form/FormCard';
import {FormPage} from '../form/FormPage';
import {OrderRoute} from '../form/OrderHeader';
import type {EWater} from '../form/ShipmentsEGoodInfoRsp';
import {ShipmentsImageSelectView} from '../photos/photoBlocks';
import {
  type BeforeDeliverPic,
  ReqQueryBeforeDeliverPage,
  ReqSupplemenbtaryDeliverPage,
  RspQueryBeforeDeliverPage,
} from './paperRequests';

interface Supplement {
  orderId: string;
  /**
   * Holds the new photos alone, not the ones the platform already has.
   */
  dataList: EWater[];
}

const sent: Step<Supplement> = async run => {
  const done = await run.submit(new ReqSupplemenbtaryDeliverPage(run.form), {
    refused: 'toast',
    done: '上传成功',
  });
  // Closes the page only after acceptance; after a refusal the chosen photos are still there for
  // another try.
  if (done) finish(run.page, {say: done.resultMsg});
  return Boolean(done);
};

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsImgUpdatePage: {orderId?: string; detailId?: string};
  }
}

/** Adds documents to a shipment. Those that were sent before stay as they are. */
export class ShipmentsImgUpdatePage extends FormPage<{shipment: RspQueryBeforeDeliverPage}> {
  params = this.getParams<ScreenData['ShipmentsImgUpdatePage']>();
  /**
   * An empty reply in place of undefined lets `render` read `dataList` and the route from the
   * start. Its empty list also hides the gallery until there is something to show.
   */
  state = {shipment: new RspQueryBeforeDeliverPage()};

  protected async open() {
    const {orderId = ''} = this.params;
    const shipment = await load(this, new ReqQueryBeforeDeliverPage({orderId}), quiet);
    // If the query fails, the empty shipment stays. The upload remains possible, because it needs
    // only the order number from the parameters.
    if (shipment) this.setState({shipment});
  }

  submit = () => {
    const {orderId = ''} = this.params;
    // Stands behind `checked` in the chain, so the question is put only for a form that is
    // complete. "取消" ends the run before anything is sent.
    const confirmed: Step<Supplement> = run => run.ask({msg: '确定要修改运单信息吗？', cancel: '取消'});
    // The empty `dataList` is a start value that `keep` replaces with the chosen photos.
    void Run.start(this, `documents ${orderId}`, [this.checked(), confirmed, sent], {
      orderId,
      dataList: [],
    });
  };

  /**
   * Expects a position in the state's `dataList`; the addresses are built in that same order, so
   * the index fits both. The full view prefers the picture without watermark and falls back to
   * `picUrl` where `orgPicUrl` is empty, whereas the gallery shows `picUrl`.
   */
  preview = (index: number) => {
    const urlList = this.state.shipment.dataList.map(({orgPicUrl, picUrl}) =>
      http.imagUrl(orgPicUrl || picUrl),
    );
    openPage('ImagePreViewPage', {urlList, index});
  };

  render() {
    const {shipment} = this.state;
    const {dataList} = shipment;
    const {orderId = ''} = this.params;
    return this.frame({
      title: '发货单据补传',
      button: '确认上传',
      submit: this.submit,
      children: (
        <>
          <OrderRoute order={{...shipment, orderId}} />
          <FormCard>
            <ShipmentsImageSelectView
              showReadToastIcon
              max={8}
              orderId={orderId}
              keep={(form: Supplement, photos) => (form.dataList = photos)}
              title={LanguageType.getTxt('发货单据照片')}
              toast="最多上传8张"
              warning="请检查发货单是否上传完整、清晰、正确"
              waterMarkFlag="1"
              // Given as a whole: the usual message holds the title, which may be in Uyghur.
              messages={{none: '未上传发货单据照片，请上传后再提交'}}
            />
          </FormCard>
          {dataList.length > 0 && <EarlierPhotos photos={dataList} preview={this.preview} />}
        </>
      ),
    });
  }
}

interface EarlierPhotosProps {
  photos: BeforeDeliverPic[];
  preview: (index: number) => void;
}

/**
 * `indexOf` compares by identity, so `photos` has to be the very list that `preview` reads, with
 * its entries uncopied. For a copied entry the index would be -1. The component may stand below
 * the class that uses it, since `render` runs only after the whole module has been evaluated.
 */
const EarlierPhotos = ({photos, preview}: EarlierPhotosProps) => (
  <View style={styles.earlier}>
    <View style={styles.head}>
      <Text style={look.text}>已上传单据照片</Text>
      <Text style={styles.fixed}>不可修改</Text>
    </View>
    <UIImagePostItem
      item={photos}
      lookImagePage={photo => preview(photos.indexOf(photo))}
      transformUrl={({picUrl}) => http.imagUrl(picUrl)}
    />
    <Text style={[look.hint, styles.note]}>此前上传的照片仅供查看，不可删除或替换</Text>
  </View>
);

const styles = StyleSheet.create({
  earlier: {padding: 7, backgroundColor: colour.card},
  head: {flexDirection: 'row', alignItems: 'center', gap: 6, marginHorizontal: 7, marginTop: 7},
  fixed: {...look.tag, color: colour.hint, backgroundColor: colour.box},
  note: {marginHorizontal: 7, marginBottom: 7},
});
