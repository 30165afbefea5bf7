/*
 * Start data for the cargo source, sign-in and pick setting screens, with ids and dates drawn from
 * the back end's story where they have to match it.
 */
import {day} from '../../backEnd/story/dates';
import {users} from '../../backEnd/story/people';
import {sampleSource} from '../../backEnd/story/sources';
import type {ScreenSamples} from './ScreenSamples';

/**
 * Signing in and its success screen get the same record.
 */
const park = {orderId: '102506100914027', taskType: '1', openOrderSource: '16'};

/**
 * OrderExcessPassFile takes the bare order number as text, not a record. The date from day(4) is
 * set when the module loads.
 */
export const source: ScreenSamples = {
  SearchGoodSettings: {},
  SourceExclusivePage: {},
  ReturnTripPage: {},
  SourceReservationInfoPage: {data: {orderId: sampleSource('batch').orderId}},
  SourceReservationInfoSuccessPage: {data: {dateTime: `您已预约${day(4)}装货，请在开抢后及时抢单`}},
  SourceReservationInfoFailPage: {data: {msg: '该装货时间已被约满，请选择其他时间'}},
  SourceReservationInfoListPage: {},
  OrderExcessPassFile: {data: '102506100914027'},
  OrderSignInPickPage: {data: park},
  OrderSignSuccessPage: {data: park},
  PickSettingMainPage: {},
  PickSettingPage: {},
  PickSettingCopyPage: {
    data: {
      item: {
        settingId: '88017',
        state: '2',
        carrierUserType: '10',
        carrierUserId: users.boss.userId,
        orderId: sampleSource('batch').orderId,
      },
    },
  },
};
