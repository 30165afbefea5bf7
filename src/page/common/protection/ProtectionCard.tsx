import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {http} from '../../../core/http/http';
import {colour} from '../../widget/look';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';

/** Stands above the protections that are on offer. */
export const ProtectionBanner = () => (
  <UIImage resizeMode="cover" source={http.imagUrl(pictures.protectionBanner)} style={styles.banner} />
);

/** Protections under one banner. Each decides by itself whether it is on offer; without any the card takes no room. */
export const ProtectionCard = ({children}: {children: ReactNode}) => {
  const [isFilled, setFilled] = useState(false);
  return (
    <View style={isFilled && styles.card}>
      {isFilled && <ProtectionBanner />}
      <View style={styles.rows} onLayout={({nativeEvent}) => setFilled(nativeEvent.layout.height > 0)}>
        {children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {width: '100%', height: 50, backgroundColor: colour.chosen},
  card: {marginVertical: 8},
  rows: {gap: 1},
});
