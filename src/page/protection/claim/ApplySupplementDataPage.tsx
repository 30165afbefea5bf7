import {createRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ButtonRow} from '../../widget/Card';
import {Draft} from '../../widget/form/Draft';
import {FormScroll} from '../../widget/form/FormScroll';
import {gradient} from '../../widget/gradient';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import type {PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {type ClaimData, claimKey} from '../claims';
import {AppleSuppleDataVideoView, ApplyInsuranceImageSelectView, MOST_PHOTOS} from './ClaimFiles';
import {type PolicyExtendAttachmentsDto, supplyInfo} from './claimRequests';
import {sendClaim} from './sendClaim';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ApplySupplementDataPage: ClaimData;
  }
}

/** Adds the photos and videos that the handler of a claim has asked for. */
export class ApplySupplementDataPage extends BaseCommPage {
  private item = this.getParams<ClaimData>().item ?? {};
  private photos = createRef<PictureGroupHandle<string>>();
  private draft = new Draft(this, {
    imageList: [] as PolicyExtendAttachmentsDto[],
    videoList: [] as PolicyExtendAttachmentsDto[],
  });

  private submit = async () => {
    if (!this.photos.current?.check()) return;
    const {id, policyProductType} = this.item;
    const Request = supplyInfo(policyProductType);
    await sendClaim(this, claimKey(id), new Request({...this.draft.values, id: String(id ?? '')}));
  };

  render() {
    const {draft} = this;
    const {imageList, videoList} = draft.values;
    return (
      <PageFrame
        bottom={
          <ButtonRow
            actions={[
              {text: '取消', outlined: true, onPress: () => this._goBack()},
              {text: '确定', onPress: this.submit},
            ]}
          />
        }
        page={this}
        title="补充资料"
      >
        <FormScroll>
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
            title="补充资料视频"
            onChange={videos => draft.put({videoList: videos})}
          />
        </FormScroll>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  block: {marginTop: 10, paddingHorizontal: 14, paddingVertical: 10, backgroundColor: colour.card},
  hint: {padding: 12, borderRadius: 6, ...gradient(['#FFFFFF', '#FFF2E8'], '270deg')},
  text: {...look.text, lineHeight: 20, color: '#DB733B'},
});
