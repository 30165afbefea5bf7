/*
 * Shows the user's reservations in three tabs, which share one list component and differ by its
 * `type`. The first list reports how many reservations can be picked now, and the page keeps that
 * number to show it on the tab.
 */
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {TabView} from '../../widget/tabs/TabView';
import {SourceReservationInfoListPageView} from './SourceReservationInfoListPageView';

/** The loading days that the user has reserved. */
export class SourceReservationInfoListPage extends BaseCommPage<{canDelistCount: number}> {
  state = {canDelistCount: 0};

  /**
   * Handed to the first tab only, as the number belongs to that one. Being an arrow function, it
   * keeps `this` when the list calls it.
   */
  private getCount = (canDelistCount: number) => this.setState({canDelistCount});

  render() {
    const {canDelistCount} = this.state;
    return (
      <PageFrame page={this} title="我的预约">
        <TabView
          tabs={[
            {
              title: '可摘单',
              count: canDelistCount,
              page: <SourceReservationInfoListPageView getCount={this.getCount} page={this} type={1} />,
            },
            {title: '待开抢', page: <SourceReservationInfoListPageView page={this} type={2} />},
            {title: '已结束', page: <SourceReservationInfoListPageView page={this} type={3} />},
          ]}
        />
      </PageFrame>
    );
  }
}
