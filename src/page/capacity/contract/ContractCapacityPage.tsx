/*
 * Lists the user's contracts and applications, and offers to apply where that is allowed. On
 * mounting it asks whether an application exists, and that answer governs the button at the bottom
 * and the hint in the empty list. Type and signing state together decide a card's lines and
 * buttons, which lead to other pages or start a run that opens or signs the contract. Returning
 * from the form with a result refreshes both the list and the button.
 */
import {createRef} from 'react';
import {openPage} from '../../../core/navigation/openPage';
import {UserType} from '../../common/login/UserType';
import {BottomButton} from '../../widget/BottomButton';
import {CardActions} from '../../widget/Card';
import {WhitePageView} from '../../widget/commonPage/WhitePageView';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run} from '../../widget/page/Run';
import {Section} from '../../widget/Section';
import {GetContractState, GetSignIntentionForUser, type SignIntentionForUser} from './contractRequests';
import {switchAuditStatus, switchContractStatus} from './contractStates';
import {documentOf, signed} from './signing';

const PLATFORM = '1';
const VIP = '2';

const TO_SIGN = '0';
const SIGNED = '1';

/** What the user drives under contract, and what he has applied for. */
export class ContractCapacityPage extends BaseCommPage<{canApply: boolean}> {
  /**
   * Starts as false so the button stays hidden until the question has been answered.
   */
  state = {canApply: false};
  list = createRef<ListHandle<SignIntentionForUser>>();

  async componentDidMount() {
    super.componentDidMount();
    const state = await load(this, new GetContractState(), {refused: 'toast', lost: '请求失败'});
    // Without an answer the back end decides about the application.
    this.setState({canApply: !UserType.isCys() && (!state || state.isSubmitIntention === false)});
  }

  apply = () => openPage('ContractCapacityAddPage', {}, {callBack: this.takeApplication});

  /**
   * Stricter than the check on mounting: without an answer state is undefined, the comparison
   * fails and the button goes. An application has just been made, so offering another would be
   * wrong. The list is refreshed without waiting for it.
   */
  takeApplication = async () => {
    void this.list.current?.refresh();
    const state = await load(this, new GetContractState(), quiet);
    this.setState({canApply: !UserType.isCys() && state?.isSubmitIntention === false});
  };

  openContract = (contract: SignIntentionForUser) => {
    const {contractNo, contractVersion} = contract;
    return Run.start(this, `open contract ${contractNo}`, [
      async run => {
        const documentId = await documentOf(run, contract);
        // Returning false ends the run here, so the details page isn't opened without a document.
        if (documentId === undefined) return false;
        return run.open('ContractDetailsPage', {documentId, contractNo, contractVersion});
      },
    ]);
  };

  /**
   * Serves both buttons, the one for a new contract and the one for ending it. The whole contract
   * is handed on, and signed works from that.
   */
  sign = (contract: SignIntentionForUser) =>
    Run.start(this, `sign contract ${contract.contractNo}`, [signed(contract)]);

  render() {
    const {canApply} = this.state;
    return (
      <PageFrame
        bottom={canApply && <BottomButton text="申请成为平台签约运力" onPress={this.apply} />}
        page={this}
        title="签约运力"
      >
        <UIFlatListView
          emptyComponentView={
            <WhitePageView whitePageText={`您还不是平台签约运力${canApply ? '，您可以点击按钮申请' : ''}`} />
          }
          load={loadContracts}
          ref={this.list}
          renderItemView={this.renderContract}
        />
      </PageFrame>
    );
  }

  renderContract = (contract: SignIntentionForUser) => {
    const {relationId, signType, contractNo, contractSignStatus: signState, plateNumber} = contract;
    const isPlatform = signType === PLATFORM;
    const isVip = signType === VIP;
    // No signing state at all means there is no contract yet. '0' is a non-empty string and
    // therefore truthy, so a contract waiting to be signed doesn't count as an application.
    const isApplication = !signState;
    // Covers applications and unsigned contracts, which show the audit state and submission time.
    // Once past that, the contract status takes their place.
    const isPending = isApplication || signState === TO_SIGN;
    const isSignedVip = isVip && signState === SIGNED;
    const hasPeriod = isVip && [TO_SIGN, SIGNED].includes(signState);
    // The index picks the tab to open on: '0' for dispatch orders, '1' for examination orders.
    const openReceipts = (tabIndex: string) => openPage('SignedReceipts', {contractNo, tabIndex});
    // A signed VIP contract (signType '2', state '1') keeps four lines: status, plate, start and
    // end. Its number is missing here because it serves as the card's title.
    const rows = [
      isPlatform && !isApplication && {label: '合同编号', value1: contractNo},
      isPending && {label: '签约意向', value1: switchAuditStatus(contract.auditStatus)},
      isPending && {label: '提交时间', value1: contract.submitIntentionTimeFormat},
      !isPending && {label: '合同状态', value1: switchContractStatus(contract.contractStatus)},
      isVip && {label: '车牌号', value1: plateNumber},
      hasPeriod && {label: '合同开始时间', value1: contract.contractStartTimeFormat},
      hasPeriod && {label: '合同结束时间', value1: contract.contractEndTimeFormat},
    ];
    return (
      <Section
        rows={isPlatform || isVip ? rows : []}
        state={isVip ? {text: 'VIP签约运力', color: colour.waiting} : undefined}
        title={isVip ? contractNo : undefined}
      >
        <CardActions
          actions={[
            isSignedVip && {text: '派车单', outlined: true, onPress: () => openReceipts('0')},
            isSignedVip && {text: '考核单', outlined: true, onPress: () => openReceipts('1')},
            isSignedVip && {text: '收入账单', outlined: true, onPress: () => openPage('Bills', {contractNo})},
            contract.terminationContractSignStatus === '0' && {
              text: '签署终止合同',
              onPress: () => this.sign(contract),
            },
            isPlatform &&
              isApplication && {
                text: '查看详情',
                // An application has no document to open, so its details are looked up by
                // relationId. A signed platform contract has the same button text but goes through
                // openContract.
                onPress: () => openPage('ContractCapacityDetailPage', {relationId}),
              },
            isPlatform && !isPending && {text: '查看详情', onPress: () => this.openContract(contract)},
            signState === TO_SIGN && {text: '合同签署', onPress: () => this.sign(contract)},
          ]}
        />
      </Section>
    );
  };
}

/**
 * Needs nothing from the page, so it stands outside the class and remains the same function across
 * renders.
 */
const loadContracts = (nowPage: number) => new GetSignIntentionForUser({nowPage});
