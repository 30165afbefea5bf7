import {Method} from '../../../core/Method';
import {quiet} from '../../widget/page/exchange';
import {type ClaimData, claimKey} from '../claims';
import {ReqEditSafetyAccident} from './claimRequests';
import {PersonClaimPage} from './PersonClaimPage';
import {loadPending, sendClaim} from './sendClaim';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ApplyEditPersonInsurancePage: ClaimData;
  }
}

/** Corrects a claim for personal safety that nobody has taken yet. */
export class ApplyEditPersonInsurancePage extends PersonClaimPage<{isLoaded: boolean}> {
  state = {isLoaded: false};
  private params = this.getParams<ClaimData>();
  protected title = '修改申请';
  protected saveText = '保存';
  protected key = claimKey(this.params.item?.id);
  protected isReady = () => this.state.isLoaded;

  componentDidMount() {
    super.componentDidMount();
    void this.loadClaim();
  }

  private loadClaim = async () => {
    const claim = await loadPending(this, this.params, 'ApplyProgressPersonPage');
    if (!claim) return;
    const {applyName, applyMobile, applyMobileBackup} = claim;
    const {occurrenceTime, occurrencePlace, reporterRelation} = claim;
    this.draft.put({
      applyName,
      applyMobile,
      applyMobileBackup,
      occurrenceTime,
      occurrencePlace,
      reporterRelation,
    });
    this.setState({isLoaded: true});
  };

  protected claim = () =>
    new ReqEditSafetyAccident({
      ...this.entered(),
      id: this.params.item?.id ?? '',
      userId: Method.getLogin().userId,
    });

  protected save = async () => {
    // Before that an empty claim would be written over the stored one.
    if (!this.state.isLoaded) return this.loadClaim();
    const isDone = await sendClaim(this, this.key, this.claim());
    if (!isDone) await loadPending(this, this.params, 'ApplyProgressPersonPage', quiet);
    return undefined;
  };
}
