import {StyleSheet, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {RouterUrl} from '../../../core/RouterUrl';
import {RouterUtils} from '../../../core/RouterUtils';
import {TextUtils} from '../../../core/utils/TextUtils';
import {BaseCommPage} from '../../widget/BaseCommPage';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {UIButton} from '../../widget/UIButton';
import {UIImage} from '../../widget/UIImage';
import {UITitleView} from '../../widget/UITitleView';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {FeeCard} from './FeeCard';
import {claimListPath, type FeeClaim} from './stevedoreRequests';

const REJECTED = '3';

const states: Record<string, {text: string; color: string}> = {
  1: {text: '未审核', color: Constant.color_fb6b40},
  2: {text: '审核通过', color: Constant.color_5086fc},
  [REJECTED]: {text: '已驳回', color: Constant.color_ff451c},
};

/** The loading and unloading fees that the driver has claimed. */
export class StevedoreListPage extends BaseCommPage {
  render() {
    return (
      <View style={styles.page}>
        <UITitleView clickRight={() => openForm({type: '2'})} rightText="添加" title="装卸费管理" />
        <UIFlatListView autoRefresh path={claimListPath} renderItemView={renderClaim} />
      </View>
    );
  }
}

const openForm = (data: {type: string; detailId?: string}) =>
  RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'StevedoreAddEditPage', data});

const renderClaim = ({
  detailId,
  orderId,
  state = '',
  LTLOrderFlag,
  plateNumber,
  money,
  createdTime,
}: FeeClaim) => {
  const open = () =>
    RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'StevedoreDetailPage', data: {detailId}});
  return (
    <UITouchableOpacity activeOpacity={0.8} onPress={open}>
      <FeeCard
        badge={TextUtils.equals(LTLOrderFlag, 1) && <UIImage source="icon_lindan" style={styles.badge} />}
        orderId={orderId}
        rows={[
          {label: '车牌号：', value1: plateNumber},
          {label: '装卸费金额：', value1: money},
          {label: '提交时间：', value1: createdTime},
        ]}
        status={states[state]}
      >
        <View style={styles.actions}>
          {TextUtils.equals(state, REJECTED) && (
            <UIButton
              backgroundColor={Constant.color_white}
              height={38}
              text="修改"
              textColor={Constant.color_5086fc}
              width={90}
              onPress={() => openForm({type: '3', detailId})}
            />
          )}
          <UIButton height={38} text="查看详情" width={90} onPress={open} />
        </View>
      </FeeCard>
    </UITouchableOpacity>
  );
};

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Constant.color_eff0f3},
  badge: {width: 34, height: 18},
  actions: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 6,
  },
});
