import {transport} from '../host/transport';
import {http, type ReplyEnvelope} from './http';
import {parseJson} from '../utils/largeIntegerJson';

type HttpMethod = 'GET' | 'POST';
export type Params = Record<string, unknown>;
export type Headers = Record<string, string | number>;

const JSON_TYPE = 'application/json;charset=utf-8';
const FORM_TYPE = 'application/x-www-form-urlencoded;charset=utf-8';

/** One exchange as it is handed to the host, which performs it. Used once. */
export class NativeHttpRequest {
  method: HttpMethod = 'POST';
  params?: Params;
  mediaType = JSON_TYPE;
  encryption = true;
  decheck = false;
  header?: Headers;
  url = http.url();
  handerParams?: (body: string) => string;

  constructor(readonly path: string) {}

  getPath() {
    return this.path;
  }

  /** Installs a transformer of the finished body, such as a cipher. */
  setHanderParams(transform: (body: string) => string) {
    this.handerParams = transform;
    return this;
  }

  setUrl(url?: string) {
    this.url = url || http.url();
    return this;
  }

  setMethod(method: HttpMethod = 'POST') {
    this.method = method;
    return this;
  }

  setMediaType(mediaType = JSON_TYPE) {
    this.mediaType = mediaType;
    return this;
  }

  setEncryption(encryption: boolean) {
    this.encryption = encryption;
    return this;
  }

  setHeader(header: Headers = {}) {
    this.header = header;
    return this;
  }

  putHeader(name: string, value: string | number) {
    this.header = {...this.header, [name]: value};
    return this;
  }

  setDeCheck(decheck: boolean) {
    this.decheck = decheck;
    return this;
  }

  setParams(params: Params = {}) {
    this.params = params;
    return this;
  }

  addParams(key: string, value: unknown) {
    this.params = {...this.params, [key]: value};
    return this;
  }

  async sendRequest(): Promise<ReplyEnvelope> {
    const isGet = this.method === 'GET';
    const body = isGet ? '' : this.body();
    // The transformer may add headers (a signature over the body), so it runs before they are read.
    const sentBody = this.handerParams ? this.handerParams(body) : body;
    const reply = await transport.httpReuest(
      isGet ? this.addressWithQuery() : this.url,
      isGet ? '' : this.path,
      this.method,
      sentBody,
      this.mediaType,
      this.header ?? {},
      this.encryption,
      this.decheck,
    );
    return parseJson(reply) as ReplyEnvelope;
  }

  /**
   * Sends the request, and answers by callbacks: `onBusy` follows the exchange, `onResult` gets the reply or {code: -1,
   * msg}.
   */
  sendRequest2(onResult: (reply: {code?: unknown; msg?: unknown}) => void, onBusy: (busy: boolean) => void) {
    const answer = (reply: {code?: unknown; msg?: unknown}) => {
      onBusy(false);
      onResult(reply);
    };
    onBusy(true);
    this.sendRequest().then(answer, failure => answer({code: -1, msg: failure}));
  }

  private body() {
    return this.mediaType === FORM_TYPE ? this.pairs() : JSON.stringify(this.params ?? null);
  }

  private addressWithQuery() {
    const address = this.url + this.path;
    const query = this.pairs();
    return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
  }

  private pairs() {
    return Object.entries(this.params ?? {})
      .map(([key, value]) => `${key}=${value}`)
      .join('&');
  }
}
