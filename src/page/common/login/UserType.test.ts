/*
 * Runs each function of `UserType` against one login record after another and compares the names
 * of those that answer true.
 */
import {host} from '../../../../host/testing/host';
import {UserType} from './UserType';

const roleTests = Object.entries(UserType).filter(([, test]) => typeof test === 'function') as [
  string,
  () => boolean,
][];

test.each([
  [{userType: '2'}, ['isCarrier', 'isSeniorCarrier', 'isSeniorVip']],
  [{userType: '7', carrierBossId: '102938470012'}, ['isCarrier', 'isPrimaryCarrier', 'relevanceBoss']],
  [{userType: '10'}, ['isBoss', 'isSeniorBoss', 'isSeniorVip']],
  [{userType: '11', carrierBossId: ''}, ['isCys', 'isPrimaryCys']],
  [{userType: '13'}, ['isFran', 'isSeniorVip']],
  [{userType: '-2'}, ['isSeniorVip']],
  [{}, []],
  [null, []],
])('%j is %j', (login, expected) => {
  host.login = login;
  // The order counts too: the expected names must stand in the order in which `UserType` declares
  // them.
  expect(roleTests.filter(([, test]) => test()).map(([name]) => name)).toEqual(expected);
});
