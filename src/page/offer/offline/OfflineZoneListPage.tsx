/*
 * Shows the orders of the offline zone in four tabs, with a count on the tab for loading and on
 * the one for unloading. The counts are asked for when the page mounts and again when a notice on
 * the event bus calls for it. Such a notice can also turn the page to another tab; a tap and a
 * notice both go through the same `index` in the state, so the two cannot drift apart.
 */
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {query, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {TabView} from '../../widget/tabs/TabView';
import {OfflineList} from './OfflineList';
import {QueryCarrierListCountNum} from './zoneRequests';

/**
 * The tab indices as text, since a notice may carry a number or a string: 2 and '2' both pass,
 * while '4' or a missing value leaves the tab as it is.
 */
const TABS = ['0', '1', '2', '3'];

interface ZoneState {
  loadingNum: number;
  unloadingNum: number;
  index: number;
}

/** What the host and other screens tell the zone. Whatever it is, the lists load anew. */
interface ZoneNotice {
  key?: string;
  /** The tab to turn to. */
  value?: number | string;
}

/** The tenders of the offline zone, by how far they are. */
export class OfflineZoneListPage extends BaseCommPage<ZoneState> {
  state = {loadingNum: 0, unloadingNum: 0, index: 0};

  componentDidMount() {
    super.componentDidMount();
    void this.queryCarrierListCountNum();
    this.whenLeft(EventBus.getInstance().addListener(Constant.event_offlinezone_page, this.eventBusListener));
  }

  private async queryCarrierListCountNum() {
    const reply = await query(new QueryCarrierListCountNum(), quiet);
    // A failed reply keeps the counts shown before.
    if (!reply?.isSuccess() || !this.isUIWorking()) return;
    const {loadingNum, unloadingNum} = reply.data;
    this.setState({loadingNum, unloadingNum});
  }

  /**
   * An arrow field, so that `this` is still the page when the bus calls it. A call without an
   * argument falls back to an empty notice.
   */
  private eventBusListener = ({key, value}: ZoneNotice = {}) => {
    if (key === 'setIndex' && TABS.includes(String(value))) this.setState({index: Number(value)});
    if (key === 'setIndex' || key === 'RxEventPickOffer') void this.queryCarrierListCountNum();
  };

  render() {
    const {loadingNum, unloadingNum, index} = this.state;
    return (
      <PageFrame page={this} title="线下专区">
        <TabView
          eager
          index={index}
          tabs={[
            {title: '已成交', page: <OfflineList orderState="1" page={this} />},
            {title: '待装货', count: loadingNum, page: <OfflineList orderState="6" page={this} />},
            {title: '待卸货', count: unloadingNum, page: <OfflineList orderState="7" page={this} />},
            {title: '全部', page: <OfflineList orderState="" page={this} />},
          ]}
          onChange={shown => this.setState({index: shown})}
        />
      </PageFrame>
    );
  }
}
