/*
 * Searches waybills of both kinds by cargo or place. Until a text has been searched for it is
 * undefined, which keeps the list from loading by itself; each searched text becomes the list's
 * `remark`.
 */
import {SearchedList} from '../../../widget/list/SearchedList';
import {BaseCommPage} from '../../../widget/page/BaseCommPage';
import {PageFrame} from '../../../widget/page/PageFrame';
import {EvaluatePageView} from './EvaluatePageView';

/** Finds waybills, rated or not. */
export class EvaluateSearchPage extends BaseCommPage {
  render() {
    return (
      <PageFrame page={this} title="评价搜索">
        <SearchedList placeholder="货物名称／启运地／目的地">
          {text => <EvaluatePageView autoRefresh={text !== undefined} isEvaluation="" remark={text ?? ''} />}
        </SearchedList>
      </PageFrame>
    );
  }
}
