/*
 * Draws recommended orders in two card layouts and offers a warning dialog below them. A press on
 * a card in either layout hands its item through a ref to the one SourceOpener at the bottom, so
 * the cards need no opening logic of their own. The dialog is independent of that path: a flag
 * mounts it, and only its onClose clears the flag.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {mapList} from '../../../../../src/core/utils/objectMapper';
import {FlyingSingleDialog} from '../../../../../src/page/common/recommend/FlyingSingleDialog';
import {GoodSourceRecommendItemPriorView} from '../../../../../src/page/common/recommend/GoodSourceRecommendItemPriorView';
import {GoodSourceRecommendItemView} from '../../../../../src/page/common/recommend/GoodSourceRecommendItemView';
import {RspRecommendSourceItem} from '../../../../../src/page/common/recommend/RspRecommendSourceItem';
import {SourceOpener, type SourceOpenerHandle} from '../../../../../src/page/common/recommend/SourceOpener';
import {UIButton} from '../../../../../src/page/widget/UIButton';
import {recommendedSources} from '../../../../backEnd/replies/common/recommend';
import type {WidgetExample} from '../../WidgetExample';

/**
 * Mapped once when the module loads, so later renders hand the cards the same item objects.
 */
const sources = mapList(RspRecommendSourceItem, recommendedSources());

const Example = () => {
  // Null until SourceOpener mounts, hence the optional calls in the press handlers.
  const opener = useRef<SourceOpenerHandle>(null);
  const [warned, setWarned] = useState(false);
  // The two slices overlap: of five items, the first layout gets indexes 0 to 3 and the second 1
  // to 4. The repeated orderId keys don't clash, because React compares keys only within one
  // array.
  return (
    <View style={{paddingVertical: 8, gap: 8, backgroundColor: '#F6F6F6'}}>
      {sources.slice(0, 4).map(item => (
        <GoodSourceRecommendItemPriorView
          key={item.orderId}
          itemData={item}
          onPress={() => opener.current?.open(item)}
        />
      ))}
      {sources.slice(1).map(item => (
        <GoodSourceRecommendItemView
          key={item.orderId}
          itemData={item}
          onPress={() => opener.current?.open(item)}
        />
      ))}
      <UIButton text="FlyingSingleDialog" onPress={() => setWarned(true)} />
      {warned && (
        <FlyingSingleDialog
          needTimer
          tipMsg="您近期有3笔运单摘单后未按时装货。请确认能在货主约定的时间内到达装货地，再继续抢单；若再次未按时装货，平台将暂停您的接单权限7天。"
          onClose={() => setWarned(false)}
          onCustomServer={() => {}}
          onSubmit={() => {}}
        />
      )}
      <SourceOpener ref={opener} />
    </View>
  );
};

export const example: WidgetExample = {
  title: 'GoodSourceRecommendItemPriorView, GoodSourceRecommendItemView, FlyingSingleDialog',
  render: Example,
};
