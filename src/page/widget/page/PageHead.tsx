import {View, type ViewProps} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

/**
 * The head of a screen, whose content begins below the phone's status bar. How high that is the window tells, and not
 * `StatusBar.currentHeight`: a host may load the script before it has a window, or end it below the bar.
 */
export const PageHead = ({style, ...view}: ViewProps) => {
  const {top} = useSafeAreaInsets();
  return <View style={[{paddingTop: top}, style]} {...view} />;
};
