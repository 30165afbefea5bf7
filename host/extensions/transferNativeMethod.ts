/*
 * Looks up a handler by extension and operation name, awaits it with the given parameters and
 * passes the result through host.answer. The table is built once per host, so handlers keep what
 * they close over from one call to the next.
 */
import type {HostApp} from '../HostApp';
import {cache} from './cache';
import {certificate} from './certificate';
import {common} from './common';
import type {Extension} from './extension';
import {face} from './face';
import {orderPick} from './orderPick';

/** Further operations, by the name of their extension. */
export const transferNativeMethod = (host: HostApp) => {
  const extensions: Record<string, Extension> = {
    CommonReactNativeExtension: common(host),
    OrderPickReactNativeExtension: orderPick(host),
    CertificateReactNativeExtension: certificate(host),
    CacheReactNativeExtension: cache(host),
    FaceInfoActionNativeExtension: face(),
    UITrackingPostAction: {onEvent: () => null},
  };
  return async (extension: string, name: string, params: Record<string, unknown> = {}) => {
    // An unknown extension and an unknown operation both come out as undefined here, so either one
    // rejects with the same message.
    const operation = extensions[extension]?.[name];
    if (!operation) throw new Error(`The host has no operation ${extension}.${name}`);
    return host.answer(await operation(params));
  };
};
