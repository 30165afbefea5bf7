/*
 * Drives the picker through the tab of confirmed bills and reads the result from the label and
 * from the dates that the request for the sum carries.
 */
import {host, openScreen, press, screen} from '../../../../host/testing/openScreen';

const asked = () => host.sent('ams-app/accountCheckPackingApp/confirmQuerySum');

/**
 * Months count from 0, so 11 is December: the tab opens with 2026-12, and a press on that label
 * opens the picker.
 */
const choose = async (presses: string[]) => {
  jest.setSystemTime(new Date(2026, 11, 17, 15));
  await openScreen('ReconciliationManagerPage');
  await press('已确认');
  await press('2026-12');
  for (const words of presses) await press(words);
  await press('确定');
};

test.each([
  [['2月'], '2026-2', '2026-2-1 00:00:00', '2026-2-28 23:59:59'],
  [['2028年', '2月'], '2028-2', '2028-2-1 00:00:00', '2028-2-29 23:59:59'],
  // A year ago to the day.
  [['2025年'], '2025-12', '2025-12-1 00:00:00', '2025-12-31 23:59:59'],
  [
    ['按日选择', '5日', '2026-12-17', '9日'],
    '2026-12-5至2026-12-9',
    '2026-12-5 00:00:00',
    '2026-12-9 23:59:59',
  ],
])('%j gives the period %s', async (presses, label, generationTimeS, generationTimeE) => {
  await choose(presses);
  screen.getByText(label);
  // The first request went out for the current month, the second for the chosen period.
  expect(asked()[1]).toMatchObject({generationTimeS, generationTimeE});
});

test.each([
  [['2025年', '11月'], '时间跨度不能超过一年'],
  [['按日选择', '18日'], '结束时间不能小于开始时间'],
  [['按日选择', '2025年'], '开始时间和结束时间需在同一个自然年度'],
])('%j is refused, and the wheels stay', async (presses, refusal) => {
  await choose(presses);
  expect(host.surface('dialog').content.text).toBe(refusal);
  await press('确定');
  screen.getByText('按月选择');
  // The one request is that of the opening tab.
  expect(asked()).toHaveLength(1);
});
