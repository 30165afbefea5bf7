import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {pictures} from '../../widget/picture/serverPictures';
import {UIButton} from '../../widget/UIButton';
import {CARGO, FREIGHT, productNames} from '../claims';

interface ServiceRowProps {
  product: string;
  /** Who bought it: the code of a cargo protection, and the words of the service. */
  buyerType?: string;
  buyerTypeDesc?: string;
  /** Absent while no claim can be filed. */
  onApply?: () => void;
}

/** A protection that was bought with an order. */
export const ServiceRow = ({product, buyerType, buyerTypeDesc, onApply}: ServiceRowProps) => (
  <View style={styles.row}>
    <Text style={[look.text, styles.name]}>{productNames[product]}</Text>
    {product === CARGO && (
      <UIImage
        accessibilityLabel={buyerTypeDesc}
        source={http.imagUrl(buyerType === '1' ? pictures.protectionBuyer1 : pictures.protectionBuyer2)}
        style={styles.buyer}
      />
    )}
    {product === FREIGHT && <Text style={look.label}>{buyerTypeDesc}</Text>}
    {onApply && (
      <UIButton borderRadius={16} height={32} style={styles.apply} text="申请理赔" onPress={onApply} />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 6,
  },
  name: {fontWeight: '500', color: colour.text},
  buyer: {width: 77, height: 20},
  // On a narrow phone it stands below, and still at the right.
  apply: {minWidth: 76, marginLeft: 'auto'},
});
