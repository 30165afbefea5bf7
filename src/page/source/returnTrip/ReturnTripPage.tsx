/*
 * Pages through the loads for the way back and opens the one that is pressed. The list gets the
 * request for a page from queryPage and its rows from renderSource; a press goes from the card
 * through the opener ref to the SourceOpener that stands beside the list.
 */
import {createRef} from 'react';
import {pagedService} from '../../../core/http/service';
import {RspRecommendSourceItem} from '../../common/recommend/RspRecommendSourceItem';
import {SourceOpener, type SourceOpenerHandle} from '../../common/recommend/SourceOpener';
import {UIPagingListView} from '../../widget/list/UIPagingListView';
import {Notice} from '../../widget/Notice';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {GoodSourceRetrunView} from './GoodSourceRetrunView';

/**
 * queryPage replaces only nowPage, so the pageSize of 10 holds for every page.
 */
class ReqQueryCorvelReturnOrderSource extends pagedService(
  'oms-app/order/source/queryCorvelReturnOrderSource',
  {nowPage: 1, pageSize: 10},
  RspRecommendSourceItem,
) {}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ReturnTripPage: {orderId?: string};
  }
}

/** A carrier who has taken a round trip takes one of these loads for the way back before any other of that shipper. */
export class ReturnTripPage extends BaseCommPage {
  /**
   * Filled once SourceOpener is mounted; a press before that does nothing because of the optional
   * call.
   */
  private readonly opener = createRef<SourceOpenerHandle>();

  private queryPage = (nowPage: number) => new ReqQueryCorvelReturnOrderSource({nowPage});

  /**
   * An arrow function in a field, so this stays bound when the list calls it, and it is the same
   * function at each render.
   */
  private renderSource = (source: RspRecommendSourceItem) => (
    <GoodSourceRetrunView itemData={source} onPress={() => this.opener.current?.open(source)} />
  );

  render() {
    return (
      <PageFrame page={this} title="返程货源">
        <Notice refused text="您已摘取重去重回运单，需先接返程货源，方可再摘该货主其他货源" />
        <UIPagingListView query={this.queryPage} renderItem={this.renderSource} />
        <SourceOpener forEveryone ref={this.opener} />
      </PageFrame>
    );
  }
}
