/*
 * Shows one application with its audit state and the reason given for it. The opener passes just
 * an id; the details are fetched once after mounting and kept in state, and setting them brings
 * the rows on screen.
 */
import {ScrollView} from 'react-native';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {GetSignIntentionForUserDetail, type SigningIntentionDetail} from './contractRequests';
import {switchAuditStatus} from './contractStates';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ContractCapacityDetailPage: {relationId?: string};
  }
}

/** One application to drive under contract, and what became of it. */
export class ContractCapacityDetailPage extends BaseCommPage<{application?: SigningIntentionDetail}> {
  /**
   * Empty until the answer is in. render depends on that and shows the bare frame meanwhile.
   */
  state: {application?: SigningIntentionDetail} = {};

  async componentDidMount() {
    // This override replaces the base method, so the base class's own work on mounting has to be
    // called for.
    super.componentDidMount();
    const {relationId} = this.getParams<ScreenData['ContractCapacityDetailPage']>();
    const application = await load(this, new GetSignIntentionForUserDetail({relationId}), {refused: 'toast'});
    // A load that yields nothing leaves the state alone: the page keeps its title over an empty
    // body.
    if (application) this.setState({application});
  }

  render() {
    const {application} = this.state;
    return (
      <PageFrame page={this} title="签约意向详情">
        {application && (
          <ScrollView>
            <Section
              rows={[
                {label: '手机号', value1: application.mobile},
                {label: '姓名', value1: application.memberName},
                {label: '常驻地', value1: application.residentPlace},
                {label: '审核状态', value1: switchAuditStatus(application.auditStatus), bold: true},
                {label: '原因', value1: application.remark},
              ]}
            />
          </ScrollView>
        )}
      </PageFrame>
    );
  }
}
