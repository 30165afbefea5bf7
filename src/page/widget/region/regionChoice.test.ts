/*
 * Checks which choices stay, which go and what the user is told when a region is tapped. A path
 * such as 江苏/南京市/浦口区 is walked level by level through `openRegion`, and its last name goes to
 * `takeEntry`. The cases share one region tree, and taking a leaf marks it there, so marks from
 * earlier cases are still present in later ones.
 */
import {regions} from '../../../../host/backEnd/regions';
import {mapList} from '../../../core/utils/objectMapper';
import type {CityInfo} from './CityInfo';
import {ECity} from './ECity';
import {takeEntry, turnChoice} from './regionChoice';
import {openRegion, topLevel} from './regionLevels';
import {choiceName, shortName} from './regionNames';

const cityList = mapList(ECity, regions);

/** What the user does: opens one region after the other and taps the last name. */
const take = (path: string, selection: CityInfo[], limit: number) => {
  let level = topLevel(cityList);
  const find = (name: string) => level.entries.find(({areaName}) => shortName(areaName) === name)!;
  const names = path.split('/');
  for (const name of names.slice(0, -1)) {
    // The position of the level being left goes in, so a city opened within a province lands
    // beside it as `city`.
    level = openRegion(find(name), level.position);
  }
  return takeEntry(find(names.at(-1)!), level.position, selection, limit);
};

/**
 * Each path is taken into an empty selection, so the choices can't replace one another while the
 * list is built.
 */
const selectionOf = (paths: string[]) => paths.map(path => take(path, [], 1)!.choice);

const PUKOU = '江苏/南京市/浦口区';
const KUNSHAN = '江苏/苏州市/昆山市';
const CHAOYANG = '北京/朝阳区';
const BAIYUN = '广东/广州市/白云区';

// For a leaf the limit counts before anything is replaced: 浦口区 is refused at limit 1 although it
// would replace 全国. For a whole region it counts afterwards: 南京市 fits into a full list of 2
// because 浦口区 goes first.
test.each<[string[], string, number, string | undefined, string[] | undefined]>([
  [['江苏/全省'], PUKOU, 3, '浦口区', ['【浦口区】已经替换【江苏】']],
  [['江苏/全省'], CHAOYANG, 3, '江苏,朝阳区', []],
  [['全国'], PUKOU, 3, '浦口区', ['【浦口区】已经替换【全国】']],
  [['全国'], PUKOU, 1, undefined, undefined],
  [[PUKOU, KUNSHAN, CHAOYANG], '江苏/全省', 3, '朝阳区,江苏', ['【全省】已替换所有下级地区']],
  [[PUKOU, CHAOYANG, BAIYUN], '河南/全省', 3, undefined, undefined],
  [[PUKOU, KUNSHAN], '江苏/南京市/全市', 2, '昆山市,南京市', ['【全市】已替换所有下级地区']],
  [['江苏/全省', CHAOYANG], '江苏/南京市/全市', 2, '朝阳区,南京市', ['【全市】已替换所有下级地区']],
  [[CHAOYANG, PUKOU], '北京/全市', 2, '浦口区,北京', ['【全市】已替换所有下级地区']],
  [[PUKOU, CHAOYANG, BAIYUN], '全国', 3, '全国', ['【全国】已替换所有下级地区']],
])('%j, then %s of at most %s', (paths, path, limit, names, notices) => {
  const taken = take(path, selectionOf(paths), limit);
  expect(taken && [...taken.kept, taken.choice].map(choiceName).join()).toBe(names);
  expect(taken?.notices).toEqual(notices);
});

test('an earlier choice goes in and out again, though the tree has changed since', () => {
  // The JSON copy shares no object with the tree, so only the codes can match it.
  const [earlier] = JSON.parse(JSON.stringify(selectionOf([PUKOU])));
  const selection = selectionOf([KUNSHAN, CHAOYANG]);
  expect(turnChoice(earlier, selection, 2)).toBeUndefined();
  expect(turnChoice(earlier, selection, 3)?.map(choiceName)).toEqual(['昆山市', '朝阳区', '浦口区']);
  expect(turnChoice(earlier, selectionOf([PUKOU, CHAOYANG]), 2)?.map(choiceName)).toEqual(['朝阳区']);
});
