/*
 * Shows four tabs over two services: the first two list receipts, the last two list deposits, and
 * searchType picks the half within each pair. Each tab keeps a handle on its own list, so that
 * handing over a receipt or answering a deduction can reload just that list. The item views hold
 * no state: they draw a row and call back to the tab, which sends the request through the page.
 */
import {useRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {UserType} from '../../common/login/UserType';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {Card, CardActions, CardHead} from '../../widget/Card';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {submit} from '../../widget/page/Run';
import {TabView} from '../../widget/tabs/TabView';
import {enterExpress, handOver} from '../result/paperReceipt';
import {
  type ExpressTab,
  ReqCarrierAdjust,
  ReqCarrierAgree,
  ReqCarrierExpressListForMobile,
  ReqDepositManageList,
  type RspCarrierExpressData,
  type RspDepositManageList,
} from './depositRequests';

/** The receipts on paper, and the sums that are held back for them. */
export class OrderExpressMainPage extends BaseCommPage {
  render() {
    return (
      <PageFrame page={this} title="回单押金">
        <TabView
          tabs={[
            {title: '待录入', page: <OrderExpressMainView page={this} searchType="0" />},
            {title: '已录入', page: <OrderExpressMainView page={this} searchType="1" />},
            {title: '待追回', page: <OrderExpressMainElseView page={this} searchType="0" />},
            {title: '已追回', page: <OrderExpressMainElseView page={this} searchType="1" />},
          ]}
        />
      </PageFrame>
    );
  }
}

/**
 * The tabs are plain functions, so they need the page for the requests, questions and toasts they
 * start.
 */
interface TabProps {
  page: BaseCommPage;
  searchType: ExpressTab;
}

/**
 * The row goes to handOver along with the reload. If the list fails to load after a hand-over, the
 * old row stays on the screen, and pressing its button again must only reload the list, not hand
 * over twice.
 */
const OrderExpressMainView = ({page, searchType}: TabProps) => {
  const list = useRef<ListHandle<RspCarrierExpressData>>(null);
  return (
    <UIFlatListView
      // The host's screens change the rows.
      reloadOnFocus
      ends="uncountedShort"
      load={currentPage => new ReqCarrierExpressListForMobile({searchType, currentPage})}
      ref={list}
      renderItemView={item => (
        <OrderExpressItemView
          item={item}
          searchType={searchType}
          onHandOver={() =>
            void handOver(page, item.orderId, {row: item, reload: () => list.current?.refresh()})
          }
        />
      )}
    />
  );
};

interface OrderExpressItemViewProps {
  item: RspCarrierExpressData;
  searchType: ExpressTab;
  onHandOver: () => void;
}

/**
 * Draws a receipt; tab, role and row decide on its buttons. In tab "0" a carrier can hand over, a
 * boss can reach the driver, and express entry is left to those who are neither boss nor cys,
 * unless offlineSendExpress is "1". In tab "1" the query shows for a sendType other than "0" and
 * "2", so also for an empty one.
 */
const OrderExpressItemView = ({item, searchType, onHandOver}: OrderExpressItemViewProps) => {
  const {orderId, signState, sendType} = item;
  const isNew = searchType === '0';
  // Three buttons share this call. It is told only the row, not which button was pressed.
  const enter = () => enterExpress(item);
  // States without a text are dropped. In tab "0" a receipt with signState "4" and sendType "1"
  // shows both 快递送达 and 已打回; one with signState "3" and tipState "1" shows only 待司机录入.
  const states = [item.formatState(searchType), item.formatSign(searchType)].filter(({text}) => text);
  // A receipt that was sent back can be entered again in both tabs, an unsigned one only after it
  // was entered.
  const mayCorrect = signState === '4' || (!isNew && signState === '0');
  return (
    <Card>
      <CardHead
        badge={
          item.depositState === '1' && (
            <UIImage accessibilityLabel="押金" source="have_money" style={styles.deposit} />
          )
        }
        title={`运单号：${orderId}`}
      >
        <View style={styles.states}>
          {states.map(({text, color}) => (
            <Text key={text} style={[look.state, {color}]}>
              {text}
            </Text>
          ))}
        </View>
      </CardHead>
      <View style={styles.rows}>
        <Route
          from={item.formatStartAddress()}
          isShared={item.LTLOrderFlag === '1'}
          to={item.formatEndAddress()}
        />
        <Lines
          texts={[
            item.formatGoodsInfo(),
            item.consignorCompany,
            UserType.isCarrier() ? '' : item.plateNumber,
            item.formatCarrierInfo(),
          ]}
        />
      </View>
      <CardActions
        actions={[
          mayCorrect && {text: '重新录入', outlined: true, onPress: enter},
          isNew && UserType.isCarrier() && {text: '线下送达', onPress: onHandOver},
          isNew &&
            item.offlineSendExpress !== '1' &&
            !UserType.isBoss() &&
            !UserType.isCys() && {text: '快递录入', onPress: enter},
          isNew &&
            UserType.isBoss() && {
              // The details of the waybill name the driver.
              text: '联系司机',
              // The second argument is left empty, as only the waybill number is known here.
              onPress: () => OrderPickReactExtension.openWaybillDetails(orderId, ''),
            },
          !isNew && !['0', '2'].includes(sendType) && {text: '快递查询', onPress: enter},
        ]}
      />
    </Card>
  );
};

/**
 * Here the tab's "0" or "1" goes out as takeBackFlag. Answers are offered only in tab "0", and
 * there only on rows whose agreeAdjustFlag is "1".
 */
const OrderExpressMainElseView = ({page, searchType: takeBackFlag}: TabProps) => {
  const list = useRef<ListHandle<RspDepositManageList>>(null);

  // Both answers take this path: the question, the request, a toast with the words of the service,
  // and a reload of the list. The request is built before the question is asked, so it holds the
  // row as it was when pressed.
  const answer = async (
    row: RspDepositManageList,
    msg: string,
    request: ReqCarrierAdjust | ReqCarrierAgree,
  ) => {
    // Agreeing and refusing share one name per waybill. Once one answer is accepted, pressing
    // either button on a row that is still shown must not send a second answer; it reloads the
    // list instead. Names that differed by answer would let a refusal follow an agreement.
    const done = await submit(page, `deposit ${row.orderId}`, request, {
      asked: run => run.ask({msg, cancel: '取消'}),
      refused: 'toast',
      row,
      reload: () => list.current?.refresh(),
    });
    if (done) page._showToast(done.resultMsg);
  };

  const refuse = (item: RspDepositManageList) =>
    answer(item, '是否拒绝扣款，拒绝后平台介入。', new ReqCarrierAdjust({orderId: item.orderId}));
  // The question names both sums: of a deposit of 200 with 50.5 kept by the shipper, 149.50 comes
  // back.
  const agree = (item: RspDepositManageList) =>
    answer(
      item,
      `是否同意货主扣款${item.consignorDeposit}元,同意后返回押金${item.getMoney()}`,
      new ReqCarrierAgree({orderId: item.orderId}),
    );

  return (
    <UIFlatListView
      ends="uncountedShort"
      load={nowPage => new ReqDepositManageList({takeBackFlag, nowPage})}
      ref={list}
      renderItemView={item => (
        <OrderExpressItemElseView
          item={item}
          mayAnswer={takeBackFlag === '0' && item.agreeAdjustFlag === '1'}
          onAgree={() => agree(item)}
          onRefuse={() => refuse(item)}
        />
      )}
    />
  );
};

interface OrderExpressItemElseViewProps {
  item: RspDepositManageList;
  mayAnswer: boolean;
  onAgree: () => void;
  onRefuse: () => void;
}

/**
 * Lines drops empty texts, but the two sums and the remark carry their labels, so these three
 * lines show even without a value.
 */
const OrderExpressItemElseView = ({item, mayAnswer, onAgree, onRefuse}: OrderExpressItemElseViewProps) => (
  <Card>
    <CardHead state={item.formatState()} title={`运单号：${item.orderId}`} />
    <View style={styles.rows}>
      <Route from={item.despatchCity} isShared={item.LTLOrderFlag === '1'} to={item.deliverCity} />
      <Lines
        texts={[
          item.allCargoName,
          item.consignorCompany,
          item.showReceiptMoney(),
          item.showConsignorDeposit(),
          `备注：${item.claimReason}`,
        ]}
      />
    </View>
    <CardActions
      actions={[
        mayAnswer && {text: '拒绝', outlined: true, onPress: onRefuse},
        mayAnswer && {text: '同意', onPress: onAgree},
      ]}
    />
  </Card>
);

/**
 * The places take the width that is left, so a long route wraps and the tag keeps its room.
 */
const Route = ({from, to, isShared}: {from: string; to: string; isShared: boolean}) => (
  <View style={styles.route}>
    <Text style={[look.name, styles.places]}>{`${from} → ${to}`}</Text>
    {isShared && <Text style={look.tag}>拼车</Text>}
  </View>
);

/** Shows the texts that are not empty. */
const Lines = ({texts}: {texts: string[]}) =>
  texts.filter(Boolean).map((line, index) => (
    <Text key={index} style={look.label}>
      {line}
    </Text>
  ));

const styles = StyleSheet.create({
  deposit: {width: 32, height: 18},
  // Below each other, so that the number beside them stays whole.
  states: {alignItems: 'flex-end', gap: 2},
  rows: {gap: 6, paddingHorizontal: 14, paddingVertical: 10},
  route: {flexDirection: 'row', alignItems: 'center', gap: 8},
  places: {flex: 1},
});
