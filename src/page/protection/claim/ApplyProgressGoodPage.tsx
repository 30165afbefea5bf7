/*
 * Shows how far a cargo or freight claim has come, together with what was filed. The inherited
 * page uses `step` for the progress picture and `content` for the details. The first section
 * repeats the application with its pictures and videos; the second, about the handler and the
 * supplements, appears once `isTaken` holds for the claim.
 */
import {StyleSheet, Text} from 'react-native';
import {http} from '../../../core/http/http';
import {encryptPhoneNumber} from '../../../core/utils/NumUtil';
import {look} from '../../widget/look';
import {pictures} from '../../widget/picture/serverPictures';
import {Section} from '../../widget/Section';
import {CARGO, type ClaimData, FREIGHT, productNames} from '../claims';
import {AppleSuppleDataVideoView, ApplyInsuranceImageSelectView} from './ClaimFiles';
import {ClaimProgressPage, handlerRows, isTaken} from './ClaimProgressPage';
import type {RspQueryApplyDetailParams} from './claimRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ApplyProgressGoodPage: ClaimData;
  }
}

/**
 * Holds just the states with a picture of their own. State "2" gives `claimStep2`, while "1" or an
 * unknown state falls back to `claimStep1` in `step`.
 */
const steps: Partial<Record<string, string>> = {2: pictures.claimStep2, 3: pictures.claimStep3};

export class ApplyProgressGoodPage extends ClaimProgressPage {
  protected step = (state: string) => http.imagUrl(steps[state] ?? pictures.claimStep1);

  /**
   * Names the product only for the two types this page is for. A missing type becomes an empty
   * string, isn't in the list, and gives the general title.
   */
  private productName() {
    const {policyProductType = ''} = this.item;
    return [CARGO, FREIGHT].includes(policyProductType) ? productNames[policyProductType] : '申请保障详情';
  }

  /**
   * Phone numbers are masked before they are shown. The file lists are tested with `length > 0`
   * because a bare length of 0 would itself be rendered, and React Native doesn't allow a number
   * outside a `Text`.
   */
  protected content = (claim: RspQueryApplyDetailParams) => {
    const {imageList, videoList, supplyImageList, supplyVideoList} = claim;
    return (
      <>
        <Section
          rows={[
            {label: '申请类型：', value1: claim.applyTypeDesc},
            {label: '申请人姓名：', value1: claim.applyName},
            {label: '申请人电话：', value1: encryptPhoneNumber(claim.applyMobile)},
            {label: '备用电话：', value1: encryptPhoneNumber(claim.applyMobileBackup)},
            {label: '出险时间：', value1: claim.occurrenceTime},
            {label: '出险地点：', value1: claim.occurrencePlace},
          ]}
          title={this.productName()}
        >
          <Text style={styles.label}>现场照片：</Text>
          <ApplyInsuranceImageSelectView files={imageList} />
          {videoList.length > 0 && (
            <>
              <Text style={styles.label}>现场视频：</Text>
              <AppleSuppleDataVideoView files={videoList} />
            </>
          )}
        </Section>
        {isTaken(claim) && (
          <Section
            rows={[
              ...handlerRows(claim),
              {label: '理赔状态：', value1: claim.claimStateDesc},
              supplyImageList.length > 0 && {label: '补充资料说明：', value1: claim.supplyRemark},
            ]}
          >
            {supplyImageList.length > 0 && (
              <>
                <Text style={styles.label}>补充资料照片：</Text>
                <ApplyInsuranceImageSelectView files={supplyImageList} />
              </>
            )}
            {supplyVideoList.length > 0 && (
              <>
                <Text style={styles.label}>补充资料视频</Text>
                <AppleSuppleDataVideoView files={supplyVideoList} />
              </>
            )}
          </Section>
        )}
      </>
    );
  };
}

/**
 * These labels stand above the files as plain texts, not as rows of the section, so they bring
 * their own margins.
 */
const styles = StyleSheet.create({label: {...look.label, marginHorizontal: 14, marginTop: 8}});
