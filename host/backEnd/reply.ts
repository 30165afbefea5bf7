/** What the app sends along. */
// oxlint-disable-next-line typescript/no-explicit-any -- each path has its own fields, known to its reply alone
export type Inputs = Record<string, any>;

/** One HTTP exchange that the app asked the host for. */
export interface HostRequest {
  /** Without base url, leading slashes and query. */
  path: string;
  method: string;
  /** The inputs as the service reads them, decrypted; null when none were sent. */
  body: Inputs | null;
  headers: Record<string, unknown>;
  mediaType: string;
  encryption: boolean;
  decheck: boolean;
}

/** A failure of the gateway: the envelope itself says that the call was not handled. */
export class Failure {
  constructor(
    readonly code: string,
    readonly msg: string,
    readonly data?: unknown,
  ) {}
}

/**
 * The fields of `data`. It counts as a success ("0000") unless it names another `resultCode`.
 * A list is sent as the bare `data`, and 102506120831045001n as the bare number that real services send.
 */
export type ReplyData = Record<string, unknown> | unknown[] | Failure;

export type Reply = ReplyData | ((body: Inputs, request: HostRequest) => ReplyData | Promise<ReplyData>);

/** Service path to reply. */
export type Replies = Record<string, Reply>;

/** A business outcome other than success, for example refuse('1111', '该货源已被他人摘单'). */
export const refuse = (resultCode: string, resultMsg: string) => ({resultCode, resultMsg});

/** The page of a list that the app asks for by `nowPage` and `pageSize`. */
export const paged = (body: Inputs, all: unknown[], key: 'rootArray' | 'data' | 'list' = 'rootArray') => {
  const nowPage = Number(body.nowPage) || 1;
  const pageSize = Number(body.pageSize) || 10;
  return {
    nowPage,
    pageSize,
    totalSize: all.length,
    totalPage: Math.ceil(all.length / pageSize),
    [key]: all.slice((nowPage - 1) * pageSize, nowPage * pageSize),
  };
};
