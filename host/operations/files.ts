import type {HostCallback} from '../../src/core/host/OpenNativeModule';
import {PICTURES} from '../backEnd/story/photos';
import type {HostApp} from '../HostApp';

/** The address of an uploaded file. A picture from a person's own disk is its own address. */
const storedAt = (path: string) =>
  /^(data|blob):/.test(path) ? path : `${PICTURES}${path.split('/').pop()}`;

/** Uploads share the network's faults with the exchanges. */
export const upload = async (host: HostApp, path: string) => {
  const {network} = host.faults;
  await host.wait();
  if (network === 'rejects' || network === 'loses') throw new Error('timeout');
  return ['down', 'garbage', 'blank', 'refuses'].includes(network)
    ? {code: '500', url: '', msg: '上传失败，请检查网络后重试'}
    : {code: '200', url: storedAt(path), msg: ''};
};

const FAILED = -2;

export const files = (host: HostApp) => {
  /** An operation with a callback has no other way to tell of a failure. */
  const tryUpload = (path: string) =>
    upload(host, path).catch(({message}: Error) => ({code: '500', url: '', msg: message}));

  const uploadAll = async (paths: string[], callback: HostCallback) => {
    const stored = await Promise.all(paths.map(tryUpload));
    const failed = stored.find(({code}) => code !== '200');
    if (failed) host.callBack(callback, FAILED, {msg: failed.msg});
    else host.callBack(callback, 200, stored);
  };

  return {
    upFile: async (path: string, callback: HostCallback) => {
      const {code, url, msg} = await tryUpload(path);
      host.callBack(callback, code === '200' ? 200 : FAILED, {url, msg});
    },
    upFileNew: async (path: string) =>
      host.answer(JSON.stringify({...(await upload(host, path)), eTag: '9b2cf535f27731c974343645a3985328'})),
    upFileNewWithPath: async (path: string) => host.answer(JSON.stringify(await upload(host, path))),
    upFileList: uploadAll,
    upFileListNew: uploadAll,
    downFile: (_url: string, fileName: string, callback: HostCallback) => {
      host.callBack(callback, 200, `/storage/emulated/0/Download/${fileName}`);
    },
    getAppCachePath: () => '/data/user/0/com.kovo.driver/cache',
  };
};
