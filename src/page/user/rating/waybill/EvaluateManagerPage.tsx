/*
 * Shows the waybills in two tabs, those still to be rated and those rated, with a number on the
 * first. That number comes from a request of its own, which runs when the first tab's list loads.
 * A saved rating fires the refresh event, the list loads anew, and so the number follows.
 */
import {openPage} from '../../../../core/navigation/openPage';
import {onEvent} from '../../../../core/tracking/Tracking';
import {BaseCommPage} from '../../../widget/page/BaseCommPage';
import {load, quiet} from '../../../widget/page/exchange';
import {PageFrame} from '../../../widget/page/PageFrame';
import {UITitleView} from '../../../widget/page/UITitleView';
import {UIImage} from '../../../widget/picture/UIImage';
import {TabView} from '../../../widget/tabs/TabView';
import {EvaluatePageView} from './EvaluatePageView';
import {ReqCountEvaluation} from './waybillRatingRequests';

/** The waybills whose service the carrier can rate, and those he has rated. */
export class EvaluateManagerPage extends BaseCommPage<{waiting: number}> {
  state = {waiting: 0};

  /**
   * Being an arrow function it keeps `this` when it is handed over as `onLoad`. If no count comes
   * back, the former number stays.
   */
  private count = async () => {
    const count = await load(this, new ReqCountEvaluation(), quiet);
    if (count) this.setState({waiting: count.totalSize});
  };

  render() {
    return (
      <PageFrame
        head={
          <UITitleView
            clickRight={() => openPage('EvaluateSearchPage')}
            rightIcon={<UIImage source="base_search_black" style={SEARCH} />}
            title="评价管理"
          />
        }
        page={this}
        pageId="pjgl"
      >
        <TabView
          eager
          tabs={[
            {
              title: '待评价',
              count: this.state.waiting,
              page: <EvaluatePageView isEvaluation="0" onLoad={this.count} />,
            },
            {title: '已评价', page: <EvaluatePageView isEvaluation="1" />},
          ]}
          onPress={tab => onEvent({event: 'click', pageId: 'pjgl', tableId: tab ? 'pjgl_ypj' : 'pjgl_dpj'})}
        />
      </PageFrame>
    );
  }
}

const SEARCH = {width: 20, height: 20};
