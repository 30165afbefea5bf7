import type {ReactNode} from 'react';
import {
  ImageBackground,
  type ImageResizeMode,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import {ImageFormat} from './ImageFormat';
import {pictureAddresses, usePictureFallback} from './pictureFallback';
import {isServerPicture} from './serverPictures';

interface UIImageBackGroundProps {
  /** As in `UIImage`. */
  source?: string | null;
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageResizeMode;
  /** Name of the host's picture that is shown when a web address doesn't load. Those of `serverPictures` have none. */
  placeholder?: string;
  imageFormat?: ImageFormat;
  children?: ReactNode;
}

/** A picture with its children drawn over it. */
export const UIImageBackGround = ({
  source,
  style,
  resizeMode = 'contain',
  placeholder = isServerPicture(source) ? '' : 'icon_hyxsxxg_def',
  imageFormat = ImageFormat.PNG,
  children,
}: UIImageBackGroundProps) => {
  const picture = usePictureFallback(pictureAddresses(source, placeholder, imageFormat));
  return (
    <ImageBackground {...picture} resizeMode={resizeMode} style={[styles.frame, style]}>
      {children}
    </ImageBackground>
  );
};

const styles = StyleSheet.create({
  // Rounded corners of the frame round the picture too.
  frame: {overflow: 'hidden'},
});
