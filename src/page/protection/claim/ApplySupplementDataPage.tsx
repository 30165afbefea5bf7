/*
 * Collects further photos and videos for a claim that is already filed and sends them with the
 * request that fits its product. The two file views write their changes into the draft, while
 * their refs let the page ask, on saving, whether the uploads are through. ClaimFormPage sets the
 * order: complete runs first, then request gets the form that complete has brought up to date.
 */
import {createRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Draft} from '../../widget/form/Draft';
import {gradient} from '../../widget/gradient';
import {colour, look} from '../../widget/look';
import type {Run} from '../../widget/page/Run';
import type {PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {type ClaimData, claimKey} from '../claims';
import {
  AppleSuppleDataVideoView,
  ApplyInsuranceImageSelectView,
  type ClaimFiles,
  MOST_PHOTOS,
  type VideosHandle,
} from './ClaimFiles';
import {ClaimFormPage} from './ClaimFormPage';
import {supplyInfo} from './claimRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ApplySupplementDataPage: ClaimData;
  }
}

/** Adds the photos and videos that the handler of a claim has asked for. */
export class ApplySupplementDataPage extends ClaimFormPage<ClaimFiles> {
  private item = this.getParams<ClaimData>().item ?? {};
  protected title = '补充资料';
  protected saveText = '确定';
  /**
   * Reads item, which therefore has to be initialised above: class fields run in the order in
   * which they stand.
   */
  protected key = claimKey(this.item.id);
  private photos = createRef<PictureGroupHandle<string>>();
  private videos = createRef<VideosHandle>();
  protected draft = new Draft<ClaimFiles>(this, {imageList: [], videoList: []});

  protected async complete(run: Run<ClaimFiles>) {
    // The videos are asked first because their check answers at once, whereas the photos may have
    // to be waited for. A view that is not mounted gives undefined, which stops the sending too.
    if (!this.videos.current?.check() || !(await this.photos.current?.arrived(run))) return false;
    // The run holds a copy of the draft from the moment of the press. What was added or deleted
    // during the wait stands only in the draft, so the list is taken from there again.
    run.form.imageList = this.draft.values.imageList;
    return true;
  }

  protected request = (files: ClaimFiles) => {
    const {id, policyProductType} = this.item;
    const Request = supplyInfo(policyProductType);
    // The id may come as a number: 730041 goes out as '730041'.
    return new Request({...files, id: String(id ?? '')});
  };

  protected rows() {
    const {draft} = this;
    const {imageList, videoList} = draft.values;
    return (
      <>
        <View style={styles.block}>
          <View style={styles.hint}>
            <Text style={styles.text}>补充资料说明：请补充现场照片，车辆事故现场照片；</Text>
          </View>
        </View>
        <ApplyInsuranceImageSelectView
          asked="请上传补充资料照片"
          files={imageList}
          ref={this.photos}
          title="补充资料照片"
          toast={`  ${imageList.length}/${MOST_PHOTOS}`}
          onChange={photos => draft.put({imageList: photos})}
        />
        <AppleSuppleDataVideoView
          files={videoList}
          ref={this.videos}
          title="补充资料视频"
          onChange={videos => draft.put({videoList: videos})}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  block: {marginTop: 10, paddingHorizontal: 14, paddingVertical: 10, backgroundColor: colour.card},
  hint: {padding: 12, borderRadius: 6, ...gradient(['#FFFFFF', '#FFF2E8'], '270deg')},
  text: {...look.text, lineHeight: 20, color: '#DB733B'},
});
