/*
 * Lists what is frozen on the wallet, searched by waybill and period. The account and channel from
 * the start data go into the first search together with the default days, and `load` turns each
 * search into a request.
 */
import {lastDays, PeriodFilter} from '../../widget/list/PeriodFilter';
import {RecordList} from '../../widget/list/RecordList';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {type FreezeRecord, ReqQueryFreezeList} from './ledgerRequests';
import {WaybillSearch} from './WaybillSearch';
import type {ScreenData} from '../../../core/navigation/ScreenName';

/**
 * Adds this screen to the shared interface, from which the page then takes the type of its own
 * start data.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    FreezeRecordPage: {bookNo?: string; channelType?: string};
  }
}

/** What is frozen on the wallet. */
export class FreezeRecordPage extends BaseCommPage {
  params = this.getParams<ScreenData['FreezeRecordPage']>();

  render() {
    const {bookNo, channelType} = this.params;
    // The service knows the two dates as accountDateS and accountDateE, so they are renamed;
    // whatever else the search holds goes out under its own name.
    return (
      <PageFrame page={this} title="冻结记录">
        <RecordList
          endless
          load={({startDate, endDate, ...query}) =>
            new ReqQueryFreezeList({...query, accountDateS: startDate, accountDateE: endDate})
          }
          renderItemView={renderFreeze}
          start={{...lastDays(), bookNo, channelType}}
        >
          <WaybillSearch />
          <PeriodFilter applies="later" />
        </RecordList>
      </PageFrame>
    );
  }
}

/**
 * Needs nothing of the page and so stands outside the class, as one function for all renders.
 */
const renderFreeze = (freeze: FreezeRecord) => (
  <Section
    rows={[
      {label: '冻结时间：', value1: freeze.freezeTime},
      {label: '冻结流水号：', value1: freeze.imei},
      {label: '交易类型：', value1: freeze.operateRemark},
      {label: '冻结金额：', value1: freeze.moneyStr, bold: true},
      {label: '运单号：', value1: freeze.orderId},
      {label: '摘要：', value1: freeze.abstractRemark},
    ]}
  />
);
