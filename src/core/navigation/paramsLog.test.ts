/*
 * Checks both ways into the log: `loggedParams` leaves private fields out of a screen's
 * parameters, and `gLog` masks private values within any line. The private values are marks such
 * as B1, C1 and T-1, so that a leak is easy to find in the result.
 */
import {host} from '../../../host/testing/host';
import {gLog} from '../gLog';
import {loggedParams} from './paramsLog';

test.each([
  ['a record', {orderId: '1', bookNo: 'B1', bankInfo: {card: 'C1'}}],
  ['a list in a record', {orderId: '1', list: [{idCardNo: 'B1', passportAccount: 'C1'}]}],
  ['a JSON text in a record', {orderId: '1', data: '{"userRealName":"B1","item":{"no":"C1"}}'}],
  ['what shows a licence', {orderId: '1', urlList: ['B1'], record: {domesticRelationUrlList: ['C1']}}],
  ['a certificate', {orderId: '1', qualification: {qualificationLicName: 'B1', qualificatePicUrl: 'C1'}}],
  [
    'an order',
    {orderId: '1', pickData: '{"ownerName":"B1","driverUser":{"customerNm":"C1"}}', plateNumber: 'B1'},
  ],
  ['a page that proves who he is', {orderId: '1', uri: 'https://a.cn/?ticket=B1'}],
  ['a JSON text', '{"orderId":"1","token":"B1","code":"C1"}'],
])('what is private in %s stays out of the log', (_, params) => {
  const text = loggedParams(params);
  // Without this an empty text, which `loggedParams` gives on failure, would pass the next check.
  expect(text).toContain('"orderId":"1"');
  expect(text).not.toMatch(/B1|C1/);
});

// `JSON.stringify` throws on a circular record and on a BigInt, and gives undefined for undefined.
// All three must end as an empty text.
test('parameters that cannot be written down raise nothing', () => {
  const circular: {self?: object} = {};
  circular.self = circular;
  expect(loggedParams(circular)).toBe('');
  expect(loggedParams({count: 1n})).toBe('');
  expect(loggedParams(undefined)).toBe('');
});

// Here the value is masked and the rest of the line stays: the order number of 15 digits remains,
// while numbers of 11, 18 and 19 digits become `***`.
test.each([
  [
    'https://a.cn/?orderId=102506120831045&ssoTokenId=T-1#/x',
    'https://a.cn/?orderId=102506120831045&ssoTokenId=***#/x',
  ],
  ['{"raw":"{\\"carrierMobile\\":\\"T-1\\"}"}', '{"raw":"{\\"carrierMobile\\":\\"***\\"}"}'],
  ['{"carrierBossName":"T-1","name":"TypeError"}', '{"carrierBossName":"***","name":"TypeError"}'],
  ['王先生 13862014477，订单102506120831045', '王先生 ***，订单102506120831045'],
  ['{"payeeBankNo":"T-1","bookNo":"T-2"}', '{"payeeBankNo":"***","bookNo":"***"}'],
  ['证件320501198803074518', '证件***'],
  ['卡号6228480402564890018', '卡号***'],
])('private data stays out of all other log lines, too: %s', (text, logged) => {
  gLog(text);
  expect(host.reports).toEqual([logged]);
});
