/*
 * Lists the money movements of a wallet account, with a waybill search and a period above them.
 * RecordList keeps the query, starting from the default period and the account number; the two
 * controls narrow it, and load turns it into a request. The chosen period waits for the next load,
 * while a submitted search loads at once.
 */
import {lastDays, PeriodFilter} from '../../widget/list/PeriodFilter';
import {RecordList} from '../../widget/list/RecordList';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {ReqQueryRevenueRecord, type TradeRecord} from './ledgerRequests';
import {WaybillSearch} from './WaybillSearch';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    RevenueRecordPage: {bookNo?: string};
  }
}

/** What came into the wallet, and what went out. */
export class RevenueRecordPage extends BaseCommPage {
  /**
   * May be undefined, as the screen can be opened without an account number.
   */
  bookNo = this.getParams<{bookNo?: string}>().bookNo;

  render() {
    return (
      <PageFrame page={this} title="收支记录">
        <RecordList
          endless
          load={({startDate, endDate, ...query}) =>
            new ReqQueryRevenueRecord({...query, accountDateS: startDate, accountDateE: endDate})
          }
          renderItemView={renderTrade}
          start={{...lastDays(), bookNo: this.bookNo}}
        >
          <WaybillSearch />
          <PeriodFilter applies="later" />
        </RecordList>
      </PageFrame>
    );
  }
}

/**
 * The fallback uses ||, so an empty waybill number or summary shows '--' just as a missing one
 * does.
 */
const renderTrade = (trade: TradeRecord) => (
  <Section
    rows={[
      {label: '交易时间：', value1: trade.tradeTime},
      {label: '交易流水号：', value1: trade.imei},
      {label: '交易方向：', value1: trade.financeTypeDesc},
      {label: '交易类型：', value1: trade.operateRemark},
      {label: '交易金额：', value1: trade.moneyStr, bold: true},
      {label: '运单号：', value1: trade.orderId || '--'},
      {label: '摘要：', value1: trade.abstractRemark || '--'},
    ]}
  />
);
