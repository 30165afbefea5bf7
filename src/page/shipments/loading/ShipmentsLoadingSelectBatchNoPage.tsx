/*
 * Lists the batches of an order page by page and hands the chosen one back. Typed text reaches the
 * state after a pause, and from there the request. It is also the `key` of the list, so a new
 * search mounts a new list instead of adding to the rows of the former one. A press on a card
 * returns the batch number with its goods name and goes back.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Card} from '../../widget/Card';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {UISearchView} from '../../widget/list/UISearchView';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {type BatchNo, ReqQueryBatchNoPage} from './batchRequests';

interface SelectParams {
  orderId?: string;
  currentBatchNo?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsLoadingSelectBatchNoPage: SelectParams;
  }
}

/** The list waits until the user pauses in typing. */
const PAUSE_MS = 500;

/** Has the driver choose one of the order's batches. */
export class ShipmentsLoadingSelectBatchNoPage extends BaseCommPage<{batchNo: string}> {
  params = this.getParams<SelectParams>();
  state = {batchNo: ''};

  private pause?: ReturnType<typeof setTimeout>;

  componentWillUnmount() {
    super.componentWillUnmount();
    // A timer still running would set the state of a page that is gone.
    clearTimeout(this.pause);
  }

  /**
   * Each change starts the pause anew: "0" at 0 ms and "00" at 300 ms make one search, for "00",
   * at 800 ms. As the text is trimmed, a blank added at the end leaves the key as it was, and the
   * list stays.
   */
  onSearch = (keyword = '') => {
    clearTimeout(this.pause);
    this.pause = setTimeout(() => this.setState({batchNo: keyword.trim()}), PAUSE_MS);
  };

  selectItem = ({batchNo = '', goodsName = ''}: Partial<BatchNo>) => {
    // A press that arrives when the page is no longer shown is dropped, or it would set a result
    // and go back once more.
    if (!isShown(this)) return;
    this._setResultGoBack({batchNo, goodsName});
  };

  render() {
    const {orderId = ''} = this.params;
    const {batchNo} = this.state;
    return (
      <PageFrame page={this} title="选择批次号">
        <View style={styles.bar}>
          <UISearchView clear placeholder="搜索批次号（板坯或者钢卷号）" onChangeText={this.onSearch} />
        </View>
        <UIFlatListView
          key={batchNo}
          load={(nowPage, pageSize) => new ReqQueryBatchNoPage({orderId, batchNo, nowPage, pageSize})}
          pageSize={20}
          renderItemView={this.renderBatch}
        />
      </PageFrame>
    );
  }

  renderBatch = (batch: BatchNo) => {
    // A layer that is still empty sends '' as `currentBatchNo`; without the first condition a
    // batch with no number would be marked as chosen.
    const isChosen = Boolean(batch.batchNo) && batch.batchNo === this.params.currentBatchNo;
    return (
      <Card style={[styles.batch, isChosen && styles.chosen]} onPress={() => this.selectItem(batch)}>
        <Text numberOfLines={3} style={isChosen ? look.link : look.text}>
          {batch.batchNo}
        </Text>
      </Card>
    );
  };
}

const styles = StyleSheet.create({
  bar: {paddingVertical: 8, backgroundColor: colour.card},
  batch: {padding: 14},
  chosen: {backgroundColor: colour.chosen},
});
