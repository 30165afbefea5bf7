import {
  createContext,
  type EffectCallback,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useState,
} from 'react';
import {StyleSheet, View} from 'react-native';
import {http} from '../../../core/http/http';
import {OfferRow, type OfferRowProps} from '../../widget/form/OfferRow';
import {colour} from '../../widget/look';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';

/** Stands above the protections that are on offer. */
export const ProtectionBanner = () => (
  <UIImage resizeMode="cover" source={http.imagUrl(pictures.protectionBanner)} style={styles.banner} />
);

/** Counts a row of the card. Returns what ends it. */
const CardContext = createContext<EffectCallback>(() => {});

/** Protections under one banner. Each decides by itself whether it is on offer; without any the card takes no room. */
export const ProtectionCard = ({children}: {children: ReactNode}) => {
  const [count, setCount] = useState(0);
  const add = useCallback(() => {
    setCount(now => now + 1);
    return () => setCount(now => now - 1);
  }, []);
  return (
    <View style={count > 0 && styles.card}>
      {count > 0 && <ProtectionBanner />}
      <View style={styles.rows}>
        <CardContext value={add}>{children}</CardContext>
      </View>
    </View>
  );
};

/** A protection on offer, in a `ProtectionCard` or by itself. */
export const ProtectionRow = (props: OfferRowProps) => {
  const add = useContext(CardContext);
  useEffect(add, [add]);
  return <OfferRow {...props} />;
};

const styles = StyleSheet.create({
  banner: {width: '100%', height: 50, backgroundColor: colour.chosen},
  card: {marginVertical: 8},
  rows: {gap: 1},
});
