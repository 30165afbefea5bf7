import {isUnknownPicture} from '../../../src/core/host/hostPictures';
import {PICTURES} from '../../backEnd/story/photos';
import {drawPicture} from './drawPicture';
import {fluidSvg} from './svg';

/** The plain names under which the app has asked for pictures that the host does not carry. */
export const unknownPictures = new Set<string>();

/**
 * Where the page has its picture for an address of the host app: a plain name, a file of the phone or of the host's
 * assets, or a picture on the stand-in's image host. What a picture shows follows from its file name.
 */
export const hostPictureUrl = (address: string) => {
  if (/^(data|blob):/.test(address)) return address;
  if (address.startsWith('http') && !address.startsWith(PICTURES)) return address;
  if (isUnknownPicture(address)) {
    unknownPictures.add(address);
    return fluidSvg('');
  }
  const file = address.split(/[?#]/)[0].split('/').pop() ?? '';
  return drawPicture(file.replace(/\.\w+$/, ''));
};
