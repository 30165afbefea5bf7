import type {ScreenData} from '../../../core/navigation/ScreenName';
import {placeName} from '../../common/waybill/placeName';
import {WaybillChoice} from '../../common/waybill/WaybillChoice';
import {SearchedList} from '../../widget/list/SearchedList';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {ReqQueryPromblemFeedbackOrderList, type RspQueryPromblemFeedbackOrder} from './feedbackRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    UserTicklingChooseOrderPage: {
      /** The one chosen so far. */
      orderId?: string;
      callback?: (orderId: string) => void;
    };
  }
}

/** Has the user choose the waybill that his ticket is about. */
export class UserTicklingChooseOrderPage extends BaseCommPage {
  params = this.getParams<ScreenData['UserTicklingChooseOrderPage']>();

  choose(orderId: string) {
    // A second tap must not close the form as well.
    if (!isShown(this)) return;
    this.params.callback?.(orderId);
    this._goBack();
  }

  render() {
    return (
      <PageFrame page={this} title="选择订单">
        <SearchedList keyboardType="numeric" placeholder="运单号／运单号后6位">
          {orderId => (
            <UIFlatListView
              load={currentPage => new ReqQueryPromblemFeedbackOrderList({orderId, currentPage})}
              renderItemView={this.renderWaybill}
            />
          )}
        </SearchedList>
      </PageFrame>
    );
  }

  renderWaybill = (waybill: RspQueryPromblemFeedbackOrder) => (
    <WaybillChoice
      company={waybill.consignorCompany}
      end={placeName(waybill.deliverPro, waybill.deliverCity, waybill.deliverDis)}
      freightType={waybill.freightType}
      goods={waybill.goodsDescription}
      isChosen={waybill.orderId === this.params.orderId}
      money={`${waybill.money}元`}
      orderId={waybill.orderId}
      start={placeName(waybill.despatchPro, waybill.despatchCity, waybill.despatchDis)}
      time={waybill.startTime}
      onPress={() => this.choose(waybill.orderId)}
    />
  );
}
