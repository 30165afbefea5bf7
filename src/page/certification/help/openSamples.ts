/*
 * Opens the web page with sample photos, passing each entry of `vehicle` on as a query parameter.
 */
import {webPage} from '../../../core/http/webPage';
import {LanguageType} from '../../../core/language/LanguageType';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';

/** How the photos of such a vehicle may look. */
export const openSamples = (vehicle: Record<string, string>) => {
  const query = Object.entries(vehicle).map(([name, value]) => `${name}=${value}`);
  const language = LanguageType.getWebUl();
  // A language text must bring its own question mark, as only `&` follows it. Without one, {a:
  // '1', b: '2'} gives `sampleTemplate?a=1&b=2`.
  const uri = webPage('h5_mobile', `sampleTemplate${language ? `${language}&` : '?'}${query.join('&')}`);
  void RouterUtils.skipRouter(RouterUrl.WebViewPage, {uri});
};
