/*
 * Writes the release bundles of index.ts, one platform after the other.
 */
import {bundle} from './bundle.mjs';

for (const platform of ['android', 'ios']) {
  await bundle('index.ts', platform, `build/${platform}/index`);
}
