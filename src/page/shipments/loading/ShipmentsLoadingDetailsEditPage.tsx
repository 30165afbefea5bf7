/*
 * Edits the layers of one order and saves them as a whole. They live in `state.layers`, which
 * stays undefined until a load has succeeded; until then both buttons at the bottom load again
 * instead of changing anything. Adding, deleting and choosing a batch each put a new array in the
 * state, and the batch itself is picked on another page that hands it back through a callback.
 * Confirming checks the list, sends it, and passes the layers on as the result of this page.
 */
import {ScrollView, StyleSheet, Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {openPage} from '../../../core/navigation/openPage';
import {keysOf} from '../../../core/utils/keysOf';
import {ButtonRow} from '../../widget/Card';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {submit} from '../../widget/page/Run';
import {UIButton} from '../../widget/UIButton';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {loadStored} from '../form/loadStored';
import {
  type BatchNo,
  EOrderBatchNo,
  ReqQueryOrderBatchNo,
  ReqSaveBatchNo,
  RspQueryOrderBatchNo,
} from './batchRequests';
import {LayerCard} from './LayerCard';

interface EditParams {
  orderId?: string;
  /** Shown when nothing is stored. */
  lastList?: Partial<BatchNo>[];
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsLoadingDetailsEditPage: EditParams;
  }
}

/**
 * Held in two places: `render` hides the button at ten layers, and `addLayer` refuses as well.
 * With nine layers a press still makes the tenth.
 */
const MOST_LAYERS = 10;

/**
 * Makes a whole layer of what may be only a part of one. A missing batch number or goods name
 * becomes '', so that the later `trim` has a string to work on.
 */
const newLayer = (place: number, {batchNo = '', goodsName = ''}: Partial<BatchNo> = {}): EOrderBatchNo => ({
  stackLayerNo: String(place),
  batchNo,
  goodsName,
});

/** Numbers the layers by their places. */
const reSortSeq = (layers: Partial<BatchNo>[]) => layers.map((layer, index) => newLayer(index + 1, layer));

/**
 * Keeps a number that is there and fills in only a missing one: two layers without numbers become
 * "1" and "2". A stored number stays as it came until a deletion numbers the whole list anew.
 */
const numbered = (layers: EOrderBatchNo[]) =>
  layers.map((layer, index) => (layer.stackLayerNo ? layer : newLayer(index + 1, layer)));

/** Has the driver say which batch lies on which layer of the truck. */
export class ShipmentsLoadingDetailsEditPage extends BaseCommPage<{layers?: EOrderBatchNo[]}> {
  params = this.getParams<EditParams>();
  /** None until the stored ones have been loaded: they must not be saved over. */
  state: {layers?: EOrderBatchNo[]} = {};

  componentDidMount() {
    super.componentDidMount();
    void this.queryOrderBatchNo();
  }

  /**
   * Runs on mounting, and again from either button while there are no layers. Stored layers win;
   * with none stored, `lastList` is numbered from 1; with neither, one empty layer is shown, so
   * there is a card to begin with.
   */
  async queryOrderBatchNo() {
    const {orderId = '', lastList} = this.params;
    const stored = await loadStored(this, new ReqQueryOrderBatchNo({orderId}), new RspQueryOrderBatchNo());
    // Layers may have come from another load while this one was waiting. Setting them again would
    // undo what the driver has changed since.
    if (!stored || this.state.layers) return;
    const layers = stored.rootArray.length ? numbered(stored.rootArray) : reSortSeq(lastList ?? []);
    this.setState({layers: layers.length ? layers : [newLayer(1)]});
  }

  addLayer = () => {
    const {layers = []} = this.state;
    const last = layers.at(-1);
    if (layers.length >= MOST_LAYERS) return this._showToast(`最多支持${MOST_LAYERS}层`);
    // Only the last layer has to be filled before another is added; gaps further down are left for
    // `confirm` to find.
    if (last && !last.batchNo.trim()) {
      return this._showMsgDialog(`请先选择第${last.stackLayerNo}层的批次号，再点新增`);
    }
    return this.setState({layers: [...layers, newLayer(layers.length + 1)]});
  };

