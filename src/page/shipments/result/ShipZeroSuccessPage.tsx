import {ScrollView, StyleSheet, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {mapTo} from '../../../core/utils/objectMapper';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {EShipmentsSuccess} from '../form/deliverRequests';
import {ValuableGoodsGuide} from './HighCargoMoneyFlagDilaog';
import {SharedOrders} from './SharedOrders';
import {FraudTips, Liability, StageBar} from './tips';

interface CarpoolOutcome {
  shipmentsSuccess?: object;
  endAddress?: string;
  highCargoMoneyFlag?: string;
  cargoMoney?: string;
}

/** Which of the orders that share a vehicle are on their way. */
export class ShipZeroSuccessPage extends BaseCommPage {
  params = this.getParams<CarpoolOutcome>();

  private readonly outcome = mapTo(EShipmentsSuccess, this.params.shipmentsSuccess ?? {});

  render() {
    const {successList, failList, totalWeightOfUnit1, totalWeightOfUnit2} = this.outcome;
    return (
      <PageFrame page={this} title={LanguageType.getTxt('确认发货')}>
        <ScrollView contentContainerStyle={styles.content}>
          <StageBar done="确认发货" />
          <View style={styles.card}>
            <Liability {...this.params} />
            <UIImage source="icon_success_title" style={styles.title} />
            <FraudTips endAddress={this.params.endAddress} />
            <UIImage source="order_success_icon" style={styles.picture} />
          </View>
          {successList && (
            <MarkedText
              markStyle={styles.action}
              style={styles.total}
              text={`成功发货*${successList.length}*单 *${totalWeightOfUnit1}*吨 *${totalWeightOfUnit2}*方`}
            />
          )}
          <SharedOrders
            failList={failList}
            stamps={{done: 'order_shipment_success', refused: 'order_shipment_fail'}}
            successList={successList}
          />
        </ScrollView>
        <ValuableGoodsGuide {...this.params} />
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  content: {paddingBottom: 20},
  card: {gap: 12, marginTop: 8, padding: 14, backgroundColor: colour.card},
  title: {alignSelf: 'center', width: 160, height: 30},
  picture: {alignSelf: 'center', width: 200, height: 150},
  total: {...look.text, marginTop: 12, textAlign: 'center'},
  action: {color: colour.action},
});
