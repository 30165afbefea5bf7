import {Method} from '../../../core/Method';
import {quiet} from '../../widget/page/exchange';
import {type ClaimData, claimKey, FREIGHT} from '../claims';
import {CargoClaimPage} from './CargoClaimPage';
import {
  getApplyType,
  type PolicyExtendAttachmentsDto,
  ReqEditCargoAccident,
  ReqEditFreightAccident,
} from './claimRequests';
import {loadPending, sendClaim} from './sendClaim';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ApplyEditGoodInsurancePage: ClaimData;
  }
}

/** Corrects a claim for cargo or freight that nobody has taken yet. */
export class ApplyEditGoodInsurancePage extends CargoClaimPage<{isLoaded: boolean}> {
  state = {isLoaded: false};
  private params = this.getParams<ClaimData>();
  protected title = '修改申请';
  protected key = claimKey(this.params.item?.id);
  protected isReady = () => this.state.isLoaded;

  componentDidMount() {
    super.componentDidMount();
    void this.loadClaim();
  }

  private loadClaim = async () => {
    const claim = await loadPending(this, this.params, 'ApplyProgressGoodPage');
    if (!claim) return;
    const {applyName, applyMobile, applyMobileBackup, occurrenceTime, occurrencePlace} = claim;
    const {imageList, videoList} = claim;
    this.draft.put({
      // An unknown kind is asked for.
      applyType: getApplyType(claim.applyType) && claim.applyType,
      applyName,
      applyMobile,
      applyMobileBackup,
      occurrenceTime,
      occurrencePlace,
      imageList,
      videoList,
    });
    this.setState({isLoaded: true});
  };

  protected takeVideos = (videos: PolicyExtendAttachmentsDto[]) =>
    this.draft.put({videoList: videos.map(video => ({...video, fileUrl: ''}))});

  protected claim = () => {
    const Request =
      this.params.item?.policyProductType === FREIGHT ? ReqEditFreightAccident : ReqEditCargoAccident;
    const {userId} = Method.getLogin();
    return new Request({...this.draft.values, id: this.params.item?.id ?? '', userId});
  };

  protected send = async () => {
    const isDone = await sendClaim(this, this.key, this.claim());
    // Somebody may have taken it meanwhile.
    if (!isDone) await loadPending(this, this.params, 'ApplyProgressGoodPage', quiet);
    return isDone;
  };

  protected save = async () => {
    // Before that there is nothing to save, and a failed load can be tried again.
    if (!this.state.isLoaded) await this.loadClaim();
    else if (this.check()) await this.send();
  };
}
