import {useState} from 'react';
import {pictureSource} from '../../../core/device/pictureSource';
import {ImageFormat} from './ImageFormat';

const assetFile = (name: string, format: ImageFormat) =>
  `file:///android_asset/images/${name}.${ImageFormat[format].toLowerCase()}`;

/**
 * Where a picture is looked for, in this order. `source` is a web address, a file of the phone, or the name
 * of a picture of the host app, which has some among its resources and some among its asset files.
 */
export const pictureAddresses = (
  source: string | null | undefined,
  placeholder: string,
  format: ImageFormat,
) => {
  // The source often comes from the back end as it is: one wrong field must not take the screen down.
  if (!source || typeof source !== 'string') return [];
  if (source.startsWith('http')) return placeholder ? [source, assetFile(placeholder, format)] : [source];
  if (source.startsWith('file:')) return [source];
  return [source, assetFile(source, format)];
};

/** What an image view needs to show the first of `addresses` that loads, and nothing when none does. */
export const usePictureFallback = (addresses: string[]) => {
  const source = addresses[0];
  const [current, setCurrent] = useState({source, failures: 0});
  if (current.source !== source) setCurrent({source, failures: 0});

  const address = addresses[current.failures];
  return {
    source: address ? pictureSource(address) : undefined,
    // Photos are far bigger than their place on the screen, and cheap phones run out of memory.
    resizeMethod: address?.startsWith('http') ? ('resize' as const) : ('auto' as const),
    onError: () => setCurrent({source, failures: current.failures + 1}),
  };
};
