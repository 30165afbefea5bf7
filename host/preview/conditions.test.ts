/*
 * Switches the network off and on under an open screen, and presses the same button in both
 * states.
 */
import {host, openScreen, press, screen, wait} from '../testing/openScreen';
import {setConditions} from './conditions';

test('the network can fail and come back while a screen is open', async () => {
  await openScreen('HomeClockPage');
  setConditions(host, ['offline']);
  await press('打卡');
  expect(String(host.surface('dialog'))).toContain('网络连接失败');
  await press('确定');
  // Without names, the network goes back to 'up'.
  setConditions(host);
  await wait(60_000);
  await press('打卡');
  screen.getByText('打卡成功');
});
