/*
 * Finds a driver for an order and hands him back to the page that asked. The text from the search
 * field goes into a paged request whose kind depends on the logged-in user, and the answers fill
 * the list. A tap is first checked against the order and the driver's plate by `isLetIn`. A driver
 * who passes goes to `callBack`, and then the page leaves; one who does not pass leaves the list
 * as it is, ready for another tap.
 */
import {StyleSheet, Text} from 'react-native';
import {TextUtils} from '../../../core/utils/TextUtils';
import {UserType} from '../../common/login/UserType';
import type {EDriverUser} from '../../common/pick/EDriverUser';
import {SearchedList} from '../../widget/list/SearchedList';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown, leave} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {isLetIn} from '../vehicle/franchisee';
import {ReqQueryBigCarrierDriver, ReqQueryBossCarrierDriver} from './driverRequests';

interface Params {
  orderId?: string;
  callBack?: (driver: EDriverUser) => void;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderDriverListPage: Params;
  }
}

/** The drivers to whom an order can be given. */
export class OrderDriverListPage extends BaseCommPage {
  private readonly params = this.getParams<Params>();
  /**
   * The driver of the latest tap, compared by identity once the check in `choose` has answered.
   */
  private tapped?: EDriverUser;

  private choose = async (driver: EDriverUser) => {
    this.tapped = driver;
    const {orderId, callBack} = this.params;
    const {driverId: driverUserId, plateNumber} = driver;
    // The tap has to be noted before this wait. Meanwhile the user may tap another driver or go
    // back, so an answer for driver A that comes after a tap on B must neither call back nor close
    // the page.
    const mayDrive = await isLetIn(this, {orderId, plateNumber, driverUserId});
    // Of several drivers the user means the one that he tapped last.
    if (!mayDrive || driver !== this.tapped || !isShown(this)) return;
    callBack?.(driver);
    leave(this);
  };

  /**
   * Empty texts are dropped before the "|" is set, so a driver without a mobile number shows his
   * plate alone.
   */
  private drawDriver = (driver: EDriverUser) => (
    <UITouchableOpacity style={[styles.row, look.line]} onPress={() => this.choose(driver)}>
      <Text numberOfLines={1} style={look.name}>
        {driver.getCarrierName()}
      </Text>
      <Text style={look.label}>
        {[driver.getCarrierMobile(), driver.plateNumber].filter(text => !TextUtils.isEmpty(text)).join('|')}
      </Text>
    </UITouchableOpacity>
  );

  /**
   * Gives the list a function from page number to request, so that further pages keep the same
   * search text. A user who is neither kind gets undefined.
   */
  private loadDrivers = (search?: string) => {
    if (UserType.isBoss()) {
      return (nowPage: number) => new ReqQueryBossCarrierDriver({nowPage, mobileOrDriverName: search});
    }
    // The enterprise request has one search field, so a typed name goes out as `driverMobile` too.
    return UserType.isCys()
      ? (nowPage: number) => new ReqQueryBigCarrierDriver({nowPage, driverMobile: search})
      : undefined;
  };

  render() {
    return (
      <PageFrame page={this} title="选择指定司机">
        <SearchedList clear placeholder="搜索姓名或者手机号">
          {search => <UIFlatListView load={this.loadDrivers(search)} renderItemView={this.drawDriver} />}
        </SearchedList>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 14,
    paddingVertical: 8,
    backgroundColor: colour.card,
  },
});
