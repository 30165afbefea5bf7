import {View} from 'react-native';
import {gradient} from '../gradient';
import {UITitleWhiteView, type UITitleWhiteViewProps} from './UITitleWhiteView';

/** The title bar of the forms that a driver meets on his road: to take an order, to load and to unload. */
export const BlueTitle = (props: UITitleWhiteViewProps) => (
  <View style={ground}>
    <UITitleWhiteView {...props} />
  </View>
);

const ground = gradient(['#3B6FF0', '#5086FC']);
