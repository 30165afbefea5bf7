/*
 * Takes a waybill number or a plate and opens the result page with it, handing on the type that
 * tells track from receipt there. It asks no service itself.
 */
import {openPage} from '../../../core/navigation/openPage';
import {Method} from '../../../core/Method';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {SearchHead} from '../../widget/list/SearchHead';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    AbnormalSearchPage: {type?: string};
  }
}

/** Searches for a waybill that is held up, by its number or the plate. */
export class AbnormalSearchPage extends BaseCommPage {
  params = this.getParams<ScreenData['AbnormalSearchPage']>();

  handleSearch = (typed: string) => {
    // Blanks are cut before the test, so a text of blanks alone counts as empty and gets the
    // toast.
    const keyword = typed.trim();
    if (keyword) openPage('AbnormalSearchResultPage', {keyword, type: this.params.type ?? ''});
    else Method.showToast('请输入搜索运单号');
  };

  render() {
    return (
      <PageFrame
        head={
          <SearchHead clearTouch={() => {}} placeholder="请输入运单号" onSubmitEditing={this.handleSearch} />
        }
        page={this}
      />
    );
  }
}
