import {StyleSheet, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {onEvent} from '../../../core/tracking/Tracking';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {UIButton} from '../../widget/UIButton';
import {OrderPickNumberOfBearingBoxesView} from '../amount/OrderPickNumberOfBearingBoxesView';
import {OrderCysContainerPickingDto} from '../chain/OrderCysContainerPickingDto';
import {OrderPickOfferDriverView} from '../driver/OrderPickOfferDriverView';
import {PickForm} from '../form/PickForm';
import {PickFrame} from '../form/PickFrame';
import {OrderPickOfferBondMoneyView} from '../money/OrderPickOfferBondMoneyView';
import {PickFreightEstimateView} from '../money/PickFreightEstimateView';
import {CysElectSignContractView} from '../order/CysElectSignContractView';
import {PickAntiFraud} from '../order/openingNotices';
import {OrderGoodInfoView} from '../order/OrderGoodInfoView';
import {OrderPickOfferCarViewV1} from '../vehicle/OrderPickOfferCarViewV1';

const PAGE = 'OrderCysContainerPickingPage';

/** A logistics enterprise takes boxes of a container order. */
export class OrderCysContainerPickingPage extends BaseCommPage<{isUnderContract: boolean}> {
  state = {isUnderContract: false};

  private readonly form = new PickForm(this, {
    seed: {setId: undefined},
    usage: (action, {record: {orderId}}) => {
      const tableId = {back: 'pick_detail_back', pick: 'picking', service: '', premium: ''}[action];
      if (tableId) onEvent({pageId: PAGE, tableId, requestParam: {orderId}});
    },
    steps: OrderCysContainerPickingDto,
  });

  render() {
    return (
      <PickFrame
        foot={
          <View style={styles.bar}>
            <PickFreightEstimateView />
            <UIButton
              height={45}
              style={styles.button}
              text={LanguageType.getTxt('确认抢单')}
              onPress={() => void this.form.submit()}
            />
          </View>
        }
        form={this.form}
        opening={
          <>
            <CysElectSignContractView callback={() => this.setState({isUnderContract: true})} />
            {this.state.isUnderContract && <PickAntiFraud />}
          </>
        }
      >
        <OrderGoodInfoView />
        <OrderPickOfferDriverView />
        <OrderPickOfferCarViewV1 />
        <OrderPickNumberOfBearingBoxesView />
        <OrderPickOfferBondMoneyView />
      </PickFrame>
    );
  }
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14, backgroundColor: colour.card},
  button: {minWidth: 140},
});
