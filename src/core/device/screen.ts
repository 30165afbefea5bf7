import {Dimensions, StatusBar} from 'react-native';
import {initialWindowMetrics} from 'react-native-safe-area-context';

const {width, height} = Dimensions.get('window');

export const gScreen_width = width;
export const gScreen_height = height;
export const gScreen_statusBarHeight = StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0;

const DESIGN_WIDTH = 750;

/** Scales a size of the 750 wide design drawings to this screen. */
export const DP = (size: number) => (size * gScreen_width) / DESIGN_WIDTH;

/** The same for font sizes. */
export const SP = DP;
