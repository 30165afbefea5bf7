import {host, press} from './openScreen';

/** Adds a photo from the album to the first group that is still empty, or to another one. */
export const takePhoto = async (place = 0) => {
  await press('添加图片', place);
  await host.surface('album').choose(1);
};

/** How such a photo is sent. */
export const TAKEN = expect.objectContaining({picUrl: expect.stringContaining('IMG_20250612')});
