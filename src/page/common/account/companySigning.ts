import {http} from '../../../core/http/http';

/** The web page on which a company signs a document. Undefined: the host is too old to have it. */
export const companySigning = (documentId: string, token = '') => {
  const base = http.webUrl3()?.replace(/\/+$/, '');
  const query = `type=1&documentId=${documentId}&originFrom=app_android&token=${token}`;
  return base && `${base}/AMS/mobile/customer/#/contractSign/confirmSign?${query}`;
};
