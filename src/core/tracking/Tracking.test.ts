/*
 * Checks the usage records that page and element events hand to the host, with the native module
 * mocked and the clock under the tests' control. A case sends events and reads back the third
 * argument of the mocked call. Order matters: showing a page stores its parameters and enter time,
 * later events read them, and leaving with a duration clears them.
 */
import {gOpenNativeModule} from '../host/gOpenNativeModule';
import {PageParamStore} from './PageParamStore';
import {onEvent, onPageEvent} from './Tracking';

jest.mock('../host/gOpenNativeModule', () => ({gOpenNativeModule: {transferNativeMethod: jest.fn()}}));

const transferNativeMethod = jest.mocked(gOpenNativeModule.transferNativeMethod);
const lastRecord = () => transferNativeMethod.mock.lastCall?.[2];

beforeEach(() => {
  // Month 4 is May. The date is built from local parts, so the formatted times hold in whatever
  // time zone the tests run.
  jest.useFakeTimers({now: new Date(2024, 4, 6, 14, 7, 8)});
  transferNativeMethod.mockReset().mockResolvedValue(undefined);
  // The store is module state and would carry pages from one test into the next.
  PageParamStore.clearAll();
});
afterEach(() => jest.useRealTimers());

it('carries what the page told at its start through all its records', () => {
  onPageEvent({pageId: 'yfsq', requestParam: {orderid: '1'}}, true, 0);
  expect(transferNativeMethod).toHaveBeenLastCalledWith('UITrackingPostAction', 'onEvent', {
    pageId: 'yfsq',
    tableId: 'yfsq',
    event: 'view',
    setupTime: '2024-05-06 14:07:08',
    requestParam: {orderid: '1'},
  });

  jest.advanceTimersByTime(2500);
  // The empty event falls back to 'click'. Its `viewsource` is merged into this record but not
  // stored, so the duration record below lacks it.
  onEvent({pageId: 'yfsq', tableId: 'yfsq_yfsq', event: '', requestParam: {viewsource: '2'}});
  expect(lastRecord()).toEqual({
    pageId: 'yfsq',
    tableId: 'yfsq_yfsq',
    event: 'click',
    requestParam: {orderid: '1', viewsource: '2'},
  });

  onPageEvent({pageId: 'yfsq'}, true, 1);
  expect(lastRecord()).toEqual({
    pageId: 'yfsq',
    tableId: 'yfsq',
    event: 'duration',
    eventDuration: '2500',
    setupTime: '2024-05-06 14:07:08',
    requestParam: {orderid: '1'},
  });

  // Leaving cleared the page, so this view enters it anew with no parameters, at 08 s + 2.5 s,
  // written as 14:07:10.
  onEvent({pageId: 'yfsq', event: 'view'});
  expect(lastRecord()).toMatchObject({setupTime: '2024-05-06 14:07:10', requestParam: {}});
});

it('keeps the name of an exposure, and nothing of an element in the page', () => {
  onEvent({pageId: 'wyzhy', tableId: 'wyzhy_ydkw', event: 'exposure', requestParam: {orderid: '1'}});
  onEvent({pageId: 'wyzhy', tableId: 'wyzhy_hyzx'});
  expect(transferNativeMethod.mock.calls.map(call => call[2])).toEqual([
    {pageId: 'wyzhy', tableId: 'wyzhy_ydkw', event: 'exposure', requestParam: {orderid: '1'}},
    {pageId: 'wyzhy', tableId: 'wyzhy_hyzx', event: 'click', requestParam: {}},
  ]);
});

it('tells of no time on a page that was never entered', () => {
  // `onPageEvent` stores the page before it measures, so the enter time is the present moment and
  // the difference 0.
  onPageEvent({pageId: 'qdjg'}, true, 1);
  expect(lastRecord()).toMatchObject({event: 'duration', eventDuration: '0'});
});

it('disturbs nobody when the host fails or lacks the operation', async () => {
  const unhandled = jest.fn();
  process.on('unhandledRejection', unhandled);
  transferNativeMethod.mockRejectedValueOnce(new Error('no answer'));
  onEvent({pageId: 'qdjg'});
  transferNativeMethod.mockImplementationOnce(() => {
    throw new TypeError('transferNativeMethod is not a function');
  });
  onEvent({pageId: 'qdjg'});

  // Node reports unhandled rejections after the microtasks have run, so the test must wait one
  // real turn of the event loop. The global `setImmediate` is faked here and would not fire by
  // itself.
  await new Promise(jest.requireActual<typeof import('node:timers')>('node:timers').setImmediate);
  process.off('unhandledRejection', unhandled);
  expect(unhandled).not.toHaveBeenCalled();
});
