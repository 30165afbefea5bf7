import {Dimensions} from 'react-native';

const {width, height} = Dimensions.get('window');

export const gScreen_width = width;
export const gScreen_height = height;

const DESIGN_WIDTH = 750;

/** Scales a size of the 750 wide design drawings to this screen. */
export const DP = (size: number) => (size * gScreen_width) / DESIGN_WIDTH;

/** Scales a font size of the design drawings to this screen. */
export const SP = DP;
