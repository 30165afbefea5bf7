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
) => `${pagesUnder(base)}/${app}/index.html?_t=${time}#/${route}`;

/** The address of one of the platform's documents, such as "privacy.html". */
export const documentPage = (name: string, base = http.webUrl()) => `${pagesUnder(base)}/documents/${name}`;

/** A web address up to its path, as a page names its origin: without the default port. */
export const siteOf = (address?: string) =>
  /^https?:\/\/[^/?#]+/i
    .exec(address ?? '')?.[0]
    .toLowerCase()
    .replace(/^(https:.*):443$|^(http:.*):80$/, '$1$2');

/** Whether a page is one of the platform's own: a link may have led the user on to another site. */
export const isPlatformPage = (address: string) => {
  const site = siteOf(address);
  return site !== undefined && [http.webUrl(), http.webUrl2(), http.webUrl3()].map(siteOf).includes(site);
};

const pagesUnder = (base: string | undefined) => `${String(base ?? '').replace(/\/+$/, '')}/form_h5`;
