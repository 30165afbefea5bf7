import {Image, type ImageResizeMode, type ImageStyle, type StyleProp} from 'react-native';
import {ImageFormat} from './ImageFormat';
import {pictureAddresses, usePictureFallback} from './pictureFallback';
import {isServerPicture} from './serverPictures';

interface UIImageProps {
  /** A web address, a "file:" address, or one of `hostPictures`. */
  source?: string | null;
  /** Must give the size: a picture has none of its own before it has loaded. */
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  /**
   * Name of the host's picture that is shown when `source` doesn't load. By default it is one that stands for a photo, but
   * the icons and ornaments of `serverPictures` leave their place empty.
   */
  placeholder?: string;
  imageFormat?: ImageFormat;
  onLoad?: () => void;
  /** What the picture says, where no text beside it does. */
  accessibilityLabel?: string;
}

export const UIImage = ({
  source,
  style,
  resizeMode = 'contain',
  placeholder = isServerPicture(source) ? '' : 'base_selector_view_photo_2',
  imageFormat = ImageFormat.PNG,
  onLoad,
  accessibilityLabel,
}: UIImageProps) => {
  const addresses = pictureAddresses(source, placeholder, imageFormat);
  const picture = usePictureFallback(addresses.length ? [...addresses, placeholder] : addresses);
  return (
    <Image
      {...picture}
      accessibilityLabel={accessibilityLabel}
      resizeMode={resizeMode}
      style={style}
      onLoad={onLoad}
    />
  );
};
