import {host} from './host';
import {press} from './openScreen';

/** Takes the next side of an ID card with the host's camera, which reads it at once. */
export const scanIdCard = async () => {
  await press('添加图片', 0);
  await press('拍摄身份证');
  await host.surface('screen').press('识别成功');
};

/** The host keeps for itself what its camera has read. */
export const SCANNED = 'result_front';

/** Who the user is stays between him and the back end: no log, report or stored text has names, numbers or photos. */
export const expectNoTraceOfPeople = () => {
  const stored = host.called('putStringExtra').filter(([key]) => key !== SCANNED);
  const left = JSON.stringify([host.reports, stored, host.cache]);
  expect(left).not.toMatch(/王建军|王健军|陈国强|刘洋|周海燕|\d{17}[\dX]|\.jpg/);
};
