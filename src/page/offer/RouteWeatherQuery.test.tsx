/*
 * Presses the query button twice: first without a strategy, which must give a toast, then with
 * one. 中型货车 is third in its list, hence truckType "3", while cartype keeps its default "0".
 */
import {host, openScreen, press} from '../../../host/testing/openScreen';

test('the host gets the route with what was chosen for it', async () => {
  await openScreen('RouteWeatherQuery', {origin: '120.7,31.3', destination: '117.4,31.8', weight: '31.5'});
  await press('查询路线天气');
  expect(host.toasts).toEqual(['策略选择不得为空']);
  await press('少收费');
  await press('车型');
  await press('中型货车');
  await press('查询路线天气');
  expect(host.surface('screen').content).toMatchObject({
    title: '沿途天气',
    details: {
      origin: '120.7,31.3',
      destination: '117.4,31.8',
      strategy: '36',
      startTime: '2025-06-12 08:30:00',
      plate: '',
      cartype: '0',
      truckType: '3',
      cargoWeight: '31.5',
    },
  });
});
