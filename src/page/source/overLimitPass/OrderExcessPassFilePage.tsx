/*
 * Shows the over-limit pass pictures that others have attached to an order and lets the carrier
 * replace his own, two at most. The loaded order in the state decides what the page can do:
 * without it there are no pictures, and the bottom button loads instead of sending. Once it is
 * there, the picture group holds the carrier's selection, and the page reads it through a ref when
 * it sends. After a successful upload the page closes.
 */
import {createRef} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {BottomButton} from '../../widget/BottomButton';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown, load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {submit} from '../../widget/page/Run';
import {PictureGroup, type PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {onePicture} from '../../widget/picture/cameraAndAlbum';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {
  type EOverWeightOrder,
  type EOverWeightPic,
  ReqQueryOverWeightOrderPageData,
  ReqSaveOverWeightPicture,
} from './passRequests';

/** The pass that an over-limit transport needs: what others have attached, and the carrier's own pictures. */
export class OrderExcessPassFilePage extends BaseCommPage<{overWeightOrder?: EOverWeightOrder}> {
  /**
   * The page is opened with the order id itself, not with an object of parameters. Without one the
   * requests carry an empty id.
   */
  private readonly orderId = this.getBareParam() ?? '';
  /**
   * A missing order means "not loaded". An order without pictures is still an object, so the
   * carrier can add the first ones.
   */
  state: {overWeightOrder?: EOverWeightOrder} = {};

  /**
   * Null until the order has loaded, because the group is not rendered before that.
   */
  private readonly refCarrierImgs = createRef<PictureGroupHandle<string>>();

  componentDidMount() {
    super.componentDidMount();
    void this.loadPictures();
  }

  /**
   * Runs on mounting and again from the bottom button. A refusal is shown as a toast and leaves
   * the state untouched, so the next press tries again.
   */
  private async loadPictures() {
    const {orderId} = this;
    const request = new ReqQueryOverWeightOrderPageData({orderId});
    const overWeightOrder = await load(this, request, {refused: 'toast'});
    if (overWeightOrder) this.setState({overWeightOrder});
  }

  private postExcessPass = async () => {
    // The pictures sent earlier have not loaded: until then nothing can be changed.
    if (!this.state.overWeightOrder) {
      // This press only loads. The user gets to see the stored pictures first, and sends with
      // another press.
      void this.loadPictures();
      return;
    }
    const pictures = this.refCarrierImgs.current;
    if (!pictures) return;
    const {orderId} = this;
    // A function and not a finished request, so that the images are read when `submit` calls it
    // and not already at the press. The list is the whole selection, kept pictures included.
    const pass = () => new ReqSaveOverWeightPicture({orderId, picUrlList: pictures.getImages()}).request();
    const done = await submit(this, `over-limit pass ${orderId}`, pass, {
      asked: pictures.arrived,
      refused: 'toast',
      done: '上传成功',
    });
    if (!done) return;
    this._showToast(done.resultMsg);
    // The user may have left during the upload; only a page that is still shown is closed.
    if (isShown(this)) this._finish();
  };

  /**
   * The picture group takes the addresses as the service stores them, and `http.imagUrl` is handed
   * over separately for showing them. So an unchanged picture is sent back under its stored
   * address and not under the one on the screen.
   */
  render() {
    const {overWeightOrder} = this.state;
    return (
      <PageFrame
        bottom={
          <BottomButton
            action={overWeightOrder ? 'send' : 'load'}
            text="确认上传"
            onPress={this.postExcessPass}
          />
        }
        page={this}
        title="上传超限通行证"
      >
        <ScrollView style={styles.scroll}>
          {overWeightOrder && (
            <>
              <AttachedPictures pictures={overWeightOrder.appShowPicUrlList} />
              <PictureGroup
                required
                imgs={overWeightOrder.carrierPicUrlList.map(({overlimitPicUrl}) => overlimitPicUrl)}
                max={2}
                messages={{none: '请上传图片'}}
                ref={this.refCarrierImgs}
                rowSize={3}
                source={onePicture()}
                style={styles.section}
                title="上传超限运输车辆通行证"
                toast="最多可上传2张照片"
                transformData={({url}) => url}
                transformUrl={http.imagUrl}
              />
              <View style={styles.notes}>
                <Text style={look.label}>1、支持.png，.jpg，.jpeg格式；</Text>
                <Text style={look.label}>2、每个文件最大6M</Text>
              </View>
            </>
          )}
        </ScrollView>
      </PageFrame>
    );
  }
}

/**
 * Looked up by `operationType`. Object keys are strings, so "0" finds the entry for 0; any other
 * code finds nothing, and the label stays without words.
 */
const owners: Record<string, string> = {0: '平台', 1: '货主'};

/**
 * The comparison yields false for an empty list. The bare length would yield 0, which React Native
 * cannot render outside a `Text`.
 */
const AttachedPictures = ({pictures}: {pictures: EOverWeightPic[]}) =>
  pictures.length > 0 && (
    <View style={styles.section}>
      <Text style={styles.title}>查看超限运输车辆通行证</Text>
      <View style={styles.pictures}>
        {pictures.map(({overlimitPicUrl, operationType}, place) => {
          // The tile and the full view share this address. The list is only looked at and never
          // edited here, so the place of a picture can serve as its key.
          const address = http.imagUrl(overlimitPicUrl);
          return (
            <View key={place} style={styles.tile}>
              <UITouchableOpacity
                accessibilityLabel={`查看图片${place + 1}`}
                onPress={() => Method.onLookImageClick2(address)}
              >
                <UIImage resizeMode="cover" source={address} style={styles.picture} />
                <Text style={styles.owner}>{owners[operationType]}</Text>
              </UITouchableOpacity>
            </View>
          );
        })}
      </View>
    </View>
  );

const styles = StyleSheet.create({
  scroll: {flex: 1},
  section: {marginBottom: 8, padding: 7, backgroundColor: colour.card},
  title: {margin: 7, marginBottom: 0, fontSize: 16, color: colour.text},
  pictures: {flexDirection: 'row', flexWrap: 'wrap'},
  tile: {width: '33.33%', padding: 7},
  picture: {width: '100%', aspectRatio: 1, borderRadius: 6},
  owner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 4,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: colour.waiting,
    color: Constant.color_white,
    fontSize: 12,
  },
  notes: {gap: 4, paddingHorizontal: 14, paddingVertical: 8},
});
