/*
 * Shows the outcome of shipping several orders in one vehicle. The raw result from the page's
 * parameters is mapped to a typed outcome, which fills the list of orders at the bottom. If at
 * least one order went through, the stage bar, the liability and fraud notes and the guide to
 * valuable goods appear too.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {mapTo} from '../../../core/utils/objectMapper';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {EShipmentsSuccess} from '../form/deliverRequests';
import {isAllRefused} from '../form/sharedOutcome';
import {ValuableGoodsGuide} from './HighCargoMoneyFlagDilaog';
import {SharedOrders} from './SharedOrders';
import {FraudTips, Liability, StageBar} from './tips';

interface CarpoolOutcome {
  /**
   * The untyped result; render turns it into an EShipmentsSuccess before anything reads its
   * fields.
   */
  shipmentsSuccess?: object;
  endAddress?: string;
  highCargoMoneyFlag?: string;
  cargoMoney?: string;
}

/**
 * Adds this page's parameters to the shared map of screens by declaration merging. It affects type
 * checking only and has no effect at run time.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipZeroSuccessPage: CarpoolOutcome;
  }
}

/** Which of the orders that share a vehicle are on their way. */
export class ShipZeroSuccessPage extends BaseCommPage {
  params = this.getParams<CarpoolOutcome>();

  render() {
    // A missing result is mapped from an empty object, so the code below has an outcome to work
    // with in either case.
    const outcome = mapTo(EShipmentsSuccess, this.params.shipmentsSuccess ?? {});
    // One flag governs both the success block and the guide, so they can't disagree.
    const isShipped = !isAllRefused(outcome);
    // In SharedOrders the deed stands after the spread, so a field of that name in the outcome
    // could not replace it. The guide sits outside the scroll view because it is an overlay, not
    // part of the content.
    return (
      <PageFrame page={this} title={LanguageType.getTxt('确认发货')}>
        <ScrollView contentContainerStyle={styles.content}>
          {isShipped && (
            <>
              <StageBar done="确认发货" />
              <View style={styles.card}>
                <Liability {...this.params} />
                <UIImage source="icon_success_title" style={styles.title} />
                <FraudTips endAddress={this.params.endAddress} />
                <UIImage source="order_success_icon" style={styles.picture} />
              </View>
            </>
          )}
          <SharedOrders {...outcome} deed="发货" />
        </ScrollView>
        {isShipped && <ValuableGoodsGuide {...this.params} />}
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  content: {paddingBottom: 20},
  card: {gap: 12, marginTop: 8, padding: 14, backgroundColor: colour.card},
  title: {alignSelf: 'center', width: 160, height: 30},
  picture: {alignSelf: 'center', width: 200, height: 150},
});
