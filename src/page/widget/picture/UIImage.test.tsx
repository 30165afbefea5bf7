/*
 * Checks which addresses `UIImage` and `UIImageBackGround` try, and in which order. The tests
 * render a component, fire the error event of its inner `Image`, and read the address that takes
 * the place of the failed one. Nothing is downloaded: the events alone move a picture from one
 * address to the next.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Image} from 'react-native';
import {ImageFormat} from './ImageFormat';
import {pictures} from './serverPictures';
import {UIImage} from './UIImage';
import {UIImageBackGround} from './UIImageBackGround';

const shown = () => screen.UNSAFE_getByType(Image).props.source?.uri;
const fail = () => fireEvent(screen.UNSAFE_getByType(Image), 'error');

/** What is shown at first and after each failure, until nothing is left. */
const attempts = () => {
  const addresses: string[] = [];
  // The limit of 9 ends the loop if a component never runs out of addresses. The comparison then
  // fails instead of the test hanging.
  while (shown() && addresses.length < 9) {
    addresses.push(shown());
    fail();
  }
  return addresses;
};

const asset = (file: string) => `asset:/images/${file}`;
const PHOTO = 'https://pictures.test/1.jpg';
const FILE = 'file:///cache/1.jpg';

// `UIImage` adds the bare name of its placeholder as a last attempt, but only if the source gave
// an address at all. So '' and a number, which the cast gets past the type check, show nothing,
// not even the placeholder. A "file:" address goes straight to that name, with no asset in
// between.
test.each([
  [PHOTO, [PHOTO, asset('base_selector_view_photo_2.webp'), 'base_selector_view_photo_2']],
  [FILE, [FILE, 'base_selector_view_photo_2']],
  ['truck', ['truck', asset('truck.webp'), 'base_selector_view_photo_2']],
  ['', []],
  [20250612 as never, []],
])('UIImage looks for %p in turn at %p', (source, addresses) => {
  render(<UIImage imageFormat={ImageFormat.WEBP} source={source} />);
  expect(attempts()).toEqual(addresses);
});

// No bare name is added at the end here, so a "file:" address has a single attempt. The assets end
// in .png because no `imageFormat` is given and PNG is the default.
test.each([
  [PHOTO, [PHOTO, asset('icon_hyxsxxg_def.png')]],
  [FILE, [FILE]],
  ['truck', ['truck', asset('truck.png')]],
])('UIImageBackGround looks for %p in turn at %p', (source, addresses) => {
  render(<UIImageBackGround source={source} />);
  expect(attempts()).toEqual(addresses);
});

// For a picture that `isServerPicture` knows, neither component falls back on its usual
// placeholder, so the list ends after the ornament itself.
test.each([UIImage, UIImageBackGround])('an ornament that does not load leaves its place empty', Picture => {
  const ornament = `https://pictures.test/${pictures.reasonHead}`;
  render(<Picture source={ornament} />);
  expect(attempts()).toEqual([ornament]);
});

test('a new source is tried afresh, also one that failed before', () => {
  const {rerender} = render(<UIImage source={PHOTO} />);
  fail();
  rerender(<UIImage source="truck" />);
  expect(shown()).toBe('truck');
  // The photo failed above, yet its own address comes first again: a failure isn't remembered once
  // the source has changed.
  rerender(<UIImage source={PHOTO} />);
  expect(shown()).toBe(PHOTO);
});
