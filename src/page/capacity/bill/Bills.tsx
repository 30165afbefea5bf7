/*
 * Lists the confirmed monthly bills of one contract as cards. The contract number from the page
 * parameters goes into the list's query together with a fixed state, and a card's button hands its
 * whole bill to the summary page, which relies on that object and asks for nothing itself.
 */
import {openPage} from '../../../core/navigation/openPage';
import {CardActions} from '../../widget/Card';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {NumberedCard} from '../NumberedCard';
import {paperColours} from '../paperColours';
import type {IncomeBill} from './incomeBill';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    Bills: {contractNo?: string};
  }
}

/**
 * Sent as the query's state. The badge on the cards is a fixed text that rests on this filter, so
 * change both together.
 */
const CONFIRMED = 2;

/** The months that were settled under a VIP contract. */
export class Bills extends BaseCommPage {
  contractNo = this.getParams<{contractNo?: string}>().contractNo ?? '';

  render() {
    return (
      <PageFrame page={this} title="收入账单">
        <UIFlatListView
          autoRefresh
          params={{contractNo: this.contractNo, state: CONFIRMED}}
          path="ams-app/capacity/bill/queryBillList"
          renderItemView={renderBill}
        />
      </PageFrame>
    );
  }
}

const renderBill = (bill: IncomeBill) => (
  <NumberedCard
    label="账单月份"
    number={bill.billMonth}
    rows={[{label: '实际收入', value1: bill.settleMoney, bold: true}]}
    state={{text: '已确认', color: paperColours.agreed}}
  >
    <CardActions
      actions={[{text: '账单详情', outlined: true, onPress: () => openPage('BillSummary', {bill})}]}
    />
  </NumberedCard>
);
