import {http} from './http';

/**
 * The address of one of the platform's web pages: `webPage('contract', 'driver?orderId=' + orderId)`. The time in it keeps
 * the host's web view from showing an old page.
 */
export const webPage = (
  app: string,
  route: string,
  base: string | undefined = http.webUrl(),
  time = Date.now(),
) => `${String(base ?? '').replace(/\/+$/, '')}/form_h5/${app}/index.html?_t=${time}#/${route}`;