  /**
   * Leaves no gap in the numbers: when index 1 of layers 1, 2, 3 goes, the third becomes 2.
   * `render` offers this from the second layer on, so one layer is always left.
   */
  deleteLayer(index: number) {
    this.setState(({layers = []}) => ({
      layers: reSortSeq(layers.filter((_layer, place) => place !== index)),
    }));
  }

  selectBatchNo(index: number) {
    const {orderId = ''} = this.params;
    const {layers = []} = this.state;
    // Called when the other page answers, so it works on the layers of that moment and not on
    // those read above. An answer without a batch number changes nothing. The goods name is
    // replaced together with the number, by '' if none came, or the name of the former batch would
    // stay.
    const take = ({batchNo, goodsName = ''}: Partial<BatchNo> = {}) => {
      if (!batchNo) return;
      this.setState(before => ({
        layers: before.layers?.map((layer, place) =>
          place === index ? {...layer, batchNo, goodsName} : layer,
        ),
      }));
    };
    const data = {orderId, currentBatchNo: layers[index].batchNo};
    openPage('ShipmentsLoadingSelectBatchNoPage', data, {callBack: take});
  }

  /**
   * Clears only what is on the screen. One empty layer does not pass `confirm`, so the stored
   * layers last until a filled list is saved.
   */
  clearAll = () => {
    if (this.state.layers) this.setState({layers: [newLayer(1)]});
    else void this.queryOrderBatchNo();
  };

  confirm = () => {
    const {layers} = this.state;
    if (!layers) return void this.queryOrderBatchNo();
    const numbers = layers.map(({batchNo}) => batchNo.trim());
    // `indexOf` gives -1 when every layer is filled, and `layers[-1]` is undefined, so the first
    // branch is skipped. The numbers were trimmed above: blanks alone count as empty, and "A1"
    // equals "A1 ". The set keeps a repeated number once, so two layers with "A1" give size 1
    // against length 2.
    const empty = layers[numbers.indexOf('')];
    if (empty) {
      this._showMsgDialog(`第${empty.stackLayerNo}层未填写，请确认是否需要填写，如不需要请删除。`);
    } else if (new Set(numbers).size < numbers.length) {
      this._showMsgDialog('每一层不能有相同的批次号');
    } else {
      void this.saveBatchNo(layers);
    }
  };

  async saveBatchNo(layers: EOrderBatchNo[]) {
    const {orderId = ''} = this.params;
    const batchItems = layers.map(({goodsName, batchNo, stackLayerNo}) => ({
      goodsName,
      batchNo,
      stackLayerNo,
    }));
    const done = await submit(this, `batch numbers ${orderId}`, new ReqSaveBatchNo({orderId, batchItems}), {
      refused: 'toast',
    });
    // After a failed save the page stays open with its layers, and the driver can press again. The
    // result is handed over only once the server has accepted the list.
    if (!done) return;
    this._showToast('保存成功');
    this._setResult(layers);
    leave(this);
  }

  render() {
    const {layers} = this.state;
    const action = layers ? 'change' : 'load';
    // Keys come from the batch numbers, as places shift when a layer is deleted.
    const keys = keysOf(layers ?? [], ({batchNo}) => batchNo);
    return (
      <PageFrame
        bottom={
          <ButtonRow
            actions={[
              {action, text: LanguageType.getTxt('清空'), outlined: true, onPress: this.clearAll},
              {action, text: LanguageType.getTxt('确定'), onPress: this.confirm},
            ]}
          />
        }
        page={this}
        title="装运明细和装车顺序"
      >
        <ScrollView contentContainerStyle={styles.layers}>
          {layers?.map((layer, index) => (
            <LayerCard
              key={keys[index]}
              action={
                index > 0 && (
                  <UITouchableOpacity onPress={() => this.deleteLayer(index)}>
                    <Text style={look.link}>删除</Text>
                  </UITouchableOpacity>
                )
              }
              choose={() => this.selectBatchNo(index)}
              layer={layer}
            />
          ))}
          {layers && layers.length < MOST_LAYERS && (
            <UIButton outlined style={styles.add} text="+ 新增" onPress={this.addLayer} />
          )}
        </ScrollView>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({layers: {paddingBottom: 20}, add: {margin: 10}});
