import {PICTURES} from '../../backEnd/story/photos';
import {drawPicture} from './drawPicture';

/** The plain names under which the app has asked for pictures of the host so far. */
export const askedPictures = new Set<string>();

/**
 * Where the page has its picture for an address of the host app: a plain name, a file of the phone or of the host's
 * assets, or a picture on the stand-in's image host. What a picture shows follows from its file name.
 */
export const hostPictureUrl = (address: string) => {
  if (/^(data|blob):/.test(address)) return address;
  if (address.startsWith('http') && !address.startsWith(PICTURES)) return address;
  if (/^\w+$/.test(address)) askedPictures.add(address);
  const file = address.split(/[?#]/)[0].split('/').pop() ?? '';
  return drawPicture(file.replace(/\.\w+$/, ''));
};
