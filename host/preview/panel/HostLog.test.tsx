/*
 * Takes the wallet screen to the point where it sends a card's number, then renders the log of
 * that same host and looks for the number in it.
 */
import {render} from '@testing-library/react-native';
import {host, openScreen, press, typeCode, wait} from '../../testing/openScreen';
import {HostLog} from './HostLog';

const CARD = '6228480402564890018';

test('the number of a card stays out of the log, whatever the field that holds it', async () => {
  host.backEnd.reply('pps-app/passport/merchantRegister/queryMerchantRegisterInfo', {
    merchantRegisterInfo: {status: '0'},
  });
  host.backEnd.reply('pps-app/passport/merchantRegister/preCheck', {
    resultCode: '605',
    bindCardNoOrMobile: CARD,
  });
  await openScreen('WalletScreenPage');
  await press('立即申请');
  await wait(120_000);
  await press('重新发送验证码');
  await typeCode('604817');
  // Proves that the number was really sent, and under a name that the log does not hide, so only
  // its pattern can give it away.
  expect(host.sent('pps-app/passport/merchantRegister/getVerificationCode')).toEqual([{mobile: CARD}]);

  const log = JSON.stringify(render(<HostLog host={host} />).toJSON());
  expect(log).toContain('getVerificationCode');
  expect(log).toContain('resultCode'); // of the answer
  expect(log).not.toContain(CARD);
});
