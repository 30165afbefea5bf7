/*
 * Presses the certification button and a cargo button for three uncertified users and expects both
 * to open the same page.
 */
import {users} from '../backEnd/story/people';
import {host} from '../testing/host';
import {showHome} from './home';

test.each([
  ['newCarrier', '司机', 'CyrAuthAllPage'],
  ['newBoss', '车主', 'CertificationAuthenticationPageV1'],
  ['newEnterprise', '物流企业', 'CertificationAuthenticationNoPassPage'],
] as const)('%s, a %s, is led to his certification, by the cargo too', async (user, role, page) => {
  host.login = {...users[user]};
  for (const entry of ['去认证', '去抢单 102506120831012']) {
    // A fresh mock for each entry makes calls[0] belong to the press just made.
    host.open = jest.fn();
    showHome(host, () => {});
    expect(host.surface('home').content.text).toBe(role);
    await host.surface('home').press(entry);
    expect(jest.mocked(host.open).mock.calls[0][0]).toBe(page);
  }
});
