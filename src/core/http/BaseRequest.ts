import {gLog} from '../gLog';
import {gVersion} from '../gVersion';
import {transport} from '../host/transport';
import {BaseResponse} from './BaseResponse';
import {http, isHandled} from './http';
import {NativeHttpRequest, type Headers, type Params} from './NativeHttpRequest';
import {mapList, mapTo, type Class} from '../utils/objectMapper';
import {PageList} from './PageList';

type Rows = Record<string, unknown>[];

/**
 * The sending operations of every request. Most requests are declared with `service` (service.ts);
 * a plain `BaseRequest` with `params` serves where a path or its inputs are known only at run time.
 */
export class BaseRequest<P extends object = Params> {
  params?: P;
  /** Asks the host to undo its check code on the reply. */
  deCheckCode?: boolean;
  /** A base address other than the host's service address. */
  url?: string;
  /** Every exchange is encrypted by the host; false does not switch that off. */
  encryption?: boolean;
  header?: Headers;
  mediaType?: string;

  post<T extends object = Record<string, unknown>>(path: string, replyClass?: Class<T>) {
    return this.whenReady(path, () => this.send(new NativeHttpRequest(path), replyClass));
  }

  postList<T extends object>(path: string, itemClass?: Class<T>) {
    return this.whenReady(path, () => this.sendList(new NativeHttpRequest(path), itemClass));
  }

  get<T extends object = Record<string, unknown>>(path: string, replyClass?: Class<T>) {
    return this.whenReady(path, () => this.send(new NativeHttpRequest(path).setMethod('GET'), replyClass));
  }

  async getList<T extends object>(path: string, itemClass?: Class<T>) {
    if (!this.params) {
      gLog(missingParams(path));
      throw missingParams(path);
    }
    return this.sendList(new NativeHttpRequest(path).setMethod('GET'), itemClass);
  }

  /** The body travels as the host's AES and Base64 text. */
  postAesEncryptStringWithBase64<T extends object>(path: string, replyClass?: Class<T>) {
    return this.postEncrypted(path, replyClass);
  }

  /** The body travels as the host's AES and Base64 text, signed over what it was before. */
  postCashEncryptStringWithBase64<T extends object>(path: string, replyClass?: Class<T>) {
    return this.postEncrypted(path, replyClass, (exchange, body) => {
      const {timestamp, nonceStr, signature, udid} = transport.getEncryptHeader(body);
      exchange.putHeader('timestamp', timestamp).putHeader('nonceStr', nonceStr);
      exchange.putHeader('signature', signature).putHeader('udid', udid);
    });
  }

  async send<T extends object = Record<string, unknown>>(exchange: NativeHttpRequest, replyClass?: Class<T>) {
    const response = await this.perform<T>(exchange);
    if (isHandled(response)) {
      const data: unknown = response.data;
      if (Array.isArray(data)) {
        response.dataArray = replyClass ? mapList(replyClass, data) : data;
        delete response.data;
      } else if (replyClass) {
        response.data = mapTo(replyClass, data);
      }
      this.handleResponse(response);
    }
    return response;
  }

  async sendList<T extends object>(exchange: NativeHttpRequest, itemClass?: Class<T>) {
    const response = await this.perform<PageList<T>>(exchange);
    if (isHandled(response)) {
      response.data = toPage(response.data as Record<string, unknown> | undefined, itemClass);
      this.handleResponse(response);
    }
    return response;
  }

  /** Called with each reply that the service handled, once its data is mapped. */
  handleResponse(_response: BaseResponse<object>) {}

  private postEncrypted<T extends object>(
    path: string,
    replyClass?: Class<T>,
    sign?: (exchange: NativeHttpRequest, body: string) => void,
  ) {
    return this.whenReady(path, () => {
      const exchange = new NativeHttpRequest(path).putHeader('whiteboxFlag', '1');
      exchange.setHanderParams(body => {
        sign?.(exchange, body);
        return http.aesEncryptStringWithBase64(body);
      });
      return this.send(exchange, replyClass);
    });
  }

  private async perform<T>(exchange: NativeHttpRequest): Promise<BaseResponse<T>> {
    for (const [key, value] of Object.entries(this.params ?? {})) {
      exchange.addParams(key, value);
    }
    if (this.deCheckCode) exchange.setDeCheck(true);
    if (this.url) exchange.setUrl(this.url);
    if (this.encryption) exchange.setEncryption(true);
    if (this.mediaType) exchange.setMediaType(this.mediaType);
    if (this.header) exchange.setHeader(this.header);
    exchange.putHeader('reactNativeCode', gVersion.versionCode);

    const reply = await exchange.sendRequest();
    const response = new BaseResponse<T>();
    response.code = reply.code;
    response.msg = reply.msg;
    response.data = reply.data as T;
    return response;
  }

  /** Without parameters a request was built wrongly: it is reported and answers an empty, failed reply. */
  private async whenReady<T>(path: string, send: () => Promise<BaseResponse<T>>) {
    if (!this.params) {
      gLog(missingParams(path));
      return new BaseResponse<T>();
    }
    return send();
  }
}

const missingParams = (path: string) => `接口${path}参数未定义，请定义参数`;

function toPage<T extends object>(data: Record<string, unknown> | undefined, itemClass?: Class<T>) {
  if (!data) {
    throw new Error('A paged reply came without data');
  }
  const rows = (...sources: unknown[]) => {
    const source = sources.find(list => Array.isArray(list) && list.length > 0) as Rows | undefined;
    return source && (itemClass ? mapList(itemClass, source) : (source as T[]));
  };
  return Object.assign(new PageList<T>(), {
    nowPage: data.nowPage ?? 0,
    pageSize: data.pageSize ?? 1,
    totalSize: data.totalSize ?? 0,
    totalPage: data.totalPage ?? 0,
    resultCode: data.resultCode,
    resultMsg: data.resultMsg,
    rootArray: rows(data.data, data.rootArray),
    list: rows(data.list),
  });
}
