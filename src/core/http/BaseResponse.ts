import {http} from './http';

/** What a request answers. A business failure is such a reply too, with its code and message. */
export class BaseResponse<T = Record<string, unknown>> {
  code?: string | number;
  msg?: string;
  /** The reply record; after a failure, whatever the back end sent with it. */
  data?: T;
  /** The rows, when the reply's data is a list. */
  dataArray?: T[];
  /** Said after the message: what to do before trying again. */
  advice?: string;

  isSuccess(): this is this & {data: T} {
    return http.success(this);
  }

  getMsg(): string | undefined {
    const message = http.msg(this);
    return this.advice ? [message, this.advice].filter(Boolean).join('\n') : message;
  }

  getCode(): string | number | undefined {
    return http.code(this);
  }
}
