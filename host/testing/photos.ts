import {host, press} from './openScreen';

/** Adds a photo from the album to the first group that is still empty, or to another one. */
export const takePhoto = async (place = 0) => {
  await press('添加图片', place);
  await host.surface('album').choose(1);
};

/** From now on it takes 5 seconds to upload one. */
export const uploadSlowly = () => {
  for (const name of ['upFile', 'upFileNew', 'upFileNewWithPath'] as const) {
    const upload = host.module[name] as (...file: unknown[]) => unknown;
    const slowly = async (...file: unknown[]) => {
      await new Promise(resolve => setTimeout(resolve, 5000));
      return upload(...file);
    };
    Object.assign(host.module, {[name]: slowly});
  }
};

/** How such a photo is sent. */
export const TAKEN = expect.objectContaining({picUrl: expect.stringContaining('IMG_20250612')});
