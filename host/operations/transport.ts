import {plainPath} from '../backEnd/BackEnd';
import type {HostRequest} from '../backEnd/reply';
import {distort} from '../backEnd/distort';
import {PICTURES} from '../backEnd/story/photos';
import type {HostApp} from '../HostApp';

/** What the back end says when it refuses a call. */
const REFUSAL = '系统未受理本次操作';

const SERVICES = 'https://gateway.carrier.example/';

export const transport = (host: HostApp) => ({
  getUrl: () => SERVICES,
  getWebUrl: () => host.platform.web,
  getWebUrl2: () => `${host.platform.web}m/`,
  getWebUrl3: () => `${host.platform.web}sign/`,
  getOcrUrl: () => `${SERVICES}ocr/`,
  getImageUrl: () => PICTURES,
  checkcode: (text: string) => text,
  decheckcode: (text: string) => text,
  // Plain Base64, so that a test can read what was sent.
  aesEncryptStringWithBase64: toBase64,
  aesDecryptStringWithBase64: fromBase64,
  // The signature holds the first 24 Base64 characters, which cover the first 18 bytes of the
  // body. Without a login, `udid` is an empty text.
  getEncryptHeader: (body: string) =>
    JSON.stringify({
      timestamp: String(Date.now()),
      nonceStr: 'k3J9xQ2mVt7Lw5Za',
      signature: `signed:${toBase64(body).slice(0, 24)}`,
      udid: host.login?.udid ?? '',
    }),

  httpReuest: async (
    url: string,
    path: string,
    method: 'GET' | 'POST',
    body: string,
    mediaType: string,
    headers: Record<string, string | number>,
    encryption: boolean,
    decheck: boolean,
  ) => {
    // An empty path adds no slash. From 'base' and 'b?x=1' come the address 'base/b' and the query
    // 'x=1'; without a question mark the query is undefined, and a GET then has null as its body.
    const [address, query] = `${url}${path && '/'}${path}`.split('?');
    const text = method === 'GET' ? query : body;
    const pairs = method === 'GET' || mediaType.startsWith('application/x-www-form-urlencoded');
    const request: HostRequest = {
      path: plainPath(address.replace(/^https?:\/\/[^/]+/, '')),
      method,
      body: readBody(headers?.whiteboxFlag ? fromBase64(text) : text, pairs),
      headers: {...headers},
      mediaType,
      encryption,
      decheck,
    };
    // Recorded before the wait, so that a request which fails later is on record too.
    host.requests = [...host.requests, request];
    host.changed();
    // The faults at the moment of sending count for this exchange: the next one may fare differently.
    const {network} = host.faults;
    await host.wait();
    // Both 'rejects' and 'loses' end in a timeout for the app, but with 'loses' the back end has
    // handled the request first, so what it changed stays changed.
    switch (network) {
      case 'up':
        return host.backEnd.answer(request);
      case 'numbers':
      case 'nulls':
      case 'shapes':
        return distort(await host.backEnd.answer(request), network);
      case 'down':
        return JSON.stringify({code: '-1', msg: '网络连接失败，请检查网络后重试'});
      case 'empty':
        return JSON.stringify({code: '200', msg: '', data: {resultCode: '0000', resultMsg: ''}});
      case 'garbage':
        return '<html><body>502 Bad Gateway</body></html>';
      case 'blank':
        return '';
      case 'refuses':
        return JSON.stringify({code: '200', msg: '', data: {resultCode: '5001', resultMsg: REFUSAL}});
      case 'rejects':
        throw new Error('timeout');
      case 'loses':
        await host.backEnd.answer(request);
        throw new Error('timeout');
    }
  },

  onCheckVersion: () => {},
  postException: (text: string) => {
    host.reports = [...host.reports, text];
    host.changed();
  },
});

const readBody = (text: string | null | undefined, pairs: boolean): HostRequest['body'] => {
  if (!text) return null;
  if (!pairs) return JSON.parse(text);
  // Splits at the first equals sign alone: 'a=b=c' gives 'a', 'b=c' and an empty rest, which the
  // slice drops. Of two pairs with the same name the later one wins.
  return Object.fromEntries(text.split('&').map(pair => pair.split(/=(.*)/s).slice(0, 2)));
};

/**
 * Goes by way of UTF-8 bytes, since `btoa` throws on characters above 255, such as Chinese ones.
 */
const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));
const fromBase64 = (text: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(text), letter => letter.charCodeAt(0)));
