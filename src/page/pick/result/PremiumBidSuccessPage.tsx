/*
 * Confirms that a higher price was sent in and lets the user go back or look at his bids. When
 * expireTime is given, the help text starts with how long the price holds; without it that clause
 * is dropped and only the hint where to look remains.
 */
import {Method} from '../../../core/Method';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {openPremiumBids} from '../../common/waybill/openWaybills';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {ResultScreen} from '../../widget/page/ResultScreen';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    PremiumBidSuccessPage: {expireTime?: string};
  }
}

/** The shipper has the user's higher price, and decides. */
export class PremiumBidSuccessPage extends BaseCommPage {
  /**
   * Opens the list of bids and then finishes this page.
   */
  private showBids = () => {
    openPremiumBids();
    Method.finish();
  };

  render() {
    const {expireTime} = this.getParams<ScreenData['PremiumBidSuccessPage']>();
    return (
      <ResultScreen
        buttons={[
          {text: '返回', outlined: true, onPress: Method.finish},
          {text: '查看我的加价', onPress: this.showBids},
        ]}
        headline="本单已成功申请加价!"
        help={`${expireTime ? `在${expireTime}前您的加价有效，` : ''}您可以进入运单--我的加价中查询`}
        page={this}
        title="加价成功"
      />
    );
  }
}
