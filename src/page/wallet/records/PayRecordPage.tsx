/*
 * Shows a driver's order payments in two tabs: those being paid or closed, and those paid or
 * refunded. Both tabs use one view, and listType decides the card, the filters and the kind of
 * list requested. The view turns the query of the surrounding list into a ReqQueryEarnestPayment,
 * starting from the default period and the waybill the screen was opened with. Closing a payment
 * goes through closePayment, which can reload the list or leave the page and run the callback.
 */
import {useCallback, useRef} from 'react';
import type {ListHandle} from '../../widget/list/UIFlatListView';
import {lastDays} from '../../widget/list/PeriodFilter';
import {RecordList} from '../../widget/list/RecordList';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {TabView} from '../../widget/tabs/TabView';
import {closePayment} from './closePayment';
import {earnestFilters} from './earnestFilters';
import {type PaymentRecord, ReqQueryEarnestPayment} from './earnestRequests';
import {PeriodAndMore} from './filter/PeriodAndMore';
import {OpenPaymentCard, PaidCard} from './PaymentCard';
import {WaybillSearch} from './WaybillSearch';

interface PayRecordParams {
  orderId?: string;
  /** Anything but 0: the driver wants to take an order, for which he had begun to pay. */
  source?: number | string;
}

/**
 * Merges this screen's parameters into the shared ScreenData interface, so the key has to stay the
 * name the screen is opened by.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    PayRecordPage: PayRecordParams;
  }
}

/** What a driver has paid to take orders. */
export class PayRecordPage extends BaseCommPage {
  params = this.getParams<PayRecordParams>();

  render() {
    // Source and callBack go to the first tab alone, since PaidCard in the second offers no action
    // that could use them.
    const {orderId, source} = this.params;
    return (
      <PageFrame page={this} title="支付记录">
        <TabView
          tabs={[
            {
              title: '支付中/已关闭',
              page: (
                <PayRecordPageView
                  callBack={this.getCallBack<void>()}
                  listType="1"
                  orderId={orderId ?? ''}
                  page={this}
                  source={source}
                />
              ),
            },
            {
              title: '已支付/已退款',
              page: <PayRecordPageView listType="2" orderId={orderId ?? ''} page={this} />,
            },
          ]}
        />
      </PageFrame>
    );
  }
}

interface PayRecordPageViewProps extends PayRecordParams {
  page: BaseCommPage;
  /**
   * Kept as a string because it is compared as one and picks the entry of earnestFilters; load
   * turns it into a number for the request.
   */
  listType: '1' | '2';
  /** Goes on with the order, once it has turned out to be paid. */
  callBack?: () => void;
}

const PayRecordPageView = ({page, listType, orderId, source, callBack}: PayRecordPageViewProps) => {
  const list = useRef<ListHandle<PaymentRecord>>(null);

  // A missing source becomes '' and 0 becomes '0', both of which mean not picking; a source of 2
  // becomes '2' and does. The dependencies keep the card from closing a payment with an outdated
  // source or callback.
  const renderItemView = useCallback(
    (payment: PaymentRecord) =>
      listType === '1' ? (
        <OpenPaymentCard
          payment={payment}
          onClose={() =>
            closePayment(page, {
              payment,
              isPicking: !['', '0'].includes(String(source ?? '')),
              // The ref is read when the reload happens, not when the card is drawn, and a list
              // that is gone by then is skipped.
              reload: () => void list.current?.refresh(),
              onPaid: callBack,
            })
          }
        />
      ) : (
        <PaidCard payment={payment} />
      ),
    [page, listType, source, callBack],
  );

  return (
    <RecordList
      endless
      load={({startDate, endDate, ...query}) =>
        new ReqQueryEarnestPayment({
          ...query,
          startTime: startDate,
          endTime: endDate,
          listType: Number(listType),
        })
      }
      ref={list}
      renderItemView={renderItemView}
      start={{...lastDays(), orderId}}
    >
      <WaybillSearch />
      <PeriodAndMore filters={earnestFilters[listType]} />
    </RecordList>
  );
};
