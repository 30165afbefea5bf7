import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Card} from '../../widget/Card';
import {isShown} from '../../widget/page/exchange';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {SearchedList} from '../../widget/SearchedList';
import {type ClaimableWaybill, waybillListPath} from './stevedoreRequests';
import {look} from '../../widget/look';

const freightTypes: Record<string, string> = {0: '包车价', 1: '单价'};

/** Has the driver choose the waybill that he claims a fee for. */
export class SearchOrderListPage extends BaseCommPage {
  choose = (orderId?: string) => {
    // A second tap must not close the form as well.
    if (!isShown(this)) return;
    EventBus.getInstance().fireEvent(Constant.event_stevedore_page, {key: 'isChose', value: orderId});
    this._goBack();
  };

  render() {
    return (
      <PageFrame page={this} title="选择订单">
        <SearchedList placeholder="运单号/运单号后6位">
          {orderId => (
            <UIFlatListView
              autoRefresh
              params={{orderId}}
              path={waybillListPath}
              renderItemView={this.renderWaybill}
            />
          )}
        </SearchedList>
      </PageFrame>
    );
  }

  renderWaybill = (waybill: ClaimableWaybill) => (
    <Card style={styles.card} onPress={() => this.choose(waybill.orderId)}>
      <View style={styles.row}>
        <Text style={look.label}>{waybill.orderId}</Text>
        <UIImage source="base_check_unselect" style={styles.check} />
      </View>
      <View style={styles.route}>
        <Place city={waybill.despatchCity} district={waybill.despatchDis} />
        <UIImage source="base_arrow" style={styles.arrow} />
        <Place city={waybill.deliverCity} district={waybill.deliverDis} />
      </View>
      <View style={styles.row}>
        <View style={styles.facts}>
          <Text style={look.text}>{waybill.allCargoName}</Text>
          <Text numberOfLines={1} style={look.text}>
            {waybill.consignorCompany}
          </Text>
          <View style={styles.route}>
            <UIImage source="base_order_shipmen_time" style={styles.time} />
            <Text style={look.text}>{waybill.startTime}</Text>
          </View>
        </View>
        <View style={styles.price}>
          <Text style={look.amount}>{waybill.orderMoney}</Text>
          <Text style={look.text}>{freightTypes[waybill.freightType ?? '']}</Text>
        </View>
      </View>
    </Card>
  );
}

const Place = ({city, district}: {city?: string; district?: string}) => (
  <Text numberOfLines={1} style={styles.place}>
    {[city, district].filter(Boolean).join(' ')}
  </Text>
);

const styles = StyleSheet.create({
  card: {gap: 10, padding: 14},
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: 10},
  check: {width: 18, height: 18},
  facts: {flex: 1, gap: 6},
  route: {flexDirection: 'row', alignItems: 'center', gap: 6},
  place: {...look.name, flexShrink: 1},
  arrow: {width: 24, height: 6},
  time: {width: 16, height: 16},
  price: {alignItems: 'flex-end', gap: 4},
});
