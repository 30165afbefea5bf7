/*
 * Drives the region panel by its visible texts, inside a page that plays its owner. Each test puts
 * its props into `mockPanel` through `openPanel`, taps through the levels, and then checks what
 * `onSelect` received, what the host stored or which messages it showed. Stored history has to be
 * in place before the panel opens, because the panel reads it once, on mounting.
 */
import {fireEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {regions} from '../../../../host/backEnd/regions';
import {goBack, host, openScreen, press, screen} from '../../../../host/testing/openScreen';
import {mapList} from '../../../core/utils/objectMapper';
import {ECity} from './ECity';
import {choiceName} from './regionNames';
import {UISelectCityView, type UISelectCityViewProps} from './UISelectCityView';

const HISTORY = 'cache_history_cities_v2';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables only if
 * their names begin with "mock", in either case. The factory wraps `MockPage` in a function, so it
 * is read only after it has been set.
 */
let mockPanel: UISelectCityViewProps;

const MockPage = () => {
  const [isOpen, setOpen] = useState(true);
  return isOpen ? <UISelectCityView {...mockPanel} onClose={() => setOpen(false)} /> : <Text>已关闭</Text>;
};

jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'RegionPage', component: () => MockPage}],
}));

const openPanel = (panel: UISelectCityViewProps) => {
  // `panel` is spread last, so a test can replace the tree, even with undefined.
  mockPanel = {cityList: mapList(ECity, regions), ...panel};
  return openScreen('RegionPage');
};

const pressAll = async (...texts: string[]) => {
  for (const text of texts) await press(text);
};

const stored = () => JSON.parse(host.module.getStringExtra(HISTORY)!);

test('one tap on a district chooses it, closes the panel and is remembered', async () => {
  const onSelect = jest.fn();
  await openPanel({selectMode: 0, onSelect});
  await pressAll('江苏', '南京市', '浦口区');
  screen.getByText('已关闭');
  const [[[{pro, city, area}]]] = onSelect.mock.calls;
  expect([pro.areaName, city.areaName, area.areaName, area.isSelect]).toEqual([
    '江苏省',
    '南京市',
    '浦口区',
    '1',
  ]);
  expect(stored()).toEqual([{pro, city, area}].map(choice => JSON.parse(JSON.stringify(choice))));
});

test('of two hurried taps the first chooses', async () => {
  const onSelect = jest.fn();
  await openPanel({selectMode: 0, onSelect});
  await pressAll('江苏', '南京市');
  // Pressed without the wait in `press`, so that the panel still stands there for the second tap,
  // which `finish` then ignores.
  fireEvent.press(screen.getByText('江宁区'));
  await press('浦口区');
  expect(onSelect.mock.calls.map(([[choice]]) => choiceName(choice))).toEqual(['江宁区']);
});

test('an earlier choice is one tap away, and at most three of them show', async () => {
  const earlier = ['110105', '110106', '110112', '110115'].map(areaCode => ({
    area: {areaCode, areaName: `${areaCode}区`},
  }));
  host.module.putStringExtra(HISTORY, JSON.stringify(earlier));
  const onSelect = jest.fn();
  await openPanel({selectMode: 0, onSelect});
  expect(screen.getAllByText(/^1101\d+区$/).length).toBe(3);
  await press('110106区');
  expect(onSelect.mock.calls).toEqual([[[earlier[1]]]]);
  // `finish` writes the new selection over the old history, so four entries become one.
  expect(stored()).toEqual([earlier[1]]);
});

test('several choices up to the maximum, out of different levels', async () => {
  const onSelect = jest.fn();
  await openPanel({selectMode: 1, maxSelectNum: 2, showDestinationView: true, showOkButton: true, onSelect});
  screen.getByText('目的地(最多可选择2个)');
  await pressAll('新疆', '全省');
  screen.getByText('选择：新疆');
  await pressAll('返回上一级', '江苏', '南京市', '浦口区', '江宁区');
  expect(String(host.surface('dialog'))).toBe('dialog "提示: 最多只能选择2个城市" [确定]');
  await pressAll('确定', '返回上一级', '返回上一级');
  // Its province is marked at the top level, too: a tap gives it up.
  await press(screen.getAllByText('新疆').at(-1)!);
  // 浦口区 was the second of two and 江宁区 was refused; giving up 新疆 leaves one place, which 朝阳区 takes.
  await pressAll('北京', '朝阳区', '确认选择');
  expect(onSelect.mock.calls[0][0].map(choiceName)).toEqual(['浦口区', '朝阳区']);
  expect(host.toasts).toEqual(['【全省】已替换所有下级地区']);
});

test('where one region is asked for, an open city needs no further tap, be it the first choice or a corrected one', async () => {
  const onSelect = jest.fn();
  const choose = async (...taps: string[]) => {
    const selectedCityList = onSelect.mock.lastCall?.[0];
    // With history on, the last choice would also appear there as a chip and make a tap by name
    // ambiguous.
    const panel = {selectMode: 1, maxSelectNum: 1, showOkButton: true, hasHistory: false};
    await openPanel({...panel, selectedCityList, onSelect});
    await pressAll(...taps, '确认选择');
    return onSelect.mock.lastCall?.[0].map(choiceName);
  };
  expect(await choose('江苏', '苏州市')).toEqual(['苏州市']);
  expect(await choose('江苏', '南京市')).toEqual(['南京市']);
  // 南京市 is still chosen as a whole, so the first tap on it gives it up and the second opens it.
  expect(await choose('江苏', '南京市', '南京市', '浦口区')).toEqual(['浦口区']);
  // Opened again, the panel shows the district as chosen.
  expect(await choose('江苏', '南京市')).toEqual(['浦口区']);
});

// The first text is a list without a single named choice, the second is no list at all.
test.each(['[null, 5, {}, {"pro": "江苏"}]', '{"pro": {}}'])('the history %s is no history', async text => {
  host.module.putStringExtra(HISTORY, text);
  await openPanel({cityList: undefined});
  expect(screen.getAllByRole('button').length).toBe(2);
  await press('清空');
  expect(host.module.getStringExtra(HISTORY)).toBeFalsy();
  await goBack();
  screen.getByText('已关闭');
});
