/*
 * Answers certificate operations by showing a titled screen or a phone number on the host; the
 * answer itself is null.
 */
import type {HostApp} from '../HostApp';
import {openScreens, type Extension} from './extension';

export const certificate = (host: HostApp): Extension => ({
  ...openScreens(host, {
    skipCarCertificateUpdate: '更新车辆证件',
    gotoTrailerVehicleActivity: '挂车证件',
    jumpToHome: '首页',
    openLogin: '登录',
  }),
  callPhone: () => {
    host.show({kind: 'phone', title: '400-088-5566'});
    return null;
  },
});
