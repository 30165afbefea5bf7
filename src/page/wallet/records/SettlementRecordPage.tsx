/*
 * Shows settled freight and freight still to be settled in one list with two tabs. The page's
 * state holds the tab, while RecordList holds the search, period and filters, so a change of tab
 * leaves these alone. Choosing a tab sets the state and then narrows by nothing, which has the
 * list load again with the new tabTag.
 */
import {lastDays} from '../../widget/list/PeriodFilter';
import {RecordList} from '../../widget/list/RecordList';
import {shortFooter} from '../../widget/list/UIPagingListView';
import {useNarrowing} from '../../widget/list/useNarrowing';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {TabBar} from '../../widget/tabs/TabBar';
import {textFilter} from './filter/FilterPopupBean';
import {PeriodAndMore} from './filter/PeriodAndMore';
import {ReqQuerySettledList, SETTLED, type SettledListInfo, TO_BE_SETTLED} from './settledRequests';
import {WaybillSearch} from './WaybillSearch';

/**
 * The position here is the index TabBar works with, and the tag is what the service gets; the two
 * numberings differ, so code must convert between them.
 */
const tabs = [
  {title: '已结算运费', tabTag: SETTLED},
  {title: '待结算运费', tabTag: TO_BE_SETTLED},
];

/**
 * The second argument is the name under which the entered text joins the query.
 */
const filters = [
  textFilter('货主名称', 'shipperName'),
  textFilter('货物名称', 'cargoName'),
  textFilter('车牌号', 'plateNumber'),
];

/** The freight that the driver has got, and what he will still get. */
export class SettlementRecordPage extends BaseCommPage<{tabTag: number}> {
  /**
   * The tab lives outside the list's query, so load and the row renderer both take it from this
   * state.
   */
  state = {tabTag: SETTLED};

  render() {
    const {tabTag} = this.state;
    return (
      <PageFrame page={this} title="运费结算">
        <RecordList
          ends="uncountedShort"
          footer={shortFooter}
          load={({startDate, endDate, ...query}) =>
            new ReqQuerySettledList({...query, startTime: startDate, endTime: endDate, tabTag})
          }
          renderItemView={tabTag === SETTLED ? renderSettled : renderToBeSettled}
          start={lastDays()}
        >
          <Tabs tabTag={tabTag} onChange={chosen => this.setState({tabTag: chosen})} />
          <WaybillSearch />
          <PeriodAndMore filters={filters} />
        </RecordList>
      </PageFrame>
    );
  }
}

interface TabsProps {
  tabTag: number;
  onChange: (tabTag: number) => void;
}

/** Both tabs keep to the same search and filters. */
const Tabs = ({tabTag, onChange}: TabsProps) => {
  // The hook finds the list's query without a prop, which is why Tabs is placed among the children
  // of RecordList.
  const {narrow} = useNarrowing();
  return (
    <TabBar
      index={tabs.findIndex(tab => tab.tabTag === tabTag)}
      tabs={tabs}
      onPress={index => {
        // Pressing the open tab again ends here, without a needless request.
        if (tabs[index].tabTag === tabTag) return;
        onChange(tabs[index].tabTag);
        // An empty change keeps every criterion, including waybill text typed but not yet searched
        // for: with '1025' in the field, the request for the second tab carries it.
        narrow({});
      }}
    />
  );
};

/**
 * Freight that is yet to be settled may have no settlement time, and then shows '--'.
 */
const factsOf = (freight: SettledListInfo) => [
  {label: '结算时间：', value1: freight.consignorSettleTimeStr || '--'},
  {label: '运单号：', value1: freight.orderId},
  {label: '车牌号：', value1: freight.plateNumber},
  {label: '货主：', value1: freight.consignorName},
  {label: '启运地：', value1: freight.despatchPlaceStr},
  {label: '目的地：', value1: freight.deliverPlaceStr},
  {label: '货物名称：', value1: freight.cargoName},
  {label: '成交数量：', value1: freight.orderUnitStr},
  {label: '运费金额：', value1: freight.carrierSettleMoneyStr, bold: true},
];

const renderSettled = (freight: SettledListInfo) => <Section rows={factsOf(freight)} />;

/**
 * Builds on the common rows, so a change to factsOf shows in both tabs.
 */
const renderToBeSettled = (freight: SettledListInfo) => (
  <Section
    rows={[
      ...factsOf(freight),
      {label: '货主支付方式：', value1: freight.payChannelStr},
      {label: '货主支付时间：', value1: freight.payTimeStr},
    ]}
  />
);
