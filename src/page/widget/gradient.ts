import {Platform, type ViewStyle} from 'react-native';

/** The style of a ground that passes from one colour to the next, downwards unless told otherwise. */
export const gradient = (colors: string[], direction = 'to bottom'): ViewStyle => {
  const image = `linear-gradient(${direction}, ${colors.join(', ')})`;
  return Platform.OS === 'web'
    ? ({backgroundImage: image} as ViewStyle)
    : {experimental_backgroundImage: image};
};
