/*
 * Takes orders through the stages of a fresh Story and checks the money, weights and lists that
 * result, then asks the whole BackEnd what a newcomer sees. A Story made without a user belongs to
 * the carrier, who has a past, so waybills and a balance are there from the start.
 */
import {BackEnd} from '../BackEnd';
import type {HostRequest, Inputs} from '../reply';
import {users} from './people';
import {Story} from './Story';

test('an order that was picked is a waybill, and goes its way to the payment', () => {
  const story = new Story();
  const [{orderId}] = story.sources;
  const {balance} = story.account;
  const deal = {vehicleId: '560017820355', platformDispatchMoney: '36', carrierPolicyFlag: '1'};
  expect(story.pick(orderId, deal)).toMatchObject({
    plateNumber: '豫N58206',
    driverName: '王建军',
    productType: 1,
  });
  // The first pick took the order out of the sources, and receiving needs a shipped waybill, so
  // both answer undefined and change nothing.
  expect(story.pick(orderId)).toBeUndefined();
  expect(story.receive(orderId)).toBeUndefined();
  story.ship(orderId, '31.2');
  // No weight is given on receipt, so the delivered 31.2 tons count. The pay is 31.2 × 128 =
  // 3993.6, less 36 for the platform.
  expect(story.receive(orderId)).toMatchObject({state: 'received', receiveWeight: '31.2'});
  story.pay(orderId);
  expect(story.waybills[0]).toMatchObject({orderId, state: 'paid'});
  // 31.2 tons at 128 yuan, less what the platform keeps.
  expect(story.account.balance).toBe(balance + 3957.6);
  expect(story.account.records[0]).toMatchObject({orderId, moneyStr: '3,957.60'});
});

// Of 4032 yuan, 1209.6 comes early and the remaining 2822.4 with the bill; the fee of 16.12 is
// taken once.
test('what was paid before the goods were unloaded is not paid again with the bill', () => {
  const story = new Story();
  const {orderId} = story.pick(story.sources[0].orderId)!;
  const {balance} = story.account;
  story.ship(orderId);
  story.prepay(orderId);
  expect(story.account.balance).toBeCloseTo(balance + 1209.6 - 16.12);
  story.receive(orderId);
  story.pay(orderId);
  expect(story.account.balance).toBeCloseTo(balance + 4032 - 16.12);
});

test('a batch order is picked in parts until nothing is left of it', () => {
  const story = new Story();
  const batch = story.sources.find(({kind}) => kind === 'batch')!;
  // The first part leaves 56 tons, the second exactly none, which removes the source. The waybill
  // count is part of each new number, so two picks within one millisecond still differ.
  const parts = [story.pick(batch.orderId, {heavy: '400'}), story.pick(batch.orderId, {heavy: '56'})];
  expect(parts.map(part => part!.weight)).toEqual(['400', '56']);
  expect(new Set(parts.map(part => part!.orderId)).size).toBe(2);
  expect(story.source(batch.orderId)).toBeUndefined();
});

test('an order that is not carried after all is no waybill any more, and its shipper is still known', () => {
  const story = new Story();
  const [{orderId, consignorCompany}] = story.waybills;
  story.cancel(orderId);
  expect(story.ship(orderId)).toBeUndefined();
  // An unknown number would get the latest order instead, so the number is compared as well as the
  // shipper.
  expect(story.order(orderId)).toMatchObject({orderId, consignorCompany});
});

test.each<[path: string, body?: Inputs]>([
  ['mms-app/member/queryMemberLicenseList'],
  ['mms-app/vehicle/queryMemberVehicleLicenseList'],
  ['oms-app/carrier/common/queryAutoDelistSettingList'],
  ['oms-app/carrier/reserve/queryCarrierReserveOrderList', {queryTabType: '1'}],
  ['oms-app/carrier/appealRecord/queryCarrierAppealRecordList'],
  ['mms-app/vehicle/crm/appointmentList', {state: 1}],
  ['wo-app/problemFeedback/queryProblemFeedbackPage', {problemTag: '1'}],
])('%s has nothing of others for a newcomer', async (path, body = {}) => {
  // Each call hands out a copy, so a reply that changes the user's own fields leaves the shared
  // users alone.
  const ask = (user: keyof typeof users) =>
    new BackEnd(() => ({...users[user]})).answer({path, body} as HostRequest);
  const empty = /"(rootArray|licenseList|vehicleList)":\[\]/;
  // The carrier must get a filled list first; otherwise an empty one for the newcomer would prove
  // nothing.
  expect(await ask('carrier')).not.toMatch(empty);
  expect(await ask('newBoss')).toMatch(empty);
});
