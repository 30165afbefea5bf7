/*
 * Lists waybills, narrowed by the searched number, and sends the chosen one back as an event.
 * `SearchedList` hands its text to the function inside it, which builds each request from that
 * text and the page number, so later pages keep to the same search. A tap on a row ends in
 * `choose`, which finishes the page and leaves the answer to the form's listener.
 */
import {Constant} from '../../../core/Constant';
import {placeName} from '../../common/waybill/placeName';
import {WaybillChoice} from '../../common/waybill/WaybillChoice';
import {SearchedList} from '../../widget/list/SearchedList';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {PageFrame} from '../../widget/page/PageFrame';
import {type ClaimableWaybill, ReqClaimableWaybills} from './stevedoreRequests';

/** Has the driver choose the waybill that he claims a fee for. */
export class SearchOrderListPage extends BaseCommPage {
  choose = (orderId?: string) => {
    // A second tap must not close the form as well.
    if (!isShown(this)) return;
    // The form's `takeChoice` acts on this very `key` and ignores others, so both sides must
    // change together.
    finish(this, {event: Constant.event_stevedore_page, payload: {key: 'isChose', value: orderId}});
  };

  render() {
    return (
      <PageFrame page={this} title="选择订单">
        <SearchedList placeholder="运单号/运单号后6位">
          {orderId => (
            <UIFlatListView
              load={nowPage => new ReqClaimableWaybills({orderId, nowPage})}
              renderItemView={this.renderWaybill}
            />
          )}
        </SearchedList>
      </PageFrame>
    );
  }

  /**
   * An arrow function in a field keeps `this` when the list calls it, which the press handler
   * needs to reach `choose`.
   */
  renderWaybill = (waybill: ClaimableWaybill) => (
    <WaybillChoice
      company={waybill.consignorCompany}
      end={placeName(undefined, waybill.deliverCity, waybill.deliverDis)}
      freightType={waybill.freightType}
      goods={waybill.allCargoName}
      money={waybill.orderMoney}
      orderId={waybill.orderId}
      start={placeName(undefined, waybill.despatchCity, waybill.despatchDis)}
      time={waybill.startTime}
      onPress={() => this.choose(waybill.orderId)}
    />
  );
}
