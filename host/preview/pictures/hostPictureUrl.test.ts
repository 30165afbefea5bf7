/*
 * Checks that a carried name gives one drawing from a bare name, a file path or a stored photo's
 * address, that other addresses come back unchanged, and that an uncarried name gives an empty
 * picture.
 */
import {photo} from '../../backEnd/story/photos';
import {drawPicture} from './drawPicture';
import {hostPictureUrl} from './hostPictureUrl';
import {fluidSvg} from './svg';

describe('hostPictureUrl', () => {
  test.each([
    ['a plain name', 'base_back_black', 'file:///android_asset/images/base_back_black.png'],
    ['a photo of the album', 'truck', '/storage/emulated/0/DCIM/Camera/truck.jpg'],
    ['a stored photo', 'truck', photo('truck')],
  ])('draws the same picture for %s wherever it lies', (_, name, address) => {
    // Two equal results could both be wrong, so the form is checked as well.
    expect(hostPictureUrl(address)).toMatch(/^data:image\/svg/);
    expect(hostPictureUrl(address)).toBe(drawPicture(name));
  });

  test.each([
    'data:image/png;base64,iVBORw0KGgo=',
    'blob:http://localhost/1',
    'https://elsewhere.test/truck.jpg',
  ])('leaves %s as it is', address => expect(hostPictureUrl(address)).toBe(address));

  test('draws nothing for a name that the host does not carry, as a phone would', () =>
    expect(hostPictureUrl('icon_of_nobody')).toBe(fluidSvg('')));
});
