import {StyleSheet, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {openPage} from '../../../core/openPage';
import {TextUtils} from '../../../core/utils/TextUtils';
import {BaseCommPage} from '../../widget/BaseCommPage';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {UIButton} from '../../widget/UIButton';
import {UIImage} from '../../widget/UIImage';
import {PageFrame} from '../../widget/PageFrame';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {claimStates, REJECTED} from './claimStates';
import {FeeCard} from './FeeCard';
import {claimListPath, type FeeClaim} from './stevedoreRequests';

/** The loading and unloading fees that the driver has claimed. */
export class StevedoreListPage extends BaseCommPage {
  render() {
    return (
      <PageFrame clickRight={() => openForm({type: '2'})} page={this} rightText="添加" title="装卸费管理">
        <UIFlatListView autoRefresh path={claimListPath} renderItemView={renderClaim} />
      </PageFrame>
    );
  }
}

const openForm = (data: {type: string; detailId?: string}) => openPage('StevedoreAddEditPage', data);

const renderClaim = ({
  detailId,
  orderId,
  state = '',
  LTLOrderFlag,
  plateNumber,
  money,
  createdTime,
}: FeeClaim) => {
  const open = () => openPage('StevedoreDetailPage', {detailId});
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
        status={claimStates[state]}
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
  badge: {width: 34, height: 18},
  actions: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 6,
  },
});
