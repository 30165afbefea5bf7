/**
 * What an image view needs to show a web address, a file, or a picture that the host app carries under a plain name.
 * Asset files of Android have a scheme of their own in React Native.
 */
export const pictureSource = (address: string) => ({
  uri: address.replace('file:///android_asset/', 'asset:/'),
});
