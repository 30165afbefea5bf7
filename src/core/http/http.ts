import {gOpenNativeModule} from '../host/gOpenNativeModule';

/** A reply as the back end sends it. */
export interface ReplyEnvelope {
  code?: string | number;
  msg?: string;
  data?: unknown;
}

/** A code may arrive as a number: 0 then stands for "0000". */
const isCode = (value: unknown, code: string) =>
  typeof value === 'number' ? value === Number(code) : value === code;

/** The service handled the call; whether with success, its own result code tells. */
export const isHandled = (reply: ReplyEnvelope) => isCode(reply.code, '200');

const result = (reply: ReplyEnvelope) =>
  (reply.data ?? {}) as {resultCode?: string | number; resultMsg?: string};

/** The host's addresses and ciphers, and the three readings of a reply. */
export const http = {
  url: () => gOpenNativeModule.getUrl(),
  webUrl: () => gOpenNativeModule.getWebUrl?.(),
  webUrl2: () => gOpenNativeModule.getWebUrl2?.(),
  webUrl3: () => gOpenNativeModule.getWebUrl3?.(),
  ocrUrl: () => gOpenNativeModule.getOcrUrl?.(),

  /** The full address of a picture that the back end names. */
  imagUrl: (name?: string | null) => {
    const text = String(name ?? '');
    return text.includes('http') ? text : gOpenNativeModule.getImageUrl() + text;
  },

  checkcode: (text: string) => gOpenNativeModule.checkcode(text),
  decheckcode: (text: string) => gOpenNativeModule.decheckcode(text),
  aesEncryptStringWithBase64: (text: string) => gOpenNativeModule.aesEncryptStringWithBase64(text),
  aesDecryptStringWithBase64: (text: string) => gOpenNativeModule.aesDecryptStringWithBase64(text),

  success: (reply: ReplyEnvelope) => isHandled(reply) && isCode(result(reply).resultCode, '0000'),
  msg: (reply: ReplyEnvelope) => (isHandled(reply) ? result(reply).resultMsg : reply.msg),
  code: (reply: ReplyEnvelope) => (isHandled(reply) ? result(reply).resultCode : reply.code),
};
