/*
 * Shows the full list of one station's charges for a single kind, twenty to a page. The page holds
 * no rows itself: it passes the ids and the kind that it was opened with to UIFlatListView, which
 * requests the rows and hands each to `renderCharge`. The kind also decides the title and whether
 * rows show their material details.
 */
import {View} from 'react-native';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {PageFrame} from '../../widget/page/PageFrame';
import {ChargeRow} from './ChargeRow';
import {type Charge, chargeListPath, SERVICE_FEES} from './stationRequests';

interface ChargeParams {
  expenseTypeQueryFlag?: string;
  serviceStationId?: string;
  channelDealersId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    CardholderMoreInfoPage: ChargeParams;
  }
}

/** All that a station charges for services, or for materials. */
export class CardholderMoreInfoPage extends BaseCommPage {
  /**
   * Must come before `isMaterial`, because class fields are initialised in the order in which they
   * are written.
   */
  params = this.getParams<ChargeParams>();
  /**
   * Whatever isn't SERVICE_FEES counts as material, a missing kind included.
   */
  isMaterial = this.params.expenseTypeQueryFlag !== SERVICE_FEES;

  /**
   * An arrow field, so `this` holds when the list calls it, and the list gets the same function at
   * each render.
   */
  renderCharge = (charge: Charge) => (
    <View style={CHARGE}>
      <ChargeRow charge={charge} isMaterial={this.isMaterial} />
    </View>
  );

  render() {
    const {channelDealersId, expenseTypeQueryFlag, serviceStationId} = this.params;
    return (
      <PageFrame page={this} title={this.isMaterial ? '材料费' : '服务费'}>
        <UIFlatListView
          autoRefresh
          pageSize={20}
          params={{channelDealersId, expenseTypeQueryFlag, serviceStationId}}
          path={chargeListPath}
          renderItemView={this.renderCharge}
        />
      </PageFrame>
    );
  }
}

const CHARGE = {backgroundColor: colour.card};
