import type {CityInfo} from './CityInfo';
import type {ECity} from './ECity';
import {isWholeRegion, NATION, WHOLE_PROVINCE} from './regionLevels';
import {choiceName} from './regionNames';

/** A new choice and those that may stand beside it. */
interface Taken {
  kept: CityInfo[];
  choice: CityInfo;
  /** Tell the user which choices had to go. */
  notices: string[];
}

const codesOf = ({pro, city, area}: CityInfo) => [pro?.areaCode, city?.areaCode, area?.areaCode];

const innermost = ({pro, city, area}: CityInfo) => area ?? city ?? pro;

const liesIn = (choice: CityInfo, regions: ECity[]) =>
  regions.some(({areaCode}) => codesOf(choice).includes(areaCode));

const isNation = ({pro}: CityInfo) => pro?.areaName === NATION;

export const isChosen = ({areaCode}: ECity, selection: CityInfo[]) =>
  selection.some(choice => innermost(choice)?.areaCode === areaCode);

export const dropRegion = (region: ECity, selection: CityInfo[]) =>
  selection.filter(choice => !liesIn(choice, [region]));

/** Compares by codes: a choice read from the history lacks the marks that the region tree has got since. */
export const dropChoice = (choice: CityInfo, selection: CityInfo[]) =>
  selection.filter(other => String(codesOf(other)) !== String(codesOf(choice)));

/** Takes an earlier choice in or, when it is in, out again. Answers nothing when there is no room for it. */
export const turnChoice = (choice: CityInfo, selection: CityInfo[], limit: number) => {
  const others = dropChoice(choice, selection);
  if (others.length < selection.length) {
    return others;
  }
  const region = innermost(choice);
  const kept = region && isWholeRegion(region) ? dropRegion(region, selection) : selection;
  return kept.length < limit ? [...kept, choice] : undefined;
};

/**
 * Takes an entry of the level at `position`. A wider choice replaces the narrower ones in it, and the reverse.
 * Answers nothing when there is no room for it.
 */
export const takeEntry = (
  entry: ECity,
  position: CityInfo,
  selection: CityInfo[],
  limit: number,
): Taken | undefined => {
  if (!isWholeRegion(entry)) {
    // Here the limit counts before anything is replaced, unlike for the wider choices.
    return selection.length < limit ? takeLeaf(entry, position, selection) : undefined;
  }
  const notices = [`【${entry.areaName}】已替换所有下级地区`];
  if (entry.areaName === NATION) {
    return {kept: [], choice: {pro: entry}, notices};
  }
  const take = entry.areaName === WHOLE_PROVINCE ? takeProvince : takeCity;
  const {kept, choice} = take(entry, position, selection);
  return kept.length < limit ? {kept, choice, notices} : undefined;
};

const takeLeaf = (leaf: ECity, position: CityInfo, selection: CityInfo[]) => {
  // The owner's own tree carries the mark.
  leaf.isSelect = '1';
  const choice = {...position, area: leaf};
  const isReplaced = (other: CityInfo) =>
    isNation(other) ||
    ((isWholeRegion(other.pro) || isWholeRegion(other.city)) &&
      other.pro?.areaCode === position.pro?.areaCode);
  return {
    kept: selection.filter(other => !isReplaced(other)),
    choice,
    notices: selection
      .filter(isReplaced)
      .map(other => `【${choiceName(choice)}】已经替换【${choiceName(other)}】`),
  };
};

const whole = (region?: ECity) => region && {...region, displayType: '-1'};

const takeProvince = ({childList = []}: ECity, {pro}: CityInfo, selection: CityInfo[]) => {
  const regions = childList.flatMap(city => [city, ...(city.childList ?? [])]);
  return {
    kept: selection.filter(other => !isNation(other) && !liesIn(other, regions)),
    choice: {pro: whole(pro)},
  };
};

const takeCity = ({childList = []}: ECity, {pro, city}: CityInfo, selection: CityInfo[]) => {
  const isWholeProvince = (other: CityInfo) =>
    isWholeRegion(other.pro) && !other.city && other.pro?.areaCode === pro?.areaCode;
  return {
    kept: selection.filter(other => !isNation(other) && !isWholeProvince(other) && !liesIn(other, childList)),
    choice: city ? {pro, city: whole(city)} : {pro},
  };
};
