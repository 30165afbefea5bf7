import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {http} from '../../../core/http/http';
import {FormValue} from '../../widget/form/FormRow';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';

interface ChosenValueProps {
  /** Undefined: nothing is chosen yet. */
  name?: string;
  /** False: the row shows no arrow. */
  canChange?: boolean;
  /** Under contract to the platform. */
  isVip: boolean;
  /** Further tags. */
  children?: ReactNode;
}

/** The payee, the driver or the vehicle in its row. Tags that have no room beside the name stand below it. */
export const ChosenValue = ({name, canChange = true, isVip, children}: ChosenValueProps) => (
  <View style={styles.chosen}>
    {children}
    {isVip && <UIImage source={http.imagUrl(pictures.vipCapacity)} style={styles.vip} />}
    <View style={styles.name}>
      <FormValue icon={canChange ? undefined : null} value={name} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  chosen: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap-reverse',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  name: {flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
  vip: {width: 68, height: 17, marginRight: 6},
});
