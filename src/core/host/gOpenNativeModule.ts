/*
 * Looks up the host's bridge module once, at load; its type is not checked at run time.
 */
import {NativeModules} from 'react-native';
import type {OpenNativeModule} from './OpenNativeModule';

export const gOpenNativeModule: OpenNativeModule = NativeModules.OpenNativeModule;
