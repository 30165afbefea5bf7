/*
 * Lists fuel orders under two tabs and shows in each tab's title how many there are. Both lists
 * load through `loadPage`, which asks for the orders in the state of its tab, takes the total for
 * the title and passes the reply on to the list. The button on an order opens `EvaluateOilDetail`;
 * the lists load again on return, so a newly rated order changes tabs.
 */
import {createRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {openPage} from '../../../../core/navigation/openPage';
import {amount, NumUtil} from '../../../../core/utils/NumUtil';
import {Card, CardActions, CardHead} from '../../../widget/Card';
import {type ListHandle, UIFlatListView} from '../../../widget/list/UIFlatListView';
import {colour, look} from '../../../widget/look';
import {BaseCommPage} from '../../../widget/page/BaseCommPage';
import {PageFrame} from '../../../widget/page/PageFrame';
import {UIImage} from '../../../widget/picture/UIImage';
import {TabView} from '../../../widget/tabs/TabView';
import {type EOilOrder, ReqQueryOrderList} from './oilRatingRequests';

/**
 * The position here is the tab number used for `counts` and `lists` as well. A further tab needs
 * another zero in `counts`, while `lists` grows by itself.
 */
const tabs = [
  {title: '待评价', evaluationState: '1'},
  {title: '已评价', evaluationState: '2'},
];

/** The purchases of fuel that can be rated, and those that are. */
export class EvaluateManagerOilPage extends BaseCommPage<{counts: number[]}> {
  state = {counts: [0, 0]};
  lists = tabs.map(() => createRef<ListHandle<EOilOrder>>());

  private async loadPage(tab: number, nowPage: number) {
    const {evaluationState} = tabs[tab];
    const reply = await new ReqQueryOrderList({evaluationState, nowPage: String(nowPage)}).request();
    // The total is taken from the first page only; after a failure the old count stays.
    if (nowPage === 1 && reply.isSuccess()) {
      const count = amount(String(reply.data?.total));
      // Both lists may be loading at once, so each changes its own count in the latest state. From
      // `[3, 0]`, a total of 2 for tab 1 gives `[3, 2]`.
      this.setState(({counts}) => ({counts: counts.map((each, place) => (place === tab ? count : each))}));
    }
    return reply;
  }

  render() {
    return (
      <PageFrame page={this} title="评价管理">
        <TabView
          eager
          tabs={tabs.map(({title}, tab) => ({
            title: `${title}(${this.state.counts[tab]})`,
            page: (
              <UIFlatListView
                reloadOnFocus
                load={nowPage => this.loadPage(tab, nowPage)}
                ref={this.lists[tab]}
                renderItemView={renderOrder}
              />
            ),
          }))}
          onChange={tab => void this.lists[tab].current?.refresh()}
        />
      </PageFrame>
    );
  }
}

/**
 * Stands outside the class so that the lists get the same function at each render.
 */
const renderOrder = (order: EOilOrder) => <OilEvaluateItemView item={order} />;

const OilEvaluateItemView = ({item}: {item: EOilOrder}) => {
  const {id, oilcardType, evaluationState, gasStation, money, totalMoney} = item;
  // A total of 100 with 95 paid shows 5 as saved. Zero or less shows nothing.
  const saved = amount(totalMoney) - amount(money);
  // Compared as text, so that 3 and '3' count alike. An order that fails either test gets no
  // button.
  const canOpen = ['3', '4'].includes(String(item.tradeStatus)) && String(item.evaluationFlag) === '1';
  // `evaluationState` decides whether the next page is a form or only shows the rating.
  const open = () =>
    openPage('EvaluateOilDetail', {tradeId: id, oilcardType, evaluationState, gasStation, money});
  return (
    <Card>
      <CardHead state={{text: item.tradeStatusDesc, color: colour.action}} title={item.createTime} />
      <View style={styles.order}>
        <UIImage source="ic_oil_station" style={styles.picture} />
        <View style={styles.facts}>
          <Text style={look.name}>{gasStation}</Text>
          <Text style={look.text}>
            实际支付{money ?? '0.00'}元{saved > 0 && ` 为您节省${NumUtil.round(saved)}元`}
          </Text>
        </View>
      </View>
      <CardActions
        actions={[
          canOpen && {text: String(evaluationState) === '1' ? '立即评价' : '查看评价', onPress: open},
        ]}
      />
    </Card>
  );
};

const styles = StyleSheet.create({
  order: {flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14, paddingVertical: 10},
  picture: {width: 40, height: 40},
  facts: {flex: 1, gap: 6},
});
