/*
 * Shows the carrier's bills in two tabs, one for those that await his decision and one for those
 * he has confirmed, and opens the manual from the title bar. Both tabs get the page itself,
 * because the dialogs and the confirming or rejecting of a bill run through it.
 */
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UITitleView} from '../../widget/page/UITitleView';
import {TabView} from '../../widget/tabs/TabView';
import {BILL_TYPE_1, BILL_TYPE_2} from './billRequests';
import {ReconciliationPageView} from './ReconciliationPageView';

/**
 * A base that ends in one or more slashes loses them, so that exactly one slash stands before
 * form_h5.
 */
const openManual = () =>
  Method.openWebView(
    `${http.url().replace(/\/+$/, '')}/form_h5/documents/reconciliation/app_help.html`,
    '操作手册',
  );

/** What the settlement platforms owe the carrier: he confirms or rejects their bills. */
export class ReconciliationManagerPage extends BaseCommPage {
  render() {
    return (
      <PageFrame
        head={
          <UITitleView
            clickRight={openManual}
            rightText="操作手册"
            rightTextStyle={{color: colour.action}}
            title="账单管理"
          />
        }
        page={this}
      >
        <TabView
          tabs={[
            {title: '待确认', page: <ReconciliationPageView billType={BILL_TYPE_1} page={this} />},
            {title: '已确认', page: <ReconciliationPageView billType={BILL_TYPE_2} page={this} />},
          ]}
        />
      </PageFrame>
    );
  }
}
