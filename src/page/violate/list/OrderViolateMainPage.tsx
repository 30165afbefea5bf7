/*
 * Shows the user's applications in two tabs, open and finished, under one search field for the
 * waybill number. Both tabs use the same request and differ only in finishFlag. A search hands its
 * text to the function below, which builds the tabs with that number, and the refresh event
 * reloads the lists after an action on a card.
 */
import {Constant} from '../../../core/Constant';
import {LanguageType} from '../../../core/language/LanguageType';
import {SearchedList} from '../../widget/list/SearchedList';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {TabView} from '../../widget/tabs/TabView';
import {ReqQueryAllBreachApply} from './listRequests';
import {OrderViolateApplyingItemView} from './OrderViolateApplyingItemView';
import type {RspQueryAllBreachApply} from './RspQueryAllBreachApply';

/**
 * The titles are translated only when drawn, so these stay the keys for getTxt.
 */
const tabs = [
  {title: '申请中', finishFlag: '0'},
  {title: '历史记录', finishFlag: '1'},
];

/** All applications for breaches of the user's waybills. */
export class OrderViolateMainPage extends BaseCommPage {
  /** A search begins the lists anew, but stays in its tab. */
  private tab = 0;

  private renderBreach = (item: RspQueryAllBreachApply) => (
    <OrderViolateApplyingItemView item={item} page={this} />
  );

  /**
   * Before a search the number is an empty text. `tab` is a plain field: changing it redraws
   * nothing, but it is read again when a search rebuilds the tabs.
   */
  render() {
    return (
      <PageFrame page={this} title={LanguageType.getTxt('违约管理')}>
        <SearchedList clear placeholder="请输入运单号查询">
          {(orderId = '') => (
            <TabView
              index={this.tab}
              tabs={tabs.map(({title, finishFlag}) => ({
                title: LanguageType.getTxt(title),
                page: (
                  <UIFlatListView
                    ends="short"
                    load={nowPage => new ReqQueryAllBreachApply({orderId, finishFlag, nowPage})}
                    reloadOn={Constant.event_violate_refresh}
                    renderItemView={this.renderBreach}
                  />
                ),
              }))}
              onChange={tab => (this.tab = tab)}
            />
          )}
        </SearchedList>
      </PageFrame>
    );
  }
}
