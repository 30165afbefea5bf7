/*
 * Hands file work to the host in two ways: most operations call the bridge module directly, while
 * the upload into a folder and the size query go by name through `askCommon`. Answers are passed
 * on unread, so callers check the codes in them.
 */
import {gOpenNativeModule} from './gOpenNativeModule';
import type {HostCallback} from './OpenNativeModule';
import {askCommon} from './transport';

/** Uploads, downloads and local files. */
export const files = {
  // The bridge method takes exactly its listed arguments, so a caller that wants no answer still
  // sends an empty callback.
  upFile: (path: string, callback: HostCallback = () => {}) => gOpenNativeModule.upFile(path, callback),
  // Being `async`, it turns an error thrown by the bridge call itself into a rejected promise.
  upFileNew: async (path: string) => gOpenNativeModule.upFileNew(path),
  upFileNewWithPath: async (path: string) => gOpenNativeModule.upFileNewWithPath(path),
  /** `folder` is where the store keeps the file, such as "shoufahuozuozhengshipin/". */
  upFilExtensionNew: (file: string, folder: string, zip: boolean) =>
    askCommon<{code: string; sigleUrl: string; msg: string}>('upFilExtensionNew', {
      file,
      extension: folder,
      zip,
    }),
  upFileList: (paths: string[], callback: HostCallback = () => {}) =>
    gOpenNativeModule.upFileList(paths, callback),
  upFileListNew: (paths: string[], callback: HostCallback = () => {}) =>
    gOpenNativeModule.upFileListNew(paths, callback),
  downFile: (url: string, fileName: string, callback: HostCallback = () => {}) =>
    gOpenNativeModule.downFile(url, fileName, callback),
  /** In bytes. */
  getFileSize: (file: string) => askCommon<{size: number}>('getFileSize', {file}),
  getAppCachePath: () => gOpenNativeModule.getAppCachePath(),
};
