/*
 * Draws the money corner of an order card from the record alone, without any state of its own. An
 * order that takes offers gets an invitation to bid, or a note that this is over, and no amount.
 * For other orders the kind of price closes the block, after the amount if there is one to show.
 */
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {TextUtils} from '../../../core/utils/TextUtils';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {isOn, type RspRecommendSourceItem} from './RspRecommendSourceItem';
import {colour, look} from '../../widget/look';

/** What the order pays, or how far its offers are. */
export const SourcePrice = ({itemData}: {itemData: RspRecommendSourceItem}) => {
  const {price, priceIncreaseFlag, passValidity, freightType} = itemData;
  // The amount needs both isPick() and a price that isn't empty; without them the kind of price
  // stands alone. A missing freightType reads 单价, since only "0" gives 包车价.
  return (
    <View style={styles.block}>
      {isOn(priceIncreaseFlag) && (
        <UIImage
          accessibilityLabel="已涨价"
          source={http.imagUrl(pictures.priceRaised)}
          style={styles.raised}
        />
      )}
      {itemData.isOffer() ? (
        <Text style={styles.offer}>{passValidity ? '已结束' : '去报价'}</Text>
      ) : (
        <>
          {itemData.isPick() && TextUtils.isNoEmpty(price) && (
            <Text style={styles.unit}>
              <Text style={styles.price}>{price}</Text>元
            </Text>
          )}
          <Text style={look.hint}>{TextUtils.equals(freightType, '0') ? '包车价' : '单价'}</Text>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: {alignItems: 'flex-end'},
  raised: {width: 59, height: 24},
  offer: {fontSize: 13, color: colour.label},
  price: {fontSize: 15, fontWeight: 'bold', color: '#FF2121'},
  unit: {fontSize: 12, color: colour.text},
});
