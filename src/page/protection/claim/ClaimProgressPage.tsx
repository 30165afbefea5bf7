/*
 * Loads one claim when the page opens and shows its stage as a picture above its details.
 * Subclasses supply the two through step and content, which are called only with a loaded claim;
 * without one the frame stays empty. The helpers isTaken and handlerRows let them add who handles
 * the claim.
 */
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {type ClaimData, HANDLED, HANDLING} from '../claims';
import {ReqQueryApplyDetail, type RspQueryApplyDetailParams} from './claimRequests';

/** Somebody handles the claim, or has done so. */
export const isTaken = ({state}: RspQueryApplyDetailParams) => [HANDLING, HANDLED].includes(state);

export const handlerRows = ({handlerName, handlerPhone}: RspQueryApplyDetailParams) => [
  {label: '处理人姓名：', value1: handlerName},
  {label: '处理人电话：', value1: handlerPhone},
];

/** How far a claim is, and what it says. */
export abstract class ClaimProgressPage extends BaseCommPage<{claim?: RspQueryApplyDetailParams}> {
  state: {claim?: RspQueryApplyDetailParams} = {};
  /**
   * The empty object keeps componentDidMount from throwing when the page is opened without an
   * item.
   */
  protected item = this.getParams<ClaimData>().item ?? {};

  /** The picture of the stage at which the claim is. */
  protected abstract step(state: string): string;
  protected abstract content(claim: RspQueryApplyDetailParams): ReactNode;

  async componentDidMount() {
    super.componentDidMount();
    const {id, policyProductType} = this.item;
    this.setState({claim: await load(this, new ReqQueryApplyDetail({id, policyProductType}))});
  }

  render() {
    const {claim} = this.state;
    return (
      <PageFrame page={this} title="申请保障详情">
        {claim && (
          <ScrollView contentContainerStyle={styles.content}>
            <UIImage source={this.step(claim.state)} style={styles.step} />
            {this.content(claim)}
          </ScrollView>
        )}
      </PageFrame>
    );
  }
}

/**
 * The picture fills the width of the screen and keeps its proportions of 1500 to 460: a width of
 * 375 gives a height of 115.
 */
const styles = StyleSheet.create({
  content: {paddingBottom: 10},
  step: {width: gScreen_width, height: (gScreen_width * 460) / 1500},
});
