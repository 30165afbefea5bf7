/*
 * Answers questions of place from the host's own position and its table of places. Locating
 * replies through a callback, while choosing a place opens a map whose answers are the known
 * addresses.
 */
import type {ChosenAddress, ChosenPlace, HostCallback} from '../../src/core/host/OpenNativeModule';
import {places} from '../backEnd/story/places';
import type {HostApp} from '../HostApp';

const NO_FIX = 12;

export const location = (host: HostApp) => {
  const locate = (callback: HostCallback) => {
    // Both the switch and a position are needed. They are read at each call, so after openGPS sets
    // the switch the next attempt can succeed.
    if (host.gps && host.position) host.callBack(callback, 200, host.position);
    else host.callBack(callback, NO_FIX, {msg: '定位失败，请检查定位服务是否开启'});
  };

  return {
    loaction: locate,
    locationAndonLooper: locate,
    isOpenGPS: () => host.gps,
    openGPS: () =>
      host.show(
        {kind: 'screen', title: '系统设置：位置信息', answers: [{label: '开启', value: true}]},
        on => {
          if (on) host.gps = true;
        },
      ),

    // This reply has the code as a string and packs the coordinates into JSON text under e.a and
    // e.b; openMapLocationAction below gives a numeric code and flat fields. The two shapes are
    // not interchangeable.
    onOpenSelectAddress: () =>
      host.ask<ChosenAddress | undefined>({
        kind: 'map',
        title: '选择地点',
        answers: Object.values(places).map(({address, latitude, longitude}) => ({
          label: address,
          value: {code: '200', data: JSON.stringify({e: {a: latitude, b: longitude}, f: address})},
        })),
      }),
    openMapLocationAction: (place: string) =>
      host.ask<ChosenPlace | undefined>({
        kind: 'map',
        title: '选择地点',
        details: JSON.parse(place),
        answers: Object.values(places).map(({address, latitude, longitude}) => ({
          label: address,
          value: {code: 200, latitudeStr: latitude, longitudeStr: longitude, locationAddress: address},
        })),
      }),
    openOilMapDetailActivity: (coordinates: string) =>
      host.show({kind: 'map', title: '沿途油站', details: JSON.parse(coordinates)}),
  };
};
