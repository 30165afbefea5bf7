/*
 * Lists waybills page by page and opens the fitting page for each: the stored rating if there is
 * one, the rating form if not. The same list serves the tabs and the search, which differ only in
 * the props that go into the request. It loads again on the refresh event that a saved rating
 * fires.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../../core/Constant';
import {openPage} from '../../../../core/navigation/openPage';
import {onEvent} from '../../../../core/tracking/Tracking';
import {Card, CardActions, CardHead} from '../../../widget/Card';
import {UIFlatListView} from '../../../widget/list/UIFlatListView';
import {look} from '../../../widget/look';
import {UIImage} from '../../../widget/picture/UIImage';
import {RouteLine} from '../../../widget/RouteLine';
import {type EvaluationBean, ReqEvaluationList} from './waybillRatingRequests';

interface EvaluatePageViewProps {
  /** "0": what is still to be rated, "1": what is rated, "": both. */
  isEvaluation: string;
  /** Searches the cargo and the places. */
  remark?: string;
  /** False: loads nothing before the user pulls the list down. */
  autoRefresh?: boolean;
  /** The waybills load, at first or anew. */
  onLoad?: () => void;
}

/** Waybills with the way to their ratings. */
export const EvaluatePageView = ({isEvaluation, remark, autoRefresh, onLoad}: EvaluatePageViewProps) => (
  <UIFlatListView
    autoRefresh={autoRefresh}
    load={nowPage => new ReqEvaluationList({nowPage, isEvaluation, remark})}
    reloadOn={Constant.event_evaluate_refresh}
    renderItemView={renderWaybill}
    onLoad={onLoad}
  />
);

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const renderWaybill = (waybill: EvaluationBean) => <EvaluatePageItemView item={waybill} />;

const EvaluatePageItemView = ({item}: {item: EvaluationBean}) => {
  const {orderId, despatchCity, deliverCity, plateNumbers, allCargoName, goodsSource} = item;
  // Any value other than empty or "0" counts as rated. The waybill's own mark decides, not
  // `isEvaluation`, because a search with an empty `isEvaluation` mixes both kinds. The page to
  // open, the button's text and the tracked name all hang on it.
  const isRated = !['', '0'].includes(item.carrierHaveEvaluate);
  const open = () => {
    openPage(isRated ? 'EvaluateDetailPage' : 'EvaluatePage', {orderId});
    onEvent({
      event: 'click',
      pageId: 'pjgl',
      tableId: isRated ? 'pjgl_ckpj' : 'pjgl_pj',
      requestParam: {orderid: orderId},
    });
  };
  // Without plate numbers the cargo stands alone, with no slash before it.
  return (
    <Card>
      <CardHead
        badge={goodsSource === '2' && <UIImage source="icon_lindan" style={styles.badge} />}
        title={`运单号：${orderId}`}
      />
      <View style={styles.facts}>
        <RouteLine end={deliverCity} start={despatchCity} />
        <Text style={look.label}>{plateNumbers ? `${plateNumbers}/${allCargoName}` : allCargoName}</Text>
      </View>
      <CardActions actions={[{text: isRated ? '查看评价' : '评价', onPress: open}]} />
    </Card>
  );
};

const styles = StyleSheet.create({
  badge: {width: 34, height: 18},
  facts: {gap: 6, paddingHorizontal: 14, paddingTop: 10},
});
